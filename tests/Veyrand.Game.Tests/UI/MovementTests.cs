using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.UI;

public sealed class MovementTests
{
    [Fact]
    public void A_tween_waits_returns_and_ends_with_its_owner()
    {
        var tweens = new Tweens();
        var (owner, value, isDone) = (new object(), -1f, false);
        tweens.Run(owner, "x", 1f, Ease.Linear, t => value = t).After(0.5f).Loop(2, yoyo: true).OnDone(() => isDone = true);

        tweens.Update(0.4f);
        Assert.Equal(-1f, value);
        tweens.Update(0.6f);
        Assert.Equal(0.5f, value, 3);
        tweens.Update(1f);
        Assert.Equal(0.5f, value, 3);
        tweens.Update(1f);
        Assert.Equal((0f, true), (value, isDone));

        isDone = false;
        tweens.Run(owner, "x", 1f, Ease.OutBack, t => value = t).OnDone(() => isDone = true);
        tweens.Cancel(owner);
        tweens.Update(2f);
        Assert.False(isDone);
    }

    [Theory]
    [InlineData("##FF0000", 1f, 0f, 0f, 1f)]
    [InlineData("ff0000", 1f, 0f, 0f, 1f)]
    [InlineData("#f00", 1f, 0f, 0f, 1f)]
    [InlineData("no colour", 0f, 0f, 0f, 0f)]
    [InlineData(null, 0f, 0f, 0f, 0f)]
    public void Saved_colours_are_read_however_they_were_written(string text, float r, float g, float b, float a) =>
        Assert.Equal(new Veyrand.Core.Platform.Rgba(r, g, b, a), ColorUtils.ParseColor(text));

    [Fact]
    public void Dark_blue_can_only_be_lightened_to_white()
    {
        var blue = new Veyrand.Core.Platform.Rgba(0f, 0f, 1f);
        Assert.Equal(Veyrand.Core.Platform.Rgba.White, ColorUtils.Darker(blue, 0.85f, true));
        Assert.Equal(new Veyrand.Core.Platform.Rgba(0f, 0f, 0.85f), ColorUtils.Darker(blue, 0.85f, false));
        var (hue, saturation, value) = ColorUtils.ToHsv(new Veyrand.Core.Platform.Rgba(0.2f, 0.6f, 0.4f));
        Assert.Equal("339966FF", ColorUtils.FromHsv(hue, saturation, value).ToHex());
    }
}
