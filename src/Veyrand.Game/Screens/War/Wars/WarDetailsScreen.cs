/*
 * Shows how one war stands and which orders the player can give in it. OnNavigateTo finds the war
 * by its id and keeps it in selectedWar, from which everything is drawn. UpdateUi redraws the
 * whole screen on arrival, at each game loop update and after an order, so its Show methods set
 * texts and visibility afresh each time. OnCreated has to come first, because it makes the battle
 * rows and ties both side views to the screen.
 */
using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.War;

/// <summary>One war: what it is about, how it stands, who fights it, and what the player can do in it.</summary>
public sealed partial class WarDetailsScreen : AbstractPlayerScreen
{
    /// <summary>
    /// The lead that fills the bar to either end, and the one handed to HasOffenseWon to name the
    /// winner.
    /// </summary>
    private const int WinningLead = 100;
    private const int FewestColumns = 4;

    /// <summary>
    /// Set on forward navigation only and kept on the way back. Null if the args name no war that
    /// can be found; the game loop update then leaves the screen alone.
    /// </summary>
    private VeyrandWar selectedWar;
    private RowList battleRows;

    public ScreenHeader ToolbarTitle;
    public RichLabel CasusBelliDetailsLabel;
    public WarSideView Offense;
    public WarSideView Defense;
    public Container WarScoreContainer;
    public CorgiProgressBar OffenseProgressBar;
    public RichLabel WarScoreLabel;
    public Container VictoryContainer;
    public RichLabel VictoryLabel;
    public Container TravelContainer;
    public RichLabel TravelLabel;
    public Button NavalInvasionIcon;
    public EvenGrid OrdersContainer;
    public TileButton TacticCard;
    public TileButton MercenaryButton;
    public TileButton ParticipationButton;
    public TileButton GeneralButton;
    public TileButton JoinButton;
    public TileButton LeadButton;
    public TileButton SurrenderButton;
    public RichLabel NextBattleLabel;
    public RichLabel CommandLabel;
    public Container Battles;

    private static VeyrandZizedEngine Engine => VeyrandZizedEngine.Instance;

    public static string GetScreenLink() => "Zized/WarDetails";

