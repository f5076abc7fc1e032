using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>The family tree: a whole house from its first ancestor on, or father's and mother's side of one person.</summary>
public sealed class NpcFamilyTreeScreen : AbstractPlayerScreen
{
    private const int House = 0;

    private FamilyBook book;
    private FamilyMember selected;
    private FamilyTree tree;
    private Dictionary<string, VeyrandNpc> legators = [];

    public ScreenHeader ToolbarTitle;
    public TabBar Sides;
    public TreeView Tree;
    public KingdomBlazonView DynastyBlazonView;
    public RichLabel LegendLabel;
    public Widget AloneCard;
    public Button MarryButton;

    public static string GetScreenLink() => "Npc/NpcFamilyTree";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        var id = fromBack ? selected?.Id : (args as NpcDetailsArgs)?.NpcId;
        book = new FamilyBook();
        selected = book.Find(id);
        if (selected == null)
        {
            Logger.Log("NPC not found with id " + id);
            Run(WaitAndFinishScreen);
            return;
        }

        UpdateUi();
    }

    public void OnMiddleClick() => Tree.GoTo(FindPlace(selected));

    public void OnNearerClick() => Tree.ZoomIn();

    public void OnFartherClick() => Tree.ZoomOut();

    public void OnMarryClick() => NavigateToScreen(NpcMatchmakingScreen.GetScreenLink(), new NpcMatchmakingArgs(selected.Npc));

    protected override void OnCreated() => Sides.TabChanged += _ => UpdateUi();

    private void UpdateUi()
    {
        var dynasty = VeyrandDynastyEngine.Instance.GetDynastyById(selected.FamilyId);
        DynastyBlazonView.SetActive(dynasty != null);
        if (dynasty != null)
        {
            DynastyBlazonView.SetDynasty(dynasty);
        }

        ToolbarTitle.Title = GetString("tree_title", RichText.Escape(selected.Person.FirstName));
        tree = Sides.SelectedIndex == House ? FamilyTree.OfHouse(book, selected) : FamilyTree.OfAncestors(book, selected);
        legators = FindLegators();
        var known = tree.Places.Select(place => place.Member).Where(member => member != null).Distinct().ToList();
        LegendLabel.Text = known.Count == 1 ? "" : GetString("tree_count", known.Count, known.Count(member => !member.Person.IsDead));
        AloneCard.Visible = known.Count == 1;
        MarryButton.Visible = selected.Npc is { } npc && npc.CanMarry() && string.IsNullOrEmpty(npc.SpouseId);
        Tree.Show(tree, FillCard, FindPlace(selected));
    }

    /// <summary>Whose heir somebody is, by the heir's id: the player's first of all, then that of the highest title.</summary>
    private Dictionary<string, VeyrandNpc> FindLegators()
    {
        var found = new Dictionary<string, VeyrandNpc>();
        foreach (var ruler in tree.Places
            .Select(place => place.Member?.Npc)
            .Where(npc => npc is { IsDead: false } && (npc.IsPlayer || npc.IsRuling()))
            .OrderByDescending(npc => npc.IsPlayer)
            .ThenByDescending(npc => npc.GetHighestRulingJob()?.Type))
        {
            if (VeyrandCharacterEngine.Instance.GetExpectedHeir(ruler) is { } heir)
            {
                found.TryAdd(heir.Id, ruler);
            }
        }

        return found;
    }

    private TreePlace FindPlace(FamilyMember member) => tree.Places.Find(place => place.Member == member);

    private void FillCard(TreeCard card, TreePlace place)
    {
        if (place.Member == null)
        {
            card.SetUnknown();
        }
        else
        {
            card.SetMember(place.Member, place.Member == selected, legators.GetValueOrDefault(place.Member.Id), () => OnNpcClick(place.Member));
        }
    }

    private void OnNpcClick(FamilyMember member)
    {
        if (member.Npc != null)
        {
            SeeNpcDetails(member.Npc);
        }
        else if (member != selected)
        {
            NavigateToScreen(GetScreenLink(), new NpcDetailsArgs(member.Id));
        }
    }
}
