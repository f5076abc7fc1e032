using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Driver;

/// <summary>Legends who join a team, and logos bought with training points.</summary>
public partial class DravikEngine
{
    private const int ShinyLegendProbability = 5;

    /// <summary>Draws a legend for the team; null when none is left who fits.</summary>
    public static SportsPlayer AddLegendaryPlayerToTeam(Season season, SportsTeam team, bool mustBePitcher, string position, string specificPlayerId)
    {
        IEnumerable<SportsPlayer> candidates = team switch
        {
            BaseballTeam baseball when position == null && (mustBePitcher || !RandomExtension.GetRandomBool()) =>
                WithoutOwnedLegends(GetLegendPool(DataContainer.Instance.getExistingPitchers()), baseball.listPitchers, untilOwning: 5),
            BaseballTeam baseball when position == null =>
                WithoutOwnedLegends(GetLegendPool(DataContainer.Instance.getExistingBatters()), baseball.listBatters, untilOwning: 10),
            BaseballTeam => GetLegendPool(DataContainer.Instance.getExistingBatters()).Where(batter => batter.preferedPosition == position),
            BasketballTeam basketball => GetBasketballLegends(basketball, position, specificPlayerId),
            _ => GetLegendPool(FootballDataContainer.Instance.getExistingPlayers()),
        };
        return candidates.ToList().Sample() is { } legend ? AddLegendaryPlayerToTeam(season, team, legend) : null;
    }

    public static SportsPlayer AddLegendaryPlayerToTeam(Season season, SportsTeam team, SportsPlayer player)
    {
        player.GenerateNewId();
        player.currentContract = CareerContract.ForTwoSeasons();
        player.Gender = season.PlayersGender;
        if (season.IsCollegeMode())
        {
            player.name += " Jr";
            player.age = BasketballPlayer.COLLEGE_MIN_AGE;
        }

        player.IsShiny |= SportsDice.RollsAtMost(ShinyLegendProbability);
        team.AddNewPlayer(player, reorganizePitchingStaff: false);
        if (team.id == DataContainer.Instance.getPlayerTeamId())
        {
            DataContainer.Instance.GetPlayer().AddCollectedLegend(player.uniqueId);
        }

        // The legend is the pool's own object, so the pool must be read anew.
        switch (player)
        {
            case BaseballBatter:
                DataContainer.Instance.ResetExistingBatters();
                break;
            case BaseballPitcher:
                DataContainer.Instance.ResetExistingPitchers();
                break;
            case BasketballPlayer:
                BasketballDataContainer.Instance.ResetExistingPlayers();
                break;
            default:
                FootballDataContainer.Instance.ResetExistingPlayers();
                break;
        }

        return player;
    }

    public static Task UnlockLogo(BaseballSeason season, PlayerProfile player, SportsTeam team, TeamName logoToUnlock) =>
        BuyLogo(player, team, logoToUnlock) ? SaveSeasonAndPlayerAsync(season, saveGameDays: false) : Task.CompletedTask;

    public static Task UnlockLogo(BasketballSeason season, PlayerProfile player, SportsTeam team, TeamName logoToUnlock, bool shouldSave) =>
        BuyLogo(player, team, logoToUnlock) && shouldSave ? SaveSeasonAndPlayerAsync(season, saveGameDays: false) : Task.CompletedTask;

    private static bool BuyLogo(PlayerProfile player, SportsTeam team, TeamName logo)
    {
        if (player.HasUnlockedLogo(logo) || team.TrainingPoints < logo.LogoPrice)
        {
            return false;
        }

        team.AddTrainingPoints(-logo.LogoPrice);
        player.UnlockLogo(logo);
        return true;
    }

    private static IEnumerable<BasketballPlayer> GetBasketballLegends(BasketballTeam team, string position, string specificPlayerId)
    {
        var pool = GetLegendPool(BasketballDataContainer.Instance.getExistingPlayers());
        if (specificPlayerId.isNotEmpty() && pool.Find(legend => legend.uniqueId == specificPlayerId) is { } wanted)
        {
            return [wanted];
        }

        var positionIndex = position?.toInt() ?? -1;
        return WithoutOwnedLegends(pool, team.ListPlayers, untilOwning: 8).Where(legend => positionIndex == -1 || legend.Position == positionIndex);
    }

    private static List<T> GetLegendPool<T>(Dictionary<string, List<T>> rosters) => rosters.GetValueOrDefault(SportsTeam.FREE_AGENTS_NAME) ?? [];

    /// <summary>A team that has collected enough legends may draw one twice.</summary>
    private static List<T> WithoutOwnedLegends<T>(List<T> pool, IEnumerable<T> roster, int untilOwning)
        where T : SportsPlayer
    {
        var owned = roster.Where(player => player.IsLegendary()).Select(player => player.uniqueId).ToList();
        return owned.Count < untilOwning ? pool.FindAll(legend => !owned.Contains(legend.uniqueId)) : pool;
    }
}
