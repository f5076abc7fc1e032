using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>A picture to look at while a game is loaded. The menu draws it, and the game scene goes on showing the same one.</summary>
public sealed class LoadingPicture : OrvantaComponent
{
    private static readonly string[] BackgroundSprites = ["events/road", "events/sea", "events/church", "events/palace", "events/palace-2", "events/comet"];

    private static string drawn = BackgroundSprites[0];

    public Picture BackgroundImage;

    public void DrawAnother(Random random) => BackgroundImage.Sprite = drawn = BackgroundSprites[random.Next(BackgroundSprites.Length)];

    protected override void OnCreated() => BackgroundImage.Sprite = drawn;
}
