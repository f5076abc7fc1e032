/*
 * Moves the athlete between teams and stages of his career. The two season builders change the
 * settings of the season they are given, refresh the athlete from the career record and have
 * BasketballGenerator make the next season around a team that holds him. Trades run from
 * PotentiallyTradingAwayInHofMode through TradeAndShipAwayPlayer, which chooses club and
 * counterpart, to ValidateTradeWithFranchisePlayer, which carries out the swap; a false at any
 * check ends the attempt.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Careers;

/// <summary>From college to the league, and from one team to another.</summary>
public partial class MyPlayerEngine
{
    public Task<BasketballSeason> CreateSeasonForLongCollegeMode(BasketballSeason season, BasketballTeam coachTeam)
    {
        var config = season.GetSeasonConfig();
        config.SpecialSelectedGameMode = SpecialGameMode.College;
        config.IsUsingRandomRosters = true;
        // He is looked up before the roster is emptied below, since he may be on it himself.
        var player = GetPlayerFromSeason(season);
        player.UpdateFromFranchisePlayer(GetPlayer(), isCollegeMode: true);
        coachTeam.RemoveGivenPlayers(coachTeam.ListPlayers.ToList());
        coachTeam.AddNewPlayer(player, reorganizePitchingStaff: false);
        return BasketballGenerator.CreateNewSeason(coachTeam, config, [], resetChallenges: true);
    }

    public async Task<BasketballSeason> CreateRegularSeasonAfterLongCollege(BasketballSeason collegeSeason, BasketballTeam previousTeam, TeamData teamData)
    {
        var config = collegeSeason.GetSeasonConfig();
        config.SpecialSelectedGameMode = SpecialGameMode.None;
        config.IsShortSeason = false;
        config.IsUsingRandomRosters = false;

        var city = teamData.listCities.FindAll(candidate => !candidate.IsCustom()).Sample();
        var teamName = teamData.listTeamNames.Sample();
        // The new club takes over the id of the college team, so whatever refers to the team by id
        // still finds it. Name and logo come from one draw, city, conference and colour from
        // another.
        var team = new BasketballTeam(city.name, teamName.name, "#" + city.color)
        {
            id = previousTeam.id,
            logo = teamName.logo,
            conference = city.conference,
            coachName = Container.ProceduralTextEngine.ProceduralTextMetadata.ListLastNames.GenerateText(),
        };
        team.AddSkillPoints(previousTeam.SkillPoints, postAnalytics: true);

        var player = GetPlayerFromSeason(collegeSeason);
        player.UpdatePlayerAfterSeason(true);
        // Set after UpdatePlayerAfterSeason, so that he starts the league as a rookie whatever
        // level the end of the season gave him.
        player.playerLevel = SportsPlayer.PLAYER_LEVEL_ROOKIE;
        player.listTitles.Clear();
        player.ResetAllCareerStatsForMyPlayer();
        player.UpdateFromFranchisePlayer(GetPlayer(), isCollegeMode: false);

        var season = await BasketballGenerator.CreateNewSeason(team, config, [], resetChallenges: false);
        // The athlete joins after the generator has run, so the cut to nine players applies to the
        // roster it leaves behind.
        MakeRoomFor(player, team);
        return season;
    }

    /// <summary>In the hall-of-fame challenge the club may, on one day of the year, trade the athlete against his will.</summary>
    public void PotentiallyTradingAwayInHofMode(BasketballSeason season, BasketballTeam coachTeam, IPostmanEngine postmanEngine)
    {
        if (GetPlayer() is { IsChallengeMode: true }
            && season.currentDay == MyPlayerMetadata.HofModeTradingAwayDay
            && SportsDice.RollsBelow(MyPlayerMetadata.HofModeProbabilityToTradeAway))
        {
            TradeAndShipAwayPlayer(season, coachTeam, postmanEngine);
        }
    }

    public bool TradeAndShipAwayPlayer(BasketballSeason season, BasketballTeam coachTeam, IPostmanEngine postmanEngine)
    {
        var secondTeam = PickOtherTeam(season, coachTeam);
        // More than nine players are needed, which also means that the rank picked below exists.
        if (secondTeam.ListPlayers.Count <= PlayersBesideANewcomer)
        {
            return false;
        }

        var player = GetPlayerFromTeam(coachTeam);
        // Ranks count from zero: an all-star is exchanged for the second best of the other club,
        // anyone else for the third best.
        var rank = player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR ? 1 : 2;
        var offered = secondTeam.ListPlayers.OrderByDescending(other => other.GetPlayerRating()).ElementAt(rank);
        if (!ValidateTradeWithFranchisePlayer(season, coachTeam, secondTeam, offered))
        {
            return false;
        }

        postmanEngine.SendMyPlayerHofTradeAwayMessage(player, coachTeam, secondTeam);
        return true;
    }

    /// <summary>Swaps the athlete for the given player and moves the career along; false when money or rosters forbid it.</summary>
    public bool ValidateTradeWithFranchisePlayer(BasketballSeason season, BasketballTeam coachTeam, BasketballTeam secondTeam, BasketballPlayer playerToReceive)
    {
        var player = GetPlayerFromTeam(coachTeam);
        List<BasketballPlayer> leaving = [player];
        List<BasketballPlayer> arriving = [playerToReceive];
        if (!BasketballTrader.IsTradeAcceptableWithMoneyAndRoster(coachTeam, secondTeam, arriving, leaving)
            || !BasketballTrader.ValidateTrade(coachTeam, secondTeam, leaving, arriving, [], []))
        {
            return false;
        }

        Container.GetPersonaEngine().addTradeMessage(coachTeam, secondTeam, [player], [playerToReceive]);
        player.AddPopularity(-1);
        // Lifts the new club to at least the old one's points: with 120 against 80 it gains 40,
        // with 120 against 150 nothing.
        secondTeam.AddSkillPoints(Math.Max(0, coachTeam.SkillPoints - secondTeam.SkillPoints), postAnalytics: false);
        Container.GetPlayer().ChangeTeamInCareerMode(secondTeam.id);
        return true;
    }
}
