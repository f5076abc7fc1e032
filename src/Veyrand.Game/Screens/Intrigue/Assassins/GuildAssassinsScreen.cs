using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Intrigue;

/// <summary>The back room of the guild, where a plot finds somebody who does such things for a living.</summary>
public sealed class GuildAssassinsScreen : AbstractPlayerScreen
{
    private static readonly Random Dice = new();

    public Container Content;
    public UiTemplate AssassinCellTemplate;
    public UiTemplate LockedAssassinCellTemplate = new("Intrigue/Assassins/GuildLockedAssassinCell");
    public List<AudioClip> ListHiringAssassinSuccessAudioClips = [new("coins-1"), new("coins-3"), new("bell-1")];
    public RichLabel GuildLevelLabel;
    public Figure GoldLabel;
    public AvatarView TargetAvatarView;
    public RichLabel PlotLabel;
    public RichLabel PlotHintLabel;
    public CorgiProgressBar PlotPowerBar;
    public Button PlotButton;

    private static VeyrandAssassinEngine Engine => VeyrandAssassinEngine.Instance;

    public static string GetScreenLink() => "Guild/GuildAssassins";

    public override string GetScreenNameForAnalytics() => "SCREEN_GUILD_ASSASSINS";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    public void OnPlotClick() => NavigateToScreen(ListPlotsScreen.GetScreenLink());

    public void OnAssassinClick(VeyrandNpc assassinNpc, VeyrandAssassinProfile assassinProfile) => Run(async () =>
    {
        if (assassinNpc.IsDead)
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        var player = GetPlayerNpc(false);
        var plot = GetPlot();
        var price = Engine.GetPriceToHireAssassin(assassinProfile, player);
        if (GetRefusal(player, plot, assassinNpc, assassinProfile, price) is { } refusal)
        {
            Toast(refusal);
            return;
        }

        var hint = GetString("guild_assassins_hire_hint", price, plot.GetShareOfPower(Engine.GetPowerBonusFromAssassinNpc(assassinNpc))).FromHtmlComplete();
        if (!await DisplayConfirmPopup(GetString("guild_assassins_title"), hint, false, new Sprite("events/plot"), true))
        {
            return;
        }

        if (!CanPay(price))
        {
            return;
        }

        Engine.NpcHiresAssassinForPlot(player, plot, assassinNpc, assassinProfile);
        ToastWithTranslation("guild_assassins_hire_success");
        UpdateUi();
        PlayAudioClip(ListHiringAssassinSuccessAudioClips[Dice.Next(ListHiringAssassinSuccessAudioClips.Count)], false);
        SendEvent("EVENT_ASSASSIN_HIRE");
    });

    // A plot without a target is over, though nobody has swept it away yet.
    private VeyrandPlot GetPlot() =>
        VeyrandPlotEngine.Instance.GetPlotStartedByNpc(GetPlayerNpc(false)) is { } plot && GetNpcById(plot.TargetNpcId) != null ? plot : null;

    /// <summary>What the guild says instead of naming a day: null for a deal. Whom he won't kill, and for whom, a murderer tells only those who ask.</summary>
    private string GetRefusal(VeyrandNpc player, VeyrandPlot plot, VeyrandNpc assassin, VeyrandAssassinProfile profile, int price) =>
        GetOpenRefusal(player, plot, assassin, profile, price)
        ?? (Engine.CanAssassinAcceptMission(player, assassin, GetNpcById(plot.TargetNpcId)) ? null : GetString("guild_assassins_hire_refused"));

    private string GetOpenRefusal(VeyrandNpc player, VeyrandPlot plot, VeyrandNpc assassin, VeyrandAssassinProfile profile, int price) =>
        player.Gold < price ? TellPrice(price)
        : plot == null ? GetString("guild_assassins_plot_needed")
        : plot.AssassinNpcId == assassin.Id ? GetString("guild_assassins_hired")
        : !plot.CanHireMasterOfScheme ? GetString("guild_assassins_hire_already")
        : profile.IsBusy ? GetString("guild_assassins_busy")
        : null;

    private void UpdateUi()
    {
        var player = GetPlayerNpc(false);
        GuildLevelLabel.Text = GetString("guild_average_level", GetWorld().GetAverageBuildingLevelInKingdom(player.CurrentKingdomId));
        GoldLabel.Text = player.Gold.ToString("N0", CultureInfo.CurrentCulture);
        ShowPlot(GetPlot());

        var available = Engine.GetListAvailableAssassinForNpc(GetWorld(), player)
            .OrderByDescending(profile => Engine.GetPriceToHireAssassin(profile, player))
            .ToList();
        Content.DestroyAllChildren();
        for (var i = 0; i < Engine.GetAvailableAssassinsCount(); i++)
        {
            if (i >= available.Count)
            {
                InstantiateTemplate(LockedAssassinCellTemplate, Content);
            }
            else if (GetNpcById(available[i].NpcId) is { IsDead: false } assassin)
            {
                AddAssassin(assassin, available[i], Engine.GetPriceToHireAssassin(available[i], player));
            }
        }
    }

    private void AddAssassin(VeyrandNpc assassin, VeyrandAssassinProfile profile, int price)
    {
        var cell = InstantiateTemplate<GuildAssassinCell>(AssassinCellTemplate, Content);
        var plot = GetPlot();
        var isHired = plot?.AssassinNpcId == assassin.Id;
        cell.SetAssassin(assassin, profile, price, isHired);
        cell.CellButton.Refusal = isHired ? null : GetOpenRefusal(GetPlayerNpc(false), plot, assassin, profile, price);
        cell.CellButton.Clicked += () => OnAssassinClick(assassin, profile);
        cell.PortraitButton.Enabled = profile.IsRevelead;
        cell.PortraitButton.Clicked += () => SeeNpcDetails(assassin);
    }

    /// <summary>Whom all this is about.</summary>
    private void ShowPlot(VeyrandPlot plot)
    {
        PlotButton.Visible = PlotPowerBar.Widget.Visible = plot != null;
        if (plot == null)
        {
            TargetAvatarView.SetGenericAvatar();
            PlotLabel.Text = GetString("guild_assassins_no_plot");
            PlotHintLabel.Text = GetString("guild_assassins_no_plot_hint");
            return;
        }

        var target = GetNpcById(plot.TargetNpcId);
        TargetAvatarView.SetNpc(target);
        PlotLabel.Text = GetString("guild_assassins_plot_target", target.GetDisplayName());
        var hint = plot.CanHireMasterOfScheme ? "guild_assassins_plot_open"
            : plot.IsBonusCounted || plot.IsReadyToExecute ? "guild_assassins_plot_manned"
            : "guild_assassins_plot_joining";
        PlotHintLabel.Text = GetString(hint, plot.PowerLevel, plot.GetShareOfPower(plot.PlotBonus));
        PlotPowerBar.UpdateBar(Math.Min(100, plot.PowerLevel), 0, 100);
    }
}
