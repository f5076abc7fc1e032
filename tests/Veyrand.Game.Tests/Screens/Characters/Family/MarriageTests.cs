using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Characters;

public sealed class MarriageTests
{
    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    [Fact]
    public void A_daughter_promised_by_clicks_brings_the_alliance_that_was_told() => GameDriver.PlayWorld(game =>
    {
        var player = Characters.GetPlayerNpc(false);
        var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(player.CurrentKingdomId);
        var daughter = VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, player, Npc.GENDER_FEMALE);
        daughter.SetParent(player, VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, player, Npc.GENDER_FEMALE));
        daughter.Age = 6;
        foreach (var lord in Characters.GetNpcs().Where(npc => npc != player && npc.IsRuling() && npc.CurrentKingdomId == kingdom.Id))
        {
            Characters.GetRelationshipBetweenNpcs(player, lord, true).RelationshipLevel = 80;
        }

        game.OpenScreen(NpcMatchmakingScreen.GetScreenLink(), new NpcMatchmakingArgs(daughter));
        var match = Match.FindAll(player, daughter)[0];
        var ally = match.GetAlly();
        Assert.False(VeyrandDiplomazuRevoru.Instance.CanCreateAllianceBetweenNpc(player, ally));
        game.Click(game.PlaceOf(game.Find<ListView>("Candidates").ShownCells.OfType<MatchCell>().First().Widget));
        game.WaitSeconds(0.3f);
        game.Click("AcceptMatchButton");
        game.WaitSeconds(0.5f);
        Assert.Equal(match.Partner.Id, daughter.SpouseId);
        Assert.True(VeyrandDiplomazuRevoru.Instance.CanCreateAllianceBetweenNpc(player, ally));
    });

    [Fact]
    public void Whoever_refuses_for_lack_of_trust_gives_way_at_the_opinion_that_was_named() => GameDriver.PlayWorld(game =>
    {
        var player = Characters.GetPlayerNpc(false);
        var refusals = Match.FindAll(player, player).FindAll(match => match.Obstacle != null);
        Assert.NotEmpty(refusals);
        foreach (var match in refusals)
        {
            var (verdict, obstacle) = (match.Verdict, match.Obstacle);
            var relationship = Characters.GetRelationshipBetweenNpcs(obstacle.Judge, obstacle.Judged, true);
            relationship.RelationshipLevel = obstacle.Wanted - 1;
            match.Ask();
            Assert.Equal(verdict, match.Verdict);
            relationship.RelationshipLevel = obstacle.Wanted;
            match.Ask();
            Assert.NotEqual(verdict, match.Verdict);
        }
    });
}
