/*
 * Holds one post with its author, text, likes and optional poll. The main constructor fixes the
 * content, after which only the tag and the public poll fields can be changed from outside. A poll
 * is an ordinary post on which SetPollData is called afterwards.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Press;

/// <summary>One post of the social feed.</summary>
[Stored]
public class PersonaMessage
{
    public bool IsPoll;
    public string PollOption1;
    public int PollOption1Votes;
    public string PollOption2;
    public int PollOption2Votes;

    /// <summary>
    /// Draws neither an id nor likes, so an object rebuilt this way is not given new ones here.
    /// </summary>
    public PersonaMessage()
    {
    }

    public PersonaMessage(string authorId, string author, string content, string gamescoreId, int priority)
    {
        Id = RandomExtension.GenerateId();
        AuthorId = authorId;
        Author = author;
        Content = content;
        Priority = priority;
        GamescoreId = gamescoreId;
        // Worked out once from the game id: null or "" gives false, any other text true.
        HasArticle = !string.IsNullOrEmpty(gamescoreId);
        Likes = RandomExtension.RollGaussianD100();
    }

    public enum PersonaTag
    {
        None = 0,
        Trade = 1,
    }

    public string Id { get; private set; }

    public string AuthorId { get; private set; }

    public string Author { get; private set; }

    public PersonaTag Tag { get; set; }

    public string Content { get; private set; }

    public int Priority { get; private set; }

    public string GamescoreId { get; private set; }

    public bool HasArticle { get; private set; }

    public int Likes { get; private set; }

    public void SetPollData(string choice1, string choice2)
    {
        IsPoll = true;
        PollOption1 = choice1;
        PollOption2 = choice2;
        PollOption2Votes = RandomExtension.RollGaussianD100();
        // Equal choices get equal votes, which is why the second option is rolled first. Otherwise
        // the two rolls are independent and need not add up to 100: 62 and 55 can stand side by
        // side.
        PollOption1Votes = choice1 == choice2 ? PollOption2Votes : RandomExtension.RollGaussianD100();
    }

    public override string ToString() => $"{Id} from {Author} with article: {HasArticle}/ {Content}";
}
