using System.Xml.Linq;
using Newtonsoft.Json.Linq;
using Veyrand.Core.Platform;
using Xunit;

namespace Veyrand.Sports.Tests.Press;

public class SpellingTests
{
    [Fact]
    public void EverySportsTextIsSpeltTheBritishWay()
    {
        var files = Directory.GetFiles(Path.Combine(new AssetStore().ContentPath, "sports"), "*", SearchOption.AllDirectories);
        var texts = files.SelectMany(file => file.EndsWith(".xml", StringComparison.Ordinal)
            ? XDocument.Load(file).Descendants().Where(element => !element.HasElements).Select(element => element.Value)
            : JToken.Parse(File.ReadAllText(file)).SelectTokens("$..*")
                .Where(token => token.Type == JTokenType.String)
                .Select(token => (string)token)
                .Where(text => text.Contains(' '))).ToList();

        Assert.InRange(texts.Count, 4000, int.MaxValue);
        var american = texts.FindAll(text => Proofreader.FindAmericanSpelling(text).Length > 0);
        Assert.True(american.Count == 0, string.Join('\n', american));
    }
}
