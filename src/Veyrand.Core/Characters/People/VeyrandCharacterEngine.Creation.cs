/*
 * Brings new characters into the realm outside of birth and lets the player go on as one of them
 * or as somebody who is there already. ValidateNpcCreatorChoices generates a plain courtier,
 * overwrites what the generator gave him with the player's choices, takes a title from a lord if
 * one is wanted, and passes the player's role last, when the character is complete. HireCourtier
 * shapes a generated courtier in the same way, but leaves the role where it is.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    private const int AgeOfCreatedCharacter = 18;
    private const int OpinionOfTheHired = 50;

    /// <summary>Makes the character that the player has put together, and plays it from now on.</summary>
    public VeyrandNpc ValidateNpcCreatorChoices(
        VeyrandKingdom kingdom,
        string characterName,
        string avatar,
        int gender,
        bool hasSelectedProgressionStats,
        VeyrandNpcJob.JobType jobTypeToGive,
        int goldBonus,
        VeyrandNpcProgressionStats.ChildhoodType childhoodType)
    {
        if (gender == Npc.GENDER_FEMALE)
        {
            GetSaveSettings().CanWomenRule = true;
        }

        var formerPlayer = GetPlayerNpc(false);
        var npc = VeyrandKingdomGenerator.GenerateNpc(
            kingdom, GetKingdomKing(kingdom.Id), gender, VeyrandNpcJob.JobType.Courtisan, -1, null, false, false);
        npc.FirstName = characterName;
        npc.Avatar = avatar;
        npc.Age = AgeOfCreatedCharacter;
        // Stays behind the change of age, as in HireCourtier, so that health is worked out on the
        // finished character.
        npc.CalculateHealthAtCreation();
        if (kingdom.HasReligion())
        {
            npc.ConvertToReligion(kingdom.MainReligionId);
        }

        if (hasSelectedProgressionStats)
        {
            // Wipes the generated attributes for a player who picks his own. ApplyChildhood must
            // come later, or its point would be wiped too.
            npc.SetAllAttributesToValue(0);
            VeyrandDynastySkillsEngine.Instance.CreateNpcProgressionStats(npc);
        }

        // Any other type, King included, takes nothing from anybody, and the character stays the
        // courtier he was generated as.
        if (jobTypeToGive is VeyrandNpcJob.JobType.Count or VeyrandNpcJob.JobType.Duke)
        {
            TakeTitleFromSomebody(npc, kingdom, jobTypeToGive);
        }

        npc.ChangeGold(goldBonus, "npc_creator");
        ApplyChildhood(npc, childhoodType);
        TurnsOfLife.PassPlayerRole(formerPlayer, npc);
        return npc;
    }

    /// <summary>Whom the player picks when a game begins, he plays.</summary>
    public void PlayAs(VeyrandNpc chosen)
    {
        var former = GetPlayerNpc(false);
        if (chosen != former)
        {
            TurnsOfLife.PassPlayerRole(former, chosen);
        }
    }

    /// <summary>Somebody new at the lord's court, who likes the one who pays; null when he can't.</summary>
    public VeyrandNpc HireCourtier(VeyrandNpc lord, CourtPost post)
    {
        if (lord.Gold < CourtPost.Price)
        {
            return null;
        }

        lord.ChangeGold(-CourtPost.Price, null);
        var npc = VeyrandKingdomGenerator.GenerateCourtisanNpc(GetWorld().GetKingdomById(lord.CurrentKingdomId), lord, post.Gender);
        npc.Age = RandomExtension.NextInt(post.MinAge, post.MaxAge);
        npc.CalculateHealthAtCreation();
        // A floor, not a bonus: with LeastWar at 8, a generated 5 becomes 8 and an 11 stays 11.
        npc.AttributeWar = Math.Max(npc.AttributeWar, post.LeastWar);
        ChangeRelationshipBetweenNpcs(lord, npc, true, OpinionOfTheHired, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        return npc;
    }

    private void TakeTitleFromSomebody(VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandNpcJob.JobType jobType)
    {
        // A lord counts by his highest title below king, so a duke who also holds counties is no
        // candidate when a count is wanted. If nobody fits, the character gets no title.
        var owner = GetRulingNpcsInKingdom(kingdom.Id)
            .FindAll(lord => lord != npc && lord.GetHighestRulingJobOutsideOfKing()?.Type == jobType)
            .Sample();
        if (owner != null)
        {
            var job = owner.GetHighestRulingJobOutsideOfKing();
            SwapJobBetweenNpcs(owner, npc, GetWorld().GetProvinceById(job.ProvinceId), job, false);
        }
    }

    private static void ApplyChildhood(VeyrandNpc npc, VeyrandNpcProgressionStats.ChildhoodType childhoodType)
    {
        // Only the happy childhood is certain to give something. The others depend on a coin toss,
        // and whatever is not War adds to Intrigue.
        if (childhoodType == VeyrandNpcProgressionStats.ChildhoodType.Happy)
        {
            npc.ChangeHealth(10, VeyrandNpc.HealthDecreaseCause.Generic);
        }
        else if (RandomExtension.GetRandomBool())
        {
            npc.ChangeAttribute(
                childhoodType == VeyrandNpcProgressionStats.ChildhoodType.War ? VeyrandNpc.AttributeType.War : VeyrandNpc.AttributeType.Intrigue, 1);
        }
    }
}
