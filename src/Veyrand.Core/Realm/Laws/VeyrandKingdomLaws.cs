using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>The law on who may raise monuments in a kingdom.</summary>
public class VeyrandKingdomLaws
{
    public VeyrandKingdom.LawGenericChoices LawAllowsMonumentsForAll;
    public VeyrandKingdom.LawGenericChoices? ProposedLawAllowsMonumentsForAll;

    public int DayOfNewLawProposal { get; set; }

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

    public string GetCurrentProposedLawLabel(IStringProvider stringProvider) => ProposedLawAllowsMonumentsForAll == null
        ? null
        : FormatLawLabel(stringProvider, "laws_generic_choices", (int)ProposedLawAllowsMonumentsForAll.Value, "laws_monuments_building");

    public string FormatLawLabel(IStringProvider stringProvider, string lawChoicesArrayKey, int proposedLawIndex, string lawNameResKey)
    {
        var choice = stringProvider.GetStringArray(lawChoicesArrayKey).ElementAtOrDefault(proposedLawIndex) ?? "";
        return stringProvider.GetString("laws_change_in_progress_formatter", choice.Bold(), stringProvider.GetString(lawNameResKey).Bold());
    }
}
