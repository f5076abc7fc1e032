/*
 * Runs the game with null for the server's address, so that it starts a server of its own, and
 * checks logins, pictures, sounds and reports against it. The first test logs in, opens a second
 * connection on the same data, restarts the game and expects the same player and cached pictures.
 * The second blocks the server's folder and expects a game without a backend.
 */
using SkiaSharp;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Game.Host;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Host;

public sealed class OwnServerTests
{
    [Fact]
    public void The_game_brings_its_own_server_and_finds_its_player_and_pictures_again_on_another_port() => GameDriver.Play(
        game =>
        {
            var tag = LogIn(game);
            var door = GamePlatform.Web.Locate(BuildLinks.Current.Community);
            Assert.StartsWith("http://127.0.0.1:", door);
            // The list of files must be loaded before a portrait can be picked from it.
            Wait(game, CdnAssetsHelper.Instance.LoadCdn(_ => { }));
            var portrait = CdnAssetsHelper.Instance.GetListCdnFilesWithTypeAndTag("gfx_avatars-north", "female")[0].Url;
            var painting = IlvaneApi.GenerateMatchmakingImage("Viking/portrait_female_viking_3");
            Wait(game, painting);

            // A second game on the same data.
            using (new GameConnection(null, GamePlatform.Host, GamePlatform.Assets.ContentPath))
            {
                // The same player logs in through the second connection while the first still
                // runs, so the two need different addresses.
                Wait(game, GamePlatform.Backend.Login(BackendService.Instance.GetBackendProfile().CustomId));
                Assert.NotEqual(door, GamePlatform.Web.Locate(BuildLinks.Current.Community));
            }

            game.Restart();
            Assert.Equal(tag, LogIn(game));
            Assert.NotNull(FxManager.Instance.GetAudioClipFromName("the-last-round"));
            Assert.True(GamePlatform.Audio.HasClip("the-last-round"));
            // The address was noted before the restart, so it must still be accepted and found in
            // the cache afterwards.
            Assert.True(RegexUtilities.ValidateImageUrl(portrait) && Vezavodadodiz.IsCached(portrait));
            var file = Path.Combine(GamePlatform.Host.PersistentDataPath, "suitor.png");
            Wait(game, Vezavodadodiz.DownloadImageAtUrlAsync(painting.Result.ImageUrl, file, 512, isSquare: false));
            Assert.Equal(1080, SKBitmap.DecodeBounds(file).Width);

            var reports = new UserReportBuilder { IsInSilentMode = false };
            Wait(game, reports.CreateUserReport());
            Assert.Equal(512, SKBitmap.DecodeBounds(reports.CurrentUserReport.Thumbnail).Width);
        },
        server: null);

    [Fact]
    public void A_server_that_cannot_start_leaves_the_game_offline()
    {
        var data = Directory.CreateTempSubdirectory("veyrand-window-").FullName;
        // The file takes the name of the folder that the server needs, so the server cannot start.
        File.WriteAllText(Path.Combine(data, "server"), "A file stands where its folder should be");
        GameDriver.Play(
            game =>
            {
                game.WaitUntil(() => !GamePlatform.Backend.IsAvailable);
                // Login must still complete without a server, and the tag is then "none".
                Assert.Equal("none", LogIn(game));
                Assert.Null(BuildLinks.Current.Community);
            },
            dataPath: data,
            server: null);
    }

    private static string LogIn(GameDriver game)
    {
        Wait(game, BackendService.Instance.Login());
        return BackendService.Instance.GetGamerTag();
    }

    /// <summary>
    /// The game runs on while the task is pending. GetResult then throws the task's own exception,
    /// which the check for completion alone would hide.
    /// </summary>
    private static void Wait(GameDriver game, Task task)
    {
        game.WaitUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }
}
