using Veyrand.Core.Platform;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Content;

public sealed class ContentTests : IDisposable
{
    private readonly TestGame game = TestGame.WithoutWorld();

    [Fact]
    public void Every_record_holds_what_its_fields_are_marked_for()
    {
        var findings = new CatalogueLint(GamePlatform.Assets).Check();

        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }

    [Fact]
    public void Whatever_can_be_bought_learnt_or_promised_is_within_reach_and_has_an_effect()
    {
        var findings = new ReachLint(GamePlatform.Assets).Check().ToList();

        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }

    [Fact]
    public void Every_catalogue_has_its_file_and_every_file_its_catalogue()
    {
        var assets = GamePlatform.Assets;
        var known = CatalogueLint.GetCatalogues().Select(catalogue => catalogue.Name).ToList();
        var written = Directory.EnumerateFileSystemEntries(Path.Combine(assets.ContentPath, "catalogues")).Select(Path.GetFileNameWithoutExtension);

        Assert.Empty(written.Except(known));
        Assert.DoesNotContain(known, name => !CatalogueLint.Exists(assets, name));
    }

    public void Dispose() => game.Dispose();
}
