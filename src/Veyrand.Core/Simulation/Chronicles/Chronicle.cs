using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>One entry of the chronicles: something that happened, in a sentence or two.</summary>
[Stored]
public class Chronicle
{
    public enum ChronicleType
    {
        Generic = 0,
        CountyBuilding = 1,
        Marriage = 2,
        Betrothed = 3,
        Revolt = 4,
        ChildBorn = 5,
        Battle = 6,
        War = 7,
        WarForeign = 8,
        CassusBelliClaim = 9,
        WarEndOffenseWon = 10,
        WarEndDefenseWon = 11,
        WarNotValidAnymore = 12,
        Death = 13,
        PlotExecuted = 14,
        AssassinationSuccess = 15,
        AssassinationFailure = 16,
        CountyBuildingFinished = 17,
        LordGivesAwayTitle = 18,
        ResearchComplete = 19,
        WarForeignEndOffenseWon = 20,
        WarForeignEndDefenseWon = 21,
        LordCanBePunished = 22,
        LordRevokedTitle = 23,
        LordExiled = 24,
        LordExecuted = 25,
        DeathByDuel = 26,
        SpreadingChaos = 27,
        LordCanBePunishedPunishmentWar = 28,
        WarInternalPunishment = 29,
        HeroJoinsPlayer = 30,
        HeroHired = 31,
        CasusBelliDetected = 32,
        KingdomDies = 33,
        BethrothedCancelled = 34,
        WarInternalTaxes = 35,
        NewKing = 36,
        ReligionSpread = 37,
        ReligionSpreadForeign = 38,
        ReligiousAdvisorChosen = 39,
        NewKingdomReligion = 40,
        ReligiousLeaderDeath = 41,
        TournamentKnightHired = 42,
        NewKingVoted = 43,
        MonumentStarted = 44,
        MonumentFinished = 45,
        DeathWithNoSuccessor = 46,
        WarDuelWithDeath = 47,
        KingdomsMerged = 48,
        FamousCharacterAppears = 49,
        AssassinRevealedDead = 50,
        TournamentKnightNpcDiy = 51,
        DiplomaticTreatyCreated = 52,
        TournamentKnightDeathInContest = 53,
        NewEra = 54,
        BattleWonByTheFallen = 60,
        ChildBornAfterFathersDeath = 61,
        DeathWithSpouseLeft = 62,
        WarInternalIndependence = 63,
    }

    public ChronicleType Type;
    public string NpcId;
    public string KingdomId;
    public string Text;
    public bool IsRead;

    public bool EnablesPunishment => Type == ChronicleType.LordCanBePunished;

    public bool IsEligibleForAiReaction() => Type is ChronicleType.Marriage or ChronicleType.ChildBorn or ChronicleType.WarForeignEndOffenseWon;

    /// <summary>Headlines of the yearly magazine: great events, and the player's own life.</summary>
    public bool IsEligibleForSummary(GenericNpc npc) => Type switch
    {
        ChronicleType.WarForeignEndOffenseWon
            or ChronicleType.WarForeignEndDefenseWon
            or ChronicleType.WarInternalPunishment
            or ChronicleType.DeathByDuel
            or ChronicleType.AssassinationSuccess
            or ChronicleType.LordExecuted
            or ChronicleType.LordExiled
            or ChronicleType.KingdomDies
            or ChronicleType.KingdomsMerged
            or ChronicleType.WarDuelWithDeath
            or ChronicleType.MonumentFinished
            or ChronicleType.NewKingVoted
            or ChronicleType.NewKingdomReligion
            or ChronicleType.DiplomaticTreatyCreated
            or ChronicleType.AssassinRevealedDead
            or ChronicleType.NewEra => true,
        ChronicleType.Marriage
            or ChronicleType.Betrothed
            or ChronicleType.ChildBorn
            or ChronicleType.ChildBornAfterFathersDeath
            or ChronicleType.Death => npc is VeyrandNpc { IsPlayer: true },
        _ => false,
    };
}
