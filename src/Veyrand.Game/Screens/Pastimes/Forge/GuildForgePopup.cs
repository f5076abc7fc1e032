using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>What the carters have brought, or what has become of a sword.</summary>
public sealed class GuildForgePopup : GamePopup
{
    private const int ComponentsOfASword = 3;

    public RichLabel TitleLabel;
    public Picture IconImage;
    public ForgedSwordView Sword;
    public TrainingStarsContainer StarsLayout;
    public RichLabel RewardLabel;
    public HorizontalStackPanel LootLayout;
    public Figure WoodLabel;
    public Figure IronOreLabel;

    public void ShowLoot(int wood, int ironOre)
    {
        Begin(GetString("guild_forge_loot_title"), "caravan", true);
        RewardLabel.Text = GetString("guild_forge_loot_hint");
        WoodLabel.Text = GetString("guild_forge_loot_amount", wood);
        IronOreLabel.Text = GetString("guild_forge_loot_amount", ironOre);
    }

    /// <summary>The sword as it lay on the anvil.</summary>
    public void ShowItem(string name, IReadOnlyList<string> parts, VeyrandForgeCraftedItem item, int reward)
    {
        Begin(name, null, false);
        Sword.Show(parts, item);
        StarsLayout.SetLevel(item.GetQualityStars());
        StarsLayout.SetHighestLevel(ComponentsOfASword);
        RewardLabel.Text = reward > 0 ? "+{0}COINS".Format(reward).FromHtmlComplete() : GetString("guild_forge_craft_failed");
    }

    private void Begin(string title, string sprite, bool isLoot)
    {
        ShouldDestroyAfterHide = true;
        TitleLabel.Text = title;
        IconImage.Sprite = sprite;
        IconImage.Visible = isLoot;
        Sword.SetActive(!isLoot);
        LootLayout.Visible = isLoot;
        StarsLayout.Widget.Visible = !isLoot;
        Show();
    }
}
