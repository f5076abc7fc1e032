using Veyrand.Core.Foundation;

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

        public string GetLabel(IStringProvider stringProvider) =>
            GoldReward >= 1 ? stringProvider.GetString("mp_legends_claimed_text_gold", GoldReward)
            : DiamondsReward >= 1 ? stringProvider.GetString("mp_legends_claimed_text_premium", DiamondsReward)
            : stringProvider.GetString("mp_legends_claimed_text_artifact", ArtifactFragmentsReward);
    }
}
