using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Online;

/// <summary>A character as the web service is told of it.</summary>
public class ApiNpc
{
    public string Name;
    public bool IsMale;
    public int Age;
    public string Title;
    public string KingdomName;
    public int AttributeEconomy;
    public int AttributeDiplomacy;
    public int AttributeIntrigue;
    public int AttributeWar;
    public int AttributeLearning;

    public ApiNpc()
    {
    }

    public ApiNpc(VeyrandNpc npc, VeyrandKingdom kingdom)
    {
        Name = npc.FirstName;
        IsMale = npc.IsMale();
        Age = npc.Age;
        Title = GetTitle(npc, VeyrandGameEngine.Instance.World);
        KingdomName = kingdom?.Name;
        AttributeEconomy = npc.AttributeEconomy;
        AttributeDiplomacy = npc.AttributeDiplomacy;
        AttributeIntrigue = npc.AttributeIntrigue;
        AttributeWar = npc.AttributeWar;
        AttributeLearning = npc.AttributeLearning;
    }

    internal static string GetTitle(VeyrandNpc npc, VeyrandWorld world) => npc.GetHighestJob()?.GetLabel(npc, world, withLink: false) ?? "";
}
