using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using EventCase = Veyrand.Core.Simulation.VeyrandTriggerEvent.EventCase;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using TriggerEvent = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Characters;

/// <summary>Compares the player's home and lands before and after a war or a death, and tells him of the greatest thing that he lost or won.</summary>
internal sealed class TurnOfFortune(VeyrandNpc player)
{
    private readonly List<Holding> before = GetHoldings(player);
    private readonly (JobType Type, string Place)? rankBefore = GetRank(player);
    private readonly string homeBefore = player?.CurrentKingdomId;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static VeyrandWorld World => VeyrandGameEngine.Instance.World;

    // A county more makes nobody king who was one before.
    private string RankKey => GetRank(player) == rankBefore ? "titles_still" : "titles_now";

    /// <summary>Told at the end of a war, whether the player was in it or not.</summary>
    public void TellAfterWar(VeyrandWar war)
    {
        if (player is not { IsDead: false } || FindOpponent(war) is not { } opponent)
        {
            return;
        }

        var after = GetHoldings(player);
        var (lost, won) = (FindGreatestMissing(before, after), FindGreatestMissing(after, before));
        var hasMoved = player.CurrentKingdomId != homeBefore;
        if (won is { Type: JobType.King })
        {
            Tell(TriggerEvent.CrownWon, opponent, won, RankKey, hasMoved ? EventCase.NewRealm : EventCase.None);
        }
        else if (hasMoved)
        {
            TellOfNewRealm(player, homeBefore, RankKey, EventCase.NewRealm);
        }

        if (lost is { Type: JobType.King })
        {
            Tell(TriggerEvent.CrownLost, opponent, lost, "titles_still", lost.Crown.IsKingdomDead ? EventCase.RealmFallen : EventCase.None);
        }
        else if (lost != null)
        {
            // A helper may lose his land to the very lord for whom he fought.
            Tell(TriggerEvent.LandLost, lost.FindRuler() ?? opponent, lost, "titles_still");
        }
        else if (won is { Type: < JobType.King })
        {
            Tell(TriggerEvent.LandWon, opponent, won, RankKey, won.IsOwn ? EventCase.None : EventCase.WonByVassal);
        }
    }

    /// <summary>Told when a death has made the player's character the heir of somebody else. False when it hasn't.</summary>
    /// <param name="isElection">Whether the lords have given the crown away: they tell of it themselves.</param>
    public bool TellAfterDeath(VeyrandNpc deceased, bool isElection)
    {
        if (player is not { IsDead: false })
        {
            return false;
        }

        var after = GetHoldings(player).FindAll(holding => !isElection || (holding.IsOwn && holding.Type != JobType.King));
        if (FindGreatestMissing(after, before) is not { } won)
        {
            return false;
        }

        Tell(TriggerEvent.LandInherited, deceased, won, RankKey);
        return true;
    }

    /// <summary>Told when the player's realm has become part of another.</summary>
    public static void TellOfMerger(VeyrandNpc player, VeyrandKingdom former) => TellOfNewRealm(player, former.Id, "titles_still", EventCase.None);

    /// <summary>Told at the end of a day on which others have taken the player to another kingdom, or his own has fallen.</summary>
    public static void TellOfMove(VeyrandNpc player, string formerHomeId)
    {
        if (player is { IsDead: false } && player.CurrentKingdomId != formerHomeId)
        {
            var hasFallen = World.GetKingdomById(formerHomeId) is { IsKingdomDead: true };
            TellOfNewRealm(player, formerHomeId, "titles_now", hasFallen ? EventCase.RealmFallen : EventCase.Moved);
        }
    }

    /// <summary>Told when a lord has given the player land.</summary>
    public static void TellOfGift(VeyrandNpc player, VeyrandNpc giver, VeyrandNpcJob title) => VeyrandGameEngine.Instance.TriggerEvent(
        TriggerEvent.LandGiven,
        new Dictionary<string, object>
        {
            ["target"] = giver,
            ["{LAND}"] = title.GetLandName(World, false),
            ["{RANK}"] = DescribeRank(player, player.GetHighestRulingJob() == title ? "titles_now" : "titles_still"),
        },
        0);

    /// <summary>A sentence with the rank that the character has now, or with none.</summary>
    public static string DescribeRank(VeyrandNpc npc, string key) => FindTitle(npc) is { } title
        ? TranslationService.Instance.GetString(key, title.GetLabel(npc, World, false).Bold())
        : TranslationService.Instance.GetString("titles_no_land");

    /// <summary>
    /// A sentence with the lands of an inheritance that the heir did not get or keep; empty when all are his.
    /// Who has got the crown is told after the election.
    /// </summary>
    public static string DescribeLandOfOthers(VeyrandNpc heir, List<VeyrandNpcJob> inheritance)
    {
        var lands = ListLands(heir, inheritance, isOwn: false);
        return lands == "" ? "" : TranslationService.Instance.GetString("titles_shared_out", lands);
    }

    /// <summary>A sentence with the lands that somebody adds to his own by an inheritance; empty when there are none.</summary>
    public static string DescribeNewLand(VeyrandNpc heir, List<VeyrandNpcJob> inheritance)
    {
        var lands = ListLands(heir, inheritance, isOwn: true);
        return lands == "" ? "" : TranslationService.Instance.GetString("titles_inherited", lands);
    }

