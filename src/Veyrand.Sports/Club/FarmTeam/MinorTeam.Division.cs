using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>The nine rivals of the farm team, their games and the standings.</summary>
public abstract partial class MinorTeam
{
    private const int RIVALS = 9;

    public double WinningPercentage => Ratio.Of(Wins, Wins + Losses);

    public static void GenerateAiTeamsIfNeeded(MinorTeam minorTeam, List<TeamName> listTeamNames, List<City> listCities, List<string> listLastNames)
    {
        if (minorTeam.ListAiTeams is not { Count: > 0 })
        {
            GenerateAiTeams(minorTeam, listTeamNames, listCities, listLastNames);
        }
    }

    public static void GenerateAiTeams(MinorTeam minorTeam, List<TeamName> listTeamNames, List<City> listCities, List<string> listLastNames)
    {
        var names = listTeamNames.ToList();
        var cities = listCities.ToList();
        minorTeam.ListAiTeams = [];
        for (var i = 0; i < RIVALS; i++)
        {
            var name = names.Sample();
            var city = cities.Sample();
            names.Remove(name);
            cities.Remove(city);
            var rival = new AiMinorTeam { City = city.name, Color = city.color, Name = name.name, Logo = name.logo, CoachName = listLastNames.Sample() };
            rival.GenerateCoachSkill();
            minorTeam.ListAiTeams.Add(rival);
        }
    }

    public static string CalculateStreak(string streak, bool isWin)
    {
        var letter = isWin ? 'W' : 'L';
        return $"{letter}{(streak?.StartsWith(letter) == true ? streak[1..].toInt() + 1 : 1)}";
    }

    /// <summary>Counts from 1; the farm team takes the best place of a tie.</summary>
    public int GetDivisionRank() => Wins + Losses == 0 ? 1 : 1 + ListAiTeams.Count(rival => rival.GetWinPercentage() > WinningPercentage);

    public List<AiMinorTeam> GetStandings(SportsTeam bigLeagueTeam)
    {
        var own = new AiMinorTeam(bigLeagueTeam.id) { City = GetCity(bigLeagueTeam), Logo = Logo, Name = Name, Wins = Wins, Loses = Losses, Streak = Streak };
        return [.. ListAiTeams.Append(own).OrderByDescending(team => team.GetWinPercentage())];
    }

    /// <summary>Plays the other games of the day: the first of the shuffled rivals has met the farm team, the rest meet two by two.</summary>
    public void GenerateAiGames(List<AiMinorTeam> listShuffledTeams)
    {
        listShuffledTeams.RemoveAt(0);
        for (var i = 0; i + 1 < listShuffledTeams.Count; i += 2)
        {
            var hasFirstWon = SportsDice.RollsBelow(listShuffledTeams[i].CoachSkill + 50);
            Record(listShuffledTeams[i], hasFirstWon);
            Record(listShuffledTeams[i + 1], !hasFirstWon);
        }
    }

    protected List<AiMinorTeam> ShuffleRivals()
    {
        List<AiMinorTeam> rivals = [.. ListAiTeams];
        rivals.Shuffle();
        return rivals;
    }

    /// <summary>Closes a day of the division, on which the farm team has met the first of the shuffled rivals.</summary>
    protected void EndDivisionDay(List<AiMinorTeam> shuffledRivals, bool hasWon)
    {
        Streak = CalculateStreak(Streak, hasWon);
        Record(shuffledRivals[0], !hasWon);
        GenerateAiGames(shuffledRivals);
    }

    private static void Record(AiMinorTeam team, bool isWin)
    {
        team.OnGamePlayed(isWin);
        team.Streak = CalculateStreak(team.Streak, isWin);
    }

    private void EndDivisionSeason()
    {
        if (GetDivisionRank() == 1)
        {
            ListTitles.Add(TITLE_CHAMPION);
            MinorCoach?.AddTitle(TITLE_CHAMPION);
        }

        Difficulty = RandomExtension.NextInt(0, 10);
        ListAiTeams.ForEach(rival => rival.UpgradeTeamAfterSeason());
    }
}
