namespace Veyrand.Core.Realm;

/// <summary>A technology that a kingdom is working on.</summary>
public class VeyrandResearch
{
    public string TechnologyId { get; set; }

    public int ScoreToReach { get; set; }

    public int CurrentScore { get; set; }

    public VeyrandResearch()
    {
    }

    public VeyrandResearch(string technologyId, int scoreToReach)
    {
        TechnologyId = technologyId;
        ScoreToReach = scoreToReach;
    }

    public bool IsFinished => CurrentScore >= ScoreToReach;

    public int ProgressPercentage => ScoreToReach == 0 ? 100 : (int)((float)CurrentScore / ScoreToReach * 100f);

    public void AddProgress(int progress) => CurrentScore += progress;
}
