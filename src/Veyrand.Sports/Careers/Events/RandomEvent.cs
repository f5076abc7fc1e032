using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>A short story scene of a sports career: a text, its choices, and the people it is about.</summary>
public partial class RandomEvent
{
    public const string UNIVERSITY_TOKEN = "UNIVERSITY";
    public const string PLAYER_TOKEN = "PLAYER";
    public const string PLAYER2_TOKEN = "PLAYER2";
    public const string BAND_TOKEN = "BAND";
    public const string NAME_TOKEN = "NPC_RNAME";
    public const string NPC_FIRST_NAME = "NPCFNAME";
    public const string NPC_NAME = "NPCNAME";

    public string Id = RandomExtension.GenerateId();

    [MustBeSet]
    public string Title;

    [MustBeSet]
    public string Text;

    public bool IsUnique;
    public bool RequiresAPlayer;
    public bool RequiresABatter;
    public bool RequiresAPitcher;
    public bool RequiresAnAllStar;
    public bool RequiresANpc;
    public List<Npc.NpcTag> ListNpcConditionTags = [];
    public List<Npc.NpcTag> ListNpcInvertedConditionTags = [];
    public List<Npc.NpcType> ListPermittedNpcTypes = [];
    public bool IsRareEvent;

    [Percent]
    public int RareEventProbability = 50;

    public List<AudioClip> ListPossibleSfx = [];
    public List<RandomEventCondition> ListConditions = [];

    [MustBeSet]
    public List<RandomEventChoice> ListChoices = [];

    [NonSerialized]
    public SportsPlayer SelectedPlayer;

    [NonSerialized]
    public SportsPlayer SecondaryPlayer;

    [NonSerialized]
    public SportsPlayer ThirdPlayer;

    [NonSerialized]
    public INpc SelectedNpc;

    [NonSerialized]
    public Dictionary<string, string> MapTokensAndValues;

    /// <summary>Every event that speaks of love, a wedding or a baby is a LOVE_STORY.</summary>
    public RandomEventStoryArc StoryArc;

    public enum RandomEventStoryArc
    {
        NONE = 0,
        IVO_MARREK = 1,
        BAND = 2,
        COACH_MENTOR = 3,
        ABRA = 4,
        LOVE_STORY = 5,
        MY_FRANCHISE_PLAYER = 6,
        MOOSE = 7,
    }

    public virtual bool IsMiniInterview() => false;

    /// <summary>A copy to fill and show, so that the catalogue stays as it was written. Sounds, traits and conditions are shared.</summary>
    public RandomEvent Copy()
    {
        var copy = (RandomEvent)MemberwiseClone();
        copy.ListChoices = ListChoices.ConvertAll(choice => choice.Copy());
        return copy;
    }

    /// <summary>What must be remembered of the choice, or null.</summary>
    public RandomEventSavedData OnChoicePicked(int choiceIndex)
    {
        SelectedPlayer = null;
        var choice = ListChoices[choiceIndex];
        if (!choice.ShouldSaveForLater)
        {
            return null;
        }

        return new RandomEventSavedData
        {
            EventId = Id,
            ChoiceId = choice.ChoiceId.isNotEmpty() ? choice.ChoiceId : null,
            Tokens = MapTokensAndValues?.Where(token => choice.ListTokensToSave.Contains(token.Key)).ToDictionary(),
        };
    }

    /// <summary>Love, weddings and babies are told of adults only.</summary>
    internal bool CanBeAbout(SportsPlayer player) => StoryArc != RandomEventStoryArc.LOVE_STORY || LoveRule.IsAdult(player.age);

    internal bool IsStillNewTo(PlayerProfile profile) => !IsUnique || profile.ListUniqueEvents?.Contains(Id) == false;

    internal RandomEventCondition FindCondition(RandomEventCondition.ConditionType type) => ListConditions?.Find(condition => condition.Type == type);
}
