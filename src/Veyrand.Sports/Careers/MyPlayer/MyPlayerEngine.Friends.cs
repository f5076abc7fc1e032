/*
 * Keeps the athlete's friends and his rival, and lets them write to his private inbox. Texts end
 * up in SendFriendMessage, which resolves their alternatives, stores the message and tells the
 * career about it; messages from real players first pass through SendPlayerMessage for names and
 * cities. Friends come either from the catalogue, by id, or are custom ones made from a name or a
 * player of the season. The rival is a generated player who joins another team, is introduced once
 * and grows with each season end.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Careers;

/// <summary>Friends, the rival, and the private inbox in which they write.</summary>
public partial class MyPlayerEngine
{
    private const string PREFS_MY_FRANCHISE_INBOX = "PREFS_MY_FRANCHISE_INBOX";
    private const int RivalRatingPerSeason = 10;

    // Side games count on the friend, and must not reach the catalogue that the next career reads.
    private readonly Dictionary<string, MyPlayerFriend> catalogueFriends = [];
    /// <summary>
    /// Null until the inbox is first asked for. After that, the one list is shared by readers and
    /// by SaveInboxMessages, so a change made to it goes into the next save.
    /// </summary>
    private List<PostmanMessage> listInboxMessages;

    public List<PostmanMessage> GetInboxMessages() => listInboxMessages ??= Container.LoadListFromSlot<PostmanMessage>(PREFS_MY_FRANCHISE_INBOX);

    public void SaveInboxMessages() => Container.SaveToSlot(PREFS_MY_FRANCHISE_INBOX, GetInboxMessages());

    /// <summary>
    /// Returns a new list: adding to it or removing from it does not alter the inbox, though the
    /// messages in it are the same objects.
    /// </summary>
    public List<PostmanMessage> GetInboxMessagesFromFriend(string friendId) => GetInboxMessages().FindAll(message => message.tagId == friendId);

    public void SendFriendMessage(string friendId, string text)
    {
        // Alternatives are resolved before the message is stored, so it reads the same each time
        // the inbox is loaded.
        var body = Container.ProceduralTextEngine.ReplaceAllProceduralText(text, '|');
        GetInboxMessages().Add(new PostmanMessage(RandomExtension.GenerateShortId(), friendId, "Conversation", body, null, friendId, null, isNews: false));
        SaveInboxMessages();
        GetPlayer().OnMessageReceived();
    }

    /// <summary>An id that the catalogue does not know is the name of a new acquaintance, who sends the given message.</summary>
    public void AddFriend(string friendId, string message)
    {
        // For a known friend the message argument is ignored in favour of the catalogue's own
        // text. That text goes out only if the career accepted the friend.
        if (MyPlayerMetadata.GetFriendById(friendId) is { } known)
        {
            if (GetPlayer().AddFriend(friendId) && known.BecomeFriendMessage.isNotEmpty())
            {
                SendFriendMessage(friendId, known.BecomeFriendMessage);
            }

            return;
        }

        // The alternatives are settled first and the result serves as both Id and Name; using the
        // raw text for one of them would make the two differ.
        var name = Container.ProceduralTextEngine.ReplaceAlternativeTexts(friendId, '|');
        var friend = new MyPlayerFriend
        {
            Id = name,
            Name = name,
            Shooting = RandomExtension.RollD100(),
            Shooting3 = RandomExtension.RollD100(),
            Rebounds = RandomExtension.RollD100(),
            Passing = RandomExtension.RollD100(),
            Defense = RandomExtension.RollD100(),
        };
        if (GetPlayer().AddCustomFriend(friend) && message.isNotEmpty())
        {
            SendFriendMessage(friend.Id, message);
        }
    }

    /// <summary>The new friend; null when the circle is full.</summary>
    public MyPlayerFriend AddCustomFriend(BasketballPlayer player, bool shouldSendMessage)
    {
        // This method does not look for an existing friend with the same player, so callers check
        // first, as PotentiallyGetFriendAtEndOfSeason and CheckToSendConvincingMessage do.
        var friend = new MyPlayerFriend { Name = player.name, Subtitle = player.nickname, Avatar = Container.GetPlayerAvatar(player.id) };
        friend.ImportStatsFromRealPlayer(player);
        if (!GetPlayer().AddCustomFriend(friend))
        {
            return null;
        }

        // Without the message nothing is saved here either; ManageRivalry, for one, saves the
        // career itself once the rival is set up.
        if (shouldSendMessage)
        {
            SendFriendMessage(friend.Id, MyPlayerMetadata.ListNewFriendGenericMessages.Sample());
            SaveFranchisePlayer();
        }

        return friend;
    }

    /// <summary>
    /// Joins catalogue and custom friends and drops ids that the catalogue does not know as well as
    /// friends without a name. The invariant comparison keeps the order the same in every language
    /// setting.
    /// </summary>
    public List<MyPlayerFriend> GetListFriends() =>
    [
        .. GetPlayer().ListFriendsId.Select(GetCatalogueFriend)
            .Concat(GetPlayer().ListCustomFriends)
            .Where(friend => friend != null && friend.Name.isNotEmpty())
            .OrderBy(friend => friend.Name, StringComparer.InvariantCulture),
    ];

    /// <summary>
    /// Brings custom friends up to date with the season's players, for example after a change of
    /// position. Friends who are not tied to a player, or whose player has left the season, keep
    /// their last known details.
    /// </summary>
    public void UpdateCustomFriendsMetadata(BasketballSeason season, IStringProvider stringProvider)
    {
        foreach (var friend in GetPlayer().ListCustomFriends)
        {
            if (friend.PlayerId == null || season.GetPlayerById(friend.PlayerId) is not { } player)
            {
                continue;
            }

            var position = PlayerUiHelper.GetPlayerPositionLabel(stringProvider, player);
            // A nickname "Ace" and a position label "PG" become "Ace - PG"; without a nickname the
            // label stands alone. Comparing the whole tuple avoids a save when nothing has
            // changed.
            var current = (player.name, player.nickname.isNotEmpty() ? player.nickname + " - " + position : position, Container.GetPlayerAvatar(player.id));
            if ((friend.Name, friend.Subtitle, friend.Avatar) != current)
            {
                (friend.Name, friend.Subtitle, friend.Avatar) = current;
                SaveFranchisePlayer();
            }
        }
    }

    public void PotentiallyGetFriendAtEndOfSeason(BasketballTeam coachTeam)
    {
        var career = GetPlayer();
        // The dice are rolled first, so the roster is searched only on a hit. The team-mate needs
        // more than one season left on his contract; a missing contract compares as false and
        // rules him out.
        if (SportsDice.RollsBelow(MyPlayerMetadata.ProbabilityToGetFriendAtSeasonEnd)
            && coachTeam.ListPlayers.FindAll(player => player.id != career.PlayerId && player.currentContract?.remainingDuration > 1).Sample() is { } teammate
            && !career.IsSeasonPlayerAFriend(teammate.id))
        {
            AddCustomFriend(teammate, shouldSendMessage: true);
        }
    }

    public void OnWinPostMessage(SportsTeam opponentTeam, BasketballPlayer player)
    {
        // Only custom friends congratulate; with none of them, no message is sent.
        if (GetPlayer().ListCustomFriends.Sample() is { } friend)
        {
            var text = MyPlayerMetadata.ListPostGameFriendMessages.Sample();
            SendFriendMessage(friend.Id, text.Fill(("PLAYER", player.name), ("CITY", opponentTeam.city), ("TEAM", opponentTeam.teamCompleteName)));
        }
    }

    /// <summary>In a poor season a team-mate begs the athlete to stay, or an opponent to come.</summary>
    public void CheckToSendConvincingMessage(BasketballSeason season, BasketballTeam coachTeam, BasketballPlayer player)
    {
        // The roll is made only on the set day. A team with exactly the maximum number of wins
        // still counts as having a poor season.
        if (season.currentDay != MyPlayerMetadata.DayForConvincingMessage
            || !SportsDice.RollsBelow(MyPlayerMetadata.ProbabilityToSendConvincingMessages)
            || season.getTeamStatsById(coachTeam.id).wins > MyPlayerMetadata.MaxWinsNumberForConvincing)
        {
            return;
        }

        var (team, texts) = RandomExtension.GetRandomBool()
            ? (coachTeam, MyPlayerMetadata.ListConvincingTeammatesMessages)
            : (PickOtherTeam(season, coachTeam), MyPlayerMetadata.ListConvincingOpponentMessages);
        // The athlete must not write to himself. The next line reads the writer's id, so the team
        // needs at least one other starter.
        var writer = team.GetStarters().Where(starter => starter.id != player.id).ToList().Sample();
        // An existing friend is reused, so one player does not appear twice. If the circle is full
        // the result is null, and SendPlayerMessage then sends nothing.
        var friend = GetPlayer().GetFriendByPlayerId(writer.id) ?? AddCustomFriend(writer, shouldSendMessage: false);
        SendPlayerMessage(friend, texts.Sample(), writer, team, player, coachTeam);
    }

    public void ManageRivalry(BasketballSeason season, MyFranchisePlayer career, BasketballPlayer player, BasketballTeam coachTeam)
    {
        // A stored rival id blocks a second introduction. Otherwise both the day and the season
        // have to match exactly, so a day that is skipped brings no rival in that season.
        if (career.RivalPlayerId.isNotEmpty()
            || season.currentDay != MyPlayerMetadata.RivalIntroductionDay
            || Container.GetPlayer().SeasonsCount != MyPlayerMetadata.RivalIntroductionSeason)
        {
            return;
        }

        var team = PickOtherTeam(season, coachTeam);
        var rival = BasketballPlayer.GeneratePlayer(MyPlayerMetadata.RivalName, player.Position, SportsPlayer.PLAYER_LEVEL_ROOKIE, 0);
        SetAllRatings(rival, RivalRatingPerSeason);
        rival.Gender = season.PlayersGender;
        rival.age = StartingAge;
        rival.potential = 5;
        rival.currentContract = CareerContract.ForTwoSeasons();
        team.AddNewPlayer(rival, reorganizePitchingStaff: false);
        // The rivalry starts before the rival is added as a friend, so it stands even when the
        // circle is full and his introduction cannot be delivered.
        career.StartRivalry(rival);
        SendPlayerMessage(AddCustomFriend(rival, shouldSendMessage: false), MyPlayerMetadata.RivalIntroductionMessage, rival, team, player, coachTeam);
        SaveFranchisePlayer();
    }

    public void OnSeasonEndForRival(BasketballSeason season, SportsTeam coachTeam, MyFranchisePlayer career)
    {
        if (string.IsNullOrEmpty(career.RivalPlayerId) || season.GetPlayerById(career.RivalPlayerId) is not { } rival)
        {
            return;
        }

        // The rating rises by 10 per season, counting the season of his introduction as the first:
        // introduced in season 2, he has (5 - 2 + 1) * 10 = 40 at the end of season 5. The clamp
        // holds the result between 10 and 110.
        SetAllRatings(rival, RivalRatingPerSeason * Math.Clamp(Container.GetPlayer().SeasonsCount - MyPlayerMetadata.RivalIntroductionSeason + 1, 1, 11));
        // The rating is raised before this check, so the rival improves even when he has no team
        // or plays for the coach; he just sends no message then.
        if (season.GetPlayerTeamById(rival.id) is not { } team || team.id == coachTeam.id)
        {
            return;
        }

        // By the time of the roll-over the season has forgotten its champion.
        var championId = season.playoffsChampionTeamId ?? Container.GetSeasonHistory<BasketHistory>().LastOrDefault()?.ChampionId;
        // The coach's title is tested first, then the rival's own; any other champion, or none on
        // record, leads to the general season-end texts.
        var texts = championId == coachTeam.id ? MyPlayerMetadata.RivalCoachChampionMessages
            : championId == team.id ? MyPlayerMetadata.RivalChampionMessages
            : MyPlayerMetadata.RivalSeasonEndMessages;
        SendPlayerMessage(career.GetFriendByPlayerId(rival.id), texts.Sample(), rival, team, GetPlayerFromSeason(season), coachTeam);
    }

    private static void SetAllRatings(BasketballPlayer player, int rating) => player.UpdateFromFranchisePlayer(rating, rating, rating, rating, rating);

    /// <summary>
    /// Copies a catalogue friend on first use and returns that same copy afterwards, so his game
    /// counts last as long as this engine. An unknown id is stored as null, which GetListFriends
    /// filters out.
    /// </summary>
    private MyPlayerFriend GetCatalogueFriend(string id) =>
        catalogueFriends.TryGetValue(id, out var friend) ? friend : catalogueFriends[id] = MyPlayerMetadata.GetFriendById(id)?.Copy();

    /// <summary>
    /// Accepts a null friend or an empty text and then does nothing, so callers can pass on the
    /// result of a failed lookup or a full circle unchecked.
    /// </summary>
    private void SendPlayerMessage(MyPlayerFriend friend, string text, SportsPlayer writer, SportsTeam writerTeam, SportsPlayer athlete, SportsTeam coachTeam)
    {
        if (friend != null && text.isNotEmpty())
        {
            // Keys ending in 2 stand for the writer's side, the others for the athlete's. Keep
            // each longer key ahead of its prefix: replacing PLAYER first in plain text would also
            // hit PLAYER2 and leave a stray 2 behind the name.
            SendFriendMessage(friend.Id, text.Fill(
                ("PLAYER2", writer.name),
                ("PLAYER", athlete?.name),
                ("CITY2", writerTeam.city),
                ("CITY", coachTeam.city),
                ("COACH2", writerTeam.coachName),
                ("COACH", coachTeam.coachName)));
        }
    }
}
