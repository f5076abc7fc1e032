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

    /// <summary>The standard's own measure: a full tone of 997 Hz at one side is -3.01, and a rest doesn't count.</summary>
    [Theory]
    [InlineData(997f, 1f, -3.01f)]
    [InlineData(997f, 0.1f, -23.01f)]
    [InlineData(5000f, 0.1f, -19.7f)]
    [InlineData(25f, 0.1f, -34.1f)]
    public void Loudness_follows_the_ear_and_not_the_peak(float pitch, float volume, float expected)
    {
        var recording = new Recording(8f);
        for (var i = 0; i < 4 * Recording.Rate; i++)
        {
            recording.Left[i] = volume * MathF.Sin((float)(Math.Tau * pitch * i / Recording.Rate % Math.Tau));
        }

        Assert.Equal(expected, Loudness.Measure(recording), 0.1f);
        Assert.Equal(Math.Min(1f, volume * MathF.Pow(10f, (-12f - expected) / 20f)), Loudness.GetPeakAt(-12f, recording), 0.02f);
    }

    /// <summary>A power cut leaves such files behind; the player may also clear the folder while the game runs.</summary>
    [Fact]
    public async Task A_recording_that_is_damaged_or_gone_is_made_anew()
    {
        const string name = "click-1";
        var folder = Directory.CreateTempSubdirectory("veyrand-recordings-");
        try
        {
            var first = new SoundStudio(folder.FullName);
            await first.Prepare(name);
            var file = first.GetFile(name);
            var whole = await File.ReadAllBytesAsync(file, TestContext.Current.CancellationToken);
            foreach (var damaged in new[] { [], new byte[whole.Length], whole[..^100], whole[..30] })
            {
                await File.WriteAllBytesAsync(file, damaged, TestContext.Current.CancellationToken);
                await new SoundStudio(folder.FullName).Prepare(name);
                Assert.Equal(whole.Length, new FileInfo(file).Length);
                Assert.True(WaveFile.IsWhole(file));
            }

            File.Delete(file);
            Assert.True(first.GetFile(name) is not { } early || WaveFile.IsWhole(early), "a recording that is gone was promised");
            await first.Prepare(name);
            Assert.True(WaveFile.IsWhole(first.GetFile(name)));
        }
        finally
        {
            folder.Delete(true);
        }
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
