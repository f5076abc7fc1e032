namespace Veyrand.Game;

/// <summary>Says which discovery would open what stands here.</summary>
public sealed class MissingTechCell : OrvantaComponent
{
    public RichLabel Label;
}