    private static string ListLands(VeyrandNpc heir, List<VeyrandNpcJob> inheritance, bool isOwn)
    {
        var own = heir.GetListRulingJobs().ConvertAll(title => (title.Type, title.ProvinceId, title.CountyId));
        return string.Join(", ", inheritance
            .Where(title => title.Type is JobType.Duke or JobType.Count && own.Contains((title.Type, title.ProvinceId, title.CountyId)) == isOwn)
            .OrderByDescending(title => title.Type)
            .Select(title => title.GetLandName(World, false))
            .Distinct());
    }

    private static void TellOfNewRealm(VeyrandNpc player, string formerHomeId, string rankKey, EventCase words)
    {
        if (Characters.GetKingdomKing(player.CurrentKingdomId) is { } king)
        {
            VeyrandGameEngine.Instance.TriggerEvent(
                TriggerEvent.RealmJoined,
                new Dictionary<string, object>
                {
                    ["target"] = king,
                    ["{LAND}"] = World.GetKingdomById(formerHomeId).Name,
                    ["TKINGDOM"] = World.GetKingdomById(player.CurrentKingdomId),
                    ["{RANK}"] = DescribeRank(player, rankKey),
                    [VeyrandTriggerEvent.CONST_KEY_CASE] = words,
                },
                0);
        }
    }

    private void Tell(TriggerEvent type, VeyrandNpc other, Holding holding, string rankKey, EventCase words = EventCase.None) =>
        VeyrandGameEngine.Instance.TriggerEvent(
            type,
            new Dictionary<string, object>
            {
                ["target"] = other,
                ["{LAND}"] = holding.Name,
                ["TKINGDOM"] = holding.Crown,
                ["{RANK}"] = DescribeRank(player, rankKey),
                ["{DEATH}"] = type == TriggerEvent.LandInherited ? other.DescribeDeathTo(player, other.GetDisplayName(true)) : "",
                [VeyrandTriggerEvent.CONST_KEY_CASE] = words,
            },
            0);

    /// <summary>Who led the other side; for a player who stayed at home, the side against his realm.</summary>
    private VeyrandNpc FindOpponent(VeyrandWar war)
    {
        var isOnOffense = war.IsNpcInWar(player) ? war.IsNpcOnOffense(player) : homeBefore == war.OffenseKingdomId;
        return Characters.GetNpcById(isOnOffense ? war.OriginTargetId : war.OriginAttackerId);
    }

    /// <summary>What the character rules, else the rank of a spouse. The crown of a fallen realm is none.</summary>
    private static VeyrandNpcJob FindTitle(VeyrandNpc npc) => npc?.GetListJobs()
        .Where(title => title.Type > JobType.Courtisan
            && (title.IsRuling || title.CanUseTitle)
            && !(title.Type == JobType.King && World.GetKingdomById(title.KingdomId) is not { IsKingdomDead: false }))
        .MaxBy(title => (title.IsRuling, title.Type));

    private static (JobType Type, string Place)? GetRank(VeyrandNpc npc) => FindTitle(npc) switch
    {
        null => null,
        { Type: JobType.King } crown => (JobType.King, crown.KingdomId),
        { Type: JobType.Duke } duchy => (JobType.Duke, $"{duchy.ProvinceId}"),
        var county => (county.Type, county.CountyId),
    };

    private static Holding FindGreatestMissing(List<Holding> held, List<Holding> others) => held
        .Where(holding => !others.Exists(other => (other.Type, other.Place, other.IsOwn) == (holding.Type, holding.Place, holding.IsOwn)))
        .MaxBy(holding => (holding.Type, holding.IsOwn));

    /// <summary>The character's own lands and, for a king, the provinces of his realm.</summary>
    private static List<Holding> GetHoldings(VeyrandNpc npc)
    {
        var world = World;
        var holdings = new List<Holding>();
        foreach (var title in npc?.GetListRulingJobs() ?? [])
        {
            switch (title.Type)
            {
                case JobType.King when world.GetKingdomById(title.KingdomId) is { IsKingdomDead: false } kingdom:
                    holdings.Add(new Holding(JobType.King, kingdom.Id, kingdom.Name, IsOwn: true, () => Characters.GetKingdomKing(kingdom.Id), kingdom));
                    holdings.AddRange(world.GetProvincesInKingdom(kingdom).Select(province => Describe(province, isOwn: false)));
                    break;
                case JobType.Duke when world.GetProvinceById(title.ProvinceId) is { } province:
                    holdings.Add(Describe(province, isOwn: true));
                    break;
                case JobType.Count when world.GetCountyById(title.ProvinceId, title.CountyId) is { } county:
                    holdings.Add(new Holding(JobType.Count, county.Id, county.Name, IsOwn: true, () => Characters.GetCountyRulers(county).FirstOrDefault()));
                    break;
            }
        }

        return holdings;
    }

    private static Holding Describe(VeyrandProvince province, bool isOwn) =>
        new(JobType.Duke, $"{province.MapProvinceId}", province.Name, isOwn, () => Characters.GetProvinceRuler(province.MapProvinceId));

    private sealed record Holding(JobType Type, string Place, string Name, bool IsOwn, Func<VeyrandNpc> FindRuler, VeyrandKingdom Crown = null);
}
