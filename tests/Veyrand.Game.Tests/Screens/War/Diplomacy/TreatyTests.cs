using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using ClauseType = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause.ClauseType;

namespace Veyrand.Game.Tests.Screens.War;

public sealed class TreatyTests
{
    [Fact]
    public void A_treaty_counts_once_the_wax_is_cold() => GameDriver.PlayWorld(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var other = VeyrandGameEngine.Instance.World.ListKingdoms.First(kingdom => kingdom.Name == "Soissons");
        var gold = player.Gold;

        DrawUp();
        game.WaitSeconds(1);
        game.Get<DiplomacyCreateTreatyScreen>().OnBackPressed();
        game.WaitSeconds(4);
        Assert.Empty(VeyrandDiplomazuRevoru.Instance.GetListTreatiesForKingdoms(player.CurrentKingdomId, other.Id));
        Assert.Equal(gold, player.Gold);

        // Signed, taken back and signed again: the first wait must not seal the second deal.
        DrawUp();
        game.WaitSeconds(2);
        game.Get<DiplomacyCreateTreatyScreen>().OnCancelDealClick();
        game.Click("ValidateTreatyButton");
        game.WaitSeconds(2);
        Assert.Equal(gold, player.Gold);
        game.Click("PlayerNameLabel");
        game.WaitSeconds(1.5f);
        game.Get<NpcDetailsScreen>();
        var treaty = Assert.Single(VeyrandDiplomazuRevoru.Instance.GetListTreatiesForKingdoms(player.CurrentKingdomId, other.Id));
        Assert.Equal(gold - 600, player.Gold);

        game.OpenScreen(DiplomaticStatusScreen.GetScreenLink());
        game.Click(game.PlaceOf(game.Get<KingdomBlazonCell>().CellButton));
        game.WaitSeconds(0.4f);
        game.Find(treaty.Name);

        void DrawUp()
        {
            game.OpenScreen(DiplomacyCreateTreatyScreen.GetScreenLink(), DiplomacyCreateTreatyScreen.GenerateArgs(other));
            game.Get<DiplomacyCreateTreatyScreen>().OnAddPlayerClauseClick();
            game.WaitSeconds(0.5f);
            game.Click("pays gold at once");
            game.WaitSeconds(0.5f);
            game.Click("NumberField");
            game.Type("600");
            game.Click("Proceed");
            game.WaitSeconds(0.5f);
            game.Click("ValidateTreatyButton");
        }
    });

    [Fact]
    public void What_a_king_cannot_pay_is_known_before_anybody_signs() => GameDriver.PlayWorld(game =>
    {
        var other = VeyrandGameEngine.Instance.World.ListKingdoms.First(kingdom => kingdom.Name == "Soissons");
        VeyrandCharacterEngine.Instance.GetKingdomKing(other.Id).Gold = 4;
        game.OpenScreen(DiplomacyCreateTreatyScreen.GetScreenLink(), DiplomacyCreateTreatyScreen.GenerateArgs(other));
        game.Get<DiplomacyCreateTreatyScreen>().OnAddOtherClauseClick();
        game.WaitSeconds(0.5f);
        game.Click("pays gold at once");
        game.WaitSeconds(0.5f);
        game.Click("NumberField");
        game.Type("517");
        game.Click("Proceed");
        game.WaitSeconds(0.7f);

        game.SavePicture("treaty-poor");
        Assert.Contains("only 516 gold", game.Get<DiplomacyCreateTreatyScreen>().FeedbackFlavorLabel.Text);

        game.ClickThrough("RemoveButton");
        Assert.False(game.Get<DiplomacyCreateTreatyScreen>().FeedbackCard.Visible);
        Assert.Null(game.TryFind("RemoveButton"));
    });

    [Fact]
    public void A_king_who_still_pays_for_one_treaty_signs_no_other_that_costs_him_gold() => GameDriver.PlayWorld(game =>
    {
        var diplomacy = VeyrandDiplomazuRevoru.Instance;
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var home = VeyrandGameEngine.Instance.World.GetKingdomById(player.CurrentKingdomId);
        var other = VeyrandGameEngine.Instance.World.ListKingdoms.First(kingdom => kingdom.Name == "Soissons");
        player.Gold = 2000;
        diplomacy.CreateTreatyBetweenKingdoms(
            home,
            other,
            [new(ClauseType.TradeAgreement, home.Id), new(ClauseType.DefensivePact, home.Id), new(ClauseType.LumpSumGoldAtEndOfTreaty, other.Id, 300)],
            3);

        game.OpenScreen(KingdomDetailsScreen.GetScreenLink(), new KingdomDetailsArgs(other.Id));
        game.ClickThrough("TradeAgreementButton");
        game.SavePicture("treaty-end");
        game.ClickThrough("Proceed");
        var debt = Assert.Single(diplomacy.GetListTreatiesForKingdoms(home.Id, other.Id));
        Assert.Equal(ClauseType.LumpSumGoldAtEndOfTreaty, Assert.Single(debt.ListClauses).Type);

        game.OpenScreen(DiplomacyCreateTreatyScreen.GetScreenLink(), DiplomacyCreateTreatyScreen.GenerateArgs(other));
        var screen = game.Get<DiplomacyCreateTreatyScreen>();
        Promise(screen.OnAddPlayerClauseClick, 1500);
        Promise(screen.OnAddOtherClauseClick, 5);
        game.SavePicture("treaty-purse");
        Assert.Contains("already agreed to pay you", screen.FeedbackFlavorLabel.Text);
        game.Click("ValidateTreatyButton");
        game.WaitSeconds(4);
        Assert.Single(diplomacy.GetListTreatiesForKingdoms(home.Id, other.Id));

        void Promise(Action add, int gold)
        {
            add();
            game.WaitSeconds(0.5f);
            game.Click("pays gold at once");
            game.WaitSeconds(0.5f);
            game.Click("NumberField");
            game.Type($"{gold}");
            game.Click("Proceed");
            game.WaitSeconds(0.7f);
        }
    });

    [Fact]
    public void Whoever_helps_to_attack_reads_whom_he_fights() => GameDriver.PlayWorld(game =>
    {
        var characters = VeyrandCharacterEngine.Instance;
        var kings = VeyrandGameEngine.Instance.World.GetListCurrentKingdoms().Take(3).Select(kingdom => characters.GetKingdomKing(kingdom.Id)).ToList();
        var war = VeyrandZizedEngine.Instance.StartWarBetweenNpcs(kings[0], kings[1], kings[1].GetHighestJob(), null, null, VeyrandWar.WarType.Conquest);
        war.AddParticipantToWarAfterStart(kings[2], isOffense: true);
        foreach (var (reader, enemy) in new[] { (0, 1), (1, 0), (2, 1) })
        {
            game.OpenScreen(DiplomaticStatusScreen.GetScreenLink(), new KingdomDetailsArgs(kings[reader].CurrentKingdomId));
            game.Click(game.PlaceOf(game.Get<KingdomBlazonCell>().CellButton));
            game.WaitSeconds(0.5f);
            var name = VeyrandGameEngine.Instance.World.GetKingdomById(kings[enemy].CurrentKingdomId).Name;
            Assert.Equal(name, game.Get<KingdomDetailsScreen>().KingdomNameLabel.Text);
        }
    });

    [Fact]
    public void Nobody_has_to_guess_the_sum_that_makes_them_sign() => GameDriver.PlayWorld(game =>
    {
        VeyrandCharacterEngine.Instance.GetPlayerNpc(false).Gold = 2000;
        var other = VeyrandGameEngine.Instance.World.ListKingdoms.First(kingdom => kingdom.Name == "Soissons");
        game.OpenScreen(DiplomacyCreateTreatyScreen.GetScreenLink(), DiplomacyCreateTreatyScreen.GenerateArgs(other));
        var screen = game.Get<DiplomacyCreateTreatyScreen>();
        game.SavePicture("treaty-empty");
        screen.OnAddPlayerClauseClick();
        game.WaitSeconds(0.5f);
        game.SavePicture("treaty-promises");
        game.Click("pays gold at once");
        game.WaitSeconds(0.5f);
        var least = int.Parse(string.Concat(game.Get<NumberPickerDialog>().HintLabel.Text.Where(char.IsAsciiDigit)), CultureInfo.InvariantCulture);
        game.SavePicture("treaty-gold");
        Propose(least - 1);
        Assert.False(screen.ValidateTreatyButton.Visible);

        game.ClickThrough("CellButton");
        Propose(least);
        Assert.True(screen.ValidateTreatyButton.Visible);
        game.SavePicture("treaty-ready");

        void Propose(int gold)
        {
            game.Type($"{gold}");
            game.Click("Proceed");
            game.WaitSeconds(0.7f);
        }
    });

    [Fact]
    public void An_ambassador_must_arrive_before_anything_is_drawn_up() => GameDriver.PlayWorld(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var world = VeyrandGameEngine.Instance.World;
        var other = world.ListKingdoms.First(kingdom => kingdom.Name == "Soissons");
        world.GetKingdomById(player.CurrentKingdomId).GetTechnologies().listUnlockedTechnologies
            .Add(VeyrandTechEngine.Instance.GetTechnologyBySubtype(VeyrandTechnology.TechnologySubtype.DiplomacyAmbassador).Id);
        player.GetAdvisorsCouncil().DiplomacyAdvisorId = VeyrandCharacterEngine.Instance.GetListDirectSubjectsForWar(player).Find(lord => lord.IsOfAge).Id;
        game.OpenScreen(KingdomDetailsScreen.GetScreenLink(), new KingdomDetailsArgs(other.Id));

        game.ClickThrough("AmbassadorTreatyButton", "Proceed", "AmbassadorTreatyButton");
        Assert.True(VeyrandDiplomazuRevoru.Instance.IsAmbassadorTravellingToKingdom(other));
        Assert.Null(game.TryFind("Proceed") ?? game.TryFind("ValidateTreatyButton"));

        VeyrandDiplomazuRevoru.Instance.GetDiplomacyData().AmbassadorTravelRemainingDays = 0;
        game.ClickThrough("AmbassadorTreatyButton");
        game.Get<DiplomacyCreateTreatyScreen>();
    });
}
