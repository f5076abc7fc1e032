namespace Veyrand.Game.UI;

/// <summary>The title above a part of a list.</summary>
public sealed class SectionHeader : OrvantaComponent
{
    public RichLabel Title;
}
