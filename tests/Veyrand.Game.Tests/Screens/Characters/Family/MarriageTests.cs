using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Tests.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Characters;

public sealed class MarriageTests
{
    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    [Fact]
    public void A_daughter_is_promised_to_a_child_and_the_kings_courtship_can_be_followed() => GameDriver.PlayWorld(game =>
    {
        var player = Characters.GetPlayerNpc(false);
        var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(player.CurrentKingdomId);
        var daughter = VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, player, Npc.GENDER_FEMALE);
        daughter.SetParent(player, VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, player, Npc.GENDER_FEMALE));
        (player.Age, daughter.Age) = (25, 6);
        foreach (var lord in Characters.GetNpcs().Where(npc => npc != player && npc.IsRuling() && npc.CurrentKingdomId == kingdom.Id))
        {
            Characters.GetRelationshipBetweenNpcs(player, lord, true).RelationshipLevel = 80;
        }

        var hand = new ActivityPlayer(game);
        game.OpenScreen(NpcMatchmakingScreen.GetScreenLink(), new NpcMatchmakingArgs(daughter));
        Assert.Null(game.TryFind("AcceptMatchButton"));
        game.SavePicture("match-empty");
        hand.Answer("MakeItWorkButton");
        game.SavePicture("match-easy");
        hand.Answer("ValidateButton");
        Assert.False(Characters.GetNpcById(daughter.SpouseId).IsOfAge);

        game.OpenScreen(NpcMatchmakingScreen.GetScreenLink(), new NpcMatchmakingArgs(player));
        hand.Answer("PickPartnerButton");
        game.SavePicture("match-picker");
        var beloved = VeyrandLoveEngine.Instance.GetListAutoMatchmakingPartners(VeyrandGameEngine.Instance.World, player, player, 1)[0];
        game.Window.Stage.Root.GetComponentInChildren<ScreenManager>().GoBack(true, new NpcPickerResult(beloved));
        game.WaitSeconds(0.4f);
        game.SavePicture("match-chosen");
        hand.Answer("AcceptMatchButton");
        Assert.Equal(beloved, VeyrandLoveEngine.GetCourtedNpc(player));

        game.OpenScreen(InProgressScreen.GetScreenLink());
        Assert.NotNull(game.TryFind("Courting " + beloved.GetDisplayName()));
    });
}
