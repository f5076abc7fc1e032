using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

public partial class VeyrandNpc
{
    private const int MaxHealth = 200;
    private const int DaysInYear = 365;
    private const int FirstDayOfPossibleBirth = 251;

    /// <summary>One day of the character's life; the kingdom is the one it lives in, null for none.</summary>
    public void AdvanceToNextDay(int day, VeyrandKingdom kingdom)
    {
        if (day % 7 == 0)
        {
            ReceiveWeeklyIncome(kingdom);
            TestWeekly();
        }

        AdvanceClaims();
        if (DaysSinceLastDuel < 90)
        {
            DaysSinceLastDuel++;
        }

        if (day % DaysInYear == DayOfBirth % DaysInYear)
        {
            CelebrateBirthday();
        }

        if (day % 30 == 0)
        {
            ResentTaxes(kingdom);
        }

        AdvancePregnancy();
    }

    /// <summary>Life begins on this day, and a year of it is over when the day comes round.</summary>
    public void BeBorn(int day)
    {
        Age = 0;
        DayOfBirth = day % DaysInYear == 0 ? DaysInYear : day % DaysInYear;
    }

    public void ChangeHealth(int value, HealthDecreaseCause cause)
    {
        Health = Math.Min(Health + value, MaxHealth);
        LastHealthDecreaseCause = cause;
    }

    public void CalculateHealthAtCreation() => Health = Math.Max(2, (int)(100 - 1.5 * Age));

    /// <summary>Marks the character as dying; it is dead once the day's deaths are settled.</summary>
    public void CauseDeath(HealthDecreaseCause cause)
    {
        if (IsDead || IsDying)
        {
            return;
        }

        IsDying = true;
        if (cause != HealthDecreaseCause.Generic)
        {
            LastHealthDecreaseCause = cause;
        }
    }

    public void DieForReal(int dayOfDeath)
    {
        DayOfDeath = dayOfDeath;
        IsDying = false;
        IsDead = true;
        AddNpcHistory("death", VeyrandHistoryFeat.HistoryFeatType.Death, null);
    }

    public void OnChildConceived(VeyrandNpc father)
    {
        pregnancyDay = 0;
        IsExpectingChild = true;
        IsChildReadyToBeBorn = false;
        FutureChildFatherId = father.Id;
    }

    public void EndPregancy()
    {
        IsExpectingChild = false;
        IsChildReadyToBeBorn = false;
    }

    public bool CanConceiveChild() => IsFemale() && Age < 41;

    private void ReceiveWeeklyIncome(VeyrandKingdom kingdom)
    {
        if (kingdom == null || !IsOfAge && !IsPlayer)
        {
            return;
        }

        var income = GetWeeklyIncome(kingdom);
        if (PaysLoansOf(kingdom))
        {
            income -= kingdom.GetWeeklyLoanPayment();
            kingdom.OnLoanWeeklyPaymentDone();
        }

        ChangeGold(income, "weekly_income");
    }

    private void TestWeekly()
    {
        if (Health < 1)
        {
            IsDying = true;
            Logger.Log(GetCompleteName() + " has died!");
        }

        if (plotCooldownWeeks > 0)
        {
            plotCooldownWeeks--;
        }
    }

    /// <summary>A claim grows by one on each day on which a throw of a hundred stays below this.</summary>
    internal int GetDailyChanceForClaims()
    {
        var diplomacy = AttributeDiplomacy;
        if (GetAdvisorsCouncil() is { } council)
        {
            diplomacy = Math.Max(diplomacy, council.GetAdvisorBonus(VeyrandAdvisorsCouncil.AdvisorType.Diplomacy));
        }

        return diplomacy * 10 + 10;
    }

    private void AdvanceClaims()
    {
        if (ListCasusBelli is not { Count: > 0 })
        {
            return;
        }

        var chance = GetDailyChanceForClaims();
        for (var i = 0; i < ListCasusBelli.Count; i++)
        {
            var claim = ListCasusBelli[i];
            if (!claim.IsFinished && RandomExtension.RollD100() < chance)
            {
                VeyrandZizedCasusBelliHelper.AdvanceCasusBelli(claim, this);
            }
        }

        ListCasusBelli.RemoveAll(claim => claim.IsCanceled);
        if (IsPlayer)
        {
            VeyrandZizedCasusBelliHelper.ReviewClaims(this, includesUnfinished: false);
        }
    }

    private void CelebrateBirthday()
    {
        Age++;
        ChangeHealth(-1, HealthDecreaseCause.Age);
        var surplusTitles = CountRulingJobs() - 10;
        if (surplusTitles > 0)
        {
            ChangeHealth(-surplusTitles, HealthDecreaseCause.Age);
        }

        var loss = (Age > 45 ? 1 : 0) + (Age > 60 ? 1 : 0) + (Age > 65 ? 1 : 0) + (Age > 70 ? 5 : 0) + (Age > 75 ? 10 : 0);
        if (loss > 0)
        {
            ChangeHealth(-loss, HealthDecreaseCause.Age);
        }

        if (Age >= 80)
        {
            VeyrandGameEngine.Instance.UnlockAchievement("CDFB51E");
        }
    }

    private void ResentTaxes(VeyrandKingdom kingdom)
    {
        if (kingdom == null || kingdom.KingdomTaxLevel < VeyrandCounty.TaxLevels.Medium || GetHighestJob()?.Type != VeyrandNpcJob.JobType.Duke)
        {
            return;
        }

        var overlord = VeyrandCharacterEngine.Instance.GetNpcOverlord(this);
        if (overlord != null)
        {
            var change = 1 - (int)kingdom.KingdomTaxLevel - Math.Max(0, (int)kingdom.Authority);
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                this, overlord, true, change, false, "generic", VeyrandNpcRelationship.RelationshipChangeReason.Law);
        }
    }

    private void AdvancePregnancy()
    {
        if (!IsExpectingChild || IsChildReadyToBeBorn)
        {
            return;
        }

        pregnancyDay++;
        if (pregnancyDay >= FirstDayOfPossibleBirth && RandomExtension.RollD100() <= pregnancyDay - (FirstDayOfPossibleBirth - 1))
        {
            IsChildReadyToBeBorn = true;
        }
    }
}
