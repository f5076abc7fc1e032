using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Gallery;

/// <summary>A row of the gallery's list.</summary>
public sealed class PersonCell : OrvantaComponent
{
    private string name;

    public RichLabel NameLabel;
    public RichLabel AgeLabel;
    public CorgiProgressBar Relationship;

    public event Action<string> Clicked;

    public void SetPerson(string name, int age, int relationship)
    {
        this.name = name;
        NameLabel.Text = name;
        AgeLabel.Text = age + " years";
        Relationship.UpdateBar(relationship, 0, 100, false);
    }

    public void OnClick() => Clicked?.Invoke(name);
}
