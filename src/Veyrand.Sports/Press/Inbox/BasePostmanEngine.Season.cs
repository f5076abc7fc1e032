/*
 * Sends the letters that follow the season's calendar and the fortunes of players, coaches and the
 * minor team. Each method draws a template through Write, fills it and sends it. SendMood serves
 * the angry and happy letters and stays silent without a suitable player, and FromMinorCoach
 * prepares the minor team's letters but leaves sending to its caller. Subclasses change the
 * outcome by overriding GetPlayersWhoThank or sendTradeDeadlineMessages.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>Letters about the calendar, the manager's own players, coaches and the minor team.</summary>
public abstract partial class BasePostmanEngine
{
    /// <summary>
    /// Exclusive bound: morale 19 counts as angry, 20 does not.
    /// </summary>
    private const int ANGRY_BELOW_MORALE = 20;
    /// <summary>
    /// Exclusive bound: morale 81 counts as happy, 80 does not.
    /// </summary>
    private const int HAPPY_ABOVE_MORALE = 80;

    public void sendTutorialMessage(SportsTeam team, IReadOnlyList<string> listNames)
    {
        // Drawn once and kept, so that the sender and the assistant named in the text are the same
        // person.
        var assistant = listNames.Draw();
        Write(postmanData.listTutorialMessages).From(assistant)
            .Put("ASSISTANT", assistant)
            .PutTeam(team.InSentence())
            .PutCoach(team)
            .Tagged(TUTORIAL_TAG)
            .Send();
    }

    public void sendRateTheAppMessage(SportsTeam team) => Write(postmanData.listRateAppMessages).PutCoach(team).Tagged(RATE_APP_TAG).Send();

    /// <summary>
    /// Numbers the teams in the order received, so the caller must sort them first; the league
    /// engines have overloads that do so by projected wins. BoldIf covers the whole row of the
    /// coach's own team.
    /// </summary>
    public void SendYearProjectionsMessage(IReadOnlyList<SportsTeam> listSortedTeams, string coachTeamId) => Write(postmanData.ListYearProjectionMessages)
        .Append(listSortedTeams.Lines((team, place) => $"{place}.{team.teamCompleteName}{LINEBREAK}".BoldIf(team.id == coachTeamId)))
        .Send();

    /// <summary>
    /// The first team is the one the letter is about, so the list must be sorted with the leader in
    /// front and must not be empty.
    /// </summary>
    public void sendPowerRankingsMessage(IReadOnlyList<SportsTeam> listTeams, string articleId) => Write(postmanData.listPowerRankingsMessages)
        .PutTeam(listTeams[0].InSentence()).PutCoach(listTeams[0]).Tagged(POWER_RANKINGS_TAG).About(articleId).AsNews().Send();

    public virtual void sendTradeDeadlineMessages(SportsTeam team) =>
        Write(postmanData.listTradeDeadlineMessages).PutInSender(CITY_TOKEN, team.city).PutCoach(team).Send();

    public void sendPlayoffsMessage() => Write(postmanData.listPlayoffsMessages).AsNews().Send();

    public void sendSpringTrainingBeginningMessage() => Write(postmanData.listSpringTrainingBeginningMessages).AsNews().Send();

    public void sendSpringTrainingEndMessage() => Write(postmanData.listSpringTrainingEndMessages).AsNews().Send();

    /// <summary>
    /// The coach addressed is that of randomTeam, and the length of absence is read from the player
    /// at the moment of sending.
    /// </summary>
    public void SendInjuryReport(SportsTeam randomTeam, SportsPlayer player) => Write(postmanData.ListInjuryReportMessages)
        .PutCoach(randomTeam).Put("DAYS", player.InjuryDays).PutPlayer(player.name).PutGender(player).Send();

    public void SendPlayerWelcomeMessage(SportsTeam coachTeam, SportsPlayer player) =>
        Write(postmanData.ListWelcomePlayerMessages).From(player, coachTeam).PutCoach(coachTeam).WithReplies().Send();

    public void SendPlayerTrainingRequestMessage(SportsTeam coachTeam, SportsPlayer player) =>
        Write(postmanData.ListPlayerTrainingRequestMessages).From(player, coachTeam).PutCoach(coachTeam).Send();

    /// <summary>
    /// The sender is the player and his club is team; secondTeam is the other club in the rumor and
    /// appears only by its city.
    /// </summary>
    public void AddTradeRumorPlayerReactionMessage(SportsPlayer player, SportsTeam team, SportsTeam secondTeam) => Write(postmanData.ListTradePlayerReactions)
        .From(player, team).PutPlayer(player.Link()).Put("TEAM2", secondTeam.city).PutTeam(team.InSentence()).PutCoach(team).WithReplies().Send();

    /// <summary>
    /// Takes the first player in roster order under the limit, not the unhappiest one. If nobody is
    /// under it, FirstOrDefault gives null and SendMood sends nothing.
    /// </summary>
    public void sendAngryPlayerMessage(SportsTeam team) =>
        SendMood(() => Write(postmanData.listAngryPlayerMessages), team, team.GetListAllPlayers().FirstOrDefault(player => player.morale < ANGRY_BELOW_MORALE));

    /// <summary>
    /// The candidates come from GetPlayersWhoThank, so a league can narrow them, and one of those
    /// above the limit is sampled. The angry letter looks at the whole roster instead.
    /// </summary>
    public void sendHappyPlayerMessage(SportsTeam team) =>
        SendMood(() => Write(postmanData.listHappyPlayerMessages), team, GetPlayersWhoThank(team).Where(player => player.morale > HAPPY_ABOVE_MORALE).Sample());

    public void SendFavoritePlayerLevelUpMessage(SportsTeam coachTeam, SportsPlayer player) => Write(postmanData.ListPlayerGoalAchievedMessages)
        .PutPlayer(player.name.Bold()).PutTeam(coachTeam.InSentence()).PutCoach(coachTeam).PutGender(player).Tagged(FAVORITE_PLAYER_TAG).Send();

    /// <summary>
    /// One bold name per row; the place that Lines passes is ignored, so the list is not numbered.
    /// </summary>
    public void sendRetiringPlayersMessage(SportsTeam team, IReadOnlyList<SportsPlayer> listPlayers) => Write(postmanData.listRetiringPlayersMessages)
        .PutInSender(TEAM_TOKEN, team.name).PutCoach(team).Put("PLAYERS", listPlayers.Lines((player, _) => player.name.Bold() + LINEBREAK)).Send();

    public void sendSoonRetiringPlayerMessage(SportsTeam team, SportsPlayer newHofPlayer) =>
        Write(postmanData.listSoonRetiringPlayerMessages).From(newHofPlayer.name).PutCoach(team).PutPlayer(newHofPlayer.name).Send();

    public void sendHofMessage(SportsTeam team, SportsPlayer newHofPlayer) =>
        Write(postmanData.listHofMessages).From(newHofPlayer.name).PutCoach(team).PutPlayer(newHofPlayer.name).PutCity(team).Send();

    public void SendHofPlayerRequestMessage(SportsTeam coachTeam, IReadOnlyList<RetiredPlayer> listRetiredPlayers)
    {
        // Only players whose number is not yet retired can ask. The null-conditional call skips
        // the rest of the chain for a null list, so a null list, like one without a candidate,
        // sends nothing.
        if (listRetiredPlayers?.Where(player => !player.IsNumberRetired).Sample() is { } veteran)
        {
            Write(postmanData.ListHofPlayerRequestMessages).From(veteran.Name)
                .PutPlayer(veteran.Name)
                .PutCoach(coachTeam)
                .PutTeam(coachTeam.InSentence())
                .Send();
        }
    }

    public void SendFiredAiCoachMessage(SportsTeam coachTeam)
    {
        // The same function is applied to subject and body, so both name the same coach, city and
        // team.
        Write(postmanData.ListFiredAiCoachMessages).RewriteSubject(Fill).Rewrite(Fill).AsNews().Send();

        // Expands the text before the names go in. The subject depends on this, as
        // sendGenericMessage expands only the body.
        string Fill(string text) => text.Expand().Put(COACH_TOKEN, coachTeam.coachName).Put(CITY_TOKEN, coachTeam.city).Put(TEAM_TOKEN, coachTeam.InSentence());
    }

    /// <summary>
    /// formerTeam only fills OLD_TEAM; the coach and team named in the rest of the letter are those
    /// of newTeam.
    /// </summary>
    public void SendCoachChangedTeamCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam) => Write(postmanData.ListChangedCoachTeamInCareerMode)
        .PutCoach(newTeam).Put("OLD_TEAM", formerTeam.teamCompleteName).PutTeam(newTeam.teamCompleteName).AsNews().Send();

    public void SendNewCoachTeamWelcomeCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam)
    {
        // Generated once and stored, because the name is used both as the sender and inside the
        // text; a second call could give another name.
        var name = DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata.ListFirstNames.GenerateText();
        Write(postmanData.ListNewCoachWelcomeCareerMode).From(name).Put("RNAME", name).PutCoach(newTeam).PutTeam(newTeam.teamCompleteName).Send();
    }

    /// <summary>
    /// Wins and losses are added after FromMinorCoach returns, which works because that helper
    /// hands back the letter unsent.
    /// </summary>
    public void SendMinorTeamReportMessage(SportsTeam playerTeam, MinorTeam minorTeam) =>
        FromMinorCoach(Write(postmanData.listMinorTeamReportMessages), playerTeam, minorTeam)
            .Put("WINS", minorTeam.Wins).Put("LOSSES", minorTeam.Losses).Send();

    public void SendMinorCoachLevelUpMessage(SportsTeam playerTeam, MinorTeam minorTeam) =>
        FromMinorCoach(Write(postmanData.ListMinorTeamLevelUpMessages), playerTeam, minorTeam).Send();

    public void SendMinorCoachRetireMessage(MinorTeam minorTeam, MinorCoach minorCoach) => Write(postmanData.ListMinorCoachRetiresMessages)
        .From(minorCoach.Name).Put("NAME", minorCoach.Name).PutTeam(minorTeam.Name).Tagged(MINOR_TEAM_TAG).Send();

    public void SendCoachRetireMessage(MinorCoach coach) =>
        Write(postmanData.ListCoachRetiresMessages).From(coach.Name).Put("NAME", coach.Name).Tagged(FRONT_OFFICE_TAG).Send();

    /// <summary>
    /// Players who may write the happy letter; by default the whole roster. An override narrows who
    /// can thank the coach without touching the morale check.
    /// </summary>
    protected virtual IEnumerable<SportsPlayer> GetPlayersWhoThank(SportsTeam team) => team.GetListAllPlayers();

    /// <summary>
    /// Fills what the minor coach's letters share and returns the letter so that the caller can add
    /// tokens and send it. The sender line joins the coach and the club as "coach of club", with
    /// the club's first letter lowered because it stands in mid-phrase.
    /// </summary>
    private static Letter FromMinorCoach(Letter letter, SportsTeam playerTeam, MinorTeam minorTeam)
    {
        var coach = minorTeam.GetCurrentCoach().Name;
        var club = minorTeam.GetTeamCompleteName(playerTeam);
        return letter.From($"{coach} of {club.LcFirst()}")
            .Put(MINOR_TEAM_COACH_TOKEN, coach).Put(MINOR_TEAM_TOKEN, club).PutCoach(playerTeam).PutTeam(playerTeam.teamCompleteName).Tagged(MINOR_TEAM_TAG);
    }

    /// <summary>
    /// Takes a function instead of a letter so that a template is drawn only once a player is known
    /// to exist; with a null player nothing is drawn or filed.
    /// </summary>
    private static void SendMood(Func<Letter> write, SportsTeam team, SportsPlayer player)
    {
        if (player != null)
        {
            write().From(player, team).RewriteSubject(Fill).Rewrite(Fill).Send();
        }

        // Used for both subject and body, so that the coach, team and city tokens work in either.
        string Fill(string text) => text.Put(COACH_TOKEN, team.coachName).Put(TEAM_TOKEN, team.teamCompleteName).Put(CITY_TOKEN, team.city);
    }
}
