/*
 * Plays three kinds of event in one running world and saves pictures of each, before and after the
 * first choice. It asserts nothing about the pictures, so the test fails only when a step throws
 * or a view is not found.
 */
using Veyrand.Core;
using Xunit;

namespace Veyrand.Game.Tests;

public sealed class EventTests
{
    [Fact]
    public void Look() => GameDriver.Play(game =>
    {
        Worlds.Begin(game);
        var driver = VeyrandGameEngine.Instance;
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var other = VeyrandCharacterEngine.Instance.GetRulingNpcsInKingdom(player.CurrentKingdomId).Find(npc => npc != player);
        var shown = 0;
        foreach (var type in new[] { VeyrandTriggerEvent.TriggerEvent.BanquetStart, VeyrandTriggerEvent.TriggerEvent.BanquetImpressSomeone, VeyrandTriggerEvent.TriggerEvent.ActivityBall })
        {
            driver.TriggerEvent(type, new Dictionary<string, object> { ["target"] = other }, 0);
            if (driver.ListTriggerEvents.Count > 0)
            {
                // The newest event stands at the end of the list, so the last one is shown.
                driver.DisplayTriggerEvent(driver.ListTriggerEvents[^1], true);
            }

            game.WaitSeconds(1);
            game.SavePicture("event-" + ++shown);
            game.Click(game.PlaceOf(game.Get<EventChoiceView>().ChoiceButton));
            game.WaitSeconds(1);
            game.SavePicture("event-" + shown + "-b");
            // If buttons still stand after the first choice, a second click answers them before
            // the next event is triggered.
            if (game.TryFind("ActionButtons") != null)
            {
                game.Click(game.PlaceOf(game.Get<EventChoiceView>().ChoiceButton));
                game.WaitSeconds(1);
            }
        }
    });
}
