using System.Globalization;
using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Goals;

/// <summary>A hand that shows newcomers where the lesson at hand wants a click. Of all that could, only the one nearest to the goal shows.</summary>
public sealed class TutorialCursor : OrvantaComponent
{
    private static readonly List<TutorialCursor> All = [];

    public CanvasGroup Pointer;
    public Picture Circle;
    public Picture Cursor;

    public List<int> ListStepsThatCanBeDisplayed = [];

    /// <summary>How many clicks lie between this one and the screen of the lesson; 0 on that screen.</summary>
    public int Distance { get; set; }

    /// <summary>For lessons that count as done when their screen opens, and still have something to show there.</summary>
    public bool StaysWhenDone { get; set; }

    /// <summary>What else must hold for a click here to lead anywhere.</summary>
    public Func<bool> Condition { get; set; }

    /// <summary>The numbers of the lessons that it belongs to, with commas.</summary>
    public string Steps
    {
        set => ListStepsThatCanBeDisplayed = value.Split(',').Select(step => int.Parse(step, CultureInfo.InvariantCulture)).ToList();
    }

    protected override void OnCreated()
    {
        All.Add(this);
        Circle.Scale = new(0.85f);
        Circle.ScaleTo(1.1f, 0.7f, Ease.InOutSine).Loop(-1, true);
        Cursor.MoveTo(Cursor.Left - 8, Cursor.Top - 8, 0.7f, Ease.InOutSine).Loop(-1, true);
    }

    protected override void OnDestroyed() => All.Remove(this);

    protected override void Update(float seconds) =>
        Pointer.Visible = IsDue() && All.Where(cursor => cursor.IsDue()).MinBy(cursor => cursor.Distance) == this;

    private bool IsDue() => VeyrandGameEngine.Instance.GetSaveSettings().IsTutorialInProgress
        && IsActive
        && ChallengesEngine.GetInstance().ListChallenges.Exists(BelongsTo)
        && IsEnabled()
        && Condition?.Invoke() != false;

    private bool BelongsTo(Challenge lesson) => lesson.IsStarter
        && ListStepsThatCanBeDisplayed.Contains(lesson.StarterId)
        && (StaysWhenDone || lesson.State == Challenge.ChallengeState.IN_PROGRESS);

    private bool IsEnabled()
    {
        var widget = Widget;
        while (widget is { Enabled: true })
        {
            widget = widget.Parent;
        }

        return widget == null;
    }
}
