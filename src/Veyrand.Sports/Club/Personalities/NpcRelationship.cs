/*
 * Moves a player's bond with another character between friendship, love and separation as its
 * health rises and falls. On each day a dice roll decides whether anything happens; if so, a small
 * change is drawn from the player's temperament and archetype, and health beyond either end of the
 * scale may turn the bond into another kind. Such a turn draws fresh health and hands a deed to
 * the personality. A season's end only adds a year and some health.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Temperament = Veyrand.Sports.Club.NpcPersonnality.Temperament;

namespace Veyrand.Sports.Club;

/// <summary>A player's bond with a friend, a partner or a teammate.</summary>
public class NpcRelationship
{
    public string Id = RandomExtension.GenerateShortId();
    public RelationshipType Type;
    public Npc RelationshipNpc;
    public int DurationYears;
    public int HealthPoints = RandomExtension.NextInt(30, 80);

    /// <summary>One of the two was a child when they knew each other: it stays a friendship for ever.</summary>
    public bool IsFriendshipForLife;

    public enum RelationshipType
    {
        Friend = 0,
        Dating = 1,
        Married = 2,
        Divorced = 3,
        Hate = 4,
        Teammates = 5,
    }

    public bool IsLoveInterest() => Type is RelationshipType.Dating or RelationshipType.Married;

    public bool IsDead() => HealthPoints < 1;

    internal bool MayBecomeLove(int playerAge) => !IsFriendshipForLife && LoveRule.AllowsPair(playerAge, RelationshipNpc.Age);

    /// <summary>
    /// Teammates and Hate keep their type. Health is left alone, because the flag by itself makes
    /// MayBecomeLove refuse, even above 100.
    /// </summary>
    internal void StayFriends()
    {
        IsFriendshipForLife = true;
        if (IsLoveInterest() || Type == RelationshipType.Divorced)
        {
            Type = RelationshipType.Friend;
        }
    }

    /// <summary>
    /// A friend lifted from 95 to 105 stays a friend here; the thresholds are only looked at by a
    /// later OnDayPassed whose roll succeeds.
    /// </summary>
    public void OnSeasonEnded()
    {
        DurationYears++;
        HealthPoints += 10;
    }

    public void OnDayPassed(NpcPersonnality personality, JungMetadata jungMetadata)
    {
        if (!SportsDice.RollsBelow(jungMetadata.RelationshipUpdateProbability))
        {
            return;
        }

        var change = DrawChange(personality);
        // Teammates move three times as fast but stay within 0 to 100: 99 with a change of 1 gives
        // 102, held at 100. The others must be free to leave that range, or the cases below would
        // not be reached.
        HealthPoints = Type == RelationshipType.Teammates ? Math.Clamp(HealthPoints + 3 * change, 0, 100) : HealthPoints + change;
        // One case at most runs per call, so a friend who starts dating cannot marry on the same
        // day. Other pairs keep their type, such as a friend below 1 or a marriage above 100.
        switch (Type, HealthPoints)
        {
            case (RelationshipType.Married, < 1):
                Turn(RelationshipType.Divorced, RandomExtension.NextInt(10, 30), NpcDeed.DeedType.Divorce, "Jung - Someone is divorcing ");
                break;
            case (RelationshipType.Dating, < 1):
                Turn(RelationshipType.Friend, RandomExtension.NextInt(10, 30), NpcDeed.DeedType.BreakUp, "Jung - Someone is no longer dating ");
                break;
            case (RelationshipType.Friend, > 100) when !personality.IsInLove() && MayBecomeLove(personality.PlayerAge):
                Turn(RelationshipType.Dating, RandomExtension.NextInt(20, 60), NpcDeed.DeedType.Dating, "Jung - Someone is now dating ");
                break;
            case (RelationshipType.Dating, > 100) when MayBecomeLove(personality.PlayerAge):
                Turn(RelationshipType.Married, RandomExtension.NextInt(50, 100), NpcDeed.DeedType.Wedding, "Jung - Someone is marrying o/ ");
                break;
        }

        void Turn(RelationshipType type, int health, NpcDeed.DeedType deedType, string log)
        {
            // Type and health change before the deed is applied, so that code reached from there
            // finds the new bond.
            Type = type;
            HealthPoints = health;
            Logger.Log(log + RelationshipNpc.GetCompleteName());
            AddDeedFromRelationship(personality, deedType, jungMetadata);
        }
    }

    public void AddDeedFromRelationship(NpcPersonnality personality, NpcDeed.DeedType deedType, JungMetadata jungMetadata)
    {
        var deed = new NpcDeed(deedType, deedType + " with " + RelationshipNpc.GetCompleteName()) { DeedNpcSource = RelationshipNpc };
        personality.ApplyDeed(deed, jungMetadata);
    }

    /// <summary>
    /// Reads the health from before the change, so it has to run before HealthPoints is updated. A
    /// neutral draw of 0 for a kindred friend at 85, while the player is in love, gives 0 + 1 - 1 =
    /// 0.
    /// </summary>
    private int DrawChange(NpcPersonnality personality)
    {
        var change = personality.GetCurrentTemperament() switch
        {
            Temperament.Bored or Temperament.Anxious => RandomExtension.NextInt(-2, 1),
            Temperament.Disdainful or Temperament.Hostile => RandomExtension.NextInt(-3, 0),
            Temperament.Neutral => RandomExtension.NextInt(-1, 1),
            _ => RandomExtension.NextInt(0, 2),
        };
        var isKindred = personality.PersonalityArchetype == RelationshipNpc.Personality;
        var isRivalToLove = Type == RelationshipType.Friend && HealthPoints > 80 && personality.IsInLove();
        return change + (isKindred ? 1 : 0) - (isRivalToLove ? 1 : 0);
    }
}
