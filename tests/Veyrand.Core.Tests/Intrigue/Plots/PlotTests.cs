/*
 * Follows secret plots from their start to their end: how they gain power, lose helpers, are
 * found, stopped, carried out or punished by arrest and trial. Most tests set opinions and
 * attributes to values that settle the outcome, start a plot through Begin, and then drive the
 * plot engine by days or by a direct call. Where chance remains, the step is repeated and the
 * outcome is checked over the whole run. The engines are shared instances, while the realm is made
 * and disposed of around each case.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using static Veyrand.Core.Tests.Support.SmallRealm;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Intrigue;

public sealed class PlotTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_claim_plot_ripens_waits_for_the_peace_of_the_realm_to_run_out_and_becomes_a_war_unless_the_two_live_apart(bool isAbroad)
    {
        var (king, duke, count) = (realm.PlayKing(), realm.DukeOf(realm.North), realm.CountOf(realm.North));
        (duke.AttributeIntrigue, count.AttributeIntrigue) = (20, 10);
        // The duke's cunning is set before the plot begins, because the power of 75 is read
        // straight after its creation.
        var plot = Begin(duke, king);
        Assert.Equal(75, plot.PowerLevel);
        SetOpinion(count, king, -60);
        plot.AddConspirator(count);
        realm.World.GetProvinceById(2).Size = 30;
        // While this 100 stands, the plot may grow ripe but may not turn into war. After 120 days
        // it is ready at a power of 106 and there is still no war; the later call with 0 lifts the
        // bar.
        realm.North.OnCivilWarForKingOver(100);

        for (var day = 1; day < 121; day++)
        {
            VeyrandPlotEngine.Instance.OnDayPassed(day, realm.World, king);
        }

        Assert.Equal((106, true), (plot.PowerLevel, plot.IsReadyToExecute));
        Assert.Empty(Wars.ExportListWars());

        realm.North.OnCivilWarForKingOver(0);
        if (isAbroad)
        {
            // The duke moves away when the plot is already ripe and the bar is gone, so distance
            // from his target is the one thing left that can stop the war. The plot is then
            // dropped, not kept for later.
            duke.ChangeCurrentKingdom(realm.South, canChangeCourtisanJob: false);
        }

        VeyrandPlotEngine.Instance.OnDayPassed(121, realm.World, king);

        if (isAbroad)
        {
            Assert.Empty(Wars.ExportListWars());
            Assert.Empty(VeyrandPlotEngine.Instance.GetListAllPlots());
            return;
        }

        var war = Assert.Single(Wars.ExportListWars());
        // The helper has to stand on the attacking side next to the plotter, and the war must be
        // about the king's crown.
        Assert.Equal((king.Id, JobType.King, true), (war.OriginTargetId, war.TargetJob.Type, war.IsNpcOnOffense(duke) && war.IsNpcOnOffense(count)));
        Assert.Empty(VeyrandPlotEngine.Instance.GetListAllPlots());
        Assert.Contains(Trigger.PlotExecutedAgainstPlayer, realm.Raised);
    }

    /// <summary>
    /// The helpers share an intrigue of 2, so the rows differ by rank and home alone. A king
    /// abroad, cut to half, adds 9, no more than a count at home.
    /// </summary>
    [Theory]
    [InlineData("courtier", 5)]
    [InlineData("count", 9)]
    [InlineData("duke abroad", 7)]
    [InlineData("king abroad", 9)]
    public void A_helper_is_worth_his_rank_and_his_cunning_and_half_of_that_from_abroad(string helper, int power)
    {
        var (king, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.North));
        var npc = helper switch
        {
            "courtier" => realm.AddCourtier(king),
            "count" => realm.CountOf(realm.North),
            "duke abroad" => realm.DukeOf(realm.South),
            _ => realm.KingOf(realm.South),
        };
        npc.AttributeIntrigue = 2;
        SetOpinion(npc, king, -60);
        var plot = Begin(duke, king, VeyrandPlot.PlotType.Assassinate);
        // The level is read before the helper joins and again after the progress is computed, so
        // the difference is his share and the plotter's own part drops out.
        var before = plot.currentPowerLevel;

        plot.AddConspirator(npc);
        plot.ComputeProgress(VeyrandGameEngine.Instance.GetSaveSettings());

        Assert.Equal(before + power, plot.currentPowerLevel);
    }

    /// <summary>
    /// The border lies between 0 and 1: a count who is merely indifferent stays, one point of
    /// liking takes him out.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void Whoever_no_longer_dislikes_the_victim_loses_heart(int opinion, bool isLoyal)
    {
        var (king, duke, count) = (realm.PlayKing(), realm.DukeOf(realm.North), realm.CountOf(realm.North));
        var plot = Begin(duke, king);
        plot.AddConspirator(count);
        SetOpinion(count, king, opinion);

        // Twenty passes, on the even days from 2 to 40, give the count time to leave. The duke
        // keeps the -60 that Begin gave him and must still be there, so one helper's change of
        // heart does not end the plot.
        for (var day = 2; day < 42; day += 2)
        {
            VeyrandPlotEngine.Instance.OnDayPassed(day, realm.World, king);
        }

        Assert.Equal((king.Id, true, isLoyal), (plot.TargetNpcId, plot.InvolvesNpc(duke), plot.InvolvesNpc(count)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_plotter_who_has_refused_the_player_does_not_listen_to_him_again(bool isPlayer)
    {
        var (duke, king, requester) = (realm.DukeOf(realm.North), realm.KingOf(realm.North), realm.CountOf(realm.North));
        requester.IsPlayer = isPlayer;
        var plot = Begin(duke, king);

        // The huge negative bonus forces a refusal, and the huge positive one below would win any
        // plotter who still listens. An ordinary requester therefore succeeds within nine tries
        // and the plot loses its target, while the player is turned down nine times and the plot
        // goes on.
        Assert.False(VeyrandPlotEngine.Instance.AskToStopPlot(plot, duke, requester, bonusProbability: -1000));
        Assert.Equal(!isPlayer, Enumerable.Range(0, 9).Any(_ => VeyrandPlotEngine.Instance.AskToStopPlot(plot, duke, requester, bonusProbability: 1000)));

        Assert.Equal(isPlayer ? king.Id : null, plot.TargetNpcId);
    }

    /// <summary>
    /// The first row is the one case that leads to a plot, and each other row changes a single
    /// value of it: one day earlier, one point of opinion more, extra protection, or peaceful mode.
    /// Each of these must be enough to prevent the plot.
    /// </summary>
    [Theory]
    [InlineData(721, 0, false, false, true)]
    [InlineData(720, 0, false, false, false)]
    [InlineData(721, 1, false, false, false)]
    [InlineData(721, 0, true, false, false)]
    [InlineData(721, 0, false, true, false)]
    public void From_the_third_year_a_count_without_love_for_the_player_king_plots_unless_the_game_spares_him(
        int day, int opinion, bool isProtected, bool isPeaceful, bool isPlotting)
    {
        var king = realm.PlayKing();
        var settings = VeyrandGameEngine.Instance.GetSaveSettings();
        (settings.HasPlotExtraProtection, settings.IsPeacefulMode, realm.World.CurrenDayIndex) = (isProtected, isPeaceful, day);
        // Every other ruling lord gets the same opinion, so no lord with a different starting
        // opinion can decide the result.
        SmallRealm.Characters.GetRulingNpcsInKingdom(realm.North.Id).FindAll(lord => lord != king).ForEach(lord => SetOpinion(lord, king, opinion));

        VeyrandPlotEngine.Instance.PlotAgainstPlayerIfRelevant(king);

        Assert.Equal(isPlotting, VeyrandPlotEngine.Instance.GetPlotTargettingNpc(king) != null);
    }

    /// <summary>
    /// A courtier's plot is found but raises no warning, unlike a duke's. In the last row the
    /// plotter is still the duke at home; it is the victim who lives abroad, and that alone keeps
    /// the plot hidden.
    /// </summary>
    [Theory]
    [InlineData(true, false, true, true)]
    [InlineData(true, true, true, false)]
    [InlineData(false, false, false, false)]
    public void A_master_of_intrigue_finds_the_plots_of_his_realm_and_is_warned_of_the_serious(bool isAtHome, bool isCourtier, bool isFound, bool isWarned)
    {
        var king = realm.PlayKing();
        // The plot must be found in a single call, so the king's intrigue is set high.
        king.AttributeIntrigue = 33;
        var target = isAtHome ? king : realm.KingOf(realm.South);
        var plot = Begin(isCourtier ? realm.AddCourtier(king) : realm.DukeOf(realm.North), target, VeyrandPlot.PlotType.Assassinate);

        VeyrandPlotEngine.Instance.PlayerTriesToDiscoverNewPlots(king);

        Assert.Equal((isFound, isWarned), (plot.HasBeenFoundByPlayer, realm.Raised.Contains(Trigger.PlotAgainstPlayerDiscovered)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Open_war_ends_the_secret_one_unless_the_player_wages_both(bool isPlayer)
    {
        var (king, target) = (realm.KingOf(realm.North), realm.DukeOf(realm.South));
        king.IsPlayer = isPlayer;
        // The two plots run in opposite directions between the same two people. When the king is
        // the player, his own plot survives the war, but the one aimed at him ends like any other.
        var plots = new[] { Begin(king, target, VeyrandPlot.PlotType.Assassinate), Begin(target, king, VeyrandPlot.PlotType.Assassinate) };

        StartWar(king, target);

        Assert.Equal([isPlayer ? target.Id : null, null], plots.Select(plot => plot.TargetNpcId));
    }

    /// <summary>
    /// The captain's skill in war is what separates the rows. With 20 the king must live through
    /// all 200 attempts and the captain's death must have been reported; with 0 the king falls and
    /// no such report may appear.
    /// </summary>
    [Theory]
    [InlineData(20, true)]
    [InlineData(0, false)]
    public void A_captain_who_can_fight_stands_between_the_king_and_every_knife_that_is_seen(int skill, bool isSaved)
    {
        var (king, duke, captain) = (realm.PlayKing(), realm.DukeOf(realm.North), realm.AddCourtier(realm.KingOf(realm.North)));
        (king.AttributeIntrigue, duke.AttributeIntrigue, captain.AttributeWar) = (20, 0, skill);
        king.GetAdvisorsCouncil().RoyalCaptainId = captain.Id;
        // The loop stops as soon as the king is dying, so a king who is not dying afterwards has
        // outlived the full number of attempts.
        for (var attempt = 0; attempt < 200 && !king.IsDying; attempt++)
        {
            VeyrandPlotEngine.Instance.ExecuteAssassinationPlot(1, Begin(duke, king, VeyrandPlot.PlotType.Assassinate), duke, king, realm.World);
        }

        Assert.Equal((isSaved, !isSaved), (realm.Raised.Contains(Trigger.RoyalCaptainAssassinated), king.IsDying));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_chronicle_says_that_a_murderer_was_paid_only_when_one_was(bool isHired)
    {
        var (king, duke, assassin) = (realm.KingOf(realm.North), realm.DukeOf(realm.North), realm.AddCourtier(realm.KingOf(realm.South)));
        (king.AttributeIntrigue, duke.AttributeIntrigue) = (20, 0);
        // The plotter is too clumsy to succeed except by luck, so many attempts are needed to get
        // murders into the chronicle. The dying mark is cleared each time so that the king can be
        // attacked again.
        for (var attempt = 0; attempt < 400; attempt++)
        {
            king.IsDying = false;
            var plot = Begin(duke, king, VeyrandPlot.PlotType.Assassinate);
            plot.AssassinNpcId = isHired ? assassin.Id : null;
            VeyrandPlotEngine.Instance.ExecuteAssassinationPlot(1, plot, duke, king, realm.World);
        }

        var murders = ChroniclerEngine.GetInstance().GetChronicles().FindAll(news => news.Type == Chronicle.ChronicleType.AssassinationSuccess);
        // Assert.All passes on an empty list, so without this line a run with no murder would
        // prove nothing.
        Assert.NotEmpty(murders);
        Assert.All(murders, news => Assert.Equal(isHired, news.Text.Contains("paid by") || news.Text.Contains("hired")));
    }

    /// <summary>
    /// The king takes the title of his own count or duke. A duke of the other kingdom is caught in
    /// the same way but keeps his.
    /// </summary>
    [Theory]
    [InlineData("count", true)]
    [InlineData("duke", true)]
    [InlineData("duke abroad", false)]
    public void Whoever_is_caught_with_a_knife_behind_his_king_loses_his_title_to_him(string murderer, bool isStripped)
    {
        var (king, home) = (realm.KingOf(realm.North), murderer == "duke abroad" ? realm.South : realm.North);
        var lord = FindHolder();

        // So clumsy a murderer is always seen; only luck can let him succeed.
        (king.AttributeIntrigue, lord.AttributeIntrigue) = (20, 0);
        // A lucky success leaves the count of failures at 0 and the loop tries again, so it ends
        // with the first failed attempt, the one that is punished.
        while (lord.StatsPlotsAssassinationFailures == 0)
        {
            king.IsDying = false;
            VeyrandPlotEngine.Instance.ExecuteAssassinationPlot(1, Begin(lord, king, VeyrandPlot.PlotType.Assassinate), lord, king, realm.World);
        }

        Assert.Same(isStripped ? king : lord, FindHolder());

        // The holder is looked up anew on each call. The lord fetched before the attempts can thus
        // be compared with whoever has the title afterwards.
        VeyrandNpc FindHolder() => murderer == "count" ? realm.CountOf(home) : realm.DukeOf(home);
    }

    /// <summary>
    /// The first row meets three conditions at once: a temper of at least 70, an opinion below 40
    /// and inheritance by the first heir. His opinion then drops by 15, from 39 to 24. The other
    /// rows each miss one condition by the least step and leave the opinion alone.
    /// </summary>
    [Theory]
    [InlineData(70, 39, VeyrandKingdom.InheritanceRule.FirstHeir, 24)]
    [InlineData(70, 40, VeyrandKingdom.InheritanceRule.FirstHeir, 40)]
    [InlineData(69, 39, VeyrandKingdom.InheritanceRule.FirstHeir, 39)]
    [InlineData(70, 39, VeyrandKingdom.InheritanceRule.Vote, 39)]
    public void A_fierce_only_son_grows_tired_of_waiting(int temper, int opinion, VeyrandKingdom.InheritanceRule rule, int after)
    {
        var king = realm.PlayKing();
        var son = realm.AddSon(king);
        (son.AggressivenessFactor, realm.North.KingdomInheritanceRule) = (temper, rule);
        SetOpinion(king, son, opinion);

        VeyrandPlotEngine.Instance.BrothersMightPlotForPower(king);

        Assert.Equal(after, GetOpinion(king, son));
    }

    [Fact]
    public void Fierce_brothers_quarrel_and_plot_against_each_other_and_leave_the_mild_one_out()
    {
        var king = realm.PlayKing();
        var (first, second, mild) = (realm.AddSon(king), realm.AddSon(king), realm.AddSon(king));
        first.AggressivenessFactor = second.AggressivenessFactor = 90;

        // Eighty rounds leave room for chance. The checks accept either fierce brother as the
        // target, since it is not settled which of them strikes, but the mild one may be neither
        // target nor helper.
        for (var year = 0; year < 80; year++)
        {
            VeyrandPlotEngine.Instance.BrothersMightPlotForPower(king);
        }

        Assert.Contains(Trigger.PrincePlottingAgainstBrother, realm.Raised);
        Assert.True(GetOpinion(first, second) < -50);
        Assert.Contains(VeyrandPlotEngine.Instance.GetListAllPlots(), plot => plot.TargetNpcId == first.Id || plot.TargetNpcId == second.Id);
        Assert.DoesNotContain(VeyrandPlotEngine.Instance.GetListAllPlots(), plot => plot.TargetNpcId == mild.Id || plot.InvolvesNpc(mild));
    }

    /// <summary>
    /// The price is what the arrest costs the king in the opinion of others. Seizing a duke costs
    /// 25 whether he is caught or escapes into war, a courtier costs nothing, and an arrest that is
    /// refused is free.
    /// </summary>
    [Theory]
    [InlineData(true, 0, false, PlotterArrest.Outcome.Imprisoned, 0)]
    [InlineData(false, 9, false, PlotterArrest.Outcome.Imprisoned, -25)]
    [InlineData(false, -1, false, PlotterArrest.Outcome.Escaped, -25)]
    [InlineData(false, 9, true, PlotterArrest.Outcome.Refused, 0)]
    public void The_arrest_of_a_lord_is_paid_for_whatever_comes_of_it(bool isCourtier, int intrigue, bool isJailed, PlotterArrest.Outcome outcome, int price)
    {
        var king = realm.KingOf(realm.North);
        var witness = realm.AddCourtier(king);
        var plotter = isCourtier ? realm.AddCourtier(king) : realm.DukeOf(realm.North);
        var plot = Begin(plotter, king);
        king.AttributeIntrigue = intrigue;
        // The witness has no part in the plot and starts at 0, so his opinion afterwards is the
        // price itself.
        SetOpinion(king, witness, 0);
        if (isJailed)
        {
            // The duke already sits in the count's prison, and that makes the king's own attempt a
            // refusal.
            VeyrandPrisonEngine.Instance.ImprisonNpc(plotter, realm.CountOf(realm.North));
        }

        Assert.Equal(outcome, new PlotterArrest(plot, plotter, king).Attempt());
        Assert.Equal((price, outcome == PlotterArrest.Outcome.Escaped), (GetOpinion(king, witness), Wars.IsNpcAtWar(plotter)));
    }

    [Fact]
    public void A_full_prison_takes_no_third_plotter()
    {
        var king = realm.KingOf(realm.North);
        var plotters = Enumerable.Range(0, 3).Select(_ => realm.AddCourtier(king)).ToList();

        // ConvertAll works through the list in order, so the first two plotters fill the cells and
        // the third finds no room. Each has a plot of his own, so the refusal cannot come from a
        // plot already dealt with.
        Assert.Equal(
            [PlotterArrest.Outcome.Imprisoned, PlotterArrest.Outcome.Imprisoned, PlotterArrest.Outcome.Refused],
            plotters.ConvertAll(plotter => new PlotterArrest(Begin(plotter, king), plotter, king).Attempt()));
    }

    [Theory]
    [InlineData(9, 0, 0, 0)]
    [InlineData(9, -1, 2, 8)]
    [InlineData(0, 0, 86, 94)]
    public void Learning_and_a_friendly_judge_win_a_trial(int learning, int opinion, int least, int most)
    {
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        var judge = realm.AddCourtier(king);
        // Without a religious advisor there is no judge, and even the king's own duke cannot be
        // tried. Once one is appointed, the duke qualifies, but neither the foreign duke nor the
        // courtier does.
        Assert.False(ReligiousTrial.CanBeTried(duke, king));
        king.GetAdvisorsCouncil().ReligiousAdvisorId = judge.Id;
        Assert.Equal([duke], new[] { duke, realm.DukeOf(realm.South), realm.AddCourtier(king) }.Where(npc => ReligiousTrial.CanBeTried(npc, king)));
        king.AttributeLearning = learning;
        SetOpinion(king, judge, opinion);

        // A thousand rolls divided by ten give whole percents of acquittals: 57 acquittals count
        // as 5. The division cuts off the rest, so the first row would still pass with up to nine.
        Assert.InRange(Enumerable.Range(0, 1000).Count(_ => ReligiousTrial.RollAcquittal(king)) / 10, least, most);
    }

    /// <summary>
    /// Success is meant from the king's side: it is the trigger for a conviction, and an acquittal
    /// raises the failure.
    /// </summary>
    [Theory]
    [InlineData(false, Trigger.ReligiousTrialSuccess)]
    [InlineData(true, Trigger.ReligiousTrialFailure)]
    public void A_trial_ends_as_its_verdict_says(bool isAcquitted, Trigger end)
    {
        var king = realm.PlayKing();
        king.GetAdvisorsCouncil().ReligiousAdvisorId = realm.AddCourtier(king).Id;
        var trial = VeyrandGameEngine.Instance.PlotActivityMetadatas.ListNpcActivities.Find(ReligiousTrial.IsTrial);

        VeyrandEventDirectorEngine.Instance.StartActivityEventsChain(
            king, trial, realm.World, realm.DukeOf(realm.North), ReligiousTrial.GetEventParameters(king), isAcquitted);

        // Other events are filtered out, and the comparison with a one-item list also fails if
        // both endings are raised or one is raised twice.
        Assert.Equal([end], realm.Raised.Where(trigger => trigger is Trigger.ReligiousTrialSuccess or Trigger.ReligiousTrialFailure));
    }

    /// <summary>
    /// Sets the plotter's opinion to -60 before the plot is created, so that he has reason to keep
    /// it up. This overwrites any opinion of the target he had, so a test that needs another value
    /// must set it after this call.
    /// </summary>
    private VeyrandPlot Begin(VeyrandNpc plotter, VeyrandNpc target, VeyrandPlot.PlotType type = VeyrandPlot.PlotType.ClaimTitle)
    {
        SetOpinion(plotter, target, -60);
        return VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(realm.World, plotter, target, type, false, false);
    }
}
