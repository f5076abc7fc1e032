namespace Veyrand.Core.Tests.Simulation;

/// <summary>Stories whose two answers are still to be balanced. The list only gets shorter.</summary>
public static class UndecidedStories
{
    public static readonly string[] Ids =
    [
    ];
}
