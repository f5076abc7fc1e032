using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Driver;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Common;

/// <summary>Steps of a league's day and year that read the same in more than one sport.</summary>
public static class SeasonRules
{
    private const int AverageFans = 100;

    private static DataContainer Data => DataContainer.Instance;

    /// <summary>Runs a step whose failure must not stop the day.</summary>
    public static void LogFailure(Action step)
    {
        try
        {
            step();
        }
        catch (Exception e)
        {
            Logger.LogException(e);
        }
    }

    /// <summary>The universities' two days in a season: the ranking at the end of their championship, and the reminder to court them.</summary>
    public static void ManageUniversities(Season season, SportsTeam playerTeam, IPostmanEngine postmanEngine, int championshipEnd, int friendshipDay)
    {
        if (season.currentDay == championshipEnd)
        {
            UniversityEngine.GetInstance().GenerateUniversitiesRanking(
                playerTeam, DataContainer.Instance.GetListLastNames(), postmanEngine, season.GetSeasonConfig().IsMyFranchisePlayerMode);
        }
        else if (season.currentDay == friendshipDay)
        {
            postmanEngine.SendUniversitiesNudgeMessage();
        }
    }

    /// <summary>After a season the players' figures are put away; without that, the players only grow.</summary>
    public static void UpgradePlayers(IEnumerable<SportsPlayer> players, bool reinitStatsForNewSeason, bool fromPreSeason)
    {
        foreach (var player in players)
        {
            if (reinitStatsForNewSeason)
            {
                player.UpdatePlayerAfterSeason(fromPreSeason);
            }
            else
            {
                player.evolvePlayerIfNeeded();
            }
        }
    }

    public static void UpdateElo(SportsTeam homeTeam, SportsTeam visitorTeam, string winnerTeamId)
    {
        var weight = homeTeam.elo switch
        {
            <= 2100 => 32,
            < 2400 => 24,
            _ => 16,
        };
        var expected = 1 / (Math.Pow(10, (visitorTeam.elo - homeTeam.elo) / 400f) + 1);
        var change = Math.Floor(weight * ((winnerTeamId == homeTeam.id ? 1 : 0) - expected));
        homeTeam.addElo(change);
        visitorTeam.addElo(-change);
    }

    /// <summary>The winner takes a twentieth of the loser's popularity, the loser gives up his own share; a fifth more between rivals.</summary>
    public static void MoveFans(SportsTeam team, SportsTeam opponent, bool hasWon, double lossDivisor)
    {
        var fans = hasWon ? opponent.popularity / 20.0 : -team.popularity / lossDivisor;
        team.AddPopularity((int)(opponent.id == team.rivalTeamId ? fans * 1.2 : fans));
    }

    /// <summary>Games win more fans than they lose. At the turn of the year each club keeps its share of what a league of its size has.</summary>
    public static void BalanceFans(Season season)
    {
        var teams = season.GetAllTeams();
        var share = (double)(AverageFans * teams.Count) / teams.Sum(team => team.Popularity);
        foreach (var team in teams.Where(_ => share < 1))
        {
            team.Popularity = (int)Math.Round(share * team.Popularity);
        }
    }

    /// <summary>A game that was stored and loaded was played by copies: gives their figures to the players, wherever they are by now.</summary>
    public static void BookCopies(Season season, SportsTeam freeAgents, SportsTeam gameTeam)
    {
        if (season.getTeamById(gameTeam.id) == gameTeam)
        {
            return;
        }

        var copies = gameTeam.GetListAllPlayers().ToDictionary(player => player.id);
        var players = season.GetAllTeams().Append(freeAgents).OfType<SportsTeam>().SelectMany(team => team.GetListAllPlayers())
            .Concat(Data.GetMinorTeam<MinorTeam>()?.GetListPlayers<SportsPlayer>() ?? []);
        foreach (var player in players)
        {
            if (copies.TryGetValue(player.id, out var copy))
            {
                PlayerFigures.Copy(copy, player);
            }
        }
    }

