namespace Veyrand.Sports.Press;

/// <summary>A commentator, journalist or analyst who signs posts and articles.</summary>
public class PersonaCommentator
{
    public int id;
    public string name;
    public string bio;
}
