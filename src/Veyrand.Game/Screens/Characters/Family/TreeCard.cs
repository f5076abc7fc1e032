/*
 * Fills one card of a family tree, either with a known person through SetMember or as a blank for
 * an unknown parent through SetUnknown. The card's root widget is itself the button, and OnClick
 * passes the press on to the callback stored by the last SetMember.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Somebody in a family tree: the face, the name and the rank.</summary>
public sealed class TreeCard : OrvantaComponent
{
    private Action onClick;

    public AvatarView Avatar;
    public Picture RankIcon;
    public RichLabel NameLabel;

    private Button Button => (Button)Widget;

    public void SetMember(FamilyNpc person, bool isChosen, Action onClick)
    {
        this.onClick = onClick;
        Avatar.SetFamilyNpc(person, withDeathIcon: true);
        Button.Look = isChosen ? "tree-card-on" : "tree-card";
        Button.Enabled = !isChosen;
        Button.Tooltip = RichText.Escape(person.GetDisplayName(VeyrandGameEngine.Instance.World.GetKingdomById(person.KingdomId)));
        NameLabel.Text = RichText.Escape(person.FirstName);
        NameLabel.TextColor = person.IsDead ? "ink-soft" : "ink";
        // Only a ruling job earns a sign: any other highest job, or none at all, is looked up as
        // None, and the icon hides when that gives no sprite.
        RankIcon.Sprite = NpcPickerCell.GetRankSprite(person.HighestJob is { IsRuling: true } job ? job.Type : VeyrandNpcJob.JobType.None);
        RankIcon.Visible = RankIcon.Sprite != null;
    }

    /// <summary>A parent of whom nothing is known.</summary>
    public void SetUnknown()
    {
        Avatar.SetGenericAvatar();
        Button.Look = "tree-card";
        // The stored callback is not cleared here; the button is disabled instead.
        Button.Enabled = false;
        Button.Tooltip = GetString("tree_unknown_hint");
        NameLabel.Text = GetString("tree_unknown");
        NameLabel.TextColor = "ink-soft";
        RankIcon.Visible = false;
    }

    public void OnClick() => onClick();
}
