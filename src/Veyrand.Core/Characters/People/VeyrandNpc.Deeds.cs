using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

public partial class VeyrandNpc
{
    public CasusBelli AddCasusBelli(VeyrandNpc targetNpc, VeyrandNpcJob job, int difficulty, VeyrandWar.WarType casusBelliType)
    {
        var claim = new CasusBelli(targetNpc.Id, job.ProvinceId, job.CountyId, job.KingdomId, difficulty, casusBelliType);
        ListCasusBelli.Add(claim);
        return claim;
    }

    public CasusBelli GetCasusBelliByJob(VeyrandNpcJob job) => ListCasusBelli.Find(claim => IsOnLand(claim, job.KingdomId, job.ProvinceId, job.CountyId));

    public bool IsFabricatingClaim(VeyrandNpcJob job) => GetCasusBelliByJob(job) != null;

    public bool HasClaim(VeyrandNpcJob job) =>
        ListCasusBelli.Exists(claim => claim.IsFinished && IsOnLand(claim, job.KingdomId, job.ProvinceId, job.CountyId));

    public void RemoveClaim(VeyrandNpcJob targetJob) => RemoveClaim(targetJob.KingdomId, targetJob.ProvinceId, targetJob.CountyId);

    public void RemoveClaim(string kingdomId, int provinceId, string countyId) =>
        ListCasusBelli.RemoveAll(claim => IsOnLand(claim, kingdomId, provinceId, countyId));

    public void RemoveClaim(string targetId) => ListCasusBelli.RemoveAll(claim => claim.NpcTargetId == targetId);

    public void StartWar(VeyrandWar war)
    {
        ListWarIds ??= [];
        ListWarIds.Add(war.Id);
        IsAtWar = true;
    }

    public void StopWar(VeyrandWar war, bool isStillFighting)
    {
        ListWarIds?.Remove(war.Id);
        if (!isStillFighting)
        {
            IsAtWar = false;
        }
    }

    /// <summary>A duel never takes the last point of health.</summary>
    public void OnDuelPlayed(bool hasWon, int damages)
    {
        DaysSinceLastDuel = 0;
        if (hasWon)
        {
            StatsDuelsWon++;
        }
        else
        {
            StatsDuelsLost++;
        }

        ChangeLegacyThroughEngine(this, hasWon ? 7 : -5, "duel");
        ChangeHealth(-Math.Max(0, Math.Min(damages, Health - 1)), HealthDecreaseCause.Duel);
    }

    public void OnWarDuelPlayed(bool hasWon, bool causedDeath, VeyrandNpc opponentNpc)
    {
        var feat = hasWon ? VeyrandHistoryFeat.HistoryFeatType.WarDuelWin : VeyrandHistoryFeat.HistoryFeatType.WarDuelLost;
        if (hasWon && causedDeath)
        {
            feat = VeyrandHistoryFeat.HistoryFeatType.WarDuelWinAndKill;
            OnOpponentKilledInWarDuel(opponentNpc);
        }

        AddNpcHistory("war_duel", feat, opponentNpc);
        if (hasWon)
        {
            StatsWarDuelsWon++;
        }
        else
        {
            StatsWarDuelsLost++;
        }
    }

    public void OnBattleLed(bool isWin)
    {
        if (isWin)
        {
            StatsLeadBattlesWon++;
        }
        else
        {
            StatsLeadBattlesLost++;
        }
    }

    public void OnAssassinationSuccess(VeyrandNpc targetNpc)
    {
        StatsPlotsAssassinationSuccess++;
        AddNpcHistory("assassination", VeyrandHistoryFeat.HistoryFeatType.AssassinatedSomeone, targetNpc);
    }

    public void OnExecutedAnotherNpc(VeyrandNpc targetNpc)
    {
        StatsNpcsExecuted++;
        AddNpcHistory("execution", VeyrandHistoryFeat.HistoryFeatType.ExecutedSomeone, targetNpc);
    }

    public void StartPlot(int cooldown) => plotCooldownWeeks = cooldown;

    private static bool IsOnLand(CasusBelli claim, string kingdomId, int provinceId, string countyId) =>
        claim.KingdomId == kingdomId && claim.ProvinceId == provinceId && IsSameText(claim.CountyId, countyId);

    private void OnOpponentKilledInWarDuel(VeyrandNpc opponentNpc)
    {
        if (IsPlayer)
        {
            VeyrandGameEngine.Instance.UnlockAchievement("5E8DB7C");
            if (VeyrandRivalryEngine.Instance.GetRivalId(this) == opponentNpc.Id)
            {
                AddNpcHistory("rival_killed", VeyrandHistoryFeat.HistoryFeatType.RivalKilledByPlayer, opponentNpc);
            }

            ChroniclerEngine.GetInstance().AddPlayerSouvenir(this, VeyrandSouvenir.VeyrandSouvenirType.WarDuelWithDeathWon, opponentNpc);
        }

        ChroniclerEngine.GetInstance().AddChronicle(
            Chronicle.ChronicleType.WarDuelWithDeath,
            this,
            CurrentKingdomId,
            text => text
                .ReplaceName("{TARGET}", GetDisplayName(false, false, false))
                .ReplaceName("{TARGET2}", opponentNpc.GetDisplayName(false, false, false)),
            VeyrandSouvenir.VeyrandSouvenirType.None,
            null);
    }
}
