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
