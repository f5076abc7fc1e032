using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Pastimes;

public sealed class VoyageTests
{
    private static VeyrandExpeditionEngine Engine => VeyrandExpeditionEngine.Instance;

    [Fact]
    public void Captain_and_ship_are_paid_once_and_a_sold_ship_does_not_sail() => GameDriver.PlayWorld(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var metadatas = Engine.ExpeditionsMetadatas;
        player.ChangeGold(2000 - player.Gold, null);
        var offer = Engine.GetAvailableListExpeditions(false)[0];
        game.OpenScreen(ExpeditionStartScreen.GetScreenLink(), new ExpeditionDetailsArg(offer.Id));
        game.Click("StartButton");
        Assert.False(offer.HasStarted);

        var gold = player.Gold;
        var captain = Engine.GetListAvailableCaptains()[0];
        PickCaptain();
        Assert.Equal(gold -= captain.price, player.Gold);
        PickCaptain();
        Assert.Equal(gold, player.Gold);

        game.Click("ShipButtonLabel");
        game.WaitSeconds(0.5f);
        game.Click(game.PlaceOf(game.Get<ExpeditionShipCell>().Widget));
        game.WaitSeconds(0.5f);
        var ship = Assert.Single(Engine.GetListAllOwnedShips());
        Assert.Equal(gold -= Engine.GetShipPrice(ship), player.Gold);
        game.Click("ShipButtonLabel");
        game.WaitSeconds(0.5f);
        game.Click("MenuButton");
        game.WaitSeconds(0.5f);
        game.Click("Sell it");
        game.WaitSeconds(0.5f);
        game.Click("Proceed");
        game.WaitSeconds(0.5f);
        Assert.Equal(gold += Engine.GetShipSellingPrice(ship), player.Gold);
        game.Press(Keys.Escape);
        game.WaitSeconds(0.5f);

        game.Click("StartButton");
        Assert.True(offer.HasStarted);
        Assert.Null(captain.CurrentShip);
        Assert.Equal(gold - metadatas.ExpeditionMediumBudgetPrice, player.Gold);

        void PickCaptain()
        {
            game.Click("ExpeditionCaptainName");
            game.WaitSeconds(0.5f);
            game.Click(captain.GetCompleteName());
            game.WaitSeconds(0.5f);
        }
    });

    [Fact]
    public void A_letter_stops_the_days_and_one_early_tap_decides_it() => GameDriver.PlayWorld(game =>
    {
        var voyage = Engine.GetAvailableListExpeditions(false)[0];
        Engine.StartExpedition(voyage, Expedition.BudgetLevel.High, Engine.GetListAvailableCaptains()[0], null);
        var story = Engine.ExpeditionsMetadatas.ListStories.Find(story => story.QtesCount == 3);
        voyage.ListStoriesId = [story.Id, story.Id];
        voyage.DaysUntilNextStep = 0;
        var morale = voyage.CurrentMorale;
        var driver = VeyrandGameEngine.Instance;
        driver.TogglePause();
        Assert.False(driver.IsGamePaused);
        game.OpenScreen(ExpeditionStoryScreen.GetScreenLink(), new ExpeditionDetailsArg(voyage.Id));
        Assert.True(driver.IsGamePaused);

        game.Click("ChoiceLabel");
        game.WaitSeconds(3.6f);
        game.SavePicture("voyage-timers");
        game.Click(game.PlaceOf(ObjectTreeUtils.FindDeepChild(game.Find("QteButtonsContainer"), "BackgroundImage")));

        // No key undoes it.
        game.Press(Keys.Escape);
        game.WaitSeconds(1);
        Assert.Equal(morale - (int)story.ListChoices[0].ListFailureRewards.Sum(loss => loss.RewardNumberValue), voyage.CurrentMorale);
        Assert.Equal(1, voyage.NextStepIndex);

        Assert.False(driver.IsGamePaused);
    });

    [Fact]
    public void A_voyage_is_answered_resupplied_and_paid_for_when_it_comes_home() => GameDriver.PlayWorld(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var voyage = Engine.GetAvailableListExpeditions(false)[0];
        Engine.StartExpedition(voyage, Expedition.BudgetLevel.High, Engine.GetListAvailableCaptains()[0], null);
        var story = Engine.ExpeditionsMetadatas.ListStories.Find(story => !story.IsQte);
        voyage.ListStoriesId = [story.Id, story.Id];
        player.Gold = 1000;

        Answer();
        Assert.Equal(1, voyage.NextStepIndex);
        game.ClickThrough("ResupplyChoiceButton");
        var gold = 1000 - Engine.ExpeditionsMetadatas.ResupplyMoralePrice;
        Assert.Equal((gold, false), (player.Gold, voyage.CanResupply));

        Answer();
        game.ClickThrough("Sail on");
        OpenLetter();
        gold += Engine.GetExpeditionReward(voyage);
        game.ClickThrough("Close");
        Assert.Equal(gold, player.Gold);
        Assert.Null(Engine.GetExpeditionyId(voyage.Id));

        void OpenLetter()
        {
            voyage.DaysUntilNextStep = 0;
            game.OpenScreen(ExpeditionStoryScreen.GetScreenLink(), new ExpeditionDetailsArg(voyage.Id));
        }

        void Answer()
        {
            OpenLetter();
            game.ClickThrough("ChoiceLabel");

            // Whoever looks at himself meanwhile finds the letter answered.
            game.ClickThrough("PlayerNameLabel");
            game.Press(Keys.Escape);
            game.WaitSeconds(0.5f);
            game.ClickThrough("Go on");
        }
    });
}
