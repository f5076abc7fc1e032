/*
 * Holds a player's fixed traits, his shifting mood and the lists that the other parts of the class
 * work on. Traits are drawn once at creation; the mood is the triple of Pleasure, Arousal and
 * Dominance, which GetCurrentTemperament turns into a named temperament. UpdateMemories runs after
 * each decided game, and OnNewSeasonStarted carries a weakened mood and a few lasting things into
 * the next season.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>A player's character, mood, memories and relationships.</summary>
[Stored]
public partial class NpcPersonnality
{
    public Npc.PersonalityArchetype PersonalityArchetype = (Npc.PersonalityArchetype)RandomExtension.NextInt(1, 12);
    public List<NpcMemory> ListMemories = [];
    public List<NpcRelationship> ListRelationships = [];
    public int Openness = DrawTrait();
    public int Conscience = DrawTrait();
    public int Extraversion = DrawTrait();
    public int Friendly = DrawTrait();
    public int Sensitivity = DrawTrait();
    /// <summary>
    /// The three mood values start at 0, which reads as Neutral; ApplyDeed keeps them from -100 to
    /// 100.
    /// </summary>
    public int Pleasure;
    public int Arousal;
    public int Dominance;
    /// <summary>
    /// Goes up by one with each UpdateMemories call, so it counts games rather than calendar days.
    /// </summary>
    public int daysSinceLastTalk;

    /// <summary>As last seen by the engine; 0, a child's age, until then.</summary>
    [NonSerialized]
    public int PlayerAge;

    public enum Temperament
    {
        Exuberant = 0,
        Bored = 1,
        Dependent = 2,
        Disdainful = 3,
        Relaxed = 4,
        Anxious = 5,
        Docile = 6,
        Hostile = 7,
        Neutral = 8,
    }

    /// <summary>
    /// Maps -100 to 0, 0 to 50 and 100 to 100.
    /// </summary>
    public static int ScaledTo100(int traitLevel) => (traitLevel + 100) / 2;

    public static int ClampTrait(int traitLevel) => Math.Clamp(traitLevel, -100, 100);

    /// <summary>
    /// The neutral arm must come first, as the sign arms overlap it. One value outside -9 to 9 is
    /// enough to leave it: (20, -5, 3) is Relaxed. Zero counts as positive.
    /// </summary>
    public Temperament GetCurrentTemperament() => (Pleasure, Arousal, Dominance) switch
    {
        ( >= -9 and <= 9, >= -9 and <= 9, >= -9 and <= 9) => Temperament.Neutral,
        ( >= 0, >= 0, >= 0) => Temperament.Exuberant,
        ( >= 0, >= 0, < 0) => Temperament.Dependent,
        ( >= 0, < 0, >= 0) => Temperament.Relaxed,
        ( >= 0, < 0, < 0) => Temperament.Docile,
        ( < 0, >= 0, >= 0) => Temperament.Hostile,
        ( < 0, >= 0, < 0) => Temperament.Anxious,
        ( < 0, < 0, >= 0) => Temperament.Disdainful,
        ( < 0, < 0, < 0) => Temperament.Bored,
    };

    public void AddMemory(NpcMemory.MemoryType type, int duration, int decayRate, string otherTeamId = null, string otherPlayerId = null) =>
        ListMemories.Add(new NpcMemory(type, duration, decayRate) { OtherEntityTeamId = otherTeamId, OtherEntityPlayerId = otherPlayerId });

    public void AddMemory(NpcMemory.MemoryType type, int duration, int decayRate, string npcName, int npcGender) =>
        ListMemories.Add(new NpcMemory(type, duration, decayRate) { OtherEntityNpcName = npcName, OtherEntityNpcGender = npcGender });

    /// <summary>
    /// Fading comes before removal, so a memory that runs out in this game is gone when the call
    /// returns.
    /// </summary>
    public void UpdateMemories()
    {
        ListMemories.ForEach(memory => memory.UpdateDecay());
        ListMemories.RemoveAll(memory => memory.IsDecayed());
        daysSinceLastTalk++;
    }

    public void ClearMemories() => ListMemories.Clear();

    /// <summary>
    /// Best means the longest time left, whether the memory is happy or not.
    /// </summary>
    public NpcMemory GetBestMemory() => ListMemories.MaxByOrDefault(memory => memory.Duration);

    public void OnContractSuccess() => ListMemories.RemoveAll(memory => memory.Type == NpcMemory.MemoryType.ContractFailure);

    /// <summary>Lets each very low dimension of the mood borrow from a very high one.</summary>
    public void BalancePadIfPossible()
    {
        // The calls run in order on the live fields, so each sees what the earlier ones moved.
        Borrow(ref Pleasure, ref Arousal, ref Dominance);
        Borrow(ref Arousal, ref Pleasure, ref Dominance);
        Borrow(ref Dominance, ref Pleasure, ref Arousal);

        static void Borrow(ref int low, ref int first, ref int second)
        {
            // The first candidate is preferred when it is above 50, otherwise the second is tried.
            // With Pleasure -60 and Arousal 70, they become -40 and 50; the sum stays the same.
            ref var lender = ref first > 50 ? ref first : ref second;
            if (low < -50 && lender > 50)
            {
                low += 20;
                lender -= 20;
            }
        }
    }

    public void OnNewSeasonStarted()
    {
        // Teammate bonds go first, so OnSeasonEnded is called only on the bonds that remain.
        ListRelationships.RemoveAll(relationship => relationship.Type == NpcRelationship.RelationshipType.Teammates);
        ListRelationships.ForEach(relationship => relationship.OnSeasonEnded());
        // Only cup wins are remembered across seasons. The mood is halved towards 0, so -55
        // becomes -27.
        ListMemories.RemoveAll(memory => memory.Type != NpcMemory.MemoryType.CupWon);
        Pleasure /= 2;
        Arousal /= 2;
        Dominance /= 2;
        daysSinceLastTalk = 0;
    }

    /// <summary>
    /// The counter starts at 0, so a new personality also counts as recently talked to until enough
    /// games have passed.
    /// </summary>
    public bool HasBeenTalkedToRecently(JungMetadata jungMetadata) => daysSinceLastTalk <= jungMetadata.DaysBeforeTalks;

    public void OnNpcTalkedTo() => daysSinceLastTalk = 0;

    private static int DrawTrait() => RandomExtension.NextInt(-100, 100);
}
