using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>Asks how hard a new game shall be and by which house rules it is played. It keeps its answers for the next question.</summary>
public sealed class NewGameDifficultyPopup : GamePopup
{
    private readonly Answer<bool> selectionTask = new(false);

    public ToggleGroup ListDifficultyToggles;
    public RichLabel DifficultyHint;
    public Toggle IronManToggle;
    public Toggle PeacefulModeToggle;
    public Toggle SupportsWomenRuleToggle;

    public SaveSettings.SaveDifficulty Difficulty => (SaveSettings.SaveDifficulty)ListDifficultyToggles.SelectedIndex;

    public Task<bool> Show(ScenarioMetadata scenario)
    {
        SupportsWomenRuleToggle.Visible = scenario.SupportsWomenCanRule;
        base.Show();
        return selectionTask.Ask();
    }

    public NewGameSaveConfig CreateConfig(ScenarioMetadata scenario) => new()
    {
        IsIronMan = IronManToggle.IsOn,
        IsPeacefulMode = PeacefulModeToggle.IsOn,
        CanWomenRule = scenario.SupportsWomenCanRule && SupportsWomenRuleToggle.IsOn,
    };

    public void OnConfirmClick()
    {
        base.Hide();
        selectionTask.Give(true);
    }

    public override void Hide()
    {
        base.Hide();
        selectionTask.Dismiss();
    }

    protected override void OnCreated()
    {
        foreach (var title in GetStringArray("difficulty_titles"))
        {
            ListDifficultyToggles.Widgets.Add(new Toggle { Text = title });
        }

        ListDifficultyToggles.SelectionChanged += _ => OnDifficultyChanged();
        ListDifficultyToggles.SelectedIndex = (int)SaveSettings.SaveDifficulty.Regular;
        OnDifficultyChanged();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        selectionTask.Dismiss();
    }

    private void OnDifficultyChanged() =>
        DifficultyHint.Text = (GetStringArray("difficulty_hints").ElementAtOrDefault(ListDifficultyToggles.SelectedIndex) ?? "").FromHtmlComplete();
}
