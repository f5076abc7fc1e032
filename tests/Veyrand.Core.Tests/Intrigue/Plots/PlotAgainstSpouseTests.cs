/*
 * Makes a married character plot against the spouse and checks that the victim is not drawn into
 * the plot as a helper. It runs in a full game, not a small realm, so the couple has to be
 * searched for.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Intrigue;

public sealed class PlotAgainstSpouseTests
{
    [Fact]
    public void The_victim_is_not_asked_to_join()
    {
        using var game = TestGame.Start();
        var characters = VeyrandCharacterEngine.Instance;
        // The pattern also fails on null, so the unmarried are passed over along with couples that
        // include the player.
        var plotter = characters.GetNpcs().First(npc => !npc.IsPlayer && characters.GetNpcById(npc.SpouseId) is { IsPlayer: false });
        var spouse = characters.GetNpcById(plotter.SpouseId);

        // Who does not hate the victim may give the plot up at once.
        characters.ChangeRelationshipBetweenNpcs(plotter, spouse, true, -200, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        var plot = VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(game.World, plotter, spouse, VeyrandPlot.PlotType.Assassinate, false, false);

        Assert.Equal(spouse.Id, plot.TargetNpcId);
        Assert.False(plot.InvolvesNpc(spouse));
    }
}
