using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>What the carters have brought, or what has become of a sword.</summary>
public sealed class GuildForgePopup : GamePopup
{
    private const int ComponentsOfASword = 3;

    public RichLabel TitleLabel;
    public Picture IconImage;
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

    public void ShowItem(string name, Sprite icon, int stars, int reward)
    {
        Begin(name, icon?.Name, false);
        StarsLayout.SetLevel(stars);
        StarsLayout.SetHighestLevel(ComponentsOfASword);
        RewardLabel.Text = reward > 0 ? "+{0}COINS".Format(reward).FromHtmlComplete() : GetString("guild_forge_craft_failed");
        IconImage.Opacity = stars > 0 ? 1f : 0.4f;
    }

    private void Begin(string title, string sprite, bool isLoot)
    {
        ShouldDestroyAfterHide = true;
        TitleLabel.Text = title;
        IconImage.Sprite = sprite;
        LootLayout.Visible = isLoot;
        StarsLayout.Widget.Visible = !isLoot;
        Show();
    }
}
