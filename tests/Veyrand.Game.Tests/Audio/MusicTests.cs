using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Game.Audio;
using Xunit;

namespace Veyrand.Game.Tests.Audio;

public sealed class MusicTests
{
    [Fact]
    public void Every_tune_fills_its_bars() => Assert.All(
        Repertoire.Pieces,
        piece => Assert.All(
            [piece.First, piece.Second],
            tune => Assert.Equal(tune.ReadBass().Length * piece.BeatsPerBar, tune.Read().Sum(note => note.Beats))));

    [Fact]
    public void The_musicians_know_every_sound_of_the_catalogue()
    {
        var sounds = new AssetStore().LoadCatalogue<FxMetadatas>("sounds");
        Assert.All(
            [.. sounds.BackgroundMusics, .. sounds.ClickSounds, .. sounds.PrimaryClickSounds, .. sounds.SoftClickSounds, .. sounds.EconomySounds],
            clip => Assert.True(SoundStudio.Knows(clip.Name), clip.Name));
    }

    [Theory]
    [InlineData(146.8f)]
    [InlineData(440f)]
    [InlineData(880f)]
    public void A_plucked_string_is_in_tune(float pitch)
    {
        const int periods = 20;
        var sound = Instruments.Pluck(pitch, 1.2f, 0.6f, new Random(1));
        var expected = Recording.Rate / pitch * periods;
        var best = Enumerable.Range(-200, 401).Select(step => expected * (1f + step * 0.0001f)).MaxBy(lag => Likeness(sound, lag));
        Assert.InRange(MathF.Abs(1200f * MathF.Log2(best / expected)), 0f, 4f);
    }

    private static double Likeness(float[] sound, float lag)
    {
        var whole = (int)lag;
        var sum = 0.0;
        for (var i = 8000; i < 14000; i += 2)
        {
            sum += sound[i] * (sound[i + whole] * (1f - (lag - whole)) + sound[i + whole + 1] * (lag - whole));
        }

        return sum;
    }
}
