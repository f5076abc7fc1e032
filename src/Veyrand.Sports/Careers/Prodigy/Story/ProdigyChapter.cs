namespace Veyrand.Sports.Careers;

/// <summary>A scene that comes on a set day of the season.</summary>
public class ProdigyChapter : ProdigyEvent
{
    public int SeasonDay;
}
