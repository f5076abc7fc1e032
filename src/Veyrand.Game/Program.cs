namespace Veyrand.Game;

/// <summary>The program's entry point.</summary>
public static class Program
{
    public static void Main()
    {
        using var window = new VeyrandWindow(new WindowOptions());
        window.Run();
    }
}
