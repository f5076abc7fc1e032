using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Which expedition to show.</summary>
public class ExpeditionDetailsArg : INavigationArgs
{
    public ExpeditionDetailsArg(string expeditionId) => ExpeditionId = expeditionId;

    public string ExpeditionId { get; set; }
}
