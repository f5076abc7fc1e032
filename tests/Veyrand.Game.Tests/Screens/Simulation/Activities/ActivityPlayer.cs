using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Simulation;

/// <summary>Works the activities screen: finds a row wherever it has scrolled to, and answers what is asked.</summary>
public sealed class ActivityPlayer(GameDriver game)
{
    public const string Proceed = "Proceed";
    public const string Dismiss = "<Escape>";

    public static void LearnToMoveCapital()
    {
        var kingdomId = VeyrandCharacterEngine.Instance.GetPlayerNpc(false).CurrentKingdomId;
        var technology = VeyrandTechEngine.Instance.GetTechnologyBySubtype(VeyrandTechnology.TechnologySubtype.DiplomacyMoveCapital);
        VeyrandGameEngine.Instance.World.GetKingdomById(kingdomId).GetTechnologies().listUnlockedTechnologies.Add(technology.Id);
    }

    public ActivityCell Find(string name)
    {
        if (game.Window.Stage.Root.GetComponentInChildren<ScreenManager>().CurrentScreen is not ActivitiesScreen)
        {
            game.OpenScreen(ActivitiesScreen.GetScreenLink());
        }

        var screen = game.Get<ActivitiesScreen>();
        screen.OnGameloopUpdate();
        screen.Content.ScrollToTop();
        for (var page = 0; page < 10; page++)
        {
            game.WaitFrames();
            var cells = screen.Content.ShownCells.OfType<ActivityCell>().ToList();
            if (cells.Find(cell => cell.ActivityLabel.Text == name) is { } found)
            {
                return found;
            }

            screen.Content.ScrollTo(cells[^1].Widget);
        }

        Assert.Fail($"'{name}' is not offered");
        return null;
    }

    public void Begin(string name, params string[] answers)
    {
        game.Click(game.PlaceOf(Find(name).Widget));
        game.WaitSeconds(0.3f);
        Answer(answers);
    }

    public void Answer(params string[] answers)
    {
        foreach (var answer in answers)
        {
            if (answer == Dismiss)
            {
                game.Press(Keys.Escape);
            }
            else
            {
                game.WaitUntil(() => IsReadable(game.TryFind(answer)), 2f);
                game.Click(answer);
            }

            game.WaitSeconds(0.3f);
        }
    }

    private static bool IsReadable(Widget widget) => widget is { Opacity: > 0f } && (widget.Parent == null || IsReadable(widget.Parent));
}
