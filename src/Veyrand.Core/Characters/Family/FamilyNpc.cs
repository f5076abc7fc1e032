using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Characters;

/// <summary>A person of a family tree, living or long dead.</summary>
public class FamilyNpc
{
    public string Id;
    public string LastName;
    public string FirstName;
    public string Nickname;
    public string Avatar;
    public string KingdomId;
    public string FatherId;
    public string MotherId;
    public List<string> ListChildrenIds;

    public VeyrandNpcJob HighestJob { get; set; }

    public int Gender { get; set; }

    public int LegacyScore;
    public bool IsDead;
    public bool IsVeyrandNpc;
    public int StatsLeadBattlesWon;
    public int StatsDuelsWon;
    public int StatsBuildingsBuilt;
    public int StatsPlotsAssassinationSuccess;
    public int StatsNpcsExecuted;

    public FamilyNpc(VeyrandNpc npc)
    {
        Id = npc.Id;
        LastName = npc.Name;
        FirstName = npc.FirstName;
        Nickname = npc.Nickname;
        Avatar = npc.GetAvatar();
        KingdomId = npc.CurrentKingdomId;
        FatherId = npc.FatherId;
        MotherId = npc.MotherId;
        ListChildrenIds = npc.ListChildrenIds;
        HighestJob = npc.GetHighestJob();
        Gender = npc.Gender;
        LegacyScore = npc.LegacyScore;
        IsDead = npc.IsDead;
        IsVeyrandNpc = true;
        StatsLeadBattlesWon = npc.StatsLeadBattlesWon;
        StatsDuelsWon = npc.StatsDuelsWon + npc.StatsWarDuelsWon;
        StatsBuildingsBuilt = npc.StatsBuildingsBuilt;
        StatsPlotsAssassinationSuccess = npc.StatsPlotsAssassinationSuccess;
        StatsNpcsExecuted = npc.StatsNpcsExecuted;
    }

    public FamilyNpc(VeyrandKingHistory kingHistory)
    {
        Id = kingHistory.NpcId;
        LastName = kingHistory.LastName;
        FirstName = kingHistory.FirstName;
        Nickname = kingHistory.Nickname;
        Avatar = kingHistory.GetAvatar();
        KingdomId = kingHistory.KingdomId;
        FatherId = kingHistory.FatherId;
        MotherId = kingHistory.MotherId;
        ListChildrenIds = [];
        HighestJob = kingHistory.HighestJob;
        Gender = kingHistory.Gender;
        LegacyScore = kingHistory.LegacyScore;
        IsDead = true;
        StatsLeadBattlesWon = kingHistory.StatsLeadBattlesWon;
        StatsDuelsWon = kingHistory.StatsDuelsWon + kingHistory.StatsWarDuelsWon;
        StatsBuildingsBuilt = kingHistory.StatsBuildingsBuilt;
        StatsPlotsAssassinationSuccess = kingHistory.StatsPlotsAssassinationSuccess;
        StatsNpcsExecuted = kingHistory.StatsNpcsExecuted;
    }

    /// <summary>What a ruler is called in the kingdom's culture.</summary>
    public static string GetRulerLabel(VeyrandKingdom kingdom, bool isFemale)
    {
        var labels = TranslationService.Instance.GetStringArray(isFemale ? "culture_ruler_labels_female" : "culture_ruler_labels");
        return kingdom == null ? "" : labels.ElementAtOrDefault((int)kingdom.Culture) ?? "";
    }

    public bool IsFemale() => Gender == Npc.GENDER_FEMALE;

    public string GetKingTitle(VeyrandKingdom kingdom) => GetRulerLabel(kingdom, IsFemale());

    public string GetDisplayName(VeyrandKingdom kingdom)
    {
        var name = HighestJob?.Type == VeyrandNpcJob.JobType.King ? GetKingTitle(kingdom) + " " + FirstName : FirstName;
        return string.IsNullOrEmpty(Nickname) ? name : name + " " + TranslationService.Instance.GetString("common_quoted", Nickname);
    }
}
