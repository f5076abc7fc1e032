using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A kingdom in a grid: its coat of arms, its name, and the mark of what binds it.</summary>
public sealed class KingdomBlazonCell : OrvantaComponent
{
    public Button CellButton;
    public KingdomBlazonView BlazonView;
    public RichLabel KingdomName;
    public Myra.Graphics2D.UI.Container DiplomaticStatusContainer;
    public Picture DiplomaticStatusIcon;

    public void SetKingdom(VeyrandKingdom kingdom)
    {
        BlazonView.SetKingdom(kingdom);
        KingdomName.Text = RichText.Escape(kingdom.Name);
        DiplomaticStatusContainer.Visible = false;
    }

    public void SetDiplomaticIcon(Sprite sprite)
    {
        DiplomaticStatusContainer.Visible = true;
        DiplomaticStatusIcon.Sprite = sprite.Name;
    }
}
