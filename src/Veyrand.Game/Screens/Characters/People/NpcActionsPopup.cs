using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Everything for which the character sheet has no button of its own.</summary>
public sealed class NpcActionsPopup : GamePopup
{
    public RichLabel Title;
    public EvenGrid Content;

    public void Show(string title, IEnumerable<NpcAction> actions)
    {
        Title.Text = title;
        foreach (var action in actions)
        {
            var button = InstantiateTemplate<NpcActionButton>(null, Content);
            button.SetAction(action);
            button.Chosen = Hide;
        }

        ShouldDestroyAfterHide = true;
        Show();
    }
}
