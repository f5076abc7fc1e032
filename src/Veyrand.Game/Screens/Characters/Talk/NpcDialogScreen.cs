using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A short talk in the player's own words: three things to say, and what the other one thinks of him afterwards.</summary>
public sealed class NpcDialogScreen : GenericNpcDialogScreen
{
    private const int ConfigMinIntroScreenDurationMs = 2500;
    private const int ConfigTimeBetweenMessages = 500;
    private const string NetworkError = "npc_dialog_network_error";

    private VeyrandNpc playerNpc;
    private VeyrandNpc selectedNpc;
    private NpcConversation conversation;

    public AvatarView PartnerAvatarView;
    public RichLabel PartnerNameLabel;
    public RichLabel PartnerRoleLabel;
    public TalentsView PartnerTalents;
    public HorizontalStackPanel PartnerTraits;
    public OpinionView PartnerOpinion;
    public Picture Scene;
    public Panel InstructionsPopup;
    public AvatarView IntroductionAvatarView;
    public RichLabel IntroNpcName;
    public RichLabel IntroMeetingTypeLabel;
    public RichLabel LoadingLayout;
    public HorizontalStackPanel WritingLayout;
    public TextField MessageField;
    public Button SendButton;
    public Button ContinueButton;

    private static VeyrandConversationMetadatas Texts => CatalogueShelf.Get<VeyrandConversationMetadatas>("conversations");

    private string PartnerName => RichText.Escape(selectedNpc.GetDisplayName());

    public static string GetScreenLink() => "Npc/NpcDialog";

    public override string GetScreenNameForAnalytics() => "SCREEN_NPC_DIALOG";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        playerNpc = GetPlayerNpc(canUseCache: false);
        selectedNpc = args is NpcDialogArgs { NpcId: not null } dialogArgs ? GetNpcById(dialogArgs.NpcId) : null;
        if (selectedNpc is not { IsDead: false } || selectedNpc == playerNpc)
        {
            Run(WaitAndFinishScreen);
        }
        else if (!BackendService.Instance.IsLoggedIn)
        {
            ToastWithTranslation(NetworkError);
            Run(WaitAndFinishScreen);
        }
        else
        {
            conversation = new NpcConversation(playerNpc, selectedNpc, ((NpcDialogArgs)args).IsTopicConversation);
            ShowPartner();
            Run(CheckDateCanStart);
        }
    }

    public void OnSendMessageClick() => Run(async () =>
    {
        var text = MessageField.Text;
        if (!SendButton.Enabled)
        {
            return;
        }

        if (string.IsNullOrEmpty(Strings.CleanInput(text)))
        {
            ToastWithTranslation("npc_dialog_write");
            return;
        }

        MessageField.Text = "";
        InstructionsPopup.Visible = false;
        AllowWriting(isAllowed: false);
        CreateMessageCell(text, playerNpc);
        AnimationUtils.FadeIn(LoadingLayout);
        var reply = await AskServer(conversation.Say(text));
        AnimationUtils.FadeOut(LoadingLayout);
        if (reply is { success: true, IsNsfw: true })
        {
            conversation.OnInsult();
            Toast(GetString("npc_dialog_nsfw_message", PartnerName));
            Withdraw();
            return;
        }

        if (reply is { success: true, Response.Length: > 0 })
        {
            conversation.OnReply(text, reply);
            CreateMessageCell(reply.Response, selectedNpc);
        }
        else
        {
            Toast(reply is { success: false, message.Length: > 0 } ? RichText.Escape(reply.message) : GetString(NetworkError));
        }

        WritingLayout.Visible = !conversation.IsOver;
        ContinueButton.Visible = conversation.IsOver;
        AllowWriting(!conversation.IsOver);
    });

    public void OnFinishDateClick()
    {
        ContinueButton.Enabled = false;
        if (conversation.Conclude() < 0)
        {
            Toast(DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(GetString("npc_dialog_result_negative", PartnerName), selectedNpc));
        }

        Finish();
    }

    public void OnPartnerClick() => SeeNpcDetails(selectedNpc);

    protected override void OnCreated() => MessageField.Submitted += _ => OnSendMessageClick();

    /// <summary>What was typed or came from the service is shown as it stands.</summary>
    protected override string TransformText(string text) => RichText.Escape(text);

    private async Task CheckDateCanStart()
    {
        if (await AskServer(IlvaneApi.Ping()) == null)
        {
            ToastWithTranslation(NetworkError);
            Withdraw();
            return;
        }

        await DelayAsync(ConfigMinIntroScreenDurationMs);
        await StartDate();
    }

    private async Task StartDate()
    {
        CreateMessageCell(conversation.Open(Texts), selectedNpc);
        await DelayAsync(ConfigTimeBetweenMessages);
        AnimationUtils.FadeIn(WritingLayout);
        AllowWriting(isAllowed: true);
    }

    private void AllowWriting(bool isAllowed)
    {
        MessageField.Enabled = SendButton.Enabled = isAllowed;
        if (isAllowed && IsActive)
        {
            MessageField.SetKeyboardFocus();
        }
    }

    private void CreateMessageCell(string text, VeyrandNpc author)
    {
        AnimationUtils.FadeIn(AddDialogCell(text, author).Widget);
        Run(ScrollToNewest);
    }

    private void ShowPartner()
    {
        var name = RichText.Escape(selectedNpc.GetCompleteName());
        ToolbarTitle.Title = GetString("npc_dialog_title", name);
        LoadingLayout.Text = GetString("npc_dialog_thinking", name);
        Scene.Sprite = StoryPicture.Tell(playerNpc.SpouseId == selectedNpc.Id ? "events/romance-2" : "events/palace", playerNpc, selectedNpc);
        IntroNpcName.Text = RichText.Escape(selectedNpc.FirstName);
        IntroductionAvatarView.SetNpc(selectedNpc);
        IntroMeetingTypeLabel.Visible = conversation.IsRomance;
        IntroMeetingTypeLabel.Text = conversation.IsRomance ? Texts.ListRomanceSettings.Sample().GetText() : "";
        PartnerAvatarView.SetNpc(selectedNpc);
        PartnerNameLabel.Text = RichText.Escape(selectedNpc.GetDisplayName(false, true));
        var role = selectedNpc.GetRelationshipLabelWithOtherNpc(this, playerNpc, true);
        PartnerRoleLabel.Text = string.Join(" · ", new[] { role, GetString("npc_dialog_age", selectedNpc.Age) }.Where(text => !string.IsNullOrEmpty(text)));
        PartnerTalents.SetOwnAttributes(selectedNpc);
        foreach (var trait in VeyrandNpcTraitEngine.Instance.GetListNpcTraits(selectedNpc))
        {
            InstantiateTemplate<TraitMark>(new UiTemplate("Characters/Family/TraitMark"), PartnerTraits).SetTrait(trait);
        }

        PartnerOpinion.SetRelationship(VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(playerNpc, selectedNpc, canCreate: true));
    }

    /// <summary>The new rows have their height only after some frames.</summary>
    private async Task ScrollToNewest()
    {
        await DelayAsync(150);
        ScrollRect.ScrollToBottom();
    }
}
