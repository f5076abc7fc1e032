/*
 * Turns heroes and legends into full NPCs. Both creators build the character, set the culture and
 * then call JoinCourt, which places him in the lord's kingdom, registers him and makes him a
 * friend of the lord. Only afterwards is he bound to his ruler or, in the case of a legend, given
 * the player's place.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <content>Heroes and legends who become characters of the game.</content>
public partial class VeyrandHeroEngine
{
    /// <summary>
    /// Copies the person but not Loyalty, which only heroes have. The hero himself stays in the
    /// list; FinishHeroTraining removes him. The new FamilyId gives the courtier a family id of his
    /// own.
    /// </summary>
    public VeyrandNpc CreateNpcFromHero(VeyrandHero hero, VeyrandNpc lord)
    {
        var npc = new VeyrandNpc
        {
            FirstName = hero.FirstName,
            Name = hero.Name,
            FamilyId = RandomExtension.GenerateShortId(),
            Age = hero.Age,
            Avatar = hero.Avatar,
            Gender = hero.Gender,
            AttributeEconomy = hero.AttributeEconomy,
            AttributeDiplomacy = hero.AttributeDiplomacy,
            AttributeIntrigue = hero.AttributeIntrigue,
            AttributeWar = hero.AttributeWar,
            AttributeLearning = hero.AttributeLearning,
        };
        npc.InitCharacterCulture(hero.CharacterCulture);
        JoinCourt(npc, lord, 80);
        npc.SetNewRuler(lord.Id);
        return npc;
    }

    /// <summary>A legend joins the player's court, or takes the player's place with all his titles.</summary>
    public VeyrandNpc CreateNpcFromLegend(
        VeyrandWorld world, VeyrandLegendMetadata legendMetadata, VeyrandNpc currentPlayerNpc, bool addAsCourtisan, VeyrandLegendMetadataSkin selectedSkin)
    {
        // Attributes come as a whole set from the skin or from the legend, never mixed. Without a
        // skin this is false, so the skin is not touched below.
        var hasOwnAttributes = selectedSkin is { HasCustomAttributes: true };
        var npc = new VeyrandNpc
        {
            FirstName = legendMetadata.GetFirstName(),
            FamilyId = RandomExtension.GenerateShortId(),
            Age = legendMetadata.Age,
            Gender = legendMetadata.IsFemale ? Npc.GENDER_FEMALE : Npc.GENDER_MALE,
            Avatar = selectedSkin?.PortraitPath ?? legendMetadata.Portrait,
            AttributeEconomy = hasOwnAttributes ? selectedSkin.AttributeEconomy : legendMetadata.AttributeEconomy,
            AttributeDiplomacy = hasOwnAttributes ? selectedSkin.AttributeDiplomacy : legendMetadata.AttributeDiplomacy,
            AttributeIntrigue = hasOwnAttributes ? selectedSkin.AttributeIntrigue : legendMetadata.AttributeIntrigue,
            AttributeWar = hasOwnAttributes ? selectedSkin.AttributeWar : legendMetadata.AttributeWar,
            AttributeLearning = hasOwnAttributes ? selectedSkin.AttributeLearning : legendMetadata.AttributeLearning,
        };
        npc.InitCharacterCulture(currentPlayerNpc.CharacterCulture);
        JoinCourt(npc, currentPlayerNpc, 120);
        // The traits are set by difference: a wanted 70 on a present 55 adds 15. A negative value
        // means that the legend has no wish, and the trait stays as it is.
        if (legendMetadata.HasSpecialTraits)
        {
            npc.ChangeAggressiveness(legendMetadata.Aggressiveness < 0 ? 0 : legendMetadata.Aggressiveness - npc.AggressivenessFactor);
            npc.ChangeGreedyness(legendMetadata.Greedyness < 0 ? 0 : legendMetadata.Greedyness - npc.GreedynessFactor);
        }

        // Both ways need the finished NPC, so this comes after JoinCourt has registered him.
        if (addAsCourtisan)
        {
            npc.SetNewRuler(currentPlayerNpc.Id);
        }
        else
        {
            TurnsOfLife.PassToLegend(currentPlayerNpc, npc);
        }

        return npc;
    }

    /// <summary>
    /// The lord must live in a kingdom that the world knows, because the kingdom is used below
    /// without a null check. Race and religion are taken over only when the lord has a race and the
    /// kingdom a religion.
    /// </summary>
    private static void JoinCourt(VeyrandNpc npc, VeyrandNpc lord, int friendship)
    {
        var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(lord.CurrentKingdomId);
        npc.IsHeroNpc = true;
        npc.ChangeCurrentKingdom(kingdom, false);
        npc.CalculateHealthAtCreation();
        npc.AddCourtisanJob();
        if (lord.Race != null)
        {
            npc.InitRace(lord.Race.Value);
        }

        if (kingdom.HasReligion())
        {
            npc.ConvertToReligion(kingdom.MainReligionId);
        }

        Characters.AddNewNpc(npc);
        Characters.ChangeRelationshipBetweenNpcs(lord, npc, true, friendship, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
    }
}
