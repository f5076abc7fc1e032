using Veyrand.Core.Characters;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using StarterType = Veyrand.Core.Goals.ChallengeModel.StarterChallengeType;

namespace Veyrand.Core.Goals;

/// <summary>Where in the world the lesson at hand can be done, so that a newcomer is never sent where he would be refused.</summary>
public static class Lessons
{
    private const string WarTutorialProvince = "Swabia";

    /// <summary>The lesson at hand, also when it is done and not yet left; null outside the tutorial.</summary>
    public static Challenge Current => VeyrandGameEngine.Instance.GetSaveSettings().IsTutorialInProgress
        ? ChallengesEngine.GetInstance().ListChallenges.Find(challenge => challenge.IsStarter)
        : null;

    /// <summary>The lesson at hand asks for a claim, or for the war over it.</summary>
    public static bool IsAboutWar => Current is { State: Challenge.ChallengeState.IN_PROGRESS, StarterType: StarterType.CASUS_BELLI or StarterType.WAR };

    /// <summary>The player's claim that has come furthest; null without one.</summary>
    public static CasusBelli Claim => Player?.ListCasusBelli.Where(claim => !claim.IsCanceled).MaxBy(claim => claim.ProgressAsPercentage);

    /// <summary>Nothing is to be done but to let time pass.</summary>
    public static bool IsWaitingForClaim => IsAboutWar && Claim is { IsFinished: false };

    /// <summary>The price of the claim that the lesson asks for, while the player can't pay it; else 0.</summary>
    public static int UnaffordablePrice => IsAboutWar && Claim == null && FindFoe() is { } foe
        && VeyrandZizedCasusBelliHelper.GetCostOfCasiusBelli(Player, foe) is var price && price > Player.Gold ? price : 0;

    public static bool AreScholarsIdle => World.GetKingdomById(Player.CurrentKingdomId)?.GetTechnologies().ListResearches.Count == 0;

    private static VeyrandWorld World => VeyrandGameEngine.Instance.World;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    /// <summary>The province to click next; null when the lesson doesn't begin on the map.</summary>
    public static VeyrandProvince FindProvince()
    {
        if (Player == null)
        {
            return null;
        }

        var own = World.GetProvincesInKingdom(Player.CurrentKingdomId);
        if (!IsAboutWar)
        {
            // The capital is open from the beginning: another one shows that a click changes something.
            return own.OrderBy(province => province.HasCapital()).FirstOrDefault(LeadsThrough);
        }

        if (Claim is { } claim)
        {
            return World.GetProvinceById(claim.ProvinceId);
        }

        return own.SelectMany(province => GamePlatform.Map.GetProvinceById(province.MapProvinceId)?.Neighbours ?? [])
            .Select(place => World.GetProvinceById(place.UniqueId))
            .Prepend(World.GetProvinceByName(WarTutorialProvince))
            .FirstOrDefault(LeadsThrough);
    }

    /// <summary>Whom the lessons of claim and war are aimed at.</summary>
    public static VeyrandNpc FindFoe() =>
        Claim is { } claim && VeyrandCharacterEngine.Instance.GetNpcById(claim.NpcTargetId) is { IsDead: false } target &&
            target.GetJobFromCasusBelli(claim) != null
            ? target
            : GetLord(FindProvince());

    /// <summary>Whether the lesson at hand can be done in this province, or with its lord.</summary>
    public static bool LeadsThrough(VeyrandProvince province)
    {
        if (province == null || Player is not { } player)
        {
            return false;
        }

        var isOwn = province.AttachedKingdomId == player.CurrentKingdomId;
        return Current?.StarterType switch
        {
            StarterType.OPEN_PROVINCE or StarterType.BUILDING => isOwn,
            StarterType.IMPROVE_OPINION => isOwn && GetLord(province) is { IsPlayer: false } lord && lord.GetOpinionGain(player) > 0,
            StarterType.CASUS_BELLI or StarterType.WAR when Claim is { } claim =>
                claim.IsFinished && claim.ProvinceId == province.MapProvinceId && GetLord(province) == FindFoe(),
            StarterType.CASUS_BELLI or StarterType.WAR => !isOwn && CanBeClaimed(province, player),
            _ => false,
        };
    }

    /// <summary>Whether a claim on this character's land would be allowed and is what the lesson still lacks.</summary>
    public static bool WantsClaimOn(VeyrandNpc npc) => Claim == null
        && npc.GetHighestRulingJobOutsideOfKing() is { Type: VeyrandNpcJob.JobType.Duke } title
        && LeadsThrough(World.GetProvinceById(title.ProvinceId));

    private static VeyrandNpc GetLord(VeyrandProvince province) =>
        province == null ? null : VeyrandCharacterEngine.Instance.GetProvinceRuler(province.MapProvinceId);

    // A capital falls last.
    private static bool CanBeClaimed(VeyrandProvince province, VeyrandNpc player) =>
        GetLord(province)?.GetHighestRulingJobOutsideOfKing()?.ProvinceId == province.MapProvinceId
        && !(province.HasCapital() && World.GetKingdomById(province.AttachedKingdomId)?.ComputedProvincesCount > 1)
        && VeyrandDiplomazuRevoru.Instance.GetTruceBetweenKingdoms(player.CurrentKingdomId, province.AttachedKingdomId) == null;
}
