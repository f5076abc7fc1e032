namespace Veyrand.Game.Art;

/// <summary>How a person in a scene looks. Colours are written 0xRRGGBB; 0 leaves the cloak or the apron out.</summary>
internal sealed record Costume(FigureGarb Garb, uint Cloth, FigureHat Hat, FigureHair Hair, uint HairColor)
{
    public uint Cloak { get; init; }

    public uint Apron { get; init; }

    public uint Legs { get; init; } = 0x7D5A3C;

    public uint HatColor { get; init; } = 0xF1E8D4;

    public uint Skin { get; init; } = 0xF2D0B2;

    public bool HasTrim { get; init; }

    public bool IsChild { get; init; }

    /// <summary>Who plays this part when the player is a woman; null if that changes nothing.</summary>
    public Costume InAWomansStory { get; init; }

    public bool IsLong => Garb is FigureGarb.Robe or FigureGarb.Gown;
}
