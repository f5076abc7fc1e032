using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>Says which discovery would open what stands here.</summary>
public sealed class MissingTechCell : OrvantaComponent
{
    public RichLabel Label;
}
