/*
 * Changes a baseball club's roster and applies what touches the whole squad, such as morale,
 * season upgrades and retirement. Arrivals come in through AddNewPlayer, which sorts them into the
 * batter or pitcher list, while releases and retirements end in RemovePlayerById. The order of
 * both lists carries meaning, so a new pitcher is inserted at a chosen index.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

public partial class BaseballTeam
{
    private const int HighestJerseyNumber = 98;

    public override void AddNewPlayer(SportsPlayer newPlayer, bool reorganizePitchingStaff)
    {
        // The player himself is left out by id, as he may already be on the team.
        TellApart(newPlayer, AllPlayers.Where(player => player.id != newPlayer.id));
        if (newPlayer is BaseballPitcher pitcher)
        {
            addNewPitcher(pitcher, reorganizePitchingStaff);
        }
        else if (getBatterById(newPlayer.id) == null)
        {
            listBatters.Add((BaseballBatter)newPlayer);
        }

        // He is in AllPlayers by now, so his present number counts as taken along with his
        // teammates', and he is given a different one from 1 to 98.
        newPlayer.JerseyNumber = Enumerable.Range(1, HighestJerseyNumber).Except(AllPlayers.Select(player => player.JerseyNumber)).ToList().Sample();
    }

    public void addNewPitcher(BaseballPitcher pitcher, bool reorganize = true)
    {
        if (getPitcherById(pitcher.id) != null)
        {
            return;
        }

        pitcher.IsSetAsCloser = false;
        pitcher.isSetAsReliever &= !pitcher.isStarter;
        // The index fits only while the rotation stands at the front of the list: with five in
        // rotation among twelve pitchers, a starter goes in at 5 and a reliever at 12.
        listPitchers.Insert(pitcher.isStarter ? ListStarters.Count : listPitchers.Count, pitcher);
        if (reorganize)
        {
            reorganizePitchers();
        }
    }

    public void RemovePlayerById(string playerId)
    {
        listBatters.RemoveAll(batter => batter.id == playerId);
        listPitchers.RemoveAll(pitcher => pitcher.id == playerId);
    }

    public void releasePlayer(SportsPlayer player) => RemovePlayerById(player.id);

    /// <summary>
    /// Works on a copy, because a caller that passes listBatters or listPitchers itself would
    /// otherwise change the list during its own ForEach, which throws.
    /// </summary>
    public override void RemoveGivenPlayers<T>(List<T> players) => players.ToList().ForEach(releasePlayer);

    /// <summary>
    /// The lists are taken over, not copied, so later changes the caller makes to them reach the
    /// team.
    /// </summary>
    public void UpdatePlayers(List<BaseballBatter> batters, List<BaseballPitcher> pitchers) => (listBatters, listPitchers) = (batters, pitchers);

    public List<SportsPlayer> retireOldPlayers(bool isPlayerTeam)
    {
        var ageToRetire = isPlayerTeam ? GameConsts.AGE_TO_RETIRE_FOR_GOOD : GameConsts.AGE_TO_RETIRE_FOR_GOOD_AI;
        // The limit is inclusive, and legendary players have their own, whichever kind of team
        // this is.
        var retired = GetListAllPlayers().FindAll(player => player.age >= (player.IsLegendary() ? GameConsts.AGE_TO_RETIRE_FOR_GOOD_LEGENDARY : ageToRetire));
        RemoveGivenPlayers(retired);
        return retired;
    }

    public void upgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeCoach, bool fromPreSeason)
    {
        SeasonRules.UpgradePlayers(AllPlayers, reinitStatsForNewSeason, fromPreSeason);
        reinitElo();
        if (shouldChangeCoach)
        {
            draftBattersStrategy = DrawDraftStrategy();
            draftPitchersStrategy = DrawDraftStrategy();
        }
    }

    public void SaveSeasonWar(double averageRunsPerOut, double leagueAverageRa9)
    {
        listBatters.ForEach(batter => batter.SaveSeasonWar(averageRunsPerOut));
        listPitchers.ForEach(pitcher => pitcher.SaveSeasonWar(leagueAverageRa9));
    }

    public void applyCoachingTeamBuildingBonus()
    {
        if (coachingStyle == COACHING_TEAM_BUILDING)
        {
            ApplyMoraleBonus(BaseballGameConsts.COACHING_MORALE_BONUS);
        }
    }

    public override void ApplyMoraleBonus(int bonus) => GetListAllPlayers().ForEach(player => player.AddOrRemoveMorale(bonus));

    public override void ApplyEnergyBonus(int bonus) => GetListAllPlayers().ForEach(player => player.addOrRemoveEnergy(bonus));

    public override void ApplyStadiumBonus(int bonus)
    {
        ApplyMoraleBonus(bonus);
        ApplyEnergyBonus(bonus);
    }
}
