/*
 * Keeps the feed of posts in memory and in the save slot, and gives the other parts of the class
 * their way into it. Both AddGenericMessage overloads end in Post, which rejects incomplete posts,
 * resolves random wording, trims the feed and saves if asked. Init must load personaData before
 * anything draws from it. Callers that add several posts, or change one after adding it, pass
 * shouldSave false and call SaveMessages afterwards.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The social feed: its rolling list, its store, and the ways in which a post gets into it.</summary>
public abstract partial class BasePersonaEngine : BaseProceduralTextEngine, IPersonaEngine
{
    public const string PREFS_PERSONA = "PREFS_PERSONA";
    public const string RESOURCE = "Data/persona";
    public const int MAX_PERSONA_MESSAGES = 24;

    public PersonaFlavorData PersonaFlavorData;
    public PersonaData personaData;

    private List<PersonaMessage> listMessages;

    // Read before the first post too: otherwise that post would replace the stored feed.
    private List<PersonaMessage> Feed => listMessages ??= DataContainer.Instance.LoadListFromSlot<PersonaMessage>(PREFS_PERSONA);

    public void Init() => personaData = JsonConverter.FromResFile<PersonaData>(RESOURCE);

    public void InitFlavorData(PersonaFlavorData flavorData) => PersonaFlavorData = flavorData;

    /// <summary>
    /// Returns a new list, so a caller may reorder or filter it without changing the feed; the
    /// posts in it are the same objects.
    /// </summary>
    public List<PersonaMessage> GetListMessages() => [.. Feed];

    public void SaveMessages() => DataContainer.Instance.SaveToSlot(PREFS_PERSONA, Feed);

    /// <summary>
    /// Empties only the list in memory; the slot keeps the old posts until the next save.
    /// </summary>
    public void ClearMessages() => Feed.Clear();

    /// <summary>
    /// A null commentator is allowed: its name is null too, so Post drops the message.
    /// </summary>
    public PersonaMessage AddGenericMessage(
        PersonaCommentator commentator, string content, bool shouldSave = true, int priority = 0, string gameScoreId = null) =>
        Post($"{commentator?.id}", commentator?.name, content, gameScoreId, priority, shouldSave);

    public PersonaMessage AddGenericMessage(string fanName, string content, bool shouldSave = true, int priority = 0, string fanId = null) =>
        Post(fanId ?? fanName, fanName, content, gameScoreId: null, priority, shouldSave);

    public PersonaMessage AddPollMessage(SportsTeam coachTeam, string text, string choice1, string choice2)
    {
        var poll = AddGenericMessage(coachTeam.teamCompleteName, text, shouldSave: false, fanId: coachTeam.id);
        // The choices are set before the save, so that the stored poll has them.
        poll?.SetPollData(choice1, choice2);
        SaveMessages();
        return poll;
    }

    public PersonaCommentator GetRandomReporter() => personaData.listJournalists.Draw();

    public PersonaCommentator getCommentatorById(int id) => null;

    public PersonaCommentator getJournalistById(int id) => null;

    public PersonaCommentator getAnalystById(int id) => null;

    public int getAdviceType(SportsTeam team, bool doesCoaching) => 0;

    public string GetMoundVisitMessage(SportsPlayer player)
    {
        // Energy 20 gives level 2, 40 gives 1, and 50 or more gives 0; morale below 25 gives 1,
        // anything else -1. A line must match both levels exactly, and if none does the result is
        // null.
        var energyLevel = player.energy < 25 ? 2 : player.energy < 50 ? 1 : 0;
        var moraleLevel = player.morale < 25 ? 1 : -1;
        return personaData.listMoundVisitMessages.Where(line => line.energyLevel == energyLevel && line.moraleLevel == moraleLevel).Draw()?.message;
    }

    public Pair<PersonaNickname, PersonaNicknameCategory> getNicknameForPlayer(SportsPlayer player)
    {
        // Category 0 suits every personality; the others only their own. The result is null if no
        // category or no nickname can be drawn.
        var category = personaData.listNicknameCategories.Where(family => family.id == 0 || family.id == player.personality).Draw();
        return category?.listNicknames.Draw() is { } nickname ? new(nickname, category) : null;
    }

    /// <summary>A stored post by any journalist.</summary>
    protected PersonaMessage Report(string content) => AddGenericMessage(GetRandomReporter(), content);

    private PersonaMessage Post(string authorId, string author, string content, string gameScoreId, int priority, bool shouldSave)
    {
        if (author == null || content == null)
        {
            return null;
        }

        var post = new PersonaMessage(authorId, author, ReplaceAllProceduralText(content, '|'), gameScoreId, priority);
        // New posts go to the end, so index 0 is the oldest: a 25th post pushes out the first.
        Feed.Add(post);
        if (Feed.Count > MAX_PERSONA_MESSAGES)
        {
            Feed.RemoveAt(0);
        }

        if (shouldSave)
        {
            SaveMessages();
        }

        return post;
    }
}
