namespace Veyrand.Game.Screens.War;

/// <summary>Which duel of which war to fight.</summary>
public class WarDuelArg : WarDetailsArgs
{
    public WarDuelArg(string warId, string npcId)
        : base(warId)
        => NpcId = npcId;

    public string NpcId { get; set; }
}
