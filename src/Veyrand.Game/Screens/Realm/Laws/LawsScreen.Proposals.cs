using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;

namespace Veyrand.Game.Screens.Realm;

/// <content>Proposing a law: only a king, only every five years, and only what his scholars understand.</content>
public sealed partial class LawsScreen
{
    // What each option of a law needs, in the order of its options.
    private static readonly Subtype?[] AuthorityTechnologies = [null, Subtype.LearningLawMediumAuthority, Subtype.LearningLawHighAuthority];
    private static readonly Subtype?[] TaxTechnologies = [null, null, Subtype.EconomyTaxMedium, Subtype.EconomyTaxHigh, Subtype.EconomyTaxOutrageous];
    private static readonly Subtype?[] InheritanceTechnologies = [Subtype.LearningLawFirstHeirInheritance];

    public void OnAuthorityClick(int authorityIndex) => Propose(
        authorityIndex,
        (int)kingdom.Authority,
        kingdom.ProposedAuthority != null,
        index => kingdom.ProposedAuthority = (VeyrandKingdom.RoyalAuthority)index,
        AuthorityTechnologies,
        "laws_authority_change_error_technological");

    public void OnTaxClick(int taxIndex) => Propose(
        taxIndex,
        (int)kingdom.KingdomTaxLevel,
        kingdom.ProposedTaxLevel != null,
        index => kingdom.ProposedTaxLevel = (VeyrandCounty.TaxLevels)index,
        TaxTechnologies,
        "laws_tax_change_error_technological");

    public void OnInheritanceClick(int inheritenceIndex) => Propose(
        inheritenceIndex,
        (int)kingdom.KingdomInheritanceRule,
        kingdom.ProposedInheritanceRule != null,
        index => kingdom.ProposedInheritanceRule = (VeyrandKingdom.InheritanceRule)index,
        InheritanceTechnologies,
        "laws_inheritance_error_technological");

    public void OnLawReplaceAdvisorClick(int index) => Propose(
        index,
        (int)kingdom.KingdomLawReplacementAdvisor,
        kingdom.ProposedLawReplacementAdvisor != null,
        choice => kingdom.ProposedLawReplacementAdvisor = (VeyrandKingdom.LawGenericChoices)choice);

    public void OnLawForeignMarriageClick(int index) => Propose(
        index,
        (int)kingdom.KingdomLawForeignMarriage,
        kingdom.ProposedLawForeignMarriage != null,
        choice => kingdom.ProposedLawForeignMarriage = (VeyrandKingdom.LawGenericChoices)choice);

    public void OnLawDuelsClick(int index) => Propose(
        index,
        (int)kingdom.KingdomLawDuels,
        kingdom.ProposedLawDuels != null,
        choice => kingdom.ProposedLawDuels = (VeyrandKingdom.LawDuels)choice);

    public void OnDukesProposeLawClick(int index) => Propose(
        index,
        (int)kingdom.KingdomLawDukesProposeLaws,
        kingdom.ProposedLawDukesProposeLaws != null,
        choice => kingdom.ProposedLawDukesProposeLaws = (VeyrandKingdom.LawGenericChoices)choice);

    public void OnCastlesUpkeepLawClick(int index) => Propose(
        index,
        (int)kingdom.LawCastleUpkeepByKing,
        kingdom.ProposedCastleUpkeepLaw != null,
        choice => kingdom.ProposedCastleUpkeepLaw = (VeyrandKingdom.LawGenericChoices)choice);

    public void OnMonumentsConstructionClick(int index) => Propose(
        index,
        (int)kingdom.GetLaws().LawAllowsMonumentsForAll,
        kingdom.GetLaws().ProposedLawAllowsMonumentsForAll != null,
        choice => kingdom.GetLaws().ProposedLawAllowsMonumentsForAll = (VeyrandKingdom.LawGenericChoices)choice);

    public bool CheckForLawChangePossibility()
    {
        if (kingdom == null)
        {
            return false;
        }

        var refusal = GetPlayerNpc(false).GetHighestJob()?.Type != JobType.King ? GetString("laws_change_error_king")
            : !kingdom.CanEnactNewLaw(GetWorld().CurrenDayIndex) ? GetString("laws_change_error_date", GetWorld().GetDateForDay(kingdom.DayForNextLawChange))
            : null;
        if (refusal == null)
        {
            return true;
        }

        Toast(refusal);
        UpdateUi();
        return false;
    }

    private void Propose(int index, int current, bool isPending, Action<int> propose, Subtype?[] technologies = null, string technologyErrorKey = null)
    {
        if (!CheckForLawChangePossibility() || isPending || index == current)
        {
            return;
        }

        if (GetMissingTechnology(technologies ?? [], index) is { } missing)
        {
            Toast(GetString(technologyErrorKey, missing.GetName()));
            UpdateUi();
            return;
        }

        propose(index);
        kingdom.GetLaws().OnLawProposed(GetWorld());
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        ScrollRect.ScrollToTop();
        UpdateUi();
    }
}
