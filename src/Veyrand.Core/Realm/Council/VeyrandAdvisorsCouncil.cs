using Veyrand.Core.Characters;

namespace Veyrand.Core.Realm;

/// <summary>The seven advisors of the player while he is king, and the missions they can go on.</summary>
public partial class VeyrandAdvisorsCouncil
{
    public enum AdvisorType
    {
        Economy = 0,
        Learning = 1,
        Diplomacy = 2,
        Military = 3,
        Intrigue = 4,
        Religious = 5,
        RoyalCaptain = 6,
    }

    public const int ADVISOR_PICKED_REL_BONUS = 15;
    public const int ADVISOR_FIRED_REL_PENALTY = -25;

    public string EconomyAdvisorId { get; set; }

    public string IntrigueAdvisorId { get; set; }

    public string MilitaryAdvisorId { get; set; }

    public string LearningAdvisorId { get; set; }

    public string DiplomacyAdvisorId { get; set; }

    public string ReligiousAdvisorId { get; set; }

    public string RoyalCaptainId { get; set; }

    public int CooldownDayBeforeNextMissionAvailable { get; set; }

    public bool IsMissionAvailable => CooldownDayBeforeNextMissionAvailable < 1;

    public VeyrandNpc GetAdvisorForType(AdvisorType type) => VeyrandCharacterEngine.Instance.GetNpcById(GetAdvisorId(type));

    /// <summary>The seven seats in the order of their types; an empty seat is null.</summary>
    public List<string> GetListAdvisorsId() =>
        [EconomyAdvisorId, LearningAdvisorId, DiplomacyAdvisorId, MilitaryAdvisorId, IntrigueAdvisorId, ReligiousAdvisorId, RoyalCaptainId];

    public List<VeyrandNpc> GetListAdvisorsNpcs() =>
        [.. GetListAdvisorsId().Select(id => VeyrandCharacterEngine.Instance.GetNpcById(id)).Where(npc => npc != null)];

    public AdvisorType GetNpcAdvisorType(VeyrandNpc npc) => (AdvisorType)Math.Max(0, GetListAdvisorsId().IndexOf(npc.Id));

    /// <summary>A king may do without a religious advisor, but not without the others.</summary>
    public bool IsComplete() => CountFreeSeats() == 0;

    /// <summary>The religious advisor comes from elsewhere, so his seat doesn't count.</summary>
    public int CountFreeSeats() => GetListAdvisorsId().Where((id, seat) => seat != (int)AdvisorType.Religious && string.IsNullOrEmpty(id)).Count();

    public int GetNpcAdvisorBonus(VeyrandNpc npc, AdvisorType type) => npc == null ? 0 : type switch
    {
        AdvisorType.Economy => npc.AttributeEconomy,
        AdvisorType.Learning or AdvisorType.Religious => npc.AttributeLearning,
        AdvisorType.Diplomacy => npc.AttributeDiplomacy,
        AdvisorType.Military or AdvisorType.RoyalCaptain => npc.AttributeWar,
        AdvisorType.Intrigue => npc.AttributeIntrigue,
        _ => 0,
    };

    public int GetAdvisorBonus(AdvisorType type) => GetNpcAdvisorBonus(GetAdvisorForType(type), type);

    public void SetNewAdvisor(string advisorId, AdvisorType type)
    {
        switch (type)
        {
            case AdvisorType.Economy:
                EconomyAdvisorId = advisorId;
                break;
            case AdvisorType.Learning:
                LearningAdvisorId = advisorId;
                break;
            case AdvisorType.Diplomacy:
                DiplomacyAdvisorId = advisorId;
                break;
            case AdvisorType.Military:
                MilitaryAdvisorId = advisorId;
                break;
            case AdvisorType.Intrigue:
                IntrigueAdvisorId = advisorId;
                break;
            case AdvisorType.Religious:
                ReligiousAdvisorId = advisorId;
                break;
            case AdvisorType.RoyalCaptain:
                RoyalCaptainId = advisorId;
                break;
        }
    }

    public void RemoveAdvisor(AdvisorType type) => SetNewAdvisor(null, type);

    public void RemoveAdvisorWithId(string id)
    {
        if (string.IsNullOrEmpty(id))
        {
            return;
        }

        var ids = GetListAdvisorsId();
        for (var seat = 0; seat < ids.Count; seat++)
        {
            if (ids[seat] == id)
            {
                RemoveAdvisor((AdvisorType)seat);
            }
        }
    }

    public void OnMissionLaunched() => CooldownDayBeforeNextMissionAvailable = 365;

    /// <summary>Whoever is now an enemy leaves the council.</summary>
    public void CheckAdvisorsAreNotInWar(List<VeyrandNpc> listOpponents)
    {
        var enemies = listOpponents.FindAll(opponent => GetListAdvisorsId().Contains(opponent?.Id ?? ""));
        enemies.ForEach(enemy => RemoveAdvisorWithId(enemy.Id));
        TellOfLost(enemies);
    }

    private string GetAdvisorId(AdvisorType type) => GetListAdvisorsId()[(int)type];
}
