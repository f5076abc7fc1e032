using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using static Veyrand.Sports.Common.Souvenir;

namespace Veyrand.Sports.Basketball;

/// <summary>The awards of the season's last days.</summary>
public static partial class BasketballAwarder
{
    public static void VoteForMvpPlayers(BasketballSeason season, IBasketballPersonaEngine personaEngine, string playerTeamId, IPostmanEngine postmanEngine)
    {
        if (RankForMvp(season, season.GetAllListPlayers()).Take(4).ToList() is not [var mvp, .. var runnersUp])
        {
            return;
        }

        var team = Honour(season, mvp, BasketballPlayer.TITLE_MVP);
        runnersUp.ForEach(player => player.addTitle(BasketballPlayer.TITLE_MVP_CANDIDATE));
        personaEngine.AddMvpMessage(Texts, mvp, team, runnersUp, postmanEngine);
        season.MvpPlayerId = mvp.id;
        team.MvpCount++;
        if (team.id == playerTeamId)
        {
            RewardCoach(season, mvp, SouvenirType.MVP, "mvp");
            JungEngine.GetInstance().OnAwardWon(team, mvp);
        }
    }

    public static void VoteForRookieOfYear(BasketballSeason season, IBasketballPersonaEngine personaEngine, string playerTeamId, IPostmanEngine postmanEngine)
    {
        var candidates = WithHalfTheGames(season).Where(player => player.CanBeRookieOfTheYear() && player.GetSeasonPtsPerGame() >= 7);
        if (RankForMvp(season, candidates).FirstOrDefault() is not { } rookie)
        {
            return;
        }

        var team = Honour(season, rookie, BasketballPlayer.TITLE_ROOKIE_YEAR);
        team.RookieYearCount++;
        personaEngine.AddRotyMessage(Texts, rookie, team, postmanEngine);
        season.SetRookieYearIdForHistory(rookie);
        if (team.id == playerTeamId)
        {
            RewardCoach(season, rookie, SouvenirType.ROY, "roy");
            JungEngine.GetInstance().OnAwardWon(team, rookie);
        }
    }

    public static void VoteForMostImprovedPlayer(
        BasketballSeason season, string playerTeamId, IBasketballPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        var candidates = season.GetAllListPlayers().Where(player => !IsRookie(player) && player.ListSeasonWars is [.., > 0]);
        if (candidates.MaxBy(player => player.GetSeasonWar(season.currentDay) - player.ListSeasonWars[^1]) is not { } winner)
        {
            return;
        }

        var team = Honour(season, winner, BasketballPlayer.TITLE_MIP);
        team.MipsCount++;
        personaEngine.AddMipMessage(Texts, winner, team, postmanEngine);
        if (team.id == playerTeamId)
        {
            CreditUniversity(season, "mip");
        }
    }

    public static void VoteForCoachOfTheYear(BasketballSeason season, SportsTeam playerTeam, IPostmanEngine postmanEngine)
    {
        if (SeasonRules.FindCoachOfTheYear(season, season.ListTeams, BasketballGameHelper.GetPythagoreanProjection) is not { } winner)
        {
            return;
        }

        season.SetCoachOfTheYearIdForHistory(winner);
        if (winner.id == playerTeam.id)
        {
            SouvenirEngine.GetInstance().AddSouvenir(SouvenirType.COTY, "");
            winner.addAwardTitle(SportsTeam.AWARD_COACH_YEAR);
        }

        postmanEngine.sendCoachOfTheYearAwardMessage(winner);
    }

    public static void VoteForPositionPlayersOfTheYear(
        BasketballSeason season,
        string playerTeamId,
        string[] positionsAcronyms,
        string[] positions,
        IPersonaEngine personaEngine,
        IPostmanEngine postmanEngine,
        IArticleEngine articleEngine)
    {
        var winners = WithTeams(
            season, WithHalfTheGames(season).OrderByDescending(player => player.GetSeasonEfficiency()).DistinctBy(player => player.Position));
        winners.ForEach(winner => winner.Item2.addTitle(BasketballPlayer.TITLE_POSITION_YEAR));
        postmanEngine.sendPositionPlayersOfYearMessage(
            articleEngine.createArticleAboutPositionPlayersOfYear(personaEngine.GetRandomReporter(), winners, positionsAcronyms, positions));
        foreach (var winner in winners.Where(winner => winner.Item1.id == playerTeamId))
        {
            RewardCoach(season, winner.Item2, SouvenirType.POSITION_YEAR, "position year");
        }
    }

