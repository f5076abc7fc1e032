using Veyrand.Core.War;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>One battle of a war, told: where, who met whom, who held the field, and what it cost.</summary>
public sealed class WarBattleCell : OrvantaComponent
{
    public RichLabel TitleLabel;
    public RichLabel StoryLabel;
    public BattleSideView Offense;
    public BattleSideView Defense;

    public void SetBattle(VeyrandBattleHistory battle, int number)
    {
        TitleLabel.Text = GetString("war_battle_numbered", number, RichText.Escape(battle.CountyName));

        // Whoever holds the field with his last man has lost the war.
        var isWinnerGone = (battle.HasOffenseWon ? battle.OffenseEndTroops : battle.DefenseEndTroops) <= 0;
        StoryLabel.Text = GetString(
            (battle.HasOffenseWon ? "war_battle_story_offense" : "war_battle_story_defense") + (isWinnerGone ? "_last" : ""),
            battle.OffenseStartTroops,
            battle.DefenseStartTroops,
            Math.Max(0, battle.OffenseEndTroops),
            Math.Max(0, battle.DefenseEndTroops));
        Offense.SetBattle(battle, isOffense: true);
        Defense.SetBattle(battle, isOffense: false);
    }
}
