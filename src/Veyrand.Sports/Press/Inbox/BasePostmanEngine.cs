/*
 * Keeps the inbox as one list, oldest first, in which letters and news differ only by IsNews. Init
 * must run before anything is sent, because the templates live in postmanData. A letter starts in
 * Write, which pairs this engine with a drawn template, and sendGenericMessage files the finished
 * text. The list is loaded from the save slot on first use, and filing or deleting writes it back
 * at once.
 */
using System.Runtime.CompilerServices;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The manager's inbox: the stored list of letters and news, and the one way by which a message gets into it.</summary>
public abstract partial class BasePostmanEngine : IPostmanEngine
{
    public const string PREFS_POSTMAN = "PREFS_POSTMAN";
    /// <summary>
    /// Letters and news share this limit, so a flood of news can push out old letters.
    /// </summary>
    public const int MAX_MESSAGES = 200;
    public const string LINEBREAK = Templates.Break;

    /// <summary>
    /// The latest 16 news items are shown; older ones stay stored and still count as unread in
    /// HasUnreadMessages.
    /// </summary>
    private const int MAX_NEWS_SHOWN = 16;

    /// <summary>
    /// Tags of letters that concern running a club, which CleanInboxForMyPlayerMode deletes. A new
    /// kind of manager letter has to be added here to be cleaned out too.
    /// </summary>
    private static readonly string[] ManagerTags =
    [
        FREE_AGENCY_TAG, CONTRACT_EXTENSION_TAG, DRAFT_TAG, TRADES_TAG, MINOR_TEAM_TAG, PLOT_TAG, RIVALRY_TAG, UNIVERSITY_TAG, TUTORIAL_TAG,
        FAVORITE_PLAYER_TAG,
    ];

    /// <summary>
    /// Null until Init has run; the letters' templates and the replies are read from it.
    /// </summary>
    public PostmanData postmanData;

    /// <summary>
    /// Null means not loaded yet. Read it through GetListAllMessages, which fills it from the slot.
    /// </summary>
    private List<PostmanMessage> listMessages;

    /// <summary>
    /// A missing text or player gives an empty string, not the text unchanged.
    /// </summary>
    public static string ReplaceGenderTexts(string text, SportsPlayer player) => text == null || player == null ? "" : text.PutGender(player);

    public static string MakePlayerLink(SportsPlayer player) => player.Link();

    public void Init() => postmanData = JsonConverter.FromResFile<PostmanData>("Data/postman");

    public void SaveMessages() => DataContainer.Instance.SaveToSlot(PREFS_POSTMAN, GetListAllMessages());

    /// <summary>
    /// Returns the live list, not a copy, so later calls and SaveMessages see the same object.
    /// </summary>
    public List<PostmanMessage> GetListAllMessages() =>
        listMessages ??= DataContainer.Instance.LoadListFromSlot<PostmanMessage>(PREFS_POSTMAN);

    /// <summary>The letters, or the latest news; newest first.</summary>
    public List<PostmanMessage> GetListMessagesForInbox(bool isNews) =>
        [.. GetListAllMessages().Where(message => message.IsNews == isNews).Reverse().Take(isNews ? MAX_NEWS_SHOWN : int.MaxValue)];

    /// <summary>
    /// Find gives null when no reply set has this id.
    /// </summary>
    public PostmanReplies GetRepliesById(string id) => postmanData.ListInboxReplies.Find(replies => replies.Id == id);

    /// <summary>The one to call for a letter that answers no other, from no club in particular.</summary>
    public void SendGenericMessage(string sender, string subject, string message, string tag, bool isNews) =>
        sendGenericMessage(sender, subject, message, tag, tagId: null, senderTeamId: null, isNews);

    public void SendGenericArticleMessage(string title, string text, string sender, string articleId) =>
        sendGenericMessage(sender, title, text, MAGAZINE_TAG, articleId, senderTeamId: null, isNews: true);

    /// <summary>Files a message and answers it; without a text nothing is sent.</summary>
    public PostmanMessage sendGenericMessage(
        string sender, string subject, string message, string tag, string tagId, string senderTeamId, bool isNews, string possibleRepliesId = null)
    {
        if (message == null)
        {
            return null;
        }

        var sent = new PostmanMessage(RandomExtension.GenerateId(), sender, subject, message.Expand(), tag, tagId, senderTeamId, isNews)
        {
            PossibleRepliesId = possibleRepliesId,
        };
        var messages = GetListAllMessages();
        messages.Add(sent);
        // At 200 stored messages the new one makes 201, and dropping index 0, the oldest, brings
        // it back to 200. It does not matter whether that one is a letter, a news item or unread.
        if (messages.Count > MAX_MESSAGES)
        {
            messages.RemoveAt(0);
        }

        SaveMessages();
        return sent;
    }

    public void DeleteMessage(PostmanMessage message) => DeleteMessages([message]);

    /// <summary>
    /// The parameter hides the field of the same name, so the stored list is reached through
    /// GetListAllMessages. The set is built before anything is removed, so passing the stored list
    /// itself also works.
    /// </summary>
    public void DeleteMessages(IReadOnlyList<PostmanMessage> listMessages)
    {
        GetListAllMessages().RemoveAll(listMessages.ToHashSet().Contains);
        SaveMessages();
    }

    /// <summary>Deletes every letter; the news stay.</summary>
    public void DeleteAllMessages() => DeleteMessages(GetListMessagesForInbox(isNews: false));

    /// <summary>
    /// Starts from the letters alone, so news survive even with a manager's tag.
    /// </summary>
    public void CleanInboxForMyPlayerMode(bool doesNotWantToManageStadium) => DeleteMessages(GetListMessagesForInbox(isNews: false)
        .FindAll(letter => ManagerTags.Contains(letter.tag) || (doesNotWantToManageStadium && letter.tag == BALLPARK_TAG)));

    public void MarkAsRead(PostmanMessage message, bool shouldSave)
    {
        message.SetHasReadIt();
        if (shouldSave)
        {
            SaveMessages();
        }
    }

    /// <summary>
    /// Marks all stored news, not just those shown, and skips the save when nothing was unread.
    /// </summary>
    public void MarkNewsAsRead()
    {
        if (HasUnreadMessages(isNews: true))
        {
            GetListAllMessages().FindAll(message => message.IsNews).ForEach(message => message.SetHasReadIt());
            SaveMessages();
        }
    }

    public bool HasUnreadMessages(bool isNews) => GetListAllMessages().Exists(message => message.IsNews == isNews && !message.IsRead);

    /// <summary>
    /// The compiler fills name with the text of the argument, such as
    /// "postmanData.listPlayoffsMessages", and Draw receives it. Callers should therefore pass the
    /// template list directly and leave name out.
    /// </summary>
    private protected Letter Write(IEnumerable<PostmanMessage> templates, [CallerArgumentExpression(nameof(templates))] string name = null) =>
        new(this, templates.Draw(name));
}
