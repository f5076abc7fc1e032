/*
 * Fills a list with the buildings that the palace can still get and starts the one that the player
 * picks. UpdateUi runs on each navigation to the screen, also when coming back, and rebuilds the
 * rows from the palace engine: first those that can be ordered now, then, under a header, those
 * whose condition is not met. A click on an open row goes through price check, question and order
 * in OnBuildingClick, and a successful order closes the screen.
 */
using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>What the palace could be enlarged by.</summary>
public sealed class PalaceNewBuildingScreen : AbstractPlayerScreen
{
    private readonly VeyrandPalaceEngine engine = VeyrandPalaceEngine.Instance;
    private RowList cells;

    public Figure PalaceGoldLabel;
    public RichLabel EmptyLabel;
    public Container Content;
    public Sprite ConfirmPopupSprite = new("events/palace");

    public static string GetScreenLink() => "Kingdom/Palace/PalaceNewBuilding";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    protected override void OnCreated() => cells = new RowList(this, Content);

    private void UpdateUi()
    {
        var palace = engine.GetPalaceData();
        var buildings = engine.GetListAvailableBuildings();
        // Takes what is neither built nor on offer now, so a building gets one row at most across
        // both groups. With buildings A, B and C, A built and B on offer, only C is left for
        // later.
        var later = engine.Metadatas.ListBuildings.FindAll(building => !palace.HasBuilt(building.Id) && !buildings.Contains(building));
        PalaceGoldLabel.Text = palace.PalaceGold.ToString("N0", CultureInfo.CurrentCulture);
        EmptyLabel.Visible = buildings.Count + later.Count == 0;
        cells.Begin();
        foreach (var building in buildings)
        {
            var cell = cells.Add<PalaceBuildingCell>(null);
            cell.SetBuildingMetadata(building);
            // Handlers add up on an event, so the row is cleared first; otherwise a row that
            // already had one would ask twice for a single click.
            cell.CellButton.RemoveAllListeners();
            cell.CellButton.Clicked += () => OnBuildingClick(building);
            cell.CellButton.Enabled = true;
        }

        if (later.Count > 0)
        {
            cells.Add<SectionHeader>(null).Title.Text = GetString("palace_build_later");
        }

        foreach (var building in later.OrderBy(building => building.MinLevel))
        {
            var cell = cells.Add<PalaceBuildingCell>(null);
            cell.SetBuildingMetadata(building);
            cell.Card.SetLocked(GetCondition(building, palace));
            cell.CellButton.Enabled = false;
        }

        cells.End();
    }

    /// <summary>
    /// The level is tested first, so a building that lacks both level and predecessor names only
    /// the level. MinLevel counts from zero while the text counts from one: a MinLevel of 2 reads
    /// as level 3.
    /// </summary>
    private string GetCondition(VeyrandPalaceBuildingMetadata building, VeyrandPalaceData palace) => palace.Level < building.MinLevel
        ? GetString("palace_build_needs_level", building.MinLevel + 1)
        : GetString("palace_build_needs_building", engine.Metadatas.GetBuildingMetadataById(building.RequiredBuildingId)?.GetName());

    private void OnBuildingClick(VeyrandPalaceBuildingMetadata building) => Run(async () =>
    {
        // The price is compared with the gold of the palace, and an exact match is enough.
        var chest = engine.GetPalaceData().PalaceGold;
        if (chest < building.PriceOfBuilding)
        {
            Toast(GetString("palace_error_price", building.PriceOfBuilding, chest).FromHtmlComplete());
            return;
        }

        var question = GetString("palace_buildings_confirm", building.GetName(), building.PriceOfBuilding);
        if (!await DisplayConfirmPopup(building.GetName(), question, false, building.IconSprite))
        {
            return;
        }

        // The engine has the last word after the question; on false the screen stays open and only
        // a toast appears.
        if (engine.StartBuilding(GetPlayerNpc(false), building))
        {
            Toast(GetString("palace_buildings_confirm_success", building.GetName()));
            PlaySound(FxManager.AvailableSounds.SUCCESS);
            Finish();
        }
        else
        {
            ToastWithTranslation("activities_not_any_more");
        }
    });
}
