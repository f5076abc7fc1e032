/*
 * Answers questions about a scenario from its data: its translated texts, its changes to a
 * country, and whether a player has won. CheckForVictoryConditions rests on
 * CheckForVictoryConditionGroup, which goes through the groups in list order. ForgoGoalsMetBy uses
 * the same check when the player goes on as another, then replaces GoalsMetByChance in the world's
 * ScenarioConfig, so it changes the running game.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

public partial class ScenarioMetadata
{
    public bool HasSpecificVictoryConditions => ListVictoryConditionGroups is { Count: > 0 };

    public string GetName() => Translation.GetTranslationFromListOrDefault(Name, ListNameTranslations);

    public string GetDescription() => Translation.GetTranslationFromListOrDefault(Description, ListDescriptionTranslations);

    public string GetSpecialTag() => Translation.GetTranslationFromListOrDefault(SpecialTag, ListSpecialTagTranslations);

    public string GetIntroductionTitle() => Translation.GetTranslationFromListOrDefault(IntroductionTitle, ListIntroductionTitleTranslations);

    public string GetIntroductionText() => Translation.GetTranslationFromListOrDefault(IntroductionText, ListIntroductionTextTranslations);

    public string GetTranslatableKey() => Id;

    /// <summary>
    /// The labels come from nameof, so renaming a field changes its label too.
    /// </summary>
    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new(nameof(Name), Name, ListNameTranslations),
        new(nameof(Description), Description, ListDescriptionTranslations),
        new(nameof(SpecialTag), SpecialTag, ListSpecialTagTranslations),
        new(nameof(IntroductionTitle), IntroductionTitle, ListIntroductionTitleTranslations),
        new(nameof(IntroductionText), IntroductionText, ListIntroductionTextTranslations),
    ];

    public ScenarioRulerOverride GetRulerOverrideForCountry(string countryName) =>
        ScenarioRulerOverride?.Find(ruler => ruler.CountryName == countryName);

    /// <summary>
    /// Searches only the additional countries; one that stands in ListOverrideCountries alone gives
    /// null.
    /// </summary>
    public VeyrandCountryMetadata GetCountryById(string countryName) =>
        ListAdditionalCountries?.Find(country => country.OriginalCountryName == countryName);

    public string GetCapitalOverrideForCountry(string countryName) => GetCountryById(countryName)?.CapitalCityName;

    /// <summary>The first group of goals that the player has reached, or null.</summary>
    public ScenarioVictoryConditionsGroup CheckForVictoryConditionGroup(VeyrandWorld world, VeyrandNpc player)
    {
        // Keeps Find from being called on a null list; an empty one would give null anyway.
        if (!HasSpecificVictoryConditions)
        {
            return null;
        }

        var kingdom = world.GetKingdomById(player?.CurrentKingdomId);
        return ListVictoryConditionGroups.Find(group => group.IsMet(world, player, kingdom));
    }

    /// <summary>Everything that wins the scenario, each way on its own line; empty when nothing does.</summary>
    public string GetGoalsLabel(IStringProvider strings)
    {
        var or = strings.GetString("end_scenario_victory_goal_or").Trim();
        // With two groups labelled A and B, the result is A, then a new line with the word for
        // "or" and B.
        var ways = string.Join($"\n{or} ", ListVictoryConditionGroups.Select(group => group.GetLabel(strings)));
        return HasSpecificVictoryConditions ? strings.GetString("end_scenario_victory_goal", ways) : "";
    }

    /// <summary>
    /// The player goes on as another. A stranger has not worked for what is his already: it wins nothing, for him or for heirs to whom it passes.
    /// True when a stranger would have won the game at once.
    /// </summary>
    internal bool ForgoGoalsMetBy(VeyrandNpc successor, VeyrandWorld world, bool isStranger)
    {
        // Asked before GoalsMetByChance is replaced below, because goals on that list are not
        // meant to win and the answer could change with it.
        var wouldWin = isStranger && CheckForVictoryConditions(world, successor);
        var kingdom = world.GetKingdomById(successor.CurrentKingdomId);
        // Takes single goals, even from groups that are not met as a whole. Distinct is needed
        // because the same goal may stand in several groups. The query is lazy: goals are tested
        // when the list below is built.
        var met = ListVictoryConditionGroups
            .SelectMany(group => group.ListConditions)
            .Where(goal => goal.IsConditionValid(world, successor, kingdom))
            .Select(goal => goal.Key)
            .Distinct();
        var config = world.GetScenarioConfig();
        // A stranger's list is made anew, while an heir's can only shrink. If A and B were noted
        // and the heir meets B and C, only B stays: A must now be earned, and C counts for him.
        config.GoalsMetByChance = [.. isStranger ? met : met.Intersect(config.GoalsMetByChance)];
        return wouldWin;
    }

    public bool CheckForVictoryConditions(VeyrandWorld world, VeyrandNpc player) => CheckForVictoryConditionGroup(world, player) != null;
}
