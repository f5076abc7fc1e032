using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>One way to fill the hold: what it costs, and what the crew thinks of it.</summary>
public sealed class ExpeditionBudgetCell : OrvantaComponent
{
    public Button CellButton;
    public CanvasGroup BudgetButton;
    public RichLabel NameLabel;
    public RichLabel BudgetLabel;
    public RichLabel BonusLabel;
    public float BudgetAlphaFactor = 0.85f;

    public void SetBudget(Expedition.BudgetLevel level, int price, int moraleBonus, bool isSelected)
    {
        CellButton.Look = isSelected ? "tile-on" : "tile";
        BudgetButton.Opacity = isSelected ? 1f : BudgetAlphaFactor;
        NameLabel.Text = GetStringArray("expeditions_budgets")[(int)level];
        BudgetLabel.Text = $"{price:N0} COINS".FromHtmlComplete();
        BonusLabel.Text = moraleBonus > 0 ? GetString("expeditions_budget_bonus", moraleBonus) : GetString("expeditions_budget_none");
    }
}
