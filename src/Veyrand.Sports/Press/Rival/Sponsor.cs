namespace Veyrand.Sports.Press;

/// <summary>A company of the story.</summary>
public class Sponsor
{
    public string name;
    public string description;
    public string ceo;
}
