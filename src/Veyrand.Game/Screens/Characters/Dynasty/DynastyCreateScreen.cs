using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Names a dynasty and paints its coat of arms: a new one, or one that exists already.</summary>
public sealed class DynastyCreateScreen : AbstractPlayerScreen
{
    private const int MIN_CHARACTERS = 3;
    private const string FounderAchievementId = "D77178B";

    private VeyrandDynasty selectedDynasty;
    private bool isNewDynasty = true;

    public ScreenHeader ToolbarTitle;
    public Picture Tapestry;
    public TextField NameField;
    public KingdomBlazonView BlazonView;
    public Picture SymbolPreview;
    public Picture ShapePreview;
    public Picture BackgroundPreview;
    public Picture ForegroundPreview;
    public Button ValidateButton;

    private static VeyrandBlazonMetadatas VeyrandBlazonMetadatas => VeyrandGameEngine.Instance.BlazonMetadatas;

    public static string GetScreenLink() => "Npc/Dynasty/DynastyCreate";

    public override string GetScreenNameForAnalytics() => "SCREEN_DYNASTY_CREATE";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        isNewDynasty = args is not GenericPickerResultArgs;
        selectedDynasty = args is GenericPickerResultArgs existing
            ? VeyrandDynastyEngine.Instance.GetDynastyById(existing.SelectedId)
            : VeyrandDynastyEngine.Instance.CreateDynastyFromNpc(this, VeyrandBlazonMetadatas, GetPlayerNpc(false));
        if (selectedDynasty == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        ToolbarTitle.Title = isNewDynasty ? GetString("dynasty_create") : selectedDynasty.DynastyName;
        ValidateButton.Text = GetString(isNewDynasty ? "dynasty_create_validate" : "dynasty_edit_validate");
        NameField.Text = selectedDynasty.DynastyName;
        ShowBlazon();
    }

    public void OnCustomizeLogoClick() => Run(async () =>
    {
        selectedDynasty.BlazonIndex = await PickSprite(selectedDynasty.DynastyName, VeyrandBlazonMetadatas.ListBlazonSymbols, selectedDynasty.BlazonIndex);
        ShowBlazon();
    });

    public void OnCustomizeBlazonForegroundClick() => Run(async () =>
    {
        selectedDynasty.BlazonForegroundIndex = await PickSprite(
            selectedDynasty.DynastyName, VeyrandBlazonMetadatas.ListDynastyBlazonForeground, selectedDynasty.BlazonForegroundIndex);
        ShowBlazon();
    });

    public void OnSelectColorClick() => Run(async () =>
    {
        selectedDynasty.BackgroundColor = await PickColor(selectedDynasty.BackgroundColor);
        ShowBlazon();
    });

    public void OnSelectForegroundColorClick() => Run(async () =>
    {
        var color = string.IsNullOrEmpty(selectedDynasty.ForegroundColor) ? Rgba.White.ToHex() : selectedDynasty.ForegroundColor;
        selectedDynasty.ForegroundColor = await PickColor(color);
        ShowBlazon();
    });

    public void OnValidateClick()
    {
        var name = Strings.CleanInput(NameField.Text);
        if (name.Length < MIN_CHARACTERS)
        {
            Toast(GetString("common_error_name_length", MIN_CHARACTERS));
            return;
        }

        selectedDynasty.DynastyName = name;
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        if (!isNewDynasty)
        {
            Finish();
            return;
        }

        var player = GetPlayerNpc(false);
        VeyrandDynastyEngine.Instance.AddNewDynasty(player, selectedDynasty);
        VeyrandGameEngine.Instance.UnlockAchievement(FounderAchievementId);
        Finish(false);
        NavigateToScreen(DynastyDetailsScreen.GetScreenLink(), new NpcDetailsArgs(player.Id));
    }

    private void ShowBlazon()
    {
        BlazonView.SetDynasty(selectedDynasty);
        var background = ColorUtils.ParseColor(selectedDynasty.BackgroundColor);
        Tapestry.Color = background;
        BackgroundPreview.Color = background;
        ForegroundPreview.Color = string.IsNullOrEmpty(selectedDynasty.ForegroundColor) ? Rgba.White : ColorUtils.ParseColor(selectedDynasty.ForegroundColor);
        SymbolPreview.Sprite = VeyrandBlazonMetadatas.ListBlazonSymbols.ElementAtOrDefault(selectedDynasty.BlazonIndex)?.Name;
        ShapePreview.Sprite = VeyrandBlazonMetadatas.ListDynastyBlazonForeground.ElementAtOrDefault(selectedDynasty.BlazonForegroundIndex)?.Name;
        ShapePreview.Color = background;
    }
}
