/*
 * Shows a card beside the pointer once it has rested over something on the map. Each Update asks
 * FindMatter for the war or province there, lets the rest time grow or fall back to zero, and
 * keeps the card hidden until the delay has passed. The matching Write fills the labels only when
 * the matter differs from the one last shown, whereas Place moves the card in every update that
 * shows it. A null from FindMatter, or from the helpers behind Describe, means that there is
 * nothing to tell.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Host;
using Veyrand.Game.Map;
using Veyrand.Game.UI;
using MapLayer = Veyrand.Core.Foundation.SaveSettings.MapLayer;

namespace Veyrand.Game.Screens.Play;

/// <summary>A small card at the pointer: which province is there, whose it is, and what the map's colour says about it.</summary>
public sealed class MapHint : GameBar
{
    private const float DelaySeconds = 0.3f;
    /// <summary>
    /// In interface units, not pixels; Place divides the pointer's position by the scale before
    /// adding it.
    /// </summary>
    private const int Distance = 28;

    /// <summary>
    /// The war or province that the labels now describe, null while the card is hidden. Both kinds
    /// share the field, so Update tells them apart by type.
    /// </summary>
    private object shown;
    private float rest;

    [SetByCode]
    public MapView MapView;

    public CanvasGroup Card;
    public RichLabel ProvinceLabel;
    public RichLabel RulerLabel;
    public RichLabel LayerLabel;

    protected override void Update(float seconds)
    {
        var matter = FindMatter();
        // Only a spot with nothing to tell resets the time. Sliding from one province straight to
        // its neighbour keeps the card up and just rewrites it.
        rest = matter == null ? 0f : rest + seconds;
        Card.Visible = matter != null && rest >= DelaySeconds;
        if (!Card.Visible)
        {
            // Forgetting the matter makes the labels be written afresh when the card returns, even
            // over the same province, so they pick up what has changed meanwhile.
            shown = null;
            return;
        }

        if (matter != shown)
        {
            shown = matter;
            if (matter is VeyrandWar war)
            {
                Write(war);
            }
            else
            {
                Write((VeyrandProvince)matter);
            }
        }

        Place();
    }

    /// <summary>The war or the province under the pointer; null where the interface is or the map moves.</summary>
    private object FindMatter()
    {
        // The pattern also fails for a null MapView, so the lines below can read it without a
        // check.
        if (MapView is not { IsDragging: false } || VeyrandWindow.Current.Pointer.WidgetUnderPointer != null || Driver.World == null)
        {
            return null;
        }

        // A marker wins over the province beneath it, and its name is the id of a war. A negative
        // HoveredProvince means none; otherwise it is an index into the map's provinces, whose
        // UniqueId finds the province in the world.
        return MapView.HoveredMarker is { } marker ? VeyrandZizedEngine.Instance.GetWarById(marker.Name)
            : MapView.HoveredProvince >= 0 ? Driver.World.GetProvinceById(GamePlatform.Map.Provinces[MapView.HoveredProvince].UniqueId)
            : null;
    }

    private void Write(VeyrandWar war)
    {
        var characters = VeyrandCharacterEngine.Instance;
        ProvinceLabel.Text = GetString(
            war.IsInternalWar ? "map_war_internal" : "map_war", RichText.Escape(Driver.World.GetProvinceById(war.CurrentProvinceId)?.Name));
        RulerLabel.Text = GetString(
            "map_war_sides",
            RichText.Escape(characters.GetNpcById(war.OriginAttackerId)?.GetDisplayName()),
            RichText.Escape(characters.GetNpcById(war.OriginTargetId)?.GetDisplayName()));
        // A war has no figure for the layer; the Write for provinces decides anew whether the
        // label shows.
        LayerLabel.Visible = false;
    }

    private void Write(VeyrandProvince province)
    {
        var ruler = VeyrandCharacterEngine.Instance.GetProvinceRuler(province.MapProvinceId);
        ProvinceLabel.Text =
            $"{RichText.Escape(province.Name)} " +
            $"<size=75%><color=parchment-soft>{RichText.Escape(Driver.World.GetKingdomById(province.AttachedKingdomId)?.Name)}</color></size>";
        RulerLabel.Text = RichText.Escape(ruler?.GetDisplayName() ?? GetString("province_no_ruler"));
        LayerLabel.Text = Describe(province, ruler, SaveSettings.CurrentMapLayer);
        LayerLabel.Visible = LayerLabel.Text.Length > 0;
    }

    /// <summary>
    /// Returns an empty text when the layer has no figure here, and Write then hides the label. For
    /// Revolt the opinion is turned round: counties at 30 and 45 count as 70 and 55, which gives
    /// 62.5.
    /// </summary>
    private string Describe(VeyrandProvince province, VeyrandNpc ruler, MapLayer layer)
    {
        var counties = province.ListCounties;
        var figure = layer switch
        {
            MapLayer.Revolt => Average(counties, county => 100 - county.PopulationOpinion),
            MapLayer.EconomicDevelopment => Average(counties, county => county.LevelEconomy),
            MapLayer.DefenseDevelopment => Average(counties, county => county.LevelDefense),
            MapLayer.MilitaryDevelopment => Average(counties, county => county.LevelArmy),
            MapLayer.LearningDevelopment => Average(counties, county => county.LevelCulture),
            MapLayer.GuildDevelopment => Average(counties, county => county.LevelGuildHall),
            MapLayer.RareResources => $"{counties.Count(county => county.HasSearchedForRareResources)} / {counties.Count}",
            MapLayer.ProvinceLordRelationship or MapLayer.ImprovableRelationships => GetRelationship(ruler),
            MapLayer.Religion => GetReligion(province),
            _ => null,
        };
        return figure == null ? "" : GetString("map_hint_layer", GetStringArray("map_layers")[(int)layer], figure.Bold());
    }

    /// <summary>
    /// Null for a province without counties, because Average throws on an empty list of whole
    /// numbers.
    /// </summary>
    private static string Average(List<VeyrandCounty> counties, Func<VeyrandCounty, int> getValue) =>
        counties.Count == 0 ? null : counties.Average(getValue).ToString("0.#", System.Globalization.CultureInfo.CurrentCulture);

    private static string GetRelationship(VeyrandNpc ruler)
    {
        // A figure is given only for another ruler of the player's own kingdom, as in
        // MapLayerColors, which leaves foreign provinces transparent.
        if (ruler == null || ruler == Player || ruler.CurrentKingdomId != Player?.CurrentKingdomId)
        {
            return null;
        }

        var relationship = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(ruler, Player, false);
        // Two people without a relationship count as 0.
        return IncomeReport.Sign(relationship?.RelationshipLevel ?? 0, "#9BCB7E", "#F08A7A");
    }

    private static string GetReligion(VeyrandProvince province)
    {
        var share = VeyrandReligionEngine.Instance.GetReligionDataForProvince(province.Id)?.GetMainReligionProvinceShare();
        var religion = share == null ? null : Driver.VeyrandReligionMetadatas.GetReligionById(share.ReligionMetadataId);
        return religion == null ? null : $"{religion.GetName()} {TranslationService.Instance.GetString("common_percent", share.AdoptionPoints)}";
    }

    private void Place()
    {
        var scale = UiResources.PixelsPerUnit;
        var pointer = VeyrandWindow.Current.PointerPosition;
        var window = VeyrandWindow.Current.PixelSize;
        var size = Card.Measure(new Microsoft.Xna.Framework.Point(700, 1000));
        var (x, y) = ((int)(pointer.X / scale) + Distance, (int)(pointer.Y / scale) + Distance);
        // Too near the right edge, the card goes to the other side of the pointer. With the
        // pointer at 1000, a card 300 wide and a window 1200 wide, x is 1028 and would end at
        // 1328, so Left becomes 1028 - 300 - 56 = 672 and the card ends 28 before the pointer. Top
        // follows the same rule.
        Card.Left = x + size.X > window.X / scale ? x - size.X - (2 * Distance) : x;
        Card.Top = y + size.Y > window.Y / scale ? y - size.Y - (2 * Distance) : y;
    }
}
