using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>The title of an article of help.</summary>
public sealed class HelpCell : OrvantaComponent
{
    public RichLabel TitleLabel;

    public Action Clicked;

    public void SetMessage(HelpMessage message) => TitleLabel.Text = message.GetTitle();

    public void OnClick() => Clicked?.Invoke();
}
