namespace Veyrand.Game.UI;

/// <summary>What a screen is opened with, or hands back to the one below it.</summary>
public interface INavigationArgs;
