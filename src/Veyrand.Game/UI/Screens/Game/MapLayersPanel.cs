/*
 * Lets the player choose what the map's colours stand for. The choice lives in SaveSettings and
 * not in the panel: Choose writes it, Show reads it back to mark the row and fill the legend, and
 * RepaintMap brings it to the map. A row's index is also the number of its MapLayer and its place
 * in Icons and in the text arrays, so these must keep the same order and length.
 */
using MapLayer = Veyrand.Core.SaveSettings.MapLayer;

namespace Veyrand.Game;

/// <summary>What the map's colours tell: a list to choose from, and the key to the colours while it is not the kingdoms.</summary>
public sealed class MapLayersPanel : GameBar
{
    /// <summary>
    /// Read by row index and by layer number: a twelfth name in "map_layers" without an icon here
    /// would throw in OnCreated.
    /// </summary>
    private static readonly string[] Icons =
    [
        "crown", "HEART", "revolt", "wheat", "tower", "helmet", "lyre", "letter", "faith", "career", "PREMIUM",
    ];

    private readonly List<Button> rows = [];

    public MapController MapController;
    public CanvasGroup Chooser;
    public Myra.Graphics2D.UI.VerticalStackPanel Rows;
    public Toggle HideOthersToggle;
    public CanvasGroup Legend;
    public Picture LegendIcon;
    public RichLabel LegendTitle;
    public GradientBar LegendColors;
    public RichLabel LegendLow;
    public RichLabel LegendHigh;

    public void Toggle()
    {
        // A chooser that is visible but does not block the pointer counts as closed, so toggling
        // opens it again.
        if (Chooser.Visible && Chooser.BlocksPointer)
        {
            AnimationUtils.FadeOut(Chooser);
        }
        else
        {
            Show();
            AnimationUtils.FadeIn(Chooser);
        }
    }

    public void OnLegendCloseClick() => Choose(MapLayer.Kingdom);

    /// <summary>Shows the layer of the game that is open.</summary>
    public void Show()
    {
        var layer = SaveSettings.CurrentMapLayer;
        for (var i = 0; i < rows.Count; i++)
        {
            rows[i].Look = i == (int)layer ? "layer-on" : "layer";
        }

        // Set without notice, because the ValueChanged handler would write the setting back and
        // repaint the map.
        HideOthersToggle.SetWithoutNotice(SaveSettings.IsMapExcludingOtherKingdoms);
        HideOthersToggle.Enabled = layer != MapLayer.Kingdom;
        Legend.Visible = layer != MapLayer.Kingdom;
        LegendIcon.Sprite = Icons[(int)layer];
        LegendTitle.Text = GetStringArray("map_layers")[(int)layer];
        LegendLow.Text = GetStringArray("map_layers_low")[(int)layer];
        LegendHigh.Text = GetStringArray("map_layers_high")[(int)layer];
        // Religion is shown without the scale from low to high, so the gradient and its two end
        // labels are hidden.
        LegendColors.Visible = LegendLow.Visible = LegendHigh.Visible = layer != MapLayer.Religion;
        LegendColors.From = MapController.MapLayerRelationshipBad;
        LegendColors.To = MapController.MapLayerRelationshipGood;
    }

    protected override void OnCreated()
    {
        var names = GetStringArray("map_layers");
        for (var i = 0; i < names.Length; i++)
        {
            // A copy made inside the loop; a handler that used i itself would see its final value,
            // names.Length, on any click.
            var layer = (MapLayer)i;
            var row = new Button { Look = "layer", Text = names[i], Sprite = Icons[i], IconSize = 48, ContentAlignment = Myra.Graphics2D.UI.HorizontalAlignment.Left };
            row.Clicked += () => Choose(layer);
            rows.Add(row);
            Rows.Widgets.Add(row);
        }

        HideOthersToggle.ValueChanged += isOn =>
        {
            SaveSettings.IsMapExcludingOtherKingdoms = isOn;
            MapController.RepaintMap();
        };
    }

    private void Choose(MapLayer layer)
    {
        // Stored before Show, which reads the layer from the settings.
        SaveSettings.CurrentMapLayer = layer;
        Show();
        MapController.RepaintMap();
        PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
    }
}
