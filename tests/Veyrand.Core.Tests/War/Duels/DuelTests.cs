using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using static Veyrand.Core.Tests.Support.SmallRealm;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.War;

public sealed class DuelTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData(10, 3, 1, 2, -1)]
    [InlineData(10, 3, 1, 1, 7)]
    [InlineData(3, 10, 6, 1, -2)]
    [InlineData(5, 3, 4, 2, 4)]
    public void Only_the_player_slips_on_a_one(int skill, int otherSkill, int die, int otherDie, int lead) =>
        Assert.Equal(lead, Begin(skill, otherSkill).GetLead(die, otherDie));

    [Theory]
    [InlineData(false, true, 0, 25, 45)]
    [InlineData(true, true, 0, 65, 85)]
    [InlineData(true, false, 0, 0, 0)]
    [InlineData(true, false, 101, 65, 85)]
    public void The_third_exchange_decides_and_kills_as_often_as_somebody_wants_it(bool isSecondRules, bool isOffensive, int temper, int least, int most)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().IsUsingWarDuelsV2 = isSecondRules;
        var deaths = 0;
        for (var i = 0; i < 200; i++)
        {
            var duel = Begin(6, 6);
            duel.Opponent.AggressivenessFactor = temper;
            duel.PlayAttack(isOffensive);
            duel.PlayAttack(isOffensive);
            Assert.Equal(200, duel.Player.Health + duel.Opponent.Health);
            duel.Player.LegacyScore = duel.Opponent.LegacyScore = 100;

            var last = duel.PlayAttack(isOffensive);

            Assert.Null(duel.PlayAttack(isOffensive));
            var wound = 100 - duel.Loser.Health;
            Assert.Equal(duel.IsDeadlyDuel ? 100 : (wound * (isOffensive ? 2 : 1)) + 3, last.Damages);
            Assert.NotEqual(3, last.Damages);
            Assert.Equal((duel.IsDeadlyDuel, false, isSecondRules ? 7 : 0), (duel.Loser.IsDying, duel.Winner.IsDying, duel.LegacyReward));
            Assert.Equal((100 + duel.LegacyReward, 100), (duel.Winner.LegacyScore, duel.Loser.LegacyScore));
            Assert.Equal(i + 1, duel.Player.StatsWarDuelsWon + duel.Opponent.StatsWarDuelsWon);
            deaths += duel.IsDeadlyDuel ? 1 : 0;
        }

        Assert.InRange(deaths / 2, least, most);
    }

    [Fact]
    public void A_duel_won_at_court_ends_the_losers_plot_and_kills_nobody()
    {
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        (king.AttributeWar, king.DaysSinceLastDuel, duke.DaysSinceLastDuel) = (40, 90, 90);
        realm.North.KingdomLawDuels = VeyrandKingdom.LawDuels.MortalDuelsAllowed;
        SetOpinion(king, duke, -80);
        var plot = VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(realm.World, duke, king, VeyrandPlot.PlotType.Assassinate, false, false);
        Assert.Equal((true, false), (Wars.CanNpcsDuel(king, duke), Wars.CanNpcsDuel(duke, king)));

        while (king.StatsDuelsWon == 0)
        {
            Assert.NotNull(plot.TargetNpcId);
            Wars.StartDuel(king, duke, realm.North);
        }

        Assert.Equal((null, 1, false), (plot.TargetNpcId, duke.Health, Wars.CanNpcsDuel(king, duke)));
        Assert.Contains(Trigger.DuelWon, realm.Raised);
    }

    private WarDuel Begin(int skill, int otherSkill)
    {
        var (player, opponent) = (realm.PlayKing(), realm.DukeOf(realm.South));
        (player.AttributeWar, opponent.AttributeWar) = (skill, otherSkill);
        (player.Health, opponent.Health, player.IsDying, opponent.IsDying) = (100, 100, false, false);
        return new WarDuel(player, opponent);
    }
}
