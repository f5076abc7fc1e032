namespace Veyrand.Sports.Press;

/// <summary>What the rival coach writes after a win, once she has the level (0 for any) and more than the reputation.</summary>
public class NeverendingTauntMessage
{
    public int id = -1;
    public string message;
    public string subject;
    public string sender;
    public int level = -1;
    public int reputation = -1;
}
