namespace Veyrand.Sports.Press;

/// <summary>A person of the story, with letters of their own.</summary>
public class NeverendingNpc
{
    public int id = -1;
    public string name;
    public List<NeverendingPlotMessage> listMessages = [];
}
