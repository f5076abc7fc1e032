using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>Tells when the button under it has been held down long enough, or was clicked with the right mouse button.</summary>
public sealed class LongClickButton : OrvantaComponent
{
    private const float DEFAULT_CLICK_DURATION = 1.5f;

    private bool isClicking;
    private float totalDownTime;

    /// <summary>Seconds; 0 for the usual time.</summary>
    public float ClickDuration;

    public event Action OnLongClick;

    protected override void OnCreated()
    {
        var button = (Button)Widget;
        button.PressedChanged += isDown =>
        {
            isClicking = isDown;
            totalDownTime = 0f;
        };
        button.RightClicked += () => OnLongClick?.Invoke();
    }

    protected override void Update(float seconds)
    {
        if (!isClicking)
        {
            return;
        }

        totalDownTime += seconds;
        if (totalDownTime >= (ClickDuration > 0f ? ClickDuration : DEFAULT_CLICK_DURATION))
        {
            Logger.Log("Long click");
            isClicking = false;
            ((Button)Widget).IgnoreClick();
            OnLongClick?.Invoke();
        }
    }
}
