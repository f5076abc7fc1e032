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

    /// <summary>Whom the story means by this person.</summary>
    public ScenePart Part { get; init; }

    /// <summary>A gown tells a woman; in mail it has to be said.</summary>
    public bool IsWoman { get => field || Garb == FigureGarb.Gown; init; }

    public bool IsLong => Garb is FigureGarb.Robe or FigureGarb.Gown;

    // Not public: a record prints its public properties, and these would never end.
    internal Costume AsPlayer => this with { Part = ScenePart.Player };

    internal Costume AsOther => this with { Part = ScenePart.Other };

    internal Costume AsSecond => this with { Part = ScenePart.Second };

    internal Costume AsBeloved => this with { Part = ScenePart.Beloved };

    internal Costume AsChampion => this with { Part = ScenePart.Champion };

    /// <summary>The same part, rank and colours on somebody else.</summary>
    internal Costume On(SceneActor actor)
    {
        var costume = actor.IsWoman == IsWoman ? this : actor.IsWoman ? OnWoman() : OnMan();
        return costume with
        {
            IsChild = actor.IsChild,
            Hair = actor.IsChild && costume.Hair is FigureHair.Bearded or FigureHair.LongBearded or FigureHair.Bald ? FigureHair.Short : costume.Hair,
        };
    }

    /// <summary>Halfway to white linen, channel by channel.</summary>
    private static uint GetLinen(uint color) => ((color & 0xFEFEFE) >> 1) + ((0xF1E8D4 & 0xFEFEFE) >> 1);

    private Costume OnWoman() => this with
    {
        IsWoman = true,
        Garb = Garb == FigureGarb.Mail ? FigureGarb.Mail : FigureGarb.Gown,
        Hair = Hair is FigureHair.LongBearded or FigureHair.Bald ? FigureHair.Bun : FigureHair.Long,
        Hat = Hat == FigureHat.Cap ? FigureHat.Veil : Hat,
        HatColor = Hat == FigureHat.Cap ? GetLinen(HatColor) : HatColor,
    };

    private Costume OnMan() => this with
    {
        IsWoman = false,
        Garb = Hair == FigureHair.Bun ? FigureGarb.Robe : FigureGarb.Tunic,
        Hair = Hair == FigureHair.Bun ? FigureHair.Bearded : FigureHair.Short,
        Hat = Hat is FigureHat.Veil or FigureHat.Kerchief ? FigureHat.Cap : Hat,
        HatColor = Cloth,
    };
}
