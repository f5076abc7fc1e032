using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using TriggerEvent = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Characters;

/// <summary>Compares what the player rules before and after a war or a death, and tells him of the greatest thing that he lost or won.</summary>
internal sealed class TurnOfFortune(VeyrandNpc player)
{
    private readonly List<Holding> before = GetHoldings(player);
    private readonly VeyrandNpcJob titleBefore = player?.GetHighestRulingJob();

    // A county more makes nobody king who was one before.
    private string WonRankKey => player.GetHighestRulingJob() is { } title && titleBefore != null
        && (title.Type, title.KingdomId, title.ProvinceId, title.CountyId)
            == (titleBefore.Type, titleBefore.KingdomId, titleBefore.ProvinceId, titleBefore.CountyId)
        ? "titles_still"
        : "titles_now";

    /// <summary>Told at the end of a war, with the one who led the other side.</summary>
    public void TellAfterWar(VeyrandNpc opponent)
    {
        if (player is not { IsDead: false } || opponent == null)
        {
            return;
        }

        var after = GetHoldings(player);
        if (FindGreatestMissing(before, after) is { } lost)
        {
            Tell(lost.Type == JobType.King ? TriggerEvent.CrownLost : TriggerEvent.LandLost, opponent, lost, "titles_still");
        }
        else if (FindGreatestMissing(after, before) is { } won)
        {
            Tell(won.Type == JobType.King ? TriggerEvent.CrownWon : TriggerEvent.LandWon, opponent, won, WonRankKey);
        }
    }

    /// <summary>Told when a death has made the player's character the heir of somebody else. False when it hasn't.</summary>
    public bool TellAfterDeath(VeyrandNpc deceased)
    {
        if (player is not { IsDead: false } || FindGreatestMissing(GetHoldings(player), before) is not { } won)
        {
            return false;
        }

        Tell(TriggerEvent.LandInherited, deceased, won, WonRankKey);
        return true;
    }

    /// <summary>Told when the player's realm has become part of another.</summary>
    public static void TellOfNewRealm(VeyrandNpc player, VeyrandNpc king, VeyrandKingdom former, VeyrandKingdom realm) =>
        VeyrandGameEngine.Instance.TriggerEvent(
            TriggerEvent.RealmJoined,
            new Dictionary<string, object>
            {
                ["target"] = king,
                ["{LAND}"] = former.Name,
                ["TKINGDOM"] = realm,
                ["{RANK}"] = DescribeRank(player, "titles_still"),
            },
            0);

    /// <summary>Told when a lord has given the player land.</summary>
    public static void TellOfGift(VeyrandNpc player, VeyrandNpc giver, VeyrandNpcJob title) => VeyrandGameEngine.Instance.TriggerEvent(
        TriggerEvent.LandGiven,
        new Dictionary<string, object>
        {
            ["target"] = giver,
            ["{LAND}"] = title.GetLandName(VeyrandGameEngine.Instance.World, false),
            ["{RANK}"] = DescribeRank(player, player.GetHighestRulingJob() == title ? "titles_now" : "titles_still"),
        },
        0);

    /// <summary>A sentence with the rank that the character has now, or with none.</summary>
    public static string DescribeRank(VeyrandNpc npc, string key) => npc.GetHighestRulingJob() is { Type: > JobType.Courtisan } title
        ? TranslationService.Instance.GetString(key, title.GetLabel(npc, VeyrandGameEngine.Instance.World, false).Bold())
        : TranslationService.Instance.GetString("titles_no_land");

    /// <summary>
    /// A sentence with the lands of an inheritance that the heir did not get or keep; empty when all are his.
    /// Who has got the crown is told after the election.
    /// </summary>
    public static string DescribeLandOfOthers(VeyrandNpc heir, List<VeyrandNpcJob> inheritance)
    {
        var own = heir.GetListRulingJobs().ConvertAll(title => (title.Type, title.ProvinceId, title.CountyId));
        var lands = inheritance
            .Where(title => title.Type is JobType.Duke or JobType.Count && !own.Contains((title.Type, title.ProvinceId, title.CountyId)))
            .OrderByDescending(title => title.Type)
            .Select(title => title.GetLandName(VeyrandGameEngine.Instance.World, false))
            .Distinct()
            .ToList();
        return lands.Count == 0 ? "" : TranslationService.Instance.GetString("titles_shared_out", string.Join(", ", lands));
    }

    private void Tell(TriggerEvent type, VeyrandNpc other, Holding holding, string rankKey) => VeyrandGameEngine.Instance.TriggerEvent(
        type,
        new Dictionary<string, object> { ["target"] = other, ["{LAND}"] = holding.Name, ["{RANK}"] = DescribeRank(player, rankKey) },
        0);

    private static Holding FindGreatestMissing(List<Holding> held, List<Holding> others) =>
        held.Where(holding => !others.Exists(other => (other.Type, other.Place) == (holding.Type, holding.Place))).MaxBy(holding => holding.Type);

    /// <summary>The character's own lands and, for a king, the provinces of his realm.</summary>
    private static List<Holding> GetHoldings(VeyrandNpc npc)
    {
        var world = VeyrandGameEngine.Instance.World;
        var holdings = new List<Holding>();
        foreach (var title in npc?.GetListRulingJobs() ?? [])
        {
            switch (title.Type)
            {
                case JobType.King when world.GetKingdomById(title.KingdomId) is { } kingdom:
                    holdings.Add(new Holding(JobType.King, kingdom.Id, kingdom.Name));
                    holdings.AddRange(world.GetProvincesInKingdom(kingdom).Select(Describe));
                    break;
                case JobType.Duke when world.GetProvinceById(title.ProvinceId) is { } province:
                    holdings.Add(Describe(province));
                    break;
                case JobType.Count when world.GetCountyById(title.ProvinceId, title.CountyId) is { } county:
                    holdings.Add(new Holding(JobType.Count, county.Id, county.Name));
                    break;
            }
        }

        return holdings;
    }

    private static Holding Describe(VeyrandProvince province) => new(JobType.Duke, $"{province.MapProvinceId}", province.Name);

    private sealed record Holding(JobType Type, string Place, string Name);
}
