/*
 * Keeps a club's roster and applies to it what happens in a season: arrivals, departures, bonuses
 * and the yearly update. The order of listPlayers carries meaning, since the squads on the field
 * are cut from its front. AddNewPlayer puts newcomers at the end, and organizePositions sorts the
 * line-up through FootballTeamHelper. The points and coaching strategies kept here are used by the
 * season's booking and by the calling of plays.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>A football club: its roster in the order of the line-up, its points and its way of calling plays.</summary>
public partial class FootballTeam : SportsTeam
{
    public const int DEFAULT_FIELD_POSITION = 100;
    public const int PLAYERS_PER_SQUAD = 11;
    /// <summary>
    /// When a play is called, the offence numbers are compared with a strategy's type and the
    /// defence numbers with its counter, so they must agree with the playbook.
    /// </summary>
    public const int COACHING_OFFENSE_RUNNING = 0;
    public const int COACHING_OFFENSE_PASSING_SHORT = 1;
    public const int COACHING_OFFENSE_PASSING_MEDIUM = 2;
    public const int COACHING_DEFENSE_RUNNING = 0;
    public const int COACHING_DEFENSE_PASSING_SHORT = 1;
    public const int COACHING_DEFENSE_PASSING_MEDIUM = 2;

    /// <summary>
    /// The numbers 1 to 98, from which AddNewPlayer draws one that no teammate wears.
    /// </summary>
    private static readonly int[] JerseyNumbers = [.. Enumerable.Range(1, 98)];

    public List<FootballPlayer> listPlayers = [];
    public List<FootballGameStrategy> ListCustomStrategies;
    public int PointsScored;
    public int PointsAllowed;
    public int CoachingOffenseStrategy;
    public int CoachingDefenseStrategy;
    /// <summary>
    /// May be null: UpdateTeamStrategy then makes a new one, and looking up a learned play finds
    /// nothing.
    /// </summary>
    public FootballStrategyLearner StrategyLearner = new();

    public FootballTeam()
    {
    }

    public FootballTeam(string city, string teamName, string color)
    {
        this.city = city;
        name = teamName;
        this.color = color;
    }

    public override string teamCompleteName => getTeamCompleteName(startsWithLowerCase: false);

    public override string getTeamCompleteName(bool startsWithLowerCase) =>
        string.Format(startsWithLowerCase ? TEAM_NAME_LOWER_FORMATTER : TEAM_NAME_FORMATTER, city, name);

    public List<FootballPlayer> getListPlayers() => listPlayers;

    /// <summary>
    /// Keeps the given list itself, so the caller and the team share it afterwards.
    /// </summary>
    public void setListPlayers(List<FootballPlayer> players) => listPlayers = players;

    /// <summary>
    /// A copy of the list holding the same players: adding or removing here does not reach the
    /// roster.
    /// </summary>
    public override List<SportsPlayer> GetListAllPlayers() => [.. listPlayers];

    public override SportsPlayer getPlayerById(string id) => getFootballPlayerById(id);

    public FootballPlayer getFootballPlayerById(string id) => listPlayers.Find(player => player.id == id);

    /// <summary>
    /// Ignores case and returns the first match, or null.
    /// </summary>
    public override SportsPlayer getPlayerByName(string playerName) =>
        listPlayers.Find(player => string.Equals(player.name, playerName, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// Null for an empty roster; among equals the first in the line-up wins.
    /// </summary>
    public override SportsPlayer getBestPlayer() => listPlayers.MaxBy(player => player.GetPlayerRating());

    /// <summary>
    /// Searches from the end for a non-rookie rated above 75, never choosing the first in the
    /// line-up. If none is found, the last player is offered, whatever his rating; an empty roster
    /// gives null.
    /// </summary>
    public FootballPlayer getBatterForTrade() =>
        listPlayers.Skip(1).LastOrDefault(player => player.playerLevel != SportsPlayer.PLAYER_LEVEL_ROOKIE && player.GetPlayerRating() > 75)
        ?? listPlayers.LastOrDefault();

    public List<FootballPlayer> getListPlayersOnOffense(bool onField) => GetSquad(player => player.isOffensive(), onField);

    public List<FootballPlayer> getListPlayersOnDefense(bool onField) => GetSquad(player => player.isDefensive(), onField);

    public List<FootballPlayer> getListPlayersOnSpecialTeam() => listPlayers.FindAll(player => player.isInSpecialTeam());

    public override void AddNewPlayer(SportsPlayer newPlayer, bool reorganizePitchingStaff)
    {
        newPlayer.lastTeamId = id;
        // Runs before the newcomer joins the list, so he is not compared with himself.
        TellApart(newPlayer, listPlayers);

        // The pool of free agents outgrows the numbers: there a player keeps his own.
        if (JerseyNumbers.Except(listPlayers.Select(player => player.JerseyNumber)).Sample() is > 0 and var number)
        {
            // With no free number the draw gives 0, which fails the test above.
            newPlayer.JerseyNumber = number;
        }

        // Joins at the end of the order, where he stays until the positions are organized.
        listPlayers.Add((FootballPlayer)newPlayer);
    }

    /// <summary>
    /// An unknown id removes nobody.
    /// </summary>
    public void removePlayerById(string playerId) => listPlayers.RemoveAll(player => player.id == playerId);

    public void releasePlayer(SportsPlayer player) => removePlayerById(player.id);

    /// <summary>The same as <see cref="RemoveGivenPlayers"/>, for football players.</summary>
    public void removeGivenPlayers(List<FootballPlayer> players) => RemoveGivenPlayers(players);

    /// <summary>The one to call, as for a team of any sport.</summary>
    public override void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers) => listPlayers.RemoveAll(new HashSet<SportsPlayer>(listFreeAgentPlayers).Contains);

    public void organizePositions() => FootballTeamHelper.organizeTeam(this);

    /// <summary>
    /// Puts a new list in place of the old one, so a list taken earlier from getListPlayers no
    /// longer follows the roster.
    /// </summary>
    public void onTeamOrganized(List<FootballPlayer> newListPlayers) => listPlayers = newListPlayers;

    public List<FootballPlayer> getPotentialReplacementPlayers(FootballPlayer playerToReplace, int position) =>
        listPlayers.FindAll(player => player.playerPosition == position && !player.Equals(playerToReplace));

    /// <summary>
    /// The swap goes by places in the list, so it changes the line-up itself; IndexOf gives -1 for
    /// a player who is not on the roster.
    /// </summary>
    public void swapPlayers(FootballPlayer playerToReplace, FootballPlayer replacementPlayer) =>
        SeasonRules.LogFailure(() => listPlayers.Swap(listPlayers.IndexOf(playerToReplace), listPlayers.IndexOf(replacementPlayer)));

    public override void ApplyMoraleBonus(int bonus) => listPlayers.ForEach(player => player.AddOrRemoveMorale(bonus));

    public override void ApplyEnergyBonus(int bonus) => listPlayers.ForEach(player => player.addOrRemoveEnergy(bonus));

    public override void ApplyStadiumBonus(int bonus)
    {
        ApplyMoraleBonus(bonus);
        ApplyEnergyBonus(bonus);
    }

    /// <summary>
    /// Adds 5 morale under the team-building style; under another style the bonus is 0.
    /// </summary>
    public void ApplyCoachingTeamBuildingBonus() => ApplyMoraleBonus(coachingStyle == COACHING_TEAM_BUILDING ? 5 : 0);

    public void AddPointsScored(int points) => PointsScored += points;

    public void AddPointsAllowed(int points) => PointsAllowed += points;

    public void upgradeTeamAfterSeason(bool shouldChangeStrategy, bool isPreseason)
    {
        // Only the players' update depends on isPreseason; Elo and points are reset on both
        // occasions.
        listPlayers.ForEach(player => player.UpdatePlayerAfterSeason(isPreseason));
        reinitElo();
        PointsScored = PointsAllowed = 0;
        if (shouldChangeStrategy)
        {
            // Comes only on request, as it throws away what the team has learned from its games.
            ChangeStrategy();
        }
    }

    public List<FootballPlayer> RetireOldPlayers(bool isPlayerTeam)
    {
        // The player's club and the computer's clubs each have their own retirement age.
        var age = isPlayerTeam ? GameConsts.AGE_TO_RETIRE_FOR_GOOD : GameConsts.AGE_TO_RETIRE_FOR_GOOD_AI;
        // Collected before the removal, so that the caller still receives those who leave.
        var retiring = listPlayers.FindAll(player => player.shouldRetireBecauseOfAge(age));
        removeGivenPlayers(retiring);
        return retiring;
    }

    private List<FootballPlayer> GetSquad(Predicate<FootballPlayer> belongs, bool onField)
    {
        // FindAll makes a new list, so the cut below leaves the roster whole.
        var squad = listPlayers.FindAll(belongs);
        if (onField && squad.Count > PLAYERS_PER_SQUAD)
        {
            // Keeps the first eleven in line-up order: of 14 players the last three go. A shorter
            // squad is returned as it is.
            squad.RemoveRange(PLAYERS_PER_SQUAD, squad.Count - PLAYERS_PER_SQUAD);
        }

        return squad;
    }
}
