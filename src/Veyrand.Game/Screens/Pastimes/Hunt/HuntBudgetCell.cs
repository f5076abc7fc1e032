using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>One way to ride out: from bread and cheese to half the court.</summary>
public sealed class HuntBudgetCell : OrvantaComponent
{
    public Button CellButton;
    public CanvasGroup BudgetButton;
    public RichLabel NameLabel;
    public RichLabel BudgetLabel;
    public RichLabel XpLabel;
    public Picture LockIcon;
    public float BudgetAlphaFactor = 0.85f;

    public void SetBudget(int index, bool isSelected, bool isLocked)
    {
        var catalogue = VeyrandHuntEngine.Instance.HuntMetadatas;
        CellButton.Look = isSelected ? "tile-on" : "tile";
        CellButton.Tooltip = isLocked
            ? GetString("hunt_budget_locked_hint", index + 1)
            : GetString("hunt_budget_hint", index + 1, catalogue.EventScoreTargets[index]);
        BudgetButton.Opacity = isSelected ? 1f : BudgetAlphaFactor;
        NameLabel.Text = GetStringArray("hunt_budgets")[index];
        BudgetLabel.Text = $"{catalogue.HuntDifficultyPrices[index]:N0}COINS".FromHtmlComplete();
        XpLabel.Text = GetString("hunt_budget_xp", index + 1);
        LockIcon.Visible = isLocked;
    }
}
