namespace Veyrand.Sports.Press;

/// <summary>A fan's line, and the result after which it fits.</summary>
public class PersonaInterviewSample : PersonaSample
{
    public bool fromWinner;
    public bool fromLoser;
    public bool fromTeammate;
    public int condition;
    public int condition2;
}
