/*
 * Applies event rewards, legendary signings and logo purchases to a running league through
 * DravikEngine and measures what has moved. The reward test keeps a table with a way to measure
 * each reward type and the change it expects, and takes all measures before and after each reward.
 * Its rows share one league, so later rows start from what earlier ones left. The other tests
 * cover rewards without a selected player, several legends in one team, and a logo that is already
 * owned or too dear.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Careers.RandomEventReward.RewardType;
using static Veyrand.Sports.Tests.Careers.CareerScript;

namespace Veyrand.Sports.Tests.Careers;

public class EventRewardTests
{
    [Fact]
    public async Task Each_reward_changes_its_own_part_of_the_league_and_no_other()
    {
        using var league = StartCareer();
        var (team, player, coach) = (league.Team, league.Athlete, new MinorCoach());
        var trait = league.Driver.WillData.listWillTraitMetadatas[0];
        (player.energy, player.popularity) = (50, 0);
        // Captured by the OTHER_EVENT row, whose measure therefore follows whatever id the latest
        // call returned.
        string next = null;
        int Count(bool isTrue) => isTrue ? 1 : 0;
        (RandomEventReward.RewardType Type, Func<double> Measure, int Change)[] rows =
        [
            (TRAINING_POINTS, () => team.TrainingPoints, 7),
            (STADIUM_MONEY, () => league.Stadium.Money, 7),
            (MORALE, () => player.morale, 7),
            (ENERGY, () => player.energy, 7),
            (POPULARITY, () => player.popularity, 7),
            (FANS, () => team.popularity, 7),
            (NICKNAME, () => Count(player.nickname is "Ace" or "Deuce"), 1),
            (TRAIT, () => WillEngine.GetInstance().GetTraitsForPlayer(player).Count, 1),
            (TRAIT_REMOVE, () => WillEngine.GetInstance().GetTraitsForPlayer(player).Count, -1),
            (MY_PLAYER_TP, () => Career.FranchisePoints, 7),
            (MY_PLAYER_FRIEND, () => Engine.GetInboxMessagesFromFriend("Stranger").Count + Career.GetFriendsCount(), 2),
            (OTHER_EVENT, () => Count(next == "sequel"), 1),
            (NPC_TAG, () => Count(coach.HasTag(Npc.NpcTag.Cook)), 1),
            (NPC_TAG_REMOVE, () => Count(coach.HasTag(Npc.NpcTag.Cook)), -1),
            (PERSEPHONE_CHALLENGE, () => Count(Data.GetPlayer().IsNextGamePersephoneChallenge), 1),
            (SKILL_POINTS, () => team.SkillPoints, 7),
            (FOLLOWERS, () => player.morale, 7),
            (FP_CUSTOM_SHOE_TOKEN, () => Career.CustomShoeTokens, 1),
        ];
        // Types whose rows read the same number, so a change made by one shows up in both rows:
        // FOLLOWERS, for instance, adds its 7 to morale, and the MORALE row moves by 7 as well.
        RandomEventReward.RewardType[][] twins = [[MORALE, FOLLOWERS], [TRAIT, TRAIT_REMOVE], [NPC_TAG, NPC_TAG_REMOVE]];

        // Ties the table to the enum: a new reward type fails here until it has a row. The order
        // counts too, because NPC_TAG_REMOVE takes away the tag that NPC_TAG has given.
        Assert.Equal(Enum.GetValues<RandomEventReward.RewardType>(), rows.Select(row => row.Type));
        foreach (var (type, _, change) in rows)
        {
            // The fields of all types are filled each time, so a reward that also acts on a field
            // meant for another type shows up in that type's row.
            var reward = new RandomEventReward
            {
                RewardValueType = type,
                RewardValue = 7,
                RewardStringValue = "{Ace|Deuce}",
                RewardFriendValue = "Stranger",
                RewardFriendInitialMessage = "Hello",
                TraitId = trait.Id,
                RandomEventId = "sequel",
                NpcTagToAdd = Npc.NpcTag.Cook,
                NpcTagToRemove = Npc.NpcTag.Cook,
            };
            // Back to null before measuring; a "sequel" left from the OTHER_EVENT round would
            // otherwise count as 1 in the next starting values and show up as -1.
            next = null;
            var before = Array.ConvertAll(rows, row => row.Measure());

            next = await DravikEngine.ApplyRandomEventRewards(
                league.Season, team, new RandomEvent { SelectedPlayer = player, SelectedNpc = coach, ListChoices = [new() { ListRewards = [reward] }] }, 0);

            var changed = twins.FirstOrDefault(pair => pair.Contains(type)) ?? [type];
            // The applied type stands first in both tuples only so that a failure names it.
            // Rounding removes the fractions that floating-point measures may carry.
            Assert.Equal(
                rows.Select(row => (type, row.Type, changed.Contains(row.Type) ? change : 0)),
                rows.Select((row, index) => (type, row.Type, (int)Math.Round(row.Measure() - before[index]))));
        }
    }

    [Fact]
    public async Task Without_a_player_morale_and_energy_go_to_the_whole_team()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        league.Team.ListPlayers.ForEach(player => (player.morale, player.energy) = (50, 50));
        var skillPoints = league.Team.SkillPoints;
        // Gains of 5000 and -50 skill points have to come out as exactly +1000 together, not as
        // 4950. POPULARITY and MY_PLAYER_TP have no selected player to act on, and the call has to
        // get through them without throwing.
        var rewards = new[] { (MORALE, 5), (ENERGY, -5), (POPULARITY, 5), (SKILL_POINTS, 5000), (SKILL_POINTS, -50), (MY_PLAYER_TP, 5) }
            .Select(reward => new RandomEventReward { RewardValueType = reward.Item1, RewardValue = reward.Item2 });

        await DravikEngine.ApplyRandomEventRewards(league.Season, league.Team, new RandomEvent { ListChoices = [new() { ListRewards = [.. rewards] }] }, 0);

        Assert.All(league.Team.ListPlayers, player => Assert.Equal((55, 45), (player.morale, player.energy)));
        Assert.Equal(skillPoints + 1000, league.Team.SkillPoints);
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void A_legend_joins_the_team_and_leaves_the_pool_as_it_was(DataContainer.GameType sport)
    {
        using var league = TestLeague.Start(sport);

        // ToList runs the four signings once; left lazy, each later look at legends would sign
        // four more.
        var legends = Enumerable.Range(0, 4)
            .Select(_ => DravikEngine.AddLegendaryPlayerToTeam(league.Season, league.CoachTeam, mustBePitcher: false, position: null, specificPlayerId: null))
            .ToList();
        league.PlayDays(2);

        Assert.All(legends, legend => Assert.True(legend.IsLegendary() && league.CoachTeam.HasPlayer(legend)));
        Assert.Equal(legends.Select(legend => legend.uniqueId), Data.GetPlayer().ListLegendaryPlayersCollected);
        Assert.Distinct(legends.Select(legend => sport == DataContainer.GameType.Football ? legend.id : legend.uniqueId));
    }

    [Fact]
    public async Task A_logo_is_paid_for_once()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Baseball);
        var (cheap, dear) = (new TeamName { name = "Cheap", LogoPrice = 100 }, new TeamName { name = "Dear", LogoPrice = 101 });
        league.CoachTeam.TrainingPoints = 200;

        // From 200 points the first purchase leaves 100, the second is for a logo already owned
        // and costs nothing, and the third asks 101 and is refused.
        foreach (var logo in new[] { cheap, cheap, dear })
        {
            await DravikEngine.UnlockLogo(league.Baseball, Data.GetPlayer(), league.CoachTeam, logo);
        }

        Assert.Equal(("Cheap", 100), (Assert.Single(Data.GetPlayer().ListUnlockedLogos), league.CoachTeam.TrainingPoints));
    }
}
