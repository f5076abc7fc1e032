using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Xunit;
using SkillSubtype = Veyrand.Core.Characters.VeyrandDynastySkill.DynastySkillSubtype;

namespace Veyrand.Core.Tests.Characters;

public sealed class DynastySkillTests
{
    [Fact]
    public void Every_skill_and_trait_that_rules_ask_for_is_written_once()
    {
        using var game = TestGame.Start();

        Assert.Equal(
            Enum.GetValues<SkillSubtype>().Except([SkillSubtype.DiplomacyCasusBellis]),
            game.Driver.DynastySkillsMetadatas.ListSkills.Select(skill => skill.Subtype).Order());
        Assert.Equal(
            Enum.GetValues<VeyrandNpcTraitMetadata.TraitType>().Skip(1),
            game.Driver.NpcTraitMetadatas.ListTraits.Select(trait => trait.Type).Order());
    }

    /// <summary>What the player pays, can or gets before and after he has the skill.</summary>
    [Theory]
    [InlineData(SkillSubtype.EconomyGifts, 25, 20)]
    [InlineData(SkillSubtype.EconomyBuildingCost, 220, 187)]
    [InlineData(SkillSubtype.WarTournamentKnight, 100, 75)]
    [InlineData(SkillSubtype.WarDuel, 4, 6)]
    [InlineData(SkillSubtype.LearningTechSpeed, 0, 10)]
    public void A_skill_does_what_it_promises(SkillSubtype subtype, int before, int after)
    {
        using var game = TestGame.Start();
        var player = game.Player;
        (player.DynastyPoints, player.AttributeWar, player.Age) = (1, 4, 30);

        Assert.Equal(before, Measure());
        Assert.True(VeyrandDynastySkillsEngine.Instance.UnlockSkill(player, subtype, false));
        Assert.Equal(after, Measure());

        int Measure() => subtype switch
        {
            SkillSubtype.EconomyGifts => VeyrandGiftEngine.Instance.GetGiftPrice(new VeyrandGiftMetadata(), player),
            SkillSubtype.EconomyBuildingCost => VeyrandBuilderEngine.Instance.GetCostOfCountyBuilding(game.Kingdom, player, 1),
            SkillSubtype.WarTournamentKnight => VeyrandTournamentEngine.Instance.GetKnightPrice(new() { CandidacyPrice = 100 }, player),
            SkillSubtype.WarDuel => player.GetWarAttributeForDuels(),
            _ => GetFirstProgress(),
        };

        int GetFirstProgress()
        {
            var known = new VeyrandKingdomTechnologies();
            VeyrandTechEngine.Instance.StartResearch(player, known, VeyrandTechEngine.Instance.VeyrandTechnologyMetadatas.ListTechnologies[0]);
            return known.ListResearches[0].ProgressPercentage;
        }
    }

    [Fact]
    public void A_skill_is_paid_once_and_only_what_was_bought_for_the_house_is_handed_down()
    {
        using var game = TestGame.Start();
        var skills = VeyrandDynastySkillsEngine.Instance;
        var player = game.Player;
        player.DynastyPoints = 6;
        player.AttributeEconomy = 2;

        Assert.True(skills.UnlockSkill(player, SkillSubtype.EconomyAttribute, false));
        Assert.False(skills.UnlockSkill(player, SkillSubtype.EconomyAttribute, false));
        Assert.True(skills.UnlockSkill(player, SkillSubtype.WarDuel, false));
        Assert.True(skills.UnlockSkill(player, SkillSubtype.EconomyAttribute, true));
        Assert.False(skills.UnlockSkill(player, SkillSubtype.EconomyGifts, true));

        Assert.Equal(1, player.DynastyPoints);
        Assert.Equal(3, player.AttributeEconomy);

        var heir = VeyrandCharacterEngine.Instance.GetNpcsInKingdom(player.CurrentKingdomId).First(npc => !npc.IsPlayer);
        heir.AttributeEconomy = 0;
        player.IsPlayer = false;
        heir.BecomesPlayerNpc();

        Assert.Equal(0, skills.GetBonusFromSkill(heir, SkillSubtype.WarDuel));
        Assert.True(skills.IsSkillUnlocked(heir, SkillSubtype.EconomyAttribute, true));
        Assert.Equal(1, heir.AttributeEconomy);
    }
}
