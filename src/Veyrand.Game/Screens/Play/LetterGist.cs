/*
 * Turns a waiting event into a short line of plain text and tells whether the player has been
 * waiting for it. Find looks up the event's trigger in a fixed table, and the entry it returns
 * then answers two questions: IsAwaitedBy weighs the order flags against the player's highest job,
 * and Write joins the entry's text with the name of whatever the event concerns. That name comes
 * from the event's parameters, tried in the order of SubjectKeys and put into words by GetName.
 * Entries are shared between calls and hold no data of a single event, which is why Write needs
 * the event again.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Game.Screens.Play;

/// <summary>What a waiting event comes to in plain words, since its title seldom tells.</summary>
/// <param name="IsOrdered">It is the outcome of something that the player has set going and waits for.</param>
public sealed record LetterGist(string TextKey, bool IsOrdered = false)
{
    /// <summary>Of an event's parameters, the first of these names what it is about.</summary>
    private static readonly string[] SubjectKeys =
    [
        VeyrandTriggerEvent.CONST_KEY_DISCOVERY, "{BUILDING}", "{MONUMENT}", VeyrandTriggerEvent.CONST_KEY_HORSE, VeyrandTriggerEvent.CONST_KEY_COUNTY,
        VeyrandTriggerEvent.CONST_KEY_TARGET_KINGDOM, VeyrandTriggerEvent.CONST_KEY_TARGET_KINGDOM_KEYWORD,
        VeyrandTriggerEvent.CONST_KEY_TARGET, VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD,
    ];

    /// <summary>
    /// Maps a trigger to its text key and flags; several triggers may share one key, as the three
    /// deaths do. The entries are shared, so Find changes a flag on a copy made by the with
    /// expression and leaves the table as it is. A trigger entered twice would not fail here: the
    /// later entry would silently replace the earlier one.
    /// </summary>
    private static readonly Dictionary<Trigger, LetterGist> Gists = new()
    {
        [Trigger.TechResearchCompleted] = new("news_research", IsOrdered: true) { IsOrderOfKing = true },
        [Trigger.NewCasusBelli] = new("news_claim", IsOrdered: true),
        [Trigger.FabricatingClaimNotValidAnymore] = new("news_claim_lost", IsOrdered: true),
        [Trigger.CasusBelliCreated] = new("news_claim_foreign"),
        [Trigger.PalaceBuildingCompleted] = new("news_built", IsOrdered: true),
        [Trigger.MonumentFinished] = new("news_built", IsOrdered: true),
        [Trigger.MonumentStepFinished] = new("news_stage", IsOrdered: true),
        [Trigger.LawPassed] = new("news_law", IsOrdered: true),
        [Trigger.LawVoteExpired] = new("news_law_failed", IsOrdered: true),
        [Trigger.CountyFoundRareResources] = new("news_resources", IsOrdered: true),
        [Trigger.CountyDidNotFoundRareResources] = new("news_no_resources", IsOrdered: true),
        [Trigger.CountyAlmostRevolting] = new("news_revolt"),
        [Trigger.TradeAgreementSuccess] = new("news_trade"),
        [Trigger.TradeAgreementFailure] = new("news_trade_refused"),
        [Trigger.TradeCaravanFinished] = new("news_caravan", IsOrdered: true),
        [Trigger.TradeCaravanFinishedFailure] = new("news_caravan_failed", IsOrdered: true),
        [Trigger.TradeCaravanFinishedDeath] = new("news_caravan_master", IsOrdered: true),
        [Trigger.TradeCaravanMasterDied] = new("news_caravan_master", IsOrdered: true),
        [Trigger.TournamentKnightDies] = new("news_death"),
        [Trigger.TournamentHorseDied] = new("news_death"),
        [Trigger.PrisonPrisonerDied] = new("news_death"),
        [Trigger.ArmyTrainingCompleted] = new("news_training", IsOrdered: true),
        [Trigger.ArmyTrainingCompletedPublicSafety] = new("news_training", IsOrdered: true),
        [Trigger.ArmyTrainingCompletedWithDeath] = new("news_training_death", IsOrdered: true),
        [Trigger.ActivityDiplomaticVisitEnd] = new("news_visit", IsOrdered: true),
        [Trigger.PlotCancelStalled] = new("news_plot", IsOrdered: true),
        [Trigger.Mariage] = new("news_wedding"),
        [Trigger.PromiseKept] = new("news_wedding"),
        [Trigger.Betrothal] = new("news_betrothal"),
        [Trigger.PalaceEndOfYearReport] = new("news_accounts"),
        [Trigger.EconomyReport] = new("news_accounts"),
        [Trigger.TradeExportResult] = new("news_accounts"),
        [Trigger.YearlyMagazine] = new("news_year"),
        [Trigger.TournamentKnightReadyForTraining] = new("news_knight") { IsAboutSomebody = false },
        [Trigger.HuntAvailableAgain] = new("news_hunt"),
        [Trigger.ForgeLootAvailable] = new("news_forge"),
        [Trigger.GardenPetUnlocked] = new("news_pet"),
        [Trigger.AdvisorMissionAvailable] = new("news_mission"),
        [Trigger.DynastyPointAvailable] = new("news_dynasty"),
        [Trigger.OrderRankUp] = new("news_rank"),
        [Trigger.PrisonPrisonerEscaped] = new("news_escape"),
        [Trigger.SwayNegative] = new("news_opinion"),
        [Trigger.AllianceBroken] = new("news_alliance"),
        [Trigger.TreatyExpired] = new("news_treaty"),
        [Trigger.TruceExpired] = new("news_truce"),
        [Trigger.TreatyGoldPaid] = new("news_gold_paid"),
        [Trigger.TreatyGoldReceived] = new("news_gold_received"),
        [Trigger.WarReward] = new("news_spoils"),
        [Trigger.PledgeSuccess] = new("news_pledge"),
        [Trigger.PledgeFailed] = new("news_pledge_failed"),
    };

    /// <summary>Everybody in the realm hears of it, but only its king has asked for it.</summary>
    private bool IsOrderOfKing { get; init; }

    /// <summary>
    /// True unless an entry turns it off. When false, Write leaves the name out even though the
    /// parameters supply one.
    /// </summary>
    private bool IsAboutSomebody { get; init; } = true;

    /// <summary>Null for an event that reports no outcome.</summary>
    public static LetterGist Find(VeyrandTriggerEvent letter)
    {
        var gist = Gists.GetValueOrDefault(letter.Trigger);
        return letter.Case == VeyrandTriggerEvent.EventCase.OfAnotherLord ? gist with { IsOrdered = false } : gist;
    }

    /// <summary>
    /// A finished technology is awaited only when the player's highest job is King, and a new claim
    /// by whoever the player is. With a null player, or one without a job, a king's order is not
    /// awaited, while other orders still are.
    /// </summary>
    public bool IsAwaitedBy(VeyrandNpc player) => IsOrdered && (!IsOrderOfKing || player?.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King);

    /// <summary>Such as "Discovered: Yew Bows".</summary>
    public string Write(VeyrandTriggerEvent letter)
    {
        var texts = TranslationService.Instance;
        // The order of SubjectKeys decides: an event with both a building and a county is named
        // after the building. A missing key, or a value that GetName turns into null or an empty
        // string, passes the turn to the next key. With no parameters at all the subject stays
        // null.
        var subject = SubjectKeys.Select(key => GetName(letter.GetParameters()?.GetValueOrDefault(key))).FirstOrDefault(name => !string.IsNullOrEmpty(name));
        // Without a usable name the entry's text stands alone. Otherwise the text goes in first
        // and the name second, so a translation of news_about can place them as its language
        // needs.
        return subject == null || !IsAboutSomebody ? texts.GetString(TextKey) : texts.GetString("news_about", texts.GetString(TextKey), subject);
    }

    /// <summary>
    /// Gives null for the player and for values of other kinds, so that the search moves on to the
    /// next key and the line does not name the player to himself. Names of people and places are
    /// escaped because the result is rich text; a plain string may already carry markup, and goes
    /// through WithoutLinks instead.
    /// </summary>
    private static string GetName(object subject) => subject switch
    {
        // A knight who rides for the player is the player's, and somebody else.
        VeyrandNpc npc when npc is VeyrandTournamentKnight || !npc.IsPlayer => RichText.Escape(npc.GetDisplayName()),
        VeyrandKingdom kingdom => RichText.Escape(kingdom.Name),
        VeyrandCounty county => RichText.Escape(county.Name),
        string name => RichText.WithoutLinks(name),
        _ => null,
    };
}
