using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

public partial class VeyrandNpc
{
    private const int MinGoldOfOthers = -512;

    public void ChangeGold(int amount, string source)
    {
        Gold += amount;
        if (!IsPlayer && Gold < MinGoldOfOthers)
        {
            Gold = MinGoldOfOthers;
        }
    }

    /// <summary>The most that he can pay: only the player's debts know no end.</summary>
    public int GetMostToPay() => IsPlayer ? int.MaxValue : Math.Max(0, Gold - MinGoldOfOthers);

    /// <summary>Hands gold to somebody else, who gets what has really been paid; answers how much it was.</summary>
    public int PayGold(VeyrandNpc receiver, int amount, string source)
    {
        var paid = Math.Min(amount, GetMostToPay());
        ChangeGold(-paid, source);
        receiver.ChangeGold(paid, source);
        return paid;
    }

    public int GetWeeklyIncome(VeyrandKingdom kingdom)
    {
        var income = 0;
        for (var i = 0; i < ListJobs.Count; i++)
        {
            income = GetJobWeeklyIncome(ListJobs[i], income, kingdom);
        }

        return IsPlayer && VeyrandCareerEngine.Instance.IsAdvisorToKing(this, false) ? income + 1 : income;
    }

    /// <summary>Only the player borrows, and he pays for the loans of whichever kingdom he lives in.</summary>
    public bool PaysLoansOf(VeyrandKingdom kingdom) => IsPlayer && kingdom.HasLoans();

    /// <summary>The income so far with what this title yields.</summary>
    public int GetJobWeeklyIncome(VeyrandNpcJob job, int currentIncome, VeyrandKingdom kingdom)
    {
        switch (job.Type)
        {
            case VeyrandNpcJob.JobType.Courtisan:
                return 1;
            case VeyrandNpcJob.JobType.King:
                return currentIncome + (job.IsRuling ? GetKingIncome(kingdom) : 1);
            case VeyrandNpcJob.JobType.Duke:
                return currentIncome + (job.IsRuling ? GetDukeIncome(job, kingdom) : 0);
            case VeyrandNpcJob.JobType.Count:
                return currentIncome + (job.IsRuling ? GetCountIncome(job) : 0);
            default:
                return currentIncome;
        }
    }

    /// <summary>What the weekly income would be in a war that began now: his own counties send the men that they have.</summary>
    public int GetWeeklyIncomeAtWar(VeyrandKingdom kingdom)
    {
        var wasAtWar = IsAtWar;
        var counties = GetListRulingJobs()
            .Where(job => job.Type == VeyrandNpcJob.JobType.Count)
            .Select(job => VeyrandGameEngine.Instance.World.GetCountyById(job.ProvinceId, job.CountyId))
            .Where(county => county is { AreLeviesAvailable: true })
            .ToList();
        IsAtWar = true;
        counties.ForEach(county => county.AreLeviesRaised = true);
        var income = GetWeeklyIncome(kingdom);
        counties.ForEach(county => county.AreLeviesRaised = false);
        IsAtWar = wasAtWar;
        return income;
    }

    private static int GetTaxAdjustment(VeyrandKingdom kingdom) => Math.Max(0, (int)kingdom.KingdomTaxLevel - 1);

    private int GetKingIncome(VeyrandKingdom kingdom)
    {
        var provinces = kingdom.ComputedProvincesCount;
        var isSimpleTax = AppConsts.GetGameType() == AppConsts.GameType.Ostelric
            || kingdom.LawCastleUpkeepByKing == VeyrandKingdom.LawGenericChoices.Forbidden;
        int income;
        if (IsAtWar)
        {
            income = -VeyrandZizedEngine.Instance.GetKingdomArmySize(this, CurrentKingdomId) - (provinces >= 10 ? 1 : 0);
        }
        else
        {
            income = isSimpleTax ? Math.Clamp(provinces, 2, 10) : Math.Clamp(provinces, 5, 30);
        }

        income += isSimpleTax ? GetTaxAdjustment(kingdom) : GetTaxesOfProvinces(kingdom);
        if (HasWayTooManyTitles())
        {
            income -= provinces + Math.Max(income, 0) + (HasWayyyyTooManyTitles() ? provinces : 0);
        }
        else if (Gold > 15000)
        {
            income -= provinces + Math.Max(income, 0);
        }

        income -= kingdom.GetFortressUpKeep(this);
        if (IsPlayer && GetPlayerArmy() is { } playerArmy)
        {
            income -= playerArmy.GetUpkeepCost();
        }

        income = Math.Min(income, 70);
        return IsPlayer ? income : Math.Max(income, 3);
    }

    private int GetTaxesOfProvinces(VeyrandKingdom kingdom)
    {
        var share = 0f;
        var weight = 0f;
        for (var i = 1; i <= kingdom.ComputedProvincesCount; i++)
        {
            share += i <= 4 ? 0.25f : i <= 8 ? 0.2f : i <= 12 ? 0.1f : 0.05f;
            weight += i <= 8 ? 1f : i <= 12 ? 0.5f : 0.25f;
        }

        return (int)share
            + (int)(weight * GetTaxAdjustment(kingdom))
            + (ListJobs.Count == 1 ? 3 : 0)
            + kingdom.CurrentEra
            + (kingdom.IsEmpire ? 1 : 0);
    }

    private int GetDukeIncome(VeyrandNpcJob job, VeyrandKingdom kingdom)
    {
        var size = VeyrandGameEngine.Instance.World.GetProvinceById(job.ProvinceId)?.Size ?? 0;
        var income = (IsAtWar ? -(size / 2) : size) - GetTaxAdjustment(kingdom);
        if (income <= 0 && !IsAtWar)
        {
            income = 1;
        }

        return income - (HasWayyyyTooManyTitles() ? 2 : HasWayTooManyTitles() ? 1 : 0);
    }

    private int GetCountIncome(VeyrandNpcJob job)
    {
        var province = VeyrandGameEngine.Instance.World.GetProvinceById(job.ProvinceId);
        if (province == null)
        {
            Logger.LogError(StringExtensions.Format("The count {0} has no province attached to his job for id {1}", GetCompleteName(), job.ProvinceId));
            return 0;
        }

        var county = VeyrandGameEngine.Instance.World.GetCountyById(job.ProvinceId, job.CountyId);
        if (county == null)
        {
            Logger.LogError("The count " + GetCompleteName() + " has no county attached to his job for id " + job.CountyId);
            return 0;
        }

        var income = county.GetWeeklyIncome();
        return HasWayyyyTooManyTitles() ? income / 4 : HasWayTooManyTitles() ? income / 2 : income;
    }
}
