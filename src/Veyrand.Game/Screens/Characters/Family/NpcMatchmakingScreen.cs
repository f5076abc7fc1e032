using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using ListView = Veyrand.Game.UI.ListView;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Finds a husband or a wife for the player or for somebody of his: who could be asked, what they would answer, and what it would bring.</summary>
public sealed class NpcMatchmakingScreen : AbstractPlayerScreen
{
    private const int DaysBetweenSearches = 30;

    private VeyrandNpc playerProposedNpc;
    private VeyrandNpc aiProposedNpc;
    private List<Match> matches = [];
    private Match match;
    private bool isPickingForWhom;
    private int dayOfSearch;

    public ScreenHeader Header;
    public AvatarView PlayerProposedNpcAvatarView;
    public RichLabel PlayerProposedNpcName;
    public RichLabel PlayerProposedNpcInfo;
    public AvatarView AiProposedNpcAvatarView;
    public RichLabel AiProposedNpcName;
    public RichLabel AiProposedNpcInfo;
    public TalentsView AttributesContainer;
    public Button AiParentCard;
    public AvatarView AiProposedParentNpcAvatarView;
    public LinkableText AiParentLabel;
    public Panel ResultCard;
    public LinkableText ResultLabel;
    public LinkableText ConsequencesLabel;
    public RichLabel InviteLabel;
    public Button AcceptMatchButton;
    public Button MakeItWorkButton;
    public ListView Candidates;

