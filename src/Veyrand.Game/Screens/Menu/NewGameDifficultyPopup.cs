using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using SaveDifficulty = Veyrand.Core.Foundation.SaveSettings.SaveDifficulty;

namespace Veyrand.Game.Screens.Menu;

/// <summary>Asks how hard a new game shall be and by which house rules it is played. Each scenario proposes its own difficulty.</summary>
public sealed class NewGameDifficultyPopup : YesOrNoPopup
{
    private static readonly SaveDifficulty[] FromMildToHard =
        [SaveDifficulty.RelaxMode, SaveDifficulty.Easy, SaveDifficulty.Regular, SaveDifficulty.Hard, SaveDifficulty.VeryHard, SaveDifficulty.Insane];

    private string askedScenarioId;

    public ToggleGroup ListDifficultyToggles;
    public RichLabel DifficultyHint;
    public Toggle IronManToggle;
    public Toggle PeacefulModeToggle;
    public Toggle SupportsWomenRuleToggle;

    public SaveDifficulty Difficulty => FromMildToHard[ListDifficultyToggles.SelectedIndex];

    public Task<bool> Show(ScenarioMetadata scenario)
    {
        SupportsWomenRuleToggle.Visible = scenario.SupportsWomenCanRule;
        if (askedScenarioId != scenario.Id)
        {
            askedScenarioId = scenario.Id;
            ListDifficultyToggles.SelectedIndex = Array.IndexOf(FromMildToHard, Enum.Parse<SaveDifficulty>(scenario.Difficulty.ToString()));
            PeacefulModeToggle.IsOn = scenario.IsPeacefulMode;
        }

        return Show();
    }

    public NewGameSaveConfig CreateConfig(ScenarioMetadata scenario) => new()
    {
        IsIronMan = IronManToggle.IsOn,
        IsPeacefulMode = PeacefulModeToggle.IsOn,
        CanWomenRule = scenario.SupportsWomenCanRule && SupportsWomenRuleToggle.IsOn,
    };

    protected override void OnCreated()
    {
        foreach (var difficulty in FromMildToHard)
        {
            ListDifficultyToggles.Widgets.Add(new Toggle { Text = GetStringArray("difficulty_titles")[(int)difficulty] });
        }

        ListDifficultyToggles.SelectionChanged += _ => OnDifficultyChanged();
        ListDifficultyToggles.SelectedIndex = Array.IndexOf(FromMildToHard, SaveDifficulty.Regular);
        OnDifficultyChanged();
    }

    protected override void Update(float seconds)
    {
        if (WasEnterPressed)
        {
            OnConfirmClick();
        }
    }

    private void OnDifficultyChanged() =>
        DifficultyHint.Text = (GetStringArray("difficulty_hints").ElementAtOrDefault((int)Difficulty) ?? "").FromHtmlComplete();
}
