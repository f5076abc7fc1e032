namespace Veyrand.Core.Platform;

/// <summary>Which edition of the game this is and on what kind of device it runs.</summary>
public static class AppConsts
{
    public enum GameType
    {
        Veyrand = 0,
        Ostelric = 1,
        Selmark = 2,
        Wyndral = 3,
    }

    /// <summary>Only tests play another edition.</summary>
    internal static GameType? OtherGameType { get; set; }

    public static bool IsMobile() => true;

    public static bool IsPc() => false;

    public static GameType GetGameType() => OtherGameType ?? GameType.Ostelric;

    public static string GetGameName() => "Ostelric";
}
