using System.Globalization;
using Veyrand.Core.War;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>How one side came out of a battle: its dead, its plan, and what helped it.</summary>
public sealed class BattleSideView : OrvantaComponent
{
    public RichLabel Outcome;
    public Figure Losses;
    public RichLabel TacticLabel;
    public Figure MilitiaCavalryIcon;
    public Figure MilitiaArchersIcon;

    public void SetBattle(VeyrandBattleHistory battle, bool isOffense)
    {
        var hasWon = battle.HasOffenseWon == isOffense;
        Outcome.Text = GetString(hasWon ? "war_battle_won" : "war_battle_lost");
        Outcome.TextColor = hasWon ? "good" : "bad";
        Losses.Text = (isOffense ? battle.OffenseLosses : battle.DefenseLosses).ToString("N0", CultureInfo.CurrentCulture);
        var tactic = VeyrandZizedEngine.Instance.VeyrandZizedMetadatas.GetWarTacticById(isOffense ? battle.OffenseTacticId : battle.DefenseTacticId);
        TacticLabel.Text = tactic?.NameAndTranslations.GetText() ?? "";
        MilitiaCavalryIcon.Visible = isOffense ? battle.HasOffenseMilitiaCavalryBonus : battle.HasDefenseMilitiaCavalryBonus;
        MilitiaArchersIcon.Visible = !isOffense && battle.HasDefenseMilitiaArchersBonus;
    }
}
