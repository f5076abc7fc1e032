namespace Veyrand.Sports.Press;

/// <summary>The answers offered under a letter.</summary>
public class PostmanReplies
{
    public string Id;
    public List<PostmanReply> ListReplies = [];
}
