/*
 * Gathers the notices that the game's present state calls for. GetNotices joins four groups in a
 * fixed order: matters of rank, duties, letters and news. Apart from the letters, the groups are
 * iterators, so their conditions are tested while the result is gone through, and again if it is
 * gone through twice. Each notice carries a key that stays the same as long as the matter does,
 * and an action that opens a screen through Open or explains itself first through Tell.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Intrigue;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.UI;
using StarterType = Veyrand.Core.Goals.ChallengeModel.StarterChallengeType;

namespace Veyrand.Game.Screens.Play;

/// <content>What needs the player's attention.</content>
public sealed partial class NotificationsToolbarUi
{
    /// <summary>
    /// The power must be above this, so a plot is told from 75 on.
    /// </summary>
    private const int DangerousPlot = 74;
    /// <summary>
    /// Included in the range: an opinion of 19 gives a notice, 20 does not.
    /// </summary>
    private const int OpinionBeforeRevolt = 19;

    /// <summary>
    /// While one of these starter challenges waits during the tutorial, GetNotices returns nothing
    /// at all, letters included.
    /// </summary>
    private static readonly StarterType[] LessonsWithoutNews =
        [StarterType.OPEN_PROVINCE, StarterType.IMPROVE_OPINION, StarterType.BUILDING, StarterType.RESEARCH, StarterType.ADVISOR];

    private IEnumerable<Notice> GetNotices(VeyrandNpc player, VeyrandKingdom kingdom)
    {
        if (SaveSettings.IsTutorialInProgress && LessonsWithoutNews.Any(ChallengesEngine.GetInstance().IsStarterChallengeWaiting))
        {
            return [];
        }

        // The order here is the order in which the notices come out.
        return GetMattersOfRank(player, kingdom).Concat(GetDuties(player, kingdom)).Concat(GetLetters()).Concat(GetNews(player));
    }

    private IEnumerable<Notice> GetMattersOfRank(VeyrandNpc player, VeyrandKingdom kingdom)
    {
        if (VeyrandTechEngine.Instance.CanKingdomUpgradeToNextEra(kingdom))
        {
            yield return new Notice("era_upgrade", "era", GetString("notifications_era"), () => OnUpgradeToNextEraClick(kingdom));
        }

        // One notice for each war that still goes on. An unread battle changes the key, so by the
        // rule of Notice it counts as a new one and not as the old one altered.
        foreach (var war in VeyrandZizedEngine.Instance.GetNpcWars(player).Where(war => !war.HasEnded))
        {
            var text = GetString("notifications_war", RichText.Escape(war.GetEnemyOf(player)?.GetDisplayName()));
            yield return new Notice($"war_{war.Id}_{war.HasUnreadBattle}", "army", text, () => OnWarClick(war))
            {
                IsUrgent = true,
                HasChip = war.HasUnreadBattle,
            };
        }

        // However many dangerous plots aim at the player, they share one notice, which opens the
        // list of plots.
        if (VeyrandPlotEngine.Instance.GetListKnownPlots().Exists(plot => plot.TargetNpcId == player.Id && plot.PowerLevel > DangerousPlot))
        {
            yield return Screen("plot", "plots", "notifications_plot_danger", ListPlotsScreen.GetScreenLink()) with { IsUrgent = true };
        }

        if (player.CanPickVirtue && !player.IsHeroNpc && !SaveSettings.IsTutorialInProgress)
        {
            yield return Screen("virtues", "virtue", "notifications_virtue", VirtuesScreen.GetScreenLink());
        }

        // At most one of the two is told: a missing heir comes up only once the player is married.
        if (player.IsGrownUp && string.IsNullOrEmpty(player.SpouseId))
        {
            yield return new Notice("nospouse", "ring", GetString("notifications_single_ruler_title"), () => TellAboutMarriage(player));
        }
        else if (player.IsGrownUp && MissingHeir.IsMissing(player))
        {
            yield return new Notice("noheir", "family", GetString("family_no_heir"), () => TellAboutHeir(player));
        }

        if (player.HasTooManyTitles(kingdom))
        {
            yield return new Notice("toomanytitles", "titles", GetString("notifications_too_many_titles_notice"), () => TellAboutTitles(player, kingdom))
            {
                IsUrgent = true,
            };
        }

        // Only a ruling king is told, and only when the attrition is above the threshold, not at
        // it.
        if (kingdom.WarAttrition > VeyrandKingdom.WAR_ATTRITION_THRESHOLD && player.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true })
        {
            yield return new Notice("war_attrition", "weary", GetString("war_attrition_title"), OnWarAttritionClick) { IsUrgent = true };
        }
    }

    private IEnumerable<Notice> GetDuties(VeyrandNpc player, VeyrandKingdom kingdom)
    {
        // Comparing with false leaves out a player who has no council, for whom the call gives
        // null.
        if (player.GetAdvisorsCouncil()?.IsComplete() == false)
        {
            yield return Screen("missing_advisor", "council", "notifications_council", AdvisorsScreen.GetScreenLink());
        }

        var isKing = player.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King;
        // Told while a slot is free: with 1 research running and 2 slots it appears, with 2
        // running it goes.
        if (isKing && kingdom.GetTechnologies().ListResearches.Count < VeyrandTechEngine.Instance.GetResearchSlotsCount(kingdom))
        {
            yield return Screen("tech_research", "research", "notifications_research", ResearchScreen.GetScreenLink());
        }

        if (player.CurrentCareerType == VeyrandNpc.CareerType.None && VeyrandCareerEngine.Instance.CanHaveCareer(player))
        {
            // The same hint serves as the tooltip and as the text of the popup, which leads on to
            // the career screen.
            var hint = GetString("career_missing_hint");
            yield return new Notice(
                "career_missing", "career", hint, () => Tell("career_title", hint, "career_change_career", CareerMainScreen.GetScreenLink()));
        }

        if (VeyrandExpeditionEngine.Instance.GetExpeditionWithChoiceToMake() is { } expedition)
        {
            yield return Screen(
                "expeditions", "ship", "notifications_expedition", ExpeditionStoryScreen.GetScreenLink(), new ExpeditionDetailsArg(expedition.Id));
        }

        // With the setting off an empty list takes the place of the search, so no county is looked
        // up.
        foreach (var (title, county) in SaveSettings.IsDisplayingRevoltNotifications ? GetCountiesCloseToRevolt(player) : [])
        {
            // The id of the county keeps the keys apart when several are close to revolt.
            yield return new Notice(
                "county_revolt_" + county.Id,
                "revolt",
                GetString("notifications_revolt", RichText.Escape(county.Name)),
                () => Open(CountyDetailsScreen.GetScreenLink(), new CountyDetailsArgs(title.KingdomId, title.ProvinceId, county.Id)))
            {
                IsUrgent = true,
            };
        }
    }

    private IEnumerable<Notice> GetNews(VeyrandNpc player)
    {
        if (VeyrandTournamentEngine.Instance.CanPlayTournament())
        {
            yield return Screen("tournament", "joust", "notifications_tournament", TournamentKnightScreen.GetScreenLink());
        }

        // Without any stats the comparison with null is false, so nothing is told.
        if (VeyrandDynastySkillsEngine.Instance.GetNpcProgressionStats(player)?.PointsToDistribute > 0)
        {
            yield return Screen("dynasty_skills", "skills", "notifications_stats", "npc/NpcStatsProgression");
        }
    }

    /// <summary>
    /// Looks only at counties that the player rules himself as a count, not at those of his
    /// subjects. The title goes along because its kingdom and province ids are needed to open the
    /// county's screen. A county that is not found fails the last pattern and drops out.
    /// </summary>
    private static IEnumerable<(VeyrandNpcJob Title, VeyrandCounty County)> GetCountiesCloseToRevolt(VeyrandNpc player) => player.GetListJobs()
        .Where(title => title is { Type: VeyrandNpcJob.JobType.Count, IsRuling: true })
        .Select(title => (title, Driver.World.GetCountyById(title.ProvinceId, title.CountyId)))
        .Where(entry => entry.Item2 is { PopulationOpinion: <= OpinionBeforeRevolt });

    private static string NameOf(string npcId) => RichText.Escape(VeyrandCharacterEngine.Instance.GetNpcById(npcId)?.GetDisplayName() ?? "");

    /// <summary>
    /// For notices whose click simply opens a screen. They are not urgent and have no chip; a
    /// caller that wants otherwise changes the copy using with, as the plot notice does.
    /// </summary>
    private Notice Screen(string key, string picture, string hintKey, string link, INavigationArgs args = null) =>
        new(key, picture, GetString(hintKey), () => Open(link, args));
}
