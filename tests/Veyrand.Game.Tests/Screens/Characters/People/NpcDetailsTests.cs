using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Characters;

public sealed class NpcDetailsTests
{
    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static VeyrandNpc Player => Characters.GetPlayerNpc(false);

    [Fact]
    public void A_gift_costs_what_it_says_and_can_not_be_repeated_at_once() => GameDriver.PlayWorld(game =>
    {
        var lord = FindLord();
        var cost = lord.GetImproveOpinionCost(VeyrandGameEngine.Instance.World.GetKingdomById(lord.CurrentKingdomId));
        var gold = Player.Gold;
        var opinion = Characters.GetRelationshipBetweenNpcs(Player, lord, true).RelationshipLevel;
        game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(lord.Id));

        game.Click("Improve opinion");
        game.WaitSeconds(0.4f);
        game.Press(Keys.Escape);
        Assert.Equal(gold, Player.Gold);

        game.WaitSeconds(0.4f);
        game.Click("Improve opinion");
        game.WaitSeconds(0.4f);
        game.Click("Proceed");
        game.WaitSeconds(0.4f);
        Assert.Equal(gold - cost, Player.Gold);
        Assert.True(Characters.GetRelationshipBetweenNpcs(Player, lord, true).RelationshipLevel > opinion);

        // During the first lessons the sheet closes by itself once this one is done.
        if (game.TryFind("LordName") != null)
        {
            game.Click("Improve opinion");
            game.WaitSeconds(0.4f);
            Assert.Null(game.TryFind("Proceed"));
        }
    });

    [Fact]
    public void The_list_of_claims_names_who_has_the_land_now_and_loses_none() => GameDriver.PlayWorld(game =>
    {
        var world = VeyrandGameEngine.Instance.World;
        var giver = Characters.GetNpcs().First(npc =>
            npc.CurrentKingdomId != Player.CurrentKingdomId && npc.GetHighestRulingJobOutsideOfKing()?.Type == VeyrandNpcJob.JobType.Duke);
        var duchy = giver.GetHighestRulingJobOutsideOfKing();
        var receiver = Characters.GetNpcs().First(npc => npc != giver && npc.CurrentKingdomId == giver.CurrentKingdomId && npc.CheckForCompleteCanRule());
        Player.AddCasusBelli(giver, duchy, 0, VeyrandWar.WarType.Conquest);
        Characters.SwapJobBetweenNpcs(giver, receiver, world.GetProvinceById(duchy.ProvinceId), duchy, isGift: true);

        game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(Player.Id));
        game.Click("My claims");
        game.WaitSeconds(0.4f);

        game.Find(receiver.FirstName);
        game.Find("the claim is ready");
        Assert.Equal(receiver.Id, Assert.Single(Player.ListCasusBelli).NpcTargetId);
    });

    [Fact]
    public void A_typed_name_is_kept_without_what_labels_would_read_as_markup() => GameDriver.PlayWorld(game =>
    {
        game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(Player.Id));
        game.Click("Rename");
        game.WaitSeconds(0.4f);
        game.Type(" <b>Élodie{0} ");
        game.Press(Keys.Enter);
        game.WaitSeconds(0.4f);
        Assert.Equal("bÉlodie0", Player.FirstName);
        Assert.EndsWith("bÉlodie0", RichText.ToPlain(game.Find<RichLabel>("LordName").Text), StringComparison.Ordinal);
        Assert.True(VeyrandGameEngine.Instance.IsGamePaused);
    });

    [Fact]
    public void A_search_keeps_its_matches_while_days_pass_and_leads_to_the_person() => GameDriver.PlayWorld(game =>
    {
        var wanted = Characters.GetNpcs().Last(npc => !npc.IsDead);
        game.OpenScreen(
            NpcPickerScreen.GetScreenLink(), new NpcPickerArgs("Everybody", [.. Characters.GetNpcs()], NpcPickerScreen.NpcPickerConfig.Age, false, -1));
        game.Click("SearchTextField");
        game.Type(wanted.FirstName.ToUpperInvariant());
        game.WaitSeconds(0.3f);
        game.Get<NpcPickerScreen>().OnGameloopUpdate();
        game.WaitFrames(2);
        var cells = game.Find<ListView>("Content").ShownCells.Cast<NpcPickerCell>().ToList();
        Assert.NotEmpty(cells);
        Assert.All(cells, cell => Assert.Contains(wanted.FirstName, cell.NpcNameLabel.Text, StringComparison.OrdinalIgnoreCase));

        game.Click(game.PlaceOf(cells[0].Widget));
        game.WaitSeconds(0.5f);
        Assert.Contains(wanted.FirstName, game.Find<RichLabel>("LordName").Text, StringComparison.OrdinalIgnoreCase);
    });

    [Fact]
    public void Nothing_is_begun_with_a_child_a_prisoner_or_somebody_who_dies_over_the_question() => GameDriver.PlayWorld(game =>
    {
        game.AllowsRefusals = true;
        var lord = FindLord();
        var gold = Player.Gold;
        var child = Characters.GetNpcsInKingdom(Player.CurrentKingdomId).Find(npc => !npc.IsOfAge);
        Player.SpouseId = child.Id;
        child.SpouseId = Player.Id;
        game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(child.Id));
        Assert.Null(game.TryFind("Spend an evening together"));

        foreach (var fate in new Action[] { () => lord.IsDead = true, () => VeyrandPrisonEngine.Instance.ImprisonNpc(lord, Player) })
        {
            lord.IsDead = false;
            game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(lord.Id));
            if (game.TryFind("Honour with a dinner") == null)
            {
                game.Click("More");
                game.WaitSeconds(0.4f);
            }

            game.Click("Honour with a dinner");
            game.WaitSeconds(0.4f);
            fate();
            game.Click("Proceed");
            game.WaitSeconds(0.4f);
            Assert.Equal(gold, Player.Gold);
        }

        // A cell is no hindrance to a prayer.
        Player.ConvertToReligion(lord.CurrentReligionId = VeyrandGameEngine.Instance.VeyrandReligionMetadatas.ListReligions[0].Id);
        game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(lord.Id));
        game.Click("Pray together");
        game.WaitSeconds(0.4f);
        game.Click("Proceed");
        game.WaitSeconds(0.4f);
        Assert.Contains(VeyrandGameEngine.Instance.ListTriggerEvents, pending => pending.Trigger == VeyrandTriggerEvent.TriggerEvent.PrayTogether);
    });

    // The one who likes the player least: nobody can be made to like him more than wholly.
    private static VeyrandNpc FindLord() => Characters.GetNpcs()
        .Where(
            npc => !npc.IsDead && !npc.IsPlayer && npc.CurrentKingdomId == Player.CurrentKingdomId &&
                npc.GetHighestRulingJob()?.Type == VeyrandNpcJob.JobType.Duke)
        .MinBy(npc => Characters.GetRelationshipBetweenNpcs(Player, npc, true).RelationshipLevel);
}
