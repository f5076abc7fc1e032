using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

internal static partial class TurnsOfLife
{
    /// <summary>Somebody has died and his titles have passed.</summary>
    public static void OnDied(DeathOfNpc death)
    {
        var npc = death.Deceased;
        VeyrandDiplomazuRevoru.Instance.ClearAlliancesForDeadNpc(npc);
        VeyrandHeroEngine.Instance.OnNpcDied(npc, death.Heir);
        VeyrandDynastyEngine.Instance.OnNpcDied(npc, death.Heir, death.WasPlayer);
        VeyrandPrisonEngine.Instance.OnNpcDied(npc, death.Heir, death.WasPlayer);
        VeyrandRivalryEngine.Instance.OnNpcDied(npc);
        VeyrandHuntEngine.Instance.OnNpcDied(npc);
        if (death.WasPlayer)
        {
            VeyrandGiftEngine.Instance.OnPlayerDied();
        }
        else if (death.Player != null
            && death.Player.CurrentKingdomId == npc.CurrentKingdomId
            && VeyrandCharacterEngine.Instance.GetNpcOverlord(death.Player) is { } overlord)
        {
            ChallengesEngine.GetInstance().OnPledgeTaskFinished(death.Player, overlord.Id, ChallengeModel.PledgeSubType.CharacterDies, npc.Id);
        }
    }
}
