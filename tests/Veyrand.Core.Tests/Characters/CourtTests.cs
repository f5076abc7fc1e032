using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Characters;

public sealed class CourtTests
{
    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    [Theory]
    [InlineData(true, "has died")]
    [InlineData(false, "has married Duke ")]
    public void The_player_is_told_once_when_the_courted_one_is_lost(bool dies, string news)
    {
        using var game = TestGame.Start();
        var beloved = GiveSingleLife(game).First();
        var name = beloved.GetDisplayName();
        Court(game.Player, beloved, 10);
        if (dies)
        {
            beloved.CauseDeath(VeyrandNpc.HealthDecreaseCause.Generic);
        }
        else
        {
            var other = Characters.GetNpcsOfAgeInKingdom(game.Kingdom.Id).First(npc => !npc.IsFemale() && !npc.IsPlayer);
            (beloved.SpouseId, other.SpouseId) = (other.Id, beloved.Id);
        }

        game.RunDays(61);

        var told = Assert.Single(game.Platform.Ui.Toasts, toast => toast.EndsWith("Your courtship is over.", StringComparison.Ordinal));
        Assert.Contains($"{name} {news}", told, StringComparison.Ordinal);
    }

    [Fact]
    public void Whoever_is_hired_for_the_court_is_grown_up_able_and_paid()
    {
        using var game = TestGame.Start();
        foreach (var (post, youngest, oldest, isMan) in new[] { (CourtPost.Lady, 20, 30, false), (CourtPost.General, 30, 45, true) })
        {
            game.Player.Gold = 50 * 20;
            var hired = Enumerable.Range(0, 20).Select(_ => Characters.HireCourtier(game.Player, post)).ToList();

            Assert.Null(Characters.HireCourtier(game.Player, post));
            Assert.Equal(0, game.Player.Gold);
            Assert.All(hired, npc => Assert.InRange(npc.Age, youngest, oldest));
            Assert.All(hired, npc => Assert.Equal((!isMan, game.Player.Id, game.Kingdom.Id), (npc.IsFemale(), npc.RulerId, npc.CurrentKingdomId)));
            Assert.All(hired, npc => Assert.True(SmallRealm.GetOpinion(game.Player, npc) > 0 && (!isMan || npc.AttributeWar >= 3)));
        }
    }

    [Fact]
    public void A_courtship_ends_at_the_altar_when_love_is_great_enough_and_at_the_door_when_it_is_gone()
    {
        using var game = TestGame.Start();
        var player = game.Player;
        var candidates = GiveSingleLife(game).Take(2).ToList();
        var relationship = Court(player, candidates[0], -1);
        VeyrandLoveEngine.Instance.OnDayPassed(game.World, 30, player);
        Assert.Equal((VeyrandNpcRelationship.RelationshipType.Generic, null), (relationship.Type, player.SpouseId));

        Court(player, candidates[1], 89);
        VeyrandLoveEngine.Instance.OnDayPassed(game.World, 60, player);
        Assert.Null(player.SpouseId);
        Court(player, candidates[1], 90);
        VeyrandLoveEngine.Instance.OnDayPassed(game.World, 90, player);

        Assert.Equal((candidates[1].Id, player.Id), (player.SpouseId, candidates[1].SpouseId));
        Assert.Null(Characters.GetCourtingRelationship(player));
        Assert.Equal("", game.Failures);
    }

    [Fact]
    public void Whoever_is_married_courts_nobody_any_longer()
    {
        using var game = TestGame.Start();
        var candidates = GiveSingleLife(game).Take(2).ToList();
        var relationship = Court(game.Player, candidates[0], 95);
        (game.Player.SpouseId, candidates[1].SpouseId) = (candidates[1].Id, game.Player.Id);

        VeyrandLoveEngine.Instance.OnDayPassed(game.World, 30, game.Player);

        Assert.Equal((VeyrandNpcRelationship.RelationshipType.Generic, candidates[1].Id), (relationship.Type, game.Player.SpouseId));
    }

    [Fact]
    public void A_love_and_a_courtship_that_are_over_stay_over_in_a_loaded_game()
    {
        using var game = TestGame.Start();
        var beloved = GiveSingleLife(game).First();
        Court(game.Player, beloved, 60);
        VeyrandLoveEngine.Instance.NpcPotentiallyFallsInLove(game.Player, beloved, 100);
        Reload();
        Assert.Equal(beloved.Id, VeyrandLoveEngine.Instance.GetMistressNpc(game.Player)?.Id);
        Assert.Equal(beloved.Id, Characters.GetCourtingRelationship(game.Player)?.GetOtherNpcId(game.Player));

        Characters.OrganizeMarriage(game.Player, Characters.GetNpcById(beloved.Id), null, null);
        Reload();

        Assert.Equal(beloved.Id, game.Player.SpouseId);
        Assert.Null(VeyrandLoveEngine.Instance.GetMistressNpc(game.Player));
        Assert.Null(Characters.GetCourtingRelationship(game.Player));

        void Reload()
        {
            game.Driver.SaveGame(false);
            game.Leave();
            game.Load();
        }
    }

