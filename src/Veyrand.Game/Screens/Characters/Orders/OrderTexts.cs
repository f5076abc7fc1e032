using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using ActivitySubtype = Veyrand.Core.Simulation.VeyrandActivityMetadata.OrderActivitySubtype;

namespace Veyrand.Game.Screens.Characters;

/// <summary>What is said of an order both at its door and inside.</summary>
internal static class OrderTexts
{
    private static readonly Dictionary<ActivitySubtype, string> KeysOfDeeds = new()
    {
        [ActivitySubtype.TranslateSacredTexts] = "orders_xp_texts",
        [ActivitySubtype.ReligiousCeremony] = "orders_xp_ceremony",
        [ActivitySubtype.IncreaseHealth] = "orders_xp_cure",
        [ActivitySubtype.BloodSacrifice] = "orders_xp_blood",
        [ActivitySubtype.StudyMagicArts] = "orders_xp_arts",
    };

    /// <summary>Deeds out in the world, and what the order itself does for it.</summary>
    public static string TellWaysUp(IStringProvider texts, VeyrandOrderMetadata order)
    {
        var ways = order.ListAvailableActivities
            .Select(activity => KeysOfDeeds.GetValueOrDefault(activity))
            .OfType<string>()
            .Select(key => texts.GetString(key))
            .Prepend(order.GetXpMethodsLabel(texts))
            .Where(way => way.Length > 0);
        var honour = order.XpPointsNameAndTranslations?.GetText() ?? "";
        return texts.GetString("orders_xp_how_to", string.Join(", ", ways)).Replace("XP", honour, StringComparison.Ordinal);
    }
}
