using Veyrand.Core.Characters;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Brings those who would say yes before the player, one after the other.</summary>
public sealed partial class NpcEasyMatchmakingScreen : AbstractMatchmakingScreen
{
    private List<VeyrandNpc> listNpcs = [];

    public int MaxResultsCount = 10;
    public Picture Tapestry;
    public AvatarView NpcAvatarView;
    public RichLabel NpcNameLabel;
    public RichLabel NpcAgeLabel;
    public RichLabel NpcTitlesLabel;
    public KingdomBlazonView KingdomBlazonView;
    public RichLabel PlaceLabel;
    public WrapPanel ListTraitCells;
    public Button ValidateButton;

    public static string GetScreenLink() => "Npc/NpcEasyMatchmaking";

    public override string GetScreenNameForAnalytics() => "SCREEN_NPC_EASY_MATCHMAKING";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            playerProposedNpc = args is NpcDetailsArgs details ? GetNpcById(details.NpcId) : GetPlayerNpc(false);
            listNpcs = FindWillingPartners(MaxResultsCount);
        }

        if (listNpcs.Count == 0)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        ShowPartner(aiProposedNpc ?? listNpcs[0]);
    }

    public void OnPreviousClick() => OnChangeNpcIndexClick(-1);

    public void OnNextClick() => OnChangeNpcIndexClick(1);

    public void OnChangeNpcIndexClick(int change) => ShowPartner(listNpcs[(listNpcs.IndexOf(aiProposedNpc) + change + listNpcs.Count) % listNpcs.Count]);

    public void OnSeeListClick() => Run(async () =>
    {
        var found = FindWillingPartners(MaxResultsCount);
        if (found.Count == 0)
        {
            return;
        }

        var labels = found.ConvertAll(npc =>
            $"{GetString("match_list_entry", npc.GetDisplayName(), npc.Age)}<br><size=80%><color=ink-soft>{DescribeRank(npc, 1)}</color></size>");
        var index = await OpenOptionsMenu(GetString("npc_matchmaking_make_it_work"), labels, shouldPauseGame: false, shouldUseLargeTemplate: true);
        if (index >= 0)
        {
            listNpcs = found;
            ShowPartner(found[index]);
        }
    });

    public void OnAiProposedClick() => SeeNpcDetails(aiProposedNpc);

    public void OnValidateMatchClick() => Run(async () =>
    {
        if (await Conclude())
        {
            GetScreenManager().GoBack(true, new GenericPickerResultArgs(playerProposedNpc.Id));
        }
    });

    private string DescribeRank(VeyrandNpc npc, int mostTitles) =>
        string.Join(" · ", new[] { npc.GetJobLabels(GetWorld(), mostTitles, false), RichText.Escape(GetKingdomById(npc.CurrentKingdomId)?.Name) }
            .Where(part => !string.IsNullOrEmpty(part)));

    private void ShowPartner(VeyrandNpc npc)
    {
        aiProposedNpc = npc;
        ShowParties(ValidateButton);
        var kingdom = GetKingdomById(npc.CurrentKingdomId);
        Tapestry.Color = kingdom == null ? UiResources.Theme.GetColor("ink-soft") : ColorUtils.ParseColor(kingdom.Color);
        KingdomBlazonView.SetActive(kingdom != null);
        if (kingdom != null)
        {
            KingdomBlazonView.SetKingdom(kingdom);
        }

        NpcAvatarView.SetNpc(npc);
        NpcNameLabel.Text = NpcPickerCell.GetRankedName(npc);
        NpcAgeLabel.Text = GetString("npc_picker_age", npc.Age);
        NpcTitlesLabel.Text = DescribeRank(npc, 2);
        PlaceLabel.Text = GetString("match_place", listNpcs.IndexOf(npc) + 1, listNpcs.Count);
        var rows = new RowList(this, ListTraitCells);
        foreach (var trait in VeyrandNpcTraitEngine.Instance.GetListNpcTraits(npc))
        {
            rows.Add<NpcTraitCell>(new UiTemplate("Characters/People/NpcTraitCell")).SetNpcTrait(trait);
        }

        rows.End();
        ListTraitCells.Visible = rows.Count > 0;
        Run(() => LoadRemoteImage(npc));
    }
}
