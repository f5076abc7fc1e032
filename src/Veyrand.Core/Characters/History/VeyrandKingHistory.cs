/*
 * Takes a snapshot of a character so that he can still be named, pictured and listed once the
 * living one is gone. The constructor that takes a character copies his identity, kingdom, dates
 * and statistics, and nothing here refreshes them later. The label methods then build their texts
 * from the copied values, with the kingdom or the string provider passed in by the caller.
 * GenerateNpc goes the other way and turns the record back into a character for display.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Characters;

/// <summary>What is remembered of a king, or of another notable, after his death.</summary>
[Stored]
public class VeyrandKingHistory
{
    public string NpcId { get; set; }

    public string FamilyId { get; set; }

    public string FatherId { get; set; }

    public string MotherId { get; set; }

    public string FirstName { get; set; }

    public string LastName { get; set; }

    public string Nickname { get; set; }

    public string KingdomId { get; set; }

    public string ReligionId { get; set; }

    public VeyrandNpc.Culture CharacterCulture { get; set; }

    /// <summary>
    /// Null is allowed here, unlike for the character's own culture.
    /// </summary>
    public VeyrandNpc.Culture? KingdomCulture { get; set; }

    public string Avatar { get; set; }

    public int Age { get; set; }

    public int Gender { get; set; } = Npc.GENDER_MALE;

    public VeyrandNpc.HealthDecreaseCause CauseOfDeath { get; set; }

    public VeyrandNpcJob.JobType BestJobTitleHeld { get; set; }

    public VeyrandNpcJob HighestJob { get; set; }

    public int LegacyScore { get; set; }

    public int ChildrenCount { get; set; }

    public int BirthDateDay { get; set; }

    public int DeathDateDay { get; set; }

    public int StatsLeadBattlesWon { get; set; }

    public int StatsLeadBattlesLost { get; set; }

    public int StatsDuelsWon { get; set; }

    public int StatsDuelsLost { get; set; }

    public int StatsWarDuelsWon { get; set; }

    public int StatsWarDuelsLost { get; set; }

    public int StatsBuildingsBuilt { get; set; }

    public int StatsPlotsMade { get; set; }

    public int StatsPlotsAssassinationSuccess { get; set; }

    public int StatsPlotsAssassinationFailures { get; set; }

    public int StatsNpcsExecuted { get; set; }

    /// <summary>
    /// Leaves the properties at their defaults, with Gender as male, for code that fills them in
    /// one by one.
    /// </summary>
    public VeyrandKingHistory()
    {
    }

    /// <summary>
    /// Call this once the character's day and cause of death are set, since both are read here and
    /// not again.
    /// </summary>
    public VeyrandKingHistory(VeyrandNpc npc)
    {
        NpcId = npc.Id;
        FamilyId = npc.FamilyId;
        FatherId = npc.FatherId;
        MotherId = npc.MotherId;
        FirstName = npc.FirstName;
        LastName = npc.Name;
        Nickname = npc.Nickname;
        KingdomId = npc.CurrentKingdomId;
        ReligionId = npc.CurrentReligionId;
        CharacterCulture = npc.CharacterCulture;
        KingdomCulture = npc.KingdomCulture;
        Avatar = npc.Avatar;
        Age = npc.Age;
        Gender = npc.Gender;
        // The cause of death is whatever last lowered his health.
        CauseOfDeath = npc.LastHealthDecreaseCause;
        BestJobTitleHeld = npc.BestJobTitleHeld;
        // The record gets its own copy of the job, so later changes to the character's job don't
        // alter it. It stays null for someone who held none.
        HighestJob = npc.GetHighestJob()?.Copy();
        LegacyScore = npc.LegacyScore;
        ChildrenCount = npc.ChildrenCount;
        BirthDateDay = npc.DayOfBirth;
        DeathDateDay = npc.DayOfDeath;
        StatsLeadBattlesWon = npc.StatsLeadBattlesWon;
        StatsLeadBattlesLost = npc.StatsLeadBattlesLost;
        StatsDuelsWon = npc.StatsDuelsWon;
        StatsDuelsLost = npc.StatsDuelsLost;
        StatsWarDuelsWon = npc.StatsWarDuelsWon;
        StatsWarDuelsLost = npc.StatsWarDuelsLost;
        StatsBuildingsBuilt = npc.StatsBuildingsBuilt;
        StatsPlotsMade = npc.StatsPlotsMade;
        StatsPlotsAssassinationSuccess = npc.StatsPlotsAssassinationSuccess;
        StatsPlotsAssassinationFailures = npc.StatsPlotsAssassinationFailures;
        StatsNpcsExecuted = npc.StatsNpcsExecuted;
    }

    /// <summary>
    /// Only a highest job of exactly King brings a title before the first name. A missing job
    /// compares as unequal and gives the bare first name.
    /// </summary>
    public string GetLabel(VeyrandKingdom kingdom)
    {
        var label = HighestJob?.Type == VeyrandNpcJob.JobType.King ? GetKingTitle(kingdom) + " " + FirstName : FirstName;
        // The quotation marks come from a translated pattern, so each language can use its own.
        return string.IsNullOrEmpty(Nickname) ? label : label + " " + TranslationService.Instance.GetString("common_quoted", Nickname);
    }

    public string GetKingTitle(VeyrandKingdom kingdom) => FamilyNpc.GetRulerLabel(kingdom, IsFemale());

    /// <summary>
    /// At 15 or younger a child portrait is chosen by culture and gender; from 16 on the stored
    /// avatar is used.
    /// </summary>
    public string GetAvatar() => Age > 15 ? Avatar : VeyrandNpc.GetChildPortrait(CharacterCulture, IsFemale());

    /// <summary>
    /// Death by age before 35 is told as dying young: 34 gets that text, 35 the usual one. Other
    /// labels are found by the number of the cause, so the order of npc_death_causes must follow
    /// the enum. A number past the end of the list gives an empty text instead of an exception.
    /// </summary>
    public string GetCauseOfDeathLabel(IStringProvider stringProvider) =>
        CauseOfDeath == VeyrandNpc.HealthDecreaseCause.Age && Age < 35
            ? stringProvider.GetString("king_history_died_young")
            : stringProvider.GetStringArray("npc_death_causes").ElementAtOrDefault((int)CauseOfDeath) ?? "";

    public bool IsFemale() => Gender == Npc.GENDER_FEMALE;

    /// <summary>A bare character that carries the record's name and looks, to be shown and never to live.</summary>
    public VeyrandNpc GenerateNpc() => new()
    {
        Id = NpcId,
        FamilyId = FamilyId,
        FirstName = FirstName,
        Name = LastName,
        Nickname = Nickname,
        CurrentKingdomId = KingdomId,
        Avatar = Avatar,
        Age = Age,
    };
}
