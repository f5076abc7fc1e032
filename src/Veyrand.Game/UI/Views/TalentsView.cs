using System.Globalization;
using Veyrand.Core.Characters;

namespace Veyrand.Game.UI;

/// <summary>A character's five talents side by side; what is rare stands out by its colour.</summary>
public sealed class TalentsView : OrvantaComponent
{
    private const int Good = 4;
    private const int Poor = 0;

    public Figure AttributeEconomyLabel;
    public Figure AttributeDiplomacyLabel;
    public Figure AttributeIntrigueLabel;
    public Figure AttributeWarLabel;
    public Figure AttributeLearningLabel;

    /// <summary>Shows what the character can do, with all that helps him.</summary>
    public void SetNpc(VeyrandNpc npc) => Show(
        npc.GetTotalEconomyAttribute(),
        npc.GetTotalDiplomacyAttribute(),
        npc.GetTotalIntrigueAttribute(),
        npc.GetTotalWarAttribute(),
        npc.GetTotalLearningAttribute());

    /// <summary>Shows the bare talents, without the help of things.</summary>
    public void SetOwnAttributes(VeyrandNpc npc) =>
        Show(npc.AttributeEconomy, npc.AttributeDiplomacy, npc.AttributeIntrigue, npc.AttributeWar, npc.AttributeLearning);

    public void Show(int economy, int diplomacy, int intrigue, int war, int learning)
    {
        Set(AttributeEconomyLabel, economy);
        Set(AttributeDiplomacyLabel, diplomacy);
        Set(AttributeIntrigueLabel, intrigue);
        Set(AttributeWarLabel, war);
        Set(AttributeLearningLabel, learning);
    }

    private static void Set(Figure figure, int value)
    {
        var number = value.ToString(CultureInfo.CurrentCulture);
        figure.Text = value >= Good ? $"<color=good>{number}</color>" : value <= Poor ? $"<color=ink-soft>{number}</color>" : number;
    }
}
