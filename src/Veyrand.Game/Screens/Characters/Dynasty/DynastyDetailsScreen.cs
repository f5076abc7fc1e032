using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A dynasty: its arms and founder, its most famous members, and who did what more often than all the others.</summary>
public sealed class DynastyDetailsScreen : AbstractPlayerScreen
{
    private const int FamousMembersCount = 3;
    private const int MinLegacyScoreForLivingMembers = 300;

    private static readonly UiTemplate FamousMembersCellTemplate = new("Characters/History/KingHistoryCell");

    private static readonly (string TitleKey, string UnitKey, Func<FamilyNpc, int> GetValue)[] Records =
    [
        ("dynasty_most_battles_won", "king_stats_battle_won", member => member.StatsLeadBattlesWon),
        ("dynasty_most_duels_won", "king_stats_duels_won", member => member.StatsDuelsWon),
        ("dynasty_most_buildings_built", "king_stats_buildings_built", member => member.StatsBuildingsBuilt),
        ("dynasty_most_murders", "king_stats_plot_assassinations", member => member.StatsPlotsAssassinationSuccess + member.StatsNpcsExecuted),
    ];

    private VeyrandDynasty selectedDynasty;

    public ScreenHeader Header;
    public Picture Tapestry;
    public KingdomBlazonView DynastyBlazonView;
    public RichLabel DynastyNameLabel;
    public RichLabel FoundationLabel;
    public RichLabel MembersLabel;
    public RichLabel FamousMembersCardTitle;
    public VerticalStackPanel FamousMembersContent;
    public EvenGrid RecordsContent;
    public RichLabel NoDeedsLabel;

    public static string GetScreenLink() => "Npc/Dynasty/DynastyDetails";

    public override string GetScreenNameForAnalytics() => "SCREEN_DYNASTY";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            selectedDynasty = args switch
            {
                NpcDetailsArgs details when GetNpcById(details.NpcId) is { } npc => VeyrandDynastyEngine.Instance.GetNpcDynasty(npc),
                NpcDynastyArgs dynasty => VeyrandDynastyEngine.Instance.GetDynastyById(dynasty.DynastyId),
                _ => null,
            };
        }

        ShowOrLeave(selectedDynasty != null, UpdateUi);
    }

    public void OnEditClick() => NavigateToScreen(DynastyCreateScreen.GetScreenLink(), new GenericPickerResultArgs(selectedDynasty.FamilyId));

    public void OnSeeDynastyMembersClick() => NavigateToScreen(
        NpcPickerScreen.GetScreenLink(),
        new NpcPickerArgs(selectedDynasty.DynastyName, FindLivingMembers(), NpcPickerScreen.NpcPickerConfig.RelationshipWith, false, -1));

    public void OnDynastyLeaderboardsClick() => NavigateToScreen(DynastyListScreen.GetScreenLink());

    public void OnFamilyTreeClick() => NavigateToScreen(
        NpcFamilyTreeScreen.GetScreenLink(), new NpcDetailsArgs(FindLivingMembers().FirstOrDefault()?.Id ?? selectedDynasty.FounderNpcId));

    private void UpdateUi()
    {
        Header.Title = GetString("dynasty_title");
        Tapestry.Color = ColorUtils.ParseColor(selectedDynasty.BackgroundColor);
        DynastyBlazonView.SetDynasty(selectedDynasty);
        DynastyNameLabel.Text = selectedDynasty.DynastyName;
        FoundationLabel.Text = GetString("dynasty_founded_by", selectedDynasty.FounderNpcName, $"{selectedDynasty.FoundationYear}");
        MembersLabel.Text = GetString("dynasty_members", FindLivingMembers().Count);
        var members = FindFamousMembers();
        ShowFamousMembers(members);
        ShowRecords(members);
        NoDeedsLabel.Visible = members.Count == 0;
    }

    private List<VeyrandNpc> FindLivingMembers() => VeyrandCharacterEngine.Instance.GetNpcs()
        .Where(npc => !npc.IsDead && npc.FamilyId == selectedDynasty.FamilyId)
        .OrderByDescending(npc => npc.GetHighestJob()?.Type)
        .ThenBy(npc => npc.FirstName, StringComparer.CurrentCulture)
        .ToList();

    /// <summary>The founder and the remembered dead, the kings of the house, and the living of whom one speaks already.</summary>
    private List<FamilyNpc> FindFamousMembers()
    {
        var history = VeyrandHistoryEngine.Instance;
        var members = selectedDynasty.ListMemberIds.Select(history.GetFamilyNpcFromId).Where(member => member != null)
            .Concat(history.GetListKingsFromFamily(selectedDynasty.FamilyId).Select(king => new FamilyNpc(king)))
            .ToList();
        if (members.Count == 0 && GetPlayerNpc(false) is { } player && player.FamilyId == selectedDynasty.FamilyId)
        {
            members.Add(new FamilyNpc(player));
        }

        return members
            .Concat(FindLivingMembers().Where(npc => npc.LegacyScore >= MinLegacyScoreForLivingMembers).Select(npc => new FamilyNpc(npc)))
            .DistinctBy(member => member.Id)
            .ToList();
    }

    private void ShowFamousMembers(List<FamilyNpc> members)
    {
        FamousMembersCardTitle.Visible = members.Count > 0;
        var rows = new RowList(this, FamousMembersContent);
        foreach (var member in members.OrderByDescending(member => member.LegacyScore).Take(FamousMembersCount))
        {
            var cell = rows.Add<KingHistoryCell>(FamousMembersCellTemplate);
            cell.SetFamilyNpc(member, GetKingdomById(member.KingdomId));
            cell.Clicked = GetWay(member);
        }

        rows.End();
    }

    private void ShowRecords(List<FamilyNpc> members)
    {
        var rows = new RowList(this, RecordsContent);
        foreach (var (titleKey, unitKey, getValue) in Records)
        {
            if (members.MaxBy(getValue) is { } holder && getValue(holder) > 0)
            {
                rows.Add<DynastyRecordCell>(new UiTemplate("Characters/Dynasty/DynastyRecordCell"))
                    .SetRecord(GetString(titleKey), holder, GetKingdomById(holder.KingdomId), GetString(unitKey), getValue(holder), GetWay(holder));
            }
        }

        rows.End();
    }

    /// <summary>Where more is told of somebody; null when nothing more is known.</summary>
    private Action GetWay(FamilyNpc member) => GetNpcById(member.Id) != null ? () => SeeNpcDetails(member.Id)
        : VeyrandHistoryEngine.Instance.GetKingHistoryById(member.Id) != null
            ? () => NavigateToScreen(KingsHistoryDetailsScreen.GetScreenLink(), new NpcDetailsArgs(member.Id))
            : null;
}
