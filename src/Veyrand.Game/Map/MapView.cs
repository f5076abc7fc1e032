/*
 * Joins the layers of the map into one view and decides when each must be renewed. Update
 * refreshes borders, camera, colours and names; Draw then paints the ground, the table, the ships
 * and the markers over one another. The ground is kept as a picture that calls back DrawGround, so
 * whatever alters its look must make it forget the whole or a part. Events of the world map merely
 * set a flag or pass on a colour or flight.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Veyrand.Core.Realm;
using Veyrand.Game.Host;
using Veyrand.Game.UI;

namespace Veyrand.Game.Map;

/// <summary>The map on the screen: the painted earth, kingdoms and their names, borders and markers, moved by the mouse.</summary>
public sealed partial class MapView : IWindowLayer
{
    private readonly WorldMap map;
    private readonly SpriteBatch batch;
    private readonly EarthTiles earth;
    private readonly ProvinceFills fills;
    private readonly KingdomWash wash;
    private readonly BorderLines borders;
    private readonly MapLettering lettering;
    private readonly GroundPicture ground;
    private readonly OpenView openView = new();
    private Territories territories;
    private bool areBordersOld = true;
    private bool isReading;

    public MapView(GraphicsDevice device, WorldMap map, string contentPath)
    {
        this.map = map;
        Shapes = MapShapes.Of(map, contentPath);
        Camera = new MapCamera(Shapes);
        batch = new SpriteBatch(device);
        // A generated world gets no ship routes, makes its earth from the shapes, and opens on the
        // whole plane; another world reads both from the content path and opens on Europe.
        var isGenerated = map.GeneratedFrom != null;
        Fleet = new Fleet(isGenerated ? [] : ShipRoute.Load(contentPath));
        IEarthPictures pictures = isGenerated ? new GeneratedEarth(Shapes, map.GeneratedFrom) : new StoredEarth(contentPath);
        earth = new EarthTiles(device, pictures, new Vector2(Shapes.Width, Shapes.Height));
        fills = new ProvinceFills(device, Shapes);
        wash = new KingdomWash(device);
        borders = new BorderLines(device, Shapes);
        lettering = new MapLettering(device, map, Shapes, contentPath);
        ground = new GroundPicture(device, DrawGround);
        // The ground picture has to exist before these hooks, which make it repaint when earth or
        // colours change.
        earth.Changed += ground.Forget;
        fills.Changed += ground.Forget;
        // First colours are set at once; later ones come through OnProvinceColored with atOnce
        // false.
        foreach (var province in map.Provinces)
        {
            fills.SetColor(province.UniqueId, map.GetProvinceColor(province.Index), atOnce: true);
        }

        map.Changed += OnMapChanged;
        map.ProvinceColored += OnProvinceColored;
        map.FlightRequested += OnFlightRequested;
        Camera.SetArea(device.Viewport.Bounds);
        SetWindow(isGenerated ? MapPlane.Whole : MapPlane.Europe);
    }

    public MapShapes Shapes { get; }

    public MapCamera Camera { get; }

    public Fleet Fleet { get; }

    /// <summary>True once everything in the window is read and drawn at full quality.</summary>
    public bool IsComplete => earth.IsComplete && !areBordersOld && wash.IsComplete && lettering.IsComplete;

    /// <summary>Shows only this part of the plane.</summary>
    public void SetWindow(MapWindow window)
    {
        Camera.SetWindow(window);
        // Reads the limits after the camera took the new window, with 400 added on both axes. The
        // constructor ends by coming through here, so territories is set before any Update
        // refreshes it.
        territories = Territories.Read(map, Shapes, Camera.Limits.Grow(400f, 400f));
        fills.PlaceWash(territories);
        ReadEarth();
        areBordersOld = true;
    }

    /// <summary>The earth in half the detail, for a computer that shall save its battery.</summary>
    public void SetCoarseEarth(bool isCoarse)
    {
        earth.SetCoarse(isCoarse);
        ReadEarth();
    }

    /// <summary>Does behind the loading picture what would make the first frames late.</summary>
    public void Prepare()
    {
        Update(0f);
        earth.CompleteView(Camera);

        // Software rendering compiles each way of drawing when it is first used: while zooming, at rest, under the pointer.
        Outline(GetProvinceId(0), 0);
        Rectangle[] window = [batch.GraphicsDevice.Viewport.Bounds];
        ground.Draw(batch, Camera, window);
        ground.Draw(batch, Camera, window);
    }

    public void Update(float seconds)
    {
        if (areBordersOld)
        {
            // However many changes came since the last frame, they cost one refresh. Owners, wash
            // and names all take the same refreshed territories, then the ground is repainted
            // whole.
            areBordersOld = false;
            territories = territories.Refresh(map, Camera.Limits);
            borders.SetOwners(territories.Owners);
            wash.Measure(territories);
            lettering.Place(territories, Camera.Limits);
            ground.Forget();
        }

        UpdatePointer(seconds);
        Camera.Update(seconds);
        fills.Update(seconds);
        Fleet.Update(seconds);
        earth.Update(Camera);
        // Comes after UpdatePointer, which may have found another province under the pointer.
        Outline(GetProvinceId(HoveredProvince), GetProvinceId(SelectedProvince));
        // The single bar makes both updates run; with a double one the lettering would miss its
        // update whenever the wash reports a change.
        if (wash.Update() | lettering.Update(Camera, seconds))
        {
            ground.Forget();
        }

        // Gives memory back once for each reading of the earth, when all is complete, and not
        // every frame.
        if (isReading && IsComplete)
        {
            isReading = false;
            NativeHeap.ReturnFreedMemory();
        }
    }

    public void Draw(Rectangle area)
    {
        // The camera must know the area first, since the layers below place themselves by it.
        Camera.SetArea(area);
        ground.Draw(batch, Camera, openView.Find(area, VeyrandWindow.Current.Desktop.Widgets));
        DrawTable();
        Fleet.Draw(batch, Camera);
        DrawMarkers();
    }

    public void Dispose()
    {
        // The map was handed in and may live on; still hooked, it would hold this view and call
        // into disposed layers.
        map.Changed -= OnMapChanged;
        map.ProvinceColored -= OnProvinceColored;
        map.FlightRequested -= OnFlightRequested;
        batch.Dispose();
        earth.Dispose();
        fills.Dispose();
        wash.Dispose();
        borders.Dispose();
        lettering.Dispose();
        ground.Dispose();
        NativeHeap.ReturnFreedMemory();
    }

    private void ReadEarth()
    {
        earth.Ask(Camera.Limits);
        isReading = true;
    }

    /// <summary>
    /// Painted from the bottom up: earth, colours, the light on the hovered province, borders, then
    /// names on top.
    /// </summary>
    private void DrawGround(MapSight sight)
    {
        earth.Draw(batch, sight);
        fills.Draw(sight, wash.Texture);
        // An id of 0 means that nothing is hovered, and a province outside this piece needs no
        // light.
        if (borders.Outlined.First is > 0 and var hovered && sight.View.Intersects(fills.GetBounds(hovered)))
        {
            fills.DrawLight(sight, hovered, 0.16f);
        }

        borders.Draw(sight);
        lettering.Draw(sight);
    }

    /// <summary>
    /// Turns the index -1 for none into the id 0 for none.
    /// </summary>
    private int GetProvinceId(int index) => index < 0 ? 0 : map.Provinces[index].UniqueId;

    private void Outline(int hovered, int selected)
    {
        // Compares with the old outlines, so this must precede the assignment. When the pointer
        // goes from province 5 to 7, the bounds of both are repainted; when it stays, nothing is.
        Redraw(borders.Outlined.First, hovered);
        Redraw(borders.Outlined.Second, selected);
        borders.Outlined = (hovered, selected);

        void Redraw(int before, int now)
        {
            if (before != now)
            {
                ground.Forget(fills.GetBounds(before));
                ground.Forget(fills.GetBounds(now));
            }
        }
    }

    private void OnMapChanged() => areBordersOld = true;

    private void OnProvinceColored(int index) => fills.SetColor(map.Provinces[index].UniqueId, map.GetProvinceColor(index), atOnce: false);

    private void OnFlightRequested(MapFlight flight)
    {
        var (x, y) = Shapes.ToSheet(flight.X, flight.Y);
        Camera.Fly(new Vector2(x, y), flight.Seconds, flight.ZoomLevel);
    }
}
