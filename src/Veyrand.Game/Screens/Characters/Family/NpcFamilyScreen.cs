using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Somebody's close family: the spouse beside him, parents, children, brothers and sisters, alive or dead.</summary>
public sealed class NpcFamilyScreen : AbstractNpcScreen
{
    private const int MaxCharactersToDisplayInRow = 5;
    private const int MostTitles = 25;

    private static readonly UiTemplate SmallNpcCellTemplate = new("Characters/Family/FamilyTile");

    private VeyrandNpc heir;

    public ScreenHeader Header;
    public AvatarView LordAvatarView;
    public RichLabel LordName;
    public Button TitlesButton;
    public RichLabel NpcTitlesLabel;
    public Button SpouseButton;
    public AvatarView SpouseAvatarView;
    public LinkableText SpouseLabel;
    public RichLabel ParentsTitle;
    public HorizontalStackPanel ParentsContainer;
    public RichLabel ChildrenTitle;
    public HorizontalStackPanel ChildrenContainer;
    public RichLabel SiblingsTitle;
    public HorizontalStackPanel SiblingsContainer;
    public RichLabel AloneLabel;
    public RichLabel HeirLabel;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    public static string GetScreenLink() => "Npc/NpcFamily";

    public override string GetScreenNameForAnalytics() => "";

    public void OnLordClick() => SeeNpcDetails(selectedNpc);

    public void OnSpouseClick()
    {
        if (GetNpcById(selectedNpc.SpouseId) is { } spouse)
        {
            SeeNpcDetails(spouse);
        }
    }

    public void OnTitlesClick()
    {
        if (selectedNpc.GetListJobs().Count > 1)
        {
            _ = ConfirmPopup.CreateInstance(
                GetScreenManager().ConfirmPopupTemplate,
                this,
                selectedNpc.GetDisplayName(true),
                selectedNpc.GetJobLabels(GetWorld(), MostTitles, true),
                true,
                true).Show();
        }
    }

    public void OnFamilyTreeClick() => NavigateToScreen(NpcFamilyTreeScreen.GetScreenLink(), npcArgs);

    protected override void OnCreated() => SpouseLabel.ParentScreen = this;

    public override void UpdateUi()
    {
        if (selectedNpc == null)
        {
            return;
        }

        Header.Title = GetString("family_title", selectedNpc.FirstName);
        LordAvatarView.SetNpc(selectedNpc);
        LordName.Text = selectedNpc.GetDisplayName();
        NpcTitlesLabel.Text = GetTitleLine();
        TitlesButton.Enabled = selectedNpc.GetListJobs().Count > 1;
        ShowSpouse();
        ShowParents();
        heir = (selectedNpc.IsPlayer ? !MissingHeir.IsOnlyRuler : selectedNpc.IsRuling()) ? Characters.GetExpectedHeir(selectedNpc) : null;
        var children = Characters.GetListNpcChildrenAsFamily(new FamilyNpc(selectedNpc));
        var siblings = Characters.GetListSiblingsAsFamily(selectedNpc);
        ShowRow(ChildrenTitle, ChildrenContainer, "family_children", children, member => GetString(member.IsFemale() ? "npc_child_daughter" : "npc_child_son"));
        ShowRow(SiblingsTitle, SiblingsContainer, "family_siblings", siblings, member => GetString(member.IsFemale() ? "family_sister" : "family_brother"));
        ShowHeir([.. children, .. siblings]);
        AloneLabel.Visible = !ParentsTitle.Visible && children.Count + siblings.Count == 0;
    }

    private string GetTitleLine()
    {
        var relation = selectedNpc.GetRelationshipLabelWithOtherNpc(this, GetPlayerNpc(false), false);
        var hasNickname = !string.IsNullOrEmpty(selectedNpc.Nickname);
        var titles = selectedNpc.GetJobLabels(GetWorld(), !string.IsNullOrEmpty(relation) || hasNickname ? 2 : 3, false);
        var line = string.IsNullOrEmpty(relation) ? titles : relation + " - " + titles;
        return hasNickname ? $"{GetString("common_quoted", selectedNpc.Nickname)} - {line}" : line;
    }

