using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Characters;

/// <summary>A king's wife and children bear his title. What happens to a king doesn't happen to them.</summary>
public sealed class BorneTitleTests : IDisposable
{
    private readonly SmallRealm realm = new();
    private readonly VeyrandNpc queen;

    public BorneTitleTests()
    {
        var king = realm.KingOf(realm.North);
        queen = realm.AddCourtier(king);
        (queen.Gender, queen.IsPlayer) = (Npc.GENDER_FEMALE, true);
        queen.BecomeSpouse(king);
        queen.StartJob(king.GetHighestRulingJob().CopyForChild(false));
    }

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData(false, "HouseAttacked")]
    [InlineData(true, "None")]
    public void A_war_on_the_king_comes_into_his_wifes_house_and_calls_her_men_if_she_has_land(bool hasLand, string words)
    {
        if (hasLand)
        {
            queen.StartJob(new VeyrandNpcJob { Type = VeyrandNpcJob.JobType.Count, KingdomId = realm.North.Id, IsRuling = true });
        }

        SmallRealm.StartWar(realm.KingOf(realm.South), realm.KingOf(realm.North));

        Assert.Equal(words, realm.GetWordsOf(Trigger.WarPlayerAttacked, VeyrandTriggerEvent.CONST_KEY_CASE));
    }

    [Fact]
    public void When_she_joins_it_she_has_helped_and_not_led()
    {
        var war = SmallRealm.StartWar(realm.KingOf(realm.South), realm.KingOf(realm.North));
        war.NpcJoinsWar(queen);
        war.SideSurrenders(isOffenseSurrendering: true);

        SmallRealm.Wars.EndWar(war);

        Assert.Equal("HelpedInWarAlone", realm.GetWordsOf(Trigger.WarEndVictory, VeyrandTriggerEvent.CONST_KEY_CASE));
    }

    [Fact]
    public void Her_son_takes_her_place_and_no_crown()
    {
        var son = realm.AddSon(queen);
        (son.MotherId, son.Age) = (queen.Id, 20);
        son.StartJob(realm.KingOf(realm.North).GetHighestRulingJob().CopyForChild(true));

        SmallRealm.Characters.MakeNpcDead(queen, 10);

        Assert.True(son.IsPlayer);
        Assert.Equal(VeyrandTriggerEvent.EventCase.HeirWithoutLand, realm.GetEvent(Trigger.NewPlayerNpc).Case);
        Assert.DoesNotContain(Trigger.Coronation, realm.Raised);
        Assert.DoesNotContain(Trigger.CoronationPleaseDukes, realm.Raised);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_who_rules_is_plotted_against_for_land(bool isKing)
    {
        var player = isKing ? realm.KingOf(realm.North) : queen;
        (queen.IsPlayer, player.IsPlayer) = (false, true);
        realm.World.CurrenDayIndex = 1000;
        VeyrandGameEngine.Instance.GetSaveSettings().HasPlotExtraProtection = false;
        SmallRealm.Characters.GetRulingNpcsInKingdom(realm.North.Id).FindAll(lord => lord != player).ForEach(lord => SmallRealm.SetOpinion(lord, player, 0));

        VeyrandPlotEngine.Instance.PlotAgainstPlayerIfRelevant(player);

        Assert.Equal(isKing, VeyrandPlotEngine.Instance.GetPlotTargettingNpc(player) != null);
    }
}
