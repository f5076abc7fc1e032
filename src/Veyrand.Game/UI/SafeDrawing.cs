using System.Runtime.CompilerServices;
using Myra;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>
/// Draws the interface whatever happens: a widget that fails at it is left out from then on, the rest is shown without it, and the log
/// tells of each fault once.
/// </summary>
internal sealed class SafeDrawing(Desktop desktop)
{
    private const int MostFaultsInAFrame = 20;

    private readonly HashSet<string> reported = [];

    /// <summary>Draws what is no widget; where it fails, it is missing.</summary>
    public void RunLayer(Action draw)
    {
        try
        {
            draw();
        }
        catch (Exception exception)
        {
            Report(exception);
        }
    }

    /// <summary>Lays out or draws the widgets.</summary>
    public void Run(Action step)
    {
        try
        {
            step();
        }
        catch (Exception exception)
        {
            Report(exception);
            for (var i = 0; i < MostFaultsInAFrame && !TryDrawRest(); i++)
            {
            }
        }
    }

    private bool TryDrawRest()
    {
        try
        {
            EndBatch();
            if (desktop.Widgets.Select(FindFaulty).FirstOrDefault(widget => widget != null) is { } faulty)
            {
                faulty.Visible = false;
            }

            EndBatch();
            desktop.UpdateLayout();
            desktop.RenderVisual();
            return true;
        }
        catch (Exception exception)
        {
            Report(exception);
            return false;
        }
    }

    private void Report(Exception exception)
    {
        if (reported.Add(exception.ToString()))
        {
            GamePlatform.Host.WriteLog(LogKind.Exception, "Something can't be drawn: " + exception.Message, exception.ToString());
        }
    }

    /// <summary>The innermost widget that fails, in this one or below it.</summary>
    private Widget FindFaulty(Widget widget)
    {
        if (!widget.Visible || !Fails(widget))
        {
            return null;
        }

        return widget.GetChildren().Select(FindFaulty).FirstOrDefault(child => child != null) ?? widget;
    }

    private bool Fails(Widget widget)
    {
        var context = GetContext(desktop);
        try
        {
            widget.Measure(desktop.BoundsFetcher().Size);
            context.Begin();
            context.Scissor = MyraEnvironment.GraphicsDevice.Viewport.Bounds;
            context.Opacity = 1f;
            widget.Render(context);
            return false;
        }
        catch (Exception)
        {
            return true;
        }
        finally
        {
            EndBatch();
        }
    }

    /// <summary>A fault in the middle of drawing leaves the batch open.</summary>
    private void EndBatch()
    {
        var context = GetContext(desktop);
        if (IsOpen(context))
        {
            context.End();
        }
    }

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_renderContext")]
    private static extern ref RenderContext GetContext(Desktop desktop);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_beginCalled")]
    private static extern ref bool IsOpen(RenderContext context);
}
