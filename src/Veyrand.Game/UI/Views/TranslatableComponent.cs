namespace Veyrand.Game.UI;

/// <summary>A label whose text is found by its key in the player's language.</summary>
public sealed class TranslatableComponent : OrvantaComponent
{
    public RichLabel Text;
    public string ResKey;

    public void FindTextComponent() => Text ??= Widget as RichLabel;

    protected override void OnCreated()
    {
        FindTextComponent();
        if (Text != null && ResKey != null)
        {
            Text.Text = GetString(ResKey);
        }
    }
}
