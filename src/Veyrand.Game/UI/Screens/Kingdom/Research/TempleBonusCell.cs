namespace Veyrand.Game;

/// <summary>What the temples of the land give to research.</summary>
public sealed class TempleBonusCell : OrvantaComponent
{
    public RichLabel BonusLabel;
}
