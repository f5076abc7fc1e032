using Clause = Veyrand.Core.VeyrandTreaty.VeyrandTreatyClause;

namespace Veyrand.Game;

/// <summary>One thing that a kingdom promises in a treaty.</summary>
public sealed class DiplomacyTreatyClauseCell : OrvantaComponent
{
    private static readonly string[] Sprites = ["army", "tower", "strongbox", "strongbox", "strongbox", "talent-diplomacy", "capital", "trade"];

    public Button CellButton;
    public Button RemoveButton;
    public Picture Icon;
    public RichLabel Label;

    public void SetClause(Clause clause, VeyrandKingdom kingdom, VeyrandKingdom otherKingdom)
    {
        Icon.Sprite = Sprites[(int)clause.Type];
        Label.Text = clause.GetLabel(this, kingdom, otherKingdom, true);
        CellButton.Enabled = clause.InvolvesPayment();
        CellButton.Look = clause.InvolvesPayment() ? "trait" : "";
        CellButton.Tooltip = clause.InvolvesPayment() ? GetString("diplomatic_treaty_gold_hint") : clause.GetLabel(this, kingdom, otherKingdom, false);
    }
}
