using Veyrand.Core.Platform;
using Veyrand.Server.Content;
using Veyrand.Server.Tests.Writers;
using Veyrand.Server.Writers;
using Xunit;

namespace Veyrand.Server.Tests.Content;

public sealed class WrittenVerseTests
{
    /// <summary>The poet leaves out a couplet that doesn't name its keyword, so nobody would ever read it.</summary>
    [Theory]
    [MemberData(nameof(WriterTests.Languages), MemberType = typeof(WriterTests))]
    public void Every_written_couplet_is_what_the_poet_answers_to_its_keyword(string language)
    {
        var book = new ServerContent(new AssetStore().ContentPath).Read<PoemBook>("poems", language);
        var poet = new Poet(book);
        var unheard =
            from topic in book.Topics
            from verse in topic.Verses
            from written in new[] { (Text: verse.Fine, Rating: 10), (Text: verse.Lame, Rating: 6) }
            where written.Text != null && !poet.Compose(topic.Name, [verse.Keyword], written.Rating).Contains(written.Text, StringComparison.OrdinalIgnoreCase)
            select $"{verse.Keyword}: {written.Text}";
        Assert.Empty(unheard);
    }
}
