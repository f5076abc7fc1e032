using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>The player's place in an order: his rank, what it gives, how he rises, and what the order does together.</summary>
public sealed partial class OrderDetailsScreen : AbstractPlayerScreen
{
    private VeyrandOrderData orderData;
    private VeyrandOrderMetadata orderMetadata;

    public ScreenHeader Header;
    public Picture OrderIcon;
    public RichLabel OrderNameLabel;
    public RichLabel LevelLabel;
    public TrainingStarsContainer TrainingStarsContainer;
    public RichLabel XpLabel;
    public CorgiProgressBar XpProgressBar;
    public RichLabel CurrentRankLabel;
    public RichLabel CurrentRankHint;
    public Panel NextRankCard;
    public RichLabel NextRankLabel;
    public RichLabel NextRankHint;
    public RichLabel XpHowToLabel;
    public RichLabel ActivitiesTitle;
    public EvenGrid Activities;

    private static VeyrandOrdersEngine Engine => VeyrandOrdersEngine.Instance;

    private static VeyrandActivityMetadatas OrderActivityMetadatas => VeyrandGameEngine.Instance.OrdersActivityMetadatas;

    public static string GetScreenLink() => "Npc/Orders/OrderDetails";

    public override string GetScreenNameForAnalytics() => "SCREEN_ORDER_DETAILS";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack && args is OrderDetailArgs details)
        {
            orderMetadata = Engine.GetOrderMetadata(details.OrderId);
            orderData = Engine.GetOrderData(details.OrderId, true);
        }

        if (orderMetadata == null || !Engine.IsNpcMemberOfOrder(GetPlayerNpc(false), orderMetadata))
        {
            Run(WaitAndFinishScreen);
            return;
        }

        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        if (orderMetadata == null)
        {
            return;
        }

        if (Engine.IsNpcMemberOfOrder(GetPlayerNpc(false), orderMetadata))
        {
            UpdateUi();
        }
        else
        {
            OnBackPressed();
        }
    }

    public void UpdateUi()
    {
        var level = orderData.PlayerCurrentLevel;
        Header.Title = GetString("orders_house");
        OrderIcon.Sprite = orderMetadata.Icon?.Name;
        OrderNameLabel.Text = orderMetadata.GetName();
        LevelLabel.Text = GetString("orders_level_formatter", GetRankName(level));
        TrainingStarsContainer.SetHighestLevel(orderMetadata.RankXps.Length);
        TrainingStarsContainer.SetLevel(level + 1);
        CurrentRankLabel.Text = GetString("orders_current_rank", GetRankName(level));
        CurrentRankHint.Text = GetPerks(level);
        var isAtTop = Engine.HasReachedMaxLevel(orderMetadata);
        NextRankCard.Visible = XpHowToLabel.Visible = XpLabel.Visible = !isAtTop;
        if (isAtTop)
        {
            XpProgressBar.UpdateBar(10f, 0f, 10f);
        }
        else
        {
            var needed = Engine.GetXpRequiredForNextLevel(orderMetadata);
            XpProgressBar.UpdateBar(orderData.PlayerCurrentXp, Engine.GetXpForLevel(orderMetadata, level), needed, true, true);
            XpLabel.Text = GetString("orders_xp", orderData.PlayerCurrentXp, needed, GetXpName());
            NextRankLabel.Text = GetString("orders_next_rank", GetRankName(level + 1));
            NextRankHint.Text = GetPerks(level + 1);
            XpHowToLabel.Text = OrderTexts.TellWaysUp(this, orderMetadata);
        }

        ShowActivities();
    }

    public void OnLeaveOrderClick() => Run(async () =>
    {
        if (orderMetadata.IsMagicOrder)
        {
            ToastWithTranslation("orders_leave_error_magic");
        }
        else if (await DisplayConfirmPopup(orderMetadata.GetName(), GetString("orders_leave")))
        {
            Engine.NpcLeavesOrder(orderMetadata, GetPlayerNpc(false));
            ToastWithTranslation("orders_leave_success");
            OnBackPressed();
        }
    });

    private string GetRankName(int level) => orderMetadata.GetRankName(level, GetPlayerNpc(false));

    private string GetXpName() => orderMetadata.XpPointsNameAndTranslations?.GetText() ?? "";

    private string GetPerks(int level)
    {
        var perks = orderMetadata.GetRankPerksLabel(this, GetPlayerNpc(false), level, OrderActivityMetadatas);
        return perks.Length == 0 ? GetString("orders_no_perks") : perks;
    }
}
