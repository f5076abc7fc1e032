using Veyrand.Core.Pastimes;

namespace Veyrand.Core.Characters;

public partial class VeyrandNpc
{
    private static readonly int[] LegacyMilestones = [200, 400, 700, 1000];

    /// <summary>At most one milestone, and with it one dynasty point, is granted by a change.</summary>
    public void ChangeLegacyScore(int bonus, string source)
    {
        LegacyScore = Math.Clamp(LegacyScore + bonus, 0, 10000);
        if (TotalEarnedDynastyPoints < LegacyMilestones.Length && LegacyScore >= LegacyMilestones[TotalEarnedDynastyPoints])
        {
            TotalEarnedDynastyPoints++;
            DynastyPoints++;
        }

        if (IsPlayer)
        {
            VeyrandDynastySkillsEngine.Instance.OnPlayerLegacyScoreEarned(this, bonus);
        }
    }

    public void SpendDynastyPoints(int cost) => DynastyPoints -= Math.Abs(cost);

    /// <summary>Tells the history of the player's deeds, which keeps those of the player's character only.</summary>
    public void AddNpcHistory(string eventLabel, VeyrandHistoryFeat.HistoryFeatType historyFeat, VeyrandNpc featTargetNpc)
    {
        if (IsPlayer && historyFeat != VeyrandHistoryFeat.HistoryFeatType.Birth)
        {
            VeyrandHistoryEngine.Instance.AddHistoryFeat(this, historyFeat, featTargetNpc, null);
        }
    }

    public void BecomesPlayerNpc()
    {
        IsPlayer = true;
        VeyrandCharacterEngine.Instance.OnPlayerChanged();
        AddNpcHistory("player", VeyrandHistoryFeat.HistoryFeatType.BecomesPlayer, null);
    }

    public void BecomesMonster(VeyrandMonsterMetadata monsterMetadata)
    {
        MonsterId = monsterMetadata.Id;
        Avatar = IsFemale() ? monsterMetadata.FemaleAvatarPath : monsterMetadata.MaleAvatarPath;
        monsterMetadata.ApplyCharacteristicsToNpc(this);
    }

    public void SwapGender()
    {
        Gender = IsFemale() ? GENDER_MALE : GENDER_FEMALE;
        GenerateAvatar();
    }
}
