namespace Veyrand.Core;

/// <summary>How treaties are made, paid, judged and ended.</summary>
public static partial class VeyrandDiplomacyTreatyEngine
{
    public const int DEFAULT_TREATY_DURATION = 3;

    [OpenBody]
    public static VeyrandTreaty CreateBaseTreaty(VeyrandWorld world, VeyrandKingdom firstKingdom, VeyrandKingdom secondKingdom, int durationInYears) => throw new NotImplementedException();

    [OpenBody]
    public static void AddNewTreaty(VeyrandDiplomacyData diplomacyData, VeyrandTreaty treaty, VeyrandKingdom firstKingdom, VeyrandKingdom secondKingdom) => throw new NotImplementedException();

    public static void EasyCreateTreatyBetweenKingdoms(VeyrandWorld world, VeyrandDiplomacyData diplomacyData, VeyrandKingdom firstKingdom, VeyrandKingdom secondKingdom, VeyrandTreaty.VeyrandTreatyClause.ClauseType type, int durationInYears)
    {
        var treaty = CreateBaseTreaty(world, firstKingdom, secondKingdom, durationInYears);
        treaty.AddClause(new VeyrandTreaty.VeyrandTreatyClause(type, firstKingdom.Id));
        AddNewTreaty(diplomacyData, treaty, firstKingdom, secondKingdom);
    }

    [OpenBody]
    public static VeyrandTreaty CreateTreatyBetweenKingdoms(VeyrandWorld world, VeyrandDiplomacyData diplomacyData, VeyrandKingdom firstKingdom, VeyrandKingdom secondKingdom, List<VeyrandTreaty.VeyrandTreatyClause> listClauses, int durationInYears) =>
        throw new NotImplementedException();

    [OpenBody]
    public static void ManageTreaties(VeyrandDiplomacyData diplomacyData, VeyrandWorld world, VeyrandNpc playerNpc)
    {
    }

    [OpenBody]
    public static void HandleTreatyPayments(VeyrandDiplomacyData diplomacyData, VeyrandWorld world, VeyrandNpc playerNpc)
    {
    }

    [OpenBody]
    public static void DoTreatyAnnualPayment(VeyrandWorld world, VeyrandTreaty treaty, VeyrandNpc playerNpc) => throw new NotImplementedException();

    [OpenBody]
    public static void TriggerTreatyEvent(VeyrandWorld world, VeyrandTreaty treaty, VeyrandNpc playerNpc, VeyrandTriggerEvent.TriggerEvent eventType, int gold) => throw new NotImplementedException();

    [OpenBody]
    public static Pair<int, string> GetTreatyScore(IStringProvider stringProvider, List<VeyrandTreaty.VeyrandTreatyClause> listClauses, VeyrandKingdom proposingKingdom, VeyrandKingdom secondKingdom, string playerKingdomId, int duration, VeyrandNpc ambassadorNpc) =>
        throw new NotImplementedException();
}
