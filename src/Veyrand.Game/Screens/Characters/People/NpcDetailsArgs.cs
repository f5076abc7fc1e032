using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Which character to show, and in which province he was met.</summary>
public class NpcDetailsArgs : INavigationArgs
{
    public NpcDetailsArgs(string npcId) => NpcId = npcId;

    public NpcDetailsArgs(string npcId, int provinceContextId)
        : this(npcId)
        => ProvinceContextId = provinceContextId;

    public string NpcId { get; set; }

    public int ProvinceContextId { get; set; } = -1;
}
