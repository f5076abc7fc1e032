using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Pastimes;

public sealed class PastimeTourTests
{
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void A_hero_is_hired_lessons_are_learned_and_a_gift_is_sent() => GameDriver.PlayWorld(game =>
    {
        var heroes = VeyrandHeroEngine.Instance;
        heroes.OnDayPassed(VeyrandGameEngine.Instance.World, 1, 1);
        Player.Gold = 5000;
        Open(game, HeroesScreen.GetScreenLink(), "heroes");
        Click<HeroCell>(game);
        Confirm(game, "hero-hired");
        Assert.True(heroes.DoesLordHaveHero(Player));

        heroes.GetHeroData().OnHeroTrained();
        Open(game, HeroSchoolPerksScreen.GetScreenLink(), "school");
        game.Click("Master of accounts");
        game.WaitSeconds(0.4f);
        Confirm(game, "school-unlocked");
        Assert.Single(heroes.GetListUnlockedPerks());
        Assert.NotNull(game.TryFind("HeaderImage"));
        Open(game, HeroLegendsScreen.GetScreenLink(), "legends");

        var harbour = VeyrandExpeditionEngine.Instance;
        Open(game, ExpeditionsListScreen.GetScreenLink(), "voyages");
        Click<ExpeditionCell>(game);
        game.Click("ShipButtonLabel");
        game.WaitSeconds(0.4f);
        game.SavePicture("pastimes-ships");
        var ship = harbour.GetListAvailableShipsForShopping(false)[^1];
        Assert.Equal(ship.Level + 1, game.Get<ExpeditionShipCell>().LevelStarsContainer.TrainingStars.Count(star => star.Opacity == 1f));
        var save = new RemoteGameSave();
        harbour.ExportToGameSave(save);
        save.ExpeditionPlayerData.ChangeSkillPoints(1);
        Open(game, ExpeditionSkillsScreen.GetScreenLink(), "seamanship");
        game.Click("Swimming lessons");
        game.WaitSeconds(0.4f);
        Confirm(game, "seamanship-unlocked");
        Assert.True(harbour.HasUnlockedSkill(harbour.ExpeditionsMetadatas.ListExpeditionSkills[0]));

        var gold = Player.Gold;
        var friend = VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(Player.CurrentKingdomId).First(npc => !npc.IsPlayer);
        Open(game, GuildGiftsScreen.GetScreenLink(), "gifts", new NpcDetailsArgs(friend.Id));
        Click<GuildGiftCell>(game);
        Confirm(game, "gift-given");
        Assert.True(Player.Gold < gold);
    });

    [Fact]
    public void A_lost_voyage_is_told_and_never_offers_its_letter_again() => GameDriver.PlayWorld(game =>
    {
        var harbour = VeyrandExpeditionEngine.Instance;
        foreach (var isLostOnEntry in new[] { true, false })
        {
            var voyage = harbour.GetAvailableListExpeditions(false)[0];
            harbour.StartExpedition(voyage, Expedition.BudgetLevel.Low, harbour.GetListAvailableCaptains()[0], null);
            (voyage.DaysUntilNextStep, voyage.CurrentMorale) = (0, isLostOnEntry ? 0 : 1);
            game.OpenScreen(ExpeditionStoryScreen.GetScreenLink(), new ExpeditionDetailsArg(voyage.Id));
            if (!isLostOnEntry)
            {
                voyage.CurrentMorale = 0;
                game.Press(Keys.Escape);
            }

            game.WaitSeconds(0.4f);
            Assert.Null(game.TryFind("ChoiceLabel"));
            Confirm(game, "voyage-lost");
            Assert.Null(harbour.GetExpeditionyId(voyage.Id));
            Assert.Null(game.TryFind("StoryText"));
        }
    });

    private static void Open(GameDriver game, string link, string picture, INavigationArgs args = null)
    {
        game.Window.Stage.Root.GetComponentInChildren<ScreenManager>().GoBackToMapScreen();
        game.WaitFrames();
        game.OpenScreen(link, args);
        game.SavePicture("pastimes-" + picture);
    }

    private static void Click<TCell>(GameDriver game)
        where TCell : Component
    {
        game.Click(game.PlaceOf(game.Get<TCell>().Widget));
        game.WaitSeconds(0.4f);
    }

    private static void Confirm(GameDriver game, string picture)
    {
        game.Click("ConfirmButton");
        game.WaitSeconds(0.4f);
        game.SavePicture("pastimes-" + picture);
    }
}
