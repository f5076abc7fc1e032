/*
 * Records a claim against a person for a title, and counts its progress towards a score. Progress
 * is called step by step until CurrentScore reaches ScoreToReach, while Cancel only marks the
 * claim and leaves its removal to whoever owns the list.
 */
namespace Veyrand.Core.War;

/// <summary>A claim on somebody's title; a finished one allows a war for it.</summary>
public class CasusBelli
{
    public string NpcTargetId { get; set; }

    public VeyrandWar.WarType CasusBelliType { get; set; }

    public int ProvinceId { get; set; }

    public string CountyId { get; set; }

    public string KingdomId { get; set; }

    public int CurrentScore { get; set; }

    public int ScoreToReach { get; set; }

    public bool IsCanceled { get; set; }

    public CasusBelli()
    {
    }

    public CasusBelli(string npcTargetId, int provinceId, string countyId, string kingdomId, int scoreToReach, VeyrandWar.WarType casusBelliType)
    {
        NpcTargetId = npcTargetId;
        ProvinceId = provinceId;
        CountyId = countyId;
        KingdomId = kingdomId;
        ScoreToReach = scoreToReach;
        CasusBelliType = casusBelliType;
    }

    /// <summary>
    /// A claim with nothing to reach is finished from the start.
    /// </summary>
    public bool IsFinished => CurrentScore >= ScoreToReach;

    /// <summary>
    /// The check avoids a division by zero. The fraction is cut off, so 1 of 3 gives 33.
    /// </summary>
    public int ProgressAsPercentage => ScoreToReach < 1 ? 100 : (int)((float)CurrentScore / ScoreToReach * 100f);

    public bool IsUsedForPunishment => CasusBelliType == VeyrandWar.WarType.PunishmentWar;

    public void Progress() => CurrentScore++;

    public void Cancel() => IsCanceled = true;

    public void InstaComplete() => CurrentScore = ScoreToReach;
}
