/*
 * Lets the player choose a map layer and explains its colours. The choice lives in SaveSettings,
 * not here: Choose and OnHideOthersClick write it there first, then call Show, which sets buttons
 * and legend from it, and RepaintMap for the map itself. The number of a MapLayer doubles as the
 * index of its button, its picture and its texts, so these must keep the same order.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Game.Map;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using MapLayer = Veyrand.Core.Foundation.SaveSettings.MapLayer;

namespace Veyrand.Game.Screens.Play;

/// <summary>What the map's colours tell: a row of pictures to choose from, and the key to the colours while it is not the kingdoms.</summary>
public sealed class MapLayersPanel : GameBar
{
    private const int ReligionsInARow = 3;

    /// <summary>
    /// Indexed by the number of the layer. OnCreated takes one for each name in map_layers, so a
    /// new layer needs its picture here too.
    /// </summary>
    private static readonly string[] Icons =
    [
        "crown", "HEART", "revolt", "wheat", "tower", "helmet", "lyre", "letter", "faith", "career", "PREMIUM",
    ];

    /// <summary>
    /// Filled once by OnCreated in the order of the layers, which Show relies on to mark the chosen
    /// one.
    /// </summary>
    private readonly List<Button> buttons = [];

    [SetByCode]
    public MapController MapController;

    public CanvasGroup Chooser;
    public HorizontalStackPanel Layers;
    public Button HideOthersButton;
    public CanvasGroup Legend;
    public Picture LegendIcon;
    public RichLabel LegendTitle;
    public GradientBar LegendColors;
    public RichLabel LegendLow;
    public RichLabel LegendHigh;
    public CanvasGroup ReligionLegend;
    public Grid Religions;

    public void Toggle()
    {
        // A chooser that is visible but does not block the pointer counts as closed, so a click
        // brings it back.
        if (Chooser.Visible && Chooser.BlocksPointer)
        {
            AnimationUtils.FadeOut(Chooser);
        }
        else
        {
            // Brings the buttons up to date before they fade in, since the settings may have
            // changed while the chooser was closed.
            Show();
            AnimationUtils.FadeIn(Chooser);
        }
    }

    public void OnHideOthersClick()
    {
        SaveSettings.IsMapExcludingOtherKingdoms = !SaveSettings.IsMapExcludingOtherKingdoms;
        Show();
        MapController.RepaintMap();
        PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
    }

    /// <summary>
    /// Closing the legend goes back to the kingdoms, the one layer that has no legend.
    /// </summary>
    public void OnLegendCloseClick() => Choose(MapLayer.Kingdom);

    /// <summary>Shows the layer of the game that is open.</summary>
    public void Show()
    {
        var layer = SaveSettings.CurrentMapLayer;
        for (var i = 0; i < buttons.Count; i++)
        {
            buttons[i].Look = i == (int)layer ? "layer-on" : "layer";
        }

        HideOthersButton.Look = SaveSettings.IsMapExcludingOtherKingdoms ? "layer-on" : "layer";
        // Hiding other kingdoms has no effect on the kingdom layer, as MapLayerColors ignores the
        // setting there.
        HideOthersButton.Enabled = layer != MapLayer.Kingdom;
        Legend.Visible = layer != MapLayer.Kingdom;
        LegendIcon.Sprite = Icons[(int)layer];
        LegendTitle.Text = GetStringArray("map_layers")[(int)layer];
        LegendLow.Text = GetStringArray("map_layers_low")[(int)layer];
        LegendHigh.Text = GetStringArray("map_layers_high")[(int)layer];
        // Religions have colours of their own and no low or high end, so the list of religions
        // takes the place of the gradient.
        LegendColors.Visible = LegendLow.Visible = LegendHigh.Visible = layer != MapLayer.Religion;
        LegendColors.From = MapController.MapLayerRelationshipBad;
        LegendColors.To = MapController.MapLayerRelationshipGood;
        ReligionLegend.Visible = layer == MapLayer.Religion;
        if (ReligionLegend.Visible)
        {
            ListReligions();
        }
    }

    protected override void OnCreated()
    {
        var names = GetStringArray("map_layers");
        for (var i = 0; i < names.Length; i++)
        {
            // Each button needs a variable of its own: the loop's i is shared, and by the time of
            // a click it would be past the last layer.
            var layer = (MapLayer)i;
            var button = new Button { Look = "layer", Sprite = Icons[i], IconSize = 52, Tooltip = names[i] };
            button.Clicked += () => Choose(layer);
            buttons.Add(button);
            Layers.Widgets.Add(button);
        }
    }

    private void ListReligions()
    {
        // Show comes here each time the religion layer is shown, so the old entries must go or
        // they would pile up.
        Religions.DestroyAllChildren();
        Religions.DefaultColumnProportion = Religions.DefaultRowProportion = Proportion.Auto;
        foreach (var (i, religion) in Driver.VeyrandReligionMetadatas.ListReligions.Index())
        {
            var color = ProvinceFills.GetWashColor(religion.Color);
            var entry = new HorizontalStackPanel { Spacing = 10 };
            // The same colour at both ends turns the gradient into an even swatch.
            entry.Widgets.Add(new GradientBar { From = color, To = color, Width = 26, Height = 26, VerticalAlignment = VerticalAlignment.Center });
            entry.Widgets.Add(new RichLabel { Look = "bar-small", Wrap = false, Text = religion.GetName(), VerticalAlignment = VerticalAlignment.Center });
            // Fills row by row: the fifth religion has i = 4 and goes to column 1 of row 1,
            // counted from zero.
            Grid.SetColumn(entry, i % ReligionsInARow);
            Grid.SetRow(entry, i / ReligionsInARow);
            Religions.Widgets.Add(entry);
        }
    }

    private void Choose(MapLayer layer)
    {
        SaveSettings.CurrentMapLayer = layer;
        Show();
        MapController.RepaintMap();
        PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
    }
}
