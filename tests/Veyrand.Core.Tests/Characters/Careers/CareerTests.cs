using Veyrand.Core.Characters;
using Veyrand.Core.Tests.Support;
using Xunit;
using AdvisorType = Veyrand.Core.Realm.VeyrandAdvisorsCouncil.AdvisorType;

namespace Veyrand.Core.Tests.Characters;

public sealed class CareerTests : IDisposable
{
    private readonly SmallRealm realm = new();
    private readonly VeyrandNpc player;

    public CareerTests()
    {
        player = realm.AddCharacter(realm.North, "Odo", realm.KingOf(realm.North).Id);
        player.AddCourtisanJob();
        player.IsPlayer = true;
    }

    private static VeyrandCareerEngine Engine => VeyrandCareerEngine.Instance;

    public void Dispose() => realm.Dispose();

    [Fact]
    public void A_career_is_begun_even_on_credit_and_pays_only_while_he_has_no_land()
    {
        var merchant = Engine.CareerMetadatas.GetCareerByType(VeyrandNpc.CareerType.Merchant);
        player.Gold = merchant.StartingPrice - 1;
        Assert.Equal(1f, Engine.GetNpcCareerGoldFactor(player, merchant.Type));

        Engine.StartNewCareer(player, merchant);
        Assert.Equal((-1, merchant.GoldFactor), (player.Gold, Engine.GetNpcCareerGoldFactor(player, merchant.Type)));

        player.StartJob(realm.DukeOf(realm.North).GetHighestJob().Copy());
        Assert.Equal(1f, Engine.GetNpcCareerGoldFactor(player, merchant.Type));
    }

    [Theory]
    [InlineData(-9, true)]
    [InlineData(-10, false)]
    public void The_king_offers_the_seat_of_a_talent_and_takes_it_back_with_his_favour(int opinion, bool isKept)
    {
        var king = realm.KingOf(realm.North);
        Assert.Null(Engine.KingConsidersAdvisorRequest(player, king));
        player.AttributeLearning = 3;
        Assert.Equal(AdvisorType.Learning, Engine.KingConsidersAdvisorRequest(player, king));

        Engine.BecomesAdvisorToKing(player, king, AdvisorType.Learning);
        Assert.Equal(2, player.GetWeeklyIncome(realm.North));
        SmallRealm.Characters.GetRelationshipBetweenNpcs(player, king, true).RelationshipLevel = opinion;
        Engine.OnDayPassed(7, 7, player);
        Assert.Equal(isKept, Engine.IsAdvisorToKing(player, false));
    }

    [Fact]
    public void An_advisor_who_leaves_the_kingdom_or_loses_his_king_has_no_post()
    {
        var king = realm.KingOf(realm.North);
        foreach (var end in new Action[] { () => player.CurrentKingdomId = realm.South.Id, () => king.IsDead = true })
        {
            player.CurrentKingdomId = realm.North.Id;
            Engine.BecomesAdvisorToKing(player, king, AdvisorType.Learning);
            Assert.True(Engine.IsAdvisorToKing(player, true));
            end();
            Assert.False(Engine.IsAdvisorToKing(player, true));
        }
    }

    [Theory]
    [InlineData(999, true, false)]
    [InlineData(1000, true, true)]
    [InlineData(1000, false, false)]
    public void Only_a_famous_lord_founds_a_dynasty(int legacy, bool isDuke, bool canFound)
    {
        var founder = isDuke ? realm.DukeOf(realm.North) : player;
        founder.LegacyScore = legacy;

        Assert.Equal(canFound, VeyrandDynastyEngine.Instance.CanNpcCreateDynasty(founder));
    }
}
