using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Gallery;

/// <summary>Shows every kind of widget with made-up data: the living example of how a screen is made.</summary>
public sealed class WidgetsScreen : AbstractScreen
{
    private static readonly string[] Names = ["Aldric", "Berengar", "Cunegund", "Dagmar", "Emeric", "Frida", "Godwin", "Hedwig"];

    public TabBar Tabs;
    public Pages TabPages;
    public Button ConfirmButton;
    public Button OptionsButton;
    public Button NumberButton;
    public Button ColorButton;
    public RichLabel AnswerLabel;
    public Slider Volume;
    public CorgiProgressBar Health;
    public TrainingStarsContainer Stars;
    public SimpleToggle Layer;
    public ListView People;
    public RichLabel Story;

    public static string GetScreenLink() => "Gallery/Widgets";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (fromBack)
        {
            return;
        }

        Health.UpdateBar(Volume.Value, 0, 100, false);
        Stars.SetLevel(3);
        Layer.Text = "Religions";
        People.Show<(string Name, int Age), PersonCell>(
            Enumerable.Range(0, 500).Select(i => ($"{Names[i % Names.Length]} the {i + 1}th", 18 + (i * 7 % 60))),
            (cell, person) => cell.SetPerson(person.Name, person.Age, person.Age),
            person => person.Age < 40 ? "Young" : "Old");
        Story.Text = "<size=200%><b>T</b></size>he old king is dead. <link=npc/1>Aldric of Verne</link> rides north with <b>three hundred</b> lances "
            + "and a chest of 500 <sprite name=\"star\">. <i>Who will follow him?</i> <u>No one knows</u>, says <link=npc/2>Cunegund</link>.";
    }

    protected override void OnCreated()
    {
        Tabs.TabChanged += TabPages.Open;
        Volume.ValueChanged += value => Health.UpdateBar(value, 0, 100);
        ConfirmButton.Clicked += () => Run(async () =>
        {
            var isYes = await DisplayConfirmPopup("Declare war?", "The men of <b>Verne</b> are ready. <br/>It costs 200 COINS.");
            AnswerLabel.Text = isYes ? "War it is" : "Peace, for now";
        });
        OptionsButton.Clicked += () => Run(async () =>
            AnswerLabel.Text = "Option " + await OpenOptionsMenu("Where to?", ["The northern marches", "The coast", "Home"]));
        NumberButton.Clicked += () => Run(async () =>
        {
            var dialog = NumberPickerDialog.InstantiateNewPopup(this, new UiTemplate("UI/Dialogs/NumberPickerDialog"), true);
            AnswerLabel.Text = "Number " + await dialog.Show("How much gold?", 10, 500, 120);
        });
        ColorButton.Clicked += () => Run(async () =>
        {
            var dialog = InstantiateTemplate<ColorPickerDialog>(null, Canvas);
            AnswerLabel.Text = "Colour " + (await dialog.Show("#8A2530", true) ?? "none");
            dialog.Destroy();
        });
    }
}
