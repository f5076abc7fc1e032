using System.Globalization;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>A moneylender's offer.</summary>
public class VeyrandLoanMetadata : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Name;

    [MustBeSet]
    public string Hint;

    [MustBeSet]
    public int Principal;

    /// <summary>By the year, as a fraction.</summary>
    [MustBeSet]
    public float InterestRate;

    [MustBeSet]
    public int DurationInMonths;

    public int MinProvincesRequired;
    public bool IsAllowedDuringWars;
    public List<Translation> ListNameTranslations = [];
    public List<Translation> ListHintTranslations = [];

    public int DurationInWeeks => DurationInMonths * 4;

    /// <summary>What is paid back beyond the principal, in percent of it: the yearly rate would not add up with the sums beside it.</summary>
    public string FormattedInterestRate =>
        (((GetWeeklyPayment() * DurationInWeeks) - Principal) * 100.0 / Principal).ToString("0.00", CultureInfo.CurrentCulture);

    /// <summary>The same sum each month until loan and interest are paid.</summary>
    public int GetMonthlyPayment()
    {
        if (DurationInMonths <= 0)
        {
            return Principal;
        }

        var monthlyRate = InterestRate / 12;
        if (monthlyRate <= 0)
        {
            return Principal / DurationInMonths;
        }

        var growth = Math.Pow(1 + monthlyRate, DurationInMonths);
        return (int)(growth * monthlyRate / (growth - 1) * Principal);
    }

    public int GetWeeklyPayment() => GetMonthlyPayment() / 4;

    public string GetName() => Translation.GetTranslationFromListOrDefault(Name, ListNameTranslations);

    public string GetHint() => Translation.GetTranslationFromListOrDefault(Hint, ListHintTranslations);

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new(nameof(Name), Name, ListNameTranslations),
        new(nameof(Hint), Hint, ListHintTranslations),
    ];
}
