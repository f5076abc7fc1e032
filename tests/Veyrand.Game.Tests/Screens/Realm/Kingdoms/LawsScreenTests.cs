using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Realm;

public sealed class LawsScreenTests
{
    [Fact]
    public void A_king_proposes_only_what_his_scholars_understand_and_only_when_it_is_time() => GameDriver.PlayWorld(game =>
    {
        var world = VeyrandGameEngine.Instance.World;
        var kingdom = world.GetKingdomById(VeyrandCharacterEngine.Instance.GetPlayerNpc(false).CurrentKingdomId);
        game.OpenScreen(LawsScreen.GetScreenLink());
        var laws = game.Get<LawsScreen>();
        var otherDuels = (int)kingdom.KingdomLawDuels == 0 ? 1 : 0;

        kingdom.DayOfLastLawChange = world.CurrenDayIndex;
        laws.OnLawDuelsClick(otherDuels);
        Assert.False(kingdom.IsProposingNewLaw());

        kingdom.DayOfLastLawChange = -1;
        laws.OnTaxClick(4);
        laws.OnLawDuelsClick((int)kingdom.KingdomLawDuels);
        Assert.False(kingdom.IsProposingNewLaw());

        laws.OnLawDuelsClick(otherDuels);
        game.WaitSeconds(0.3f);
        Assert.Equal((VeyrandKingdom.LawDuels)otherDuels, kingdom.ProposedLawDuels);
        game.Find("LawInProgressCard");
    });
}
