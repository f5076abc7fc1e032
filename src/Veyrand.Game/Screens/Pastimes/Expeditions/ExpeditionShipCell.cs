using System.Globalization;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A ship in the harbour: what it is good at, and its price or what its owner may do with it.</summary>
public sealed class ExpeditionShipCell : OrvantaComponent
{
    private const int Levels = 3;

    public Button CellButton;
    public RichLabel NameLabel;
    public TrainingStarsContainer LevelStarsContainer;
    public Figure AttributeDiplomacyBonusLabel;
    public Figure AttributeIntrigueBonusLabel;
    public Figure AttributeWarBonusLabel;
    public Figure PriceLabel;
    public Chip OwnChip;
    public Button MenuButton;

    public void SetShip(VeyrandExpeditionShip ship, bool isOwned)
    {
        NameLabel.Text = RichText.Escape(ship.Name);
        LevelStarsContainer.SetLevel(ship.Level + 1);
        AttributeDiplomacyBonusLabel.Text = Bonus(ship.AttributeDiplomacy);
        AttributeIntrigueBonusLabel.Text = Bonus(ship.AttributeIntrigue);
        AttributeWarBonusLabel.Text = Bonus(ship.AttributeWar);
        PriceLabel.Text = VeyrandExpeditionEngine.Instance.GetShipPrice(ship).ToString("N0", CultureInfo.CurrentCulture);
        PriceLabel.Visible = !isOwned;
        OwnChip.Visible = MenuButton.Visible = isOwned;
    }

    protected override void OnCreated() => LevelStarsContainer.SetHighestLevel(Levels);

    private static string Bonus(int value) => value > 0 ? $"<color=good>+{value}</color>" : "<color=ink-soft>0</color>";
}
