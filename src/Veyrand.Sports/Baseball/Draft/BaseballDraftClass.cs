using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>A year's baseball prospects, with the league staff's ranking and the clubs' ways of judging them.</summary>
[Stored]
public class BaseballDraftClass : DraftClass
{
    private const int BattersCount = 70;
    private const int PitchersCount = 30;
    private const int SkillWithoutScout = 40;
    private const int QualityPerRound = 20;

    public List<BaseballBatter> listBatters = [];
    public List<BaseballPitcher> listPitchers = [];
    public List<string> listRankedPlayers = [];

    private IEnumerable<BaseballPlayer> Prospects => listBatters.Concat<BaseballPlayer>(listPitchers);

    public static int GetDraftRating(BaseballPlayer player) => BaseballRatingHelper.GetDraftRating(player);

    public static int getBattersStrategySorter(BaseballBatter batter, int strategy) => (int)(strategy switch
    {
        0 => BaseballRatingHelper.GetHittingRating(batter) * 2.5 + BaseballRatingHelper.GetPowerRating(batter),
        1 => BaseballRatingHelper.GetPowerRating(batter),
        2 => batter.CareerOps * 100 + BaseballRatingHelper.GetDefenseRating(batter),
        3 => BaseballRatingHelper.GetDefenseRating(batter),
        _ => batter.CareerOps + 2 * batter.potential / 100,
    });

    public static int getPitchersStrategySorter(BaseballPitcher pitcher, int strategy)
    {
        var era = BaseballRatingHelper.GetEraRating(pitcher);
        return strategy switch
        {
            0 => era,
            1 => era + BaseballRatingHelper.GetCommandRating(pitcher) + BaseballRatingHelper.GetStrikeoutsRating(pitcher),
            2 => era + BaseballRatingHelper.GetDefenseRating(pitcher),
            3 => GetDraftRating(pitcher),
            _ => era + 2 * pitcher.potential,
        };
    }

    /// <summary>How good a pick this batter is, without a draft class at hand.</summary>
    public static int GetDraftPickQuality(BaseballBatter batter, int draftRound)
    {
        var hitting = (batter.CareerOps + batter.potential / 100.0) switch
        {
            < 0.6 => -20,
            < 0.7 => 0,
            < 0.75 => 20,
            > 0.85 => 70,
            > 0.8 => 60,
            _ => 40,
        };
        var tools = BeyondOrdinary(batter.DefenseRating) + BeyondOrdinary(BaseballRatingHelper.GetSpeedRating(batter)) / 2;
        return Math.Max(0, hitting + tools + QualityPerRound * draftRound);

        static int BeyondOrdinary(int grade) => grade - Math.Clamp(grade, 20, 60);
    }

    /// <summary>How good a pick this pitcher is, without a draft class at hand.</summary>
    public static int GetDraftPickQuality(BaseballPitcher pitcher, int draftRound) =>
        BaseballRatingHelper.GetEraRating(pitcher) + QualityPerRound * draftRound + pitcher.potential;

    /// <summary>For a batter or a pitcher alike: the one to call for a prospect of this class.</summary>
    public override int getDraftPickQuality(SportsPlayer player, int draftRound) =>
        player is BaseballBatter batter ? GetDraftPickQuality(batter, draftRound) : GetDraftPickQuality((BaseballPitcher)player, draftRound);

    public override List<SportsPlayer> GeneratePlayers()
    {
        listBatters = BaseballGenerator.generateListBatters(BattersCount, SportsPlayer.PLAYER_LEVEL_ROOKIE);
        listPitchers = BaseballGenerator.generateListPitchers(PitchersCount, SportsPlayer.PLAYER_LEVEL_ROOKIE);
        listRankedPlayers =
        [
            .. Prospects.OrderByDescending(player => GetDraftRating(player) * RandomExtension.NextDouble(0.95, 1.05)).Select(player => player.id),
        ];
        return [.. Prospects];
    }

    public override int GetPlayersCount() => listBatters.Count + listPitchers.Count;

    public override T getPlayerById<T>(string playerId) => Prospects.FirstOrDefault(player => player.id == playerId) as T;

    public override int ChanceToRevealProspect()
    {
        var scouts = ScoutingEngine.GetInstance().GetDraftScouts();
        var skill = RandomExtension.RollD100() < 50 ? scouts.PitchingScout?.PitchingSkill : scouts.BattingScout?.BattingSkill;
        return (scouts.LeaderScout?.LeaderSkill ?? 0) / 10 + (skill ?? SkillWithoutScout);
    }

    /// <summary>Now and then the child of a hall-of-famer joins the class, ranked last.</summary>
    public void AddProspectsFromHallOfFame(BaseballSeason season)
    {
        if (season.mapHallOfFame.Values.Sample().Sample() is not { } parent || RandomExtension.RollD100() > 9)
        {
            return;
        }

        var childName = parent.name + " Jr";
        if (parent is BaseballBatter batter)
        {
            Enter(listBatters, BaseballBatter.generateBatter(childName, batter.preferedPosition, SportsPlayer.PLAYER_LEVEL_ROOKIE, 0));
        }
        else
        {
            Enter(listPitchers, BaseballPitcher.generatePitcher(childName, SportsPlayer.PLAYER_LEVEL_ROOKIE, isStarter: true, 0));
        }

        void Enter<T>(List<T> prospects, T child)
            where T : BaseballPlayer
        {
            BeAStudent(child);
            if (LoveRule.AllowsParent(parent.age, child.age))
            {
                child.Gender = season.PlayersGender;
                prospects.Add(child);
                listRankedPlayers.Add(child.id);
            }
        }
    }

    public void RemovePlayerFromList(SportsPlayer player)
    {
        listBatters.RemoveAll(player.Equals);
        listPitchers.RemoveAll(player.Equals);
    }

    public int getDraftRankingByStaff(SportsPlayer player) => listRankedPlayers?.IndexOf(player.id) ?? -1;
}
