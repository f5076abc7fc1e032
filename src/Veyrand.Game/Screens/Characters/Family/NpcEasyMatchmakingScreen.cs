using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Brings the best of those who would say yes before the player, one after the other.</summary>
public sealed class NpcEasyMatchmakingScreen : AbstractPlayerScreen
{
    private VeyrandNpc playerProposedNpc;
    private List<Match> matches = [];
    private Match match;

    public int MaxResultsCount = 10;

    public ScreenHeader Header;
    public Picture Tapestry;
    public AvatarView NpcAvatarView;
    public RichLabel NpcNameLabel;
    public RichLabel NpcAgeLabel;
    public RichLabel NpcTitlesLabel;
    public KingdomBlazonView KingdomBlazonView;
    public RichLabel PlaceLabel;
    public TalentsView AttributesContainer;
    public WrapPanel ListTraitCells;
    public Button AiParentCard;
    public AvatarView AiProposedParentNpcAvatarView;
    public LinkableText AiParentLabel;
    public LinkableText ConsequencesLabel;
    public Button ValidateButton;

    public static string GetScreenLink() => "Npc/NpcEasyMatchmaking";

    public override string GetScreenNameForAnalytics() => "SCREEN_NPC_EASY_MATCHMAKING";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            ShowPartner();
            return;
        }

        playerProposedNpc = args is NpcDetailsArgs details ? GetNpcById(details.NpcId) : GetPlayerNpc(false);
        matches = FindPartners();
        if (matches.Count == 0)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        Show(matches[0]);
    }

    public void OnPreviousClick() => OnChangeNpcIndexClick(-1);

    public void OnNextClick() => OnChangeNpcIndexClick(1);

    public void OnChangeNpcIndexClick(int change) =>
        Show(matches[(matches.IndexOf(match) + change + matches.Count) % matches.Count]);

    public void OnSeeListClick() => Run(async () =>
    {
        var found = FindPartners();
        if (found.Count == 0)
        {
            return;
        }

        var labels = found.ConvertAll(option =>
            GetString("match_list_entry", option.Suitor.GetDisplayName(), option.Suitor.Age, MatchCell.GetBirth(this, option.Suitor)));
        var index = await OpenOptionsMenu(GetString("npc_matchmaking_make_it_work"), labels, false, true);
        if (index >= 0)
        {
            matches = found;
            Show(found[index]);
        }
    });

    public void OnAiProposedClick() => SeeNpcDetails(match.Suitor);

    public void OnParentClick()
    {
        if (match.Representative is { } parent)
        {
            SeeNpcDetails(parent);
        }
    }

    public void OnValidateMatchClick() => Run(async () =>
    {
        match.Ask();
        if (!match.IsWelcome)
        {
            Toast(match.GetAnswer(this));
            return;
        }

        if (await VeyrandLoveEngine.Instance.ValidateMatchmakingMarriage(
            (title, hint) => DisplayConfirmPopup(title, hint), GetPlayerNpc(false), match.Own, match.Partner, match.Representative))
        {
            PlaySound(FxManager.AvailableSounds.SUCCESS);
            ReleaseGame();
            GetScreenManager().GoBack(true, new GenericPickerResultArgs(playerProposedNpc.Id));
        }
    });

    protected override void OnCreated()
    {
        AiParentLabel.ParentScreen = this;
        ConsequencesLabel.ParentScreen = this;
    }

    private List<Match> FindPartners()
    {
        var found = Match.FindAll(GetPlayerNpc(false), playerProposedNpc).TakeWhile(option => option.IsWelcome).Take(MaxResultsCount).ToList();
        if (found.Count == 0)
        {
            Toast(GetString("npc_matchmaking_make_it_work_empty", playerProposedNpc.GetDisplayName()));
        }

        return found;
    }

    private void Show(Match option)
    {
        match = option;
        match.Ask();
        ShowPartner();
    }

    private void ShowPartner()
    {
        if (match == null)
        {
            return;
        }

        var npc = match.Suitor;
        var kingdom = GetKingdomById(npc.CurrentKingdomId);
        Header.Title = GetString("match_title", playerProposedNpc.FirstName);
        Tapestry.Color = kingdom == null ? UiResources.Theme.GetColor("ink-soft") : ColorUtils.ParseColor(kingdom.Color);
        KingdomBlazonView.SetActive(kingdom != null);
        if (kingdom != null)
        {
            KingdomBlazonView.SetKingdom(kingdom);
        }

        NpcAvatarView.SetNpc(npc);
        NpcNameLabel.Text = NpcPickerCell.GetRankedName(npc);
        NpcAgeLabel.Text = GetString("npc_picker_age", npc.Age);
        NpcTitlesLabel.Text = MatchCell.GetBirth(this, npc);
        PlaceLabel.Text = GetString("match_place", matches.IndexOf(match) + 1, matches.Count);
        AttributesContainer.SetNpc(npc);
        var rows = new RowList(this, ListTraitCells);
        foreach (var trait in VeyrandNpcTraitEngine.Instance.GetListNpcTraits(npc))
        {
            rows.Add<NpcTraitCell>(new UiTemplate("Characters/People/NpcTraitCell")).SetTrait(trait);
        }

        rows.End();
        ListTraitCells.Visible = rows.Count > 0;
        ((RichLabel)ConsequencesLabel.Widget).Text = string.Join("<br>", match.GetConsequences(this).Prepend($"<b>{match.GetAnswer(this)}</b>"));
        AiParentCard.Visible = match.Representative != null;
        if (match.Representative is { } parent)
        {
            AiProposedParentNpcAvatarView.SetNpc(parent);
            ((RichLabel)AiParentLabel.Widget).Text = GetString("npc_matchmaking_represented_by", match.Partner.FirstName, parent.GetDisplayName(true));
        }

        ValidateButton.Text = match.GetDeed(this);
    }
}
