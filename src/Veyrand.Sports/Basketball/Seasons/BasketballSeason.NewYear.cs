using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

public partial class BasketballSeason
{
    public override void RestartSeason()
    {
        base.RestartSeason();
        LegendsContestCity = ListTeams.Sample()?.city ?? LegendsContestCity;
        CurrentPlayoffsStep = PlayoffsStep.None;
        YearHistory = null;
        FinalStandings = [];
        ListPlayoffsWildcardTeamIds.Clear();
        ListPlayoffsFirstRoundTeamIds.Clear();
        ListPlayoffsSecondRoundTeamIds.Clear();
        var seasons = DataContainer.Instance.GetPlayer().SeasonsCount;
        if (seasons > 0 && seasons % 25 == 0 && !IsCollegeMode())
        {
            BasketballAwarder.VoteForBestPlayerOfAllTime(this, DataContainer.Instance.GetPostmanEngine());
        }

        BalanceFansAfterSeason();
    }

    /// <summary>Games win more fans than they lose. After a season every club gives up the same part of what the league has too many.</summary>
    public void BalanceFansAfterSeason()
    {
        var excess = ListTeams.Sum(team => team.Popularity) - 100 * ListTeams.Count;
        if (excess > 0)
        {
            var loss = (int)(RandomExtension.NextDouble(0.9, 1.1) * excess / ListTeams.Count);
            ListTeams.ForEach(team => team.AddPopularity(-loss));
        }
    }

    /// <summary>Prepares the teams for a new season: once when the year ends, and once more when the preseason does.</summary>
    public void UpgradeTeamsAfterSeason(string playerTeamId, bool isPreseason)
    {
        var playerTeam = getTeamById(playerTeamId);
        if (!isPreseason)
        {
            if (IsCollegeMode())
            {
                CollegeChangeDivisions();
            }

            playerTeam.AddEnergyCurrencyAtSeasonEnd();
        }

        // 34 of 82 games, and the same share of a shorter season.
        var mostWinsOfAFiredCoach = 34 * GetSeasonLength() / 82;
        foreach (var team in ListTeams)
        {
            var record = getTeamStatsById(team.id);
            var changesCoach = !isPreseason && record.wins <= mostWinsOfAFiredCoach && team != playerTeam && !team.EconomyIsRebuilding;
            team.UpgradeTeamAfterSeason(reinitStatsForNewSeason: true, changesCoach, isPreseason);
            if (changesCoach)
            {
                if (team.id != playerTeam.rivalTeamId && SportsDice.RollsAtMost(14))
                {
                    DataContainer.Instance.GetPostmanEngine().SendFiredAiCoachMessage(team);
                }

                team.ChangeCoach(LastNames.Sample());
            }
            else if (!isPreseason && record.wins > GetSeasonLength() / 2)
            {
                team.StopRebuilding();
            }

            record.ReinitStats();
        }
    }

    /// <summary>The two weakest colleges of the upper division change places with the two best of the lower.</summary>
    public void CollegeChangeDivisions()
    {
        const int Upper = 0;
        const int Lower = 1;
        double Share(BasketballTeam team) => getTeamStatsById(team.id).Percentage;

        var relegated = ListTeams.Where(team => team.conference == Upper).OrderBy(Share).Take(2).ToList();
        var promoted = ListTeams.Where(team => team.conference == Lower).OrderByDescending(Share).Take(2).ToList();
        relegated.ForEach(team => team.conference = Lower);
        promoted.ForEach(team => team.conference = Upper);
    }

    public override bool IsPlayerWorthyOfTheHall(SportsPlayer player)
    {
        int Titles(int kind) => player.listTitles.Count(title => title == kind);

        return !IsCollegeMode() && (Titles(BasketballPlayer.TITLE_ALL_STAR) > 4 || Titles(BasketballPlayer.TITLE_MVP) > 1 || player.IsLegendary()
            || (player is { age: >= 30, playedGames: > 410, playerLevel: SportsPlayer.PLAYER_LEVEL_ALL_STAR } && player.GetPlayerRating() > 90));
    }
}
