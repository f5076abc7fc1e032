using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The rival's story in baseball, where her reinforcements are batters.</summary>
public class BaseballNeverendingEngine : BaseNeverendingEngine
{
    protected override Season League => BaseballDataContainer.Instance.GetSeason();

    protected override SportsPlayer CopyAnyFreeAgent() =>
        JsonConverter.Clone(DataContainer.Instance.getExistingBatters().GetValueOrDefault(SportsTeam.FREE_AGENTS_NAME).Draw());
}
