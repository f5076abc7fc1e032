using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Press;

/// <summary>A letter or a news item in the manager's inbox; also the shape of the templates that letters are made from.</summary>
[Stored]
public class PostmanMessage
{
    public PostmanMessage()
    {
    }

    public PostmanMessage(string id, string sender, string subject, string body, string tag, string tagId, string senderTeamId, bool isNews)
    {
        this.id = id;
        this.sender = sender;
        this.subject = subject;
        this.body = body;
        this.tag = tag;
        this.tagId = tagId;
        this.senderTeamId = senderTeamId;
        IsNews = isNews;
    }

    public string id { get; private set; }

    public string sender { get; private set; }

    public string subject { get; private set; }

    public string body { get; private set; }

    public string tag { get; private set; }

    public string tagId { get; private set; }

    public string senderTeamId { get; private set; }

    public bool IsRead { get; private set; }

    public bool IsNews { get; private set; }

    public bool CanReofferContract { get; set; }

    public double ContractMoney { get; set; }

    public int ContractYears { get; set; }

    public string PossibleRepliesId { get; set; }

    public void SetHasReadIt() => IsRead = true;

    /// <summary>Adds the manager's answer; a letter is answered only once.</summary>
    public void AppendBody(string text)
    {
        body += text;
        PossibleRepliesId = null;
    }
}
