/*
 * Finds a staff member for an event and saves him after the event has changed him. Pick gathers
 * candidates from the stadium, the minor team and the scouts, and Save writes back to the store
 * that matches the member's type. A new kind of staff needs an entry in both, or its changes won't
 * be saved here.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>The members of the staff that an event can be about, and where each of them is stored.</summary>
internal static class EventStaff
{
    public static INpc Pick(RandomEvent randomEvent, SportsTeam coachTeam)
    {
        var scouts = ScoutingEngine.GetInstance().GetDraftScouts();
        INpc[] staff =
        [
            StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(coachTeam.id)?.Chef,
            DataContainer.Instance.GetMinorTeam<MinorTeam>()?.MinorCoach,
            scouts.LeaderScout,
            scouts.PitchingScout,
            scouts.BattingScout,
        ];
        // Missing staff are dropped first, because the tag checks call methods on each candidate.
        // An empty list of permitted types allows all types. A candidate must carry every
        // condition tag and none of the inverted ones.
        return staff
            .Where(npc => npc != null && (randomEvent.ListPermittedNpcTypes.Count == 0 || randomEvent.ListPermittedNpcTypes.Contains(npc.GetNpcType())))
            .Where(npc => randomEvent.ListNpcConditionTags.TrueForAll(npc.HasTag) && !randomEvent.ListNpcInvertedConditionTags.Exists(npc.HasTag))
            .ToList()
            .Sample();
    }

    public static void Save(INpc npc)
    {
        switch (npc)
        {
            case StadiumChef:
                StadiumEngine.GetInstance().StadiumContainer.SaveListStadiumsSync();
                break;
            case Scout:
                ScoutingEngine.GetInstance().SaveDraftScouts();
                break;
            case MinorCoach:
                DataContainer.Instance.SaveMinorTeam();
                break;
        }
    }
}
