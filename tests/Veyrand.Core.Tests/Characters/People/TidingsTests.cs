/*
 * Checks which losses the player hears of, and that he hears of each one once. A SmallRealm is set
 * up with the king of the north as player, and AddPerson creates somebody with a given tie to him.
 * A test then weds, kills, moves or imprisons that person, or upsets a plot or a treaty. Short
 * lines are read from realm.Toasts and letters from the events the realm has raised; AssertToasts
 * compares the lines with the translated text. Two tests hand the player's role to the duke, to
 * see the king's death from below.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Characters;

/// <summary>What others do costs the king of the north something: he hears of it once, in a line or in a letter, and of the rest not at all.</summary>
public sealed class TidingsTests : IDisposable
{
    private readonly SmallRealm realm = new();
    private readonly VeyrandNpc king;

    /// <summary>
    /// Field initialisers run before the constructor body, so the realm exists when its king is
    /// made the player.
    /// </summary>
    public TidingsTests() => king = realm.PlayKing();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData("somebody", null)]
    [InlineData("child", "family_daughter_wed")]
    [InlineData("beloved", "match_courted_wed")]
    [InlineData("lover", "match_lover_wed")]
    [InlineData("captain", "advisors_wed")]
    [InlineData("hero", "hero_wed_away")]
    public void A_wedding_is_told_to_whom_it_costs_something(string who, string line)
    {
        var (woman, count) = (AddPerson(who), realm.CountOf(realm.North));
        // Set after AddPerson, which makes the child a son; the line expected for her is the one
        // for a daughter.
        woman.Gender = Npc.GENDER_FEMALE;

        Assert.True(SmallRealm.Characters.OrganizeMarriage(count, woman, null, null));

        // A wedding that raises this letter must not be told in a line as well, so the expected
        // line is dropped then.
        var isLetter = realm.Raised.Contains(Trigger.ChildWithSecretMariage);
        AssertToasts(isLetter ? null : line, woman, count);
        // Checked for all the women: whatever tie she had, no courtship and no royal captain may
        // be left after the wedding, so the beloved is no longer courted and the captain has given
        // up her seat.
        Assert.Null(SmallRealm.Characters.GetCourtingRelationship(king));
        Assert.Null(king.GetAdvisorsCouncil().RoyalCaptainId);
    }

    /// <summary>
    /// A null line means that the death must pass in silence. The ally is the duke of the south, so
    /// word of him has to cross a border.
    /// </summary>
    [Theory]
    [InlineData("somebody", null)]
    [InlineData("child", "family_son_died")]
    [InlineData("father", "relationship_parent_male_died")]
    [InlineData("son-in-law", "relationship_step_child_male_died")]
    [InlineData("beloved", "match_courted_died")]
    [InlineData("lover", "match_lover_died")]
    [InlineData("captain", "advisors_died")]
    [InlineData("ally", "ally_died")]
    public void A_death_is_told_to_whom_it_costs_something(string who, string line)
    {
        var npc = AddPerson(who);

        SmallRealm.Characters.MakeNpcDead(npc, 10);

        AssertToasts(line, npc);
    }

    [Theory]
    [InlineData(true, "Your grandfather, ")]
    [InlineData(false, "Your aunt, ")]
    public void Kin_through_a_mother_are_named_too(bool isGrandfather, string words)
    {
        var (grandfather, aunt, mother) = (AddPerson("somebody"), AddPerson("somebody"), AddPerson("somebody"));
        aunt.Gender = mother.Gender = Npc.GENDER_FEMALE;
        aunt.FatherId = mother.FatherId = grandfather.Id;
        // Without a father the king can be tied to the two only through his mother: the
        // grandfather is her father, and the aunt has the same father as she.
        king.SetParent(null, mother);

        Assert.StartsWith(words, (isGrandfather ? grandfather : aunt).DescribeDeathTo(king, "Odo"), StringComparison.Ordinal);
    }

    /// <summary>
    /// The player is now the duke, a son of the dying king. The LordDied letter already tells him
    /// of his father, so the line that a father's death would otherwise bring must not appear
    /// beside it.
    /// </summary>
    [Fact]
    public void What_a_letter_tells_is_told_by_no_line()
    {
        var duke = realm.DukeOf(realm.North);
        (king.IsPlayer, duke.IsPlayer) = (false, true);
        (duke.FatherId, duke.SpouseId) = (king.Id, null);
        realm.AddSon(king).Age = 20;

        SmallRealm.Characters.MakeNpcDead(king, 10);

        Assert.StartsWith("Your father, ", realm.GetWordsOf(Trigger.LordDied, "{DEATH}"), StringComparison.Ordinal);
        Assert.Empty(realm.Toasts);
    }

    /// <summary>
    /// Here the duke is no kin of the king but sits on his council, so the lost seat is the one
    /// thing that needs a line.
    /// </summary>
    [Fact]
    public void The_seat_of_a_dead_kings_advisor_is_gone_and_he_is_told()
    {
        var duke = realm.DukeOf(realm.North);
        (king.IsPlayer, duke.IsPlayer) = (false, true);
        realm.AddSon(king).Age = 20;
        VeyrandCareerEngine.Instance.BecomesAdvisorToKing(duke, king, VeyrandAdvisorsCouncil.AdvisorType.Economy);

        SmallRealm.Characters.MakeNpcDead(king, 10);

        AssertToasts("advisors_own_seat_lost", king);
    }

    /// <summary>
    /// The king needs no line about a captain whom he has locked up himself, hence 0. The seat must
    /// be empty in that case too.
    /// </summary>
    [Theory]
    [InlineData("moves abroad", 1)]
    [InlineData("is locked up by another", 1)]
    [InlineData("is locked up by the king", 0)]
    [InlineData("dies", 1)]
    public void An_empty_seat_is_told_once(string fate, int lines)
    {
        var captain = AddPerson("captain");
        if (fate == "moves abroad")
        {
            captain.ChangeCurrentKingdom(realm.South, true);
        }
        else if (fate == "dies")
        {
            SmallRealm.Characters.MakeNpcDead(captain, 10);
        }
        else
        {
            // Only "is locked up by the king" ends in "king"; "is locked up by another" makes the
            // duke the jailor.
            VeyrandPrisonEngine.Instance.ImprisonNpc(captain, fate.EndsWith("king", StringComparison.Ordinal) ? king : realm.DukeOf(realm.North));
        }

        king.GetAdvisorsCouncil().OnDayPassed(king, 14);
        // The second council day would bring the line again if the first had not settled the
        // matter.
        king.GetAdvisorsCouncil().OnDayPassed(king, 21);

        Assert.Equal(lines, realm.Toasts.Count);
        Assert.Null(king.GetAdvisorsCouncil().RoyalCaptainId);
    }

    /// <summary>
    /// Told by what went wrong and not by who led the plot: a dead victim has one line, a plot that
    /// has lost its aim another.
    /// </summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, true)]
    [InlineData(true, false)]
    public void A_plot_of_his_that_comes_to_nothing_is_told_once(bool isOwn, bool hasVictimDied)
    {
        var (plotter, victim) = (isOwn ? king : realm.DukeOf(realm.North), realm.CountOf(realm.North));
        SmallRealm.SetOpinion(plotter, victim, -60);
        var plot = VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(
            realm.World, plotter, victim, VeyrandPlot.PlotType.ClaimTitle, plotForIndependence: false, canUseMasterOfPlots: false);
        // Also done when the king is the plotter himself, so he then has two parts in one plot and
        // must still get a single line.
        plot.AddConspirator(king);
        (plot.State, plot.LoopsBeforeExecution) = (VeyrandPlot.PlotState.ReadyToExecute, 0);
        if (hasVictimDied)
        {
            SmallRealm.Characters.MakeNpcDead(victim, 10);
        }
        else
        {
            // The victim lives on without his jobs, so a plot to claim his title has nothing left
            // to claim.
            victim.ClearJobs(true);
        }

        VeyrandPlotEngine.Instance.OnDayPassed(11, realm.World, king);
        VeyrandPlotEngine.Instance.OnDayPassed(12, realm.World, king);

        AssertToasts(hasVictimDied ? "plot_lost_victim" : "plot_came_to_nothing", victim);
    }

    [Fact]
    public void A_chancellor_lost_on_an_embassy_is_told_once()
    {
        var diplomacy = VeyrandDiplomazuRevoru.Instance;
        var chancellor = AddPerson("somebody");
        king.GetAdvisorsCouncil().SetNewAdvisor(chancellor.Id, VeyrandAdvisorsCouncil.AdvisorType.Diplomacy);
        diplomacy.GetDiplomacyData().AmbassadorSentToKingdom(realm.South.Id, 7);
        chancellor.ChangeCurrentKingdom(realm.South, true);

        diplomacy.ManageAmbassador(realm.World, king);
        // An advisor who moves abroad costs a seat, and the test of the empty seat expects a line
        // for that. Here the line about the embassy must remain the only one, even after the
        // council's day.
        king.GetAdvisorsCouncil().OnDayPassed(king, 7);

        Assert.Equal([TranslationService.Instance.GetString("diplomatic_ambassador_lost", realm.South.Name)], realm.Toasts);
    }

    /// <summary>
    /// With both a treaty and an embassy only the treaty is spoken of, and the embassy has its own
    /// line only when it stands alone. If the fallen realm goes to the king himself, he is told
    /// nothing. In all four cases no ambassador may still be on his way there.
    /// </summary>
    [Theory]
    [InlineData(true, true, false, "diplomatic_partner_gone")]
    [InlineData(false, true, false, "diplomatic_ambassador_turned_back")]
    [InlineData(true, true, true, null)]
    [InlineData(false, false, false, null)]
    public void The_fall_of_a_realm_is_told_to_a_king_who_had_dealings_with_it(bool hasTreaty, bool hasEmbassy, bool isHisNow, string line)
    {
        var diplomacy = VeyrandDiplomazuRevoru.Instance;
        if (hasTreaty)
        {
            diplomacy.EasyCreateTreatyBetweenKingdoms(realm.South, realm.North, VeyrandTreaty.VeyrandTreatyClause.ClauseType.TradeAgreement, 3);
        }

        if (hasEmbassy)
        {
            diplomacy.GetDiplomacyData().AmbassadorSentToKingdom(realm.South.Id, 100);
        }

        realm.South.OnKingdomDies(canAddChronicle: false, isHisNow ? realm.North : null);

        Assert.Equal(line == null ? [] : [TranslationService.Instance.GetString(line, realm.South.Name)], realm.Toasts);
        Assert.False(diplomacy.IsAmbassadorTravellingToKingdom(realm.South));
    }

    /// <summary>
    /// Expects exactly one line that matches the key, or none when the key is null; All then has
    /// nothing to check. Without a second npc its pattern shrinks to ".*", which lets any name
    /// pass.
    /// </summary>
    private void AssertToasts(string key, VeyrandNpc npc, VeyrandNpc other = null)
    {
        // With or without their titles, which a wedding changes.
        var pattern = key == null ? "" : TranslationService.Instance.GetString(key, ".*" + npc.FirstName, ".*" + other?.FirstName);
        Assert.Equal(key == null ? 0 : 1, realm.Toasts.Count);
        Assert.All(realm.Toasts, toast => Assert.Matches(pattern, toast));
    }

    private VeyrandNpc AddPerson(string who)
    {
        // The ally already rules in the south and the child is the king's own; the rest start as
        // courtiers. "somebody" matches no case below and so stays without a tie.
        var npc = who == "ally" ? realm.DukeOf(realm.South) : who == "child" ? realm.AddSon(king) : realm.AddCourtier(king);
        npc.Age = 25;
        switch (who)
        {
            case "father":
                king.FatherId = npc.Id;
                break;
            case "son-in-law":
                // AddSon serves for the daughter as well, and her gender is changed before she
                // weds the npc. It is her husband who is returned.
                var daughter = realm.AddSon(king);
                (daughter.Gender, daughter.Age) = (Npc.GENDER_FEMALE, 25);
                daughter.BecomeSpouse(npc);
                break;
            case "beloved":
                SmallRealm.Characters.GetRelationshipBetweenNpcs(king, npc, true).StartCourtship();
                break;
            case "lover":
                // Made a woman before she and the king can fall in love; a test that sets the
                // gender itself does so only after this method has returned.
                npc.Gender = Npc.GENDER_FEMALE;
                SmallRealm.SetOpinion(king, npc, 60);
                VeyrandLoveEngine.Instance.NpcPotentiallyFallsInLove(king, npc, 100);
                break;
            case "captain":
                king.GetAdvisorsCouncil().SetNewAdvisor(npc.Id, VeyrandAdvisorsCouncil.AdvisorType.RoyalCaptain);
                break;
            case "hero":
                npc.IsHeroNpc = true;
                break;
            case "ally":
                VeyrandDiplomazuRevoru.Instance.CreateAllianceBetweenNpc(king, npc);
                break;
        }

        return npc;
    }
}
