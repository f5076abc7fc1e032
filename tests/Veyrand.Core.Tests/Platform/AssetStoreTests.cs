/*
 * Tests AssetStore with real files in a temporary folder that is made for each test and deleted
 * after it. A test writes its files with Write, opens a store on a root folder and checks the
 * catalogue, the error or the text it gets. The nested types only give the catalogues a shape to
 * be read into.
 */
using Veyrand.Core.Platform;
using Xunit;

namespace Veyrand.Core.Tests.Platform;

public sealed class AssetStoreTests : IDisposable
{
    private readonly string content = Directory.CreateTempSubdirectory("content-").FullName;

    public enum Metal
    {
        Iron,
        Silver,
    }

    [Fact]
    public void A_folder_of_files_makes_one_catalogue()
    {
        Write("catalogues/smiths/a.json", """{ "Limit": 3, "Smiths": [ { "Id": "wayland", "Metal": "Silver", "Banner": "#FF0000" } ] }""");
        Write("catalogues/smiths/b.json", """{ "Smiths": [ { "Id": "mime", "Picture": "anvil" } ] }""");

        // The folder's name stands for all its files: Limit comes from the one that has it, and
        // the lists are joined in the order a, b.
        var smiths = new AssetStore(content).LoadCatalogue<SmithMetadatas>("smiths");

        Assert.Equal(3, smiths.Limit);
        Assert.Equal(["wayland", "mime"], smiths.Smiths.Select(smith => smith.Id));
        Assert.Equal(Metal.Silver, smiths.Smiths[0].Metal);
        Assert.Equal(new Rgba(1, 0, 0), smiths.Smiths[0].Banner);
        Assert.Equal("anvil", smiths.Smiths[1].Picture.Name);
    }

    [Theory]
    [InlineData("{\n \"Smiths\": [\n { \"Id\": \"x\", \"Metl\": \"Iron\" } ] }", "Metl")]
    [InlineData("{\n \"Smiths\": [\n { \"Id\": \"x\", \"Metal\": \"Gold\" } ] }", "Gold")]
    [InlineData("{\n \"Smiths\": [\n { \"Id\": \"x\", \"Metal\": 1 } ] }", "Metal")]
    public void A_slip_of_the_pen_is_refused_with_its_place(string text, string slip)
    {
        Write("catalogues/smiths.json", text);

        var error = Assert.Throws<InvalidDataException>(() => new AssetStore(content).LoadCatalogue<SmithMetadatas>("smiths"));

        Assert.Contains("smiths.json", error.Message);
        Assert.Contains("line 3", error.Message);
        Assert.Contains(slip, error.Message);
    }

    [Fact]
    public void Texts_are_found_without_their_extension_and_only_inside_the_content()
    {
        Write("Data/postman.json", "[]");
        var store = new AssetStore(Path.Combine(content, "Data"));

        Assert.Equal("[]", new AssetStore(content).LoadText("Data/postman"));
        Assert.Equal("[]", store.LoadText("postman.json"));
        // Resolves to a path beside the Data folder, outside this store's root, so the answer has
        // to be null.
        Assert.Null(store.LoadText("../Data/postman.json/../../secret"));
        // The beginning of a name is not enough; only the extension may be left out.
        Assert.Null(store.LoadText("post"));
    }

    public void Dispose() => Directory.Delete(content, true);

    private void Write(string path, string text)
    {
        var file = Path.Combine(content, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file));
        File.WriteAllText(file, text);
    }

    public class SmithMetadatas
    {
        public int Limit;
        public List<Smith> Smiths = [];
    }

    public class Smith
    {
        public string Id;
        public Metal Metal;
        public Rgba Banner;
        public Sprite Picture;
    }
}
