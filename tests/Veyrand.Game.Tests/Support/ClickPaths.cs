namespace Veyrand.Game.Tests.Support;

/// <summary>Several clicks, each on what the one before has opened.</summary>
public static class ClickPaths
{
    private const float OpeningSeconds = 0.4f;

    public static void ClickThrough(this GameDriver game, params string[] labels)
    {
        foreach (var label in labels)
        {
            game.WaitSeconds(OpeningSeconds);
            game.Click(label);
        }

        game.WaitSeconds(OpeningSeconds);
    }
}
