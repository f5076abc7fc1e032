/*
 * Lists the religions of the selected province, the largest share first. OnCreated makes a single
 * RowList over Content, and UpdateUi refills it between Begin and End, then shows either the empty
 * view or the explanation. A click on a row opens the summary of that row's religion.
 */
using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>Which religions the people of a province follow.</summary>
public sealed class ProvinceReligionScreen : AbstractProvinceScreen
{
    private RowList cells;

    public RichLabel DialogTitle;
    public Picture ProvinceImage;
    public Container Content;
    public UiTemplate ReligionCellTemplate;
    public Widget EmptyView;
    public RichLabel ExplanationLabel;
    public Figure SacredPointsLabel;

    public static string GetScreenLink() => "Province/ProvinceReligion";

    public override string GetScreenNameForAnalytics() => null;

    public void OnReligionClick(VeyrandReligionMetadata religionMetadata) =>
        NavigateToScreen(ReligionSummaryScreen.GetScreenLink(), ReligionSummaryScreen.GetNavigationArgs(religionMetadata.Id));

    protected override void OnCreated() => cells = new RowList(this, Content);

    protected override void UpdateUi()
    {
        DialogTitle.Text = RichText.Escape(selectedProvince.Name);
        ProvinceImage.Sprite = LandPictures.GetSprite(selectedProvince.GetMaxCountyLevel(), selectedProvince.Culture, selectedProvince.MapProvinceId);
        SacredPointsLabel.Text = GetPlayerNpc(false).SacredPoints.ToString("N0", CultureInfo.CurrentCulture);
        // A province without religion data gives an empty list, which leads to the empty view.
        var shares = VeyrandReligionEngine.Instance.GetReligionDataForProvince(selectedProvince.Id)?.GetReligionShares() ?? [];
        cells.Begin();
        foreach (var share in shares.OrderByDescending(share => share.AdoptionPoints))
        {
            // A share whose religion is not in the catalogue gets no row.
            if (VeyrandGameEngine.Instance.VeyrandReligionMetadatas.GetReligionById(share.ReligionMetadataId) is { } religion)
            {
                var cell = cells.Add<ProvinceReligionCell>(ReligionCellTemplate);
                cell.SetReligion(share, religion);
                // Cleared before adding, so that a cell which already has a listener does not open
                // the page twice.
                cell.CellButton.RemoveAllListeners();
                cell.CellButton.Clicked += () => OnReligionClick(religion);
            }
        }

        cells.End();
        // Counts the rows and not the shares, since shares may have been skipped above.
        EmptyView.Visible = cells.Count == 0;
        ExplanationLabel.Visible = cells.Count > 0;
    }
}
