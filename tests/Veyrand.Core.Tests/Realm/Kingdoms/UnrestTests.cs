using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using static Veyrand.Core.Tests.Support.SmallRealm;
using EventCase = Veyrand.Core.Simulation.VeyrandTriggerEvent.EventCase;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Realm;

public sealed class UnrestTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData(false, 80, 50)]
    [InlineData(true, 55, 35)]
    public void A_change_of_faith_angers_people_and_dukes_and_a_first_one_does_not(bool isConversion, int opinionOfPeople, int opinionOfDuke)
    {
        var (king, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.North));
        SetOpinion(duke, king, 50);

        realm.North.StartFollowingReligion(VeyrandReligionEngine.Instance.ReligionMetadatas.ListReligions[0], isConversion);

        Assert.All(realm.World.GetAllCountiesInKingdom(realm.North.Id), county => Assert.Equal(opinionOfPeople, county.PopulationOpinion));
        Assert.Equal(opinionOfDuke, GetOpinion(duke, king));
    }

    [Theory]
    [InlineData(70, true)]
    [InlineData(69, false)]
    public void Only_a_greedy_lord_squeezes_his_people_and_they_hate_him_for_it(int greed, bool isHated)
    {
        var count = realm.CountOf(realm.North);
        var county = realm.World.GetProvinceById(2).ListCounties[1];
        for (var decision = 0; decision < 200; decision++)
        {
            // Without gold he can't build, and his people have no other reason to change their minds.
            (count.Gold, count.GreedynessFactor) = (0, greed);
            VeyrandEconomicEngine.Instance.NpcImprovesEconomy(realm.World, count, realm.North, 360);
        }

        Assert.Equal(isHated, county.PopulationOpinion < 80);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_rich_and_gentle_lord_buys_off_a_revolt_but_nobody_spends_the_players_gold(bool isPlayer, bool isBoughtOff)
    {
        var king = realm.KingOf(realm.North);
        (king.IsPlayer, king.Gold, king.GreedynessFactor) = (isPlayer, 1000, 20);
        var county = realm.World.GetProvincesInKingdom(realm.North)[0].ListCounties[0];
        county.ForceSetOpinion(0);

        VeyrandEconomicEngine.Instance.ManageRevolts(realm.World, 7);

        Assert.Equal((false, isBoughtOff), (county.IsRevolt, king.Gold < 1000));
    }

    [Theory]
    [InlineData("count", "duke", Trigger.RevoltInYourCounty, EventCase.None, true)]
    [InlineData("duke", "duke", Trigger.CountAskingForRevolt, EventCase.None, false)]
    [InlineData("duke", "king", Trigger.CountAskingForRevolt, EventCase.ServesAnother, false)]
    [InlineData("king", "duke", null, EventCase.None, true)]
    public void A_revolt_is_told_to_the_lord_of_the_county_and_to_his_duke_who_helps_unless_he_is_the_player(
        string player, string lord, Trigger? told, EventCase words, bool isDukeAsked)
    {
        var (king, duke, count) = (realm.KingOf(realm.North), realm.DukeOf(realm.North), realm.CountOf(realm.North));
        (player == "count" ? count : player == "duke" ? duke : king).IsPlayer = true;
        count.SetNewRuler((lord == "duke" ? duke : king).Id);
        SetOpinion(duke, count, 0);
        realm.World.GetProvinceById(2).ListCounties[1].ForceSetOpinion(0);

        VeyrandEconomicEngine.Instance.ManageRevolts(realm.World, 7);

        var letters = VeyrandGameEngine.Instance.ListTriggerEvents.Select(letter => (letter.Trigger, letter.Case));
        Assert.Equal(told is { } trigger ? [(trigger, words)] : [], letters);
        Assert.Equal(isDukeAsked, GetOpinion(duke, count) != 0);
    }

    [Theory]
    [InlineData(true, 13, 12, 50)]
    [InlineData(true, 14, 13, 48)]
    [InlineData(true, 17, 16, 46)]
    [InlineData(false, 17, 0, 50)]
    public void Dukes_grow_tired_of_a_king_who_is_always_at_war(bool isWanted, int weariness, int after, int opinion)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().IsWarAttritionEnabled = isWanted;
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        realm.North.WarAttrition = weariness;
        SetOpinion(duke, king, 50);

        realm.North.ManageMonthlyAttrition();

        Assert.Equal((after, opinion), (realm.North.WarAttrition, GetOpinion(duke, king)));
    }
}