    [Fact]
    public async Task A_second_courtship_asks_first_and_costs_the_first_one_its_friendship()
    {
        using var game = TestGame.Start();
        game.Driver.GetSaveSettings().IsUsingCourtshipV2 = true;
        var player = game.Player;
        var candidates = GiveSingleLife(game).Take(2).ToList();
        var first = Court(player, candidates[0], 60);
        Characters.GetRelationshipBetweenNpcs(player, candidates[1], true).RelationshipLevel = 0;

        Assert.False(await VeyrandLoveEngine.Instance.ValidateMatchmakingMarriage((_, _) => Task.FromResult(false), player, player, candidates[1], null));
        Assert.Equal(first, Characters.GetCourtingRelationship(player));

        Assert.True(await VeyrandLoveEngine.Instance.ValidateMatchmakingMarriage((_, _) => Task.FromResult(true), player, player, candidates[1], null));
        Assert.Equal(10, first.RelationshipLevel);
        Assert.Equal(candidates[1].Id, Characters.GetCourtingRelationship(player).GetOtherNpcId(player));
    }

    [Fact]
    public void A_lone_murderer_without_cunning_never_succeeds_on_the_hardest_level_and_often_on_the_easiest()
    {
        using var game = TestGame.Start();
        var victim = Characters.GetListDukesInKingdom(game.Kingdom.Id, false)[0];
        (game.Player.AttributeIntrigue, victim.AttributeIntrigue) = (3, 3);

        Assert.Equal(0, CountMurders(SaveSettings.SaveDifficulty.Insane));
        Assert.InRange(CountMurders(SaveSettings.SaveDifficulty.RelaxMode), 10, 60);

        int CountMurders(SaveSettings.SaveDifficulty difficulty)
        {
            game.Driver.GetSaveSettings().Difficulty = difficulty;
            var murders = 0;
            for (var i = 0; i < 200; i++)
            {
                victim.IsDying = false;
                var plot = new VeyrandPlot
                {
                    Type = VeyrandPlot.PlotType.Assassinate,
                    InitiatorNpcId = game.Player.Id,
                    TargetNpcId = victim.Id,
                    listInvolvedNpcIds = [game.Player.Id],
                };
                VeyrandPlotEngine.Instance.ExecuteAssassinationPlot(1, plot, game.Player, victim, game.World);
                murders += victim.IsDying ? 1 : 0;
            }

            return murders;
        }
    }

    [Fact]
    public void An_order_raises_its_member_by_one_rank_at_a_time_up_to_the_last()
    {
        using var game = TestGame.Start();
        var orders = VeyrandOrdersEngine.Instance;
        var order = orders.OrderMetadatas.ListOrders.First(order => !order.IsReligiousOrder && !order.IsMagicOrder);
        orders.NpcJoinsOrder(game.Player, order);
        var ranks = new List<int>();
        for (var i = 0; i < order.RankXps.Length + 1; i++)
        {
            orders.AddPlayerXp(order, game.Player, order.RankXps[^1]);
            ranks.Add(orders.GetOrderData(order.Id, false).PlayerCurrentLevel);
        }

        Assert.Equal(Enumerable.Range(1, order.RankXps.Length - 1).Concat([order.RankXps.Length - 1, order.RankXps.Length - 1]), ranks);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Prisoners_forgive_a_short_stay_but_not_a_year_also_when_a_letter_frees_them(bool isByLetter)
    {
        using var game = TestGame.Start();
        var prison = VeyrandPrisonEngine.Instance;
        var prisoners = Characters.GetNpcsOfAgeInKingdom(game.Kingdom.Id).FindAll(npc => !npc.IsPlayer).Take(2).ToList();
        prisoners.ForEach(npc => prison.ImprisonNpc(npc, game.Player));
        Assert.All(prisoners, npc => Assert.True(prison.IsNpcImprisoned(npc, true)));

        game.World.CurrenDayIndex += 364;
        Free(prisoners[0]);
        game.World.CurrenDayIndex += 1;
        Free(prisoners[1]);

        Assert.Equal(
            [true, false], prisoners.Select(npc => Characters.GetRelationshipBetweenNpcs(npc, game.Player, false).AreTagsAllowingImproveRelationship()));
        Assert.DoesNotContain(prisoners, npc => prison.IsNpcImprisoned(npc, true) || prison.IsNpcImprisoned(npc.Id, false));

        void Free(VeyrandNpc npc)
        {
            if (isByLetter)
            {
                var freedom = new VeyrandTriggerEvent.ChoiceReward { Type = VeyrandTriggerEvent.ChoiceReward.RewardType.FREE_TARGET_PRISON };
                VeyrandEventDirectorEngine.Instance.ApplyEventReward(null, null, freedom, game.Player, npc, null);
            }
            else
            {
                prison.ReleaseNpcFromPrison(game.Player, npc);
            }
        }
    }

    private static VeyrandNpcRelationship Court(VeyrandNpc player, VeyrandNpc beloved, int level)
    {
        var relationship = Characters.GetRelationshipBetweenNpcs(player, beloved, true);
        relationship.RelationshipLevel = level;
        relationship.StartCourtship();
        return relationship;
    }

    /// <summary>Makes the player a bachelor; answers grown women of his kingdom who are free.</summary>
    private static IEnumerable<VeyrandNpc> GiveSingleLife(TestGame game)
    {
        var spouse = Characters.GetNpcById(game.Player.SpouseId);
        spouse?.ClearMarriage();
        game.Player.ClearMarriage();
        return Characters.GetNpcsOfAgeInKingdom(game.Kingdom.Id)
            .Where(npc => npc.IsFemale() && npc.Id != spouse?.Id && !npc.IsRelatedWithNpc(game.Player, false, true))
            .Select(npc =>
            {
                Characters.GetNpcById(npc.SpouseId)?.ClearMarriage();
                npc.ClearMarriage();
                return npc;
            });
    }
}
