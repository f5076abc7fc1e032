using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <content>What a move to another kingdom would change for the player's house, told before he decides.</content>
public partial class VeyrandCharacterEngine
{
    /// <summary>Sentences about the player's move with his household; he would live as a courtier there.</summary>
    public List<string> DescribeMove(VeyrandNpc player, VeyrandKingdom newHome) => DescribeMove(player, newHome, GetHouseholdToMove(player));

    /// <summary>Sentences about a wedding by which the player or his child would move abroad; none for any other wedding.</summary>
    public List<string> DescribeMoveByWedding(VeyrandNpc player, VeyrandNpc npc, VeyrandNpc partner)
    {
        var (head, consort) = GetHeadAndConsort(npc, partner);
        if (consort != npc || head.CurrentKingdomId == consort.CurrentKingdomId || !npc.IsGrownUp)
        {
            return [];
        }

        var newHome = GetWorld().GetKingdomById(head.CurrentKingdomId);
        if (npc == player)
        {
            return DescribeMove(player, newHome, GetChildrenWhoFollow(player));
        }

        List<string> sentences = [GetString("move_home_child", npc.GetDisplayName(), newHome.Name)];
        if (GetExpectedHeir(player) == npc)
        {
            sentences.AddRange(DescribeHeir(GetExpectedHeir(player, without: npc)));
        }

        return sentences;
    }

    private List<string> DescribeMove(VeyrandNpc player, VeyrandKingdom newHome, List<VeyrandNpc> companions)
    {
        List<string> sentences = [GetString("move_home", newHome.Name)];
        var leftBehind = GetAliveListDependants(player, shouldExcludeChildrenOfAge: false)
            .FindAll(relative => relative.CurrentKingdomId == player.CurrentKingdomId && !companions.Contains(relative));
        if (leftBehind.Count > 0)
        {
            sentences.Add(GetString("move_left_behind", string.Join(", ", leftBehind.Select(relative => relative.GetDisplayName()))));
        }

        if (VeyrandCareerEngine.Instance.IsAdvisorToKing(player, shouldCheckIntegrity: true))
        {
            sentences.Add(GetString("move_seat"));
        }

        // Without land only a child can follow him, and only one who lives where he does.
        var heirs = GetListNpcChildren(player)
            .FindAll(child => (companions.Contains(child) || child.CurrentKingdomId == newHome.Id) && child.CheckForCompleteCanRule());
        var hasNothingToLose = heirs.Count == 0 && !player.IsRuling() && GetExpectedHeir(player) == null;
        return hasNothingToLose ? sentences : [.. sentences, .. DescribeHeir(GetEldest(heirs))];
    }

    /// <summary>Where only one ruler is allowed, nobody inherits anyway.</summary>
    private List<string> DescribeHeir(VeyrandNpc heir) => VeyrandGameEngine.Instance.GetScenarioMetadata() is { IsAllowedOnlyOneRuler: true } ? []
        : heir == null ? [GetString("move_no_heir")]
        : [GetString("move_heir", heir.GetDisplayName())];
}
