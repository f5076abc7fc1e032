namespace Veyrand.MapBuilder;

public sealed class EarthPainter(Sheet sheet, BorderTracer.Shapes shapes, byte[] labels, Nature nature)
{
    public void Paint(string folder)
    {
        _ = (sheet, shapes, labels, nature, folder);
    }
}
