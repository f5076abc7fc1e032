using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Characters;

/// <content>Whom the character serves, whose land it is, and the family.</content>
public sealed partial class NpcDetailsScreen
{
    private const int FamilyPlaces = 8;

    public Button RulerCard;
    public AvatarView RulerAvatarView;
    public RichLabel RulerLabel;
    public Button KingdomCard;
    public KingdomBlazonView RulerKingdomBlazonView;
    public RichLabel KingdomLabel;
    public HorizontalStackPanel FamilyRow;
    public Button SubjectsButton;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    public void OnRulerClick()
    {
        if (Characters.GetNpcOverlord(selectedNpc) is { } ruler)
        {
            SeeNpcDetails(ruler);
        }
    }

    public void OnRulerKingdomClick()
    {
        if (GetKingdomById(selectedNpc.CurrentKingdomId) is { } kingdom)
        {
            SeeKingdomDetails(kingdom);
        }
    }

    public void OnSpouseClick()
    {
        if (GetNpcById(selectedNpc.SpouseId) is { } spouse)
        {
            SeeNpcDetails(spouse);
        }
        else
        {
            NavigateToScreen(NpcMatchmakingScreen.GetScreenLink(), new NpcMatchmakingArgs(selectedNpc));
        }
    }

    public void OnFamilyClick() => NavigateToScreen(NpcFamilyScreen.GetScreenLink(), new NpcDetailsArgs(selectedNpc.Id));

    public void OnSubjectsClick() =>
        OpenPicker(GetString(selectedNpc.IsPlayer ? "npc_subjects" : "npc_all_subjects"), Characters.GetListNpcSubjectsForDisplay(selectedNpc));

    public void OnAllRelationshipsClick() => OpenPicker(
        selectedNpc.GetDisplayName(),
        Characters.GetRelationshipsForNpc(selectedNpc.Id)
            .Select(relationship => GetNpcById(relationship.GetOtherNpcId(selectedNpc)))
            .Where(npc => npc != null)
            .OrderByDescending(npc => npc.GetHighestJob()?.IsRuling == true)
            .ThenByDescending(npc => npc.GetHighestJob()?.Type ?? JobType.None)
            .ThenBy(npc => npc.FirstName, StringComparer.CurrentCulture)
            .ToList());

    private void OpenPicker(string title, List<VeyrandNpc> npcs) => NavigateToScreen(
        NpcPickerScreen.GetScreenLink(),
        new NpcPickerArgs(title, npcs, NpcPickerScreen.NpcPickerConfig.RelationshipWith, false, -1) { NpcRelationshipSubject = selectedNpc });

    private void UpdateBondsUi()
    {
        var ruler = GetNpcById(selectedNpc.RulerId);
        RulerCard.Enabled = ruler != null;
        if (ruler == null)
        {
            RulerAvatarView.SetGenericAvatar();
            RulerLabel.Text = GetString("npc_own_lord");
        }
        else
        {
            RulerAvatarView.SetNpc(ruler);
            RulerLabel.Text = GetString("npc_ruled_by", "<br/>" + ruler.GetDisplayName().Bold());
        }

        var kingdom = GetKingdomById(selectedNpc.CurrentKingdomId);
        KingdomCard.Visible = kingdom != null;
        Tapestry.Color = kingdom == null ? UiResources.Theme.GetColor("ink-soft") : ColorUtils.ParseColor(kingdom.Color);
        if (kingdom != null)
        {
            RulerKingdomBlazonView.SetKingdom(kingdom);
            KingdomLabel.Text = kingdom.Name;
        }

        SubjectsButton.Visible = selectedNpc.IsRuling();
        UpdateFamilyUi();
    }

    private void UpdateFamilyUi()
    {
        var rows = new RowList(this, FamilyRow);
        AddParent(rows, selectedNpc.FatherId, "npc_parent_father");
        AddParent(rows, selectedNpc.MotherId, "npc_parent_mother");
        AddSpouse(rows);

        // Who doesn't fit is found behind the last place.
        var children = Characters.GetListNpcChildren(selectedNpc).OrderByDescending(child => child.Age).ToList();
        var places = FamilyPlaces - rows.Count;
        var shown = children.Count > places ? places - 1 : children.Count;
        foreach (var child in children.Take(shown))
        {
            AddTile(rows).SetNpc(child, GetString(child.IsFemale() ? "npc_child_daughter" : "npc_child_son"), () => SeeNpcDetails(child));
        }

        if (shown < children.Count)
        {
            AddTile(rows).SetNobody(
                GetString("npc_more_children", children.Count - shown),
                "",
                GetString("npc_more_children", children.Count - shown),
                () => OpenPicker(selectedNpc.GetDisplayName(), children));
        }

        rows.End();
    }

    private void AddParent(RowList rows, string id, string roleKey)
    {
        if (GetNpcById(id) is { } parent)
        {
            AddTile(rows).SetNpc(parent, GetString(roleKey), () => SeeNpcDetails(parent));
        }
        else if (!string.IsNullOrEmpty(id) && VeyrandHistoryEngine.Instance.GetFamilyNpcFromId(id) is { } remembered)
        {
            AddTile(rows).SetFamilyNpc(remembered, GetString(roleKey));
        }
    }

    private void AddSpouse(RowList rows)
    {
        if (GetNpcById(selectedNpc.SpouseId) is { } spouse)
        {
            var isMarried = selectedNpc.GetPromised() == null;
            var role = GetString(!isMarried ? "npc_spouse_betrothed" : spouse.IsFemale() ? "npc_spouse_wife" : "npc_spouse_husband");
            var tile = AddTile(rows);
            tile.SetNpc(spouse, role, OnSpouseClick);
            tile.Widget.Tooltip = GetString(isMarried ? "family_married_to" : "family_betrothed_to", spouse.GetDisplayName());
        }
        else if (selectedNpc.CanMarry())
        {
            var isAdult = selectedNpc.IsGrownUp;
            AddTile(rows).SetNobody(
                GetString(isAdult ? "npc_single" : "npc_unpromised"), "", GetString(isAdult ? "npc_find_spouse" : "npc_find_promise"), OnSpouseClick);
            if (selectedNpc.IsPlayer && VeyrandLoveEngine.GetCourtedNpc(selectedNpc) is { } beloved)
            {
                AddTile(rows).SetNpc(beloved, GetString("npc_courted"), () => SeeNpcDetails(beloved));
            }
        }
    }

    private static PersonTile AddTile(RowList rows) => rows.Add<PersonTile>(new UiTemplate("Characters/People/PersonTile"));
}
