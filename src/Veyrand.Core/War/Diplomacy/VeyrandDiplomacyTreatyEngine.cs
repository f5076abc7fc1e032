using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <summary>How treaties are made, paid, judged and ended.</summary>
public static partial class VeyrandDiplomacyTreatyEngine
{
    public const int DEFAULT_TREATY_DURATION = 3;
    public const int PAYMENT_DAY_OF_YEAR = 363;
    public const int DAYS_BETWEEN_SETTLEMENTS = 14;

    /// <summary>A treaty bears the name of the town where it was signed.</summary>
    public static VeyrandTreaty CreateBaseTreaty(VeyrandWorld world, VeyrandKingdom firstKingdom, VeyrandKingdom secondKingdom, int durationInYears)
    {
        var isSignedAtFirst = RandomExtension.GetRandomBool();
        var county = DrawCounty(world, isSignedAtFirst ? firstKingdom : secondKingdom) ?? DrawCounty(world, isSignedAtFirst ? secondKingdom : firstKingdom);
        var place = county?.GetName(false) ?? firstKingdom.Name;
        var name = TranslationService.Instance.GetString("diplomatic_treaty_name_formatter", place);
        return new VeyrandTreaty(name, firstKingdom.Id, secondKingdom.Id, world.CurrenDayIndex, durationInYears);
    }

