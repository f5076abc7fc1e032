using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.League.Coaching;

/// <summary>Basketball's cups beside the league, each played in one day.</summary>
internal sealed partial class ClubCoach
{
    private const int StarsOfANation = 3;

    private void HoldCups()
    {
        if (Season is not BasketballSeason season)
        {
            return;
        }

        if (season.IsWorldCupAvailable())
        {
            HoldWorldCup(season);
            season.OnWorldCupPlayed();
        }

        if (season.IsAlumniCupAvailable())
        {
            HoldAlumniCup(season);
            season.OnAlumniCupPlayed();
        }

        if (season.IsInSeasonTournamentAvailable())
        {
            HoldTournament(season);
            season.OnInSeasonTournamentPlayed();
        }
    }

    /// <summary>He coaches the same country every time, and takes as many stars as the others get.</summary>
    private void HoldWorldCup(BasketballSeason season)
    {
        var countries = Data.GetTeamData().ListCountries;
        var country = countries.Find(one => one.name == Data.GetPlayer().WorldCupPreferedCountry) ?? countries.Sample();
        Data.GetPlayer().WorldCupPreferedCountry = country.name;
        Play<RealBasketWorldCup>("World Cup", cup =>
        {
            var nation = new BasketballTeam(country.name, "Team", country.code) { coachName = Team.coachName };
            cup.AddCoachTeam(nation, country, countries, isSkipping: false);
            cup.OnPlayersPicked(season, [.. season.GetAllListPlayers().OrderByDescending(player => player.GetPlayerRating()).Take(StarsOfANation)]);
        });
    }

    private void HoldAlumniCup(BasketballSeason season) => Play<BasketAlumniCup>("Alumni cup", cup =>
    {
        cup.AcceptToCoachTeam(cup.GetListInterestedTeamsForCoach(season, Team)[0]);
    });

    private void HoldTournament(BasketballSeason season) => Play<InSeasonTournament>("In-season tournament", cup =>
    {
        cup.AcceptToCoachTeam(Team.id, Feed);
    });

    private void Play<T>(string name, Action<T> prepare)
        where T : BasketWorldCup, new()
    {
        var cup = WorldCupEngine.GetInstance().CreateWorldCup<T>();
        cup.GenerateTeams(Season, league.Driver.ScoutingMetadata);
        prepare(cup);
        cup.StartCup<BasketballGameDay, BasketballGameScore>();
        while (cup.CurrentStep != WorldCup.WorldCupStep.FINISHED)
        {
            cup.GenerateCurrentDayGames();
            cup.StartNextStep(Season, Feed, Inbox);
        }

        WorldCupEngine.GetInstance().DeleteWorldCup();
        var champion = cup.GetTeamById(cup.ChampionTeamId);

        // A country or a university is known by its first name alone.
        var winner = Season.getTeamById(champion.id)?.ToString() ?? champion.city;
        Note(name, cup.GetCoachTeam<BasketballTeam>() == champion ? $"won with {winner}" : $"won by {winner}");
    }
}
