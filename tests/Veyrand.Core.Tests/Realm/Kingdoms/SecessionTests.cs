/*
 * Follows a won war of independence to its consequences for crowns, lands, vassals and debts. The
 * first test goes through the war engine from the declaration to the end of the war. The other two
 * hand a war built by hand straight to OnIndependenceWarWon and study a second rebel, who either
 * joins the new kingdom with his land or stays under the old king. What decides it is how the
 * counts beneath him regard the two rulers, so opinions must be set before the war is won.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

public sealed class SecessionTests
{
    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    /// <summary>
    /// The same war is played from both sides, and the expected event depends on which of the two
    /// men is the player.
    /// </summary>
    [Theory]
    [InlineData(true, VeyrandTriggerEvent.TriggerEvent.CrownWon)]
    [InlineData(false, VeyrandTriggerEvent.TriggerEvent.LandLost)]
    public void A_rebel_reads_of_his_crown_and_owes_nothing_and_his_king_reads_of_the_lost_land(bool isRebelPlayed, VeyrandTriggerEvent.TriggerEvent turn)
    {
        using var game = TestGame.Start();
        game.RunDays(1);
        var king = game.Player;
        var rebel = Characters.GetListDukesInKingdom(king.CurrentKingdomId, false)[0];
        (king.IsPlayer, rebel.IsPlayer) = (!isRebelPlayed, isRebelPlayed);
        // The player flags were swapped by hand just above, so the engine is notified before the
        // war starts.
        Characters.OnTitlesChanged();
        var war = SmallRealm.Wars.StartWarBetweenNpcs(rebel, king, king.GetHighestJob(), null, null, VeyrandWar.WarType.Independence);
        // A score set by hand lets EndWar decide for the rebel without a battle.
        war.OffenseWarScore = 150;
        game.Kingdom.TakeLoan(VeyrandEconomicEngine.Instance.EconomyMetadatas.ListLoanMetadatas[0], isRebelPlayed ? rebel : king);

        SmallRealm.Wars.EndWar(war);

        Assert.Contains(game.Driver.ListTriggerEvents, told => told.Trigger == turn);
        // The gained title is recorded once when the rebel is the player, and not at all when he
        // is not.
        Assert.Equal(isRebelPlayed ? 1 : 0, VeyrandHistoryEngine.Instance.GetListFeatsForNpc(rebel.Id).Count(
            feat => feat.Type == VeyrandHistoryFeat.HistoryFeatType.GainTitle));
        // The loan was taken in the name of the old kingdom and stays there, even when the rebel
        // himself signed for it.
        Assert.True(game.World.GetKingdomById(king.CurrentKingdomId).HasLoans());
        Assert.False(game.World.GetKingdomById(rebel.CurrentKingdomId).HasLoans());
    }

    /// <summary>
    /// Love has to be above 50 and hate below -50: 51 and -51 bring the land over, while 50 or -50
    /// on either side keeps it with the king. The second case shows that being the father of the
    /// old king changes nothing.
    /// </summary>
    [Theory]
    [InlineData(51, -51, false, true)]
    [InlineData(51, -51, true, true)]
    [InlineData(50, -51, false, false)]
    [InlineData(51, -50, false, false)]
    public void A_second_rebel_brings_his_land_only_when_all_his_counts_love_the_new_king_and_hate_the_old(
        int love, int hate, bool isKingHisChild, bool follows)
    {
        using var game = TestGame.StartRealWorld();
        // The largest kingdom offers the best chance of a second ruling duke with counts of his
        // own, which the search below cannot do without.
        var kingdom = game.World.ListKingdoms.MaxBy(kingdom => game.World.GetKingdomSize(kingdom.Id));
        var king = Characters.GetKingdomKing(kingdom.Id);
        var dukes = Characters.GetListDukesInKingdom(kingdom.Id, false).FindAll(duke => duke != king && duke.IsRuling());
        var (rebel, friend) = (dukes[0], dukes.Skip(1).First(duke => GetCounts(duke).Count > 0));
        var province = game.World.GetProvinceById(friend.GetHighestJob().ProvinceId);
        // Collected before the war is won, because the search relies on the old kingdom's id and
        // the land may change hands.
        var counts = GetCounts(friend);
        foreach (var count in counts)
        {
            SmallRealm.SetOpinion(count, rebel, love);
            SmallRealm.SetOpinion(count, king, hate);
        }

        if (isKingHisChild)
        {
            // The marriage is undone on both sides, and below the child is entered with both
            // father and son. A link kept on one side alone would contradict itself when integrity
            // is checked at the end.
            Characters.GetNpcById(king.SpouseId)?.SpouseId = null;
            (king.SpouseId, king.FatherId, king.Age) = (null, friend.Id, 5);
            friend.ListChildrenIds.Add(king.Id);
            friend.ChildrenCount++;
        }

        var war = new VeyrandWar { ListOffenseParticipantIds = [rebel.Id, friend.Id] };
        VeyrandKingdomEngine.Instance.OnIndependenceWarWon(war, rebel, kingdom, king, kingdom);

        // The expected overlord of the second rebel, his province and his counts. The old king
        // keeps his throne in every case.
        var lord = follows ? rebel : king;
        Assert.NotEqual(kingdom.Id, rebel.CurrentKingdomId);
        Assert.Same(king, Characters.GetKingdomKing(kingdom.Id));
        Assert.Equal((lord.CurrentKingdomId, lord.Id), (province.AttachedKingdomId, friend.RulerId));
        Assert.All(counts.Append(friend), noble => Assert.Equal(lord.CurrentKingdomId, noble.CurrentKingdomId));
        // Whichever side the land falls to, the counts go on serving their own duke.
        Assert.All(counts, count => Assert.Equal(friend.Id, count.RulerId));
        Assert.Empty(game.Driver.EditorCheckGameIntegrity(false));
        game.Driver.StartSimulation(10);
        Assert.Equal("", game.Failures);

        // Lists the rulers of the counties in the duke's province, without the duke himself.
        // Someone who holds two of them appears twice, which does no harm to the checks.
        List<VeyrandNpc> GetCounts(VeyrandNpc duke) =>
        [
            .. game.World.GetProvinceById(duke.GetHighestJob().ProvinceId).ListCounties
                .Select(county => Characters.GetCountyRuler(kingdom.Id, county, true, true))
                .Where(count => count != duke),
        ];
    }

    [Fact]
    public void A_son_of_the_old_king_bears_nothing_of_what_he_leaves_him()
    {
        using var game = TestGame.Start();
        var (king, kingdom) = (game.Player, game.Kingdom);
        var dukes = Characters.GetListDukesInKingdom(kingdom.Id, false);
        var (rebel, son, neighbour) = (dukes[0], dukes[1], dukes[2]);
        (son.FatherId, son.Age) = (king.Id, 9);
        king.ListChildrenIds.Add(son.Id);
        king.ChildrenCount++;
        var province = game.World.GetProvinceById(neighbour.GetHighestJob().ProvinceId);
        // Gives the son a county in the neighbour's province, so he holds land outside his own
        // when he leaves.
        Characters.SwapCountyBetweenNpcs(
            Characters.GetCountyRuler(kingdom.Id, province.ListCounties[^1], true, true), son, province, province.ListCounties[^1], isGift: false);
        // With 100 and -100 the opinions lie well beyond the limits of 50, so the son is sure to
        // follow the rebel.
        foreach (var lord in Characters.GetListAllRulingLordsInKingdom(kingdom.Id).Where(lord => lord != king && lord != rebel))
        {
            SmallRealm.SetOpinion(lord, rebel, 100);
            SmallRealm.SetOpinion(lord, king, -100);
        }

        VeyrandKingdomEngine.Instance.OnIndependenceWarWon(new VeyrandWar { ListOffenseParticipantIds = [rebel.Id, son.Id] }, rebel, kingdom, king, kingdom);

        Assert.Equal(rebel.CurrentKingdomId, son.CurrentKingdomId);
        // Whatever titles he still holds must belong to the new kingdom. A county left behind
        // under the old king may not stay on his list.
        Assert.All(son.GetListJobs(), title => Assert.Equal(son.CurrentKingdomId, title.KingdomId));
    }
}
