using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

/// <summary>A computer club's pick: a pitcher when pitching is its weakest point, else a batter.</summary>
public class BaseballDraftEngine : CommonDraftEngine
{
    public override T ChoosePlayerToDraft<T, V>(DraftClass draftClass, IPersonaEngine personaEngine, V team, int round)
    {
        var prospects = (BaseballDraftClass)draftClass;
        var club = (BaseballTeam)(SportsTeam)team;
        var batter = prospects.listBatters.MaxBy(batter => BaseballDraftClass.getBattersStrategySorter(batter, club.draftBattersStrategy));
        var pitcher = prospects.listPitchers.MaxBy(pitcher => BaseballDraftClass.getPitchersStrategySorter(pitcher, club.draftPitchersStrategy));
        var advice = BaseballStatsEngine.getAdviceType(club, doesCoaching: false);
        var needsPitching = advice is BaseballStatsEngine.ADVICE_TYPE_ERA or BaseballStatsEngine.ADVICE_TYPE_BULLPEN;
        return batter == null || (needsPitching && pitcher != null) ? pitcher as T : batter as T;
    }
}
