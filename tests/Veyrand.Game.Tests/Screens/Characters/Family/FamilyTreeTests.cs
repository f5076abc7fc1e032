using Microsoft.Xna.Framework;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Characters;

public sealed class FamilyTreeTests
{
    [Fact]
    public void Eight_generations_stand_clear_of_each_other_and_lead_to_their_people() => GameDriver.PlayWorld(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var founder = OldHouse.Grow(player);
        var book = new FamilyBook();
        foreach (var tree in new[] { FamilyTree.OfHouse(book, book.Find(player.Id)), FamilyTree.OfAncestors(book, book.Find(player.Id)) })
        {
            Assert.Contains(tree.Places, place => place.Member?.Id == founder.Id);
            Assert.Equal(8, tree.Places.Select(place => place.Row).Distinct().Count());
            foreach (var row in tree.Places.GroupBy(place => place.Row))
            {
                var places = row.Select(place => place.X).Order().ToList();
                Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.Second - pair.First > 0.99f));
            }
        }

        // The founder is out of sight: the hand must bring him in.
        game.OpenScreen(NpcFamilyTreeScreen.GetScreenLink(), new NpcDetailsArgs(player.Id));
        var years = book.Find(founder.Id).GetYears(TranslationService.Instance);
        var view = game.Find<TreeView>("Tree");
        for (var i = 0; i < 12 && FindCard(view, founder, years) == null; i++)
        {
            var middle = view.ToGlobal(view.Bounds.Center);
            game.Drag(middle, middle + new Point(-120, 220));
            game.WaitSeconds(0.3f);
        }

        game.Click(game.PlaceOf(FindCard(view, founder, years).Widget));
        game.WaitSeconds(0.5f);
        Assert.Contains(founder.FirstName, game.Find<RichLabel>("LordName").Text, StringComparison.Ordinal);
    });

    private static TreeCard FindCard(TreeView view, VeyrandNpc npc, string years)
    {
        var (start, end) = (view.ToGlobal(Point.Zero), view.ToGlobal(view.Bounds.Size));
        return view.SelfAndDescendants()
            .Select(widget => widget.GetComponent<TreeCard>())
            .FirstOrDefault(card => card is { IsActive: true }
                && card.NameLabel.Text == npc.FirstName
                && card.YearsLabel.Text == years
                && new Rectangle(start, end - start).Contains(card.Widget.ToGlobal(card.Widget.Bounds.Center)));
    }
}
