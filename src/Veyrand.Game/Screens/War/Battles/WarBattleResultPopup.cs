using Veyrand.Core.War;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>How a battle has ended, and what the player's own part in it was.</summary>
public sealed class WarBattleResultPopup : GamePopup
{
    public RichLabel ResultBattleTitleLabel;
    public BattleSideView Offense;
    public BattleSideView Defense;
    public RichLabel ResultOffenseExtraLosses;
    public RichLabel ResultDefenseExtraLosses;
    public RichLabel ResultHint;

    public void Show(VeyrandBattleHistory battle, TacticalBattle board)
    {
        ResultBattleTitleLabel.Text = GetString("war_battle_county_label", RichText.Escape(battle.CountyName));
        Offense.SetBattle(battle, true);
        Defense.SetBattle(battle, false);
        ResultOffenseExtraLosses.Text = GetString("war_battle_extra_losses", board.OffenseArmy.GetTotalLosses());
        ResultDefenseExtraLosses.Text = GetString("war_battle_extra_losses", board.DefenseArmy.GetTotalLosses());
        ResultHint.Text = board.Lead == 0 ? "" : GetString(board.Lead < 0 ? "war_battle_result_hint_negative" : "war_battle_result_hint_positive");
        ShouldDestroyAfterHide = true;
        Show();
    }
}
