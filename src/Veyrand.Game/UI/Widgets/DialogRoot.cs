namespace Veyrand.Game.UI;

/// <summary>The root of a dialog: it covers the whole window, wherever it is opened.</summary>
public sealed class DialogRoot : CanvasGroup;
