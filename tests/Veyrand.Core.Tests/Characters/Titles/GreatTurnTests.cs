using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using InheritanceRule = Veyrand.Core.Realm.VeyrandKingdom.InheritanceRule;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Characters;

/// <summary>What a player reads when his life turns: who did it, what he lost or won, and what he is now.</summary>
public sealed class GreatTurnTests : IDisposable
{
    private static readonly Trigger[] Turns =
        [Trigger.CrownLost, Trigger.CrownWon, Trigger.LandLost, Trigger.LandWon, Trigger.LandInherited, Trigger.LordDied];

    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData("king", "duke", "king", true, Trigger.CrownLost, "Duke of North 1", "North", "Duke of North 0")]
    [InlineData("duke", "duke", "king", true, Trigger.CrownWon, "King of North", "North", "King of North")]
    [InlineData("king", "duke", "king", false, null)]
    [InlineData("king", "foreign king", "duke", true, Trigger.LandLost, "King of South", "North 1", "King of North")]
    [InlineData("duke", "foreign king", "duke", true, Trigger.LandLost, "King of South", "North 1")]
    [InlineData("king", "king", "foreign duke", true, Trigger.LandWon, "Duke of South 1", "South 1")]
    [InlineData("king", "king", "duke", true, Trigger.LandWon, "Duke of North 1", "North 1")]
    [InlineData("foreign duke", "duke", "king", true, null)]
    public void The_end_of_a_war_tells_the_player_what_it_took_or_gave(
        string player, string attacker, string defender, bool hasOffenseWon, Trigger? turn, params string[] mentioned)
    {
        Find(player).IsPlayer = true;
        var war = SmallRealm.StartWar(Find(attacker), Find(defender));
        war.OffenseWarScore = hasOffenseWon ? 150 : 0;
        war.DefenseWarScore = hasOffenseWon ? 0 : 150;

        SmallRealm.Wars.EndWar(war);

        AssertTold(turn, mentioned);
    }

    /// <summary>Of a crown that goes by vote the lords tell themselves; the rest of the inheritance is told as ever.</summary>
    [Theory]
    [InlineData("duke", "king", InheritanceRule.FirstHeir, Trigger.LordDied, "King of North")]
    [InlineData("king", "duke", InheritanceRule.FirstHeir, Trigger.LandInherited, "Duke of North 1", "North 1")]
    [InlineData("foreign duke", "king", InheritanceRule.FirstHeir, null)]
    [InlineData("son", "king", InheritanceRule.FirstHeir, Trigger.LandInherited, "King of North", "North")]
    [InlineData("son", "king", InheritanceRule.Vote, Trigger.LandInherited, "King of North", "North 0")]
    public void A_death_tells_the_player_of_a_new_lord_or_of_a_new_land(
        string player, string deceased, InheritanceRule rule, Trigger? turn, params string[] mentioned)
    {
        realm.North.KingdomInheritanceRule = rule;
        var son = realm.AddSon(Find("king"));
        son.Age = 20;
        (player == "son" ? son : Find(player)).IsPlayer = true;

        SmallRealm.Characters.MakeNpcDead(Find(deceased), 10);

        AssertTold(turn, mentioned);
    }

    private static void AssertTold(Trigger? turn, string[] mentioned)
    {
        var told = VeyrandGameEngine.Instance.ListTriggerEvents.Where(raised => Turns.Contains(raised.Trigger)).ToList();
        Assert.Equal(turn == null ? [] : [turn.Value], told.Select(raised => raised.Trigger));
        Assert.All(mentioned, name => Assert.Contains(name, told[0].GetText()));
        Assert.True(told is not [var letter] || !letter.GetParameters().TryGetValue("{LAND}", out var land) || mentioned.Contains(land));
    }

    private VeyrandNpc Find(string who) => who switch
    {
        "king" => realm.KingOf(realm.North),
        "duke" => realm.DukeOf(realm.North),
        "foreign king" => realm.KingOf(realm.South),
        _ => realm.DukeOf(realm.South),
    };
}
