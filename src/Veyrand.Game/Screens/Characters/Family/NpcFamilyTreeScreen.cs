/*
 * Lays out one person's near family in rows of cards: both pairs of grandparents, the parents, the
 * person and the children. OnNavigateTo turns an id into a FamilyNpc and hands UpdateUi to
 * ShowOrLeave, and UpdateUi fills the rows through ShowRow. Rows accept null entries, which become
 * unknown cards. A card's click comes back to OnNpcClick, which opens this same screen for the
 * dead and the details for the living.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Grandparents, parents and children around one person; a click on one of the dead walks the tree on from there.</summary>
public sealed class NpcFamilyTreeScreen : AbstractPlayerScreen
{
    private static readonly UiTemplate NpcCellTemplate = new("Characters/Family/TreeCard");

    private FamilyNpc selectedFamilyNpc;

    public ScreenHeader ToolbarTitle;

    /// <summary>The father's side, then the mother's.</summary>
    public HorizontalStackPanel[] GrandParentsContainer;

    public Widget[] GrandParentsLines;
    public HorizontalStackPanel ParentsContainer;
    public HorizontalStackPanel NpcContainer;
    public Widget ChildrenBranch;
    public WrapPanel ChildrenContainer;

    public static string GetScreenLink() => "Npc/NpcFamilyTree";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On return the args are ignored and the person last shown is looked up afresh by id; with
        // neither source the id is null and Find gives null.
        var id = fromBack ? selectedFamilyNpc?.Id : (args as NpcDetailsArgs)?.NpcId;
        selectedFamilyNpc = Find(id);
        ShowOrLeave(selectedFamilyNpc != null, UpdateUi, "NPC not found with id " + id);
    }

    private static FamilyNpc Find(string id) => string.IsNullOrEmpty(id) ? null : VeyrandHistoryEngine.Instance.GetFamilyNpcFromId(id);

    /// <summary>
    /// A known person yields exactly two entries, father first, with null for a parent not found;
    /// null yields an empty list. With only the mother found the result is [null, mother].
    /// </summary>
    private static List<FamilyNpc> FindParents(FamilyNpc person) => person == null ? [] : [Find(person.FatherId), Find(person.MotherId)];

    private void UpdateUi()
    {
        ToolbarTitle.Title = GetString("tree_title", RichText.Escape(selectedFamilyNpc.FirstName));
        var parents = FindParents(selectedFamilyNpc);
        // The index picks the father's row at 0 and the mother's at 1. An unknown parent gives an
        // empty grandparents row and no line, not two unknown cards.
        foreach (var (side, parent) in parents.Index())
        {
            ShowRow(GrandParentsContainer[side], FindParents(parent));
            GrandParentsLines[side].Visible = parent != null;
        }

        ShowRow(ParentsContainer, parents);
        ShowRow(NpcContainer, [selectedFamilyNpc]);
        var children = VeyrandCharacterEngine.Instance.GetListNpcChildrenAsFamily(selectedFamilyNpc);
        ShowRow(ChildrenContainer, children);
        ChildrenBranch.Visible = children.Count > 0;
    }

    private void ShowRow(Container container, List<FamilyNpc> people)
    {
        var rows = new RowList(this, container);
        foreach (var person in people)
        {
            var card = rows.Add<TreeCard>(NpcCellTemplate);
            if (person == null)
            {
                card.SetUnknown();
            }
            else
            {
                card.SetMember(person, person == selectedFamilyNpc, () => OnNpcClick(person));
            }
        }

        rows.End();
    }

    private void OnNpcClick(FamilyNpc familyNpc)
    {
        if (familyNpc.IsDead)
        {
            NavigateToScreen(GetScreenLink(), new NpcDetailsArgs(familyNpc.Id));
        }
        else
        {
            SeeNpcDetails(familyNpc.Id);
        }
    }
}
