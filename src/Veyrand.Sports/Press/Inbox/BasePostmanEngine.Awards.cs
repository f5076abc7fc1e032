/*
 * Turns awards, contests and cups into letters for the inbox. A method picks a template with
 * Write, fills its tokens through chained calls on Letter, may add a tag and the id of what the
 * letter is about, and ends with Send; without Send the letter stays unsent. The three-point and
 * dunk contests share SendContest, and the coach and title awards share Honor. Helpers that return
 * a Letter leave the sending to their caller, so a derived postman can add to the text first.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>Letters about awards, the all-star contests and cups.</summary>
public abstract partial class BasePostmanEngine
{
    public void sendPositionPlayersOfYearMessage(string articleId) =>
        Write(postmanData.listPositionPlayersYearMessage).Tagged(POSITION_PLAYERS_YEAR_TAG).About(articleId).Send();

    public void SendDefendersOfYearMessage(string articleId) =>
        Write(postmanData.ListDefendersYearMessage).Tagged(DEFENSIVE_PLAYERS_YEAR_TAG).About(articleId).Send();

    /// <summary>
    /// Uses the plain name, where most player letters here use Link().
    /// </summary>
    public void SendBestPlayerOfAllTimeMessage(SportsPlayer player) =>
        Write(postmanData.ListBestPlayerAllTimeAwardMessages).PutPlayer(player.name).PutGender(player).Send();

    public virtual void sendCoachOfTheYearAwardMessage(SportsTeam team) => Honor(Write(postmanData.listCoachOfTheYearMessages), team).Send();

    public void sendSecondTitleAwardMessage(SportsTeam team) => Honor(Write(postmanData.listSecondTitleAwardMessages), team).Send();

    public void sendThirdTitleAwardMessage(SportsTeam team) => Honor(Write(postmanData.listThirdTitleAwardMessages), team).Send();

    public virtual void sendLegendsContestMessage(string articleId, bool isCollegeMode) =>
        Write(postmanData.listLegendsContestMessage).Tagged(LEGENDS_CONTEST_TAG).About(articleId).Send();

    public void sendLegendsContestCityMessage(string city) => Write(postmanData.listLegendsContestCityMessages).Put(CITY_TOKEN, city).AsNews().Send();

    public void sendCoverMessage(SportsPlayer player, SportsTeam team) =>
        Write(postmanData.listCoverMessages).PutPlayer(player.Link()).PutCoach(team).PutGender(player).Send();

    public virtual void sendNicknameMessage(SportsPlayer player, Pair<PersonaNickname, PersonaNicknameCategory> nicknameResult) =>
        WriteNickname(player, nicknameResult).Send();

    /// <summary>
    /// PLAYER2 is filled before PLAYER on purpose: the shorter token is also the start of the
    /// longer one, and filling it first could spoil PLAYER2.
    /// </summary>
    public void SendCrownGameMessage(string articleId, SportsPlayer firstPlayer, SportsPlayer secondPlayer) => Write(postmanData.ListCrownGameMessages)
        .Put("PLAYER2", secondPlayer.Link()).PutPlayer(firstPlayer.Link()).Tagged(LEGENDS_CONTEST_TAG).About(articleId).Send();

    public void AddThreePointsChallengeMessage(IReadOnlyList<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam) => SendContest(
        Write(postmanData.ListThreePointsChallengeMessages), postmanData.ListThreePointsChallengeDescriptions.Draw(), listCandidates, winner, winnerTeam);

    /// <summary>
    /// A dunk description is an object of which only the body is used, while the three-point
    /// descriptions are plain strings.
    /// </summary>
    public void AddDunkContestMessage(IReadOnlyList<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam) =>
        SendContest(Write(postmanData.ListDunkContestMessages), postmanData.ListDunkContestDescriptions.Draw()?.body, listCandidates, winner, winnerTeam);

    /// <summary>
    /// The score is made up on the spot: the winner has 21 and the loser a random number from 1 to
    /// at most 20, for instance 21-14. It is not stored here, so a second call may show another
    /// result.
    /// </summary>
    public void AddUltimateDuelMessage(IReadOnlyList<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam, SportsPlayer loserPlayer) =>
        Write(postmanData.ListUltimateDuelMessages)
            .Put("WINNER", winner.Link())
            .Put("LOSER", loserPlayer.Link())
            .Put("PLAYERS", listCandidates.Lines((player, place) => $"{place}. {player.Link()}{LINEBREAK}"))
            .Put("SCORE", $"21-{RandomExtension.NextInt(1, 20)}")
            .Put("WTEAM", winnerTeam.teamCompleteName.Bold())
            .PutGender(winner)
            .Send();

    /// <summary>
    /// Lists up to five random batters and then up to three random pitchers. With only two pitchers
    /// given, both are shown.
    /// </summary>
    public void SendAllStarPreview<TTeam, TBatter, TPitcher>(List<Pair<TTeam, TBatter>> listAllStarBatters, List<Pair<TTeam, TPitcher>> listAllStarPitchers)
        where TTeam : SportsTeam
        where TBatter : BaseballPlayer
        where TPitcher : BaseballPlayer
    {
        var lines = Preview(listAllStarBatters, 5) + Preview(listAllStarPitchers, 3);
        Write(postmanData.ListAllStarPreviewMessages).Append(lines).Send();

        static string Preview<TPlayer>(List<Pair<TTeam, TPlayer>> stars, int count)
            where TPlayer : BaseballPlayer
        {
            // Shuffles the caller's own list in place, so its order is changed after the call.
            stars.Shuffle();
            return stars.Take(count)
                .Lines((star, _) => $"<b>{star.Item2.name}</b> ({star.Item2.GetPositionLetter()}) from <b>{star.Item1.city}</b>{Environment.NewLine}");
        }
    }

    /// <summary>
    /// Takes the template from the caller instead of drawing one. Players and cities are numbered
    /// from 0, so the same number must stand for one candidate in both. Lines whose player token is
    /// still unfilled are then removed: with three candidates and five numbered lines, the last two
    /// go. The removal must stay last, or it would take the lines still waiting for a name.
    /// </summary>
    public void AddMvpRaceMessage<TTeam, TPlayer>(List<Pair<TTeam, TPlayer>> listCandidates, PostmanMessage sample)
        where TTeam : SportsTeam
        where TPlayer : SportsPlayer => new Letter(this, sample)
        .Rewrite(body => body
            .PutNumbered(PLAYER_TOKEN, 0, listCandidates.Select(candidate => candidate.Item2.Link()))
            .PutNumbered(TEAM_TOKEN, 0, listCandidates.Select(candidate => candidate.Item1.city))
            .WithoutLinesOf(PLAYER_TOKEN))
        .Send();

    public void AddCupMvpMessage(SportsTeam team, SportsPlayer player) =>
        Write(postmanData.ListCupMvpMessages).PutPlayer(player.Link()).PutTeam(team.teamCompleteName.Bold()).AsNews().Send();

    /// <summary>
    /// One random player both signs the letter and appears in its text, so he is drawn once and
    /// kept. The squad must not be empty, since his name is read without a check.
    /// </summary>
    public void AddCupParadeMessage(SportsTeam coachTeam, string ringId)
    {
        var player = coachTeam.GetListAllPlayers().Sample();
        Write(postmanData.ListCupParadeMessages)
            .PutInSender(PLAYER_TOKEN, player.name)
            .PutPlayer(player.name).PutCoach(coachTeam).PutCity(coachTeam).PutTeam(coachTeam.teamCompleteName.Bold()).PutGender(player)
            .Tagged(RINGS_TAG).About(ringId).Send();
    }

    public void AddWorldCupChampionMessage(SportsTeam team) => Write(postmanData.ListWorldCupEndMessages).PutTeam(team.InSentence()).AsNews().Send();

    public void AddInSeasonTournamentChampionMessage(SportsTeam team) =>
        Write(postmanData.ListInSeasonTournamentEndMessages).PutTeam(team.InSentence()).PutCity(team).PutCoach(team).AsNews().Send();

    /// <summary>
    /// Fills the coach and the full team name for the three coach and title awards, and leaves tag
    /// and sending to the caller.
    /// </summary>
    private protected static Letter Honor(Letter letter, SportsTeam team) => letter.PutCoach(team).PutTeam(team.teamCompleteName);

    /// <summary>
    /// Prefers the nickname's own story and uses the category's text when that is null or empty.
    /// The name shown is read from player.nickname, so it must be assigned to the player before the
    /// letter is written. The story is a template too, and its player token is filled before it
    /// goes into the letter.
    /// </summary>
    private protected Letter WriteNickname(SportsPlayer player, Pair<PersonaNickname, PersonaNicknameCategory> nickname)
    {
        var explanation = string.IsNullOrEmpty(nickname.Item1.text) ? nickname.Item2.text : nickname.Item1.text;
        return Write(postmanData.listNicknameMessages)
            .PutPlayer(player.Link()).Put("NICKNAME", player.nickname.Bold()).Put("TEXT", explanation.Put(PLAYER_TOKEN, player.name.Bold()));
    }

    /// <summary>
    /// The description is a template of its own, with gender, variants and commentator filled
    /// before it is inserted. It goes in first so that the later steps also reach any numbered
    /// player or winner tokens inside it. Candidates are numbered from 1 here, unlike in the MVP
    /// race, and lines left without a candidate are dropped.
    /// </summary>
    private static void SendContest(
        Letter letter, string description, IReadOnlyList<SportsPlayer> candidates, SportsPlayer winner, SportsTeam winnerTeam) => letter
        .Put("DESCRIPTION", description.PutGender(winner).Expand().Put("COMMENTATOR", DataContainer.Instance.GetPersonaEngine().GetRandomReporter()?.name))
        .Rewrite(body => body.PutNumbered(PLAYER_TOKEN, 1, candidates.Select(PlayerTexts.Link)).WithoutLinesOf(PLAYER_TOKEN))
        .Put("WINNER", winner.Link())
        .Put("WTEAM", winnerTeam.teamCompleteName.Bold())
        .Send();
}
