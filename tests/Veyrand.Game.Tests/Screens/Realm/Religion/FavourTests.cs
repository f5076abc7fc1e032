using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Tests.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Realm;

public sealed class FavourTests
{
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void The_head_of_the_faith_receives_who_has_paid_and_blesses_as_often_as_he_is_paid() => GameDriver.PlayWorld(game =>
    {
        VeyrandGameEngine.Instance.World.GetKingdomById(Player.CurrentKingdomId).MainReligionId = "Catholic";
        Player.Age = 30;
        Player.ChangeGold(1000 - Player.Gold, null);
        Player.AddSacredPoints(2 - Player.SacredPoints);
        new ActivityPlayer(game).Begin("Seek out the Pope", ActivityPlayer.Proceed);
        Assert.Equal(0, Player.SacredPoints);

        Receive();
        game.Click("Stay and talk");
        Assert.NotNull(game.TryFind("LeaderAvatarView"));
        game.Click("Ask for a blessing");
        game.WaitSeconds(0.5f);
        Assert.Equal((940, 6), (Player.Gold, Player.SacredPoints));

        game.OpenScreen(ReligiousLeaderScreen.GetScreenLink());
        Receive();
        game.SavePicture("leader");
        game.Click("Ask for a blessing");
        Assert.Equal((880, 12), (Player.Gold, Player.SacredPoints));

        void Receive()
        {
            game.Click("ChoiceLabel");
            game.WaitSeconds(0.5f);
        }
    });

    [Fact]
    public void A_gift_takes_the_last_coin_pleases_and_is_not_followed_by_another() => GameDriver.PlayWorld(game =>
    {
        var receiver = VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(Player.CurrentKingdomId).Find(npc => npc.Id != Player.Id);
        var gift = VeyrandGiftEngine.Instance.GetListAvailableGifts(
            VeyrandGameEngine.Instance.World, VeyrandGameEngine.Instance.World.GetKingdomById(Player.CurrentKingdomId), Player, false)[0];
        Player.ChangeGold(VeyrandGiftEngine.Instance.GetGiftPrice(gift, Player) - Player.Gold, null);
        game.OpenScreen(GuildGiftsScreen.GetScreenLink(), new NpcDetailsArgs(receiver.Id));
        game.Click(gift.NameAndTranslations.GetText());
        game.WaitSeconds(0.5f);
        game.Click("Proceed");
        game.WaitSeconds(0.5f);
        Assert.Equal(0, Player.Gold);
        Assert.Equal(gift.Id, VeyrandGiftEngine.Instance.GetGiftData().GetLastGiftGivenToNpc(receiver.Id));
        game.Click("ChoiceButton");
        game.WaitSeconds(1);

        Player.ChangeGold(500, null);
        game.OpenScreen(GuildGiftsScreen.GetScreenLink(), new NpcDetailsArgs(receiver.Id));
        game.Click(gift.NameAndTranslations.GetText());
        game.WaitSeconds(0.5f);
        Assert.Null(game.TryFind("Proceed"));
    });

    [Fact]
    public void The_school_teaches_nothing_on_credit() => GameDriver.PlayWorld(game =>
    {
        game.AllowsRefusals = true;
        var engine = VeyrandHeroEngine.Instance;
        engine.GetHeroData().HeroSchoolPoints = 1;
        Player.ChangeGold(1000 - Player.Gold, null);
        game.OpenScreen(HeroSchoolPerksScreen.GetScreenLink());
        Teach("The oath by the fire");
        game.CloseDialogs();
        Teach("A name carved over the door");
        Assert.Equal(["SCHOAT1"], engine.GetListUnlockedPerks());
        Assert.Equal((0, 1000 - engine.LegendMetadatas.GoldPriceToUnlockPerk), (engine.GetHeroData().HeroSchoolPoints, Player.Gold));

        void Teach(string lesson)
        {
            game.Click(lesson);
            game.WaitSeconds(0.5f);
            game.Click("ConfirmButton");
            game.WaitSeconds(0.5f);
        }
    });
}
