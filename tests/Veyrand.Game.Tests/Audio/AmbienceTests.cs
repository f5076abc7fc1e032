using System.Xml.Linq;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Game.Audio;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Audio;

public sealed class AmbienceTests
{
    [Fact]
    public void Every_sound_that_a_place_names_can_be_heard()
    {
        var names = Directory.EnumerateFiles(Path.Combine(new AssetStore().ContentPath, "screens"), "*.xml", SearchOption.AllDirectories)
            .SelectMany(file => XDocument.Load(file).Descendants(nameof(FxRandomSampler)))
            .SelectMany(sampler => ((string)sampler.Attribute("Clips")).Split(','))
            .Distinct()
            .ToList();
        Assert.NotEmpty(names);
        Assert.All(names, name => Assert.InRange(Noises.Make(name).Left.Sum(Math.Abs), 1f, float.MaxValue));
    }

    [Fact]
    public async Task A_sound_recorded_in_an_earlier_run_plays_the_first_time_it_is_asked_for()
    {
        var folder = Directory.CreateTempSubdirectory("veyrand-sounds-");
        await new SoundStudio(folder.FullName).Prepare("drip-1");
        Assert.NotNull(new SoundStudio(folder.FullName).GetFile("drip-1"));
        folder.Delete(true);
    }

    [Fact]
    public void A_place_is_heard_now_and_then_but_not_while_it_is_hidden_or_the_sound_is_off() => GameDriver.Play(game =>
    {
        var audio = new HeadlessAudio();
        GamePlatform.Audio = audio;
        FxManager.Instance.IsSoundEnabled = true;
        var layout = LayoutBuilder.Build("Place", XElement.Parse(
            """
            <Panel>
            <FxRandomSampler Clips="owl-1,wind-1" Volume="0.3" Frequency="0.75" IntervalMinFrequence="0.2" IntervalMaxFrequence="1" />
            <FxRandomSampler Frequency="1" IntervalMinFrequence="0.1" />
            </Panel>
            """));
        game.Window.Stage.Root.Widgets.Add(layout.Widget);
        layout.CreateComponents();

        for (var heard = 0; heard < 5; heard++)
        {
            var start = game.Window.Seconds;
            game.WaitUntil(() => audio.Played.Count > heard);
            Assert.InRange(game.Window.Seconds - start, 0.4 * 0.8, (0.4 * 1.25) + 0.02);
        }

        layout.Widget.Visible = false;
        game.WaitSeconds(0.6f);
        layout.Widget.Visible = true;
        FxManager.Instance.IsSoundEnabled = false;
        game.WaitSeconds(0.6f);
        Assert.Equal(5, audio.Played.Count);
        Assert.All(audio.Played, sound => Assert.True(sound is { Clip: "owl-1" or "wind-1", Volume: 0.3f, Pitch: >= 0.85f and <= 1.15f }));
    });
}
