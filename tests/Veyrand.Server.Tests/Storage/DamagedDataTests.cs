using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Server.Tests.Support;
using Xunit;
using static Veyrand.Server.Tests.Support.Device;

namespace Veyrand.Server.Tests.Storage;

public sealed class DamagedDataTests
{
    [Theory]
    [InlineData("other text")]
    [InlineData("cut short")]
    [InlineData("a lost page")]
    public void A_game_whose_own_server_finds_its_data_damaged_is_online_again_at_its_next_start(string damage)
    {
        using var server = new TestServer();
        using var device = new Device().Start(server);
        var tag = device.Tag;
        Wait(GamePlatform.CloudFiles.Save("game", [1, 2, 3]));
        server.Stop();
        var database = Path.Combine(server.Options.DataPath, "server.db");
        var content = File.ReadAllBytes(database);
        File.WriteAllBytes(database, damage switch
        {
            "other text" => "<html>Please sign in</html>"u8.ToArray(),
            "cut short" => content[..(content.Length / 2)],
            _ => [.. content[..8192], .. new byte[4096], .. content[12288..]],
        });

        server.Start();
        Assert.Equal(tag, device.Start(server).Tag);
        Assert.True(Wait(IlvaneApi.GetUserProfile()) is { success: true } profile && profile.GamerTag == tag);
        Assert.NotNull(LiveOpsManager.Instance.GetContestDataFromCache());
        Assert.Empty(Wait(GamePlatform.CloudFiles.ListKeys()));
        Assert.Contains(
            Directory.GetFiles(Path.Combine(server.Options.DataPath, "damaged"), "*", SearchOption.AllDirectories),
            file => File.ReadAllBytes(file).AsSpan().SequenceEqual(new byte[] { 1, 2, 3 }));
    }
}
