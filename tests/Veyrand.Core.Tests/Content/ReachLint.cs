using System.Text.RegularExpressions;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using RewardType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward.RewardType;

namespace Veyrand.Core.Tests.Content;

/// <summary>Looks for what a player can buy, learn or promise without ever having anything of it: no rule knows the effect, or nothing leads there.</summary>
public sealed partial class ReachLint
{
    /// <summary>These sort and name, or their last value is what is left when the rules have asked for the others.</summary>
    private static readonly string[] Sorts =
    [
        "VeyrandActivityMetadata.Gains", "VeyrandActivityMetadata.CorrespondingUi", "VeyrandGiftMetadata.Quality", "VeyrandHuntAnimal.Region",
        "ExpeditionReward.Type", "ChoiceReward.ReligionDecision", "DungeonStep.Type",
    ];

    private readonly HashSet<string> namedInCode = [];
    private readonly string code;
    private readonly CatalogueLint catalogues;

    public ReachLint(IAssetStore assets)
    {
        catalogues = new CatalogueLint(assets);
        var source = Path.Combine(Path.GetDirectoryName(assets.ContentPath), "src");
        var files = new[] { "Veyrand.Core", "Veyrand.Game" }
            .SelectMany(project => Directory.EnumerateFiles(Path.Combine(source, project), "*.cs", SearchOption.AllDirectories))
            .Where(file => !file.Contains("/obj/", StringComparison.Ordinal))
            .Select(File.ReadAllText)
            .ToList();
        code = string.Concat(files);
        files.ForEach(ReadNames);
    }

    public IEnumerable<string> Check() => [.. FindIdleEffects(), .. FindUnpromisedPledges(), .. FindLockedAchievements()];

    /// <summary>Where rules tell the values of an enumeration apart, each that a record names must mean something to them, or to another record.</summary>
    private IEnumerable<string> FindIdleEffects() =>
        from choices in catalogues.GetChoices().Where(choice => Convert.ToInt32(choice.Key, null) != 0).GroupBy(choice => choice.Key.GetType().Name)
        let idle = choices.Where(choice => choice.Value.Count == 1 && !namedInCode.Contains($"{choices.Key}.{choice.Key}")).ToList()
        where idle.Count < choices.Count()
        from choice in idle
        where !Sorts.Contains(choice.Value.Single())
        select $"{choice.Value.Single()}: no rule knows {choices.Key}.{choice.Key}";

    private IEnumerable<string> FindUnpromisedPledges()
    {
        var promised = GetStoryRewards().Where(reward => reward.Type == RewardType.PLEDGE).Select(reward => reward.PledgeType).ToHashSet();
        return from pledge in CatalogueShelf.Get<ChallengeModels>("challenges-pledges").ListChallengeModels
               where !promised.Contains(pledge.PledgeSubtype)
               select $"{pledge.Id} {pledge.Title}: no story lets the player promise it";
    }

    private IEnumerable<string> FindLockedAchievements()
    {
        var given = GetStoryRewards().Select(reward => reward.AchievementId).ToHashSet();
        return from achievement in CatalogueShelf.Get<Achievements>("achievements").GetListOrderedAchievements()
               where !given.Contains(achievement.Id) && !code.Contains($"\"{achievement.Id}\"", StringComparison.Ordinal)
               select $"{achievement.Id} {achievement.Name}: nothing unlocks it";
    }

    private static IEnumerable<VeyrandTriggerEvent.ChoiceReward> GetStoryRewards() => CatalogueShelf.Get<VeyrandEventMetadatas>("events").ListTriggerEvents
        .Concat(CatalogueShelf.Get<VeyrandEventMetadatas>("events").ListRandomEvents)
        .SelectMany(story => story.ListChoices)
        .SelectMany(choice => choice.ListSuccessRewards.Concat(choice.ListFailureRewards));

    /// <summary>Collects the "Type.Value" of one file; an enumeration may go by another name there.</summary>
    private void ReadNames(string text)
    {
        var aliases = Aliases().Matches(text).ToDictionary(alias => alias.Groups[1].Value, alias => alias.Groups[2].Value);
        foreach (Match name in Names().Matches(text))
        {
            var type = name.Groups[1].Value;
            namedInCode.Add($"{aliases.GetValueOrDefault(type, type)}.{name.Groups[2].Value}");
        }
    }

    [GeneratedRegex("""^using (\w+) = [\w.]*?(\w+);""", RegexOptions.Multiline)]
    private static partial Regex Aliases();

    [GeneratedRegex("""(?=\b(\w+)\.(\w+))\b\w""")]
    private static partial Regex Names();
}
