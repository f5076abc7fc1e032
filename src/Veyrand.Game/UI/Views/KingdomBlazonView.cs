/*
 * Builds a coat of arms from three pictures: a back, a pattern over it and a symbol. SetKingdom
 * and SetDynasty hand saved colours to SetColors, which parses them and passes them to
 * SetColorAndBlazon, where the pictures are set. IsDynastyBlazon picks the back and the list of
 * patterns; no setter changes it, so it must be right before one is called.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Game.UI;

/// <summary>The coat of arms of a kingdom or a dynasty.</summary>
public sealed class KingdomBlazonView : OrvantaComponent
{
    private const float ForegroundOpacity = 0.8f;
    private const float BackgroundShade = 0.85f;
    private const int ThinnestOutline = 3;

    public Picture BlazonBackground;
    public Picture BlazonForeground;
    public Picture BlazonIcon;
    public bool IsDynastyBlazon;

    private static VeyrandBlazonMetadatas VeyrandBlazonMetadatas => CatalogueShelf.Get<VeyrandBlazonMetadatas>("blazons");

    public void SetColorAndBlazon(Rgba backgroundColor, Rgba foregroundColor, Rgba foregroundBorderColor, int blazonIndex, int foregroundIndex)
    {
        var foregrounds = IsDynastyBlazon ? VeyrandBlazonMetadatas.ListDynastyBlazonForeground : VeyrandBlazonMetadatas.ListBlazonForeground;
        BlazonBackground.Sprite = IsDynastyBlazon ? "blazons/dynasties/back" : "blazons/kingdoms/back";
        // Back and pattern take the same colour, so the shade here is what sets them apart.
        BlazonBackground.Color = ColorUtils.Darker(backgroundColor, BackgroundShade, false);
        BlazonForeground.Color = IsDynastyBlazon ? backgroundColor : ColorUtils.ToAlpha(backgroundColor, ForegroundOpacity);
        // An index outside the list, even a negative one, gives a null sprite instead of an
        // exception; the symbol below follows the same rule.
        BlazonForeground.Sprite = foregrounds.ElementAtOrDefault(foregroundIndex)?.Name;
        BlazonIcon.Sprite = VeyrandBlazonMetadatas.ListBlazonSymbols.ElementAtOrDefault(blazonIndex)?.Name;
        BlazonIcon.Color = foregroundColor;
        BlazonIcon.OutlineColor = foregroundBorderColor;
        // The outline grows with the widget by whole steps: a width of 600 gives 10, and below 240
        // it stays at 3. An unset width counts as 0. The width is read only here, so a later
        // change of size needs a new call.
        BlazonIcon.OutlineWidth = Math.Max(ThinnestOutline, (Widget.Width ?? 0) / 60);
    }

    public void SetKingdom(VeyrandKingdom kingdom) => SetColors(
        kingdom.Color, kingdom.ForegroundColor, kingdom.ForegroundBorderColor, kingdom.BlazonIndex, kingdom.BlazonForegroundIndex);

    /// <summary>
    /// A dynasty passes no border colour, so its symbol gets a transparent outline.
    /// </summary>
    public void SetDynasty(VeyrandDynasty dynasty) =>
        SetColors(dynasty.BackgroundColor, dynasty.ForegroundColor, null, dynasty.BlazonIndex, dynasty.BlazonForegroundIndex);

    /// <summary>Takes colours as they are saved; an empty symbol colour is white, an empty outline none.</summary>
    public void SetColors(string background, string foreground, string border, int blazonIndex, int foregroundIndex) => SetColorAndBlazon(
        ColorUtils.ParseColor(background),
        string.IsNullOrEmpty(foreground) ? Rgba.White : ColorUtils.ParseColor(foreground),
        string.IsNullOrEmpty(border) ? Rgba.Transparent : ColorUtils.ParseColor(border),
        blazonIndex,
        foregroundIndex);
}
