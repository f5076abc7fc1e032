/*
 * Holds two people, playerProposedNpc and aiProposedNpc, and redraws the whole match from them on
 * entry and on each game loop update. Going in sets the first from the args; coming back from the
 * picker brings a second, which OnNpcPicked sorts onto the right side. UpdateUi then lets a spouse
 * override any pick and decides which buttons, answer or invitation to show. Conclude,
 * IsAcceptable, GetAnswer and FindWillingPartners are inherited.
 */
using Veyrand.Core.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Pairs somebody on the player's side with a partner of the player's choice, and tells whether they would have each other.</summary>
public sealed class NpcMatchmakingScreen : AbstractMatchmakingScreen
{
    private const int MakeItWorkMaxResults = 15;

    public AvatarView PlayerProposedNpcAvatarView;
    public RichLabel PlayerProposedNpcName;
    public RichLabel PlayerProposedNpcInfo;
    public AvatarView AiProposedNpcAvatarView;
    public RichLabel AiProposedNpcName;
    public RichLabel AiProposedNpcInfo;
    public LinkableText ResultLabel;
    public RichLabel InviteLabel;
    public Button PickPartnerButton;
    public Button AcceptMatchButton;
    public Button MakeItWorkButton;

    /// <summary>Whoever was picked, else whoever is being courted already.</summary>
    private VeyrandNpc Partner => aiProposedNpc ?? VeyrandLoveEngine.GetCourtedNpc(playerProposedNpc);

    public static string GetScreenLink() => "Npc/NpcMatchmaking";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            playerProposedNpc = (args as NpcMatchmakingArgs)?.PlayerProposedNpc;
        }
        else if (args is NpcPickerResult { SelectedNpc: { } npc })
        {
            // Reached only with a real choice: returning without one leaves both people as they
            // were.
            OnNpcPicked(npc);
        }

        ShowOrLeave(playerProposedNpc != null && GetPlayerNpc(false) != null, UpdateUi);
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    public void OnPickPartnerClick()
    {
        var partners = VeyrandLoveEngine.Instance.GetListPotentialPartners(GetPlayerNpc(false), playerProposedNpc);
        NavigateToScreen(
            NpcPickerScreen.GetScreenLink(),
            new NpcPickerArgs(GetString("npc_matchmaking_find"), partners, NpcPickerScreen.NpcPickerConfig.Matchmaking, true, -1));
    }

    public void OnPlayerProposedClick() => SeeNpcDetails(playerProposedNpc);

    public void OnAiProposedClick()
    {
        // With nobody picked or courted, the empty portrait serves as a second way into the
        // picker.
        if (Partner is { } partner)
        {
            SeeNpcDetails(partner);
        }
        else
        {
            OnPickPartnerClick();
        }
    }

    public void OnAcceptMatchClick() => Run(async () =>
    {
        if (await Conclude())
        {
            Finish();
        }
    });

    public void OnMakeItWorkClick()
    {
        // The search runs here first, so the next screen opens only when at least one willing
        // partner turns up; otherwise the player stays here.
        if (FindWillingPartners(MakeItWorkMaxResults).Count > 0)
        {
            NavigateToScreen(NpcEasyMatchmakingScreen.GetScreenLink(), new NpcDetailsArgs(playerProposedNpc.Id));
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ResultLabel.ParentScreen = this;
    }

    private void OnNpcPicked(VeyrandNpc selectedNpc)
    {
        // The player's side must hold the player or a child of the player. If an outsider X was
        // being matched and the player picks daughter D, D moves to the player's side and X
        // becomes the partner; picking an outsider only replaces the partner.
        var isOwn = selectedNpc.IsPlayer || selectedNpc.IsChildrenOf(GetPlayerNpc(false));
        (playerProposedNpc, aiProposedNpc) = isOwn ? (selectedNpc, playerProposedNpc) : (playerProposedNpc, selectedNpc);
    }

    private void UpdateUi()
    {
        // The game loop calls this too, even when no person was set on entry.
        if (playerProposedNpc == null)
        {
            return;
        }

        // A spouse found by id takes the place of any earlier pick; without one the pick stays.
        aiProposedNpc = GetNpcById(playerProposedNpc.SpouseId) ?? aiProposedNpc;
        var isTaken = !string.IsNullOrEmpty(playerProposedNpc.SpouseId);
        // Someone merely courted does not count here: Partner still shows the face, but the answer
        // and the accept button stay hidden until that person is picked.
        var hasPartner = aiProposedNpc != null && !isTaken;
        ShowParties(AcceptMatchButton);
        ShowPerson(playerProposedNpc, PlayerProposedNpcAvatarView, PlayerProposedNpcName, PlayerProposedNpcInfo);
        PickPartnerButton.Visible = MakeItWorkButton.Visible = !isTaken;
        ShowPerson(Partner, AiProposedNpcAvatarView, AiProposedNpcName, AiProposedNpcInfo);
        var result = (RichLabel)ResultLabel.Widget;
        result.Visible = hasPartner;
        // Must be set before the colour and the look below, which read it back.
        AcceptMatchButton.Visible = hasPartner && IsAcceptable;
        result.Text = hasPartner ? GetAnswer() : "";
        result.TextColor = AcceptMatchButton.Visible ? "good" : "bad";
        PickPartnerButton.Look = AcceptMatchButton.Visible ? "light" : "primary";
        InviteLabel.Visible = !hasPartner;
        InviteLabel.Text = GetInvitation();
    }

    /// <summary>
    /// The first case that holds wins: married, then courting, then the plain invitation.
    /// </summary>
    private string GetInvitation() =>
        GetNpcById(playerProposedNpc.SpouseId) is { } spouse ? GetString("match_taken", playerProposedNpc.FirstName, spouse.FirstName)
        : VeyrandLoveEngine.GetCourtedNpc(playerProposedNpc) is { } beloved ? GetString("match_courting", playerProposedNpc.FirstName, beloved.FirstName)
        : GetString("match_invite");

    private void ShowPerson(VeyrandNpc npc, AvatarView avatar, RichLabel name, RichLabel info)
    {
        name.Text = npc?.GetDisplayName() ?? "";
        info.Text = npc == null ? "" : GetString("npc_picker_age", npc.Age);
        if (npc == null)
        {
            avatar.SetGenericAvatar();
        }
        else
        {
            avatar.SetNpc(npc);
        }
    }
}
