using Veyrand.Core.Realm;
using Veyrand.Game.UI;
using Clause = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause;

namespace Veyrand.Game.Screens.War;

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
