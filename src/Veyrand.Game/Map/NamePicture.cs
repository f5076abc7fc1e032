using SkiaSharp;

namespace Veyrand.Game.Map;

/// <summary>How a name is painted, in pixels of a usual window.</summary>
internal readonly record struct NamePicture(int Width, int Height, Action<SKCanvas> Draw);
