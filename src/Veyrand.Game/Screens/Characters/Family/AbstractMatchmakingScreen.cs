using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using Verdict = Veyrand.Core.Characters.VeyrandCharacterEngine.MatchmakingType;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A page on which somebody on the player's side is offered a partner: what is answered, and the yes that binds them.</summary>
public abstract class AbstractMatchmakingScreen : AbstractPlayerScreen
{
    protected VeyrandNpc playerProposedNpc;
    protected VeyrandNpc aiProposedNpc;

    public ScreenHeader Header;
    public TalentsView AttributesContainer;
    public Button AiParentCard;
    public AvatarView AiProposedParentNpcAvatarView;
    public LinkableText AiParentLabel;

    protected bool IsAcceptable => GetVerdict() is < Verdict.NotAcceptableDead or > Verdict.NotAcceptablePrison;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    /// <summary>The parent who answers for a partner under age; null for an adult.</summary>
    private VeyrandNpc Representative => aiProposedNpc == null ? null : Characters.GetParentAiNpcForMatchmaking(aiProposedNpc);

    private bool IsCourtship => playerProposedNpc.IsPlayer && playerProposedNpc.IsGrownUp && GetSaveSettings().IsUsingCourtshipV2;

    public void OnParentClick()
    {
        if (Representative is { } parent)
        {
            SeeNpcDetails(parent);
        }
    }

    protected override void OnCreated() => AiParentLabel.ParentScreen = this;

    /// <summary>Those who would say yes; the player is told when there is nobody.</summary>
    protected List<VeyrandNpc> FindWillingPartners(int maxResults)
    {
        var found = VeyrandLoveEngine.Instance.GetListAutoMatchmakingPartners(GetWorld(), GetPlayerNpc(false), playerProposedNpc, maxResults);
        if (found.Count == 0)
        {
            Toast(GetString("npc_matchmaking_make_it_work_empty", playerProposedNpc.GetDisplayName()));
        }

        return found;
    }

    /// <summary>Fills what both pages have; the button says whether a yes begins a courtship, a marriage or a promise between children.</summary>
    protected void ShowParties(Button acceptButton)
    {
        Header.Title = GetString("match_title", playerProposedNpc.FirstName);
        acceptButton.Text = GetString(IsCourtship ? "match_court" : playerProposedNpc.IsGrownUp ? "match_marry" : "match_betroth");
        AttributesContainer.SetActive(aiProposedNpc != null);
        if (aiProposedNpc != null)
        {
            AttributesContainer.SetNpc(aiProposedNpc);
        }

        AiParentCard.Visible = Representative != null;
        if (Representative is { } parent)
        {
            AiProposedParentNpcAvatarView.SetNpc(parent);
            ((RichLabel)AiParentLabel.Widget).Text =
                GetString("npc_matchmaking_represented_by", aiProposedNpc.GetDisplayName(true), parent.GetDisplayName(true));
        }
    }

    protected string GetAnswer()
    {
        var (own, partner) = (playerProposedNpc.GetDisplayName(true), aiProposedNpc.GetDisplayName(true));
        var speaker = Representative?.GetDisplayName(true) ?? partner;
        return GetVerdict() switch
        {
            Verdict.NotAcceptableDead => GetString("npc_matchmaking_result_dead"),
            Verdict.NotAcceptableAlreadyMarried => GetString("npc_matchmaking_result_already_married"),
            Verdict.NotAcceptableParentDontLikePlayer => GetString("npc_matchmaking_result_dont_like_you", speaker),
            Verdict.NotAcceptableParentDontLikeProposedPlayer => GetString("npc_matchmaking_result_dont_like_you_parent", speaker, own),
            Verdict.NotAcceptablePlayerProposedDontLikePlayer => GetString("npc_matchmaking_result_dont_want_matchmaker", own),
            Verdict.NotAcceptableDontLikeEachOther => GetString("npc_matchmaking_result_dont_like_other", own, partner),
            Verdict.NotAcceptableAiProposeDoesntLikeYou => GetString("npc_matchmaking_result_dont_like_you", partner),
            Verdict.NotAcceptableRankDifference => GetString("npc_matchmaking_result_rank", speaker),
            Verdict.NotAcceptableBothRuling => GetString("npc_matchmaking_error_both_ruling"),
            Verdict.NotAcceptableDifferentReligion => GetString("npc_matchmaking_result_different_religion", partner),
            Verdict.NotAcceptableLawForbidsForeignMarriage => GetString("npc_matchmaking_result_law_foreign_kingdom_forbids"),
            Verdict.NotAcceptableCourting => GetString("npc_matchmaking_result_courting"),
            Verdict.NotAcceptablePrison => GetString("npc_matchmaking_result_prison"),
            _ => GetString(IsCourtship ? "npc_matchmaking_result_courtship" : "npc_matchmaking_result_good"),
        };
    }

    /// <summary>Asks once more, since the answer on show may be a few days old, and tells what came of it.</summary>
    protected async Task<bool> Conclude()
    {
        if (!IsAcceptable)
        {
            Toast(GetAnswer());
            return false;
        }

        var hasDeclined = false;
        if (!await VeyrandLoveEngine.Instance.ValidateMatchmakingMarriage(
            async (title, hint) =>
            {
                hasDeclined = !await DisplayConfirmPopup(title, hint);
                return !hasDeclined && IsAcceptable;
            },
            GetPlayerNpc(false),
            playerProposedNpc,
            aiProposedNpc,
            Representative))
        {
            Toast(hasDeclined ? null : IsAcceptable ? GetString("activities_not_any_more") : GetAnswer());
            return false;
        }

        var outcome = playerProposedNpc.SpouseId != aiProposedNpc.Id ? "match_courting" : playerProposedNpc.IsGrownUp ? "match_married" : "match_betrothed";
        Toast(GetString(outcome, playerProposedNpc.FirstName, aiProposedNpc.FirstName));
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        return true;
    }

    private Verdict GetVerdict() => Characters.TryMatchmakingBetweenNpcs(GetWorld(), playerProposedNpc, aiProposedNpc, GetPlayerNpc(false), Representative);
}
