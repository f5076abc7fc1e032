using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Careers;

/// <summary>The names that an event draws, and its finished texts.</summary>
public partial class RandomEvent
{
    public void GenerateTokens(PlayerProfile playerProfile, List<string> listNames, IList<string> listBands, UniversityMetadatas universityMetadatas)
    {
        MapTokensAndValues = [];
        if (Text.Contains(UNIVERSITY_TOKEN))
        {
            MapTokensAndValues[UNIVERSITY_TOKEN] = UniversityEngine.GetInstance().GetUniversityName(universityMetadatas.ListMetadatas.Sample());
        }

        if (Text.Contains(NAME_TOKEN))
        {
            MapTokensAndValues[NAME_TOKEN] = listNames.Sample();
        }

        if (Text.Contains(BAND_TOKEN))
        {
            MapTokensAndValues[BAND_TOKEN] = listBands.Sample();
        }

        GenerateTokensFromPreviousEvent(playerProfile);
    }

    public void GenerateTokensFromPreviousEvent(PlayerProfile playerProfile)
    {
        if (FindCondition(RandomEventCondition.ConditionType.PREVIOUS_EVENT) is not { } previous)
        {
            return;
        }

        MapTokensAndValues ??= [];
        foreach (var (token, value) in playerProfile.ListSavedEventsData?.Find(saved => saved.EventId == previous.StringValue)?.Tokens ?? [])
        {
            MapTokensAndValues[token] = value;
        }
    }

    public virtual string GetTransformedText(BaseProceduralTextEngine proceduralTextEngine, string text, Season season, SportsTeam coachTeam)
    {
        text = text.Fill((PLAYER2_TOKEN, SecondaryPlayer?.name));
        if (season.GetSeasonConfig().IsMyFranchisePlayerMode && season is BasketballSeason basketballSeason)
        {
            text = FillCareerTokens(text, basketballSeason, coachTeam);
        }

        var otherTeam = RandomExtension.SampleWording(season.GetAllTeams().Where(team => team.id != coachTeam.id).ToList());
        var stats = season.getTeamStatsById(coachTeam.id);
        text = text.Fill(
            (PLAYER_TOKEN, SelectedPlayer?.name),
            (NPC_FIRST_NAME, SelectedNpc?.GetFirstName()),
            (NPC_NAME, SelectedNpc?.GetName()),
            ("RANDOMTEAMCITY", otherTeam.city),
            ("RANDOMTEAMNAME", otherTeam.name),
            ("TEAMWINS", stats.wins),
            ("TEAMLOSSES", stats.loses));
        foreach (var (token, value) in MapTokensAndValues ?? [])
        {
            text = text.Fill((token, value));
        }

        if (SelectedPlayer != null)
        {
            text = proceduralTextEngine.ReplaceGenderTexts(text, SelectedPlayer);
        }
        else if (SelectedNpc != null)
        {
            text = proceduralTextEngine.ReplaceGenderTexts(text, SelectedNpc);
        }

        return proceduralTextEngine.ReplaceAllProceduralText(text, '|').Fill(("COACH", coachTeam.coachName));
    }

    /// <summary>Draws the names from the league's own lists.</summary>
    internal void GenerateTokens(PlayerProfile playerProfile, UniversityMetadatas universityMetadatas) => GenerateTokens(
        playerProfile,
        DataContainer.Instance.GetListLastNames(),
        DataContainer.Instance.StringProvider.GetStringArray("stadium_event_concert_bands"),
        universityMetadatas ?? UniversityEngine.GetInstance().UniversityMetadatas);

    private protected static BasketballGameScore FindGame(BasketballSeason season, SportsTeam team, int daysAgo) =>
        season.currentDay < daysAgo ? null : season.getGameDay(season.currentDay - daysAgo)?.GetGameScoreByTeamId(team.id);

    private protected static BasketballTeam GetOpponent(BasketballSeason season, BasketballGameScore game, SportsTeam team) =>
        season.getTeamById(game.homeTeamId == team.id ? game.visitorTeamId : game.homeTeamId);

    private string FillCareerTokens(string text, BasketballSeason season, SportsTeam coachTeam)
    {
        if (FindGame(season, coachTeam, daysAgo: 1) is { } game)
        {
            var opponent = GetOpponent(season, game, coachTeam);
            text = text.Fill(
                ("SECONDTEAMCITY", opponent.city),
                ("SECONDTEAMBESTPLAYER", RandomExtension.SampleWording(opponent.GetStarters()).name),
                ("SECONDTEAMRANDOMPLAYER", RandomExtension.SampleWording(opponent.ListPlayers).name));
            if (SelectedPlayer != null && game.GetPlayerGameStats(coachTeam.id, SelectedPlayer.id) is { } line)
            {
                text = text.Fill(("PLAYERPOINTS", line.PointsMade));
            }
        }

        var engine = MyPlayerEngine.GetInstance();
        return engine.MyPlayerMetadata.GetCarById(engine.GetPlayer()?.CurrentCarId) is { } car ? text.Fill(("FPCAR", car.Name)) : text;
    }
}
