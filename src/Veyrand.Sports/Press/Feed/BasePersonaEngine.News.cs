/*
 * Writes the feed's posts about events away from the field. Most methods draw a text from
 * personaData, fill in its tokens and hand it to Report, which posts it under a random journalist;
 * the fan posts go through addArbitraryFanMessage or AddGenericMessage with a random fan. PutClub,
 * PutTeams, PutStaff and PostTournament hold the replacements that several events share. Init has
 * to come first, and the two career milestones also need InitFlavorData, since their texts live in
 * PersonaFlavorData.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The posts about the calendar, trades, staff, milestones and cups.</summary>
public abstract partial class BasePersonaEngine
{
    /// <summary>How the sport files the post about a trade.</summary>
    protected virtual PersonaMessage.PersonaTag TradeTag => PersonaMessage.PersonaTag.None;

    public virtual void addArbitraryFanMessage(string message) => AddGenericMessage(personaData.listFans.Draw(), message);

    public virtual void addDraftMessage(PersonaCommentator commentator, string content) => AddGenericMessage(commentator, content);

    public virtual void createNewSeasonMessage() => Report(personaData.listEndSeasonMessages.Draw());

    public virtual void createOffseasonMessage() => Report(personaData.listOffseasonMessages.Draw());

    public void AddEndOffseasonMessages() => Report(personaData.listEndOffseasonMessages.Draw());

    public void OnTeamCreated(SportsTeam coachTeam)
    {
        // Works on a copy, because each text used is removed to keep it from coming twice and the
        // shared pool must stay whole. The loop ends at the wanted number or when the copy runs
        // out: five wanted from three texts gives three posts.
        var unused = personaData.ListBeginningNewsMessages.ToList();
        for (var i = 0; i < personaData.NumberOfBeginningMessagesToPost && unused.Draw(nameof(personaData.ListBeginningNewsMessages)) is { } text; i++)
        {
            unused.Remove(text);
            addArbitraryFanMessage(PutClub(text, coachTeam));
        }
    }

    public virtual PersonaMessage addTradeMessage(
        SportsTeam coachTeam,
        SportsTeam secondTeam,
        IReadOnlyList<SportsPlayer> listCoachTeamSelectedPlayers,
        IReadOnlyList<SportsPlayer> listSecondTeamSelectedPlayers)
    {
        // The player lists must be filled in before PutTeams runs. TEAM2_PLAYERS begins with
        // TEAM2, so naming the teams first would put the second team's name there and leave
        // _PLAYERS behind.
        var text = personaData.listTradeMessages.Draw()
            .Put("COACH_PLAYERS", Names(listCoachTeamSelectedPlayers))
            .Put("TEAM2_PLAYERS", Names(listSecondTeamSelectedPlayers));
        // The post is held back from the store until its tag is set; saving at once would store it
        // untagged. If there was no reporter or no text, post is null, the tag is skipped and the
        // caller gets null.
        var post = AddGenericMessage(GetRandomReporter(), PutTeams(text, coachTeam, secondTeam), shouldSave: false);
        post?.Tag = TradeTag;
        SaveMessages();
        return post;

        // A side that gives up no players is described as sending draft picks, so the sentence
        // never has a gap; two players become a list such as "A, B".
        static string Names(IReadOnlyList<SportsPlayer> players) =>
            players.Count == 0 ? "draft picks" : string.Join(", ", players.Select(player => player.name));
    }

    public void AddTradeCanceledAiMessage(SportsTeam team, SportsTeam secondTeam) =>
        Report(PutTeams(personaData.ListTradeAiCanceledMessages.Draw(), team, secondTeam));

    public void AddTradeRumorMessage(SportsPlayer player, SportsTeam team, SportsTeam secondTeam) =>
        Report(PutTeams(personaData.ListTradeRumorMessages.Draw().Put("PLAYER", player.Link()), team, secondTeam));

    public void AddScoutingRumorMessage(SportsPlayer player, SportsTeam coachTeam, DraftScout scout) =>
        Report(personaData.ListScoutingRumors.Draw().Put("PLAYER", player.Link()).Put("SCOUT", scout.Name.Bold()).Put("TEAM", coachTeam.InSentence()));

    public void AddRetiringPlayerMessages(SportsTeam coachTeam, SportsPlayer player) =>
        Report(PutStaff(personaData.ListRetiringPlayerMessages.Draw().Put("PLAYER", player.Link()), coachTeam.coachName, coachTeam));

    public void AddHofMessages(SportsTeam coachTeam, SportsPlayer player) =>
        Report(PutStaff(personaData.ListHofMessages.Draw().Put("PLAYER", player.Link()), coachTeam.coachName, coachTeam));

    /// <summary>
    /// The coach named here is the one being hired, not the team's coachName, which is why PutStaff
    /// takes the name as a separate argument.
    /// </summary>
    public void AddCoachHiredMessage(SportsTeam team, MinorCoach coach) => Report(PutStaff(personaData.ListCoachHiredMessages.Draw(), coach.Name, team));

    public void AddMinorCoachHiredMessage(SportsTeam team, MinorCoach coach, MinorTeam minorTeam) =>
        Report(PutStaff(personaData.ListMinorCoachHiredMessages.Draw().Put("MINOR", minorTeam.Name.Bold()), coach.Name, team));

    public void AddSentToMinorsMessage(SportsPlayer player, SportsTeam team, MinorTeam minorTeam) => Report(
        PutStaff(
            personaData.ListPlayerSentToMinorsMessages.Draw().Put("PLAYER", player.name.Bold()).Put("MINOR", minorTeam.Name.Bold()),
            team.coachName,
            team));

    public void OnCareerWinsMilestoneReached(SportsTeam team, int wins) =>
        Report(PersonaFlavorData.ListMilestoneWinsMessages.Draw().Put(COACH_TOKEN, team.coachName).Put("WINS", wins));

    /// <summary>
    /// The number of games goes into the WINS token, so texts in this pool must use WINS for it,
    /// just as the pool for career wins does.
    /// </summary>
    public void OnPlayerCareerGamesMilestoneReached(SportsTeam team, SportsPlayer player, int games) => Report(
        PersonaFlavorData.ListPlayerMilestoneGamesPlayedMessages.Draw()
        .Put(COACH_TOKEN, team.coachName).Put("PLAYER", player.Link()).Put("TEAM", team.teamCompleteName.Bold()).Put("WINS", games));

    public void AddAlumniCupOpeningMessage() => Report(personaData.ListAlumniCupMessages.Draw());

    public void AddWorldCupChampionMessage(SportsTeam team) =>
        AddGenericMessage(personaData.listFans.Draw(), personaData.ListWorldCupEndMessages.Draw().Put("TEAM", team.InSentence()));

    public void AddInSeasonTournamentOpeningMessage(SportsTeam team) => PostTournament(personaData.ListInSeasonTournamentStartFanMessages.Draw(), team);

    public void AddInSeasonTournamentEndMessage(SportsTeam championTeam) =>
        PostTournament(personaData.ListInSeasonTournamentEndMessages.Draw(), championTeam);

    /// <summary>
    /// Uses the bare city and team name, whereas PutTeams and PutStaff insert the form made by
    /// InSentence; a text has to be worded for the helper that fills it.
    /// </summary>
    private static string PutClub(string text, SportsTeam team) => text.Put(COACH_TOKEN, team.coachName).Put("CITY", team.city).Put("TEAM", team.name);

    /// <summary>
    /// TEAM2 goes first, since replacing TEAM would also hit the start of TEAM2.
    /// </summary>
    private static string PutTeams(string text, SportsTeam team, SportsTeam secondTeam) =>
        text.Put("TEAM2", secondTeam.InSentence()).Put("TEAM", team.InSentence());

    private static string PutStaff(string text, string coachName, SportsTeam team) => text.Put(COACH_TOKEN, coachName.Bold()).Put("TEAM", team.InSentence());

    /// <summary>
    /// Both tournament posts come from a random fan and are stored at once, because
    /// addArbitraryFanMessage saves by default.
    /// </summary>
    private void PostTournament(string text, SportsTeam team) => addArbitraryFanMessage(text
        .Put("TEAM", team.InSentence())
        .Put(RANDOM_CITY_TOKEN, ProceduralTextMetadata.ListCities.GenerateText())
        .Put("CITY", team.city)
        .Put(COACH_TOKEN, team.coachName));
}
