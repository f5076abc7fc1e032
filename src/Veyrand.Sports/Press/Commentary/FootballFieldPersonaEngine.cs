/*
 * Turns the events of a football game into a short running text. Each event method draws a sample
 * from the data loaded by Init, fills its tokens and passes the line to Add, which keeps the
 * newest five; GetMessageToDisplay joins them for the screen. Init has to run before the first
 * event, because the event methods read the sample lists without a check. After sacks and
 * completed passes, Praise may add a second line about one of the players involved.
 */
using System.Runtime.CompilerServices;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Press;

/// <summary>The live commentary of a football game: one line for each play, of which the last five are kept.</summary>
public class FootballFieldPersonaEngine : IFootballOnFieldPersonaEngine
{
    public const string PLAYER_TOKEN = "PLAYER";
    public const string QB_TOKEN = "QUARTERBACK";
    public const string RECEIVER_TOKEN = "RECEIVER";
    public const string DEFENDER_TOKEN = "DEFENDER";
    public const string OFFENSE_TOKEN = "OFFENSE";
    public const string DEFENSE_TOKEN = "DEFENSE";
    public const string YDS_TOKEN = "YARDS";
    /// <summary>
    /// Ends in the whole of YDS_TOKEN, which decides the order of filling in onPassAndRush.
    /// </summary>
    public const string YDS_RUSH_TOKEN = "RUSHYARDS";
    public const string TEAM_TOKEN = "TEAM";

    private const int MAX_LINES = 5;
    /// <summary>
    /// Must be exceeded: a game score of 70 earns no praise, 71 may.
    /// </summary>
    private const int PRAISED_ABOVE_GAME_SCORE = 70;

    /// <summary>
    /// Oldest line first, which is also the order on display.
    /// </summary>
    private readonly List<string> listMessages = [];
    /// <summary>
    /// Null until Init has loaded it; Clear leaves it alone, so a new game needs no reload.
    /// </summary>
    private OnFieldData onFieldData;

    public void Init() => onFieldData = JsonConverter.FromResFile<OnFieldData>("Data/field_persona");

    /// <summary>
    /// The separator stands only between lines: "A" and "B" become "A. ", a line break and "B". No
    /// lines give an empty string.
    /// </summary>
    public string GetMessageToDisplay() => string.Join(". " + Environment.NewLine, listMessages);

    public void Clear() => listMessages.Clear();

    public void onTurnChange(FootballTeam currentOffenseTeam) => Add(Line(onFieldData.listTurnChangeMessages).Put(TEAM_TOKEN, currentOffenseTeam.city));

    public void onTouchdown(FootballTeam currentOffenseTeam) => Add(Line(onFieldData.listTouchdownMessages).Put(TEAM_TOKEN, currentOffenseTeam.city));

    public void onTurnover(FootballTeam currentOffenseTeam) => Add(Line(onFieldData.listTurnoverMessages).Put(TEAM_TOKEN, currentOffenseTeam.city));

    public void onPunt(int distanceToGoal) => Add(Line(onFieldData.listPuntMessages).Put(YDS_TOKEN, distanceToGoal));

    public void onFieldGoal(FootballPlayer kicker, bool success, int distanceToGoal)
    {
        // Both halves must be found before anything is added, so an attempt is never told without
        // its outcome.
        if (Line(onFieldData.listFieldGoalMessages) is { } attempt
            && Line(success ? onFieldData.listFieldGoalSuccessMessages : onFieldData.listFieldGoalFailMessages) is { } outcome)
        {
            // The halves are joined first and filled afterwards, so either of them may use the
            // player and yards tokens.
            Add($"{attempt} {outcome}".Put(PLAYER_TOKEN, kicker.name).Put(YDS_TOKEN, distanceToGoal));
        }
    }

    public void onSack(FootballPlayer quarterback, List<FootballPlayer> listSackingPlayers)
    {
        // A sack can come without named players, and the sentence still needs a subject. Three
        // names are joined as "A and B and C".
        var sackers = listSackingPlayers.Count == 0 ? "the pass rush" : string.Join(" and ", listSackingPlayers.Select(player => player.name));
        Add(Line(onFieldData.listSackMessages).Put(QB_TOKEN, quarterback.name).Put("SACKERS", sackers));
        // Comes after the sack's own line so that the praise follows the play it refers to.
        Praise(listSackingPlayers);
    }

    public void onPassFailed(FootballPlayer quarterback, FootballGameStrategy offenseStrategy, FootballGameStrategy defenseStrategy) =>
        Add(Line(onFieldData.listPassFailedMessages).Put(QB_TOKEN, quarterback.name));

