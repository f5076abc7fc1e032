namespace Veyrand.Core.Online;

/// <summary>An online contest between two legends.</summary>
public class MpLegendsContestData : MpApiResponse
{
    public string Id;
    public string FirstLegendId;
    public string SecondLegendId;
    public int FirstLegendScore;
    public int SecondLegendScore;
    public long EndDateTs;
    public bool IsFinished;
    public List<MpLegendsContestStep> ListSteps = [];
    public int[] ClanScores = [];

    public class MpLegendsContestStep
    {
        public int ScoreToReach;
        public int GoldReward;
        public int DiamondsReward;
        public int ArtifactFragmentsReward;
    }
}
