/*
 * Opens the record, collection and help screens from a running world and checks what they show.
 * The tests first change the data through the engines, such as duels won, a dynasty, a king's
 * death or a found artefact, and then open the screen that reads it. Within a test the screens
 * follow one another, so a click relies on the page opened just before it.
 */
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Goals;

public sealed class RecordScreensTests
{
    [Fact]
    public void The_records_and_the_help_open_from_the_running_game() => GameDriver.PlayWorld(game =>
    {
        game.OpenScreen(KingdomScoresScreen.GetScreenLink());
        game.Click("Wealth");
        game.SavePicture("kingdom-scores");

        var king = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        // A number set by hand can be recognised later in the dynasty's record, where it stands
        // between markup and is therefore searched for as ">7<".
        king.StatsDuelsWon = 7;
        var dynasties = VeyrandDynastyEngine.Instance;
        var dynasty = dynasties.CreateDynastyFromNpc(TranslationService.Instance, VeyrandGameEngine.Instance.BlazonMetadatas, king);
        dynasty.FoundationYear = 1066;
        dynasties.AddNewDynasty(king, dynasty);
        // Calls the handler directly to write the king into the history. He remains the player,
        // which is why the history can still say that he reigns today.
        VeyrandHistoryEngine.Instance.OnKingDeath(king);
        game.OpenScreen(DynastyDetailsScreen.GetScreenLink(), new NpcDetailsArgs(king.Id));
        Assert.Contains(">7<", game.Get<DynastyRecordCell>().ValueLabel.Text);
        Assert.Contains("1066", game.Get<DynastyDetailsScreen>().FoundationLabel.Text);
        game.OpenScreen(KingdomKingsTimelineScreen.GetScreenLink());
        game.Click(game.PlaceOf(game.Get<KingTimelineCell>().CellButton));
        game.WaitSeconds(0.4f);
        // The result is not used; the call is there to require that the click on the timeline has
        // opened the details.
        game.Get<KingsHistoryDetailsScreen>();
        game.OpenScreen(KingsHistoryScreen.GetScreenLink());
        game.Find("Reigns today");
        game.SavePicture("kings-history");

        game.OpenScreen(AchievementsScreen.GetScreenLink());
        game.SavePicture("achievements");
        game.OpenScreen(ArtefactsScreen.GetScreenLink());
        game.SavePicture("artefacts");

        game.OpenScreen(HelpScreen.GetScreenLink());
        game.SavePicture("help");
        game.Click("SearchField");
        game.Type("loan");
        game.WaitSeconds(0.4f);
        game.SavePicture("help-search");
        // The search was for "loan", and the article is opened from its results.
        game.Click("Loans");
        game.WaitSeconds(0.4f);
        game.SavePicture("help-article");
        // The details are opened here by the king's id, without the timeline, as a second way to
        // the same page.
        game.OpenScreen(KingsHistoryDetailsScreen.GetScreenLink(), new NpcDetailsArgs(king.Id));
        game.SavePicture("king-details");
    });

    [Fact]
    public void A_found_artefact_is_taken_up_once_and_a_recipe_is_read() => GameDriver.PlayWorld(game =>
    {
        var engine = VeyrandArtefactsEngine.Instance;
        // Adding nothing still sets the search going, so there is an artefact to ask for. Its full
        // number of fragments is then added at once, which completes it.
        engine.AddProgressToArtefactSearch(0);
        var found = engine.GetResearchedArtefactId();
        engine.AddProgressToArtefactSearch(engine.VeyrandArtefacts.ListArtefacts.Find(artefact => artefact.Id == found).FragmentsRequired);
        game.CloseDialogs();
        game.OpenScreen(ArtefactsScreen.GetScreenLink());
        // Leafs through the artefacts until one can be used. The number of artefacts is the limit,
        // since more steps would only repeat pages.
        for (var leaves = 0; game.TryFind("UseButton") == null; leaves++)
        {
            Assert.True(leaves < engine.VeyrandArtefacts.ListArtefacts.Count, "The found artefact is not offered");
            game.Press(Keys.Left);
        }

        game.ClickThrough("UseButton");
        Assert.True(VeyrandGameEngine.Instance.GetSaveSettings().IsArtefactInUse(found));
        // Once the artefact is in use the button must be gone, so it cannot be taken up twice.
        Assert.Null(game.TryFind("UseButton"));

        game.OpenScreen(HelpRecipesScreen.GetScreenLink());
        var recipe = game.Get<HelpCell>();
        game.Click(game.PlaceOf(recipe.Widget));
        game.WaitSeconds(0.4f);
        // The popup must show the recipe that was clicked, so its title is compared with that of
        // the cell.
        Assert.Equal(recipe.TitleLabel.Text, game.Get<HelpDetailsPopup>().TitleLabel.Text);
    });
}
