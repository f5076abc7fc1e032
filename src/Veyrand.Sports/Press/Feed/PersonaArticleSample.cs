namespace Veyrand.Sports.Press;

/// <summary>The title or the text of an article.</summary>
public class PersonaArticleSample
{
    public int Id;
    public string Message;
}
