using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using CraftingStatus = Veyrand.Core.Pastimes.VeyrandForgeCraftedItem.CraftingStatus;
using ForgeComponentType = Veyrand.Core.Pastimes.VeyrandForgeComponentMetadata.ForgeComponentType;
using ForgeResourceType = Veyrand.Core.Pastimes.VeyrandForgeResourceMetadata.ForgeResourceType;

namespace Veyrand.Game.Screens.Pastimes;

/// <content>The anvil: three parts are chosen, forged one after the other, and make a sword.</content>
public partial class GuildForgeScreen
{
    private const float DimmedOpacity = 0.5f;
    private const int ColumnsInPicker = 2;

    private bool isCurrentlyCrafting;
    private VeyrandForgeCraftedItem currentCraftItem;

    public GuildForgeComponentCell[] ListCraftComponentCells;
    public ForgedSwordView Sword;
    public Figure CoalTotalLabel;
    public Figure IronTotalLabel;
    public Button CraftButton;
    public RichLabel CraftStatusLabel;
    public Sparks EmbersEffect;
    public Sparks CraftSparks;

    private IEnumerable<VeyrandForgeComponentMetadata> ChosenComponents =>
        ListCraftComponentCells.Select(cell => cell.SelectedComponent).Where(component => component != null);

    private int EnergyTotal => ChosenComponents.Sum(component => component.RequiredEnergy);

    public void OnOpenCraftComponentPickerClick(int typeIndex)
    {
        if (!isCurrentlyCrafting)
        {
            Run(() => PickComponent(typeIndex));
        }
        else if (typeIndex == (int)currentCraftItem.Status)
        {
            OnCraftValidateClick();
        }
    }

    public void OnCraftValidateClick()
    {
        Flash(CraftSparks, 0.8f);
        if (!isCurrentlyCrafting)
        {
            if (!CanStartCraft())
            {
                return;
            }

            currentCraftItem = Engine.StartItemCraft(ChosenComponents.ToList());
            isCurrentlyCrafting = true;
            UpdateUi();
        }
        else if (currentCraftItem.Status == CraftingStatus.Completed)
        {
            var item = currentCraftItem;
            var reward = Engine.GetCraftedItemGoldReward(item);
            Engine.CompleteCraftItem(GetPlayerNpc(false), item);
            isCurrentlyCrafting = false;
            currentCraftItem = null;
            UpdateUi();
            ShowCraftItemRewardPopup(item, reward);
            SendEvent("EVENT_FORGE_CRAFT");
        }
        else
        {
            Engine.CraftNextStepOfItem(currentCraftItem);
            UpdateCraftingUi();
        }

        PlayTwoOf(ListForgingSfx);
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < ListCraftComponentCells.Length; i++)
        {
            var index = i;
            ListCraftComponentCells[i].CellButton.Clicked += () => OnOpenCraftComponentPickerClick(index);
        }
    }

    private void ShowCraftItemRewardPopup(VeyrandForgeCraftedItem item, int reward) =>
        InstantiateTemplate<GuildForgePopup>(null, Canvas).ShowItem(Engine.GetCraftedItemName(item), GetPartPictures(), item, reward);

    private List<string> GetPartPictures() =>
        [.. ListCraftComponentCells.Select(cell => cell.SelectedComponent == null ? null : cell.GetSprite(cell.SelectedComponent))];

    private async Task PickComponent(int typeIndex)
    {
        var components = Engine.GetListComponentsForType((ForgeComponentType)typeIndex, false);
        var popup = GenericStringPickerPopup.InstantiateNewPopup(this, GetScreenManager().GenericStringPickerPopupTemplate, true);
        var grid = new EvenGrid { Columns = ColumnsInPicker, Spacing = 14 };
        popup.Content.Widgets.Add(grid);
        for (var i = 0; i < components.Count; i++)
        {
            var index = i;
            var cell = InstantiateTemplate<GuildForgeComponentCell>(null, grid);
            cell.SetComponent(components[i]);
            cell.CellButton.Clicked += () => popup.OnItemSelected(index);
            if (components[i].RequiredForgingLevel > Engine.GetForgeTotalBonus())
            {
                cell.CellButton.Enabled = false;
                cell.CellButton.Opacity = DimmedOpacity;
                cell.CellButton.Tooltip = GetString("guild_forge_too_hard", components[i].RequiredForgingLevel, Engine.GetForgeTotalBonus());
            }
        }

        var chosen = await popup.Show(GetStringArray("forge_component_types")[typeIndex]);
        if (chosen >= 0 && !isCurrentlyCrafting)
        {
            ListCraftComponentCells[typeIndex].SetComponent(components[chosen]);
            UpdateCraftingUi();
        }
    }

    private void UpdateCraftingUi()
    {
        for (var i = 0; i < ListCraftComponentCells.Length; i++)
        {
            var cell = ListCraftComponentCells[i];

            // At the anvil only the part whose turn it is answers the hammer.
            cell.CellButton.Enabled = !isCurrentlyCrafting || i == (int)currentCraftItem.Status;
            if (cell.SelectedComponent == null)
            {
                cell.SetPickerMode(i);
            }
            else if (isCurrentlyCrafting && currentCraftItem.GetComponentStatusAtIndex(i) is { HasBeenForged: true } status)
            {
                cell.SetCraftingMode(status);
            }
            else
            {
                cell.DisableCraftingMode(false);
            }
        }

        Sword.Show(GetPartPictures(), currentCraftItem);
        ShowTotal(CoalTotalLabel, ForgeResourceType.Coal);
        ShowTotal(IronTotalLabel, ForgeResourceType.IronLingot);
        CraftButton.Enabled = isCurrentlyCrafting || CanStartCraft();
        CraftButton.Text = isCurrentlyCrafting ? GetString("guild_forge_forge") : GetString("guild_forge_validate", EnergyTotal);
        CraftStatusLabel.Text = GetStatus();
        EmbersEffect.Visible = isCurrentlyCrafting && !GetGameSettings().IsBatterySavingModeEnabled;
    }

    private string GetStatus()
    {
        if (isCurrentlyCrafting)
        {
            return GetStringArray("guild_forge_steps")[(int)currentCraftItem.Status];
        }

        var isComplete = ChosenComponents.Count() == ListCraftComponentCells.Length;
        return GetString(!isComplete ? "guild_forge_choose" : CanStartCraft() ? "guild_forge_ready" : "guild_forge_short");
    }

    private bool CanStartCraft() =>
        ChosenComponents.Count() == ListCraftComponentCells.Length
        && Engine.GetPlayerResourcesByType(ForgeResourceType.Coal) >= GetTotal(ForgeResourceType.Coal)
        && Engine.GetPlayerResourcesByType(ForgeResourceType.IronLingot) >= GetTotal(ForgeResourceType.IronLingot)
        && Engine.GetEnergy() >= EnergyTotal;

    private int GetTotal(ForgeResourceType type) => ChosenComponents.Sum(component => component.GetRequiredResourceCount(type));

    private void ShowTotal(Figure label, ForgeResourceType type)
    {
        var total = GetTotal(type);
        label.Text = isCurrentlyCrafting || total <= Engine.GetPlayerResourcesByType(type) ? Write(total) : $"<color=bad>{total}</color>";
    }

    private void Flash(Sparks sparks, float seconds)
    {
        sparks.Visible = true;
        sparks.Opacity = 1f;
        sparks.FadeTo(0f, seconds, Ease.InSine);
    }
}
