namespace Veyrand.Sports.Careers;

/// <summary>Events written outside the catalogues.</summary>
public class ImportedRandomEvents
{
    public float Version;
    public List<RandomEvent> ListEvents = [];
}
