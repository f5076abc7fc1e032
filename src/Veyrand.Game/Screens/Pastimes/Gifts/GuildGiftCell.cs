using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A gift in the guild's window: what it costs and what it does.</summary>
public sealed class GuildGiftCell : OrvantaComponent
{
    public Button CellButton;
    public Picture BackgroundImage;
    public Picture CellTracery;
    public Picture GiftIcon;
    public RichLabel NameLabel;
    public RichLabel DescriptionLabel;
    public RichLabel PriceLabel;
    public Figure RelationshipBonusLabel;
    public bool CanHaveTraceryAnimation = true;
    public string[] RarityTraceries = TournamentItemCell.Traceries;

    private Shimmer CellTraceryAnimation => CellTracery.GetComponent<Shimmer>();

    public void SetGiftData(VeyrandGiftMetadata giftMetadata, VeyrandNpc playerNpc)
    {
        var engine = VeyrandGiftEngine.Instance;
        GiftIcon.Sprite = giftMetadata.Icon?.Name;
        GiftIcon.Color = giftMetadata.IconColor;
        NameLabel.Text = giftMetadata.NameAndTranslations.GetText();
        DescriptionLabel.Text = giftMetadata.DescriptionAndTranslations.GetText();
        var price = engine.GetGiftPrice(giftMetadata, playerNpc);
        PriceLabel.Text = (playerNpc.Gold >= price ? $"{price:N0} COINS" : $"<color=bad>{price:N0}</color> COINS").FromHtmlComplete();
        RelationshipBonusLabel.Text = "+" + engine.GetOpinionBonus(giftMetadata).ToString(CultureInfo.CurrentCulture);
        BackgroundImage.Color = engine.GetGiftColor(giftMetadata);
        CellTracery.Sprite = RarityTraceries[(int)giftMetadata.Quality];
        CellTraceryAnimation.IsPlaying = CanHaveTraceryAnimation && giftMetadata.Quality >= VeyrandGiftData.GiftQuality.Epic;
    }
}
