using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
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
        game.WaitSeconds(0.5f);
        Assert.False(kingdom.IsProposingNewLaw());
        game.SavePicture("laws-question");
        game.Click("ConfirmButton");
        game.WaitSeconds(0.3f);
        Assert.Equal((VeyrandKingdom.LawDuels)otherDuels, kingdom.ProposedLawDuels);
        game.Find("LawInProgressCard");
    });
    /// <summary>Whoever adds a law to the table finds it on the screen.</summary>
    [Fact]
    public void A_law_needs_nothing_but_its_entry_to_be_proposed_by_a_click() => GameDriver.PlayWorld(game =>
    {
        var beards = new KingdomLaw("beards") { NameKey = "laws_title", OptionsKey = "laws_inheritance_hints", Icon = "crown" };
        KingdomLaw.Table.Insert(0, beards);
        try
        {
            var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(VeyrandCharacterEngine.Instance.GetPlayerNpc(false).CurrentKingdomId);
            game.OpenScreen(LawsScreen.GetScreenLink());
            game.SavePicture("laws");
            game.Click(TranslationService.Instance.GetStringArray(beards.OptionsKey)[1]);
            game.WaitSeconds(0.5f);
            game.Click("ConfirmButton");
            game.WaitSeconds(0.3f);
            game.SavePicture("laws-proposed");
            Assert.Equal(1, beards.GetProposal(kingdom));
        }
        finally
        {
            KingdomLaw.Table.Remove(beards);
        }
    });
}
