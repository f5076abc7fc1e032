/*
 * Holds the state of a scout's current study and his progress towards the next level.
 * StartScouting ties him to a prospect and makes him wait, GetsDecisionOnProspect sets how long
 * the study lasts, and ContinueScouting counts the days down. HasFinishedScoutingReport then frees
 * him and credits the work. He is busy for as long as ScoutedPlayerId is set.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Accuracy = Veyrand.Sports.Club.ScoutingReport.ScoutingReportAccuracy;

namespace Veyrand.Sports.Club;

/// <summary>Somebody who finds young players and studies them, one at a time.</summary>
[Stored]
public class Scout : StaffMember
{
    public string Nickname;
    /// <summary>
    /// Stays -1 for a scout created without a continent, as draft scouts are; the search abroad
    /// uses it as a list index.
    /// </summary>
    public int CurrentContinentId = -1;
    public int OriginContinent;
    public string OriginCity;
    public string ScoutedPlayerId;
    public int ScoutedPlayerDaysSpent;
    public int ScoutedPlayerBaseRating;
    public bool IsWaitingADecision;
    public int DaysRemainingToScout;
    public int ScoutedPlayers;
    public int DraftedPlayers;
    public bool IsFormerPlayer;
    public MinPlayerLevel MinPlayerSkillLevel;

    public Scout(string name, int universityId, int age, string originCity)
        : base(RandomExtension.GenerateId())
    {
        Name = name;
        UniversityId = universityId;
        Age = age;
        OriginCity = originCity;
    }

    public Scout(string name, int originContinent, string originCity)
        : this(name, universityId: 0, RandomExtension.NextInt(32, 56), originCity)
    {
        OriginContinent = originContinent;
        CurrentContinentId = originContinent;
    }

    public enum MinPlayerLevel
    {
        LOW = 0,
        MEDIUM = 1,
        HIGH = 2,
    }

    public bool IsBusy => ScoutedPlayerId.isNotEmpty();

    public override Npc.NpcType GetNpcType() => Npc.NpcType.Scout;

    public void StartScouting(SportsPlayer prospect)
    {
        ScoutedPlayerId = prospect.id;
        // The day of discovery counts as day 1, which is what a report at LOW accuracy is based
        // on.
        ScoutedPlayerDaysSpent = 1;
        IsWaitingADecision = true;
    }

    /// <summary>True when the report is due at once.</summary>
    public bool GetsDecisionOnProspect(Accuracy accuracyLevel)
    {
        // LOW needs no countdown, as its report is due at once.
        DaysRemainingToScout = accuracyLevel switch
        {
            Accuracy.MEDIUM => 1,
            Accuracy.HIGH => 3,
            _ => DaysRemainingToScout,
        };
        IsWaitingADecision = false;
        return accuracyLevel == Accuracy.LOW;
    }

    /// <summary>One more day of study; true when the report is due.</summary>
    public bool ContinueScouting(SportsPlayer prospect)
    {
        ScoutedPlayerDaysSpent++;
        // Lowers the count before testing it, so a HIGH study set to 3 days is due on the third
        // call.
        return --DaysRemainingToScout < 1;
    }

    /// <summary>
    /// Call it after the report is written, because it clears the prospect's id and the days spent.
    /// </summary>
    public void HasFinishedScoutingReport()
    {
        EndStudy();
        ScoutedPlayers++;
    }

    /// <summary>
    /// An unfinished study is dropped without being counted in ScoutedPlayers.
    /// </summary>
    public void CloseScoutingSeason()
    {
        EndStudy();
        ScoutedPlayerBaseRating = 0;
    }

    public void OnProspectDrafted() => DraftedPlayers++;

    /// <summary>
    /// Level 3 needs 1500, and from level 4 the cap of 2000 holds. A level out of range falls back
    /// to 1000.
    /// </summary>
    public virtual int GetTrainingPointsToLevelUp() => Level is >= 1 and <= MAX_LEVEL ? Math.Min(500 * Level, 2000) : 1000;

    public virtual bool CanLevelUp(ScoutingMetadata metadata) =>
        !HasReachedMaxLevel() && ScoutedPlayers >= metadata.ListScoutLevelUpRequiredProspects[Level - 1] && DraftedPlayers >= 1;

    public int GetNextTrainingLevelPrice(ScoutingMetadata metadata) => metadata.ListScoutLevelUpTrainingPrices[Level - 1];

    public void LevelUp() => Level = Math.Min(Level + 1, MAX_LEVEL);

    private void EndStudy()
    {
        ScoutedPlayerId = null;
        ScoutedPlayerDaysSpent = 0;
        DaysRemainingToScout = 0;
        IsWaitingADecision = false;
    }
}
