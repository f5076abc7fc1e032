using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>A label whose text goes through the game's own marks: line breaks and currency pictures.</summary>
public sealed class HtmlText : OrvantaComponent
{
    private RichLabel label;

    public string Text => Label.Text;

    public RichLabel Label => label ??= (RichLabel)Widget;

    public void UpdateText(string newText) => Label.Text = (newText ?? "").FromHtmlComplete();

    protected override void OnCreated() => UpdateText(Label.Text);
}
