using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Foundation;

public sealed class FxManagerTests
{
    [Fact]
    public void Music_plays_on_and_a_screens_own_piece_takes_over_gently()
    {
        using var game = TestGame.WithoutWorld();
        var audio = game.Platform.Audio;
        var (background, screen) = (audio.GetMusicChannel(0), audio.GetMusicChannel(1));
        var music = new FxManager(
            new FxMetadatas { BackgroundMusics = [new AudioClip("a"), new AudioClip("b")], ClickSounds = [new AudioClip("click")], MusicFadeDuration = 1 });

        // A new player hears nothing until he turns the sound on.
        music.PlaySound(FxManager.AvailableSounds.CLICK, false);
        music.Update(1);
        Assert.Empty(audio.Played);
        Assert.False(background.IsPlaying);

        music.UnMuteMusic();
        music.Update(0.1f);
        music.Update(2);
        Assert.Equal((true, 1f), (background.IsPlaying, background.Volume));

        music.PlayMusicOnChannel(1, new AudioClip("tavern"), true, true, 0.6f);
        music.Update(0.5f);
        Assert.Equal((0.5f, 0.3f), (background.Volume, screen.Volume));
        music.Update(0.6f);
        Assert.Equal((0f, 0.6f), (background.Volume, screen.Volume));

        // The piece that follows has been made ready while this one played.
        background.Stop();
        var next = audio.Prepared[^1];
        music.Update(0.1f);
        Assert.Equal(next, background.Clip.Name);
        music.Update(2);
        Assert.Equal((1f, 0f), (background.Volume, screen.Volume));

        music.MuteMusic();
        music.PlaySound(FxManager.AvailableSounds.ARMY, true);
        Assert.Empty(audio.Played);
        music.UnMuteMusic();
        music.PlaySound(FxManager.AvailableSounds.ARMY, true);
        Assert.Equal("click", Assert.Single(audio.Played).Clip);
    }

    [Theory]
    [InlineData(true, false, 0f, 1f)]
    [InlineData(false, false, 1f, 0f)]
    [InlineData(true, true, 1f, 0f)]
    public void One_piece_plays_when_the_sound_comes_back(bool isInTavern, bool leavesInSilence, float expectedBackground, float expectedScreen)
    {
        using var game = TestGame.WithoutWorld();
        var music = new FxManager(new FxMetadatas { BackgroundMusics = [new AudioClip("a")], MusicFadeDuration = 1 });
        music.UnMuteMusic();
        music.Update(2);
        music.PlayMusicOnChannel(1, new AudioClip("tavern"), true, true);
        music.Update(2);
        if (!isInTavern)
        {
            music.PlayMusicOnChannel(0, -1, true, false);
        }

        music.MuteMusic();
        if (leavesInSilence)
        {
            music.PlayMusicOnChannel(0, -1, true, false);
        }

        music.UnMuteMusic();
        Assert.Equal(
            (expectedBackground, expectedScreen), (game.Platform.Audio.GetMusicChannel(0).Volume, game.Platform.Audio.GetMusicChannel(1).Volume));
    }
}
