using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using ForgeResourceType = Veyrand.Core.Pastimes.VeyrandForgeResourceMetadata.ForgeResourceType;

namespace Veyrand.Game.Screens.Pastimes;

/// <content>The smith himself and his yard, and the refining of what lies there.</content>
public partial class GuildForgeScreen
{
    public enum ForgePages
    {
        Profile = 0,
        Refining = 1,
        Crafting = 2,
    }

    public void OnCollectLootClick()
    {
        var loot = Engine.GenerateLoot();
        UpdateUi();
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        InstantiateTemplate<GuildForgePopup>(null, Canvas).ShowLoot(
            loot.GetValueOrDefault(ForgeResourceType.Wood), loot.GetValueOrDefault(ForgeResourceType.IronOre));
    }

    public void OnLevelUpForgeClick() => Run(async () =>
    {
        if (Engine.GetRemainingItemsBeforeForgeUpgrade() != 0)
        {
            return;
        }

        var price = Engine.GetPriceToUpgradeForge();
        if (!await DisplayConfirmPopup(
            GetString("guild_forge_title"), GetString("guild_forge_level_upgrade_hint", price).FromHtmlComplete(), false, ForgePicture))
        {
            return;
        }

        var player = GetPlayerNpc(false);
        if (!CanPay(price))
        {
            return;
        }

        Engine.UpgradeForge(player);
        UpdateProfileUi();
        Flash(UpgradeSparks, 3f);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        SendEvent("EVENT_FORGE_UPGRADE");
    });

    public void OnBeginnerGuideClick() => Run(() =>
        DisplayConfirmPopup(GetString("guild_forge_beginner_guide_title"), GetString("guild_forge_beginner_guide"), true, ForgePicture));

    public void OnRefineRecipeClick(VeyrandForgeResourceRecipe recipe)
    {
        selectedRefiningRecipe = recipe;
        listRefiningCells.ForEach(cell => cell.SetSelectedState(cell.RecipeId == recipe.Id));
        ShowRefineButton();
    }

    public void OnRefineResourceClick()
    {
        if (selectedRefiningRecipe == null)
        {
            return;
        }

        if (!Engine.RefineResources(selectedRefiningRecipe))
        {
            ToastWithTranslation("guild_forge_error_resources");
            return;
        }

        UpdateUi();
        PlayTwoOf(ListRefiningSfx);
        SendEvent("EVENT_FORGE_REFINE");
    }

    private void UpdateProfileUi()
    {
        var player = GetPlayerNpc(false);
        var career = Engine.GetCareerForgeData();
        PlayerAvatarView.SetNpc(player);
        PlayerNameLabel.Text = player.GetDisplayName();
        LevelLabel.Text = GetString("guild_forge_profile_level_formatter", Engine.GetNpcForgeLevel());
        XpContainer.Visible = !career.HasReachedMaxLevel();
        if (XpContainer.Visible)
        {
            XpProgressBar.UpdateBar(career.ForgeXp, career.GetXpForCurrentLevel(), career.GetXpForNextLevel());
            XpLabel.Text = GetString("guild_forge_xp", career.ForgeXp, career.GetXpForNextLevel());
        }

        ForgeLevelLabel.Text = GetString("guild_forge_level", Engine.GetForgeLevel());
        ForgeStars.SetLevel(Engine.GetForgeLevel());
        var remaining = Engine.GetRemainingItemsBeforeForgeUpgrade();
        NextUpgradeLabel.Text = remaining switch
        {
            0 => GetString("guild_forge_level_upgrade_ready"),
            -1 => GetString("guild_forge_level_upgrade_max"),
            _ => GetString("guild_forge_level_upgrade_left", remaining),
        };
        UpgradeButton.Visible = remaining >= 0;
        UpgradeButton.Enabled = remaining == 0;
        UpgradeButton.Text = remaining < 0 ? "" : GetString("guild_forge_level_upgrade", Engine.GetPriceToUpgradeForge()).FromHtmlComplete();
        ForgedItemsLabel.Text = Engine.HasNotForgedAnyItemYet()
            ? GetString("guild_forge_forged_none")
            : GetString("guild_forge_forged_count", Engine.GetForgeData().StatsForgedItems);
        LootCard.Visible = Engine.HasLootToCollect();
        BeginnerGuideButton.Visible = Engine.HasNotForgedAnyItemYet();
    }

    private void UpdateRefiningUi()
    {
        RefiningContent.DestroyAllChildren();
        listRefiningCells.Clear();
        foreach (var recipe in Engine.VeyrandForgeMetadatas.ListRecipes)
        {
            var cell = InstantiateTemplate<GuildForgeRecipeCell>(null, RefiningContent);
            cell.SetRecipe(recipe, recipe.Id == selectedRefiningRecipe?.Id, Engine.HasPlayerResourcesToRefine(recipe));
            cell.CellButton.Clicked += () => OnRefineRecipeClick(recipe);
            listRefiningCells.Add(cell);
        }

        ShowRefineButton();
    }

    private void ShowRefineButton()
    {
        RefineButton.Visible = selectedRefiningRecipe != null;
        RefineHintLabel.Visible = !RefineButton.Visible;
        if (selectedRefiningRecipe != null)
        {
            RefineButton.Enabled = Engine.HasPlayerResourcesToRefine(selectedRefiningRecipe) && Engine.HasEnergyToRefine(selectedRefiningRecipe);
            RefineButton.Tooltip = RefineButton.Enabled ? "" : GetString("guild_forge_error_resources");
            RefineButton.Text = GetString("guild_forge_refine", selectedRefiningRecipe.EnergyRequired);
        }
    }

    private static string Write(int number) => number.ToString(CultureInfo.CurrentCulture);
}
