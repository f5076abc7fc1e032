using Veyrand.Core.Characters;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Game.Screens.Play;

/// <content>The map's colours follow the world.</content>
public sealed partial class MapController
{
    /// <summary>A repaint is spread over so many frames.</summary>
    private const int PaintFrames = 12;

    private MapLayerColors colors;
    private List<VeyrandProvince> provincesToPaint = [];
    private int nextProvince;
    private float timeSinceLastMapUpdate;

    /// <summary>The two ends of every scale of colours.</summary>
    public Rgba MapLayerRelationshipBad = new(0.78f, 0.16f, 0.12f);
    public Rgba MapLayerRelationshipGood = new(0.25f, 0.66f, 0.24f);

    /// <summary>How strongly religions colour the land.</summary>
    public float MapLayerAlphaFactor = 1f;

    public float IntervalForMapUpdateInSeconds = 1f;

    /// <summary>Shows another layer without waiting for the next regular repaint.</summary>
    public void RepaintMap() => timeSinceLastMapUpdate = IntervalForMapUpdateInSeconds;

    private void ColorMap(bool isInit)
    {
        colors = new MapLayerColors(Driver.World, VeyrandCharacterEngine.Instance.GetPlayerNpc(false), Driver.GetSaveSettings(), this);
        provincesToPaint = Driver.World.GetAllProvinces();
        nextProvince = 0;
        timeSinceLastMapUpdate = 0f;
        if (isInit)
        {
            PaintProvinces(provincesToPaint.Count);
            GamePlatform.Map.Redraw();
        }

        DrawWarMarkers();
    }

    private void UpdatePainting(float seconds)
    {
        // The world goes before the scene does when the player leaves the game.
        if (Driver.World == null)
        {
            return;
        }

        timeSinceLastMapUpdate += seconds;
        if (timeSinceLastMapUpdate >= IntervalForMapUpdateInSeconds)
        {
            ColorMap(false);
            ApplySettings();
        }

        PaintProvinces((provincesToPaint.Count / PaintFrames) + 1);
    }

    private void PaintProvinces(int count)
    {
        for (; count > 0 && nextProvince < provincesToPaint.Count; count--)
        {
            var province = provincesToPaint[nextProvince++];
            if (GetMapProvinceFromVeyrandProvince(province) is { } place)
            {
                GamePlatform.Map.SetProvinceColor(place.Index, colors.GetColor(province));
            }
        }
    }
}
