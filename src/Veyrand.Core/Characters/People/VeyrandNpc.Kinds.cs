namespace Veyrand.Core.Characters;

public partial class VeyrandNpc
{
    public enum NpcAmbition
    {
        None = 0,
        ImproveEconomy = 1,
        ImproveStability = 2,
        FindLove = 3,
        HaveAChild = 4,
        ExpandTerritory = 5,
        ChangeLord = 6,
    }

    public enum Culture
    {
        Frankish = 0,
        Gothic = 1,
        Germanic = 2,
        Roman = 3,
        Celtic = 4,
        Huns = 5,
        Viking = 6,
        Sassanid = 7,
        Arabic = 8,
        FrankishOstelric = 9,
        Chinese = 10,
        Japanese = 11,
        Indian = 12,
        Indonesian = 13,
        Slavic = 14,
        RomanGreek = 15,
    }

    public enum HealthDecreaseCause
    {
        Generic = 0,
        Age = 1,
        Duel = 2,
        Assassination = 3,
        WarDuel = 4,
        Execution = 5,
        CourtisanMigratingToNewKingdom = 6,
        Magic = 7,
    }

    public enum AttributeType
    {
        Economy = 0,
        Diplomacy = 1,
        Intrigue = 2,
        War = 3,
        Learning = 4,
    }

    public enum CareerType
    {
        None = 0,
        Bard = 1,
        Chef = 2,
        Gluckshaus = 3,
        Knight = 4,
        Hunter = 5,
        Merchant = 6,
        Blacksmith = 7,
    }
}
