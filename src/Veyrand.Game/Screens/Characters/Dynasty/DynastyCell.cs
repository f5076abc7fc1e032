using Veyrand.Core.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A dynasty in the list of all: its arms, its name and its founder.</summary>
public sealed class DynastyCell : OrvantaComponent
{
    private Action onClick;

    public Button CellButton;
    public Chip PlayerDynastyIndicator;
    public RichLabel DynastyNameLabel;
    public RichLabel FounderLabel;
    public KingdomBlazonView BlazonView;

    public void SetDynasty(VeyrandDynasty dynasty, bool isPlayerFamily, Action onClick)
    {
        this.onClick = onClick;
        DynastyNameLabel.Text = dynasty.DynastyName;
        FounderLabel.Text = GetString("dynasty_founded_by", dynasty.FounderNpcName, $"{dynasty.FoundationYear}");
        BlazonView.SetDynasty(dynasty);
        PlayerDynastyIndicator.Visible = isPlayerFamily;
        CellButton.Look = isPlayerFamily ? "person-row-on" : "person-row";
    }

    public void OnClick() => onClick();
}
