using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>A prepared start for a sports career, with what it takes to win it.</summary>
public class Scenario
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Name;

    [MustBeSet]
    public string Description;

    public string RosterToUse = "";
    public Sprite Background;
    public Sprite Foreground;
    public bool UseCityBackground;
    public SeasonConfig SeasonConfig;
    public bool HasVictoryConditions;
    public List<VictoryCondition> ListVictoryConditions = [];
    public string VictoryText;
    public string DefeatText;

    /// <summary>Asked after the final: a scenario without goals is never won.</summary>
    public bool IsWon(Season season, string coachTeamId) =>
        HasVictoryConditions && ListVictoryConditions.TrueForAll(condition => condition.IsConditionSatisfied(season, coachTeamId));
}