    /// <summary>Counts a win or a loss in the team's streak and in its standing.</summary>
    public static void CountResult(SportsTeam team, SportsTeamStats stats, bool hasWon, bool isPlayoffs)
    {
        team.UpdateStreak(hasWon, isPlayoffs);
        stats.streak = team.streak;
        if (isPlayoffs)
        {
            (hasWon ? ref stats.playoffsWins : ref stats.playoffsLoses)++;
        }
        else
        {
            (hasWon ? ref stats.wins : ref stats.loses)++;
        }
    }

    /// <summary>The farm team's game after one of the coach's team; a win may bring training points.</summary>
    public static void PlayMinorGame(Season season, SportsTeam coachTeam, bool hasWon, IPostmanEngine postmanEngine)
    {
        if (Data.GetMinorTeam<MinorTeam>() is not { } minorTeam)
        {
            return;
        }

        if (minorTeam.HandleMinorTeam(coachTeam, hasWon, postmanEngine, season.GetSeasonConfig())
            && minorTeam.GeneratePoints(Data.GetIdleGeneratorsData()) is > 0 and var points)
        {
            DravikEngine.AddTrainingPoints(coachTeam, points, "minor");
        }

        Data.SaveMinorTeam();
    }

    /// <summary>The team with the fewest wins picks first.</summary>
    public static void SetDraftOrder(Season season)
    {
        foreach (var (order, team) in season.GetAllTeams().OrderBy(team => season.getTeamStatsById(team.id).wins).Index())
        {
            team.draftOrder = order;
        }
    }

    /// <summary>Gives the champion his title, and the award of a second or third one; answers that award, or null.</summary>
    public static int? CrownChampion(SportsTeam champion, SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        var coachInbox = champion.id == coachTeam.id ? postmanEngine : null;
        int? repeatAward = null;
        if (champion.hasAward(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION) && !champion.hasAward(SportsTeam.AWARD_SECOND_TITLE))
        {
            repeatAward = SportsTeam.AWARD_SECOND_TITLE;
            coachInbox?.sendSecondTitleAwardMessage(coachTeam);
        }
        else if (champion.hasAward(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION) && !champion.hasAward(SportsTeam.AWARD_THIRD_TITLE))
        {
            repeatAward = SportsTeam.AWARD_THIRD_TITLE;
            coachInbox?.sendThirdTitleAwardMessage(coachTeam);
        }

        if (repeatAward is { } award)
        {
            champion.addAwardTitle(award);
        }

        champion.addAwardTitle(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION);
        return repeatAward;
    }

    /// <summary>The team with the most wins; where none has more than twelve, the winning team that most outdid its points. Null when there is none.</summary>
    public static TTeam FindCoachOfTheYear<TTeam>(Season season, List<TTeam> teams, Func<TTeam, double> getProjection)
        where TTeam : SportsTeam => teams.MaxByOrDefault(team => season.getTeamStatsById(team.id) switch
        {
            { wins: > 12 } stats => stats.wins,
            var stats when stats.wins > season.GetSeasonLength() / 2 => stats.Percentage - getProjection(team),
            _ => 0d,
        });

    public static void SendPowerRankings(
        Season season, IPersonaEngine personaEngine, IArticleEngine articleEngine, IPostmanEngine postmanEngine, string coachTeamId)
    {
        var ranking = season.GetAllTeams().OrderByDescending(team => team.elo).ToList();
        postmanEngine.sendPowerRankingsMessage(ranking, articleEngine.createArticleAboutPowerRankings(personaEngine.GetRandomReporter(), ranking, coachTeamId));
    }

    /// <summary>Now and then an angry player writes in the first half of a long season, a happy one in the second.</summary>
    public static void SendPlayerMood(Season season, int day, IPostmanEngine postmanEngine, SportsTeam coachTeam)
    {
        if (day > GameConsts.ALL_STAR_DAY && day % 9 == 0 && !season.isInPlayoffs && RandomExtension.NextDouble() < 0.1)
        {
            postmanEngine.sendHappyPlayerMessage(coachTeam);
        }
        else if (day is >= 1 and < GameConsts.ALL_STAR_DAY && day % 8 == 0 && RandomExtension.NextDouble() < 0.1)
        {
            postmanEngine.sendAngryPlayerMessage(coachTeam);
        }
    }

