using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <summary>The diplomacy of the realm: alliances, treaties, the ambassador and the yearly politics of the kingdoms.</summary>
public partial class VeyrandDiplomazuRevoru : VeyrandBaseEngine, IVeyrandEngine
{
    public const int MAX_TRADE_AGREEMENTS = 2;
    public const int TRUCE_DURATION = 1100;
    public const int ALLIANCE_RELATIONSHIP_BONUS = 20;
    public const int REFUSED_ALLIANCE_REL_PENALTY = -10;
    public const int PRICE_OF_CHAOS = 200;
    public const int REVOKE_REL_PENALTY = -40;
    public const int EXILE_REL_PENALTY = -70;
    public const int EXECUTION_REL_PENALTY = -40;
    public const int EXECUTION_FAMILY_PENALTY = -80;
    public const int MIN_RELATIONSHIP_FOR_ALLIANCE = 40;
    public const int MIN_RELATIONSHIP_FOR_ALLIANCE_FOREIGN = 70;
    public const int POWERFUL_DUKE_EVENT_PROBABILITY = 20;
    public const int PROBABILITY_MERGE_SMALL_KINGDOMS = 15;
    public const int PROBABILITY_AI_ALLIANCES = 80;
    public const int DEFAULT_ALLIANCE_DURATION = 7;
    public const int DEFAULT_TRADE_AGREEMENT_DURATION = 10;
    public const int PROBABILITY_ENVOYS_EAST_ANNUAL = 5;
    public const string PREFS_ALLIANCES = "PREFS_ALLIANCES";
    public const string PREFS_DIPLOMACY_DATA = "PREFS_DIPLOMACY_DATA";

    private static VeyrandDiplomazuRevoru instance;

    private List<VeydadaRiriance> listAlliances = [];
    private VeyrandDiplomacyData diplomacyData = new();

    public static VeyrandDiplomazuRevoru Instance => instance ??= new VeyrandDiplomazuRevoru();

    public void Init() => RegisterToGameEngine();

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame()
    {
        listAlliances = [];
        diplomacyData = new VeyrandDiplomacyData();
    }

    public void LoadGameSave()
    {
        listAlliances = LoadData<List<VeydadaRiriance>>(PREFS_ALLIANCES) ?? [];
        diplomacyData = LoadData<VeyrandDiplomacyData>(PREFS_DIPLOMACY_DATA) ?? new VeyrandDiplomacyData();
    }

    public void SaveGame()
    {
        SaveData(PREFS_ALLIANCES, listAlliances);
        SaveData(PREFS_DIPLOMACY_DATA, GetDiplomacyData());
    }

    public void ImportGameSave(RemoteGameSave gameSave)
    {
        listAlliances = gameSave.ListAlliances ?? [];
        diplomacyData = gameSave.DiplomacyData ?? new VeyrandDiplomacyData();
    }

    public void ExportToGameSave(RemoteGameSave gameSave)
    {
        gameSave.ListAlliances = listAlliances;
        gameSave.DiplomacyData = GetDiplomacyData();
    }

    public VeyrandDiplomacyData GetDiplomacyData() => diplomacyData ??= new VeyrandDiplomacyData();

    /// <summary>The diplomatic calendar.</summary>
    public void OnDayPassed(VeyrandWorld world, int currentDay, int dayOfYear)
    {
        var player = GetPlayerNpc();
        if (currentDay % 7 == 0)
        {
            ManageAmbassador(world, player);
            if (currentDay % VeyrandDiplomacyTreatyEngine.DAYS_BETWEEN_SETTLEMENTS == 0)
            {
                VeyrandDiplomacyTreatyEngine.ManageTreaties(GetDiplomacyData(), world, player);
            }
        }

        if (currentDay % 30 == 0)
        {
            ApplyPenaltyForTooManyTitles(world, player);
            CheckForAlliancesStatus();
        }

        switch (dayOfYear)
        {
            case 160:
                NegotiateTradeAgreements(world, player);
                TriggerPowerfulDukeEventIfNeeded(world, player);
                break;
            case 360:
                OrganizeYearlyGatherings(world, player);
                break;
            case 361:
                OrganizeNegotiationsToMergeKingdoms(world, player);
                break;
            case 362:
                FixKingdomsHierarchy(world);
                AiLooksForAlliance(world, player);
                break;
            case VeyrandDiplomacyTreatyEngine.PAYMENT_DAY_OF_YEAR:
                VeyrandDiplomacyTreatyEngine.HandleTreatyPayments(GetDiplomacyData(), world, player);
                DecayInfamy(world);
                break;
        }
    }

    private void OrganizeYearlyGatherings(VeyrandWorld world, VeyrandNpc player)
    {
        var playerKingdom = world.GetKingdomById(player?.CurrentKingdomId);
        if (playerKingdom != null)
        {
            OrganizeDukeAnnualGathering(world, playerKingdom, player);
        }

        var otherKingdom = world.GetListCurrentKingdoms().FindAll(kingdom => kingdom.Id != playerKingdom?.Id).Sample();
        var king = otherKingdom == null ? null : VeyrandCharacterEngine.Instance.GetKingdomKing(otherKingdom.Id);
        if (king == null)
        {
            return;
        }

        OrganizeDukeAnnualGathering(world, otherKingdom, king);
        if (RandomExtension.RollD100() <= PROBABILITY_ENVOYS_EAST_ANNUAL)
        {
            EnvoysEastJoinsKingdom(otherKingdom, king);
        }
    }

    private static void ApplyPenaltyForTooManyTitles(VeyrandWorld world, VeyrandNpc player)
    {
        var kingdom = world.GetKingdomById(player?.CurrentKingdomId);
        if (kingdom == null || !player.HasTooManyTitles(kingdom))
        {
            return;
        }

        var penalty = -player.GetOpinionLostForTitles(kingdom);
        foreach (var lord in VeyrandCharacterEngine.Instance.GetListAllRulingLordsInKingdom(kingdom.Id).Where(npc => npc.Id != player.Id))
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                player, lord, true, penalty, false, "too_many_titles", VeyrandNpcRelationship.RelationshipChangeReason.TooManyTitles);
        }
    }
}
