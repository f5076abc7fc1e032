using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Rarity = Veyrand.Core.Realm.VeyrandTechnology.TechnologyRarity;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;
using UnitType = Veyrand.Core.War.VeyrandArmyUnit.UnitType;

namespace Veyrand.Game.Screens.War;

/// <summary>What the king's soldiers can learn for the points that their drills have earned.</summary>
public sealed class ArmyPerksScreen : AbstractPlayerScreen
{
    private UnitType selectedUnitType;
    private RowList rows;

    public TabBar TabSelectors;
    public ScrollView ScrollRect;
    public Container Content;
    public UiTemplate PerkGroupTemplate;
    public UiTemplate PerkCellTemplate;
    public UiTemplate MissingTechCellTemplate;
    public Figure TrainingPointsLabel;

    private static VeyrandZizedEngine Engine => VeyrandZizedEngine.Instance;

    public static string GetScreenLink() => "Zized/ArmyPerks";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        ShowPerks();
    }

    public void UpdateTabIndex(int index)
    {
        selectedUnitType = (UnitType)index;
        ScrollRect.ScrollToTop();
        ShowPerks();
    }

    public void OnUnlockPerkClick(VeyrandArmyPerk perk)
    {
        var player = GetPlayerNpc(false);
        if (player.GetPlayerArmy() is not { } army || army.TrainingPoints < Engine.GetPerkUnlockCost(perk))
        {
            return;
        }

        Engine.UnlockArmyPerk(army, GetKingdomById(player.CurrentKingdomId), perk);
        var text = GetString("army_perks_unlock_success", perk.GetName()) + "<br>" + perk.GetDescription();
        Run(() => DisplayConfirmPopup(GetString("dynasty_skills_unlock_success", perk.GetName()), text, useCloseButton: true, perk.Icon));
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        UpdateUi();
    }

    protected override void OnCreated()
    {
        rows = new RowList(this, Content);
        TabSelectors.TabChanged += UpdateTabIndex;
    }

    private static Subtype? GetRequiredTechnology(Rarity rarity) => rarity switch
    {
        Rarity.Common => null,
        Rarity.Uncommon => Subtype.MilitaryArmyPerksLvl2Uncommon,
        _ => Subtype.MilitaryArmyPerksLvl3Epic,
    };

    /// <summary>The army goes with the crown, which may be lost while the page stands open.</summary>
    private void ShowPerks() => ShowOrLeave(GetPlayerNpc(false)?.GetPlayerArmy() != null, UpdateUi);

    private void UpdateUi()
    {
        var player = GetPlayerNpc(false);
        var army = player.GetPlayerArmy();
        var kingdom = GetKingdomById(player.CurrentKingdomId);
        var tech = VeyrandTechEngine.Instance;
        TrainingPointsLabel.Text = army.TrainingPoints.ToString("N0", CultureInfo.CurrentCulture);
        rows.Begin();
        foreach (var rarity in Enum.GetValues<Rarity>().Where(rarity => rarity <= Rarity.Epic))
        {
            var perks = Engine.VeyrandZizedMetadatas.GetListPerksForUnitByRarity(selectedUnitType, rarity);
            if (perks.Count == 0)
            {
                continue;
            }

            rows.Add<SectionHeader>(PerkGroupTemplate).Title.Text = GetStringArray("army_perks_ranks")[(int)rarity];
            if (GetRequiredTechnology(rarity) is { } subtype
                && (rarity == Rarity.Epic || !tech.HasUnlockedTechnologyWithSubtype(kingdom.GetTechnologies(), subtype)))
            {
                rows.Add<MissingTechCell>(MissingTechCellTemplate).Label.Text = GetString(
                    "army_perks_tech_required", tech.GetTechnologyBySubtype(subtype).GetName());
                continue;
            }

            perks.ForEach(perk => AddPerkCell(kingdom, perk, army));
        }

        rows.End();
    }

    private void AddPerkCell(VeyrandKingdom kingdom, VeyrandArmyPerk perk, VeyrandArmy army)
    {
        var cell = rows.Add<ArmyPerkCell>(PerkCellTemplate);
        var cost = Engine.GetPerkUnlockCost(perk);
        cell.SetPerk(perk, Engine.IsPerkUnlocked(kingdom, perk));
        cell.UnlockPerkButton.Text = cost.ToString("N0", CultureInfo.CurrentCulture);
        cell.UnlockPerkButton.Enabled = army.TrainingPoints >= cost;
        cell.UnlockPerkButton.Tooltip = GetString(army.TrainingPoints >= cost ? "army_perks_unlock" : "army_perks_unlock_error", cost);
        cell.UnlockPerkButton.RemoveAllListeners();
        cell.UnlockPerkButton.Clicked += () => OnUnlockPerkClick(perk);
    }
}
