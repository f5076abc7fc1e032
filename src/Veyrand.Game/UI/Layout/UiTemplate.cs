namespace Veyrand.Game.UI;

/// <summary>A layout from which widgets are made again and again: a row, a dialog. Its path is the file's below content/screens.</summary>
public sealed record UiTemplate(string Path);
