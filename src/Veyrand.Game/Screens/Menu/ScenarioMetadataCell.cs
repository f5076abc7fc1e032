using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>A scenario in the list of new games.</summary>
public sealed class ScenarioMetadataCell : OrvantaComponent
{
    private ScenarioMetadata scenario;

    public RichLabel NameLabel;
    public RichLabel DescriptionLabel;
    public RichLabel DifficultyLabel;
    public Chip TagChip;
    public Picture Icon;

    public Action<ScenarioMetadata> Clicked;

    public void SetScenario(ScenarioMetadata metadata)
    {
        scenario = metadata;
        NameLabel.Text = metadata.GetName();
        DescriptionLabel.Text = metadata.GetDescription();
        DifficultyLabel.Text = metadata.IsTutorialScenario
            ? GetString("new_game_scenario_tutorial")
            : GetString("new_game_scenario_difficulty", GetStringArray("new_game_difficulties").ElementAtOrDefault((int)metadata.Difficulty));
        DifficultyLabel.TextColor = metadata.IsTutorialScenario ? "accent" : null;
        Icon.Sprite = metadata.OverrideIcon?.Name ?? "scenarios/" + metadata.Category;
        TagChip.Visible = !string.IsNullOrEmpty(metadata.SpecialTag);
        TagChip.Text = metadata.GetSpecialTag() ?? "";
    }

    public void OnClick() => Clicked?.Invoke(scenario);
}