    private void ShowSpouse()
    {
        var label = (RichLabel)SpouseLabel.Widget;
        if (GetNpcById(selectedNpc.SpouseId) is { } spouse)
        {
            SpouseAvatarView.SetNpc(spouse);
            label.Text = GetString(selectedNpc.GetPromised() == null ? "family_married_to" : "family_betrothed_to", spouse.GetDisplayName(true));
            SpouseButton.Tooltip = spouse.GetDisplayName();
        }
        else if (VeyrandLoveEngine.GetCourtedNpc(selectedNpc) is { } beloved)
        {
            SpouseAvatarView.SetNpc(beloved);
            label.Text = GetString("family_courting", beloved.GetDisplayName(true));
            SpouseButton.Tooltip = "";
        }
        else
        {
            SpouseAvatarView.SetGenericAvatar();
            label.Text = GetString(selectedNpc.IsGrownUp ? "npc_single" : "npc_unpromised");
            SpouseButton.Tooltip = "";
        }

        SpouseButton.Enabled = !string.IsNullOrEmpty(selectedNpc.SpouseId);
    }

    private void ShowParents()
    {
        var rows = new RowList(this, ParentsContainer);
        foreach (var (id, role) in new[] { (selectedNpc.FatherId, "npc_parent_father"), (selectedNpc.MotherId, "npc_parent_mother") })
        {
            if (!string.IsNullOrEmpty(id) && VeyrandHistoryEngine.Instance.GetFamilyNpcFromId(id) is { } parent)
            {
                Fill(rows.Add<PersonTile>(SmallNpcCellTemplate), parent, GetString(role));
            }
        }

        rows.End();
        ParentsTitle.Visible = rows.Count > 0;
    }

    /// <summary>An heir who has no place of his own on this page is named, and a player who has none is warned.</summary>
    private void ShowHeir(List<FamilyNpc> shown)
    {
        HeirLabel.TextColor = heir == null ? "bad" : "ink";
        HeirLabel.Text = heir != null
            ? GetString("common_labelled", GetString("tree_heir"), heir.GetDisplayName())
            : selectedNpc.IsPlayer ? MissingHeir.Describe(selectedNpc) : "";
        HeirLabel.Visible = HeirLabel.Text.Length > 0 && !shown.Exists(member => member.Id == heir?.Id);
    }

    /// <summary>Whom there is no room for stands behind the last place.</summary>
    private void ShowRow(RichLabel title, HorizontalStackPanel container, string titleKey, List<FamilyNpc> members, Func<FamilyNpc, string> getRole)
    {
        var rows = new RowList(this, container);
        var shown = members.Count > MaxCharactersToDisplayInRow ? MaxCharactersToDisplayInRow - 1 : members.Count;
        foreach (var member in members.Take(shown))
        {
            Fill(rows.Add<PersonTile>(SmallNpcCellTemplate), member, getRole(member));
        }

        if (shown < members.Count)
        {
            rows.Add<PersonTile>(SmallNpcCellTemplate)
                .SetNobody($"+{members.Count - shown}", "", GetString("family_more"), () => OpenList(GetString(titleKey), members));
        }

        rows.End();
        title.Visible = members.Count > 0;
    }

    private void Fill(PersonTile tile, FamilyNpc member, string role)
    {
        if (GetNpcById(member.Id) is { } npc)
        {
            tile.SetNpc(
                npc, npc.IsDead ? role : GetString("family_role_and_age", npc == heir ? GetString("tree_heir") : role, npc.Age), () => OnMemberClick(member));
        }
        else
        {
            tile.SetFamilyNpc(member, role, () => OnMemberClick(member));
        }
    }

    private void OpenList(string title, List<FamilyNpc> members) => Run(async () =>
    {
        var names = members.ConvertAll(member => member.GetDisplayName(GetKingdomById(member.KingdomId)));
        var index = await OpenOptionsMenu(title, names, false, false);
        if (index >= 0)
        {
            OnMemberClick(members[index]);
        }
    });

    private void OnMemberClick(FamilyNpc member)
    {
        if (member.IsDead)
        {
            Toast(RichText.Escape(member.GetDisplayName(GetKingdomById(member.KingdomId))));
        }
        else
        {
            SeeNpcDetails(member.Id);
        }
    }
}
