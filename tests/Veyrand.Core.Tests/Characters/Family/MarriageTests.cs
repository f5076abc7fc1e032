/*
 * Checks, in a started game, what a marriage abroad or an expulsion does to a lord's land, and who
 * can refuse a match between children. Two tests move a landed lord out of Northmark and then ask
 * whether his counties still have a ruler there. The third sets two opinions by hand and reads the
 * verdict.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Xunit;
using Verdict = Veyrand.Core.Characters.VeyrandCharacterEngine.MatchmakingType;

namespace Veyrand.Core.Tests.Characters;

public sealed class MarriageTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private readonly VeyrandCharacterEngine characters = VeyrandCharacterEngine.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whoever_follows_a_spouse_abroad_leaves_the_land_to_a_lord_at_home()
    {
        game.Driver.GetSaveSettings().CanWomenRule = true;
        var home = Kingdom("Northmark");
        var duke = characters.GetListDukesInKingdom(home.Id, false)[0];
        var provinceId = duke.GetHighestRulingJob().ProvinceId;
        // Both old marriages are dissolved from both sides, so that no former spouse still points
        // at the couple.
        characters.GetNpcById(duke.SpouseId)?.ClearMarriage();
        duke.ClearMarriage();
        var bride = characters.GetListDukesInKingdom(Kingdom("Southmark").Id, false)[0];
        characters.GetNpcById(bride.SpouseId)?.ClearMarriage();
        bride.ClearMarriage();
        bride.Gender = Npc.GENDER_FEMALE;

        characters.OrganizeMarriage(bride, duke, null, null);

        Assert.Equal(bride.CurrentKingdomId, duke.CurrentKingdomId);
        Assert.Same(bride, characters.GetNpcOverlord(duke));
        // He bears the title of his wife in its male form, yet the next check shows that he rules
        // nothing himself.
        Assert.Equal(bride.GetTitle(), duke.GetTitle().Replace("Duke", "Duchess"));
        Assert.False(duke.HasAnyRulingTitle());
        var newDuke = characters.GetProvinceRuler(provinceId);
        Assert.Equal(home.Id, newDuke.CurrentKingdomId);
        Assert.All(game.World.GetProvinceById(provinceId).ListCounties, county => Assert.NotNull(characters.GetCountyRuler(home.Id, county, true, true)));
    }

    /// <summary>
    /// An opinion of 10 between the fathers is just enough and 9 is not. In the last case the
    /// fathers' 9 would fail too, but the children's -11 is what gets reported, so their dislike
    /// takes precedence.
    /// </summary>
    [Theory]
    [InlineData(10, 0, Verdict.Acceptable)]
    [InlineData(9, 0, Verdict.NotAcceptableParentDontLikePlayer)]
    [InlineData(9, -11, Verdict.NotAcceptableDontLikeEachOther)]
    public void Parents_and_children_both_have_a_word_in_a_match(int parentsOpinion, int childrensOpinion, Verdict verdict)
    {
        var kingdom = Kingdom("Northmark");
        var son = AddMinor(kingdom, Npc.GENDER_MALE);
        var daughter = AddMinor(kingdom, Npc.GENDER_FEMALE);
        var father = characters.GetNpcById(son.FatherId);
        var otherFather = characters.GetNpcById(daughter.FatherId);
        characters.GetRelationshipBetweenNpcs(father, otherFather, true).RelationshipLevel = parentsOpinion;
        characters.GetRelationshipBetweenNpcs(son, daughter, true).RelationshipLevel = childrensOpinion;

        Assert.Equal(verdict, characters.TryMatchmakingBetweenNpcs(game.World, son, daughter, father, otherFather));
    }

    [Fact]
    public void A_lord_who_is_driven_out_goes_to_another_kingdom_and_his_county_keeps_a_count()
    {
        var home = Kingdom("Northmark");
        var count = characters.GetRulingNpcsInKingdom(home.Id).First(npc => npc.GetHighestJob().Type == VeyrandNpcJob.JobType.Count);
        // The title is kept before he leaves, because afterwards he is a courtier and no longer
        // leads to his county.
        var title = count.GetHighestJob();

        // Given the world instead of a kingdom, the call has to find a destination by itself.
        characters.MigrateToNewKingdom(count, home, game.World);

        Assert.NotEqual(home.Id, count.CurrentKingdomId);
        Assert.Equal(VeyrandNpcJob.JobType.Courtisan, count.GetHighestJob().Type);
        Assert.NotNull(characters.GetCountyRuler(home.Id, game.World.GetCountyById(title.ProvinceId, title.CountyId), true, true));
    }

    private VeyrandKingdom Kingdom(string name) => game.World.ListKingdoms.First(kingdom => kingdom.Name == name);

    /// <summary>
    /// The parents are generated for this child alone, so the test can set the opinion between two
    /// fathers without touching other families. The age comes last, after the parents are linked.
    /// </summary>
    private static VeyrandNpc AddMinor(VeyrandKingdom kingdom, int gender)
    {
        var child = VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, null, gender);
        child.SetParent(
            VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, null, Npc.GENDER_MALE),
            VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, null, Npc.GENDER_FEMALE));
        child.Age = 10;
        return child;
    }
}
