using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Tests.Support;

/// <summary>Two neighbouring kingdoms of two provinces with two counties each, every title held by somebody.</summary>
public sealed class SmallRealm : IDisposable
{
    private readonly TestGame game = TestGame.WithoutWorld();

    public SmallRealm()
    {
        GamePlatform.Map = null;
        VeyrandGameEngine.Instance.Init();
        RandomExtension.Seed(7);
        World = new VeyrandWorld();
        VeyrandGameEngine.Instance.World = World;
        North = AddKingdom("North", 1);
        South = AddKingdom("South", 11);
        foreach (var kingdom in World.ListKingdoms)
        {
            kingdom.UpdateKingdomSize(2);
        }

        Characters.ComputeCacheKingdomIdAndNpcs(World);
    }

    public VeyrandWorld World { get; }

    public VeyrandKingdom North { get; }

    public VeyrandKingdom South { get; }

    public static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    public static VeyrandZizedEngine Wars => VeyrandZizedEngine.Instance;

    /// <summary>The events that have been shown or wait to be.</summary>
    public IEnumerable<VeyrandTriggerEvent.TriggerEvent> Raised =>
        game.Platform.Ui.ShownEvents.Select(shown => shown.Trigger).Concat(game.Driver.GetListSavedEvents().Select(waiting => waiting.EventType));

    public IReadOnlyList<string> Toasts => game.Platform.Ui.Toasts;

    public static int GetOpinion(VeyrandNpc one, VeyrandNpc other) => Characters.GetRelationshipBetweenNpcs(one, other, true).RelationshipLevel;

    public static void SetOpinion(VeyrandNpc one, VeyrandNpc other, int level) =>
        Characters.GetRelationshipBetweenNpcs(one, other, true).RelationshipLevel = level;

    public static VeyrandWar StartWar(VeyrandNpc attacker, VeyrandNpc target) =>
        Wars.StartWarBetweenNpcs(attacker, target, target.GetHighestJob(), null, null, VeyrandWar.WarType.Conquest);

    /// <summary>The gold that the one event of this kind names.</summary>
    public int GetGoldOf(VeyrandTriggerEvent.TriggerEvent trigger) => GetEvent(trigger).GetGoldFromParameters();

    /// <summary>The one event of this kind; one that still waits comes without its texts.</summary>
    public VeyrandTriggerEvent GetEvent(VeyrandTriggerEvent.TriggerEvent trigger)
    {
        if (game.Platform.Ui.ShownEvents.Find(shown => shown.Trigger == trigger) is { } told)
        {
            return told;
        }

        var saved = game.Driver.GetListSavedEvents().Single(waiting => waiting.EventType == trigger);
        var letter = new VeyrandTriggerEvent { Trigger = trigger };
        letter.SetParameters(VeyrandTriggerEvent.ReattachParametersAfterSerialization(World, saved.EventParameters), null);
        return letter;
    }

    /// <summary>What the one event of this kind says, or will say, in the place of a token.</summary>
    public string GetWordsOf(VeyrandTriggerEvent.TriggerEvent trigger, string token) =>
        game.Platform.Ui.ShownEvents.Find(shown => shown.Trigger == trigger)?.GetText()
        ?? game.Driver.GetListSavedEvents().Single(waiting => waiting.EventType == trigger).EventParameters[token].Id;

    /// <summary>Makes the king of the north the player.</summary>
    public VeyrandNpc PlayKing()
    {
        var king = KingOf(North);
        king.IsPlayer = true;
        return king;
    }

    public VeyrandNpc AddCourtier(VeyrandNpc lord)
    {
        var courtier = AddCharacter(World.GetKingdomById(lord.CurrentKingdomId), "Courtier", lord.Id);
        courtier.AddCourtisanJob();
        return courtier;
    }

    public VeyrandNpc AddSon(VeyrandNpc father)
    {
        var son = AddCourtier(father);
        son.FatherId = father.Id;
        father.ListChildrenIds.Add(son.Id);
        father.ChildrenCount++;
        return son;
    }

    public VeyrandNpc KingOf(VeyrandKingdom kingdom) => Characters.GetKingdomKing(kingdom.Id);

    /// <summary>The duke of the kingdom's second province; the king rules the first himself.</summary>
    public VeyrandNpc DukeOf(VeyrandKingdom kingdom) =>
        Characters.GetProvinceRuler(World.GetProvincesInKingdom(kingdom).Max(province => province.MapProvinceId));

    /// <summary>The count of the second county of the second province.</summary>
    public VeyrandNpc CountOf(VeyrandKingdom kingdom)
    {
        var province = World.GetProvincesInKingdom(kingdom).MaxBy(province => province.MapProvinceId);
        return Characters.GetCountyRuler(kingdom.Id, province.ListCounties[1], true, true);
    }

    public VeyrandNpc AddCharacter(VeyrandKingdom kingdom, string name, string rulerId, params VeyrandNpcJob[] titles)
    {
        var npc = new VeyrandNpc
        {
            FirstName = name,
            Name = name,
            Gender = 1,
            Age = 30,
            Health = 100,
            Gold = 0,
            CurrentKingdomId = kingdom.Id,
            BirthKingdomId = kingdom.Id,
            AggressivenessFactor = 50,
        };
        Characters.AddNewNpc(npc);
        npc.SetNewRuler(rulerId);
        foreach (var title in titles)
        {
            npc.StartJob(title);
        }

        return npc;
    }

    public void Dispose() => game.Dispose();

    private VeyrandKingdom AddKingdom(string name, int firstProvinceId)
    {
        var kingdom = new VeyrandKingdom { Name = name, MapCountryId = firstProvinceId };
        World.AddKingdom(kingdom);
        var king = AddCharacter(kingdom, $"King of {name}", null, Title(VeyrandNpcJob.JobType.King, kingdom, null, null));
        for (var i = 0; i < 2; i++)
        {
            var province = new VeyrandProvince { MapProvinceId = firstProvinceId + i, Name = $"{name} {i}", Size = 2, AttachedKingdomId = kingdom.Id };
            AddCounty(province, "Town");
            AddCounty(province, "Village");
            World.AddProvince(province);
            var duke = king;
            if (i == 0)
            {
                king.StartJob(Title(VeyrandNpcJob.JobType.Duke, kingdom, province, null));
            }
            else
            {
                duke = AddCharacter(kingdom, $"Duke of {province.Name}", king.Id, Title(VeyrandNpcJob.JobType.Duke, kingdom, province, null));
            }

            duke.StartJob(Title(VeyrandNpcJob.JobType.Count, kingdom, province, province.ListCounties[0]));
            AddCharacter(kingdom, $"Count in {province.Name}", duke.Id, Title(VeyrandNpcJob.JobType.Count, kingdom, province, province.ListCounties[1]));
        }

        return kingdom;
    }

    private static void AddCounty(VeyrandProvince province, string name)
    {
        var county = new VeyrandCounty { Population = 10, PopulationOpinion = 80, ArmyCapacityPercentage = 1f };
        county.InitName($"{province.Name} {name}");
        province.AddCounty(county);
    }

    private static VeyrandNpcJob Title(VeyrandNpcJob.JobType type, VeyrandKingdom kingdom, VeyrandProvince province, VeyrandCounty county) => new()
    {
        Type = type,
        KingdomId = kingdom.Id,
        ProvinceId = province?.MapProvinceId ?? -1,
        CountyId = county?.Id,
        IsRuling = true,
    };
}
