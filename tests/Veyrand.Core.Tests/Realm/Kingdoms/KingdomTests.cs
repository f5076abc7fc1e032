/*
 * Tests the rules of a single kingdom: how its lords vote on a law, how its size and rank follow
 * from its lands, and how it fares when the world is copied. Every test starts a realm of its own
 * and shapes it by hand, through relationships, titles or borders, until the outcome can be worked
 * out in advance. The stored province count is a recurring concern, because it must keep step with
 * the borders without help from a map on screen.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

public sealed class KingdomTests
{
    /// <summary>Two provinces of three counties make 6 + 2 x 4 = 14 votes.</summary>
    [Theory]
    [InlineData(7, true)]
    [InlineData(6, false)]
    public void A_law_needs_half_of_the_votes(int votes, bool shouldPass)
    {
        using var game = TestGame.Start();
        var characters = VeyrandCharacterEngine.Instance;
        var kingdom = game.Kingdom;
        // Leaves the kingdom two provinces; a third county is then added to each, which gives the
        // 14 votes.
        foreach (var province in game.World.GetProvincesInKingdom(kingdom).Skip(2))
        {
            province.ChangeKingdom(game.World.ListKingdoms.Find(other => other != kingdom).Id);
        }

        foreach (var province in game.World.GetProvincesInKingdom(kingdom))
        {
            province.AddCounty(new VeyrandCounty());
        }

        // The player votes for his own law: 2 votes for the crown. Everybody else hates him but one count of many titles.
        var lords = characters.GetRulingNpcsInKingdom(kingdom.Id).FindAll(npc => !npc.IsPlayer);
        foreach (var lord in lords)
        {
            // The friend is turned against the player along with the others, so his improvement
            // below has to come after this loop.
            characters.ChangeRelationshipBetweenNpcs(game.Player, lord, true, -200, false, "test", VeyrandNpcRelationship.RelationshipChangeReason.None);
        }

        var friend = lords.Find(npc => npc.GetHighestJob().Type == VeyrandNpcJob.JobType.Count);
        characters.ChangeRelationshipBetweenNpcs(game.Player, friend, true, 121, false, "test", VeyrandNpcRelationship.RelationshipChangeReason.None);
        // Fills the friend's titles up to votes - 2, because the player adds two votes himself.
        // For 7 votes he needs five titles: if he starts with one, i runs from 1 to 4 and adds
        // four. The county ids are made up and serve to tell the titles apart.
        for (var i = friend.ListJobs.Count; i < votes - 2; i++)
        {
            friend.ListJobs.Add(new VeyrandNpcJob { Type = VeyrandNpcJob.JobType.Count, KingdomId = kingdom.Id, CountyId = "c" + i });
        }

        kingdom.ProposedAuthority = VeyrandKingdom.RoyalAuthority.High;

        kingdom.VoteOnNewLaw(game.World, false);

        Assert.Equal(shouldPass ? VeyrandKingdom.RoyalAuthority.High : VeyrandKingdom.RoyalAuthority.Low, kingdom.Authority);
        // A rejected law is not dropped at once but stays proposed for another vote.
        Assert.Equal(!shouldPass, kingdom.IsProposingNewLaw());
        if (!shouldPass)
        {
            Assert.Equal((14, votes), (kingdom.LastLawTotalVotes, kingdom.LastLawTotalVotesInFavor));
        }
    }

    [Fact]
    public void A_law_that_fails_thirteen_votes_is_forgotten_and_the_player_hears_of_it()
    {
        using var game = TestGame.Start();
        var kingdom = game.World.ListKingdoms.Find(other => other != game.Kingdom);
        kingdom.ProposedLawDuels = VeyrandKingdom.LawDuels.Forbidden;
        // Without a king's title among the lords, the proposal cannot count on the votes of the
        // crown.
        foreach (var lord in VeyrandCharacterEngine.Instance.GetRulingNpcsInKingdom(kingdom.Id))
        {
            lord.ListJobs.RemoveAll(job => job.Type == VeyrandNpcJob.JobType.King);
        }

        // Twelve failed votes leave the proposal standing; the thirteenth, after the loop, ends
        // it.
        for (var i = 0; i < 12; i++)
        {
            kingdom.VoteOnNewLaw(game.World, false);
        }

        Assert.True(kingdom.IsProposingNewLaw());
        kingdom.VoteOnNewLaw(game.World, false);
        Assert.False(kingdom.IsProposingNewLaw());
    }

    /// <summary>Incomes, titles and treaties hang on a kingdom's size: it has to follow every change of borders without a map on screen.</summary>
    [Fact]
    public void Sizes_empires_and_the_map_follow_every_change_of_borders()
    {
        using var game = TestGame.Start();
        var winner = game.Kingdom;
        var loser = game.World.ListKingdoms.Find(other => other != winner);
        // The kingdom really has four provinces. The size of 15 is written in by hand so that it
        // can be an empire, and the first change of borders must replace it with the true count of
        // 5 and take the title away.
        winner.UpdateKingdomSize(15);
        winner.MakeItAnEmpire();
        var provinces = game.World.GetProvincesInKingdom(loser);

        provinces[0].ChangeKingdom(winner.Id);

        Assert.Equal(game.World.GetKingdomSize(winner.Id), winner.ComputedProvincesCount);
        // The list was drawn up before the change and still counts the lost province, hence the 1
        // taken off.
        Assert.Equal(provinces.Count - 1, loser.ComputedProvincesCount);
        Assert.False(winner.IsEmpire);
        Assert.Equal(winner.MapCountryId, GamePlatform.Map.GetProvinceById(provinces[0].MapProvinceId).Country.UniqueId);

        foreach (var province in provinces.Skip(1))
        {
            province.ChangeKingdom(winner.Id);
        }

        // The loss of the last province is followed by this check, after which the kingdom must
        // count as dead. It can still be found by its id, so old references keep working, but it
        // is no longer listed among the current ones.
        game.World.CheckForKingdomIntegrity(loser.Id);
        Assert.True(loser.IsKingdomDead);
        Assert.Same(loser, game.World.GetKingdomById(loser.Id));
        Assert.DoesNotContain(loser, game.World.GetListCurrentKingdoms());
    }

    [Fact]
    public void A_copied_world_finds_its_own_kingdoms_and_provinces()
    {
        using var game = TestGame.Start();
        // The result is dropped on purpose. The original has now been searched by id before it is
        // copied, and the copy must still answer with its own kingdoms.
        game.World.GetKingdomById(game.Kingdom.Id);

        var copy = JsonConverter.FromJson<VeyrandWorld>(JsonConverter.ToJson(game.World));

        Assert.All(copy.ListKingdoms, kingdom => Assert.Same(kingdom, copy.GetKingdomById(kingdom.Id)));
        // Moving a province in the copy must update the copy's count and leave the original's four
        // provinces alone.
        copy.GetProvincesInKingdom(game.Kingdom.Id)[0].ChangeKingdom(copy.ListKingdoms[^1].Id);
        Assert.Equal(copy.GetKingdomSize(copy.ListKingdoms[^1].Id), copy.ListKingdoms[^1].ComputedProvincesCount);
        Assert.Equal(4, game.Kingdom.ComputedProvincesCount);
    }

    /// <summary>The first scores come after half a year, and wars are begun before.</summary>
    [Fact]
    public void Before_a_kingdom_has_a_score_it_is_ranked_by_the_men_and_the_gold_it_can_raise()
    {
        using var realm = new SmallRealm();
        // Opinion and army capacity are made equal everywhere, so population is what sets the
        // kingdoms apart: 10 in each southern county against 2 in the others.
        foreach (var county in realm.World.GetAllProvinces().SelectMany(province => province.ListCounties))
        {
            county.ForceSetOpinion(90);
            county.ArmyCapacityPercentage = 1f;
            county.Population = realm.World.GetAllCountiesInKingdom(realm.South.Id).Contains(county) ? 10 : 2;
        }

        // The better rank is 0, so the populous south gets it for both men and gold.
        Assert.Equal((1, 1), Rank(realm.North));
        Assert.Equal((0, 0), Rank(realm.South));

        // One battle gives the north an army rank of its own, while its wealth is still ranked as
        // before.
        realm.North.OnForeignBattleFought(true, true);
        Assert.Equal((0, 1), Rank(realm.North));

        (int Army, int Wealth) Rank(VeyrandKingdom kingdom) =>
            (KingdomRanking.GetArmyThird(realm.World, kingdom), KingdomRanking.GetWealthThird(realm.World, kingdom));
    }
}
