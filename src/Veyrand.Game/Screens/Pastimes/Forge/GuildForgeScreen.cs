using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using ForgeResourceType = Veyrand.Core.Pastimes.VeyrandForgeResourceMetadata.ForgeResourceType;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The player's own forge: the yard, the furnace and the anvil.</summary>
public sealed partial class GuildForgeScreen : AbstractPlayerScreen
{
    private const int FullEnergy = 100;

    private static readonly Sprite ForgePicture = new("events/forge");
    private static readonly Random Dice = new();

    private readonly List<GuildForgeRecipeCell> listRefiningCells = [];
    private VeyrandForgeResourceRecipe selectedRefiningRecipe;

    public TabBar TabSelectorsView;
    public Pages ForgePagesView;
    public Figure[] ResourceLabels;
    public CorgiProgressBar EnergyProgressBar;
    public List<AudioClip> ListRefiningSfx = [new("page-2"), new("page-3"), new("hammer-1"), new("coins-1")];
    public List<AudioClip> ListForgingSfx = [new("hammer-1"), new("hammer-2"), new("hammer-3"), new("hammer-4")];

    public AvatarView PlayerAvatarView;
    public RichLabel PlayerNameLabel;
    public RichLabel LevelLabel;
    public Panel XpContainer;
    public CorgiProgressBar XpProgressBar;
    public RichLabel XpLabel;
    public Panel LootCard;
    public RichLabel ForgeLevelLabel;
    public TrainingStarsContainer ForgeStars;
    public RichLabel NextUpgradeLabel;
    public RichLabel ForgedItemsLabel;
    public Button UpgradeButton;
    public Sparks UpgradeSparks;
    public Button BeginnerGuideButton;

    public EvenGrid RefiningContent;
    public Button RefineButton;
    public RichLabel RefineHintLabel;

    private static VeyrandForgeEngine Engine => VeyrandForgeEngine.Instance;

    public static string GetScreenLink() => "Guild/GuildForge";

    public override string GetScreenNameForAnalytics() => "SCREEN_GUILD_FORGE";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            TabSelectorsView.TabChanged += index =>
            {
                ForgePagesView.Open(index);
                UpdateUi();
            };
            if (!Engine.HasUnlockedForge())
            {
                Run(AskToUnlockForge);
            }
        }

        UpdateUi();
    }

    /// <summary>Nobody leaves red-hot iron by accident.</summary>
    public override string LeavingWarning => isCurrentlyCrafting && !IsSwordReady ? GetString("guild_forge_leave_hint") : null;

    public override bool IsUnsettled => isCurrentlyCrafting;

    private bool IsSwordReady => currentCraftItem?.Status == VeyrandForgeCraftedItem.CraftingStatus.Completed;

    /// <summary>A sword that only waits to be picked up is paid.</summary>
    public override void Settle()
    {
        if (IsSwordReady && GetPlayerNpc(false) is { } player)
        {
            var reward = Engine.GetCraftedItemGoldReward(currentCraftItem);
            Engine.CompleteCraftItem(player, currentCraftItem);
            Toast(GetString("common_labelled", Engine.GetCraftedItemName(currentCraftItem), $"+{reward}COINS"));
        }

        isCurrentlyCrafting = false;
        currentCraftItem = null;
        if (!IsDestroyed)
        {
            UpdateUi();
        }
    }

    public override void OnBackPressed() => Run(async () =>
    {
        if (IsSwordReady)
        {
            // Its price is seen first.
            OnCraftValidateClick();
        }
        else if (LeavingWarning is not { } warning || await DisplayConfirmPopup(GetString("guild_forge_leave"), warning))
        {
            base.OnBackPressed();
        }
    });

    private async Task AskToUnlockForge()
    {
        var price = Engine.VeyrandForgeMetadatas.InitForgePrice;
        var player = GetPlayerNpc(false);
        var isWanted = await DisplayConfirmPopup(
            GetString("guild_forge_title"), GetString("guild_forge_unlock_hint", price).FromHtmlComplete(), false, ForgePicture);
        if (!isWanted || player.Gold < price)
        {
            Toast(isWanted ? TellPrice(price) : null);
            await WaitAndFinishScreen();
            return;
        }

        Engine.UnlockForge(player);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        SendEvent("EVENT_FORGE_UNLOCK");
        UpdateUi();
    }

    private void UpdateUi()
    {
        switch ((ForgePages)TabSelectorsView.SelectedTabIndex)
        {
            case ForgePages.Profile:
                UpdateProfileUi();
                break;
            case ForgePages.Refining:
                UpdateRefiningUi();
                break;
            case ForgePages.Crafting:
                UpdateCraftingUi();
                break;
        }

        for (var i = 0; i < ResourceLabels.Length; i++)
        {
            var resource = Engine.VeyrandForgeMetadatas.GetResourceByType((ForgeResourceType)i);
            ResourceLabels[i].Sprite = resource.Icon.Name;
            ResourceLabels[i].Tooltip = resource.GetName();
            ResourceLabels[i].Text = Write(Engine.GetPlayerResourcesByType(resource.Type));
        }

        EnergyProgressBar.UpdateBar(Engine.GetEnergy(), 0, FullEnergy);
    }

    private void PlayTwoOf(List<AudioClip> clips)
    {
        foreach (var clip in clips.OrderBy(_ => Dice.Next()).Take(2))
        {
            PlayAudioClip(clip, false, true);
        }
    }
}