    public void onPassSuccessful(
        FootballPlayer quarterback, FootballPlayer receiver, int yardsForPass, FootballGameStrategy offenseStrategy, FootballGameStrategy defenseStrategy)
    {
        AddPlay(Line(onFieldData.listPassSuccessfulMessages).Put(YDS_TOKEN, yardsForPass), quarterback, receiver, offenseStrategy, defenseStrategy);
        // The order sets who is tried first: if the quarterback wins the praise, the receiver is
        // not considered.
        Praise([quarterback, receiver]);
    }

    public void onPassAndRush(
        FootballPlayer quarterback,
        FootballPlayer receiver,
        int yardsForPass,
        int yardsRush,
        FootballGameStrategy offenseStrategy,
        FootballGameStrategy defenseStrategy)
    {
        // RUSHYARDS is filled before YARDS; a plain text match on YARDS first would break the
        // longer token and show the passing yards in its place.
        var line = Line(onFieldData.listPassAndRushMessages).Put(YDS_RUSH_TOKEN, yardsRush).Put(YDS_TOKEN, yardsForPass);
        AddPlay(line, quarterback, receiver, offenseStrategy, defenseStrategy);
        Praise([quarterback, receiver]);
    }

    public void onReceptionFailed(
        FootballPlayer quarterback, FootballPlayer receiver, FootballGameStrategy offenseStrategy, FootballGameStrategy defenseStrategy) =>
        AddPlay(Line(onFieldData.listReceptionFailedMessages), quarterback, receiver, offenseStrategy, defenseStrategy);

    public void onRushFailed(
        FootballPlayer quarterback, FootballPlayer rusher, int yardsRush, FootballGameStrategy offenseStrategy, FootballGameStrategy defenseStrategy) =>
        AddPlay(Line(onFieldData.listRushFailedMessages).Put(YDS_TOKEN, yardsRush), quarterback, rusher, offenseStrategy, defenseStrategy);

    public void onRunningPlay(
        FootballPlayer quarterback, FootballPlayer rusher, int yardsRush, FootballGameStrategy offenseStrategy, FootballGameStrategy defenseStrategy)
    {
        // A quarterback who keeps the ball is recognised by id, and gets sentences written for one
        // runner instead of two players.
        var line = Line(rusher.id == quarterback.id ? onFieldData.listRunningQbPlaysMessages : onFieldData.listRunningPlaysMessages);
        AddPlay(line.Put(YDS_TOKEN, yardsRush), quarterback, rusher, offenseStrategy, defenseStrategy);
    }

    public void onInterception(FootballPlayer quarterback, FootballPlayer defender) =>
        Add(Line(onFieldData.listInterceptionMessages).Put(QB_TOKEN, quarterback.name).Put(DEFENDER_TOKEN, defender.name));

    public void onFumble(FootballPlayer quarterback, FootballPlayer footballPlayer) =>
        Add(Line(onFieldData.listFumbleMessages).Put(QB_TOKEN, quarterback.name).Put(DEFENDER_TOKEN, footballPlayer.name));

    public void OnTrainingBonusEarned(FootballPlayer player, int bonus) =>
        Add(Line(onFieldData.listTrainingPointsMessages).Put(PLAYER_TOKEN, player.name).Put("BONUS", bonus));

    public void OnPlayCountered() => Add(Line(onFieldData.listCounteredPlayMessages));

    /// <summary>
    /// Gives null when nothing is drawn, which Add treats as nothing to say. The name passed to
    /// Draw is the text of the caller's argument, such as "onFieldData.listPuntMessages".
    /// </summary>
    private static string Line(List<PersonaSample> samples, [CallerArgumentExpression(nameof(samples))] string name = null) => samples.Draw(name)?.message;

    /// <summary>
    /// The carrier fills the RECEIVER token for catches and runs alike, so samples for running
    /// plays must use that token for the rusher. Either strategy may be null.
    /// </summary>
    private void AddPlay(string line, FootballPlayer quarterback, FootballPlayer carrier, FootballGameStrategy offense, FootballGameStrategy defense) =>
        Add(line.Put(QB_TOKEN, quarterback.name).Put(RECEIVER_TOKEN, carrier.name).Put(OFFENSE_TOKEN, offense?.name).Put(DEFENSE_TOKEN, defense?.name));

    private void Praise(List<FootballPlayer> players)
    {
        // Find stops at the first player who passes both tests, so one play yields at most one
        // praise. The dice are rolled only for players above the limit: with scores of 60 and 80,
        // only the second gets a roll.
        if (players.Find(player => player.lastGameScore > PRAISED_ABOVE_GAME_SCORE && SportsDice.RollsBelow(10)) is { } star)
        {
            Add(Line(onFieldData.listSuccessMessages).Put(PLAYER_TOKEN, star.name));
        }
    }

    private void Add(string line)
    {
        if (line == null)
        {
            return;
        }

        // One line goes in per call, so removing one is enough to restore the limit: the sixth
        // line pushes out the oldest.
        listMessages.Add(line);
        if (listMessages.Count > MAX_LINES)
        {
            listMessages.RemoveAt(0);
        }
    }
}
