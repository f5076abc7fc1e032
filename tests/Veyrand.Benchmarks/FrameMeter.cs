using Microsoft.Xna.Framework;
using Veyrand.Game.Host;

namespace Veyrand.Benchmarks;

/// <summary>
/// Times a frame from outside: the window reads its input first, and calls its components after its own update and after its own
/// drawing. Showing the picture and waiting for the next frame come later and are not counted.
/// </summary>
internal sealed class FrameMeter : IInputSource
{
    private Cost start;

    /// <summary>The day, the screens and the map's colours in the last frame.</summary>
    public Cost Update { get; private set; }

    /// <summary>The same and the drawing, with what the widget toolkit and the graphics driver do on this thread.</summary>
    public Cost Whole { get; private set; }

    /// <summary>Where the mouse is.</summary>
    public Point Pointer { get; set; } = new(900, 400);

    public void Watch(VeyrandWindow window) => window.Components.Add(new Probe(window, this));

    public void Read(InputState state)
    {
        state.Pointer = Pointer;
        start = Cost.Now;
    }

    private sealed class Probe(VeyrandWindow window, FrameMeter meter) : DrawableGameComponent(window)
    {
        public override void Update(GameTime gameTime) => meter.Update = Cost.Now - meter.start;

        public override void Draw(GameTime gameTime) => meter.Whole = Cost.Now - meter.start;
    }
}
