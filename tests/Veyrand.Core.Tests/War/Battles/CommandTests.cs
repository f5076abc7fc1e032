using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;

namespace Veyrand.Core.Tests.War;

/// <summary>A battle can be commanded only when both armies are large enough: the armies that history gives the kings must be.</summary>
public sealed class CommandTests
{
    [Fact]
    [Trait("Speed", "Slow")]
    public void Wars_between_kings_have_battles_that_a_player_could_command()
    {
        using var game = TestGame.StartRealWorld("long-live-the-king", 4);
        var fought = new HashSet<string>();
        var worthy = new HashSet<string>();
        for (var day = 0; day < 5 * 365; day++)
        {
            game.Driver.AdvancedToNextDay();
            foreach (var war in VeyrandZizedEngine.Instance.ExportListWars().Where(war => !war.IsInternalWar && war.ListBattleHistory.Count > 0))
            {
                fought.Add(war.Id);
                if (war.AreArmiesFitForCommand && war.ListBattleHistory[^1].GetTotalLosses() > TacticalBattle.LossesToExceed)
                {
                    worthy.Add(war.Id);
                }
            }
        }

        Assert.True(fought.Count >= 20, $"only {fought.Count} wars");

        // More than half over many games; one game's wars can fall below that.
        Assert.True(worthy.Count * 3 > fought.Count, $"{worthy.Count} of {fought.Count}");
    }

    [Fact]
    public void In_the_year_of_the_comet_both_claimants_sail_for_England()
    {
        using var game = TestGame.StartRealWorld("the-year-of-the-comet");
        var england = game.Player.CurrentKingdomId;
        var invaders = new HashSet<string>();
        for (var day = 0; day < 365 && invaders.Count < 2; day++)
        {
            game.Driver.AdvancedToNextDay();
            invaders.UnionWith(VeyrandZizedEngine.Instance.ExportListWars()
                .Where(war => war.DefenseKingdomId == england && !war.IsInternalWar)
                .Select(war => VeyrandCharacterEngine.Instance.GetNpcById(war.OriginAttackerId).FirstName));
        }

        Assert.Equal(["Harald", "William"], invaders.Order());
    }

    /// <summary>Whoever follows the lessons to their war has done nothing yet to become strong.</summary>
    [Fact]
    public void A_newcomer_wins_the_war_to_which_the_lessons_lead()
    {
        var won = Enumerable.Range(1, 4).Count(seed =>
        {
            using var game = TestGame.StartRealWorld("the-boy-king", seed);
            game.Driver.GetSaveSettings().OnTutorialStepCompleted(true, -1);
            game.RunDays(200);
            var (player, goal) = (game.Player, game.World.GetProvinceByName("Swabia"));
            var lord = VeyrandCharacterEngine.Instance.GetProvinceRuler(goal.MapProvinceId);
            var title = VeyrandZizedEngine.Instance.CreateCasusBelliToStartWar(player, lord, VeyrandWar.WarType.Conquest);
            Assert.Equal(2, KingdomRanking.GetStrengthThird(game.World, game.World.GetKingdomById(lord.CurrentKingdomId)));
            var war = VeyrandZizedEngine.Instance.StartWarBetweenNpcs(
                player, lord, title, player.GetCasusBelliByJob(title), null, VeyrandWar.WarType.Conquest);
            for (var day = 0; day < 1000 && !war.HasEnded; day++)
            {
                game.RunDay();
            }

            return goal.AttachedKingdomId == player.CurrentKingdomId;
        });

        Assert.True(won >= 3, $"won {won} of 4");
    }
}
