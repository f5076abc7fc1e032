namespace Veyrand.Game.Art;

/// <summary>What stays the same in all portraits of one legend. Colours are written 0xRRGGBB; the measures are those of <see cref="PortraitLook"/>.</summary>
internal sealed record LegendFace(string Name, uint Skin, uint Hair, uint Iris, float JawWidth, int HairStyle, int Beard = 0);
