/*
 * Lets the player restyle one kingdom: its symbol, shape, colours and name. OnNavigateTo picks the
 * kingdom and hands UpdateUi to ShowOrLeave. The click handlers then write straight into that
 * kingdom, with no draft and no saving step, and call UpdateUi to redraw the previews from it.
 * Handlers that wait for a picker or a dialog go through Run.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A kingdom's name and coat of arms, to be changed as the player likes.</summary>
public sealed class KingdomBlazonEditorScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Handed to the rename dialog along with the text key for a name that is too short; the length
    /// is not checked here.
    /// </summary>
    private const int ShortestName = 2;

    private VeyrandKingdom selectedKingdom;

    /// <summary>How strongly the kingdom's colour lies on the map.</summary>
    public float ColorPickerAlphaFactor = 0.35f;

    public ScreenHeader ToolbarTitle;
    public Picture Tapestry;
    public KingdomBlazonView KingdomBlazonView;
    public TileButton SymbolPreview;
    public TileButton ShapePreview;
    public TileButton BackgroundColorPreview;
    public TileButton ForegroundColorPreview;
    public TileButton ForegroundBorderColorPreview;

    private static VeyrandBlazonMetadatas Blazons => VeyrandGameEngine.Instance.BlazonMetadatas;

    public static string GetScreenLink() => "Kingdom/KingdomBlazonEditor";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the kingdom already chosen is kept, and nothing is redrawn.
        if (fromBack)
        {
            return;
        }

        selectedKingdom = GetKingdomToShow(args);
        // UpdateUi reads the kingdom without a null check, so it may only run when one was found.
        ShowOrLeave(selectedKingdom != null, UpdateUi);
    }

    public void OnCustomizeLogoClick() => Run(async () =>
    {
        selectedKingdom.BlazonIndex = await PickSprite(RichText.Escape(selectedKingdom.Name), Blazons.ListBlazonSymbols, selectedKingdom.BlazonIndex);
        UpdateUi();
    });

    public void OnCustomizeBlazonForegroundClick() => Run(async () =>
    {
        selectedKingdom.BlazonForegroundIndex = await PickSprite(
            RichText.Escape(selectedKingdom.Name), Blazons.ListBlazonForeground, selectedKingdom.BlazonForegroundIndex);
        UpdateUi();
    });

    public void OnSelectColorClick() => Run(async () =>
    {
        // This colour also tints the map, so the picker gets the alpha factor; UpdateUi makes it
        // opaque again for the previews.
        selectedKingdom.Color = await PickColor(selectedKingdom.Color, ColorPickerAlphaFactor);
        UpdateUi();
    });

    public void OnSelectForegroundColorClick() => Run(async () =>
    {
        // A kingdom without a symbol colour gets white first, so the picker has a real colour to
        // start from.
        selectedKingdom.ForegroundColor = OrElse(selectedKingdom.ForegroundColor, Rgba.White);
        selectedKingdom.ForegroundColor = await PickColor(selectedKingdom.ForegroundColor);
        UpdateUi();
    });

    public void OnSelectForegroundBorderColorClick() => Run(async () =>
    {
        // Here the default is transparent, meaning no outline, and the picker may clear the colour
        // again.
        selectedKingdom.ForegroundBorderColor = OrElse(selectedKingdom.ForegroundBorderColor, Rgba.Transparent);
        selectedKingdom.ForegroundBorderColor = await PickColor(selectedKingdom.ForegroundBorderColor, canClear: true);
        UpdateUi();
    });

    public void OnRandomBlazonClick()
    {
        // One opaque random colour feeds both results: the background takes it with the map's
        // alpha, the symbol takes its complement. The outline colour stays as it was.
        var color = ColorUtils.GetRandomColor(1f);
        selectedKingdom.BlazonIndex = Blazons.GetRandomBlazon();
        selectedKingdom.BlazonForegroundIndex = RandomExtension.NextInt(0, Blazons.ListBlazonForeground.Count - 1);
        selectedKingdom.Color = ColorUtils.ToAlpha(color, ColorPickerAlphaFactor).ToHex();
        selectedKingdom.ForegroundColor = ColorUtils.GetComplimentaryColor(color).ToHex();
        UpdateUi();
    }

    public void OnRenameClick() => Run(async () =>
    {
        var dialog = RenameNpcDialog.CreateInstance(null, this);
        dialog.ShortestName = ShortestName;
        dialog.TooShortKey = "kingdom_customize_name_error";
        // A null answer from the dialog leaves both the name and the map untouched.
        if (await dialog.Show(GetString("kingdom_customize_rename"), selectedKingdom.Name) is not { } name)
        {
            return;
        }

        selectedKingdom.Name = name;
        // The map finds its label by the original country name, which renaming leaves alone, so a
        // kingdom can be renamed again and again.
        GamePlatform.Map.SetCustomLabel(selectedKingdom.OriginalCountryName, name);
        GamePlatform.Map.Redraw();
        UpdateUi();
    });

    private static string OrElse(string color, Rgba other) => string.IsNullOrEmpty(color) ? other.ToHex() : color;

    private void UpdateUi()
    {
        // The stored colour may carry the map's alpha, such as 0.35; it is raised to 1 so that the
        // tapestry and the shape show it in full.
        var background = ColorUtils.ToAlpha(ColorUtils.ParseColor(selectedKingdom.Color), 1f);
        ToolbarTitle.Title = RichText.Escape(selectedKingdom.Name);
        Tapestry.Color = background;
        // Must come before the colour previews below, which read their colours back from this
        // view.
        KingdomBlazonView.SetKingdom(selectedKingdom);
        SymbolPreview.Sprite = Blazons.GetBlazonById(selectedKingdom.BlazonIndex)?.Name;
        ShapePreview.Sprite = Blazons.GetForegroundById(selectedKingdom.BlazonForegroundIndex, false)?.Name;
        ShapePreview.Color = background;
        BackgroundColorPreview.Color = KingdomBlazonView.BlazonBackground.Color;
        ForegroundColorPreview.Color = KingdomBlazonView.BlazonIcon.Color;
        var border = KingdomBlazonView.BlazonIcon.OutlineColor;
        // An outline with alpha 0 is shown as a white cross, as a transparent swatch could not be
        // seen.
        ForegroundBorderColorPreview.Sprite = border.A > 0f ? "swatch" : "close";
        ForegroundBorderColorPreview.Color = border.A > 0f ? border : Rgba.White;
    }
}
