/*
 * Proves that prison stops a character in two ways: what he was engaged in ends when he is locked
 * up, and nothing new starts until he is released. Two tables hold the cases by name, and two
 * theories run through their keys. An entry of the first table sets up an activity and returns a
 * check of whether it is still going on; an entry of the second makes an attempt and tells whether
 * it came off. In both the duke is the prisoner and the player king his jailor.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Intrigue;

/// <summary>A prisoner does nothing that needs freedom.</summary>
public sealed class PrisonerTests : IDisposable
{
    /// <summary>
    /// The outer function runs once, while the duke is free; the function it returns is called
    /// three times and must read the live state on each call, not a value kept from the setup.
    /// </summary>
    private static readonly Dictionary<string, Func<PrisonerTests, Func<bool>>> Undertakings = new()
    {
        ["the king's spymaster"] = test =>
        {
            test.king.GetAdvisorsCouncil().IntrigueAdvisorId = test.duke.Id;
            return () => test.king.GetAdvisorsCouncil().GetListAdvisorsId().Contains(test.duke.Id);
        },
        ["a plotter whose hour has come"] = test =>
        {
            // The plot is put on the brink of execution, so it must be ended by the imprisonment
            // itself and not by a later daily step.
            var plot = test.Plot(test.duke);
            (plot.State, plot.LoopsBeforeExecution) = (VeyrandPlot.PlotState.ReadyToExecute, 0);
            return () => plot.TargetNpcId != null;
        },
        ["a hired killer"] = test =>
        {
            // The plot belongs to the count, and the duke is just the hired hand. His name and the
            // bonus he brought must both go, which is why the check stays true while either is
            // left.
            var plot = test.Plot(test.realm.CountOf(test.realm.North));
            plot.AddAssassinToPlot(test.duke, 20, false);
            return () => plot.AssassinNpcId == test.duke.Id || plot.PlotBonus > 0;
        },
        ["a general"] = test =>
        {
            var war = SmallRealm.StartWar(test.king, test.realm.DukeOf(test.realm.South));
            war.ChangeGeneral(true, test.duke.Id);
            // With the duke locked up, command has to fall back to the king himself; a war without
            // a general would fail the check too.
            return () => war.OffenseGeneralNpcId != test.king.Id;
        },
        ["a prince with a plan"] = test =>
        {
            VeyrandGameEngine.Instance.TriggerEvent(
                Trigger.PrincePlottingAgainstBrother,
                new() { ["{TARGET}"] = test.duke, ["target2"] = test.realm.CountOf(test.realm.North) },
                30);
            // The event is already raised when the duke is locked up, and the check must then turn
            // false, so it has to be withdrawn and not merely lose its effect.
            return () => test.realm.Raised.Contains(Trigger.PrincePlottingAgainstBrother);
        },
        ["the master of the hunt"] = test =>
        {
            VeyrandHuntEngine.Instance.StartHunt(VeyrandHuntAnimal.HuntRegion.Birds, VeyrandHuntAnimal.HuntDifficulty.Easy, test.duke, null, null);
            return () => VeyrandGameEngine.Instance.ListTriggerEvents.Any(story => story.GetSecondTargetNpc(null) == test.duke);
        },
    };

    /// <summary>
    /// Each entry runs twice on the same realm, first with the duke in prison and then with him
    /// free. It must therefore set up what it needs by itself and cope with what its first run left
    /// behind.
    /// </summary>
    private static readonly Dictionary<string, Func<PrisonerTests, bool>> Chances = new()
    {
        ["hunt"] = test => VeyrandHuntEngine.Instance.GetHunters(test.king).Contains(test.duke),
        ["dine with his jailor"] = test => VeyrandEventDirectorEngine.Instance.VeyrandActivityMetadatas.ListActivities.Exists(activity =>
            activity.RequiresTargetToBeSubject && VeyrandEventDirectorEngine.ListActivityTargets(test.king, activity).Contains(test.duke)),
        ["recite"] = test => Repeat(() => VeyrandTavernEngine.Instance.GetNewPoemChallenge().ListParticipants.Exists(poet => poet.Id == test.duke.Id)),
        ["kill for money"] = test =>
            VeyrandAssassinEngine.Instance.CanAssassinAcceptMission(test.king, test.duke, test.realm.DukeOf(test.realm.South)),
        ["joust"] = test =>
        {
            var tournaments = VeyrandTournamentEngine.Instance;
            tournaments.GenerateKnightFromNpc(test.duke, false);
            // The knight's id is read in both runs, so he has to exist even while the duke is in
            // prison; what may differ is whether he is picked for the lists.
            var knight = tournaments.GetListKnights().Find(knight => knight.TiedNpcId == test.duke.Id);
            return Repeat(() => tournaments.StartCompetition(new() { MaxParticipantsCount = 16 }).ListParticipantsIds.Contains(knight.Id));
        },
        ["revolt"] = test =>
        {
            // The worst opinion gives the duke every reason to revolt, so that prison is what
            // holds him back in the first run.
            SmallRealm.SetOpinion(test.duke, test.king, -100);
            VeyrandDiplomazuRevoru.Instance.OrganizeDukeAnnualGathering(test.realm.World, test.realm.North, test.king);
            return SmallRealm.Wars.IsNpcAtWar(test.duke);
        },
        ["revolt against taxes"] = test =>
        {
            VeyrandDiplomacyDukeGatheringEngine.DukesStartTaxesWar(test.realm.World, [test.duke], test.king, []);
            return SmallRealm.Wars.IsNpcAtWar(test.duke);
        },
        ["plague the king as his rival"] = test =>
        {
            var rivalry = new RemoteGameSave { RivalryData = new VeyrandRivalryData(test.king.Id, test.duke.Id) };
            VeyrandRivalryEngine.Instance.ImportGameSave(rivalry);
            VeyrandGameEngine.Instance.GetSaveSettings().IsRivalryEnabled = true;
            // The king's intrigue is set high so that a rival who is at work gets revealed, as the
            // revelation is what this entry looks for.
            test.king.AttributeIntrigue = 100;
            VeyrandRivalryEngine.Instance.OnDayPassed(test.realm.World, 600, 30);
            return VeyrandRivalryEngine.Instance.IsRivalryRevealed();
        },
        ["quarrel with his brother"] = test =>
        {
            // The count stands in for a brother, as the engine is handed the pair directly. Their
            // opinion starts at 0, so any quarrel shows as a negative number.
            var brother = test.realm.CountOf(test.realm.North);
            (test.duke.AggressivenessFactor, brother.AggressivenessFactor) = (100, 100);
            SmallRealm.SetOpinion(test.duke, brother, 0);
            return Repeat(() =>
            {
                VeyrandPlotEngine.Instance.BrothersPlotAgainstEachOthers([test.duke, brother]);
                return SmallRealm.GetOpinion(test.duke, brother) < 0;
            });
        },
        ["marry"] = test =>
        {
            // The duke is made a woman so that the king can marry her, and the opinion is raised
            // to the level for marriage before the courtship is managed.
            test.duke.Gender = Npc.GENDER_FEMALE;
            SmallRealm.SetOpinion(test.duke, test.king, VeyrandLoveEngine.LevelForMarriage);
            var courtship = SmallRealm.Characters.GetRelationshipBetweenNpcs(test.duke, test.king, true);
            courtship.StartCourtship();
            VeyrandLoveEngine.Instance.ManageCourtingRelationship(test.king, courtship);
            return test.king.SpouseId == test.duke.Id;
        },
        ["have a child"] = test => test.HasChildWithWife(wife => wife),
        ["have a child with a wife who visits him"] = test => test.HasChildWithWife(_ => test.duke),
    };

    private readonly SmallRealm realm = new();
    private readonly VeyrandNpc king;
    private readonly VeyrandNpc duke;

    public PrisonerTests()
    {
        (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        king.Gold = 1000;
    }

    public static TheoryData<string> NamesOfUndertakings => [.. Undertakings.Keys];

    public static TheoryData<string> NamesOfChances => [.. Chances.Keys];

    private static VeyrandPrisonEngine Prison => VeyrandPrisonEngine.Instance;

    public void Dispose() => realm.Dispose();

    [Theory]
    [MemberData(nameof(NamesOfUndertakings))]
    public void Whatever_he_was_about_ends_at_the_door_of_the_cell_and_does_not_wait_for_him_outside(string name)
    {
        var isAboutIt = Undertakings[name](this);
        // Shows that the setup worked; without it, an activity that had not begun would pass the
        // two checks below.
        Assert.True(isAboutIt());

        Prison.ImprisonNpc(duke, king);
        Assert.False(isAboutIt());

        Prison.ReleaseNpcFromPrison(king, duke);
        // Release must not bring the activity back, so it has to be ended and not just suspended.
        Assert.False(isAboutIt());
    }

    [Theory]
    [MemberData(nameof(NamesOfChances))]
    public void He_begins_nothing_until_he_is_free_again(string name)
    {
        Prison.ImprisonNpc(duke, king);
        Assert.False(Chances[name](this));

        Prison.ReleaseNpcFromPrison(king, duke);
        // The opinion is made neutral again, so that whatever the first run and the prison did to
        // it does not decide the second.
        SmallRealm.SetOpinion(duke, king, 0);
        Assert.True(Chances[name](this));
    }

    [Fact]
    public void A_kings_dukes_do_not_gather_round_his_cell()
    {
        var crown = king.GetHighestJob();
        // The crown goes to the duke, so the prisoner is now the king and his jailor a subject.
        // The count then receives a ruling copy of the highest job the player has left, so there
        // are lords to gather.
        SmallRealm.Characters.SwapJobBetweenNpcs(king, duke, null, crown, isGift: false);
        var duchy = king.GetHighestJob().CopyForChild(true);
        duchy.IsRuling = true;
        realm.CountOf(realm.North).StartJob(duchy);
        Prison.ImprisonNpc(duke, king);

        // This must come first: an event raised here would still be on the list and would make the
        // check after the release pass by itself.
        Assert.False(DoDukesGather());
        Prison.ReleaseNpcFromPrison(king, duke);
        Assert.True(DoDukesGather());

        bool DoDukesGather()
        {
            VeyrandDiplomazuRevoru.Instance.OrganizeDukeAnnualGathering(realm.World, realm.North, king);
            return realm.Raised.Contains(Trigger.DukesGatheringDukeParticipating);
        }
    }

    [Fact]
    public void An_exile_leaves_his_cell_behind()
    {
        Prison.ImprisonNpc(duke, king);

        // Exile has to do two things at once: move the duke to the other kingdom and take him off
        // his jailor's list, though nobody has released him.
        VeyrandDiplomazuRevoru.Instance.ExileNpc(realm.World, king, duke, realm.North);

        Assert.Equal(realm.South.Id, duke.CurrentKingdomId);
        Assert.Empty(Prison.GetAllImprisonedByJailor(king));
    }

    /// <summary>
    /// Stops at the first success, so a free character needs one in 200 tries, while a prisoner
    /// must fail in all of them.
    /// </summary>
    private static bool Repeat(Func<bool> chance) => Enumerable.Range(0, 200).Any(_ => chance());

    private VeyrandPlot Plot(VeyrandNpc plotter) => VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(
        realm.World, plotter, realm.CountOf(realm.South), VeyrandPlot.PlotType.Assassinate, false, false);

    /// <summary>
    /// Marries the duke to a new courtier on each call, so a pregnancy from an earlier run cannot
    /// count. The callback picks which of the two makes the attempt, but the result is read from
    /// the wife in either case.
    /// </summary>
    private bool HasChildWithWife(Func<VeyrandNpc, VeyrandNpc> chooseWhoTries)
    {
        // The marriage is entered on both sides, since either partner may be the one who tries and
        // has to lead to the other.
        var wife = realm.AddCourtier(king);
        (wife.Gender, wife.SpouseId, duke.SpouseId) = (Npc.GENDER_FEMALE, duke.Id, wife.Id);
        return Repeat(() =>
        {
            SmallRealm.Characters.NpcTriesToHaveChild(chooseWhoTries(wife), 7, isActiveTry: true);
            return wife.IsExpectingChild;
        });
    }
}
