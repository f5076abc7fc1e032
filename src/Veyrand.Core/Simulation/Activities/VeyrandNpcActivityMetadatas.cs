using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Core.Simulation;

/// <summary>The catalogue of actions toward a character.</summary>
[Catalogue("character-activities", "plot-activities")]
public class VeyrandNpcActivityMetadatas : IVeyrandTranslatableContainer
{
    public List<VeyrandNpcActivityMetadata> ListNpcActivities = [];

    public VeyrandNpcActivityMetadata GetActivityMetadataById(string id) => ListNpcActivities.Find(activity => activity.Id == id);

    /// <summary>What the player can do with this character now.</summary>
    public List<VeyrandNpcActivityMetadata> GetEligibleActionsForNpc(VeyrandWorld world, VeyrandNpc selectedNpc, VeyrandNpc playerNpc) =>
        ListNpcActivities.FindAll(action => action.IsEnabled
            && IsForPerson(action, selectedNpc, playerNpc)
            && IsForFamily(action, selectedNpc, playerNpc)
            && IsForTitle(action, playerNpc)
            && IsForFaith(action, world, selectedNpc, playerNpc)
            && (!action.RequiresSameKingdom || selectedNpc.CurrentKingdomId == playerNpc.CurrentKingdomId)
            && (!action.DisabledForMistress || VeyrandLoveEngine.Instance.GetMistressNpc(playerNpc) != selectedNpc));

    public string GetTranslatableContainerKey() => "VeyrandActivityMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListNpcActivities", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListNpcActivities))];

    private static bool IsForPerson(VeyrandNpcActivityMetadata action, VeyrandNpc selectedNpc, VeyrandNpc playerNpc) =>
        (!action.RequiresPlayerOfAge || playerNpc.IsOfAge)
        && (selectedNpc == playerNpc ? action.CanBeUsedOnSelf : action.CanBeUsedOnOthers && !selectedNpc.IsDead);

    private static bool IsForFamily(VeyrandNpcActivityMetadata action, VeyrandNpc selectedNpc, VeyrandNpc playerNpc)
    {
        var isSpouse = selectedNpc.SpouseId == playerNpc.Id;
        var isParent = selectedNpc.Id == playerNpc.FatherId || selectedNpc.Id == playerNpc.MotherId;
        var isChild = selectedNpc.IsChildrenOf(playerNpc);
        return (!isSpouse || (playerNpc.IsGrownUp && selectedNpc.IsGrownUp))
            && (!action.RequiresSpouse || isSpouse)
            && (!action.DisabledForSpouse || !isSpouse)
            && (!action.RequiresChild || isChild)
            && (!action.RequiresFamilyMember || isSpouse || isParent || HaveSameMother(selectedNpc, playerNpc))
            && (!action.RequiresPotentialLover || (!isSpouse && playerNpc.CanLove(selectedNpc) && selectedNpc.IsFemale() != playerNpc.IsFemale()));
    }

    private static bool HaveSameMother(VeyrandNpc selectedNpc, VeyrandNpc playerNpc) =>
        !string.IsNullOrEmpty(playerNpc.MotherId) && selectedNpc.MotherId == playerNpc.MotherId;

    private static bool IsForTitle(VeyrandNpcActivityMetadata action, VeyrandNpc playerNpc)
    {
        var isKing = playerNpc.GetHighestJob()?.Type == JobType.King;
        return isKing ? !action.IsOnlyForNonKings : !action.IsOnlyForKings;
    }

    private static bool IsForFaith(VeyrandNpcActivityMetadata action, VeyrandWorld world, VeyrandNpc selectedNpc, VeyrandNpc playerNpc)
    {
        if ((action.RequiresSameReligion && !(playerNpc.HasReligion && selectedNpc.CurrentReligionId == playerNpc.CurrentReligionId))
            || (action.RequiresNoReligion && selectedNpc.HasReligion)
            || (action.RequiresReligiousPlayerNpc && !playerNpc.HasReligion)
            || (action.RequiresReligiousAdvisor
                && playerNpc.GetAdvisorsCouncil()?.GetAdvisorForType(VeyrandAdvisorsCouncil.AdvisorType.Religious) == null))
        {
            return false;
        }

        var hasKingdomReligion = world.GetKingdomById(playerNpc.CurrentKingdomId)?.HasReligion() == true;
        return action.RequiresSacredPoints
            ? playerNpc.SacredPoints != 0 && VeyrandGameEngine.Instance.GetSaveSettings().IsReligionEnabled && hasKingdomReligion
            : !action.RequiresReligion || hasKingdomReligion;
    }
}
