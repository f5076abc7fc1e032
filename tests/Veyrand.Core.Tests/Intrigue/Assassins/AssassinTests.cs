/*
 * Covers who may be hired as an assassin, what the hire costs and what becomes of it when the
 * killer turns into the player. The tests take their characters from a small realm built anew for
 * each case, then go through the shared assassin and plot engines. A killer has to be in the
 * engine's pool before his profile can be looked up, and that profile is what pricing and hiring
 * work with.
 */
using Veyrand.Core.Intrigue;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Intrigue;

public sealed class AssassinTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    /// <summary>
    /// The two strangers differ in opinion alone: 0 is good enough to serve the king, -11 is not.
    /// The kinsmen are tested at 0, so their refusal can come from the tie and not from dislike.
    /// </summary>
    [Theory]
    [InlineData("stranger", 0, true)]
    [InlineData("stranger", -11, false)]
    [InlineData("son of the victim", 0, false)]
    [InlineData("husband of the victim", 0, false)]
    [InlineData("brother of the victim", 0, false)]
    [InlineData("son of the hirer", 0, false)]
    public void No_assassin_kills_his_kin_or_serves_them_or_whom_he_hates(string tie, int opinion, bool isWilling)
    {
        var (king, victim) = (realm.PlayKing(), realm.DukeOf(realm.North));
        var killer = realm.AddCourtier(realm.KingOf(realm.South));
        // The victim needs a father on record, or the brother's row would have no shared id to
        // compare.
        victim.FatherId = "an old duke";
        killer.FatherId = tie switch
        {
            "son of the victim" => victim.Id,
            "brother of the victim" => victim.FatherId,
            "son of the hirer" => king.Id,
            _ => null,
        };
        killer.SpouseId = tie == "husband of the victim" ? victim.Id : null;
        SmallRealm.SetOpinion(king, killer, opinion);

        Assert.Equal(isWilling, VeyrandAssassinEngine.Instance.CanAssassinAcceptMission(king, killer, victim));
    }

    [Fact]
    public void An_assassin_takes_what_he_has_quoted_and_one_plot_at_a_time()
    {
        var engine = VeyrandAssassinEngine.Instance;
        var (king, killer) = (realm.PlayKing(), realm.AddCourtier(realm.KingOf(realm.South)));
        (king.Gold, killer.AttributeIntrigue, killer.GreedynessFactor) = (5000, 4, 30);
        engine.AddAssassinFromNpc(killer);
        var profile = engine.GetAssassinProfileByNpcId(killer.Id);
        var price = engine.GetPriceToHireAssassin(profile, king);
        // Greed goes up after the quote. The king must still lose exactly the quoted price, so the
        // hire may not work out a new one.
        killer.GreedynessFactor = 90;
        var plots = new[] { realm.DukeOf(realm.North), realm.CountOf(realm.North) }.Select(target =>
            VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(realm.World, king, target, VeyrandPlot.PlotType.Assassinate, false, false)).ToList();

        // Both plots want the same killer. The second must end with no assassin and cost nothing,
        // which is why the king's gold falls by one price and not by two.
        plots.ForEach(plot => engine.NpcHiresAssassinForPlot(king, plot, killer, profile));

        Assert.InRange(price, 31, 4999);
        Assert.Equal(5000 - price, king.Gold);
        Assert.InRange(killer.Gold, price / 4, price - 1);
        Assert.Equal([killer.Id, null], plots.ConvertAll(plot => plot.AssassinNpcId));
        Assert.InRange(plots[0].PlotBonus, killer.AttributeIntrigue, 100);
    }

    [Fact]
    public void An_heir_who_was_a_killer_for_hire_is_hired_by_nobody_once_he_is_played()
    {
        var engine = VeyrandAssassinEngine.Instance;
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        var son = realm.AddSon(king);
        engine.AddAssassinFromNpc(son);
        var plot = VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(
            realm.World, duke, realm.CountOf(realm.North), VeyrandPlot.PlotType.Assassinate, false, false);
        engine.NpcHiresAssassinForPlot(duke, plot, son, engine.GetAssassinProfileByNpcId(son.Id));

        // The order matters: the hire stands before the king dies, and the pool and the plot are
        // checked once the son has become the player. Refilling the pool must not put him back.
        SmallRealm.Characters.MakeNpcDead(king, 1);
        engine.FillPoolOfAssassins();
        plot.CheckForAssassin();

        Assert.True(son.IsPlayer);
        Assert.Null(engine.GetAssassinProfileByNpcId(son.Id));
        Assert.Null(plot.AssassinNpcId);
    }
}
