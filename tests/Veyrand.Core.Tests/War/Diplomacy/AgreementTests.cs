using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;

namespace Veyrand.Core.Tests.War;

public sealed class AgreementTests
{
    [Fact]
    public void A_truce_holds_through_its_last_day()
    {
        var truce = new VeyrandDiplomacyTruce("north", "south", 100, 30);

        Assert.Equal(130, truce.DayOfExpiration);
        Assert.Equal([false, false, true], new[] { 100, 130, 131 }.Select(truce.IsExpired));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_king_reads_into_whose_war_his_word_has_drawn_him_and_against_whom(bool isTreaty)
    {
        using var game = TestGame.StartRealWorld();
        var kings = game.World.GetListCurrentKingdoms().ConvertAll(kingdom => VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id));
        var (friend, enemy) = (kings.Find(king => king != game.Player), kings.FindLast(king => king != game.Player));
        if (isTreaty)
        {
            VeyrandDiplomazuRevoru.Instance.EasyCreateTreatyBetweenKingdoms(
                game.Kingdom, game.World.GetKingdomById(friend.CurrentKingdomId), VeyrandTreaty.VeyrandTreatyClause.ClauseType.DefensivePact, 5);
        }
        else
        {
            VeyrandDiplomazuRevoru.Instance.CreateAllianceBetweenNpc(game.Player, friend);
        }

        SmallRealm.StartWar(enemy, friend);

        var letter = Assert.Single(game.Driver.ListTriggerEvents, waiting => waiting.Trigger == VeyrandTriggerEvent.TriggerEvent.WarDraggedByAllies);
        Assert.Contains(friend.FirstName, letter.GetText());
        Assert.Contains(enemy.FirstName, letter.GetText());
    }

    [Theory]
    [InlineData("north", "south", true, true)]
    [InlineData("south", "north", true, true)]
    [InlineData("north", "north", true, false)]
    [InlineData("east", "south", false, false)]
    public void Truce_and_trade_bind_their_two_kingdoms_in_either_order(string one, string other, bool bindsOne, bool bindsBoth)
    {
        var (truce, trade) = (new VeyrandDiplomacyTruce("north", "south", 100, 30), new VeyrandTradeAgreement("north", "south"));

        Assert.Equal((bindsOne, bindsBoth), (truce.InvolvesKingdom(one), truce.InvolvesKingdoms(one, other)));
        Assert.Equal((bindsOne, bindsBoth), (trade.InvolvesKingdom(one), trade.InvolvesKingdoms(one, other)));
        Assert.Equal(bindsBoth, bindsOne && trade.GetTradePartnerId(one) == other);
    }
}