    public static void AddNewTreaty(VeyrandDiplomacyData diplomacyData, VeyrandTreaty treaty, VeyrandKingdom firstKingdom, VeyrandKingdom secondKingdom)
    {
        diplomacyData.AddNewTreaty(treaty);
        if (!treaty.IsPeaceTreaty())
        {
            ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.DiplomaticTreatyCreated, null, null, text => text
                .ReplaceName("{TKINGDOM}", firstKingdom.Name)
                .ReplaceName("{KINGDOM2}", secondKingdom.Name)
                .ReplaceName("{TREATY}", treaty.Name));
        }
    }

    public static void EasyCreateTreatyBetweenKingdoms(
        VeyrandWorld world,
        VeyrandDiplomacyData diplomacyData,
        VeyrandKingdom firstKingdom,
        VeyrandKingdom secondKingdom,
        VeyrandTreaty.VeyrandTreatyClause.ClauseType type,
        int durationInYears)
    {
        var treaty = CreateBaseTreaty(world, firstKingdom, secondKingdom, durationInYears);
        treaty.AddClause(new VeyrandTreaty.VeyrandTreatyClause(type, firstKingdom.Id));
        AddNewTreaty(diplomacyData, treaty, firstKingdom, secondKingdom);
    }

    public static VeyrandTreaty CreateTreatyBetweenKingdoms(
        VeyrandWorld world,
        VeyrandDiplomacyData diplomacyData,
        VeyrandKingdom firstKingdom,
        VeyrandKingdom secondKingdom,
        List<VeyrandTreaty.VeyrandTreatyClause> listClauses,
        int durationInYears)
    {
        var treaty = CreateBaseTreaty(world, firstKingdom, secondKingdom, durationInYears);
        foreach (var clause in listClauses)
        {
            treaty.AddClause(clause);
            if (clause.Type == VeyrandTreaty.VeyrandTreatyClause.ClauseType.PayGoldToOtherKingdom)
            {
                Pay(treaty, clause, "treaty_creation");
            }
        }

        AddNewTreaty(diplomacyData, treaty, firstKingdom, secondKingdom);
        return treaty;
    }

    /// <summary>Treaties that have run out, or whose kingdom is gone, are settled and put away.</summary>
    public static void ManageTreaties(VeyrandDiplomacyData diplomacyData, VeyrandWorld world, VeyrandNpc playerNpc)
    {
        var isPlayerKing = playerNpc?.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King;
        foreach (var treaty in diplomacyData.GetListExpiredTreaties(world))
        {
            if (AreKingdomsAlive(world, treaty))
            {
                foreach (var lumpSum in treaty.GetClauses(VeyrandTreaty.VeyrandTreatyClause.ClauseType.LumpSumGoldAtEndOfTreaty))
                {
                    Pay(treaty, lumpSum, "treaty_end");
                }

                if (treaty.PaymentsRemaining > 0 && treaty.InvolvesAnnualPayment())
                {
                    DoTreatyAnnualPayment(world, treaty, playerNpc);
                }
            }

            if (isPlayerKing && treaty.InvolvesKingdom(playerNpc.CurrentKingdomId))
            {
                TriggerTreatyEvent(world, treaty, playerNpc, VeyrandTriggerEvent.TriggerEvent.TreatyExpired, 0);
            }

            diplomacyData.RemoveTreaty(treaty);
        }
    }

    public static void HandleTreatyPayments(VeyrandDiplomacyData diplomacyData, VeyrandWorld world, VeyrandNpc playerNpc)
    {
        foreach (var treaty in diplomacyData.GetListTreaties())
        {
            if (treaty.InvolvesAnnualPayment() && !treaty.IsExpired(world.CurrenDayIndex))
            {
                DoTreatyAnnualPayment(world, treaty, playerNpc);
            }
        }
    }

    /// <summary>When the yearly payments of this treaty are due next; null when the last one has been made.</summary>
    public static int? GetNextPaymentDay(VeyrandWorld world, VeyrandTreaty treaty)
    {
        var day = world.CurrenDayIndex + 1;
        while (world.GetDayOfYear(day) != PAYMENT_DAY_OF_YEAR)
        {
            day++;
        }

        return !treaty.IsExpired(day) ? day : treaty.PaymentsRemaining > 0 ? GetSettlementDay(treaty) : null;
    }

    /// <summary>When what a treaty has left open is paid: the kings' clerks look into the chest of treaties every other week.</summary>
    public static int GetSettlementDay(VeyrandTreaty treaty) =>
        (treaty.EndWorldDay + DAYS_BETWEEN_SETTLEMENTS - 1) / DAYS_BETWEEN_SETTLEMENTS * DAYS_BETWEEN_SETTLEMENTS;

    /// <summary>Each side pays what it has promised for the year.</summary>
    public static void DoTreatyAnnualPayment(VeyrandWorld world, VeyrandTreaty treaty, VeyrandNpc playerNpc)
    {
        treaty.OnPaymentDone();
        foreach (var clause in treaty.GetClauses(VeyrandTreaty.VeyrandTreatyClause.ClauseType.AnnualPaymentToOtherKingdom))
        {
            var (payer, receiver, gold) = Pay(treaty, clause, "treaty");
            if (payer == null || receiver == null)
            {
                continue;
            }

            if (payer.IsPlayer || receiver.IsPlayer)
            {
                TriggerTreatyEvent(
                    world,
                    treaty,
                    playerNpc,
                    payer.IsPlayer ? VeyrandTriggerEvent.TriggerEvent.TreatyGoldPaid : VeyrandTriggerEvent.TriggerEvent.TreatyGoldReceived,
                    gold);
            }

            Logger.Log(
                $"Treaty {treaty.Name} annual payment done: {payer.GetCompleteName()} paid {gold} of {clause.GoldAmount} to {receiver.GetCompleteName()}.");
        }
    }

    public static void TriggerTreatyEvent(VeyrandWorld world, VeyrandTreaty treaty, VeyrandNpc playerNpc, VeyrandTriggerEvent.TriggerEvent eventType, int gold)
    {
        if (!AreKingdomsAlive(world, treaty))
        {
            return;
        }

        // The player is told with whom he had the treaty, whichever of the two proposed it.
        var otherKingdom = world.GetKingdomById(treaty.GetOtherKingdomId(playerNpc.CurrentKingdomId));
        VeyrandGameEngine.Instance.TriggerEvent(
            treaty.IsPeaceTreaty() ? VeyrandTriggerEvent.TriggerEvent.TruceExpired : eventType,
            new Dictionary<string, object>
            {
                ["{TREATY}"] = treaty.Name,
                ["gold"] = gold,
                ["{KINGDOM2}"] = otherKingdom,
                ["TKINGDOM"] = otherKingdom,
            },
            0);
    }

    /// <summary>Nothing is paid while one of the thrones is empty.</summary>
    private static (VeyrandNpc Payer, VeyrandNpc Receiver, int Gold) Pay(VeyrandTreaty treaty, VeyrandTreaty.VeyrandTreatyClause clause, string reason)
    {
        var payer = VeyrandCharacterEngine.Instance.GetKingdomKing(clause.KingdomId);
        var receiver = VeyrandCharacterEngine.Instance.GetKingdomKing(treaty.GetOtherKingdomId(clause.KingdomId));
        return (payer, receiver, payer == null || receiver == null ? 0 : payer.PayGold(receiver, clause.GoldAmount, reason));
    }

    /// <summary>Any county, though "the treaty of Soissons with Soissons" is signed elsewhere when that can be.</summary>
    private static VeyrandCounty DrawCounty(VeyrandWorld world, VeyrandKingdom kingdom)
    {
        var counties = world.GetProvincesInKingdom(kingdom).Sample()?.ListCounties;
        var unlikeRealm = counties?.FindAll(county => !kingdom.Name.Contains(county.GetName(false), StringComparison.Ordinal));
        return unlikeRealm?.Count > 0 ? unlikeRealm.Sample() : counties?.Sample();
    }

    private static bool AreKingdomsAlive(VeyrandWorld world, VeyrandTreaty treaty) =>
        world.GetKingdomById(treaty.FirstKingdomId) is { IsKingdomDead: false } && world.GetKingdomById(treaty.SecondKingdomId) is { IsKingdomDead: false };
}
