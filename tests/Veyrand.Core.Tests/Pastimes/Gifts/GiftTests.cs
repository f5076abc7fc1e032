using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Pastimes;

public sealed class GiftTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    // A common gift costs 25 and is worth 8.
    [Theory]
    [InlineData(50, 90, 8, 2)]
    [InlineData(90, 90, 12, 4)]
    [InlineData(0, 100, 4, 1)]
    public void A_gift_pleases_by_taste_and_a_third_as_much_the_second_time(int giftTemper, int temper, int first, int second)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var friend = characters.GetNpcsOfAgeInKingdom(game.Kingdom.Id).First(npc => !npc.IsPlayer);
        friend.AggressivenessFactor = temper;
        var gift = new VeyrandGiftMetadata { NameAndTranslations = new() { Text = "Honey" }, AggressivenessSynergyFactor = giftTemper };
        var relationship = characters.GetRelationshipBetweenNpcs(game.Player, friend, true);
        game.Player.Gold = 74;

        foreach (var expected in new[] { first, second, 0 })
        {
            var before = relationship.RelationshipLevel;
            Assert.Equal(expected > 0, VeyrandGiftEngine.Instance.OfferGiftToNpc(game.Kingdom, game.Player, friend, gift, null));
            Assert.Equal(expected, relationship.RelationshipLevel - before);
        }

        Assert.Equal(24, game.Player.Gold);
    }

    [Fact]
    public void The_gift_shop_shows_the_same_goods_until_it_is_stocked_anew()
    {
        var shop = VeyrandGiftEngine.Instance;
        var today = game.World.CurrenDayIndex;
        foreach (var (days, restocked) in new[] { (0, 0), (shop.Metadatas.ShopRefreshFrequency, 0), (shop.Metadatas.ShopRefreshFrequency + 1, 1) })
        {
            game.World.CurrenDayIndex = today + days;
            Assert.NotEmpty(shop.GetListAvailableGifts(game.World, game.Kingdom, game.Player, false));
            Assert.Equal(today + (restocked * days), shop.GetLastRefreshShopDay());
        }
    }

    public void Dispose() => game.Dispose();
}
