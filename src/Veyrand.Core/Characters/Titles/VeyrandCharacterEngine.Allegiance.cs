using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Core.Characters;

/// <content>Who serves whom: everybody a living lord of his kingdom who has land, or his own family, and a king nobody.</content>
public partial class VeyrandCharacterEngine
{
    private bool haveLordsChanged = true;

    /// <summary>Whoever has lost his lord finds another. Days on which no land, lord or person came or went cost nothing.</summary>
    public void SettleLords()
    {
        if (!haveLordsChanged)
        {
            return;
        }

        haveLordsChanged = false;
        foreach (var npc in listNpcs)
        {
            if (!npc.IsDead)
            {
                SettleAllegiance(npc);
            }
        }
    }

    /// <summary>A rightful lord is kept; else a count turns to the duke of his province and everybody without one to the king.</summary>
    public void SettleAllegiance(VeyrandNpc npc)
    {
        if (HasRightfulLord(npc))
        {
            return;
        }

        var king = GetKingdomKing(npc.CurrentKingdomId);
        var duke = npc.GetHighestRulingJob() is { Type: JobType.Count } county ? GetProvinceRuler(county.ProvinceId) : null;
        var lord = duke?.CurrentKingdomId == npc.CurrentKingdomId ? duke : king;
        npc.SetNewRuler(lord == npc ? null : lord.Id);
    }

    /// <summary>In a kingdom without a king nobody is asked for a lord.</summary>
    public bool HasRightfulLord(VeyrandNpc npc)
    {
        var king = GetKingdomKing(npc.CurrentKingdomId);
        if (npc == king)
        {
            return string.IsNullOrEmpty(npc.RulerId);
        }

        return king == null
            || (GetNpcById(npc.RulerId) is { IsDead: false } lord
                && lord.CurrentKingdomId == npc.CurrentKingdomId
                && (lord.HasAnyRulingTitle() || lord.IsPlayer || npc.GetWeddedSpouse() == lord || npc.IsChildrenOf(lord)));
    }
}
