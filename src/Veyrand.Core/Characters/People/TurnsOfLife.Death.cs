using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

internal static partial class TurnsOfLife
{
    /// <summary>Somebody has died, his titles have passed, and the player's role with them; lands are not shared out yet.</summary>
    public static void OnTitlesPassed(DeathOfNpc death)
    {
        VeyrandArtefactsEngine.Instance.OnNpcDeath(death.Deceased, death.Heir);
        VeyrandCareerEngine.Instance.OnNpcDeath(death.Deceased, death.Heir);
    }

    /// <summary>Everybody has been told of the death: now the world forgets whom it has lost.</summary>
    public static void OnDied(DeathOfNpc death)
    {
        var npc = death.Deceased;
        npc.ClearJobs(false);
        VeyrandCharacterEngine.Instance.CleanNpcRelationships(npc);
        death.Spouse?.ClearMarriage();
        VeyrandCharacterEngine.Instance.GetPlayerNpc(false)?.GetAdvisorsCouncil()?.RemoveAdvisorWithId(npc.Id);
        VeyrandDiplomazuRevoru.Instance.ClearAlliancesForDeadNpc(npc);
        VeyrandHeroEngine.Instance.OnNpcDied(npc, death.Heir);
        VeyrandDynastyEngine.Instance.OnNpcDied(npc, death.Heir, death.WasPlayer);
        VeyrandPrisonEngine.Instance.OnNpcDied(npc, death.Heir, death.WasPlayer);
        VeyrandRivalryEngine.Instance.OnNpcDied(npc);
        VeyrandHuntEngine.Instance.OnNpcDied(npc);
        VeyrandTournamentEngine.Instance.CheckTiedNpcIntegrity();
        if (!death.WasPlayer
            && death.Player != null
            && death.Player.CurrentKingdomId == npc.CurrentKingdomId
            && VeyrandCharacterEngine.Instance.GetNpcOverlord(death.Player) is { } overlord)
        {
            ChallengesEngine.GetInstance().OnPledgeTaskFinished(death.Player, overlord.Id, ChallengeModel.PledgeSubType.CharacterDies, npc.Id);
        }
    }
}
