using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>Whom a kingdom fights, trades and is bound with.</summary>
public sealed class DiplomaticStatusScreen : AbstractPlayerScreen
{
    private VeyrandKingdom selectedKingdom;
    private EvenGrid currentGrid;

    public Container Content;
    public UiTemplate SectionTitleCell;
    public UiTemplate KingdomCell;
    public UiTemplate NpcCellTemplate;

    [SetByCode]
    public Sprite WarTreatySprite = new("crossed-swords");

    [SetByCode]
    public Sprite TradeTreatySprite = new("trade");

    private static VeyrandDiplomazuRevoru Diplomacy => VeyrandDiplomazuRevoru.Instance;

    public static string GetScreenLink() => "Kingdom/DiplomaticStatus";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            selectedKingdom = GetKingdomToShow(args);
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        Content.DestroyAllChildren();
        if (selectedKingdom is not { IsKingdomDead: false })
        {
            return;
        }

        AddSection("diplomatic_status_truce");
        Diplomacy.GetListPeaceTreaties(selectedKingdom.Id).ForEach(treaty => AddKingdom(treaty.GetOtherKingdomId(selectedKingdom.Id)));
        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(selectedKingdom.Id);
        AddWars(king);
        AddSection("diplomatic_alliances");
        if (king != null)
        {
            foreach (var ally in Diplomacy.GetListAlliesForNpc(king, false, true))
            {
                var tile = InstantiateTemplate<PersonTile>(NpcCellTemplate, currentGrid);
                tile.SetNpc(ally, GetKingdomById(ally.CurrentKingdomId)?.Name ?? "", () => SeeNpcDetails(ally));
            }

            var pacts = Diplomacy.GetListTreatyDefensivePactsForNpc(king, true);
            if (pacts.Count > 0)
            {
                AddSection("diplomatic_defensive_pacts");
                pacts.ForEach(partner => AddKingdom(partner.CurrentKingdomId));
            }
        }

        AddSection("diplomatic_status_trade");
        Diplomacy.GetListTradePartnersForKingdom(selectedKingdom).ForEach(id => AddKingdom(id));
        AddSection("diplomatic_treaties");
        foreach (var treaty in Diplomacy.GetListTreatiesForKingdom(selectedKingdom.Id).Where(treaty => !treaty.IsPeaceTreaty()))
        {
            AddTreaty(treaty);
        }

        // A title with nothing under it looks like a fault.
        foreach (var grid in Content.Widgets.OfType<EvenGrid>().Where(grid => grid.Widgets.Count == 0))
        {
            grid.Columns = 1;
            grid.Widgets.Add(new RichLabel { Text = GetString("diplomatic_status_none"), Look = "small", Margin = new(8, 0) });
        }

        if (GetPlayerNpc(false)?.GetHighestRulingJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            Content.Widgets.Add(new RichLabel { Text = GetString("diplomatic_treaties_hint"), Look = "small", Margin = new(8, 16) });
        }
    }

    private void AddWars(VeyrandNpc king)
    {
        var wars = king == null ? [] : VeyrandZizedEngine.Instance.GetNpcWars(king).FindAll(war => !war.IsInternalWar);
        if (wars.Count > 0)
        {
            AddSection("diplomatic_status_war");
            wars.ForEach(war => AddKingdom(IsAttacking(war) ? war.DefenseKingdomId : war.OffenseKingdomId));
        }

        // Whoever helps an ally to attack belongs to neither of the two kingdoms.
        bool IsAttacking(VeyrandWar war) =>
            war.OffenseKingdomId == selectedKingdom.Id || (war.DefenseKingdomId != selectedKingdom.Id && war.IsNpcOnOffense(king));
    }

    private void AddSection(string key)
    {
        InstantiateTemplate<SectionHeader>(SectionTitleCell, Content).Title.Text = GetString(key);
        currentGrid = new EvenGrid { Columns = 5, Spacing = 12 };
        Content.Widgets.Add(currentGrid);
    }

    private KingdomBlazonCell AddKingdom(string kingdomId)
    {
        if (GetKingdomById(kingdomId) is not { IsKingdomDead: false } kingdom)
        {
            return null;
        }

        var cell = InstantiateTemplate<KingdomBlazonCell>(KingdomCell, currentGrid);
        cell.SetKingdom(kingdom);
        cell.CellButton.Clicked += () => SeeKingdomDetails(kingdom);
        return cell;
    }

    private void AddTreaty(VeyrandTreaty treaty)
    {
        if (AddKingdom(treaty.GetOtherKingdomId(selectedKingdom.Id)) is not { } cell)
        {
            return;
        }

        if (treaty.IsWarPact())
        {
            cell.SetDiplomaticIcon(WarTreatySprite);
        }
        else if (treaty.IsTradeAgreeement())
        {
            cell.SetDiplomaticIcon(TradeTreatySprite);
        }

        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => Run(() => ReadTreaty(treaty));
    }

    private Task ReadTreaty(VeyrandTreaty treaty)
    {
        var other = GetKingdomById(treaty.GetOtherKingdomId(selectedKingdom.Id));
        List<string> lines = [GetString("diplomatic_treaty_intro", RichText.Escape(selectedKingdom.Name), RichText.Escape(other.Name)), ""];
        lines.AddRange(treaty.ListClauses.Select(clause => "- " + clause.GetLabel(this, selectedKingdom, other, false)));
        lines.Add("");
        lines.Add(GetString("diplomatic_treaty_conclusion", GetWorld().GetDateForDay(treaty.EndWorldDay).Bold()));
        return DisplayConfirmPopup(RichText.Escape(treaty.Name), string.Join("<br>", lines), true);
    }
}
