/*
 * Fills one building's row from the state of its county and reports a click on the upgrade button.
 * SetBuilding has to come first, since it stores the type that OnUpgradeClick hands to
 * UpgradeClicked; the row itself neither takes gold nor starts the work. Price, duration and
 * colours are worked out only when the button is shown.
 */
using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.UI;
using ConstructionType = Veyrand.Core.Realm.VeyrandBuilderMetadatas.ConstructionType;

namespace Veyrand.Game.Screens.Realm;

/// <summary>One of a county's five buildings: how high it stands, what the next level gives and costs.</summary>
public sealed class CountyBuildingRow : OrvantaComponent
{
    /// <summary>
    /// Indexed by the number of the ConstructionType, as are the two translated arrays in
    /// SetBuilding, so all three must keep the order of that enum.
    /// </summary>
    private static readonly string[] Sprites = ["wheat", "tower", "helmet", "lyre", "guild"];

    private ConstructionType type;

    public Picture BuildingIcon;
    public RichLabel BuildingName;
    public RichLabel BuildingGain;
    public LevelPips AttributeProgressBar;
    public Button UpgradeButton;
    public Figure UpgradeInProgressIcon;
    public TutorialCursor TutorialCursor;

    [SetByCode]
    public Action<ConstructionType> UpgradeClicked;

    public void OnUpgradeClick() => UpgradeClicked?.Invoke(type);

    /// <summary>Shows the building; only the county's own kingdom may raise it.</summary>
    public void SetBuilding(VeyrandCounty county, ConstructionType constructionType, VeyrandKingdom kingdom, VeyrandNpc player, bool isOwn)
    {
        type = constructionType;
        TutorialCursor.SetActive(type == ConstructionType.Economy);
        var builder = VeyrandBuilderEngine.Instance;
        var metadatas = builder.VeyrandBuilderMetadatas;
        var level = county.GetAttributeLevel(type);
        BuildingIcon.Sprite = Sprites[(int)type];
        BuildingName.Text = GetStringArray("county_buildings")[(int)type];
        BuildingGain.Text = GetStringArray("county_buildings_gains")[(int)type];
        // The county has one current construction, which counts for this row only while building
        // goes on and the type matches.
        var isUnderWay = county.IsBuilding && county.CurrentConstruction == type;
        AttributeProgressBar.MaxLevel = metadatas.MaxBuildingUpgradeLevel;
        AttributeProgressBar.Level = level;
        // The percentage becomes a fraction for the pips: 40 gives 0.4.
        AttributeProgressBar.Progress = isUnderWay ? county.BuildingProgressPercentage / 100f : 0f;
        UpgradeInProgressIcon.Visible = isUnderWay;
        UpgradeInProgressIcon.Text = isUnderWay ? GetString("county_weeks_left", county.RemainingBuildingWeeks) : "";
        // Asks for any work in the county, not just this one, so a building under way takes the
        // button from the other rows too.
        UpgradeButton.Visible = isOwn && !county.IsBuilding && county.CanUpgradeBuilding(type, metadatas);
        if (!UpgradeButton.Visible)
        {
            return;
        }

        var isKnown = builder.CanBuildCountyBuilding(player, county, type);
        // Price and duration are asked for with the level reached, while the tooltip names the one
        // to come: at level 2 it speaks of level 3.
        var cost = builder.GetCostOfCountyBuilding(kingdom, player, level);
        var weeks = builder.GetBuildingDuration(kingdom, level);
        UpgradeButton.Sprite = isKnown ? "gold" : "lock";
        // A missing technology decides the colour before the purse does. Otherwise a price of 500
        // is "bad" with 499 gold and "ink" with exactly 500.
        UpgradeButton.Text = Color(cost.ToString("N0", CultureInfo.CurrentCulture), !isKnown ? "ink-soft" : player.Gold < cost ? "bad" : "ink");
        UpgradeButton.Tooltip = isKnown
            ? GetString("county_build_hint", BuildingName.Text, level + 1, cost, weeks).FromHtmlComplete()
            : GetString("county_build_error_tech");
    }

    private static string Color(string text, string color) => $"<color={color}>{text}</color>";
}