    public override string GetScreenNameForAnalytics() => "SCREEN_WAR";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            selectedWar = args is WarDetailsArgs warArgs ? Engine.GetWarById(warArgs.WarId) : null;
        }

        if (selectedWar == null)
        {
            // The log tells an id without a war from args that are missing or of another type.
            Logger.LogError(args is WarDetailsArgs { WarId: var id } ? "WarDetailsScreen: Could not find war with id " + id : "WarDetailsScreen: args is null");
            Run(WaitAndFinishScreen);
            return;
        }

        // Opening the screen counts as having read the latest battle.
        selectedWar.HasUnreadBattle = false;
        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        if (selectedWar != null)
        {
            // A battle fought while the screen is open is seen at once, so the mark is cleared at
            // each update as well.
            selectedWar.HasUnreadBattle = false;
            UpdateUi();
        }
    }

    public void OnNavalInvasionClick() => ToastWithTranslation("war_naval_invasion_hint");

    protected override void OnCreated()
    {
        battleRows = new RowList(this, Battles);
        foreach (var side in new[] { Offense, Defense })
        {
            side.ParentScreen = this;
            // The loop variable is new in each round, so each handler keeps its own side and opens
            // that side's army.
            side.ArmyClicked = () => OnArmyCompositionClick(side == Offense);
        }

        CasusBelliDetailsLabel.GetComponent<LinkableText>().ParentScreen = this;
        VictoryLabel.GetComponent<LinkableText>().ParentScreen = this;
    }

    private void UpdateUi()
    {
        var player = GetPlayerNpc(false);
        var attacker = GetNpcById(selectedWar.OriginAttackerId);
        var target = GetNpcById(selectedWar.OriginTargetId);
        var offenseKingdom = GetKingdomById(selectedWar.OffenseKingdomId);
        var defenseKingdom = GetKingdomById(selectedWar.DefenseKingdomId);
        // The methods below read names from both leaders without a test, so the screen leaves
        // before any of them runs.
        if (attacker == null || target == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        CasusBelliDetailsLabel.Text = WarTexts.GetReason(selectedWar.Type, attacker, target, selectedWar.TargetJob, offenseKingdom, defenseKingdom);
        ShowSide(Offense, attacker, offenseKingdom);
        ShowSide(Defense, target, defenseKingdom);
        ShowProgress(attacker, target);
        ShowOrders(player);
        ShowOutlook(player);
        ShowBattles();
    }

    /// <summary>
    /// Serves both halves of the screen. The view itself decides the side: whatever is not Offense
    /// is filled from the defence.
    /// </summary>
    private void ShowSide(WarSideView side, VeyrandNpc leader, VeyrandKingdom kingdom)
    {
        var isOffense = side == Offense;
        side.SetSide(
            isOffense, leader, kingdom, (isOffense ? selectedWar.ListOffenseParticipantIds : selectedWar.ListDefenseParticipantIds).Select(GetNpcById));
        side.CohortsLabel.Text = selectedWar.GetArmy(isOffense).GetPowerForBattle(false, false).ToString("N0", CultureInfo.CurrentCulture);
        var general = GetNpcById(isOffense ? selectedWar.OffenseGeneralNpcId : selectedWar.DefenseGeneralNpcId);
        // Only a player who leads from home gets the other label. For any other general, the
        // player's own participation plays no part.
        var key = general is { IsPlayer: true } && !selectedWar.IsPlayerParticipatingInWar ? "war_general_label_home" : "war_general_label";
        side.GeneralLabel.Text = general == null ? "" : GetString(key, general.GetDisplayName(true), general.GetTotalWarAttribute());
    }

    private void ShowProgress(VeyrandNpc attacker, VeyrandNpc target)
    {
        // Positive when the offence leads. With 30 against 50 the lead is -20: the bar stands at
        // 80 of 200 and the text names the target with 20.
        var lead = selectedWar.OffenseWarScore - selectedWar.DefenseWarScore;
        WarScoreContainer.Visible = !selectedWar.HasEnded;
        // Shifted by the winning lead so that the bar starts at zero: -100 is empty, 0 is the
        // middle and 100 is full.
        OffenseProgressBar.UpdateBar(lead + WinningLead, 0, 2 * WinningLead);
        var standing = lead == 0
            ? GetString("war_score_even")
            : GetString("war_score_lead", RichText.Escape((lead > 0 ? attacker : target).GetDisplayName()), Math.Abs(lead));
        // The rules get a second sentence when a battle can no longer move the score of this war.
        var rules = VeyrandZizedEngine.CanBattleMoveScore(selectedWar)
            ? GetString("war_score_rules")
            : $"{GetString("war_score_rules")} {GetString("war_score_rules_large")}";
        WarScoreLabel.Text = $"{standing} {rules}";
        VictoryContainer.Visible = selectedWar.HasEnded;
        if (selectedWar.HasEnded)
        {
            // Asked before the winner, because HasOffenseWon knows only yes or no and an undecided
            // war would otherwise name one of the two.
            VictoryLabel.Text = selectedWar.IsUndecided
                ? GetString("war_undecided")
                : GetString("war_claims_victory", (selectedWar.HasOffenseWon(WinningLead) ? attacker : target).GetDisplayName(true));
        }

        NavalInvasionIcon.Visible = selectedWar.IsNavalInvasion;
        TravelContainer.Visible = selectedWar.IsTravelling && !selectedWar.HasEnded;
        TravelLabel.Text = GetString(
            "war_travelling", RichText.Escape(GetWorld().GetProvinceById(selectedWar.CurrentProvinceId)?.Name), selectedWar.RemainingTravelDays);
    }

    private void ShowOrders(VeyrandNpc player)
    {
        var isFighting = selectedWar.IsNpcInWar(player) && !selectedWar.HasEnded;
        // Matters only while the player fights; the tactic and mercenary tiles that depend on it
        // are hidden otherwise.
        var isOffense = selectedWar.IsNpcOnOffense(player);
        TacticCard.Visible = isFighting;
        UpdateTacticLabelUi(isOffense);

        // The tile stays where it is, or its neighbour would slide under the pointer.
        MercenaryButton.Visible = isFighting;
        MercenaryButton.Enabled = !selectedWar.GetArmy(isOffense).HasHiredMercenaries;
        MercenaryButton.Note = GetString(MercenaryButton.Enabled ? "war_mercenaries_none" : "war_mercenaries_hired");
        // A player who is not of age cannot choose between field and home, even in a war he
        // belongs to.
        UpdatePlayerParticipationUi(isFighting && player.IsOfAge);
        GeneralButton.Visible = selectedWar.CanNpcPickGeneral(player);
        GeneralButton.Note = GetNpcById(selectedWar.IsOffenseInChargeOf(player) ? selectedWar.OffenseGeneralNpcId : selectedWar.DefenseGeneralNpcId)?.FirstName;
        JoinButton.Visible = selectedWar.CanNpcJoinWar(player);
        LeadButton.Visible = isFighting && selectedWar.CanNpcAskToBecomeGeneral(player);
        SurrenderButton.Visible = selectedWar.CanNpcSurrenderWar(player);
        // Has to stay last, since it counts the tiles that the lines above have just shown or
        // hidden.
        var orders = OrdersContainer.Widgets.Count(order => order.Visible);
        OrdersContainer.Visible = orders > 0;
        // Two visible orders still get four columns, so the tiles do not stretch; six get six and
        // stay in one row.
        OrdersContainer.Columns = Math.Max(FewestColumns, orders);
    }

    private void UpdateTacticLabelUi(bool isOffense) =>
        TacticCard.Note = selectedWar.GetFavoriteTacticForDisplay(isOffense)?.NameAndTranslations.GetText() ?? GetString("war_favorite_tactic_none");

    /// <summary>
    /// The picture and the note show where the player is now, not what a click would do.
    /// </summary>
    private void UpdatePlayerParticipationUi(bool canTakePart)
    {
        ParticipationButton.Visible = canTakePart;
        ParticipationButton.Sprite = selectedWar.IsPlayerParticipatingInWar ? "army" : "palace";
        ParticipationButton.Note = GetString(selectedWar.IsPlayerParticipatingInWar ? "war_participation_field" : "war_participation_home");
    }

    /// <summary>When the next battle comes, and what it takes for the player to command it.</summary>
    private void ShowOutlook(VeyrandNpc player)
    {
        NextBattleLabel.Visible = !selectedWar.HasEnded;
        NextBattleLabel.Text = GetString("war_next_battle", selectedWar.GetDaysToNextBattle());
        CommandLabel.Visible = !selectedWar.HasEnded && GetSaveSettings().IsBattlesV2 && selectedWar.IsNpcInWar(player) && player.IsOfAge;
        // The first hindrance wins: armies too small are named even if the player is also at home,
        // since going to the field would not help yet.
        var key = !selectedWar.AreArmiesFitForCommand ? "war_command_too_small"
            : !selectedWar.IsPlayerParticipatingInWar ? "war_command_at_home"
            : "war_command_possible";
        CommandLabel.Text = GetString(key, TacticalBattle.PowerToExceed, TacticalBattle.LossesToExceed);
    }

    private void ShowBattles()
    {
        battleRows.Begin();
        // Runs from the end of the list to its start, with numbers that begin at 1. Three battles
        // give rows 3, 2 and 1, read from indexes 2, 1 and 0. A missing history counts as zero and
        // adds no rows.
        for (var number = selectedWar.ListBattleHistory?.Count ?? 0; number > 0; number--)
        {
            battleRows.Add<WarBattleCell>(null).SetBattle(selectedWar.ListBattleHistory[number - 1], number);
        }

        battleRows.End();
    }
}
