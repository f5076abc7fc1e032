using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using ConditionType = Veyrand.Sports.Careers.RandomEventCondition.ConditionType;

namespace Veyrand.Sports.Careers;

/// <summary>A catalogue of events, which draws one that fits the day and casts it.</summary>
[Catalogue("random-events")]
public class RandomEvents
{
    private const int FirstDayWithEvents = 4;
    private const int DayOfTheFirstEvent = 5;

    [Percent]
    public int RandomEventProbability;

    public int FirstSeasonEventDay;

    [RefersTo(typeof(RandomEvent))]
    public string FirstSeasonEventId;

    public List<RandomEvent> ListEvents = [];

    /// <summary>Left out, the league's own universities are used.</summary>
    public UniversityMetadatas UniversityMetadatas;

    public static List<RandomEvent> ImportEventsFromJson()
    {
        var events = JsonConverter.FromResFile<ImportedRandomEvents>("Data/imported_events").ListEvents;
        Logger.Log("{0} events have been imported".Format(events.Count));
        return events;
    }

    /// <summary>Today's event, or null. A probability below 1 asks for the catalogue's own.</summary>
    public RandomEvent GetRandomEvent(
        PlayerProfile playerProfile, Season season, SportsTeam coachTeam, Stadium stadium, WillEngine willEngine, int eventProbability = 0)
    {
        var probability = eventProbability < 1 ? GetOverridingEventProbability(season) : eventProbability;
        var isFirstEvent = season.currentDay == DayOfTheFirstEvent && playerProfile.SeasonsCount == 1;
        if (season.isInPlayoffs || season.currentDay < FirstDayWithEvents || (!isFirstEvent && RandomExtension.RollD100() > probability))
        {
            return null;
        }

        var stats = season.getTeamStatsById(coachTeam.id);
        var winningStreak = RandomEventCondition.ReadStreak(stats.streak, 'W');
        var losingStreak = RandomEventCondition.ReadStreak(stats.streak, 'L');
        var neverEngine = DataContainer.Instance.GetNeverendingEngine();
        var drawn = GetEvents()
            .FindAll(candidate => candidate.IsStillNewTo(playerProfile)
                && candidate.CheckConditions(playerProfile, season, coachTeam, stats, winningStreak, losingStreak, stadium, neverEngine))
            .Sample();
        return drawn == null ? null : PrepareRandomEvent(drawn, playerProfile, coachTeam, willEngine);
    }

    /// <summary>A copy of the event with its people and names; null when nobody fits it or a rare one misses its roll.</summary>
    public virtual RandomEvent PrepareRandomEvent(RandomEvent randomEvent, PlayerProfile playerProfile, SportsTeam coachTeam, WillEngine willEngine)
    {
        var prepared = randomEvent.Copy();
        prepared.SelectedPlayer = prepared.RequiresAPlayer ? PickPlayer(prepared, coachTeam, willEngine) : null;
        prepared.SelectedNpc = prepared.RequiresANpc ? EventStaff.Pick(prepared, coachTeam) : null;
        if ((prepared.RequiresAPlayer && prepared.SelectedPlayer == null)
            || (prepared.RequiresANpc && prepared.SelectedNpc == null)
            || (prepared.IsRareEvent && RandomExtension.RollD100() > prepared.RareEventProbability))
        {
            return null;
        }

        prepared.GenerateTokens(playerProfile, UniversityMetadatas);
        return prepared;
    }

    public virtual int GetOverridingEventProbability(Season season) => RandomEventProbability;

    public virtual List<RandomEvent> GetEvents() => ListEvents;

    public RandomEvent GetEventById(string id) => GetEvents().Find(randomEvent => randomEvent.Id == id);

    private static SportsPlayer PickPlayer(RandomEvent randomEvent, SportsTeam team, WillEngine willEngine)
    {
        if (randomEvent.FindCondition(ConditionType.SUPERSTAR) != null
            && PlayerGoalsEngine.GetInstance().GetFavoritePlayerId() is { } favoriteId
            && team.getPlayerById(favoriteId) is { } favorite
            && randomEvent.CanBeAbout(favorite))
        {
            return favorite;
        }

        var personality = randomEvent.FindCondition(ConditionType.PERSONALITY);
        var trait = randomEvent.FindCondition(ConditionType.TRAIT);
        var player = GetCandidates(randomEvent, team)
            .Where(randomEvent.CanBeAbout)
            .Where(candidate => !randomEvent.RequiresAnAllStar || candidate.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR)
            .Where(candidate => personality == null || candidate.personality == personality.Value)
            .Where(candidate => trait == null || willEngine.HasPlayerTrait(candidate, trait.StringValue))
            .ToList()
            .Sample();
        if (player != null || personality != null || trait != null)
        {
            return player;
        }

        SportsPlayer first = team switch
        {
            BaseballTeam baseball => baseball.BattingLineup.FirstOrDefault(),
            BasketballTeam basketball => basketball.GetStarters().FirstOrDefault(),
            FootballTeam football => football.listPlayers.FirstOrDefault(),
            _ => null,
        };
        return first != null && randomEvent.CanBeAbout(first) ? first : null;
    }

    private static IEnumerable<SportsPlayer> GetCandidates(RandomEvent randomEvent, SportsTeam team) => team switch
    {
        BaseballTeam baseball when randomEvent.RequiresABatter || (!randomEvent.RequiresAPitcher && RandomExtension.GetRandomBool()) => baseball.BattingLineup,
        BaseballTeam baseball => baseball.listPitchers,
        BasketballTeam basketball => basketball.ListPlayers.Where(player => !player.IsWomenLeagueEventPlayer()),
        FootballTeam football => football.listPlayers,
        _ => [],
    };
}
