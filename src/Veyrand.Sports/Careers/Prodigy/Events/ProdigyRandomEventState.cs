namespace Veyrand.Sports.Careers;

/// <summary>The names drawn for one telling of an event.</summary>
public class ProdigyRandomEventState
{
    public string Teammate;
    public string University;
    public string RandomName;
}
