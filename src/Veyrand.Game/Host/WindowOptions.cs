namespace Veyrand.Game.Host;

/// <summary>How the window is opened; a test sets its own.</summary>
public sealed record WindowOptions
{
    public int Width { get; init; } = 1280;

    public int Height { get; init; } = 800;

    /// <summary>Where the player's data are kept; null for the system's place.</summary>
    public string DataPath { get; init; }

    /// <summary>The address of the server to play with, "off" for none, or null for one inside the game.</summary>
    public string Server { get; init; } = GameConnection.Off;

    /// <summary>For those who make the game: the full log, and what players never see.</summary>
    public bool IsDebugBuild { get; init; }

    public string FirstScene { get; init; } = SceneNames.MainMenu;

    /// <summary>Seconds that every frame counts for, whatever the clock says; null for real time.</summary>
    public float? FixedFrameSeconds { get; init; }

    /// <summary>Where mouse and keys come from; null for the real ones.</summary>
    public IInputSource Input { get; init; }
}
