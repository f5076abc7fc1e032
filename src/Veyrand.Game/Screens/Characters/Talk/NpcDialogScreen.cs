using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A short talk with somebody: three things to say, each taken as his nature has it, and what he thinks of the player afterwards.</summary>
public sealed class NpcDialogScreen : GenericNpcDialogScreen
{
    /// <summary>The signs of the subjects, in their order.</summary>
    private static readonly string[] SubjectSprites =
        ["talent-economy", "talent-diplomacy", "talent-intrigue", "talent-war", "talent-learning", "HEART", "hand", "mood"];

    private readonly List<DialogChoiceCell> choiceCells = [];
    private VeyrandNpc playerNpc;
    private VeyrandNpc selectedNpc;
    private CourtTalk talk;

    public AvatarView PartnerAvatarView;
    public RichLabel PartnerNameLabel;
    public RichLabel PartnerRoleLabel;
    public TalentsView PartnerTalents;
    public HorizontalStackPanel PartnerTraits;
    public OpinionView PartnerOpinion;
    public Picture Scene;
    public CanvasGroup Ending;
    public RichLabel OutcomeLabel;

    private static VeyrandConversationMetadatas Texts => CatalogueShelf.Get<VeyrandConversationMetadatas>("conversations");

    public static string GetScreenLink() => "Npc/NpcDialog";

    public override string GetScreenNameForAnalytics() => "SCREEN_NPC_DIALOG";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        playerNpc = GetPlayerNpc(false);
        selectedNpc = args is NpcDialogArgs { NpcId: not null } dialogArgs ? GetNpcById(dialogArgs.NpcId) : null;
        if (selectedNpc is not { IsDead: false } || selectedNpc == playerNpc)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        talk = new CourtTalk(Texts, playerNpc, selectedNpc, ((NpcDialogArgs)args).IsTopicConversation);
        InitialDelayFadeQuestionButtons = 0.6f;
        ShowPartner();
        AddDialogCell(talk.GetOpening(), selectedNpc);
        OfferTopics();
    }

    public override void Finish(bool shouldEnablePreviousScreen = true)
    {
        base.Finish(shouldEnablePreviousScreen);
        ReleaseGame();
    }

    public void OnFinishDateClick() => Finish();

    public void OnPartnerClick() => SeeNpcDetails(selectedNpc);

    protected override void OnChoiceSelected(DialogChoice replyOption)
    {
        choiceCells.ForEach(cell => cell.Widget.Destroy());
        choiceCells.Clear();

        var topic = (TalkTopic)replyOption.Tag;
        var isPleased = talk.Say(topic);
        var reply = (isPleased ? topic.PleasedReply : topic.ColdReply).GetText();
        AddDialogCell(replyOption.Text, playerNpc);
        AddDialogCell(reply, selectedNpc).SetMood(isPleased, GetString(isPleased ? "npc_dialog_pleased" : "npc_dialog_not_pleased", GetFirstName(selectedNpc)));
        if (talk.IsOver)
        {
            Conclude(replyOption.Text, reply);
        }
        else
        {
            OfferTopics();
        }

        Run(ScrollToNewest);
    }

    protected override DialogChoiceCell AddChoiceCell(int index, DialogChoice replyOption)
    {
        var cell = base.AddChoiceCell(index, replyOption);
        var subject = (int)((TalkTopic)replyOption.Tag).Subject;
        cell.Icon.Sprite = SubjectSprites[subject];
        cell.ChoiceButton.Tooltip = GetStringArray("npc_dialog_subjects")[subject];
        choiceCells.Add(cell);
        return cell;
    }

    protected override string TransformText(string text)
    {
        var role = playerNpc.GetRelationshipLabelWithOtherNpc(this, selectedNpc, false) ?? GetString("npc_dialog_rel_friend");
        text = text.Replace("{PLAYER}", GetFirstName(playerNpc)).Replace("{REL}", role.ToLower(CultureInfo.CurrentCulture));
        return DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(base.TransformText(text), playerNpc);
    }

    private static string GetFirstName(VeyrandNpc npc) => RichText.Escape(npc.GetCompleteName());

    private void OfferTopics()
    {
        var topics = talk.OfferTopics();
        for (var i = 0; i < topics.Count; i++)
        {
            AddChoiceCell(i, new DialogChoice { Index = i, Text = topics[i].Line.GetText(), Tag = topics[i] });
        }
    }

    /// <summary>What was said counts at once: nobody leaves by the back door to unsay it.</summary>
    private void Conclude(string message, string reply)
    {
        var change = talk.Conclude(message, reply);
        ShowOpinion();
        PartnerOpinion.RelationshipCard.AnimateHeartIcon();
        var key = talk.IsReactionPositive ? "npc_dialog_result_positive" : talk.IsRomance ? "npc_dialog_result_romance" : "npc_dialog_result_negative";
        var outcome = DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(GetString(key, GetFirstName(selectedNpc)), selectedNpc);
        var number = change.ToString("+0;-0", CultureInfo.CurrentCulture);
        OutcomeLabel.Text = change == 0 ? outcome : $"{outcome} <color={(change > 0 ? "good" : "bad")}><b>{number}</b></color>";
        AnimationUtils.FadeIn(Ending);
    }

    private void ShowPartner()
    {
        ToolbarTitle.Title = GetString("npc_dialog_title", GetFirstName(selectedNpc));
        Scene.Sprite = playerNpc.SpouseId == selectedNpc.Id ? "events/romance-2" : "events/palace";
        PartnerAvatarView.SetNpc(selectedNpc);
        PartnerNameLabel.Text = RichText.Escape(selectedNpc.GetDisplayName(false, true));
        var role = selectedNpc.GetRelationshipLabelWithOtherNpc(this, playerNpc, true);
        var setting = talk.IsRomance ? Texts.ListRomanceSettings.Sample().GetText() : null;
        PartnerRoleLabel.Text = string.Join(
            " · ", new[] { role, GetString("npc_dialog_age", selectedNpc.Age), setting }.Where(text => !string.IsNullOrEmpty(text)));
        PartnerTalents.SetOwnAttributes(selectedNpc);
        foreach (var trait in VeyrandNpcTraitEngine.Instance.GetListNpcTraits(selectedNpc))
        {
            InstantiateTemplate<TraitMark>(new UiTemplate("Characters/Family/TraitMark"), PartnerTraits).SetTrait(trait);
        }

        ShowOpinion();
    }

    private void ShowOpinion() =>
        PartnerOpinion.SetRelationship(VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(playerNpc, selectedNpc, true));

    /// <summary>The new rows have their height only after some frames.</summary>
    private async Task ScrollToNewest()
    {
        await DelayAsync(150);
        ScrollRect.ScrollToBottom();
    }
}
