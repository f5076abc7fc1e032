using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;

namespace Veyrand.Core.Simulation;

/// <summary>What the player reads about an activity.</summary>
public partial class VeyrandActivityMetadata
{
    public string GetName() => Translation.GetTranslationFromListOrDefault(Name, ListNameTranslations);

    public string GetNameWithPrice()
    {
        if (SacredPointsCost >= 1)
        {
            return $"{GetName()} ({Number(SacredPointsCost)}{{SACREDCUR}})";
        }

        return GoldCost >= 1 ? $"{GetName()} ({Number(GoldCost)}COINS)" : GetName();
    }

    /// <summary>What may come of it, in a few words; empty where the name says it.</summary>
    public string GetGainsLabel(IStringProvider texts) => string.Join(", ", Gains.Select(gain => texts.GetStringArray("activity_gains")[(int)gain]));

    public string GetStartSuccessMessage() => Translation.GetTranslationFromListOrDefault(StartSuccessMessage, ListStartSuccessTranslations);

    public string GetConfirmTitle()
    {
        var title = Translation.GetTranslationFromListOrDefault(ConfirmPopupTitle, ListConfirmPopupTitleTranslations);
        return string.IsNullOrEmpty(title) ? GetName() : title;
    }

    public string GetFormattedConfirmMessage(VeyrandNpc playerNpc)
    {
        var message = Translation.GetTranslationFromListOrDefault(ConfirmPopupMessage, ListConfirmPopupMessageTranslations) ?? "";
        message = message
            .Replace("{0}", Number(GoldCost), StringComparison.Ordinal)
            .Replace("{GOLD}", Number(GoldCost), StringComparison.Ordinal)
            .Replace("{SCOST}", Number(SacredPointsCost), StringComparison.Ordinal)
            .Replace("{SACRED}", Number(playerNpc?.SacredPoints ?? 0), StringComparison.Ordinal);
        var plot = Type == ActivityType.ImprovePlot && playerNpc != null ? VeyrandPlotEngine.Instance.GetPlotStartedByNpc(playerNpc) : null;
        var bonus = plot?.GetShareOfPower(BonusValue) ?? BonusValue;
        return BonusValue >= 0 ? message.Replace("{BONUS}", Number(bonus), StringComparison.Ordinal) : message;
    }

    public bool IsReligiousActivity() =>
        SacredPointsCost > 0 || Type is ActivityType.MeetReligiousLeader or ActivityType.ChangeKingdomReligion || RequiresReligion;

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new("Name", Name, ListNameTranslations),
        new("ConfirmPopupTitle", ConfirmPopupTitle, ListConfirmPopupTitleTranslations),
        new("ConfirmPopupMessage", ConfirmPopupMessage, ListConfirmPopupMessageTranslations),
        new("StartSuccessMessage", StartSuccessMessage, ListStartSuccessTranslations),
    ];

    private static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);
}
