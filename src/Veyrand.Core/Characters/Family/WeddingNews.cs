using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Characters;

/// <summary>A wedding in which the player has no part may still cost him something. What it changes for him is told in one line.</summary>
internal sealed class WeddingNews(VeyrandNpc player, VeyrandNpc npc, VeyrandNpc spouse)
{
    // A count's wife is a countess from then on, and nobody would know her.
    private readonly string name = npc.GetDisplayName();
    private readonly string nameOfSpouse = spouse.GetDisplayName();
    private readonly VeyrandNpc hero = new[] { npc, spouse }.FirstOrDefault(wed => wed.IsHeroNpc && wed.RulerId == player.Id);

    /// <summary>Told when both have their new home and lord.</summary>
    public void Tell()
    {
        if (EndCourtship())
        {
            return;
        }

        var council = player.GetAdvisorsCouncil();
        foreach (var wed in new[] { npc, spouse })
        {
            if (council?.VacateAfterWedding(wed, player) == true)
            {
                Tell("advisors_wed", wed);
            }
            else if (wed.IsChildrenOf(player))
            {
                Tell(wed.IsFemale() ? "family_daughter_wed" : "family_son_wed", wed);
            }
            else if (VeyrandLoveEngine.Instance.GetLoveData(player)?.LoverNpcId == wed.Id)
            {
                Tell("match_lover_wed", wed);
            }
            else if (wed == hero)
            {
                Tell(wed.RulerId == player.Id ? "hero_wed" : "hero_wed_away", wed);
            }
            else
            {
                continue;
            }

            return;
        }
    }

    private bool EndCourtship()
    {
        var courtship = VeyrandCharacterEngine.Instance.GetCourtingRelationship(player);
        var beloved = new[] { npc, spouse }.FirstOrDefault(wed => courtship?.InvolvesNpc(wed.Id) == true);
        if (beloved == null)
        {
            return false;
        }

        courtship.EndCourtship();
        Tell("match_courted_wed", beloved);
        return true;
    }

    private void Tell(string key, VeyrandNpc wed) => ToastService.Instance.Toast(
        wed == npc ? TranslationService.Instance.GetString(key, name, nameOfSpouse) : TranslationService.Instance.GetString(key, nameOfSpouse, name));
}
