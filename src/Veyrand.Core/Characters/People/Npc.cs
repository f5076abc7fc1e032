using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <summary>The base of every character: identity, names, sex, age, temper and tags.</summary>
public abstract partial class Npc : INpc
{
    public const int GENDER_FEMALE = 0;
    public const int GENDER_MALE = 1;

    public string Id;
    public string FirstName;
    public string Name;
    public string Nickname;
    public string Avatar;
    public string CustomAvatarUrl;
    public int Gender;
    public string Bio;
    public string OriginCity;
    public int Age;

    public int AgeOfDeath { get; set; }

    public PersonalityArchetype Personality { get; set; }

    public List<NpcTag> ListTags { get; set; }

    public NpcType type;

    protected Npc()
    {
        Id = RandomExtension.GenerateId();
        Gender = GetRandomGender() ? GENDER_MALE : GENDER_FEMALE;
        Personality = (PersonalityArchetype)RandomExtension.NextInt(1, 12);
        ListTags = [];
    }

    protected Npc(string id)
        : this()
    {
        Id = id;
    }

    public enum PersonalityArchetype
    {
        None = 0,
        Innocent = 1,
        Sage = 2,
        Explorer = 3,
        Outlaw = 4,
        Magician = 5,
        Hero = 6,
        Lover = 7,
        Jester = 8,
        Everyman = 9,
        Caregiver = 10,
        Ruler = 11,
        Creator = 12,
    }

    public enum NpcTag
    {
        None = 0,
        Cook = 1,
        Painter = 2,
        Musician = 3,
        Writer = 4,
        HasHadCoachToDinner = 5,
        CoachHasRefusedDinner = 6,
        LearningToCook = 7,
        FailedCook = 8,
        FailedToPaint = 9,
        LearningToPaint = 10,
        LearningToAct = 11,
        FailedActor = 12,
        Actor = 13,
    }

    public enum NpcType
    {
        Generic = 0,
        Coach = 1,
        Scout = 2,
        Chef = 3,
    }

    public static bool GetRandomGender() => RandomExtension.GetRandomBool();

    public virtual string GetId() => Id;

    public virtual string GetFirstName() => FirstName;

    public virtual string GetName() => Name;

    public virtual NpcType GetNpcType() => type;

    public virtual string GetCompleteName() => FirstName + " " + Name;

    public virtual void OnSeasonEnded() => Age++;

    public virtual string GetAvatar() => Avatar;

    public virtual void GenerateFirstNameFromGender(ProceduralTextMetadata proceduralTextMetadata)
    {
        var names = IsMale() ? proceduralTextMetadata.ListFirstNamesMale : proceduralTextMetadata.ListFirstNamesFemale;
        FirstName = names.GenerateText();
    }

    public virtual void GenerateAvatar()
    {
        Avatar = StringExtensions.Format("portrait_{0}_europe_{1}", GetPortraitWord(), RandomExtension.NextInt(1, IsMale() ? 29 : 26));
    }

    public virtual bool IsFemale() => Gender == GENDER_FEMALE;

    public bool IsMale() => Gender != GENDER_FEMALE;

    public virtual PersonalityArchetype GetPersonality() => Personality;

    public void GenerateNames(ProceduralTextMetadata proceduralTextMetadata)
    {
        Name = proceduralTextMetadata.ListLastNames.GenerateText();
        GenerateFirstNameFromGender(proceduralTextMetadata);
    }

    public void GenerateAge(int min, int max)
    {
        Age = RandomExtension.NextInt(min, max);
        AgeOfDeath = Age + RandomExtension.NextInt(1, 30);
    }

    public virtual bool HasTag(string tagName) =>
        Enum.TryParse<NpcTag>(tagName, true, out var tag)
        && tag != NpcTag.None
        && string.Equals(tag.ToString(), tagName, StringComparison.OrdinalIgnoreCase)
        && HasTag(tag);

    public virtual bool HasTag(NpcTag tag)
    {
        ListTags ??= [];
        return ListTags.Contains(tag);
    }

    public virtual void AddTag(NpcTag tag)
    {
        if (!HasTag(tag))
        {
            ListTags.Add(tag);
        }
    }

    public virtual void RemoveTag(NpcTag tag) => ListTags?.Remove(tag);

    /// <summary>The word for the sex in the names of portraits.</summary>
    protected string GetPortraitWord() => IsMale() ? "male" : "female";
}
