using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>Counts down to a moment; empty once it has passed.</summary>
public sealed class TimerText : OrvantaComponent
{
    private double targetTimestamp;

    public RichLabel Label;
    public string OverrideTimeFormat;

    public void SetTarget(DateTime dateTime) => SetTarget(TimeUtils.ConvertDateTimeToTimestampInSeconds(dateTime) * 1000.0);

    /// <summary>Milliseconds since the epoch; 0 for no target.</summary>
    public void SetTarget(double targetTimestamp) => this.targetTimestamp = targetTimestamp;

    public void FindTextComponent() => Label ??= Widget as RichLabel;

    protected override void OnCreated() => FindTextComponent();

    protected override void Update(float seconds) =>
        Label.Text = targetTimestamp > 0.0 ? TimeUtils.GetRemainingDuration(targetTimestamp, OverrideTimeFormat) ?? "" : "";
}