    /// <summary>Two in a hundred all-stars without a nickname get one.</summary>
    public static void GiveNicknames(Season season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, SportsTeam coachTeam)
    {
        foreach (var player in season.GetAllTeams().SelectMany(team => team.GetListAllPlayers()))
        {
            if (player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR && string.IsNullOrEmpty(player.nickname) && SportsDice.RollsAtMost(2))
            {
                var nickname = personaEngine.getNicknameForPlayer(player);
                player.nickname = nickname.Item1.name;
                if (coachTeam.HasPlayer(player))
                {
                    postmanEngine.sendNicknameMessage(player, nickname);
                }

                Logger.Log(player.name + " gets a nickname!");
            }
        }
    }

    /// <summary>One of the three best players of one of the three most popular teams.</summary>
    public static void ChooseCoverAthlete<TTeam>(
        List<TTeam> teams, Func<TTeam, IEnumerable<SportsPlayer>> getPlayers, IPostmanEngine postmanEngine, SportsTeam coachTeam)
        where TTeam : SportsTeam
    {
        var team = teams.OrderByDescending(team => team.popularity).Take(3).Sample();
        var star = getPlayers(team).OrderByDescending(player => player.GetPlayerRating()).Take(3).Sample();
        star.BecomesCoverAthlete();
        if (team.id == coachTeam.id)
        {
            postmanEngine.sendCoverMessage(star, team);
        }
    }

    /// <summary>The cities of the computer teams, so that with the coach's every conference is full.</summary>
    public static List<City> DrawCities(List<City> listCities, SportsTeam coachTeam, int conferences, int teamsPerConference)
    {
        var cities = listCities.FindAll(city => city.name != coachTeam.city);
        cities.Shuffle();
        return [.. Enumerable.Range(0, conferences).SelectMany(conference =>
        {
            var quota = conference == coachTeam.conference ? teamsPerConference - 1 : teamsPerConference;
            var found = cities.FindAll(city => city.conference == conference);
            return found.Count >= quota
                ? found[..quota]
                : throw new InvalidDataException($"Conference {conference} has {found.Count} cities and needs {quota}");
        })];
    }

    /// <summary>A team without players for each city, with a name of its own, its logo and a coach.</summary>
    public static List<TTeam> FoundTeams<TTeam>(List<City> cities, SportsTeam coachTeam)
        where TTeam : SportsTeam, new()
    {
        var teamData = Data.GetTeamData();
        var names = teamData.GetListTeamNames().FindAll(name => name != coachTeam.name);
        names.Shuffle();
        return [.. cities.Select((city, index) => new TTeam
        {
            city = city.name,
            name = names[index],
            color = "#" + city.color,
            logo = teamData.getLogoFromTeamName(names[index]),
            conference = city.conference,
            coachName = Data.GetListLastNames().Sample(),
        })];
    }

    /// <summary>Stores the offers in place of the earlier ones, and tells the coach when there are any.</summary>
    public static void HandOffersToCoach(List<TradeOffer> offers, SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        if (offers.Count > 0)
        {
            var texts = Data.StringProvider;
            var text = offers.Count == 1 ? texts.GetString("trade_one_offer") : texts.GetString("trade_several_offers", offers.Count);
            postmanEngine.SendGenericMessage(
                texts.GetString("trade_inbox_sender", coachTeam.city), texts.GetString("trade_offers"), text, "Trades", isNews: false);
        }

        Data.saveTradeOffers(offers);
    }

    /// <summary>Moves the players of a coach's trade, who take some of their fans along and resent the move.</summary>
    public static void SendTradedPlayers<T>(List<T> players, SportsTeam from, SportsTeam to)
        where T : SportsPlayer
    {
        from.RemoveGivenPlayers(players);
        foreach (var player in players)
        {
            player.listOfferedContract.Clear();
            player.HasBeenTraded = true;
            player.AddOrRemoveMorale(-BaseballGameConsts.TRADE_MORALE_MALUS);
            to.AddNewPlayer(player, reorganizePitchingStaff: true);
            var fans = Math.Min(5, player.popularity);
            from.AddPopularity(-fans);
            to.AddPopularity(fans);
        }
    }
}
