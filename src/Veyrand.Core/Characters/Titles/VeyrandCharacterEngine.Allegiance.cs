using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Core.Characters;

/// <content>Who serves whom: a count the duke of his province or the king, a duke the king, a courtier a lord with land or his own family.</content>
public partial class VeyrandCharacterEngine
{
    private bool haveLordsChanged = true;

    /// <summary>
    /// Whoever has lost his lord, or serves one who has lost the land that made him a lord, finds another, and titles to lost land end.
    /// Days on which no land, lord or person came or went cost nothing.
    /// </summary>
    public void SettleLordsAndHeirs()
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
                EndLostInheritances(npc);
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

    /// <summary>Nobody can be asked for more than a king in a kingdom that has none.</summary>
    public bool HasRightfulLord(VeyrandNpc npc)
    {
        var king = GetKingdomKing(npc.CurrentKingdomId);
        if (king == null || npc.RulerId == king.Id)
        {
            return true;
        }

        if (npc == king)
        {
            return string.IsNullOrEmpty(npc.RulerId);
        }

        var lord = GetNpcById(npc.RulerId);
        if (lord == null || lord.IsDead || lord.CurrentKingdomId != npc.CurrentKingdomId)
        {
            return false;
        }

        return npc.GetHighestRulingJob()?.Type switch
        {
            JobType.King or JobType.Duke => false,
            JobType.Count => IsDukeAboveCount(lord, npc),
            _ => lord.HasAnyRulingTitle() || ((lord.IsPlayer || lord.SpouseId == npc.Id || npc.IsChildrenOf(lord)) && !lord.Serves(npc)),
        };
    }

    /// <summary>Land that has gone to another house has no heirs in this one: their titles end, as a distant prince's does.</summary>
    public void EndLostInheritances(VeyrandNpc npc)
    {
        while (FindLostInheritance(npc) is { } title)
        {
            npc.RemoveJob(title);
        }
    }

    /// <summary>An heir's title to a county or duchy whose lord is neither spouse nor parent nor grandparent.</summary>
    public VeyrandNpcJob FindLostInheritance(VeyrandNpc npc)
    {
        RefreshTitleIndex();
        foreach (var title in npc.ListJobs)
        {
            if (title is { IsRuling: false, CanUseTitle: false, Type: JobType.Count or JobType.Duke } && !IsOfHouseOf(npc, title))
            {
                return title;
            }
        }

        return null;
    }

    private bool IsOfHouseOf(VeyrandNpc npc, VeyrandNpcJob title)
    {
        foreach (var lord in title.Type == JobType.Duke ? ListOf(mapProvinceIdAndDukes, title.ProvinceId) : ListOf(mapCountyIdAndCounts, title.CountyId))
        {
            if (!lord.IsDead && (lord.Id == npc.SpouseId || npc.IsChildrenOf(lord) || npc.HasGrandparent(lord)))
            {
                return true;
            }
        }

        return false;
    }

    private static bool IsDukeAboveCount(VeyrandNpc lord, VeyrandNpc count) => lord.ListJobs.Exists(duchy =>
        duchy is { IsRuling: true, Type: JobType.Duke }
        && count.ListJobs.Exists(county => county is { IsRuling: true, Type: JobType.Count } && county.ProvinceId == duchy.ProvinceId));
}
