using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Intrigue;

/// <summary>A member of the assassins' guild: what is known of him, and what he asks.</summary>
public sealed class GuildAssassinCell : OrvantaComponent
{
    private const int AttemptsBeforeTheyTalk = 2;

    public string AssassinUnknownSprite = "guild/hood";
    public Button CellButton;
    public Button PortraitButton;
    public AvatarView AvatarView;
    public RichLabel NameLabel;
    public RichLabel KillsLabel;
    public RichLabel SuccessRateLabel;
    public HorizontalStackPanel PriceLayout;
    public RichLabel PriceLabel;
    public RichLabel UnavailableLabel;

    public void SetAssassin(VeyrandNpc npc, VeyrandAssassinProfile assassinProfile, int price, bool isHired)
    {
        var nickname = string.IsNullOrEmpty(assassinProfile.Nickname) ? "" : GetString("common_quoted", RichText.Escape(assassinProfile.Nickname));
        AvatarView.SetNpc(npc);
        if (assassinProfile.IsRevelead)
        {
            NameLabel.Text = $"{npc.GetDisplayName()} {nickname}".TrimEnd();
        }
        else
        {
            AvatarView.AvatarImage.Sprite = AssassinUnknownSprite;
            AvatarView.DeadIcon.Visible = AvatarView.HeroIcon.Visible = false;
            NameLabel.Text = nickname.Length == 0 ? GetString("guild_assassins_hidden") : nickname;
        }

        KillsLabel.Text = GetString("guild_assassins_kills_count", assassinProfile.VictimsCount);
        SuccessRateLabel.Text = assassinProfile.PlotAttempts < AttemptsBeforeTheyTalk
            ? GetString("guild_assassins_success_rate_unknown")
            : GetString("guild_assassins_success_rate", assassinProfile.SuccessRate);
        PriceLabel.Text = price.ToString("N0", CultureInfo.CurrentCulture);
        PriceLayout.Visible = !assassinProfile.IsBusy;
        UnavailableLabel.Visible = assassinProfile.IsBusy;
        UnavailableLabel.Text = GetString(isHired ? "guild_assassins_hired" : "guild_assassins_busy");
    }
}
