/*
 * Simulates one-on-one, two-on-two and shooting contests between the athlete and his friends.
 * PlayToTarget runs the matches shot by shot through Shoot, while the contest counts hits with
 * CountContestShots. The three games that take a string provider append their result to
 * resultText, hand the outcome to CountSideGame and answer a hint text, two of them together with
 * a win flag. PlayOneVsOneWithFriend only moves the scores it is given, so it can also continue a
 * match that has begun.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>Games with a friend on an empty court.</summary>
public partial class MyPlayerEngine
{
    private const int SideGameTarget = 21;

    /// <summary>Plays on from the given scores; answers the winner's name.</summary>
    public static string PlayOneVsOneWithFriend(
        BasketballPlayer player, BasketballPlayer friendPlayer, MyPlayerFriend friend, ref int coachScore, ref int friendScore)
    {
        PlayToTarget(() => (player, friendPlayer), doesScorerKeepBall: false, ref coachScore, ref friendScore);
        // One side scores at a time, so a match begun below the target ends with a clear winner.
        return coachScore > friendScore ? player.name : friend.Name;
    }

    public Pair<bool, string> PlayOneOnOne(
        IStringProvider provider, BasketballPlayer player, BasketballPlayer friendPlayer, MyPlayerFriend friend, ref string resultText, bool isMultiplayer)
    {
        var (score, friendScore) = (0, 0);
        var winner = PlayOneVsOneWithFriend(player, friendPlayer, friend, ref score, ref friendScore);
        resultText += WriteResult(
            "{0}: {1}".Format(player.name, score),
            "{0}: {1}".Format(friend.Name, friendScore),
            provider.GetString("my_player_friends_game_oneone_result", winner));
        CountSideGame(friend, score > friendScore, friendScore > score, isMultiplayer);
        return new Pair<bool, string>(score > friendScore, provider.GetString("my_player_friends_game_oneone_hint", friend.Name));
    }

    public Pair<bool, string> PlayShootingContest(
        IStringProvider provider, BasketballPlayer player, BasketballPlayer friendPlayer, MyPlayerFriend friend, ref string resultText, bool isMultiplayer)
    {
        var (score, friendScore) = (CountContestShots(player), CountContestShots(friendPlayer));
        // A draw is settled by a random extra point, 14 to 14 becoming 15 to 14, so that the
        // verdict has one winner.
        if (score == friendScore)
        {
            (RandomExtension.GetRandomBool() ? ref score : ref friendScore)++;
        }

        var hasWon = score > friendScore;
        resultText += WriteResult(
            "{0}: {1}/21".Format(player.name, score),
            "{0}: {1}/21".Format(friend.Name, friendScore),
            provider.GetString("my_player_friends_game_shooting_result", hasWon ? player.name : friend.Name));
        CountSideGame(friend, hasWon, !hasWon, isMultiplayer);
        return new Pair<bool, string>(hasWon, provider.GetString("my_player_friends_game_shooting_hint", friend.Name));
    }

    /// <summary>The athlete and his friend against two other friends, or two team-mates; answers the hint.</summary>
    public string PlayTwoVsTwo(
        IStringProvider provider,
        BasketballTeam coachTeam,
        BasketballPlayer player,
        BasketballPlayer friendPlayer,
        MyPlayerFriend friend,
        ref string resultText,
        bool isMultiplayer)
    {
        var friends = GetListFriends();
        // As the friend is left out, three in the list are enough for two opponents. Otherwise the
        // coach's team must have two players besides the athlete and the friend.
        var opponents = friends.Count > 2
            ? PickTwo(friends.Where(other => other.Id != friend.Id)).ConvertAll(other => other.GeneratePlayer())
            : PickTwo(coachTeam.ListPlayers.Where(other => other.id != player.id && other.id != friend.PlayerId));
        var (first, second) = (opponents[0], opponents[1]);
        var (score, otherScore) = (0, 0);
        // Each possession draws one of two fixed pairings anew, and the side that scores keeps the
        // ball.
        PlayToTarget(() => RandomExtension.GetRandomBool() ? (player, first) : (friendPlayer, second), doesScorerKeepBall: true, ref score, ref otherScore);

        var hasWon = score > otherScore;
        resultText += WriteResult(
            "{0}/{1}: {2}".Format(player.name, friend.Name, score),
            "{0}/{1}: {2}".Format(first.name, second.name, otherScore),
            provider.GetString("my_player_friends_game_twotwo_result", hasWon ? player.name : first.name, hasWon ? friend.Name : second.name));
        CountSideGame(friend, hasWon, hasWon, isMultiplayer);
        return provider.GetString("my_player_friends_game_twotwo_hint", friend.Name, first.name, second.name);
    }

    private static List<T> PickTwo<T>(IEnumerable<T> candidates)
    {
        // Shuffling a copy leaves the order of the source list alone; fewer than two candidates
        // would make the range below throw.
        var list = candidates.ToList();
        list.Shuffle();
        return list[..2];
    }

    /// <summary>
    /// Adds to the scores passed in until one side has 21 or more; a basket worth two can end a
    /// match at 22.
    /// </summary>
    private static void PlayToTarget(
        Func<(BasketballPlayer Ours, BasketballPlayer Theirs)> pickDuel, bool doesScorerKeepBall, ref int ourScore, ref int theirScore)
    {
        var isOurBall = RandomExtension.GetRandomBool();
        while (ourScore < SideGameTarget && theirScore < SideGameTarget)
        {
            var (ours, theirs) = pickDuel();
            var (shooter, defender) = isOurBall ? (ours, theirs) : (theirs, ours);
            var points = Shoot(shooter, defender);
            (isOurBall ? ref ourScore : ref theirScore) += points;
            var keepsBall = points > 0 ? doesScorerKeepBall : BasketballGameHelper.AttackerTryingToRebound(shooter, defender, 0, 0);
            // Equal values mean our ball next. Our ball kept gives true and lost gives false;
            // their ball kept gives false and lost gives true.
            isOurBall = isOurBall == keepsBall;
        }
    }

    private static int Shoot(BasketballPlayer shooter, BasketballPlayer defender)
    {
        var isThree = SportsDice.RollsAbove(shooter.Base3FieldGoalPercentage * 100);
        var isMade = BasketballGameHelper.ShootBall(
            shooter, defender, isThree, !isThree, 0, null, null, shooter.Position, defender.Position, false, false, true);
        // Playground counting: a made three is worth two points, another basket one, and a miss
        // nothing.
        return !isMade ? 0 : isThree ? 2 : 1;
    }

    /// <summary>
    /// Each shot has its own chance in percent: a rate of 0.4 times 1.5 makes 60, which then varies
    /// between 54 and 66.
    /// </summary>
    private static int CountContestShots(BasketballPlayer shooter) => Enumerable.Range(0, SideGameTarget)
        .Count(_ => SportsDice.RollsBelow(shooter.Base3FieldGoalPercentage * 1.5 * RandomExtension.NextDouble(0.9, 1.1) * 100));

    private static string WriteResult(string ourLine, string theirLine, string verdict) => $"\n{ourLine}\n{theirLine}\n{verdict.Bold()}";

    /// <summary>
    /// A multiplayer game leaves the friend and the career record unchanged, and nothing is saved.
    /// </summary>
    private void CountSideGame(MyPlayerFriend friend, bool hasAthleteWon, bool hasFriendWon, bool isMultiplayer)
    {
        if (!isMultiplayer)
        {
            friend.OnActivityDone(hasFriendWon);
            GetPlayer().OnActivityDone(hasAthleteWon);
            SaveFranchisePlayer();
        }
    }
}
