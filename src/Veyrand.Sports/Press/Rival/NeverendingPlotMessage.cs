namespace Veyrand.Sports.Press;

/// <summary>A letter of the story, due on one day of one chapter. Ids grow in the order of telling.</summary>
public class NeverendingPlotMessage
{
    public int id = -1;
    public string message;
    public string subject;
    public string sender;
    public int chapter = -1;
    public int day = -1;
    public bool offersReward;
    public bool repeat;
}
