using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

public partial class BaseballSeason
{
    public void startSpringTraining(IPostmanEngine postmanEngine)
    {
        isPreseason = true;
        deleteAllGameDays();
        generateDaysForSeason(BaseballGameConsts.PRESEASON_LENGTH);
        postmanEngine.sendSpringTrainingBeginningMessage();
    }

    /// <summary>Opens the regular season. A second failure reaches the caller and leaves the league in spring training, to be tried again.</summary>
    public async Task endSpringTraining(string playerTeamId, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, bool isRetry)
    {
        try
        {
            OpenRegularSeason();
        }
        catch (Exception e) when (!isRetry)
        {
            Logger.LogException(e);
            await endSpringTraining(playerTeamId, personaEngine, postmanEngine, isRetry: true);
            return;
        }

        SeasonRules.LogFailure(personaEngine.createNewSeasonMessage);
        SeasonRules.LogFailure(postmanEngine.sendSpringTrainingEndMessage);
    }

    public bool IsInternationalScoutingOpen() =>
        !isPreseason && !isOffseason && !isInPlayoffs && currentDay > BaseballGameConsts.INTERNATIONAL_SCOUTING_START_DAY;

    public bool IsInternationalPickDay() => isPreseason && currentDay == BaseballGameConsts.INTERNATIONAL_SCOUTING_PICK_DAY && !hasPickedInternationalProspect;

    /// <summary>The coach's prospect from abroad joins him, if he chose one, and every other club finds its own.</summary>
    public void OnInternationalPickDone(BaseballTeam coachTeam, BaseballPlayer prospect, ScoutingMetadata scoutingMetadata)
    {
        if (prospect != null)
        {
            SignProspect(coachTeam, prospect);
        }

        foreach (var team in TeamsOtherThan(coachTeam.id))
        {
            SignProspect(team, GenerateProspect(scoutingMetadata.ListContinents.Sample().ListNames.Sample()));
        }

        hasPickedInternationalProspect = true;
    }

    private static BaseballPlayer GenerateProspect(string name) => RandomExtension.GetRandomBool()
        ? BaseballBatter.generateBatter(name, BaseballBatter.POSITIONS.Sample(), SportsPlayer.PLAYER_LEVEL_ROOKIE, 0)
        : BaseballPitcher.generatePitcher(name, SportsPlayer.PLAYER_LEVEL_ROOKIE, isStarter: SportsDice.RollsBelow(66), 0);

    private void SignProspect(BaseballTeam team, BaseballPlayer prospect)
    {
        prospect.currentContract = new SportsContract(1, 0, isExtension: false, isMinorTeam: false);
        prospect.Gender = PlayersGender;
        team.AddNewPlayer(prospect, reorganizePitchingStaff: true);
    }

    // Whatever can fail comes first and can be done again; the phase is switched last.
    private void OpenRegularSeason()
    {
        upgradeTeamsAfterSeason(fromSpringTraining: true);
        if (Data.GetMinorTeam<BaseballMinorTeam>() is { } minorTeam)
        {
            minorTeam.UpgradeTeamAfterSeason(isPreseason: true);
            Data.SaveMinorTeam();
        }

        FillRosters();
        var schedule = Enumerable.Range(0, daysInSeason / DaysPerSeries).SelectMany(_ => DrawSeries()).ToList();
        schedule.ForEach(gameDay => Data.saveGameDay(gameDay));
        deleteAllGameDays();
        schedule.ForEach(ListStoredDay);
        currentDay = 0;
        isPreseason = false;
    }
}
