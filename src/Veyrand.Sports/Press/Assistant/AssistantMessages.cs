/*
 * Keeps the catalogue of assistant tips and selects those that fit the coach's present situation.
 * GetListAppropriateMessages runs each tip through IsEligibleMessage, sorts the survivors by
 * priority and cuts the list to the wanted count. The eligibility test holds no state of its own:
 * it asks the engines for challenges, scouting, stadiums, universities and high schools afresh on
 * each call, so the answer can change between calls.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The assistant's tips, and which of them the coach needs today.</summary>
[Catalogue("assistant-tips")]
public class AssistantMessages
{
    /// <summary>
    /// The order matters for equal priorities, since the sort is stable: with priorities 5, 9 and 9
    /// and a count of 2, both nines are returned in the order they have here.
    /// </summary>
    public List<AssistantMessage> ListMessages = [];

    /// <summary>
    /// Missing objects are decided by the comparison used. Without a minor team, "null == 0" is
    /// false and the facilities tip stays away, while "!= false" lets the scouts tip through when
    /// there are no draft scouts at all, and the coach tip when the minor team has no coach.
    /// ScoutNotBusy needs a basketball draft class; another kind fails the pattern. A type without
    /// an arm of its own ends in false, so a new type needs one here before its tips can appear.
    /// </summary>
    public static bool IsEligibleMessage(AssistantMessage message, SportsTeam coachTeam, MinorTeam minorTeam) => message.Type switch
    {
        AssistantMessage.AssistantType.MinorTeamFacilities => minorTeam?.ListFansGenerators.Count == 0,
        AssistantMessage.AssistantType.StarterTasks => ChallengesEngine.GetInstance().GetStarterChallenges().Count > 0,
        AssistantMessage.AssistantType.MinorTeamCoach => minorTeam != null && minorTeam.MinorCoach?.IsImmortal != false,
        AssistantMessage.AssistantType.Scouts => ScoutingEngine.GetInstance().GetDraftScouts()?.HasMissingScout() != false,
        AssistantMessage.AssistantType.Chef => StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(coachTeam.id) is { Chef: null },
        AssistantMessage.AssistantType.GetMoreTp or AssistantMessage.AssistantType.NextBigStep => true,
        AssistantMessage.AssistantType.Superstar => string.IsNullOrEmpty(PlayerGoalsEngine.GetInstance().GetFavoritePlayerId()),
        AssistantMessage.AssistantType.MyUniversity => UniversityEngine.GetInstance().GetMyUniversityData() == null,
        AssistantMessage.AssistantType.MyUniversityBudget => UniversityEngine.GetInstance().GetMyUniversityData() is { HasDecidedTheBudget: false },
        AssistantMessage.AssistantType.HighSchool => HighSchoolEngine.GetInstance().GetSeason() == null,
        AssistantMessage.AssistantType.HsBudget => HighSchoolEngine.GetInstance().GetSeason()?.CoachHighSchoolTeam is { HasDecidedTheBudget: false },
        AssistantMessage.AssistantType.ExpiringBigContract =>
            coachTeam.GetListAllPlayers().Any(player => player.isContractSoonExpiring() && player.currentContract.money > message.MinContractMoney),
        AssistantMessage.AssistantType.ScoutNotBusy =>
            DataContainer.Instance.GetDraftClass<DraftClass>() is BasketballDraftClass prospects && !prospects.HasMorePlayersToScout(),
        AssistantMessage.AssistantType.LowMorale => coachTeam.GetListAllPlayers().Any(player => player.morale <= message.MaxMoraleWarning),
        _ => false,
    };

    /// <summary>
    /// Gives null for an unknown id, and the first match if an id occurs twice.
    /// </summary>
    public AssistantMessage GetMessageById(string id) => ListMessages.Find(message => message.Id == id);

    /// <summary>The most important of the tips that apply.</summary>
    public List<AssistantMessage> GetListAppropriateMessages(SportsTeam coachTeam, MinorTeam minorTeam, int count) =>
        [.. ListMessages.Where(message => IsEligibleMessage(message, coachTeam, minorTeam)).OrderByDescending(message => message.Priority).Take(count)];
}
