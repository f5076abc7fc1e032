/*
 * Lists the counties of a province, capital first, under a picture drawn from its most developed
 * county. The base class finds the province and calls UpdateUi, and the game loop calls it again
 * to keep the rows current. Each pass rebuilds the list between Begin and End.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>The counties of one province, one row each.</summary>
public sealed class ProvinceCountiesScreen : AbstractProvinceScreen
{
    private RowList rows;

    public RichLabel DialogTitle;
    public Picture ProvinceImage;
    public Container Content;
    public UiTemplate CountyCellTemplate;

    public static string GetScreenLink() => "Game/ProvinceCounties";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    protected override bool CanShow(bool fromBack)
    {
        // True when the player comes back in the tutorial with the building challenge waiting. The
        // screen then leaves at once, as CountyDetailsScreen did after the order.
        var hasDoneTutorialStep = fromBack && IsTutorialInProgress()
            && ChallengesEngine.GetInstance().IsStarterChallengeWaiting(ChallengeModel.StarterChallengeType.BUILDING);
        return base.CanShow(fromBack) && !hasDoneTutorialStep;
    }

    protected override void OnCreated() => rows = new RowList(this, Content);

    protected override void UpdateUi()
    {
        // The game loop does not ask CanShow, so a missing province has to be caught here.
        if (selectedProvince == null)
        {
            return;
        }

        DialogTitle.Text = RichText.Escape(selectedProvince.Name);
        var culture = GetKingdomById(selectedProvince.AttachedKingdomId)?.Culture;
        ProvinceImage.Sprite = LandPictures.GetSprite(selectedProvince.GetMaxCountyLevel(), culture, selectedProvince.MapProvinceId);
        rows.Begin();
        // True sorts above false, and the sort is stable, so the other counties keep their order.
        foreach (var county in selectedProvince.ListCounties.OrderByDescending(county => county.IsCapital))
        {
            AddCounty(county);
        }

        rows.End();
    }

    private void AddCounty(VeyrandCounty county)
    {
        var cell = rows.Add<ProvinceCountyCell>(CountyCellTemplate);
        cell.SetCounty(this, selectedProvince, county);
        // The count is read right after adding, so only the first row, the capital if there is
        // one, gets the cursor.
        cell.TutorialCursor.SetActive(rows.Count == 1);
    }
}
