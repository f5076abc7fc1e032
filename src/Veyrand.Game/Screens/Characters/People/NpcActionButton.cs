using Veyrand.Game.Screens.Goals;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>The button of one thing that can be done with a character.</summary>
public sealed class NpcActionButton : OrvantaComponent
{
    private NpcAction action;

    public Picture Icon;
    public RichLabel Label;
    public TutorialCursor TutorialCursor;

    /// <summary>Raised before the action runs.</summary>
    public Action Chosen { get; set; }

    public void SetAction(NpcAction action)
    {
        this.action = action;
        Icon.Sprite = UiResources.Art.Has(action.Sprite) ? action.Sprite : "activities";
        Label.Text = action.Label;
        TutorialCursor.ListStepsThatCanBeDisplayed = [action.Lesson];
        var button = (Button)Widget;
        button.Enabled = action.IsEnabled && action.IsThere;
        button.Refusal = action.Refusal;
        button.TooltipMaker = action.IsThere ? action.Hint ?? (() => "") : () => GetString("screen_missing");
    }

    public void OnClick()
    {
        Chosen?.Invoke();
        action.Run();
    }
}
