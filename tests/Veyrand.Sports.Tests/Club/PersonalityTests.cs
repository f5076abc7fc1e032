using Veyrand.Core.Characters;
using Veyrand.Sports.Club;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Club.ClubOffice;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;
using Temperament = Veyrand.Sports.Club.NpcPersonnality.Temperament;

namespace Veyrand.Sports.Tests.Club;

public class PersonalityTests
{
    private static JungEngine Jung => JungEngine.GetInstance();

    [Fact]
    public void AfterFiveHeavyLossesASensitivePlayerIsHostileAndSaysWhy()
    {
        using var league = TestLeague.Start(GameType.Basketball);
        var (player, victor) = (league.CoachTeam.GetListAllPlayers()[0], league.Season.GetAllTeams().First(team => team != league.CoachTeam));
        Jung.GetNpcPersonnality(player, shouldCreate: true).Sensitivity = 90;
        Jung.JungMetadata.MemoryWinProbability = 100;
        for (var game = 0; game < 5; game++)
        {
            Jung.OnGamePlayed(league.Season.GetSeasonConfig(), league.CoachTeam, victor, 80, 95, humiliationThreshold: 15);
        }

        RestartClub();
        var personality = Jung.GetNpcPersonnality(player);
        Assert.Equal(Temperament.Hostile, personality.GetCurrentTemperament());
        var memory = personality.GetBestMemory();
        Assert.Equal((NpcMemory.MemoryType.Humiliation, victor.id), (memory.Type, memory.OtherEntityTeamId));
        Assert.Contains("TEAM", Jung.GetMemoryReplyMessage(player, memory).Message);
        Assert.Contains(Temperament.Hostile, Jung.GetCriticizeReplyMessage(player).ListTemperamentConditions);
    }

    [Fact]
    public void PersonalitiesLiveThroughSeasonsAndLeaveWithTheirPlayers()
    {
        using var league = TestLeague.Start(GameType.Basketball);
        Jung.GetNpcPersonnality("gone", shouldCreate: true);
        league.PlaySeason();
        RestartClub();
        league.PlayUntil(() => league.Host.Year == 2 && !league.Season.isPreseason && league.Season.currentDay == 5);
        Assert.Null(Jung.GetNpcPersonnality("gone"));
        Assert.Contains(
            league.CoachTeam.GetListAllPlayers(), player => Jung.GetNpcPersonnality(player).ListRelationships.Exists(bond => bond.DurationYears == 1));

        var words = Jung.JungMetadata;
        Assert.All(Enum.GetValues<Temperament>(), mood => Assert.All(
            [words.ListCongratulateReactionMessages, words.ListCriticizeReactionMessages],
            (List<NpcMessage> replies) => Assert.Contains(replies, reply => reply.ListTemperamentConditions.Contains(mood))));
        Assert.All(Enum.GetValues<NpcMemory.MemoryType>(), type => Assert.NotNull(Jung.GetMemoryReplyMessage(null, new NpcMemory(type, 1, 1))));
    }

    // Every trait stands at the same scaled value; the middle conscience adds no die.
    [Theory]
    [InlineData(NpcDeed.DeedType.Win, 50, 5, 2, 0)]
    [InlineData(NpcDeed.DeedType.Loss, 50, -5, -2, 0)]
    [InlineData(NpcDeed.DeedType.Scoring, 60, 0, 2, 6)]
    [InlineData(NpcDeed.DeedType.ContractSuccess, 80, 25, 25, 32)]
    [InlineData(NpcDeed.DeedType.ContractFailure, 80, -5, 10, -5)]
    [InlineData(NpcDeed.DeedType.ContractFailure, 20, -5, 0, 5)]
    [InlineData(NpcDeed.DeedType.AwardsToSomeoneElse, 29, -3, -5, -10)]
    [InlineData(NpcDeed.DeedType.AwardsToSomeoneElse, 30, 0, 0, 0)]
    [InlineData(NpcDeed.DeedType.Congratulate, 50, 0, 2, -2)]
    [InlineData(NpcDeed.DeedType.Criticize, 76, 0, 3, 3)]
    public void ADeedMovesTheMoodByTheTraits(NpcDeed.DeedType deed, int scaled, int pleasure, int arousal, int dominance)
    {
        var trait = 2 * scaled - 100;
        var personality = new NpcPersonnality { Openness = trait, Extraversion = trait, Friendly = trait, Sensitivity = trait, Conscience = 0 };
        personality.ApplyDeed(new NpcDeed(deed, ""), new JungMetadata());
        Assert.Equal((pleasure, arousal, dominance), (personality.Pleasure, personality.Arousal, personality.Dominance));
    }

    [Theory]
    [InlineData(NpcRelationship.RelationshipType.Friend, 110, NpcRelationship.RelationshipType.Dating, NpcMemory.MemoryType.Dating)]
    [InlineData(NpcRelationship.RelationshipType.Dating, 110, NpcRelationship.RelationshipType.Married, NpcMemory.MemoryType.Wedding)]
    [InlineData(NpcRelationship.RelationshipType.Dating, -5, NpcRelationship.RelationshipType.Friend, NpcMemory.MemoryType.Breakup)]
    [InlineData(NpcRelationship.RelationshipType.Married, -5, NpcRelationship.RelationshipType.Divorced, NpcMemory.MemoryType.Divorce)]
    public void ABondTurnsAtItsEndsAndIsRemembered(
        NpcRelationship.RelationshipType before, int health, NpcRelationship.RelationshipType after, NpcMemory.MemoryType memory)
    {
        var personality = new NpcPersonnality { PlayerAge = 25 };
        personality.AddRelationship("Opal", "Vane", 30, Npc.GENDER_FEMALE, before);
        var bond = personality.ListRelationships[0];
        bond.HealthPoints = health;
        bond.OnDayPassed(personality, new JungMetadata { RelationshipUpdateProbability = 101 });
        Assert.Equal((after, memory, "Opal"), (bond.Type, personality.GetBestMemory().Type, personality.GetBestMemory().OtherEntityNpcName));
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public async Task ATraitNamesAnotherPersonAndIsGivenOnce(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        var (will, team, player) = (WillEngine.GetInstance(), league.CoachTeam, league.CoachTeam.GetListAllPlayers()[0]);
        var grudge = new WillTraitMetadata { Name = "{0}", Condition = WillTraitMetadata.OtherPlayerCondition.COACH };
        await will.AddTraitToPlayer(player, team, grudge);
        await will.AddTraitToPlayer(player, team, grudge);
        RestartClub();
        Assert.Equal(team.coachName, Assert.Single(will.GetTraitsForPlayer(player)).Label);
        await will.RemoveTraitFromPlayer(player, grudge);

        await will.AddTraitToPlayer(player, team, new WillTraitMetadata { Name = "{0}", Condition = WillTraitMetadata.OtherPlayerCondition.PLAYER });
        Assert.Contains(team.GetListAllPlayers(), other => other != player && other.name == Assert.Single(will.GetTraitsForPlayer(player)).Label);
    }
}
