/*
 * Separates the football game from the commentary on it: the game calls one method per event and
 * the display reads the resulting text. Init comes before the first event, and GetMessageToDisplay
 * may be read at any time between events. In FootballFieldPersonaEngine, events only add lines,
 * and Clear is the call that empties them.
 */
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Press;

/// <summary>What a football game reports to its commentary, play by play.</summary>
public interface IFootballOnFieldPersonaEngine
{
    void Init();

    void onTurnChange(FootballTeam currentOffenseTeam);

    void onPunt(int distanceToGoal);

    void onFieldGoal(FootballPlayer kicker, bool success, int distanceToGoal);

    /// <summary>
    /// The list of sacking players may be empty, but not null.
    /// </summary>
    void onSack(FootballPlayer quarterback, List<FootballPlayer> listSackingPlayers);

    void onPassFailed(FootballPlayer quarterback, FootballGameStrategy offenseStrategy, FootballGameStrategy defenseStrategy);

    void onPassSuccessful(
        FootballPlayer quarterback, FootballPlayer receiver, int yardsForPass, FootballGameStrategy offenseStrategy, FootballGameStrategy defenseStrategy);

    /// <summary>
    /// The yards through the air and the yards run after the catch are passed separately, not as a
    /// total.
    /// </summary>
    void onPassAndRush(
        FootballPlayer quarterback,
        FootballPlayer receiver,
        int yardsForPass,
        int yardsRush,
        FootballGameStrategy offenseStrategy,
        FootballGameStrategy defenseStrategy);

    void onInterception(FootballPlayer quarterback, FootballPlayer defender);

    void onReceptionFailed(FootballPlayer quarterback, FootballPlayer receiver, FootballGameStrategy offenseStrategy, FootballGameStrategy defenseStrategy);

    void onRushFailed(
        FootballPlayer quarterback, FootballPlayer rusher, int yardsRush, FootballGameStrategy offenseStrategy, FootballGameStrategy defenseStrategy);

    /// <summary>
    /// Quarterback and rusher may be the same player; the implementation compares their ids to
    /// tell.
    /// </summary>
    void onRunningPlay(
        FootballPlayer quarterback, FootballPlayer rusher, int yardsRush, FootballGameStrategy offenseStrategy, FootballGameStrategy defenseStrategy);

    void onTouchdown(FootballTeam currentOffenseTeam);

    void onTurnover(FootballTeam currentOffenseTeam);

    void OnTrainingBonusEarned(FootballPlayer player, int bonus);

    void onFumble(FootballPlayer quarterback, FootballPlayer footballPlayer);

    /// <summary>
    /// Reading does not use up the lines, so repeated calls give the same text until the next event
    /// or Clear.
    /// </summary>
    string GetMessageToDisplay();

    void OnPlayCountered();

    void Clear();
}
