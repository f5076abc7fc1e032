using Veyrand.Sports.Common;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;

namespace Veyrand.League.Hosting;

/// <summary>An option that makes a league another kind of league. Where nothing else is said, only basketball knows it.</summary>
internal sealed record LeagueSwitch(string Name, string Description, Action<SeasonConfig> TurnOn)
{
    private static readonly GameType[] EverySport = [GameType.Basketball, GameType.Baseball, GameType.Football];
    private static readonly GameType[] WithoutFootball = [GameType.Basketball, GameType.Baseball];

    public static IReadOnlyList<LeagueSwitch> All { get; } =
    [
        new("--women", "Women play", config => config.IsWomenLeague = true) { Sports = WithoutFootball },
        new("--new-players", "Every player is made up; none comes from the prepared rosters", config => config.IsUsingRandomRosters = true)
        {
            Sports = EverySport,
        },
        new("--injuries", "Players get hurt", config => config.AreInjuriesEnabled = true) { Sports = WithoutFootball },
        new("--hard-injuries", "Players get hurt badly, and in basketball often", config => config.AreInjuriesEnabled = config.AreHardInjuriesEnabled = true)
        {
            Sports = WithoutFootball,
            Excludes = ["--injuries"],
        },
        new("--hard", "The playoffs bring the coach's club no money, and baseball's free agents ask for more", config => config.IsHardMode = true)
        {
            Sports = EverySport,
        },
        new("--extreme", "As --hard, and the owner gives even less", config => config.IsExtremeMode = true) { Excludes = ["--hard"] },
        new("--intermediate", "The coach's club has less money, and his farm team wins less often", config => config.Difficulty = SeasonDifficulty.Intermediate)
        {
            Excludes = ["--hard", "--extreme"],
        },
        new(
            "--dynamic-difficulty",
            "The more the coach's club wins, the less money it gets for the playoffs",
            config => (config.IsDynamicDifficultyOn, config.IsUsingDdaV2) = (true, false))
        {
            Excludes = ["--hard", "--extreme"],
        },
        new("--no-rivalry", "The coach's rival keeps out of the story", config => config.IsRivalryEnabled = false) { Sports = EverySport },
        new("--college", "Students play 32 days, lose in one playoff game and leave with their degree", config =>
        {
            config.SpecialSelectedGameMode = SpecialGameMode.College;
            config.IsUsingRandomRosters = true;
        })
        {
            Excludes = ["--new-players"],
        },
        new("--other-names", "The players of the prepared rosters get other names", config => config.ShouldScrambleRealPlayerNames = true)
        {
            Excludes = ["--new-players", "--college"],
        },
        new("--short", "Every other day is free, so that each club plays half the games", config => config.IsShortSeason = true),
        new("--16-teams", "Sixteen clubs instead of thirty", config => config.Is16TeamsLeague = true),
        new("--street", "Street games to 21 points", config => config.IsBlacktopLeague = true),
        new("--no-threes", "Every basket counts two", config => config.AreThreePointersAllowed = false),
        new("--super-steals", "Twice as many steals", config => config.IsSuperStealEnabled = true),
        new("--super-blocks", "Twice as many blocks", config => config.IsSuperBlockEnabled = true),
        new("--super-legends", "The coach's club has a legend, and legends hardly miss", config => config.IsSuperLegendsMode = true),
        new("--no-fatigue", "Players are fresh for every game", config => config.IsEnergyDisabled = true),
        new("--fantasy-draft", "All players are dealt out anew before the first season", config => config.IsUsingFantasyDraft = true),
        new("--draft-lottery", "A lottery decides which of the worst clubs picks first", config => config.IsUsingDraftLottery = true),
        new("--big-trades", "Clubs trade more and better players in the middle of the season", config => config.AreBigTradesEnabled = true),
        new("--owner", "The coach's club has an owner, who sets goals and the budget", config => config.IsOwnerEngineEnabled = true),
        new("--rich", "The coach's club starts with 350 million", config => config.IsGodMode = true)
        {
            Excludes = ["--college"],
        },
        new("--poor", "The coach's club starts with 75 million at most", config => config.SpecialSelectedGameMode = SpecialGameMode.Speedrun)
        {
            Excludes = ["--rich", "--college"],
        },
    ];

    public IReadOnlyList<GameType> Sports { get; private init; } = [GameType.Basketball];

    public IReadOnlyList<string> Excludes { get; private init; } = [];

    /// <summary>Its line in the help, with the sports that know it unless all do.</summary>
    public string GetHelp() =>
        Sports == EverySport ? Description : $"{Description} ({string.Join(" and ", Sports.Select(sport => sport.ToString().ToLowerInvariant()))})";

    /// <summary>The configuration of a league with these options.</summary>
    /// <exception cref="LeagueException">They can't be had together, or not in this sport.</exception>
    public static SeasonConfig Combine(GameType sport, IReadOnlyList<LeagueSwitch> chosen)
    {
        var config = new SeasonConfig();
        foreach (var option in chosen)
        {
            if (!option.Sports.Contains(sport))
            {
                throw new LeagueException($"There is no {sport.ToString().ToLowerInvariant()} league with {option.Name}.");
            }

            if (chosen.FirstOrDefault(other => option.Excludes.Contains(other.Name)) is { } excluded)
            {
                throw new LeagueException($"{option.Name} can't be combined with {excluded.Name}.");
            }

            option.TurnOn(config);
        }

        return config;
    }
}
