/*
 * Builds and runs the school league on top of the basketball cup. GenerateTeams creates the
 * coach's school and its rivals, GenerateGameDays draws the calendar, GenerateCurrentDayGames
 * fills short rosters before play and pays training points, and FinishWorldCup records the title
 * and writes the newspaper. The coach's school exists twice: as a BasketballTeam in ListTeams,
 * found by CoachTeamId, and as CoachHighSchoolTeam, which holds ratings and budgets. Their players
 * are linked by HighSchoolPlayer.PlayerId, so an addition has to reach both.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Careers;

/// <summary>The league of schools in which the coach leads a second team.</summary>
[Stored]
public partial class HighSchoolSeason : BasketWorldCup
{
    private const int FirstRosterSize = 12;
    private const int SmallestRoster = 10;
    private const int Positions = 5;
    private const int YoungestAge = 16;
    private const int SeniorAge = 18;

    public string CoachTeamId;
    public CoachHighSchoolTeam CoachHighSchoolTeam;
    public List<BasketballPlayer> ListFreeAgents = [];
    /// <summary>
    /// Goes with ListFreeAgents: GenerateFreeAgents adds to both together, and hiring removes from
    /// both.
    /// </summary>
    public List<HighSchoolPlayer> ListFreeAgentsHighSchoolData = [];
    public List<BasketballPlayer> ListPlayersGoingToUniversity = [];
    /// <summary>
    /// FinishWorldCup writes this and the next three texts once the champion is known.
    /// </summary>
    public string SeasonEndResultTitle;
    public string SeasonEndResultText;
    public string SeasonEndMiscNewsTitle;
    public string SeasonEndMiscNewsText;

    private static HighSchoolMetadatas Metadatas => HighSchoolEngine.GetInstance().HighSchoolMetadatas;

    private static List<string> LastNames => DataContainer.Instance.GetListLastNames();

    public static BasketballPlayer GenerateSportsPlayerFromHsPlayer(HighSchoolPlayer hsPlayer, int position)
    {
        var player = BasketballPlayer.GeneratePlayer(LastNames.Sample(), position, SportsPlayer.PLAYER_LEVEL_NORMAL, 0);
        player.age = RandomExtension.NextInt(YoungestAge, SeniorAge);
        // Comes last so that the pupil's ratings replace the generated numbers; it also stores the
        // player's id in the pupil.
        hsPlayer.UpdateSportsPlayerFromRatings(player);
        return player;
    }

    public static string ReplaceEndSeasonText(string text, SportsTeam coachTeam, SportsTeamStats teamStats, HighSchoolMetadatas metadatas) =>
        DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(text, '|').Fill(
            ("NAME", coachTeam.name), ("RECORD", $"{teamStats.wins}-{teamStats.loses}"), ("TROPHY", metadatas.TrophyName), ("COACH", coachTeam.coachName));

    public override void GenerateTeams(Season season, ScoutingMetadata scoutingMetadata)
    {
        // The coach's school is created first and without players, as its roster has to come from
        // rated pupils further down.
        var team = GenerateTeamWithCity(Metadatas.CoachTeamCity, isGeneratingPlayers: false);
        CoachTeamId = team.id;
        // Uses the coach's name from the real season when that team can be found, and otherwise
        // keeps the random name.
        team.coachName = season?.getTeamById(DataContainer.Instance.getPlayerTeamId())?.coachName ?? team.coachName;
        var cities = Metadatas.ListCities.ToList();
        cities.Shuffle();
        while (ListTeams.Count < Metadatas.LeagueSize)
        {
            // With the coach's school already in the list, the index starts at 1. A league of 8
            // uses shuffled cities 1 to 7, so each rival gets a different entry.
            GenerateTeamWithCity(cities[ListTeams.Count], isGeneratingPlayers: true);
        }

        // Has to exist before FillCoachHighSchoolTeam, which generates the pupils through it.
        CoachHighSchoolTeam = new CoachHighSchoolTeam { TeamId = CoachTeamId, TrainingPoints = Metadatas.StartingTrainingPoints };
        FillCoachHighSchoolTeam(team, FirstRosterSize, shouldBeScrubs: false);
        team.OrganizePositions();
        team.MainOffenseStrategy = team.SecondaryOffenseStrategy = team.MainDefenseStrategy = team.SecondaryDefenseStrategy = 0;
    }

    /// <summary>
    /// The city and color are taken as given or drawn, and the new team joins ListTeams at once,
    /// which is what ends the loop in GenerateTeams.
    /// </summary>
    public BasketballTeam GenerateTeamWithCity(string city, bool isGeneratingPlayers)
    {
        var teamData = DataContainer.Instance.GetTeamData();
        var teamName = teamData.listTeamNames.Sample();
        var team = new BasketballTeam(city, teamName.name, "#" + teamData.listColors.Sample().code)
        {
            id = RandomExtension.GenerateShortId(),
            logo = teamName.logo,
            coachName = LastNames.Sample(),
        };
        if (isGeneratingPlayers)
        {
            team.GenerateTeam(false, LastNames, null, false, null);
            team.ListPlayers.ForEach(player => player.age = RandomExtension.NextInt(YoungestAge, SeniorAge));
        }

        ListTeams.Add(team);
        return team;
    }

    public void FillCoachHighSchoolTeam(BasketballTeam playerTeam, int count, bool shouldBeScrubs)
    {
        Logger.Log("Filling HS team with " + count + " players " + shouldBeScrubs);
        foreach (var (index, pupil) in CoachHighSchoolTeam.GeneratePlayers(count, shouldBeScrubs).Index())
        {
            // Positions go round in turn: 12 pupils give three each to positions 0 and 1 and two
            // each to 2, 3 and 4.
            var player = GenerateSportsPlayerFromHsPlayer(pupil, index % Positions);
            player.currentContract = new SportsContract();
            playerTeam.AddNewPlayer(player, reorganizePitchingStaff: false);
            if (shouldBeScrubs)
            {
                // Emergency players become seniors of 18, in place of the random age they were
                // generated with.
                player.age = SeniorAge;
            }
        }
    }

    /// <summary>
    /// Replaces last year's offers. The scouting budget adds to the base number: a budget of 3 and
    /// a base of 5 offer 8 players.
    /// </summary>
    public void GenerateFreeAgents(HighSchoolMetadatas metadatas, int budget)
    {
        ListFreeAgents.Clear();
        ListFreeAgentsHighSchoolData.Clear();
        for (var i = 0; i < budget + metadatas.FreeAgentsPlayersCount; i++)
        {
            var pupil = new HighSchoolPlayer();
            pupil.GenerateRandomRatingsForPlayer(shouldBeScrubs: false);
            ListFreeAgents.Add(GenerateSportsPlayerFromHsPlayer(pupil, RandomExtension.NextInt(0, Positions - 1)));
            ListFreeAgentsHighSchoolData.Add(pupil);
        }
    }

    /// <summary>Every school plays once a day, against whomever the lot gives it.</summary>
    public override List<TDay> GenerateGameDays<TDay, TScore>()
    {
        // Each day has its own draw, independent of the others, so two schools can meet more than
        // once.
        var days = CreateGameDays<TDay, TScore>([.. Enumerable.Range(0, Metadatas.SeasonLength).Select(_ => DrawPairs())]);
        // The cast throws unless the days are BasketballGameDay objects, so TDay has to be that
        // type or one derived from it.
        listGameDays.AddRange(days.Cast<BasketballGameDay>());
        return days;
    }

    public override void GenerateCurrentDayGames()
    {
        // Rosters are filled before the base class plays the day. A school with 8 players gets 2
        // more if it is the coach's; the others are filled by the team itself.
        foreach (var team in ListTeams.Where(team => team.ListPlayers.Count < SmallestRoster))
        {
            if (team.id == CoachTeamId)
            {
                FillCoachHighSchoolTeam(team, SmallestRoster - team.ListPlayers.Count, shouldBeScrubs: true);
            }
            else
            {
                FillWithSeniors(team);
            }
        }

        base.GenerateCurrentDayGames();
        // The coach's school may have no game on this day, and then earns nothing. Otherwise it
        // gets the points for a game, plus the bonus if it won.
        if (GetCurrentGameDay<BasketballGameDay>().GetGameScoreByTeamId(CoachTeamId) is { } game)
        {
            CoachHighSchoolTeam.AddTrainingPoints(
                Metadatas.TrainingPointsPerGame + (game.getWinnerTeamId() == CoachTeamId ? Metadatas.TrainingPointsPerWinBonus : 0));
        }
    }

    public override void FinishWorldCup(Season season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        base.FinishWorldCup(season, personaEngine, postmanEngine);
        // RestartCompetition later counts these awards, so the cup just won is included in the
        // total that decides the coach's level.
        GetTeamById<SportsTeam>(ChampionTeamId).addAwardTitle(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION);
        // The title is tested before the playoffs, so that a champion who also played the first
        // round gets the champion's wordings.
        var (titles, texts) = ChampionTeamId == CoachTeamId ? (Metadatas.NewspaperListChampionTitles, Metadatas.NewspaperListChampionTexts)
            : ListFirstRoundPlayoffs.Contains(CoachTeamId) ? (Metadatas.NewspaperListPlayoffsTitles, Metadatas.NewspaperListPlayoffsTexts)
            : (Metadatas.NewspaperListRegularTitles, Metadatas.NewspaperListRegularTexts);
        SeasonEndResultTitle = Write(titles);
        SeasonEndResultText = Write(texts);
        SeasonEndMiscNewsTitle = Write(Metadatas.NewspaperListMiscNewsTitles);
        SeasonEndMiscNewsText = Write(Metadatas.NewspaperListMiscNewsTexts);

        // Draws a wording at random on each call, so headline and text are chosen separately from
        // their lists.
        string Write(List<string> wordings) => ReplaceEndSeasonText(wordings.Sample(), GetCoachTeam<SportsTeam>(), GetTeamStatsById(CoachTeamId), Metadatas);
    }

    /// <summary>
    /// Left empty so that the end of the cup sends no messages from here; RestartCompetition sends
    /// the season's closing message.
    /// </summary>
    public override void SendEndOfCupMessages(IPersonaEngine personaEngine, IPostmanEngine postmanEngine, SportsTeam championTeam)
    {
    }

    public override T GetCoachTeam<T>() => GetTeamById<T>(CoachTeamId);

    public override bool IsEasyModeEnabled() => true;

    public override bool IsWorldCup() => false;

    /// <summary>
    /// Schools with the same percentage keep their order from ListTeams, as the sort is stable.
    /// </summary>
    public List<BasketballTeam> GetStandings() => [.. ListTeams.OrderByDescending(team => GetTeamStatsById(team.id).Percentage)];

    private static void FillWithSeniors(BasketballTeam team) =>
        team.FillEmptyPlayerSpots(LastNames, isCollegeMode: false).ForEach(player => player.age = SeniorAge);

    /// <summary>
    /// Shuffles the team indexes and cuts them in twos: 2, 0, 3, 1 gives 2 at home to 0 and 3 at
    /// home to 1. An odd number of teams would leave a last pair without a visitor and throw.
    /// </summary>
    private (int Home, int Visitor)[] DrawPairs()
    {
        var order = Enumerable.Range(0, ListTeams.Count).ToList();
        order.Shuffle();
        return [.. order.Chunk(2).Select(pair => (pair[0], pair[1]))];
    }
}
