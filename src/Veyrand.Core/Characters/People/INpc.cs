namespace Veyrand.Core.Characters;

/// <summary>Anybody who has a name, a sex and a temper, as texts see them.</summary>
public interface INpc
{
    string GetId();

    string GetFirstName();

    /// <summary>The family name.</summary>
    string GetName();

    string GetCompleteName();

    string GetAvatar();

    Npc.NpcType GetNpcType();

    /// <summary>The object pronoun in the language of the texts, such as "him".</summary>
    string GetGenderQualifier();

    /// <summary>The subject pronoun, such as "he".</summary>
    string GetGenderArticle();

    /// <summary>The possessive, such as "his".</summary>
    string GetGenderOwning();

    /// <summary>What a word takes on for a woman, such as the French "e".</summary>
    string GetGenderSuffix();

    bool IsFemale();

    bool HasTag(string tagName);

    bool HasTag(Npc.NpcTag tag);

    void AddTag(Npc.NpcTag tag);

    void RemoveTag(Npc.NpcTag tag);

    Npc.PersonalityArchetype GetPersonality();
}
