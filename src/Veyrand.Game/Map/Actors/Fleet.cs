using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Veyrand.Game.UI;

namespace Veyrand.Game.Map;

/// <summary>The ships on the map's seas. They sail on real time and are drawn over the map's kept picture, which so stays as it is.</summary>
public sealed class Fleet
{
    private const float TurnSeconds = 1.1f;
    private const float RollSeconds = 3.4f;
    private const float Roll = 0.04f;

    /// <summary>How far the bow points up or down the sheet on a course to the north or south.</summary>
    private const float Tilt = 0.13f;

    /// <summary>A ship rolls about its waterline, which lies so far down its picture.</summary>
    private const float Waterline = 0.83f;

    private readonly List<Vessel> vessels;

    public Fleet(IEnumerable<ShipRoute> routes)
    {
        var chance = new Random();
        vessels = routes.Select(route => new Vessel(route, route.Launch(chance.Next(route.Waypoints.Length))) { Swell = chance.NextSingle() }).ToList();
    }

    public bool Visible { get; set; } = true;

    public IEnumerable<ShipActor> Ships => vessels.Select(vessel => vessel.Ship);

    public void Update(float seconds)
    {
        if (!Visible)
        {
            return;
        }

        foreach (var vessel in vessels)
        {
            vessel.Ship.Update(seconds);
            var (down, right) = MathF.SinCos(float.DegreesToRadians(vessel.Ship.EulerAngles.Y));
            var turn = 2f * seconds / TurnSeconds;
            vessel.Facing = Math.Clamp(vessel.Facing + (right < 0f ? -turn : turn), -1f, 1f);
            vessel.Slope += (down - vessel.Slope) * Math.Min(1f, turn);
            vessel.Swell = (vessel.Swell + (seconds / RollSeconds)) % 1f;
        }
    }

    public void Draw(SpriteBatch batch, MapCamera camera)
    {
        if (!Visible)
        {
            return;
        }

        var view = camera.View;
        batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp);
        foreach (var vessel in vessels)
        {
            var (side, place) = (vessel.Route.Size, vessel.Ship.Position);
            var box = new RectangleF(place.X - (side / 2f), place.Z - (side / 2f), side, side);
            if (view.Intersects(box) && camera.Limits.Intersects(box))
            {
                Draw(batch, vessel, camera.ToScreen(new Vector2(place.X, box.Y + (side * Waterline) - place.Y)), side * camera.Scale);
            }
        }

        batch.End();
    }

    private static void Draw(SpriteBatch batch, Vessel vessel, Vector2 place, float side)
    {
        // A few sizes serve every distance: each is drawn between half and all of its size.
        var pixels = (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)side + 1);
        if (UiResources.Art.Get(vessel.Route.Picture, pixels, pixels) is not { } picture)
        {
            return;
        }

        // Coming about, a ship is seen ever more from the front.
        var breadth = float.Lerp(0.2f, 1f, MathF.Sin(Math.Abs(vessel.Facing) * MathF.PI / 2f));
        var angle = (Tilt * vessel.Slope * vessel.Facing) + (Roll * MathF.Sin(vessel.Swell * MathF.Tau));
        var mirror = vessel.Facing < 0f ? SpriteEffects.FlipHorizontally : SpriteEffects.None;
        var middle = new Vector2(0.5f, Waterline) * pixels;
        batch.Draw(picture.Texture, place, picture.Place, Color.White, angle, middle, new Vector2(breadth, 1f) * side / pixels, mirror, 0f);
    }

    private sealed record Vessel(ShipRoute Route, ShipActor Ship)
    {
        /// <summary>From -1, the bow to the west, to 1.</summary>
        public float Facing = 1f;

        /// <summary>From -1, sailing north, to 1.</summary>
        public float Slope;

        /// <summary>How much of the present wave has passed.</summary>
        public float Swell;
    }
}
