namespace Veyrand.Sports.Press;

/// <summary>A nickname and, where it has one of its own, its story.</summary>
public class PersonaNickname
{
    public string name;

    public string text { get; private set; }
}
