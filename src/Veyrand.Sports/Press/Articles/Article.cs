using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Press;

/// <summary>A stored article. It is found by <see cref="GameScoreId"/>, whether or not it is about a game.</summary>
[Stored]
public class Article
{
    public Article()
    {
    }

    public Article(string authorId, string author, string title, string content, string gameScoreId)
    {
        Id = RandomExtension.GenerateId();
        AuthorId = authorId;
        Author = author;
        Title = title;
        Content = content;
        GameScoreId = gameScoreId;
    }

    public string Id { get; private set; }

    public string AuthorId { get; private set; }

    public string Author { get; private set; }

    public string Title { get; private set; }

    public string Content { get; private set; }

    public string GameScoreId { get; private set; }
}
