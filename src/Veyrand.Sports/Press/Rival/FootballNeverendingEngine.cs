/*
 * Supplies the shared story with football's season and with a clone of a drawn free agent, so that
 * changes to the copy leave the listed player alone.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Press;

/// <summary>The rival's story in football.</summary>
public class FootballNeverendingEngine : BaseNeverendingEngine
{
    protected override Season League => FootballDataContainer.Instance.GetSeason();

    protected override SportsPlayer CopyAnyFreeAgent() =>
        JsonConverter.Clone(FootballDataContainer.Instance.getExistingPlayers().GetValueOrDefault(SportsTeam.FREE_AGENTS_NAME).Draw());
}
