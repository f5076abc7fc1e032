/*
 * Gives a staff member an identity that is partly drawn at random: gender and personality are
 * drawn on creation, while the first name and portrait wait for a call. Gender has to be settled
 * before either of those is generated, because it picks the list of names and the range of
 * portraits. The text helpers also read it, to supply pronouns and endings for sentences about the
 * person.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>What coaches and scouts have in common: a name, a face, a temper and tags.</summary>
public abstract class StaffMember(string id) : INpc
{
    public const int GENDER_FEMALE = Npc.GENDER_FEMALE;
    public const int GENDER_MALE = Npc.GENDER_MALE;

    protected const int MAX_LEVEL = 5;

    public string Id = id;
    public string FirstName;
    public string Name;
    public string Bio;
    public int Gender = Npc.GetRandomGender() ? GENDER_MALE : GENDER_FEMALE;
    public int Age;
    public int Level = 1;
    public int UniversityId;
    public bool IsLegendary;
    public string Avatar;
    public Npc.PersonalityArchetype Personality = (Npc.PersonalityArchetype)RandomExtension.NextInt(1, 12);
    public List<Npc.NpcTag> listTags = [];

    public string GetId() => Id;

    /// <summary>
    /// Falls back on the last name, so that a sentence still has a name to show when no first name
    /// was set.
    /// </summary>
    public string GetFirstName() => string.IsNullOrEmpty(FirstName) ? Name : FirstName;

    public string GetName() => Name;

    public string GetCompleteName() => string.IsNullOrEmpty(FirstName) ? Name : FirstName + " " + Name;

    public string GetAvatar() => Avatar;

    public abstract Npc.NpcType GetNpcType();

    public string GetGenderQualifier() => IsFemale() ? "her" : "him";

    public string GetGenderArticle() => IsFemale() ? "she" : "he";

    public string GetGenderOwning() => IsFemale() ? "her" : "his";

    /// <summary>
    /// French adds an "e" to many words that describe a woman; other languages get an empty suffix,
    /// as does a missing translation service.
    /// </summary>
    public string GetGenderSuffix() => IsFemale() && TranslationService.Instance?.GetLanguageCode(false) == "fr" ? "e" : "";

    public bool IsFemale() => Gender == GENDER_FEMALE;

    /// <summary>
    /// Matches the tag by its enum name, ignoring case. None is left out, so asking for "none"
    /// answers false even if the list holds that value.
    /// </summary>
    public bool HasTag(string tagName) =>
        listTags.Exists(tag => tag != Npc.NpcTag.None && string.Equals(tag.ToString(), tagName, StringComparison.OrdinalIgnoreCase));

    public bool HasTag(Npc.NpcTag tag) => listTags.Contains(tag);

    public void AddTag(Npc.NpcTag tag)
    {
        if (!HasTag(tag))
        {
            listTags.Add(tag);
        }
    }

    public void RemoveTag(Npc.NpcTag tag) => listTags.Remove(tag);

    public Npc.PersonalityArchetype GetPersonality() => Personality;

    public void GenerateFirstNameFromGender(ProceduralTextMetadata words) =>
        FirstName = (IsFemale() ? words.ListFirstNamesFemale : words.ListFirstNamesMale).GenerateText();

    /// <summary>Makes him the player he was: of the same sex, with his first name if he had one, and with a face to match.</summary>
    public void TakeAfter(SportsPlayer player, ProceduralTextMetadata words)
    {
        // The gender is copied first because the generated name and the portrait both depend on
        // it.
        Gender = player.Gender;
        GenerateFirstNameFromGender(words);
        // The name generated above stays only when the player has no first name of his own.
        FirstName = player.FirstName.isNotEmpty() ? player.FirstName : FirstName;
        DrawPortrait();
    }

    public bool HasReachedMaxLevel() => Level >= MAX_LEVEL;

    public bool HasPositiveAttitude() => Personality is not (Npc.PersonalityArchetype.Sage or Npc.PersonalityArchetype.Explorer
        or Npc.PersonalityArchetype.Outlaw or Npc.PersonalityArchetype.Magician or Npc.PersonalityArchetype.Everyman or Npc.PersonalityArchetype.Ruler);

    internal void DrawPortrait() =>
        Avatar = "npc_portrait_{0}_{1}".Format(IsFemale() ? "female" : "male", RandomExtension.NextInt(1, IsFemale() ? 19 : 29));
}
