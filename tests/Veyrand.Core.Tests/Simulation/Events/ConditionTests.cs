using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using ConditionType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ConditionType;

namespace Veyrand.Core.Tests.Simulation;

public sealed class ConditionTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    /// <summary>The least and the most of gold, days or years with which the story still fits; null where there is no end.</summary>
    [Theory]
    [InlineData(ConditionType.MaxGold, 150, null, 150)]
    [InlineData(ConditionType.MinWorldDay, 400, 400, null)]
    [InlineData(ConditionType.IsSummer, 0, 180, 270)]
    [InlineData(ConditionType.MinAge, 8, 8, null)]
    [InlineData(ConditionType.MaxAge, 15, null, 15)]
    [InlineData(ConditionType.HasYoungChild, 0, 3, 10)]
    [InlineData(ConditionType.IsOldAge, 0, 45, null)]
    public void A_story_is_told_only_within_its_limits(ConditionType type, int number, int? least, int? most)
    {
        var king = realm.PlayKing();
        var son = realm.AddSon(king);
        king.Health = 10;
        var story = new VeyrandTriggerEvent { ListConditions = [new() { Type = type, ConditionValueNumber = number }] };

        Assert.Equal((least == null, true, true, most == null), (IsTold((least ?? 0) - 1), IsTold(least ?? 0), IsTold(most ?? 999), IsTold((most ?? 999) + 1)));

        bool IsTold(int value)
        {
            (king.Gold, king.Age, son.Age, realm.World.CurrenDayIndex) = (value, value, value, type == ConditionType.IsSummer ? value - 1 : value);
            return story.IsConditionFilled(king, realm.World, VeyrandGameEngine.Instance.GetSaveSettings(), null, null);
        }
    }

    /// <summary>After loading, the case is a text.</summary>
    [Theory]
    [InlineData(VeyrandTriggerEvent.EventCase.Executed, "executed")]
    [InlineData("Executed", "executed")]
    [InlineData(null, "plain")]
    [InlineData("A case of a later game", "plain")]
    public void A_case_has_words_of_its_own_and_the_others_the_ordinary_ones(object given, string told)
    {
        var king = realm.PlayKing();
        var catalogue = new VeyrandEventMetadatas
        {
            ListTriggerEvents = [new() { Id = "plain" }, new() { Id = "executed", Case = VeyrandTriggerEvent.EventCase.Executed }],
        };
        var parameters = new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_CASE] = given };

        Assert.Equal(told, catalogue.GetTriggerEventForType(
            realm.World, king, default, VeyrandGameEngine.Instance.GetSaveSettings(), null, parameters).Id);
    }

    [Fact]
    public void An_exile_hears_of_the_land_that_he_has_lost_until_he_has_some_again()
    {
        var player = realm.CountOf(realm.North);
        player.IsPlayer = true;
        var county = player.GetHighestRulingJob();
        Assert.Equal((false, false), (IsTold(ConditionType.IsLandless), IsTold(ConditionType.HasLostLand)));

        VeyrandDiplomazuRevoru.Instance.ExileNpc(realm.World, realm.KingOf(realm.North), player, realm.North);
        Assert.Equal((true, true), (IsTold(ConditionType.IsLandless), IsTold(ConditionType.HasLostLand)));

        player.StartJob(county);
        Assert.Equal((false, false), (IsTold(ConditionType.IsLandless), IsTold(ConditionType.HasLostLand)));

        var courtier = realm.AddCourtier(player);
        Assert.False(IsTold(ConditionType.HasLostLand, courtier), "who never had land has lost none");

        bool IsTold(ConditionType type, VeyrandNpc npc = null) => IsToldTo(npc ?? player, type);
    }

    [Fact]
    public void Whoever_has_married_a_lord_lives_on_the_land_and_serves_the_next_one_up()
    {
        var duke = realm.DukeOf(realm.North);
        var consort = realm.AddCourtier(duke);
        consort.IsPlayer = true;
        Assert.Equal((true, duke), (IsToldTo(consort, ConditionType.IsLandless), VeyrandEventDirectorEngine.FindLiege(consort)));

        (consort.SpouseId, duke.SpouseId) = (duke.Id, consort.Id);
        var borne = duke.GetHighestRulingJob().CopyForChild(true);
        borne.IsRuling = false;
        consort.StartJob(borne);
        Assert.Equal((false, realm.KingOf(realm.North)), (IsToldTo(consort, ConditionType.IsLandless), VeyrandEventDirectorEngine.FindLiege(consort)));

        (consort.SpouseId, duke.SpouseId) = (null, null);
        consort.RemoveJob(borne);
        Assert.Equal((true, false), (IsToldTo(consort, ConditionType.IsLandless), IsToldTo(consort, ConditionType.HasLostLand)));
    }

    [Theory]
    [InlineData(true, 8, false)]
    [InlineData(true, 20, true)]
    [InlineData(false, 8, true)]
    public void To_a_small_child_his_father_is_no_lord(bool isSon, int age, bool hasLord)
    {
        var king = realm.KingOf(realm.North);
        var child = isSon ? realm.AddSon(king) : realm.AddCourtier(king);
        child.Age = age;

        Assert.Equal(hasLord, IsToldTo(child, ConditionType.HasLord));
    }

    [Fact]
    public void A_dead_fathers_secrets_are_not_told_while_he_can_be_asked()
    {
        var king = realm.PlayKing();
        var son = realm.AddSon(king);

        Assert.False(IsToldTo(son, ConditionType.IsFatherGone));

        SmallRealm.Characters.MakeNpcDead(king, 10);

        Assert.True(IsToldTo(son, ConditionType.IsFatherGone));
    }

    [Fact]
    public void Nobody_is_asked_to_supper_by_the_lord_whom_he_is_fighting()
    {
        var count = realm.CountOf(realm.North);
        count.IsPlayer = true;
        Assert.True(IsToldTo(count, ConditionType.HasLord));

        SmallRealm.StartWar(count, realm.DukeOf(realm.North));

        Assert.False(IsToldTo(count, ConditionType.HasLord));
    }

    private bool IsToldTo(VeyrandNpc npc, ConditionType type) => new VeyrandTriggerEvent { ListConditions = [new() { Type = type }] }
        .IsConditionFilled(npc, realm.World, VeyrandGameEngine.Instance.GetSaveSettings(), null, null);
}
