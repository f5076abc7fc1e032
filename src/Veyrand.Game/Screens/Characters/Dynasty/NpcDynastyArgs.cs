using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Which dynasty to show.</summary>
public class NpcDynastyArgs : INavigationArgs
{
    public NpcDynastyArgs(string dynastyId) => DynastyId = dynastyId;

    public string DynastyId { get; set; }
}
