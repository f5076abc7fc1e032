namespace Veyrand.Game;

/// <summary>A setting that is on or off: the key of its text, and how it is read and changed.</summary>
public sealed record SettingSwitch(string TextKey, Func<bool> Read, Action<bool> Change, bool IsShown = true);
