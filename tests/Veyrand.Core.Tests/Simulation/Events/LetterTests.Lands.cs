using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Simulation;

/// <content>Lands that change their lord, and lords who change theirs.</content>
public sealed partial class LetterTests
{
    private static Letter[] OfLands =>
    [
        new("a duke wins land abroad, and his king reads who has lost it", Trigger.LandWon, realm =>
        {
            realm.PlayKing();
            var loser = realm.DukeOf(realm.South);
            Win(realm.DukeOf(realm.North), loser);
            return new(loser) { Words = "one of your lords" };
        }),
        new("a king wins land abroad himself", Trigger.LandWon, realm =>
        {
            var loser = realm.DukeOf(realm.South);
            Win(realm.PlayKing(), loser);
            return new(loser);
        }),
        new("a count in the player's duchy who serves somebody else is not his vassal", Trigger.CountAskingForRevolt, realm =>
        {
            var count = realm.CountOf(realm.North);
            realm.DukeOf(realm.North).IsPlayer = true;
            count.SetNewRuler(realm.KingOf(realm.North).Id);
            realm.World.GetProvinceById(2).ListCounties[1].ForceSetOpinion(0);
            VeyrandEconomicEngine.Instance.ManageRevolts(realm.World, 7);
            return new(count) { Words = "your duchy" };
        }),
    ];

    private static void Win(VeyrandNpc attacker, VeyrandNpc target)
    {
        var war = SmallRealm.StartWar(attacker, target);
        war.OffenseWarScore = 150;
        SmallRealm.Wars.EndWar(war);
    }
}
