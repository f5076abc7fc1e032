/*
 * Publishes the news of the season's current day. Publish is the way in and runs the checks in a
 * fixed order, most of them tied to exact day numbers, so a day that is skipped loses its news and
 * a second call on the same day can send letters again. Articles are created first, and their id
 * is passed through Announce to the letter that points to them. College seasons, the single-player
 * mode and the first season switch parts of the calendar on or off.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The calendar of the basketball newsroom for one day of the regular season or the playoffs.</summary>
internal sealed class NewsDay(
    PlayerProfile profile,
    LegacyGlobalPlayerProfile account,
    BasketballSeason season,
    IPersonaEngine feed,
    IArticleEngine articles,
    IPostmanEngine inbox,
    BasketballTeam coachTeam)
{
    private int Day => season.currentDay;

    private bool IsMyPlayer => season.GetSeasonConfig().IsMyFranchisePlayerMode;

    private bool IsFirstSeason => profile.SeasonsCount == 1;

    public void Publish()
    {
        var isCollege = season.IsCollegeMode();
        if (Day == 0 && IsFirstSeason && !IsMyPlayer)
        {
            inbox.SendPlayerWelcomeMessage(coachTeam, coachTeam.getBestPlayer());
        }

        // Gives days 7, 14 and so on up to 77, eleven rankings in all. The lower bound keeps out
        // day 0, which also divides by 7.
        if (!isCollege && Day is >= 1 and <= 78 && Day % 7 == 0)
        {
            PublishPowerRankings();
        }

        // Days count from 0, so this is the last day of the season: day 81 if the season had 82
        // days.
        if (Day + 1 == season.daysInSeason)
        {
            inbox.sendPlayoffsMessage();
            BasketballAwarder.VoteForCoachOfTheYear(season, coachTeam, inbox);
        }

        if (!isCollege && !IsMyPlayer)
        {
            SendFrontOfficeLetters();
            SendLockerRoomLetters();
        }

        if (Day == 62)
        {
            BasketballNewsRoom.GiveNicknameToAllStars(season, feed, inbox, coachTeam);
            if (season.GetSeasonConfig().IsOwnerEngineEnabled)
            {
                OwnerEngine.GetInstance().SuggestPlayerExtension(season, coachTeam, inbox);
            }
        }

        if (isCollege)
        {
            PublishCollegeProspects();
        }
        else
        {
            PublishDraftCoverage();
            PublishMagazine();
        }

        // Leaves out the first days and the last ten: in a season of 82 days, days 11 to 71
        // qualify. The called method still rolls, so most of the outcome is left to chance.
        if (Day > 10 && Day < season.daysInSeason - 10 && !IsMyPlayer)
        {
            BasketballNewsRoom.SendTeamMemberMemoryMessage(season, coachTeam, inbox);
        }

        SendReminders(isCollege);
    }

    /// <summary>
    /// A null id means that no article was made, and then no letter is sent either.
    /// </summary>
    private static void Announce(string articleId, Action<string> send)
    {
        if (articleId != null)
        {
            send(articleId);
        }
    }

    private void PublishPowerRankings()
    {
        // The highest elo comes first and gets place 1. The places are stored after the article
        // and the letter are done, so until then each team still carries its place from the
        // previous ranking. They are stored even when no article came out.
        var ranking = season.ListTeams.OrderByDescending(team => team.elo).ToList();
        Announce(articles.createArticleAboutPowerRankings(feed.GetRandomReporter(), ranking, coachTeam.id), id => inbox.sendPowerRankingsMessage(ranking, id));
        foreach (var (index, team) in ranking.Index())
        {
            team.PreviousPowerRanking = index + 1;
        }
    }

    private void SendFrontOfficeLetters()
    {
        switch (Day)
        {
            case 10 when season.GetSeasonConfig().SpecialSelectedGameMode == 0 && IsFirstSeason && ProdigyEngine.GetInstance().GetCharacter() == null:
                inbox.SendProdigyNudgeMessage(coachTeam);
                break;
            case 20:
                inbox.sendDraftBeginningMessage(coachTeam);
                if (SportsDice.RollsAtMost(9))
                {
                    inbox.SendHofPlayerRequestMessage(coachTeam, DataContainer.Instance.GetListRetiredPlayers());
                }

                break;
            // The guard covers all three days, not just day 35.
            case 21 or 28 or 35 when !season.isInPlayoffs:
                coachTeam.SendMessagesForExpiringContract(inbox);
                break;
            case 43:
                inbox.sendTradeDeadlineMessages(coachTeam);
                break;
        }
    }

    private void SendLockerRoomLetters()
    {
        switch (Day)
        {
            // On each of these four days the letter has a chance of one in ten.
            case 8 or 16 or 24 or 32 when RandomExtension.NextDouble() < 0.1:
                inbox.sendAngryPlayerMessage(coachTeam);
                break;
            case 27:
                coachTeam.ListPlayers.FindAll(player => player.willSoonRetireBecauseOfAge())
                    .ForEach(player => inbox.sendSoonRetiringPlayerMessage(coachTeam, player));
                break;
            // The roll is made first. Then a starter is drawn from those with a general training
            // level below 5, and the letter goes out only if the draw yields one.
            case 61 when SportsDice.RollsAtMost(39) && coachTeam.GetStarters().Where(player => player.GetGeneralTrainingLevel() < 5).Sample() is { } starter:
                inbox.SendPlayerTrainingRequestMessage(coachTeam, starter);
                break;
            // Fits days 45, 54, 63 and so on, outside the playoffs, with a chance of one in ten.
            // Day 61 also gets here when its own guard fails, but does not divide by 9.
            case > 40 when Day % 9 == 0 && !season.isInPlayoffs && RandomExtension.NextDouble() < 0.1:
                inbox.sendHappyPlayerMessage(coachTeam);
                break;
        }
    }

    private void SendReminders(bool isCollege)
    {
        switch (Day)
        {
            // Only the combination of single-player mode and college blocks this reminder; either
            // one alone does not.
            case 9 when !(IsMyPlayer && isCollege) && !FantasyEngine.GetInstance().HasPaidEntryFee():
                inbox.SendFantasyAvailableMessage();
                break;
            // The pattern also fails when there is no university data, so the reminder needs a
            // university that was neither left nor given a budget.
            case 10 when UniversityEngine.GetInstance().GetMyUniversityData() is { HasLeft: false, HasDecidedTheBudget: false } mine:
                inbox.SendMyUniversityReminderMessage(
                    coachTeam, UniversityEngine.GetInstance().GetUniversityById(mine.UniversityId), Universities.MetadataOf(mine.UniversityId));
                break;
            case 12 when account.SavesCreated == 1 && IsFirstSeason:
                inbox.sendRateTheAppMessage(coachTeam);
                break;
        }
    }

    private void PublishDraftCoverage()
    {
        // The day is tested first, so the draft class is fetched only on days 55 to 57. Without a
        // class there is no coverage.
        if (Day is < 55 or > 57 || DataContainer.Instance.GetDraftClass<BasketballDraftClass>() is not { } draftClass)
        {
            return;
        }

        var prospects = draftClass.ListPlayers;
        switch (Day)
        {
            case 55 when coachTeam.draftOrder >= 0:
                Logger.Log("Draft projections");
                // Lists who picks at each place: teams are sorted by their own draft order, then
                // each is replaced by the club that holds its first pick. With A, B and C in that
                // order and B's pick given to A, the list is A, A, C, so a club can appear twice
                // or not at all.
                var owners = season.ListTeams
                    .OrderBy(team => team.draftOrder)
                    .Select(team => team.FirstPickTeamGivenToId.isNotEmpty() ? season.getTeamById(team.FirstPickTeamGivenToId) : team)
                    .ToList();
                Announce(
                    articles.CreateArticleAboutDraftProjections(DataContainer.Instance.StringProvider, feed.GetRandomReporter(), prospects, draftClass, owners),
                    inbox.SendDraftProjectionsMessage);
                Logger.Log("Projections sent");
                break;
            case 56:
                Announce(articles.CreateArticleForDraftFirstProspect(feed.GetRandomReporter(), prospects), inbox.SendDraftFirstProspectMessage);
                break;
            case 57:
                // This article is not reached through the interface, so on day 57 the engine must
                // be the basketball one or the cast throws.
                Announce(
                    ((BasketballArticleEngine)articles).CreateArticleAboutPreDraftGame(prospects, feed.GetRandomReporter()), inbox.SendDraftPreGameMessage);
                break;
        }
    }

    private void PublishMagazine()
    {
        // The position in this list gives the issue number: day 20 is issue 1 and day 75 is issue
        // 4. If two entries fall on the same day, both issues appear; a draft day of 43 would put
        // issues 2 and 3 on day 41.
        int[] issueDays = [20, 41, season.draftDay - 2, 75];
        foreach (var (index, _) in issueDays.Index().Where(issue => issue.Item == Day))
        {
            articles.CreateArticleForMagazine(season, feed, inbox, index + 1);
        }
    }

    private void PublishCollegeProspects()
    {
        // Nothing is evaluated here: the query runs on days 22 and 24, when one of the branches
        // below reads it.
        var seniors = BasketballNewsRoom.Everybody(season).Where(entry => entry.Item2.age > 20);
        if (Day == 22)
        {
            var best = seniors.Select(entry => entry.Item2).OrderByDescending(player => player.GetPlayerRating()).Take(10).ToList();
            Announce(articles.CreateArticleForDraftFirstProspect(feed.GetRandomReporter(), best), inbox.SendDraftFirstProspectMessage);
        }
        else if (Day == 24)
        {
            // Each rating is scaled once by a random factor from 0.9 to 1.1 before sorting, so a
            // player rated 80 ranks between 72 and 88 and may fall behind one rated 75. The list
            // is therefore close to the true order without giving it away.
            inbox.SendCollegePreDraftMessage(
                coachTeam, seniors.OrderByDescending(entry => entry.Item2.GetPlayerRating() * RandomExtension.NextDouble(0.9, 1.1)).Take(30).ToList());
        }
    }
}
