using Veyrand.Core.Characters;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Characters;

public sealed class FamilyTreeTests
{
    [Fact]
    public void The_tree_is_walked_through_the_dead_up_to_the_founder_and_leads_to_the_sheets_of_the_living() => GameDriver.PlayWorld(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var founder = OldHouse.Grow(player);
        var screens = game.Window.Stage.Root.GetComponentInChildren<ScreenManager>();
        game.OpenScreen(NpcFamilyScreen.GetScreenLink(), new NpcDetailsArgs(player.Id));
        game.Click("SpouseButton");
        game.Click("Family tree");
        game.WaitSeconds(0.4f);
        game.SavePicture("family-tree");

        ClickCard(Tree().ParentsContainer);
        Assert.IsType<NpcDetailsScreen>(screens.CurrentScreen);
        screens.CurrentScreen.OnBackPressed();
        game.WaitSeconds(0.4f);
        for (var i = 0; i < 3; i++)
        {
            ClickCard(Tree().GrandParentsContainer[0]);
        }

        ClickCard(Tree().ParentsContainer);
        game.SavePicture("family-tree-founder");
        Assert.Equal(founder.FirstName, Tree().NpcContainer.Widgets[0].GetComponent<TreeCard>().NameLabel.Text);
        Assert.Equal(4, Tree().ChildrenContainer.Widgets.Count);
        Assert.All(Tree().GrandParentsContainer, side => Assert.Empty(side.Widgets));

        NpcFamilyTreeScreen Tree() => Assert.IsType<NpcFamilyTreeScreen>(screens.CurrentScreen);

        void ClickCard(Myra.Graphics2D.UI.Container row)
        {
            game.Click(game.PlaceOf(row.Widgets[0]));
            game.WaitSeconds(0.4f);
        }
    });
}
