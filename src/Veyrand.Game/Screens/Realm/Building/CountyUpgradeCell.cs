using System.Globalization;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A work that a town can get, such as a market: what it gives, what it needs, what it costs.</summary>
public sealed class CountyUpgradeCell : OrvantaComponent
{
    public Button CellButton;
    public Picture UpgradeIcon;
    public RichLabel UpgradeNameLabel;
    public RichLabel EffectsLabel;
    public RichLabel ConditionsLabel;
    public Picture LockIcon;
    public Picture BuiltIcon;
    public Picture UpgradeInProgressIcon;
    public Myra.Graphics2D.UI.Container PriceContainer;
    public RichLabel PriceLabel;

    public void SetCountyUpgrade(
        VeyrandBuilderMetadatas builderMetadatas, VeyrandCityUpgradeMetadata upgrade, VeyrandCounty county, bool isBuilt, bool isBuilding, bool isLocked)
    {
        UpgradeIcon.Sprite = upgrade.Icon?.Name;
        UpgradeIcon.Opacity = isLocked ? 0.5f : 1f;
        UpgradeNameLabel.Text = upgrade.GetName();
        EffectsLabel.Text = upgrade.GetEffectsLabel(this);
        ConditionsLabel.Text = isBuilding ? GetString("county_upgrade_building_time", county.RemainingCityUpgradeWeeks)
            : isBuilt ? ""
            : upgrade.GetConditionsLabel(this, builderMetadatas);
        ConditionsLabel.TextColor = isLocked ? "bad" : "ink-soft";
        ConditionsLabel.Visible = ConditionsLabel.Text.Length > 0;
        UpgradeInProgressIcon.Visible = isBuilding;
        BuiltIcon.Visible = isBuilt;
        LockIcon.Visible = isLocked;
        PriceContainer.Visible = !isBuilt && !isBuilding;
        PriceLabel.Text = upgrade.Price.ToString("N0", CultureInfo.CurrentCulture);
    }
}
