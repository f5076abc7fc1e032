using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A gift in the guild's window: what it costs and what it does.</summary>
public sealed class GuildGiftCell : OrvantaComponent
{
    private const float PulsesPerSecond = 0.6f;

    private bool isGlowing;
    private float time;

    public Button CellButton;
    public Picture CellTracery;
    public Picture GiftIcon;
    public RichLabel NameLabel;
    public RichLabel DescriptionLabel;
    public RichLabel PriceLabel;
    public Figure RelationshipBonusLabel;
    public bool CanHaveTraceryAnimation = true;

    public void SetGiftData(VeyrandGiftMetadata giftMetadata, VeyrandNpc playerNpc)
    {
        var engine = VeyrandGiftEngine.Instance;
        GiftIcon.Sprite = giftMetadata.Icon?.Name;
        GiftIcon.Color = giftMetadata.IconColor;
        NameLabel.Text = giftMetadata.NameAndTranslations.GetText();
        DescriptionLabel.Text = giftMetadata.DescriptionAndTranslations.GetText();
        var price = engine.GetGiftPrice(giftMetadata, playerNpc);
        PriceLabel.Text = (playerNpc.Gold >= price ? $"{price} COINS" : $"<color=bad>{price}</color> COINS").FromHtmlComplete();
        RelationshipBonusLabel.Text = "+" + engine.GetOpinionBonus(giftMetadata).ToString(CultureInfo.CurrentCulture);
        CellTracery.Color = VeyrandTechEngine.Instance.VeyrandTechnologyMetadatas.RarityColors[(int)giftMetadata.Quality];
        isGlowing = CanHaveTraceryAnimation && giftMetadata.Quality >= VeyrandGiftData.GiftQuality.Epic;
        CellTracery.Opacity = 1f;
        time = 0f;
    }

    /// <summary>The finest things catch the light.</summary>
    protected override void Update(float seconds)
    {
        if (isGlowing)
        {
            time += seconds;
            CellTracery.Opacity = 0.7f + (0.3f * MathF.Cos(time * MathF.Tau * PulsesPerSecond));
        }
    }
}
