/*
 * Shows or hides a pointing hand by asking, at short intervals, whether the tutorial is running
 * and one of the listed lessons is in progress. Steps fills the list from the layout's text,
 * OnCreated starts the animations, and Update does the asking.
 */
using System.Globalization;

namespace Veyrand.Game;

/// <summary>A hand that shows newcomers where the lesson at hand wants a click.</summary>
public sealed class TutorialCursor : OrvantaComponent
{
    private const float RefreshRateSeconds = 0.3f;

    /// <summary>
    /// Starts at the full interval, so the first Update checks at once.
    /// </summary>
    private float timeSinceLastUpdate = RefreshRateSeconds;

    public CanvasGroup Pointer;
    public Picture Circle;
    public Picture Cursor;

    public List<int> ListStepsThatCanBeDisplayed = [];

    /// <summary>The numbers of the lessons that it belongs to, with commas.</summary>
    public string Steps
    {
        // Spaces around a number are accepted, so "3, 4" gives 3 and 4; an empty part throws.
        set => ListStepsThatCanBeDisplayed = value.Split(',').Select(step => int.Parse(step, CultureInfo.InvariantCulture)).ToList();
    }

    protected override void OnCreated()
    {
        Circle.Scale = new(0.95f);
        Circle.ScaleTo(1.2f, 0.7f, Ease.InOutSine).Loop(-1, true);
        Cursor.MoveTo(Cursor.Left - 8, Cursor.Top - 8, 0.7f, Ease.InOutSine).Loop(-1, true);
    }

    protected override void Update(float seconds)
    {
        timeSinceLastUpdate += seconds;
        if (timeSinceLastUpdate >= RefreshRateSeconds)
        {
            timeSinceLastUpdate = 0f;
            // With no lessons listed Exists is false, and the pointer stays hidden.
            Pointer.Visible = VeyrandGameEngine.Instance.GetSaveSettings().IsTutorialInProgress
                && ListStepsThatCanBeDisplayed.Exists(ChallengesEngine.GetInstance().IsStarterChallengeInProgress);
        }
    }
}