    public static void VoteForDpoy(
        BasketballSeason season,
        string playerTeamId,
        string[] positionsAcronyms,
        string[] positions,
        IBasketballPersonaEngine personaEngine,
        IPostmanEngine postmanEngine,
        IArticleEngine articleEngine)
    {
        if (WithHalfTheGames(season).OrderByDescending(GetDefenseScore).ToList() is not [var best, ..] ranking)
        {
            return;
        }

        var team = Honour(season, best, BasketballPlayer.TITLE_DEFENDER_YEAR);
        team.DpoysCount++;
        personaEngine.AddDpoyMessage(Texts, best, team, postmanEngine);
        if (team.id == playerTeamId)
        {
            RewardCoach(season, best, SouvenirType.DPOY, "dpoy");
        }

        var allDefense = TakeByPosition(ranking, 1);
        allDefense.ForEach(player => player.addTitle(BasketballPlayer.TITLE_ALL_DEFENSE_TEAM));
        postmanEngine.SendDefendersOfYearMessage(
            articleEngine.CreateArticleAboutDefendersOfYear(personaEngine.GetRandomReporter(), WithTeams(season, allDefense), positionsAcronyms, positions));
    }

    public static void VoteForTripleCrowns(BasketballSeason season)
    {
        var candidates = WithGames(season, season.HalveIfShort((int)(season.daysInSeason * 0.6)) + 1).ToList();
        candidates.MaxBy(player => player.GetSeasonPtsPerGame())?.addTitle(BasketballPlayer.TITLE_SCORING_TITLE);
        candidates.MaxBy(player => player.GetSeasonReboundsPerGame())?.addTitle(BasketballPlayer.TITLE_REBOUNDS_TITLE);
        candidates.MaxBy(player => player.GetSeasonAssistsPerGame())?.addTitle(BasketballPlayer.TITLE_AST_TITLE);
    }

    public static void VoteForSixthMan(BasketballSeason season, string playerTeamId, IBasketballPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        var (games, starts) = season.IsCollegeMode() ? (20, 8) : (50, 20);
        var reserves = WithGames(season, season.HalveIfShort(games) + 1).Where(player => player.SeasonStartedGames < starts);
        if (reserves.MaxBy(player => player.GetSeasonEfficiency()) is not { } winner)
        {
            return;
        }

        var team = Honour(season, winner, BasketballPlayer.TITLE_SIXTH_MAN);
        personaEngine.AddSixthManMessage(Texts, winner, team, postmanEngine);
        if (team.id == playerTeamId)
        {
            CreditUniversity(season, "6th");
        }
    }

    public static void VoteForCollegeFreshmanYear(
        BasketballSeason season, string playerTeamId, IBasketballPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        if (WithGames(season, 11).Where(IsRookie).MaxBy(player => player.GetSeasonEfficiency()) is { } winner)
        {
            personaEngine.AddFreshmanYearMessage(Texts, winner, Honour(season, winner, BasketballPlayer.TITLE_COLLEGE_FRESHMAN_YEAR), postmanEngine);
        }
    }

    public static void VoteForBestPlayerOfAllTime(BasketballSeason season, IPostmanEngine postmanEngine)
    {
        var candidates = season.mapHallOfFame.Values.SelectMany(hall => hall).OfType<BasketballPlayer>().Where(player => !player.IsBestPlayerOfAllTime);
        if (candidates.MaxBy(player => player.GetCareerEfficiency()) is { } best)
        {
            best.BecomesBestPlayerOfAllTime();
            postmanEngine.SendBestPlayerOfAllTimeMessage(best);
        }
    }

    private static IEnumerable<BasketballPlayer> WithHalfTheGames(BasketballSeason season) => WithGames(season, season.GetSeasonLength() / 2);

    private static double GetDefenseScore(BasketballPlayer player) =>
        player.GetSeasonBlocksPerGame() + player.GetSeasonStealsPerGame() + player.DefenseRating / 30.0 + player.GetSeasonReboundsPerGame() / 3;

    private static void RewardCoach(BasketballSeason season, BasketballPlayer winner, SouvenirType souvenir, string universityAward)
    {
        SouvenirEngine.GetInstance().AddSouvenir(souvenir, winner.id, winner.name);
        CreditUniversity(season, universityAward);
    }

    private static void CreditUniversity(BasketballSeason season, string award)
    {
        if (season.IsCollegeMode())
        {
            UniversityEngine.GetInstance().OnMyUniversityAward(award);
        }
    }
}
