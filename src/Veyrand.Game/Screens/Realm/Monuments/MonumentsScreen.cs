using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Realm;

/// <summary>The great works of a county or of its whole kingdom: what could be raised, what grows, what stands.</summary>
public sealed class MonumentsScreen : AbstractPlayerScreen
{
    private readonly VeyrandMonumentsEngine engine = VeyrandMonumentsEngine.Instance;
    private RowList cells;
    private VeyrandKingdom selectedKingdom;
    private VeyrandCounty selectedCounty;
    private bool showSelectedCountyOnly = true;

    public ScreenHeader ToolbarTitle;
    public Container Content;
    public RichLabel EmptyLabel;
    public Button SeeAllMonumentsButton;

    private bool IsPlayerKingdom => selectedKingdom.Id == GetPlayerNpc(false).CurrentKingdomId;

    public static string GetScreenLink() => "Kingdom/Monuments";

    public override string GetScreenNameForAnalytics() => "SCREEN_MONUMENTS";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack && args is CountyDetailsArgs details)
        {
            selectedKingdom = GetKingdomById(details.KingdomId);
            selectedCounty = GetWorld().GetProvinceById(details.ProvinceId)?.ListCounties.Find(county => county.Id == details.CountyId);
        }

        ShowOrLeave(selectedKingdom != null && selectedCounty != null, UpdateUi);
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    public void OnToggleSeeAllMonumentsClick()
    {
        showSelectedCountyOnly = !showSelectedCountyOnly;
        UpdateUi();
    }

    protected override void OnCreated() => cells = new RowList(this, Content);

    private void UpdateUi()
    {
        var monuments = selectedCounty.GetListMonuments();
        ToolbarTitle.Title = showSelectedCountyOnly ? RichText.Escape(selectedCounty.Name) : GetString("monuments_title");
        SeeAllMonumentsButton.Text = GetString(showSelectedCountyOnly ? "monuments_see_all" : "monuments_see_county_only");
        cells.Begin();
        if (!showSelectedCountyOnly)
        {
            foreach (var county in GetWorld().GetAllCountiesInKingdom(selectedKingdom.Id))
            {
                county.GetListMonuments().ForEach(monument => AddMonument(monument, county));
            }
        }
        else if (monuments.Count > 0)
        {
            monuments.ForEach(monument => AddMonument(monument, selectedCounty));
        }
        else
        {
            engine.GetListAvailableMonuments(selectedKingdom, selectedCounty, false).ForEach(AddPlan);
        }

        EmptyLabel.Visible = cells.Count == 0;
        EmptyLabel.Text = GetString(showSelectedCountyOnly ? "monuments_none_possible" : "monuments_none");
        cells.End();
    }

    private void AddPlan(VeyrandMonumentMetadata metadata)
    {
        var cell = cells.Add<MonumentCell>(null);
        cell.SetMonumentMetadata(metadata);
        var hasName = engine.HasNameFor(metadata, selectedKingdom);
        if (!hasName)
        {
            cell.Card.SetDescription(GetString("monuments_build_no_lord"));
        }

        Connect(cell, IsPlayerKingdom && hasName, () => StartMonument(metadata));
    }

    private void AddMonument(VeyrandMonumentCountyData monument, VeyrandCounty county)
    {
        if (engine.MonumentMetadatas.GetMonumentMetadataById(monument.MetadataId) is not { } metadata)
        {
            return;
        }

        var cell = cells.Add<MonumentCell>(null);
        cell.SetMonumentMetadata(metadata);
        cell.SetCountyData(metadata, monument, IsPlayerKingdom);
        if (showSelectedCountyOnly)
        {
            Connect(cell, IsPlayerKingdom && monument is { IsFinished: false, IsStepFinished: true }, () => AskPlayerToResumeBuilding(metadata, monument));
        }
        else
        {
            cell.SetPlace(county);
            Connect(cell, IsPlayerKingdom, () => SeeMonumentsOf(county));
        }
    }

    private static void Connect(MonumentCell cell, bool canClick, Action onClick)
    {
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += onClick;
        cell.CellButton.Enabled = canClick;
    }

    private void SeeMonumentsOf(VeyrandCounty county)
    {
        if (GetWorld().GetProvinceWithCounty(selectedKingdom.Id, county.Id) is { } province)
        {
            NavigateToScreen(GetScreenLink(), new CountyDetailsArgs(selectedKingdom.Id, province.MapProvinceId, county.Id));
        }
    }

    private void StartMonument(VeyrandMonumentMetadata metadata) => Run(async () =>
    {
        var question = GetString(
            "monuments_build_start_hint", metadata.GetName(), RichText.Escape(selectedCounty.Name), GetWeeks(metadata, 0), metadata.GetInitialPrice());
        if (IsStartRefused(metadata) || !await DisplayConfirmPopup(metadata.GetName(), question, false, metadata.Icon))
        {
            return;
        }

        VeyrandKingHistory king = null;
        if (metadata.CanBeDedicatedToANpc)
        {
            var kings = GetPastKings();
            var choice = await OpenOptionsMenu(
                GetString("monuments_dedicate", metadata.GetName()), kings.ConvertAll(past => RichText.Escape(past.GetLabel(selectedKingdom))), false, false);
            if (choice < 0)
            {
                return;
            }

            king = kings[choice];
        }

        // Days have passed while the player was thinking, and others build too.
        if (!IsStartRefused(metadata) && engine.StartNewMonumentConstruction(GetPlayerNpc(false), metadata, selectedKingdom, selectedCounty, king))
        {
            ShowSuccess("monuments_build_start_success", metadata);
        }

        UpdateUi();
    });

    private void AskPlayerToResumeBuilding(VeyrandMonumentMetadata metadata, VeyrandMonumentCountyData monument) => Run(async () =>
    {
        var price = metadata.PricesPerStep[monument.CurrentStep];
        var question = GetString(
            "monuments_build_next_step", monument.CurrentStep, metadata.GetNumberOfSteps(), price, GetWeeks(metadata, monument.CurrentStep));
        if (IsRefused(price) || !await DisplayConfirmPopup(monument.GetName(metadata), question, false, metadata.Icon))
        {
            return;
        }

        if (!IsRefused(price) && engine.StartMonumentNextStep(GetPlayerNpc(false), metadata, monument))
        {
            ShowSuccess("monuments_build_start_step_success", metadata);
        }

        UpdateUi();
    });

    private List<VeyrandKingHistory> GetPastKings() =>
    [
        .. VeyrandHistoryEngine.Instance.GetListKings()
            .Where(king => king.KingdomId == selectedKingdom.Id)
            .OrderBy(king => king.GetLabel(selectedKingdom), StringComparer.CurrentCulture),
    ];

    private bool IsStartRefused(VeyrandMonumentMetadata metadata)
    {
        if (Refuse(selectedCounty.GetListMonuments().Count > 0, "activities_not_any_more") || IsRefused(metadata.GetInitialPrice()))
        {
            return true;
        }

        return Refuse(!selectedKingdom.AllowsMonumentsOf(GetPlayerNpc(false)), "monuments_build_law")
            || Refuse(!engine.HasNameFor(metadata, selectedKingdom), "monuments_build_no_lord");
    }

    private bool IsRefused(int price) =>
        Refuse(!IsPlayerKingdom, "activities_not_any_more")
        || !CanPay(price)
        || Refuse(!engine.CanBuildMonumentInKingdom(selectedKingdom), "monuments_build_already_kingdom");

    private bool Refuse(bool isRefused, string reasonKey)
    {
        if (isRefused)
        {
            ToastWithTranslation(reasonKey);
        }

        return isRefused;
    }

    private void ShowSuccess(string key, VeyrandMonumentMetadata metadata)
    {
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        Run(() => DisplayConfirmPopup(metadata.GetName(), GetString(key, metadata.GetName(), RichText.Escape(selectedCounty.Name)), true, metadata.Icon));
    }

    private static int GetWeeks(VeyrandMonumentMetadata metadata, int step) => (metadata.TimesPerStep[step] + 6) / 7;
}
