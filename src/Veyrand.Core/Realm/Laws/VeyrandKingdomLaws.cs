using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>The law on who may raise monuments in a kingdom, and every law that has no field of its own.</summary>
public class VeyrandKingdomLaws
{
    public VeyrandKingdom.LawGenericChoices LawAllowsMonumentsForAll;
    public VeyrandKingdom.LawGenericChoices? ProposedLawAllowsMonumentsForAll;

    /// <summary>The options in force of the laws that have no field, by the law's id; the first where one is missing.</summary>
    public Dictionary<string, int> Options = [];

    /// <summary>The options proposed for them.</summary>
    public Dictionary<string, int> Proposals = [];

    public int DayOfNewLawProposal { get; set; }

    // What follows speaks of the law on monuments alone; the kingdom's methods of the same names know every law.

    /// <summary>True when the new law displeases the nobles.</summary>
    public bool OnLawPassed()
    {
        if (ProposedLawAllowsMonumentsForAll == null)
        {
            return false;
        }

        LawAllowsMonumentsForAll = ProposedLawAllowsMonumentsForAll.Value;
        ProposedLawAllowsMonumentsForAll = null;
        return LawAllowsMonumentsForAll == VeyrandKingdom.LawGenericChoices.Forbidden;
    }

    public void OnLawProposed(VeyrandWorld world) => DayOfNewLawProposal = world.CurrenDayIndex;

    public void CancelProposedLaw() => ProposedLawAllowsMonumentsForAll = null;

    public bool IsProposingNewLaw() => ProposedLawAllowsMonumentsForAll != null;

    public string GetCurrentProposedLawLabel(IStringProvider stringProvider) =>
        ProposedLawAllowsMonumentsForAll is { } option ? KingdomLaw.Monuments.GetProposalLabel(stringProvider, (int)option) : null;

    public string FormatLawLabel(IStringProvider stringProvider, string lawChoicesArrayKey, int proposedLawIndex, string lawNameResKey) =>
        KingdomLaw.FormatLabel(stringProvider, lawChoicesArrayKey, proposedLawIndex, lawNameResKey);
}
