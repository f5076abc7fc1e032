/*
 * Builds one inbox message from the texts of a template, then hands it to the inbox with Send.
 * Each call changes this same object and returns it, so calls can be chained and a later one works
 * on what the earlier ones left. The template itself is not written to, because the texts are
 * replaced in the letter's own fields.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>A letter while it is being written: a copy of a template's texts, and how it will be filed. Without a template it has no body.</summary>
internal sealed class Letter(BasePostmanEngine inbox, PostmanMessage template)
{
    private string sender = template?.sender;
    private string senderTeamId;
    private string tag;
    private string tagId;
    private string repliesId;
    private bool isNews;

    public string Subject { get; private set; } = template?.subject;

    public string Body { get; private set; } = template?.body;

    public Letter Put(string token, string value) => Rewrite(body => body.Put(token, value));

    public Letter Put(string token, int value) => Rewrite(body => body.Put(token, value));

    public Letter PutCoach(SportsTeam team) => Put(BasePostmanEngine.COACH_TOKEN, team.coachName);

    public Letter PutCity(SportsTeam team) => Put(BasePostmanEngine.CITY_TOKEN, team.city);

    public Letter PutTeam(string name) => Put(BasePostmanEngine.TEAM_TOKEN, name);

    public Letter PutPlayer(string name) => Put(BasePostmanEngine.PLAYER_TOKEN, name);

    public Letter PutGender(SportsPlayer player) => Rewrite(body => BasePostmanEngine.ReplaceGenderTexts(body, player));

    /// <summary>Adds a list below the text, behind an empty line.</summary>
    public Letter Append(string lines) => Rewrite(body => body + Templates.Break + Templates.Break + lines);

    /// <summary>
    /// A null body stays null and the change is not called, so the Put methods can be chained on a
    /// letter without a template.
    /// </summary>
    public Letter Rewrite(Func<string, string> change)
    {
        Body = Body == null ? null : change(Body);
        return this;
    }

    /// <summary>
    /// Unlike Rewrite, this calls the change even when the subject is null, so the change must cope
    /// with that.
    /// </summary>
    public Letter RewriteSubject(Func<string, string> change)
    {
        Subject = change(Subject);
        return this;
    }

    public Letter PutInSubject(string token, string value) => RewriteSubject(subject => subject.Put(token, value));

    public Letter PutInSender(string token, string value) => From(sender.Put(token, value));

    public Letter From(string name)
    {
        sender = name;
        return this;
    }

    /// <summary>Signed by a player, and filed under him and his club.</summary>
    public Letter From(SportsPlayer player, SportsTeam team)
    {
        // Without a team the letter carries no club id. The player's id goes into the tag id, so a
        // later About replaces it.
        senderTeamId = team?.id;
        return From(player.name).About(player.id);
    }

    public Letter Tagged(string label)
    {
        tag = label;
        return this;
    }

    public Letter About(string id)
    {
        tagId = id;
        return this;
    }

    public Letter AsNews(bool isNewsItem = true)
    {
        isNews = isNewsItem;
        return this;
    }

    public Letter WithReplies()
    {
        // Replies are opt-in: a letter that skips this call is sent with a null replies id, even
        // if its template has one.
        repliesId = template?.PossibleRepliesId;
        return this;
    }

    public PostmanMessage Send() => inbox.sendGenericMessage(sender, Subject, Body, tag, tagId, senderTeamId, isNews, repliesId);
}
