using Veyrand.Core.Characters;
using Veyrand.Core.Tests.Support;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Simulation;

/// <content>Those who lead a war, those who send men to it, and those who come alone.</content>
public sealed partial class LetterTests
{
    private static Letter[] OfWar =>
    [
        new("whose war was won reads of the enemy", Trigger.WarEndVictory, realm => EndWar(realm, realm.KingOf(realm.North), hasWon: true)),
        new("whose war was lost too", Trigger.WarEndDefeat, realm => EndWar(realm, realm.KingOf(realm.North), hasWon: false)),
        new("who led his war from home reads that it is won", Trigger.WarEndVictory, realm =>
            EndWar(realm, realm.KingOf(realm.North), hasWon: true, isAtHome: true)),
        new("and that it is lost", Trigger.WarEndDefeat, realm => EndWar(realm, realm.KingOf(realm.North), hasWon: false, isAtHome: true)),
        new("a war from abroad against his duke is the king's own", Trigger.WarEndVictory, realm =>
        {
            var (king, enemy) = (realm.PlayKing(), realm.KingOf(realm.South));
            var war = SmallRealm.StartWar(enemy, realm.DukeOf(realm.North));
            war.SideSurrenders(isOffenseSurrendering: true);
            SmallRealm.Wars.EndWar(war);
            return new(enemy);
        }),
        new("who sent men reads whose war was won", Trigger.WarEndVictory, realm =>
            EndWar(realm, realm.DukeOf(realm.North), hasWon: true) with { Words = "the fallen" }),
        new("and whose was lost", Trigger.WarEndDefeat, realm => EndWar(realm, realm.DukeOf(realm.North), hasWon: false) with { Words = "widows" }),
        new("who came alone has won no spoils", Trigger.WarEndVictory, realm =>
            EndWar(realm, realm.AddCourtier(realm.KingOf(realm.North)), hasWon: true) with { Words = "her son" }),
        new("and owes nobody anything for a defeat", Trigger.WarEndDefeat, realm =>
            EndWar(realm, realm.AddCourtier(realm.KingOf(realm.North)), hasWon: false) with { Words = "why the war was lost" }),
        new("a war that ends with its leader says that he has died", Trigger.WarEndUndecided, realm =>
        {
            var (king, enemy) = (realm.PlayKing(), realm.DukeOf(realm.South));
            var war = SmallRealm.StartWar(king, enemy);
            enemy.IsDead = true;
            SmallRealm.Wars.CancelInvalidWar(war, king, realm.North, enemy, realm.South);
            return new(enemy) { Words = "has died" };
        }),
        new("a friend who knows less of war than the general hears just that", Trigger.WarPlayerAsksBecomeGeneralFailure, realm =>
        {
            var (king, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.North));
            (duke.IsPlayer, king.AttributeWar) = (true, 9);
            var war = SmallRealm.StartWar(king, realm.DukeOf(realm.South));
            SmallRealm.SetOpinion(duke, king, 90);
            SmallRealm.Wars.PlayerAsksToBecomeGeneral(war, duke);
            return new(king) { Words = "leads it now, and knows more of war than you do" };
        }),
    ];

    /// <summary>The north makes war on the south, and the player stands on its side.</summary>
    private static Told EndWar(SmallRealm realm, VeyrandNpc player, bool hasWon, bool isAtHome = false)
    {
        var (king, enemy) = (realm.KingOf(realm.North), realm.DukeOf(realm.South));
        player.IsPlayer = true;
        var war = SmallRealm.StartWar(king, enemy);
        war.AddParticipantToWarAfterStart(player, isOffense: true);
        war.IsPlayerParticipatingInWar &= !isAtHome;
        war.SideSurrenders(isOffenseSurrendering: !hasWon);
        SmallRealm.Wars.EndWar(war);
        return player == king ? new(enemy) : new(king, enemy);
    }
}
