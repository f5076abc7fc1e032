namespace Veyrand.Sports.Press;

/// <summary>What a club posts after a win or a loss, perhaps as a poll.</summary>
public class PersonaTeamSample : PersonaSample
{
    public const int TYPE_WIN = 0;
    public const int TYPE_LOSS = 1;
    public const int TYPE_ALL_STAR = 2;

    public bool IsPoll;
    public string Choice1;
    public string Choice2;
}
