namespace Veyrand.Game;

/// <summary>Asks how hard a new game shall be and by which house rules it is played.</summary>
public sealed class NewGameDifficultyPopup : GamePopup
{
    // The next new game of this run begins with the same choices.
    private static int lastDifficulty;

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
        ShouldDestroyAfterHide = true;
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
        lastDifficulty = ListDifficultyToggles.SelectedIndex;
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

        ListDifficultyToggles.SelectionChanged += _ => ShowHint();
        ListDifficultyToggles.SelectedIndex = lastDifficulty;
        ShowHint();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        selectionTask.Dismiss();
    }

    private void ShowHint() =>
        DifficultyHint.Text = (GetStringArray("difficulty_hints").ElementAtOrDefault(ListDifficultyToggles.SelectedIndex) ?? "").FromHtmlComplete();
}
