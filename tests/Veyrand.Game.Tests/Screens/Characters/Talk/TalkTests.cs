using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Tests.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Characters;

public sealed class TalkTests
{
    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static VeyrandNpc Player => Characters.GetPlayerNpc(false);

    [Fact]
    public void A_walk_leads_to_a_talk_and_whoever_knows_his_company_is_liked_for_it() => GameDriver.PlayWorld(game =>
    {
        var husband = Characters.GetNpcs()
            .First(npc => npc is { IsDead: false, IsOfAge: true } && npc.IsRuling() && Characters.GetNpcById(npc.SpouseId) is { IsDead: false });
        Player.IsPlayer = false;
        husband.BecomesPlayerNpc();
        husband.ListChildrenIds.Clear();
        husband.Gold = 100;
        var wife = Characters.GetNpcById(husband.SpouseId);
        new ActivityPlayer(game).Begin("Take a walk with someone", ActivityPlayer.Proceed);
        game.WaitSeconds(2f);
        Assert.Equal(95, husband.Gold);
        game.SavePicture("talk-1");
        var opinion = GetOpinion(wife);
        Talk(game, wife, true);
        Assert.Equal(Math.Min(100, opinion + 20), GetOpinion(wife));
        Assert.Single(Characters.GetNpcConversationMemories(husband, wife));

        game.Click("Take your leave");
        game.WaitSeconds(0.6f);
        Assert.Null(game.TryFind("Take your leave"));

        // An evening with one's wife can't go wrong by words alone.
        var events = VeyrandEventDirectorEngine.Instance.VeyrandEventMetadatas;
        var invitation = events.CopyOf(events.ListRandomEvents.Find(record => record.Id == "random-talk-headache"));
        invitation.SetParameters(new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_TARGET] = wife }, husband);
        VeyrandGameEngine.Instance.DisplayTriggerEvent(invitation, true);
        game.WaitSeconds(1f);
        game.SavePicture("talk-invitation");
        game.Click("Bring the good wine");
        game.WaitSeconds(2f);
        game.SavePicture("talk-evening");
        opinion = GetOpinion(wife);
        (wife.AttributeLearning, wife.AttributeIntrigue) = (9, 0);
        Talk(game, wife, false);
        Assert.Equal(opinion, GetOpinion(wife));
    });

    [Fact]
    public void Talking_past_somebody_costs_his_favour_even_if_the_player_slips_away() => GameDriver.PlayWorld(game =>
    {
        // Somebody who cares for nothing but war.
        var lord = Characters.GetNpcs().First(npc => npc is { IsDead: false, IsOfAge: true, IsPlayer: false });
        (lord.AttributeWar, lord.AttributeEconomy, lord.AttributeDiplomacy, lord.AttributeIntrigue, lord.AttributeLearning) = (5, 0, 0, 0, 0);
        (lord.AggressivenessFactor, lord.HasTraitTraitor) = (90, false);
        game.OpenScreen(NpcDialogScreen.GetScreenLink(), new NpcDialogArgs(lord.Id));

        // What can't be read yet can't be said.
        game.Click(game.PlaceOf(game.Get<NpcDialogScreen>().Content.Widgets[^1]));
        game.WaitSeconds(1.5f);
        Assert.Single(game.Get<NpcDialogScreen>().Content.Widgets, row => row.GetComponent<NpcConversationCell>() != null);
        var opinion = GetOpinion(lord);
        Talk(game, lord, false);
        game.SavePicture("talk-cold");
        game.Get<NpcDialogScreen>().OnBackPressed();
        game.WaitSeconds(0.6f);
        Assert.Equal(Math.Max(-100, opinion - 20), GetOpinion(lord));
    });

    private static int GetOpinion(VeyrandNpc npc) => Characters.GetRelationshipBetweenNpcs(Player, npc, true).RelationshipLevel;

    /// <summary>Says three things, those the other one likes to hear or those he doesn't.</summary>
    private static void Talk(GameDriver game, VeyrandNpc partner, bool isKind)
    {
        var texts = CatalogueShelf.Get<VeyrandConversationMetadatas>("conversations");
        for (var i = 0; i < CourtTalk.MaxPlayerMessages; i++)
        {
            var offer = game.Get<NpcDialogScreen>().Content.Widgets.Select(widget => widget.GetComponent<DialogChoiceCell>()).Where(cell => cell != null);
            game.Click(
                game.PlaceOf(
                    offer.First(
                        cell => CourtTalk.IsFondOf(
                            partner, texts.ListTopics.Find(topic => topic.Line.Text == cell.ChoiceLabel.Text).Subject) == isKind).Widget));
            game.WaitSeconds(1.8f);
            game.SavePicture($"talk-{(isKind ? "kind" : "cold")}-{i + 2}");
        }
    }
}
