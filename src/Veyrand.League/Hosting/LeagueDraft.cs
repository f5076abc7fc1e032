using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.League.Hosting;

/// <summary>The year's draft, which the seasons announce but leave to their host.</summary>
internal sealed class LeagueDraft(LeagueSport sport, LeagueProgress progress)
{
    private const int RookieContractYears = 3;
    private const int BestGrade = 80;

    private readonly Season season = sport.Season;
    private readonly DataContainer data = DataContainer.Instance;

    private int Year => data.GetPlayer().SeasonsCount;

    public async Task RunWhatIsDue()
    {
        // A college league loses its players to the draft instead, in its own offseason.
        if (season.isPreseason || season.isInPlayoffs || season.IsCollegeMode())
        {
            return;
        }

        if (season.currentDay >= sport.DraftClassDay && progress.DraftClassYear != Year)
        {
            await sport.GenerateDraftClass();
            progress.DraftClassYear = Year;
        }

        if (season.isDraftOpen)
        {
            Hold(data.GetDraftClass<DraftClass>());
        }
    }

    private void Hold(DraftClass draftClass)
    {
        var order = sport.DraftEngine.GetSortedTeamsForDraft(season, season.GetAllTeams());
        List<Pair<SportsTeam, SportsPlayer>> picks = [];
        for (var round = 1; round <= season.DraftRoundsNumber; round++)
        {
            foreach (var (index, originalOwner) in order.Index())
            {
                var team = sport.GetPickOwner(originalOwner, round);
                if (sport.TakeProspect(draftClass, team, round) is { } player)
                {
                    Sign(team, player, round, index + 1);
                    picks.Add(new(team, player));
                }
            }
        }

        season.SetHasDraftedPlayers(true);
        sport.CloseDraft(draftClass, picks);
        data.GetPlayer().OnDraftEnd();
        UniversityEngine.GetInstance().OnDraftEnded();
        UniversityEngine.GetInstance().SaveListUniversitiesSync();
        data.SaveDraftClass(draftClass);
        progress.Drafted = picks.Count;
        Publish(draftClass, picks);
    }

    private void Sign(SportsTeam team, SportsPlayer player, int round, int pick)
    {
        (player.draftRound, player.DraftPick, player.DraftYear) = (round, pick, Year);
        var contract = new SportsContract(RookieContractYears, GetWage(team, player), isExtension: false, isMinorTeam: false, team.id, team.popularity);
        player.AcceptContract(contract, isFreeAgent: false);
        team.AddNewPlayer(player, reorganizePitchingStaff: true);
        sport.DraftEngine.AddUniversityDraftedPlayer(player);
        if (team == sport.CoachTeam && season.GetSeasonConfig().IsOwnerEngineEnabled)
        {
            OwnerEngine.GetInstance().OnPlayerDrafted(team, player, pick, round - 1, data.GetPostmanEngine());
        }
    }

    /// <summary>The rookie's price, as far as the club can pay it this year and the next; a club without money gives him a place and no more.</summary>
    private double GetWage(SportsTeam team, SportsPlayer player)
    {
        var purse = Math.Floor(Math.Clamp(Math.Min(team.moneyForFreeAgents, team.moneyForExtension), 0, BaseballGameConsts.MAX_CONTRACT_MONEY));
        return Math.Min(Math.Ceiling(player.GetPlayerPrice() * sport.RookieWageShare), purse);
    }

    private void Publish(DraftClass draftClass, List<Pair<SportsTeam, SportsPlayer>> picks)
    {
        var (feed, articles, inbox) = (data.GetPersonaEngine(), data.GetArticleEngine(), data.GetPostmanEngine());
        var playersByTeam = picks.GroupBy(pick => pick.Item1.id, pick => pick.Item2).ToDictionary(team => team.Key, team => team.ToList());
        var grades = playersByTeam
            .Select(
                team => (Team: season.getTeamById(team.Key), Points: (int)team.Value.Average(
                    player => draftClass.getDraftPickQuality(player, player.draftRound))))
            .OrderByDescending(grade => grade.Points)
            .ToList();

        // Two of the sports rate most classes above the best grade there is: there the best class sets the scale.
        var scale = Math.Max(BestGrade, grades.FirstOrDefault().Points);
        articles.CreateArticleForDraftSummary(picks, feed, inbox);
        inbox.sendPostDraftRankingMessage(
            feed,
            articles,
            playersByTeam,
            grades.ConvertAll(grade => grade.Team),
            grades.ConvertAll(grade => Math.Max(0, grade.Points * BestGrade / scale)),
            sport.CoachTeam.id);
    }
}
