/*
 * Turns the click on a law's option into a proposal to the kingdom. The click handlers all lead to
 * Propose, which first asks CheckForLawChangePossibility whether the player may propose anything
 * now, then has him confirm, and last calls ProposeLaw. The kingdom decides each time, and its
 * LawRefusal is only translated here into a toast, a sound or a redrawn page. The page's kingdom
 * may change during the popup, so Propose keeps hold of the one it began with.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Game.Screens.Realm;

/// <content>The king's clicks: the kingdom takes a proposal or says why not.</content>
public sealed partial class LawsScreen
{
    public void OnAuthorityClick(int authorityIndex) => Propose(KingdomLaw.Authority, authorityIndex);

    public void OnTaxClick(int taxIndex) => Propose(KingdomLaw.Taxes, taxIndex);

    public void OnInheritanceClick(int inheritenceIndex) => Propose(KingdomLaw.Inheritance, inheritenceIndex);

    public void OnLawReplaceAdvisorClick(int index) => Propose(KingdomLaw.ReplacementAdvisor, index);

    public void OnLawForeignMarriageClick(int index) => Propose(KingdomLaw.ForeignMarriage, index);

    public void OnLawDuelsClick(int index) => Propose(KingdomLaw.Duels, index);

    public void OnDukesProposeLawClick(int index) => Propose(KingdomLaw.DukesProposeLaws, index);

    public void OnCastlesUpkeepLawClick(int index) => Propose(KingdomLaw.CastleUpkeep, index);

    public void OnMonumentsConstructionClick(int index) => Propose(KingdomLaw.Monuments, index);

    /// <summary>
    /// Not a silent check: a refusal that has a text is shown as a toast and the page is redrawn.
    /// Without a kingdom the result is false, as null does not equal LawRefusal.None.
    /// </summary>
    public bool CheckForLawChangePossibility()
    {
        if (TellRefusal() is { } refusal)
        {
            Toast(refusal);
            UpdateUi();
        }

        // Asked again instead of relying on TellRefusal, whose null also stands for a missing
        // kingdom or a refusal it has no text for.
        return kingdom?.GetLawRefusal(GetPlayerNpc(false), GetWorld().CurrenDayIndex) == LawRefusal.None;
    }

    /// <summary>Why no law at all can be proposed by the player now; null when one can.</summary>
    private string TellRefusal() => kingdom?.GetLawRefusal(GetPlayerNpc(false), GetWorld().CurrenDayIndex) switch
    {
        LawRefusal.OnlyTheKing => GetString("laws_change_error_king"),
        LawRefusal.TooSoon => GetNextChangeText(),
        _ => null,
    };

    private void Propose(KingdomLaw law, int option) => Run(async () =>
    {
        if (!CheckForLawChangePossibility())
        {
            return;
        }

        // By the time he answers the player may rule another kingdom, and the page show that one.
        var kingdom = this.kingdom;
        // The question is put only when this option is open. If a technology is missing, say, the
        // popup is skipped and ProposeLaw below gives the reason.
        if (kingdom.GetProposalRefusal(GetWorld(), GetPlayerNpc(false), law, option) == LawRefusal.None
            && !await DisplayConfirmPopup(GetString("laws_propose_title"), GetProposalQuestion(law, option)))
        {
            return;
        }

        // World and player are fetched anew, because the answer may have come late; the result is
        // judged by how things stand now.
        switch (kingdom.ProposeLaw(GetWorld(), GetPlayerNpc(false), law, option))
        {
            case LawRefusal.None:
                PlaySound(FxManager.AvailableSounds.SUCCESS);
                ScrollRect.ScrollToTop();
                UpdateUi();
                break;
            case LawRefusal.Technology:
                Toast(GetString(law.TechnologyErrorKey, GetRequiredTechnologyName(law, option)));
                UpdateUi();
                break;
            // The check at the start has already ruled this out, so here the player has lost the
            // crown in the meantime.
            case LawRefusal.OnlyTheKing:
                ToastWithTranslation("activities_not_any_more");
                UpdateUi();
                break;
        }
    });

    /// <summary>
    /// Called before the popup opens, so the kingdom field is still the one that Propose holds. The
    /// warning about lost opinion is added only for options that anger the lords.
    /// </summary>
    private string GetProposalQuestion(KingdomLaw law, int option)
    {
        var question = GetString(
            "laws_propose_confirm", law.GetProposalLabel(this, option), VeyrandKingdom.VotesOfADuke, VeyrandKingdom.YearsBetweenLaws);
        return law.AngersLords(kingdom, option) ? $"{question} {GetString("laws_propose_burden", VeyrandKingdom.OpinionLostByBadLaw)}" : question;
    }

    private string GetNextChangeText() => GetString("laws_change_error_date", GetWorld().GetDateForDay(kingdom.DayForNextLawChange));

    /// <summary>
    /// An option that needs no technology gives an empty text.
    /// </summary>
    private static string GetRequiredTechnologyName(KingdomLaw law, int option) =>
        law.GetRequiredTechnology(option) is { } subtype ? VeyrandTechEngine.Instance.GetTechnologyBySubtype(subtype).GetName() : "";
}
