/*
 * Runs a countdown in which a single click is judged by the time left. StartTimer resets the round
 * and returns the task to await; Update counts down, and either a click or the end of the time
 * calls End, which gives the answer. A currentTime of zero or less means that no time is running,
 * so clicks are ignored.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>A test of timing: the click counts when little time is left.</summary>
public sealed class GameQteTimer : OrvantaComponent
{
    private const float ColorSeconds = 0.25f;
    private const float LabelFrom = 0.75f;

    private readonly Answer<bool> selectionTask = new(false);
    private float currentTime = -1f;
    private bool isQteOver;

    public Picture BackgroundImage;
    public Picture ProgressImage;
    public RichLabel TapLabel;
    public float TimerDuration = 2f;
    public Rgba SuccessColor = UiResources.Theme.GetColor("good");
    public Rgba FailureColor = UiResources.Theme.GetColor("bad");
    public float TimerGreenZoneRatio = 0.25f;
    public bool IsSuccess;

    public Task<bool> StartTimer()
    {
        TapLabel.Visible = false;
        isQteOver = false;
        IsSuccess = false;
        currentTime = TimerDuration;
        BackgroundImage.Color = Rgba.White;
        return selectionTask.Ask();
    }

    public void OnQteClick()
    {
        if (isQteOver || currentTime <= 0f)
        {
            return;
        }

        // With the default 2 seconds and ratio 0.25, a click counts once 0.5 seconds or less are
        // left.
        IsSuccess = currentTime <= TimerDuration * TimerGreenZoneRatio;
        Logger.Log("QTE success: " + IsSuccess);
        End(IsSuccess);
    }

    protected override void Update(float seconds)
    {
        if (currentTime <= 0f)
        {
            return;
        }

        currentTime -= seconds;
        // The time runs on after a click, so isQteOver keeps the round from being answered twice.
        if (currentTime <= 0f && !isQteOver)
        {
            End(false);
        }

        if (ProgressImage != null && !isQteOver)
        {
            ProgressImage.FillAmount = Math.Clamp(1f - (currentTime / TimerDuration), 0f, 1f);
            // Once shown, the label stays until the round ends. By default it appears as the green
            // zone begins, since 0.5 of 2 seconds left is a fill of 0.75.
            TapLabel.Visible |= ProgressImage.FillAmount > LabelFrom;
        }
    }

    protected override void OnDestroyed() => selectionTask.Dismiss();

    private void End(bool isSuccess)
    {
        isQteOver = true;
        TapLabel.Visible = false;
        BackgroundImage.ColorTo(isSuccess ? SuccessColor : FailureColor, ColorSeconds);
        selectionTask.Give(isSuccess);
    }
}
