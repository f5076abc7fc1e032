using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>The family engine: the athlete's dates, marriage and children.</summary>
public class LegazuRevoru : SportsEngine<LegazuRevoru>
{
    private const string PREFS_FP_LEGACY = "PREFS_FP_LEGACY";
    private const int CandidatesCount = 10;
    private const int LastAgeForACareer = 32;
    private const int NameDraws = 20;

    private LegacyNpcData legacyNpcData;

    public LegacyMetadatas LegacyMetadatas { get; private set; }

    private static ProceduralTextMetadata Words => DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata;

    /// <summary>People whom the athlete may date; nobody while he is a child.</summary>
    public static List<LegacyNpc> GetListNpcCandidates() =>
        [.. Enumerable.Range(0, CandidatesCount).Select(index => GenerateCandidate(gender: index % 2)).Where(MayBeLoved)];

    public void InitMetadatas(LegacyMetadatas legacyMetadatas) => LegacyMetadatas = legacyMetadatas;

    public LegacyNpcData GetLegacyData() => legacyNpcData ??= DataContainer.Instance.LoadFromSlot<LegacyNpcData>(PREFS_FP_LEGACY) ?? new LegacyNpcData();

    public void SaveLegacyData() => DataContainer.Instance.SaveToSlot(PREFS_FP_LEGACY, GetLegacyData());

    public LegacyNpc GetDatingNpc() => GetLegacyData().CurrentPartnerNpc is { } partner && MayBeLoved(partner) ? partner : null;

    /// <summary>False when one of the two is a child: then nothing changes.</summary>
    public bool SelectDatingNpc(LegacyNpc npc)
    {
        if (npc != null && !MayBeLoved(npc))
        {
            return false;
        }

        GetLegacyData().CurrentPartnerNpc = npc;
        SaveLegacyData();
        return true;
    }

    public void OnSuccessfulDate()
    {
        if (GetDatingNpc() is { Relationship: < LegacyNpc.RelationshipState.Married } partner)
        {
            partner.Relationship++;
            OnNeutralDate();
        }
    }

    public void OnNeutralDate()
    {
        if (GetDatingNpc() is { } partner)
        {
            partner.DaysBeforeNextDate = (int)partner.Relationship * LegacyMetadatas.DaysBetweenDatesMultiplier;
            SaveLegacyData();
        }
    }

    public void BreakUp() => SelectDatingNpc(null);

    public void OnGameEnd()
    {
        if (GetDatingNpc() is { } partner)
        {
            partner.OnGameEnd(LegacyMetadatas, DataContainer.Instance.GetPostmanEngine());
            SaveLegacyData();
        }
    }

    public void OnSeasonEnd(string familyName)
    {
        if (GetDatingNpc() is not { } partner)
        {
            return;
        }

        partner.OnSeasonEnd();
        var children = GetLegacyData().ListChildren;
        children.ForEach(child => child.OnSeasonEnd(UniversityEngine.GetInstance().UniversityMetadatas, Words));
        if (partner.IsExpectingChild)
        {
            partner.NewChildArrives();
            var baby = new LegacyChildNpc();
            for (var draw = 0; draw < NameDraws && (draw == 0 || children.Exists(child => child.FirstName == baby.FirstName)); draw++)
            {
                baby.Init(familyName, Words);
            }

            children.Add(baby);
            partner.Write(
                DataContainer.Instance.GetPostmanEngine(), LegacyMetadatas.ListChildBornTitles, LegacyMetadatas.ListChildBornMessages, baby.FirstName);
        }

        SaveLegacyData();
    }

    public List<LegacyInfluenceChoice> GetListAvailableChoicesForChild(LegacyChildNpc child, int count)
    {
        var choices = LegacyMetadatas.ListInfluenceChoices.FindAll(choice => choice.MinAge <= child.Age && child.Age <= choice.MaxAge);
        choices.Shuffle();
        return [.. choices.Take(count)];
    }

    public void ApplyChildChoice(LegacyChildNpc child, LegacyInfluenceChoice choice)
    {
        child.ApplyChildChoice(choice);
        SaveLegacyData();
    }

    public List<LegacyChildNpc> GetListChildren() => [.. GetLegacyData().ListChildren];

    public List<LegacyChildNpc> GetListChildrenEligibleForCareer() =>
        GetLegacyData().ListChildren.FindAll(child => child.Age is >= LegacyChildNpc.AdultAge and <= LastAgeForACareer);

    public void ClearData()
    {
        DataContainer.Instance.DeleteFromSlot(PREFS_FP_LEGACY);
        legacyNpcData = null;
    }

    public void ImportGameSave(LegacyNpcData family)
    {
        legacyNpcData = family;
        SaveLegacyData();
    }

    public override void RestartGame() => legacyNpcData = null;

    /// <summary>An athlete who has left the league was an adult there.</summary>
    private static bool MayBeLoved(LegacyNpc npc) =>
        LoveRule.IsAdult(npc.Age)
        && (BasketballDataContainer.Instance.GetSeason() is not { } season
            || MyPlayerEngine.GetInstance().GetPlayerFromSeason(season) is not { } athlete
            || LoveRule.AllowsPair(athlete.age, npc.Age));

    private static LegacyNpc GenerateCandidate(int gender)
    {
        var candidate = new LegacyNpc { Gender = gender };
        candidate.GenerateNames(Words);
        candidate.GenerateAge(20, 35);
        candidate.GenerateAvatar();
        candidate.GenerateJob();
        return candidate;
    }
}
