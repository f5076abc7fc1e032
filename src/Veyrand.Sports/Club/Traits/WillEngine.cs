/*
 * Keeps each player's traits in one map by player id, loaded from the save slot on first use and
 * written back whole after a change. Adding a trait fixes its label at once, filling in the
 * coach's name or that of a teammate drawn to suit the trait's condition. Restarting drops the
 * map, so the next read loads it again.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using Condition = Veyrand.Sports.Club.WillTraitMetadata.OtherPlayerCondition;

namespace Veyrand.Sports.Club;

/// <summary>The trait engine: keeps the marks that events leave on players.</summary>
public class WillEngine : SportsEngine<WillEngine>
{
    public const string PREFS_WILL = "PREFS_WILL";

    private Dictionary<string, List<WillTrait>> mapPlayerIdAndTraits;

    public WillData WillData { get; private set; }

    public void InitMetadata(WillData willData) => WillData = willData;

    public override void RestartGame() => mapPlayerIdAndTraits = null;

    public Dictionary<string, List<WillTrait>> GetMapPlayerIdAndTraits() =>
        mapPlayerIdAndTraits ??= DataContainer.Instance.LoadFromSlot<Dictionary<string, List<WillTrait>>>(PREFS_WILL) ?? [];

    /// <summary>
    /// A player with stored traits gets the live list, whereas an unknown one gets a new empty list
    /// that is not part of the map.
    /// </summary>
    public List<WillTrait> GetTraitsForPlayer(SportsPlayer player) => GetMapPlayerIdAndTraits().GetValueOrDefault(player.id) ?? [];

    public bool HasPlayerTrait(SportsPlayer player, string traitId) => GetTraitsForPlayer(player).Exists(trait => trait.MetadataId == traitId);

    public async Task AddTraitToPlayer(SportsPlayer player, SportsTeam team, WillTraitMetadata traitMetadata)
    {
        // Besides refusing duplicates, this check loads the map, which the direct use of the field
        // further down relies on.
        if (HasPlayerTrait(player, traitMetadata.Id))
        {
            return;
        }

        var label = traitMetadata.Condition switch
        {
            Condition.NONE => traitMetadata.Name,
            Condition.COACH => traitMetadata.Name.Format(team.coachName),
            var condition => traitMetadata.Name.Format(Teammates.Draw(GetCandidates(team, condition), player)?.name
                ?? throw new InvalidOperationException($"The trait {traitMetadata.Id} finds no teammate to name.")),
        };
        // A new list is stored rather than the old one extended, because an unknown player's empty
        // list is not in the map and an addition to it would be lost.
        mapPlayerIdAndTraits[player.id] = [.. GetTraitsForPlayer(player), new WillTrait(traitMetadata.Id, label)];
        await SaveWillTraits();
    }

    public Task RemoveTraitFromPlayer(SportsPlayer player, WillTraitMetadata traitMetadata)
    {
        GetTraitsForPlayer(player).RemoveAll(trait => trait.MetadataId == traitMetadata.Id);
        return SaveWillTraits();
    }

    public Task SaveWillTraits() => DataContainer.Instance.SaveToSlotAsync(PREFS_WILL, GetMapPlayerIdAndTraits());

    /// <summary>
    /// The condition matters only in baseball: PLAYER takes batters or pitchers by a roll, and what
    /// the first baseball case does not take falls to the pitchers. An empty group makes
    /// AddTraitToPlayer throw before anything is stored.
    /// </summary>
    private static IEnumerable<SportsPlayer> GetCandidates(SportsTeam team, Condition condition) => team switch
    {
        BasketballTeam basketball => basketball.GetStarters(),
        BaseballTeam baseball when condition == Condition.BATTER || (condition == Condition.PLAYER && SportsDice.RollsAtMost(49)) =>
            baseball.BattingLineup,
        BaseballTeam baseball => baseball.listPitchers,
        FootballTeam football => football.listPlayers,
        _ => [],
    };
}
