namespace Veyrand.Sports.Press;

/// <summary>One answer to a letter: a short label and what is then written.</summary>
public class PostmanReply
{
    public string Label;
    public string Message;
}
