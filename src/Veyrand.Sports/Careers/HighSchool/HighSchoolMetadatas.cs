/*
 * Holds the settings that the high-school classes read through HighSchoolEngine: league size and
 * calendar, graduation, free agents, training prices and newspaper wordings. The values are data;
 * the one piece of logic looks up a season goal by its id.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>The towns, prices, goals and newspaper of the high-school league.</summary>
[Catalogue("high-school")]
public class HighSchoolMetadatas
{
    [MustBeSet]
    public string CoachTeamCity;

    [MustBeSet]
    public string TrophyName;

    public List<string> ListCities = [];
    /// <summary>
    /// Counts the coach's school too. It has to be even, as HighSchoolSeason pairs the teams off,
    /// and ListCities needs at least this many entries.
    /// </summary>
    public int LeagueSize = 8;

    [MustBeSet]
    public int SeasonLength;

    public int RealSeasonStartingDate;

    [MustBeSet]
    public int EndHighSchoolAge;

    public int SeasonDayNudgeMessage;
    /// <summary>
    /// A pupil of the coach may be added on top of this number; see HighSchoolSeason.PickStudents.
    /// </summary>
    public int CountPlayersGoingToUniversity;

    [Percent]
    public int ProbabilityForceAddCoachPlayerToUniversity;

    public int FreeAgentsPlayersCount;
    public int FreeAgentsCountPerYearForAi;
    public int TrainingPointsPerBudgetPoint;
    public int TrainingPointsPerGame;
    public int TrainingPointsPerWinBonus;
    public int StartingTrainingPoints;

    [MustBeSet]
    public int BaseUpgradePrice;

    [MustBeSet]
    public double UpgradePriceCoefficient;

    public string NewspaperTitle;
    public string NewspaperIssueFormatter;
    public List<string> NewspaperListChampionTitles = [];
    public List<string> NewspaperListChampionTexts = [];
    public List<string> NewspaperListPlayoffsTitles = [];
    public List<string> NewspaperListPlayoffsTexts = [];
    public List<string> NewspaperListRegularTitles = [];
    public List<string> NewspaperListRegularTexts = [];
    public List<string> NewspaperListMiscNewsTitles = [];
    public List<string> NewspaperListMiscNewsTexts = [];

    [MustBeSet]
    public List<HighSchoolGoal> ListSeasonGoals = [];

    /// <summary>
    /// Answers null for an unknown id, which CoachHighSchoolTeam takes as a goal not achieved.
    /// </summary>
    public HighSchoolGoal GetSeasonGoalById(string id) => ListSeasonGoals.Find(goal => goal.Id == id);
}
