using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Game.Art;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A king in a ranking of the kings of history.</summary>
public sealed class KingHistoryCell : OrvantaComponent
{
    public Button CellButton;
    public Picture Avatar;
    public RichLabel KingNameLabel;
    public RichLabel KingdomLabel;
    public RichLabel LegacyScoreLabel;
    public Chip CurrentRulerHighlight;

    /// <summary>What a click does; null leaves the row dead to the mouse.</summary>
    public Action Clicked
    {
        get;
        set
        {
            field = value;
            CellButton.Enabled = value != null;
        }
    }

    /// <summary>The rank is counted from 0.</summary>
    public void SetKing(VeyrandKingHistory kingHistory, VeyrandKingdom kingdom, int rank, bool isPlayerKingdom, bool isCurrentRuler)
    {
        KingNameLabel.Text = GetString(
            "king_history_npc_formatter", rank + 1, $"{kingHistory.GetKingTitle(kingdom)} {RichText.Escape(kingHistory.FirstName)}".Trim());
        KingdomLabel.Text = RichText.Escape(kingdom?.Name) ?? "";
        LegacyScoreLabel.Text = GetString("king_legacy_score", kingHistory.LegacyScore);
        Avatar.Sprite = AvatarView.GetSprite(kingHistory.Avatar, kingHistory.Age) + PortraitLook.CrownMark;
        CurrentRulerHighlight.Visible = isCurrentRuler;
        CurrentRulerHighlight.Text = GetString("king_current_ruler");
        CellButton.Look = isPlayerKingdom ? "record-own" : "record";
    }

    /// <summary>Somebody of a dynasty, dead or alive, with what will be remembered of him.</summary>
    public void SetFamilyNpc(FamilyNpc member, VeyrandKingdom kingdom)
    {
        KingNameLabel.Text = RichText.Escape(member.GetDisplayName(kingdom));
        KingdomLabel.Text = RichText.Escape(kingdom?.Name) ?? "";
        LegacyScoreLabel.Text = GetString("king_legacy_score", member.LegacyScore);
        Avatar.Sprite = AvatarView.GetSprite(member);
        CurrentRulerHighlight.Visible = false;
        CellButton.Look = "record";
    }

    public void OnClick() => Clicked?.Invoke();

    protected override void OnCreated() => CellButton.Enabled = Clicked != null;
}
