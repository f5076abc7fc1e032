using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Simulation;

/// <summary>Whom or what a stored event speaks of: by id when it lives in the world, else as a text or a number.</summary>
public class VeyrandSavedReference
{
    public enum ReferenceKind
    {
        Character = 0,
        Kingdom = 1,
        Province = 2,
        County = 3,
        War = 4,
        Plot = 5,
        Religion = 6,
        Text = 7,
        Number = 8,
    }

    public ReferenceKind Kind;
    public string Id;

    /// <summary>The number, or the map's id of a province.</summary>
    public int Number;

    /// <summary>The character itself when it is dead: the world forgets the dead, a letter about them does not.</summary>
    public VeyrandNpc DeadCharacter;

    public static VeyrandSavedReference Of(object value) => value switch
    {
        VeyrandNpc npc => new VeyrandSavedReference { Kind = ReferenceKind.Character, Id = npc.Id, DeadCharacter = npc.IsDead ? npc : null },
        VeyrandKingdom kingdom => new VeyrandSavedReference { Kind = ReferenceKind.Kingdom, Id = kingdom.Id },
        VeyrandProvince province => new VeyrandSavedReference { Kind = ReferenceKind.Province, Number = province.MapProvinceId },
        VeyrandCounty county => new VeyrandSavedReference { Kind = ReferenceKind.County, Id = county.Id },
        VeyrandWar war => new VeyrandSavedReference { Kind = ReferenceKind.War, Id = war.Id },
        VeyrandPlot plot => new VeyrandSavedReference { Kind = ReferenceKind.Plot, Id = plot.InitiatorNpcId },
        VeyrandReligionMetadata religion => new VeyrandSavedReference { Kind = ReferenceKind.Religion, Id = religion.Id },
        int number => new VeyrandSavedReference { Kind = ReferenceKind.Number, Number = number },
        null => new VeyrandSavedReference { Kind = ReferenceKind.Text },
        _ => new VeyrandSavedReference { Kind = ReferenceKind.Text, Id = value.ToString() },
    };

    /// <summary>The living object or the value; null when the world has the object no longer.</summary>
    public object Resolve(VeyrandWorld world) => Kind switch
    {
        ReferenceKind.Character => FindCharacter(Id) ?? DeadCharacter,
        ReferenceKind.Kingdom => world.GetKingdomById(Id),
        ReferenceKind.Province => world.GetProvinceById(Number),
        ReferenceKind.County => world.GetProvinceWithCounty(Id)?.GetCountyById(Id),
        ReferenceKind.War => VeyrandZizedEngine.Instance.GetWarById(Id),
        ReferenceKind.Plot => VeyrandPlotEngine.Instance.GetListAllPlots().Find(plot => plot.InitiatorNpcId == Id),
        ReferenceKind.Religion => VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(Id),
        ReferenceKind.Number => Number,
        _ => Id,
    };

    /// <summary>Most characters live in the registry; some only with the engine that made them.</summary>
    private static VeyrandNpc FindCharacter(string id) =>
        VeyrandCharacterEngine.Instance.GetNpcById(id)
        ?? VeyrandReligionEngine.Instance.ExportReligionData()?.GetReligiousLeaders().Find(leader => leader.Id == id)
        ?? (VeyrandNpc)VeyrandHeroEngine.Instance.GetListHeroes().Find(hero => hero.Id == id)
        ?? (VeyrandTournamentEngine.Instance.GetPlayerKnight() is { } knight && knight.Id == id ? knight : null)
        ?? (VeyrandNpc)VeyrandExpeditionEngine.Instance.GetListExpeditionNpcs()?.Find(captain => captain.Id == id)
        ?? FindCaravanMaster(id);

    private static VeyrandNpc FindCaravanMaster(string id) =>
        VeyrandTradeEngine.Instance.GetTradeCaravanData() is { CurrentCaravanMaster: { } master } && master.Id == id ? master : null;
}