    public static string GetScreenLink() => "Npc/NpcMatchmaking";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            if (args is NpcPickerResult { SelectedNpc: { } npc })
            {
                OnNpcPicked(npc);
            }
        }
        else
        {
            playerProposedNpc = (args as NpcMatchmakingArgs)?.PlayerProposedNpc;
        }

        if (playerProposedNpc == null || GetPlayerNpc(false) == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        FindCandidates();
        if (!fromBack && matches.Exists(candidate => candidate.Suitor.IsPlayer))
        {
            aiProposedNpc = GetPlayerNpc(false);
        }

        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        if (GetWorld().CurrenDayIndex - dayOfSearch >= DaysBetweenSearches
            || matches.Exists(candidate => candidate.Suitor.IsDead || !string.IsNullOrEmpty(candidate.Suitor.SpouseId)))
        {
            FindCandidates();
        }

        UpdateUi();
    }

    /// <summary>Opens the long list, which can be searched by name.</summary>
    public void OnPickPartnerClick()
    {
        isPickingForWhom = false;
        OpenPicker("npc_matchmaking_find", matches.ConvertAll(candidate => candidate.Suitor));
    }

    public void OnPickForWhomClick()
    {
        isPickingForWhom = true;
        OpenPicker("match_for_whom", FindWards());
    }

    public void OnPlayerProposedClick() => SeeNpcDetails(playerProposedNpc);

    public void OnAiProposedClick()
    {
        if (aiProposedNpc == null)
        {
            OnPickPartnerClick();
        }
        else
        {
            SeeNpcDetails(aiProposedNpc);
        }
    }

    public void OnParentClick()
    {
        if (match?.Representative is { } parent)
        {
            SeeNpcDetails(parent);
        }
    }

    public void OnAcceptMatchClick() => Run(async () =>
    {
        // The answer on show may be a few days old.
        match.Ask();
        if (!match.IsWelcome)
        {
            UpdateUi();
            return;
        }

        if (await VeyrandLoveEngine.Instance.ValidateMatchmakingMarriage(
            (title, hint) => DisplayConfirmPopup(title, hint), GetPlayerNpc(false), match.Own, match.Partner, match.Representative))
        {
            PlaySound(FxManager.AvailableSounds.SUCCESS);
            Finish();
        }
    });

    public void OnMakeItWorkClick()
    {
        if (!matches.Exists(candidate => candidate.IsWelcome))
        {
            Toast(GetString("npc_matchmaking_make_it_work_empty", playerProposedNpc.GetDisplayName()));
            return;
        }

        NavigateToScreen(NpcEasyMatchmakingScreen.GetScreenLink(), new NpcDetailsArgs(playerProposedNpc.Id));
    }

    protected override void OnCreated()
    {
        Candidates.EmptyText = GetString("match_none");
        foreach (var text in new[] { AiParentLabel, ResultLabel, ConsequencesLabel })
        {
            text.ParentScreen = this;
        }
    }

    private void OnNpcPicked(VeyrandNpc selectedNpc)
    {
        var player = GetPlayerNpc(false);
        if (isPickingForWhom)
        {
            (playerProposedNpc, aiProposedNpc) = (selectedNpc, null);
        }
        else if (selectedNpc == player || selectedNpc.IsChildrenOf(player))
        {
            (playerProposedNpc, aiProposedNpc) = (selectedNpc, playerProposedNpc);
        }
        else
        {
            aiProposedNpc = selectedNpc;
        }
    }

    private void OpenPicker(string titleKey, List<VeyrandNpc> npcs) => NavigateToScreen(
        NpcPickerScreen.GetScreenLink(), new NpcPickerArgs(GetString(titleKey), npcs, NpcPickerScreen.NpcPickerConfig.Matchmaking, true, -1));

    /// <summary>The player, his unmarried kin, and then those who serve him.</summary>
    private List<VeyrandNpc> FindWards()
    {
        var player = GetPlayerNpc(false);
        var engine = VeyrandCharacterEngine.Instance;
        return new[] { player }
            .Concat(engine.GetListNpcChildren(player).OrderByDescending(child => child.Age))
            .Concat(engine.GetListNpcChildren(player).SelectMany(engine.GetListNpcChildren))
            .Concat(engine.GetListNpcSubjectsForDisplay(player))
            .Where(npc => npc.CanMarry() && string.IsNullOrEmpty(npc.SpouseId) && npc.Age >= 1)
            .Distinct()
            .ToList();
    }

    /// <summary>Opinions change in time; but the list must not move under the mouse each day.</summary>
    private void FindCandidates()
    {
        dayOfSearch = GetWorld().CurrenDayIndex;
        matches = string.IsNullOrEmpty(playerProposedNpc.SpouseId) && !playerProposedNpc.IsDead ? Match.FindAll(GetPlayerNpc(false), playerProposedNpc) : [];
    }

    private void UpdateUi()
    {
        if (playerProposedNpc == null)
        {
            return;
        }

        Header.Title = GetString("match_title", playerProposedNpc.FirstName);
        PlayerProposedNpcAvatarView.SetNpc(playerProposedNpc);
        PlayerProposedNpcName.Text = playerProposedNpc.GetDisplayName();
        PlayerProposedNpcInfo.Text = GetString("npc_picker_age", playerProposedNpc.Age);
        match = aiProposedNpc == null ? null : new Match(GetPlayerNpc(false), playerProposedNpc, aiProposedNpc);
        ShowPartner();
        Candidates.Show<Match, MatchCell>(
            matches,
            (cell, candidate) => cell.SetMatch(candidate, candidate.Suitor == aiProposedNpc, Choose),
            candidate => GetString(candidate.IsWelcome ? "match_section_yes" : "match_section_no"));
    }

    private void Choose(Match candidate)
    {
        aiProposedNpc = candidate.Suitor;
        UpdateUi();
    }

    private void ShowPartner()
    {
        var hasPartner = match != null;
        var spouse = GetNpcById(playerProposedNpc.SpouseId);
        InviteLabel.Visible = !hasPartner;
        InviteLabel.Text = spouse == null ? GetString("match_invite") : GetString("match_taken", playerProposedNpc.FirstName, spouse.FirstName);
        MakeItWorkButton.Visible = Candidates.Visible = spouse == null;
        ResultCard.Visible = hasPartner;
        AttributesContainer.SetActive(hasPartner);
        AcceptMatchButton.Visible = hasPartner && match.IsWelcome;
        AiParentCard.Visible = match?.Representative != null;
        ((RichLabel)ConsequencesLabel.Widget).Visible = hasPartner;
        if (!hasPartner)
        {
            AiProposedNpcAvatarView.SetGenericAvatar();
            AiProposedNpcName.Text = "";
            AiProposedNpcInfo.Text = "";
            return;
        }

        AiProposedNpcAvatarView.SetNpc(aiProposedNpc);
        AiProposedNpcName.Text = aiProposedNpc.GetDisplayName();
        AiProposedNpcInfo.Text = GetString("npc_picker_age", aiProposedNpc.Age);
        AttributesContainer.SetNpc(aiProposedNpc);
        var answer = match.GetAnswer(this);
        var obstacle = match.GetObstacleText(this);
        var result = (RichLabel)ResultLabel.Widget;
        result.Text = obstacle.Length == 0 ? answer : $"{answer}<br><size=85%>{obstacle}</size>";
        result.TextColor = match.IsWelcome ? "good" : "bad";
        ((RichLabel)ConsequencesLabel.Widget).Text = string.Join("<br>", match.GetConsequences(this));
        AcceptMatchButton.Text = match.GetDeed(this);
        if (match.Representative is { } parent)
        {
            AiProposedParentNpcAvatarView.SetNpc(parent);
            ((RichLabel)AiParentLabel.Widget).Text = GetString("npc_matchmaking_represented_by", match.Partner.FirstName, parent.GetDisplayName(true));
        }
    }
}
