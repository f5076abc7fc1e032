/*
 * Shows what a war over a claimed title would mean for the player and starts it when he clicks.
 * OnNavigateTo keeps the target and the title in two fields and lets UpdateUi run only when
 * target, title and casus belli are there. UpdateUi fills the labels once per visit, and this
 * class does not redraw them as days pass, so OnStartWarClick tests the claim anew before it asks
 * the engine for the war. After that this screen gives way to WarDetailsScreen, which gets just
 * the id of the new war.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>The last step before a war: what it is about, who would fight on each side, and how strong both might be.</summary>
public sealed class StartWarScreen : AbstractPlayerScreen
{
    private VeyrandNpc npcWarTarget;
    private VeyrandNpcJob claimedJob;

    public RichLabel TargetJobTitle;
    public WarSideView Offense;
    public WarSideView Defense;
    public RichLabel CountyLevisRaisedLabel;
    public RichLabel TreatyLabel;
    public RichLabel VassalsLabel;
    public RichLabel SpiesLabel;
    public RichLabel IncomeLabel;
    public RichLabel StakeLabel;
    public RichLabel TitlesLabel;
    public Button StartWarButton;

    public static string GetScreenLink() => "Zized/StartWar";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        // Coming back, both fields keep what the first visit gave them. Args of another type
        // become null through the casts and end in the exit below.
        if (!fromBack)
        {
            npcWarTarget = (args as StartWarArgs)?.TargetNpc;
            claimedJob = (args as StartWarArgs)?.ClaimedJob;
        }

        // The title is tested for null before it is used to look up the casus belli, whose result
        // UpdateUi dereferences without a test. All this runs on the way back too, so a target who
        // has died meanwhile closes the screen.
        if (npcWarTarget is null or { IsDead: true } || claimedJob == null || GetPlayerNpc(false).GetCasusBelliByJob(claimedJob) == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        UpdateUi();
    }

    public void OnStartWarClick() => Run(async () =>
    {
        // A treaty does not forbid the war here, it only costs one more question. Without a treaty
        // the popup is never opened.
        if (GetPreventingTreaty() != null && !await DisplayConfirmPopup(GetString("war"), GetString("war_start_alliance_warning")))
        {
            return;
        }

        // Days may have passed over the question, and with them the claim or one of the two.
        var player = GetPlayerNpc(false);
        if (!VeyrandZizedEngine.Instance.CanPressClaim(player, npcWarTarget, claimedJob))
        {
            ToastWithTranslation("activities_not_any_more");
            Finish();
            return;
        }

        // Unlike a lost claim, a war already running between the two leaves the screen open and
        // only says so.
        if (VeyrandZizedEngine.Instance.GetWarBetweenTwoNpcs(player.Id, npcWarTarget.Id) != null)
        {
            Toast(GetString("war_start_error_already_war", npcWarTarget.GetDisplayName()));
            return;
        }

        // Read after the question, so that the war starts on the casus belli the player holds now.
        var casusBelli = player.GetCasusBelliByJob(claimedJob);
        var war = VeyrandZizedEngine.Instance.StartWarBetweenNpcs(player, npcWarTarget, claimedJob, casusBelli, null, VeyrandWar.WarType.Conquest);
        ToastWithTranslation("war_started");
        Finish(false);
        NavigateToScreen(WarDetailsScreen.GetScreenLink(), new WarDetailsArgs(war.Id));
    });

    protected override void OnCreated() => Offense.ParentScreen = Defense.ParentScreen = TargetJobTitle.GetComponent<LinkableText>().ParentScreen = this;

    /// <summary>
    /// Looked up afresh at each call, for the kingdoms both belong to at that moment; null if no
    /// treaty between them stands in the way. The warning label and the click share it, so both
    /// follow the same rule.
    /// </summary>
    private VeyrandTreaty GetPreventingTreaty() => VeyrandDiplomazuRevoru.Instance
        .GetListTreatiesForKingdoms(GetPlayerNpc(false).CurrentKingdomId, npcWarTarget.CurrentKingdomId)
        .Find(treaty => treaty.ShouldPreventWar());

    /// <summary>
    /// Needs a living target and a casus belli for the title, which OnNavigateTo has made sure of.
    /// </summary>
    private void UpdateUi()
    {
        var player = GetPlayerNpc(false);
        var kingdom = GetKingdomById(player.CurrentKingdomId);
        var targetKingdom = GetKingdomById(npcWarTarget.CurrentKingdomId);
        TargetJobTitle.Text = WarTexts.GetReason(
            player.GetCasusBelliByJob(claimedJob).CasusBelliType, player, npcWarTarget, claimedJob, kingdom, targetKingdom);

        // What counts is the kingdom of the claimed title, not that of the target.
        var isInternalWar = player.CurrentKingdomId == claimedJob.KingdomId;
        // The attackers come first, because the choice of defenders takes them as input.
        var attackers = VeyrandZizedEngine.Instance.GetPotentialAttackersInConflict(player, npcWarTarget, null, isInternalWar, false);
        var defenders = VeyrandZizedEngine.Instance.GetPotentialDefendersInConflict(player, npcWarTarget, attackers, isInternalWar);
        Offense.SetSide(true, player, kingdom, attackers);
        Defense.SetSide(false, npcWarTarget, targetKingdom, defenders);
        UpdateArmyEstimatedSizeUi(Offense, WarTexts.EstimateOwn(player));
        UpdateArmyEstimatedSizeUi(Defense, WarTexts.EstimateEnemy(player, npcWarTarget, claimedJob));
        // Has to follow the estimate for the defence, which it overwrites with a question mark
        // when spies are lacking.
        HideEnemyWithoutSpies(player, targetKingdom);
        ShowAbsentVassals(player, attackers);
        ShowIncome(player, kingdom);
        StakeLabel.Text = WarTexts.GetCountyAtStake(player, npcWarTarget);
        StakeLabel.Visible = !string.IsNullOrEmpty(StakeLabel.Text);
        TitlesLabel.Text = WarTexts.GetTitlesWarning(player.GetCasusBelliByJob(claimedJob).CasusBelliType, player, claimedJob);
        TitlesLabel.Visible = !string.IsNullOrEmpty(TitlesLabel.Text);
        // One county with raised levies among the player's titles is enough. A county that cannot
        // be found yields null, which is not equal to true and so counts as not raised.
        CountyLevisRaisedLabel.Visible = player.GetListJobs().Exists(job => job.Type == VeyrandNpcJob.JobType.Count
            && GetWorld().GetCountyById(job.ProvinceId, job.CountyId)?.AreLeviesRaised == true);
        TreatyLabel.Visible = GetPreventingTreaty() != null;
    }

    private void UpdateArmyEstimatedSizeUi(WarSideView side, string span)
    {
        side.CohortsLabel.Text = span;
        side.CohortsLabel.Tooltip = GetString("war_estimated_troops_number", span);
    }

    /// <summary>
    /// Builds up to three lines: income in war against income now, the reparations at risk, and the
    /// price of mercenaries. With a weekly total of 50, a peace income of 80 and a war income of
    /// 60, the loss is 20 and the hint gets 30 and 50.
    /// </summary>
    private void ShowIncome(VeyrandNpc player, VeyrandKingdom kingdom)
    {
        var income = IncomeReport.GetWeeklyTotal(player, kingdom);
        var loss = player.GetWeeklyIncome(kingdom) - player.GetWeeklyIncomeAtWar(kingdom);
        var risk = GetString("war_reparations_hint", VeyrandZizedEngine.ForeseeReparations(player, kingdom));
        var hint = GetString("war_income_hint", IncomeReport.Sign(income - loss, "good", "bad"), IncomeReport.Sign(income, "good", "bad"));
        // With no loss the hint would show the same figure twice, so it is left out and the risk
        // comes first.
        IncomeLabel.Text = string.Join("<br>", (loss == 0 ? [risk] : new[] { hint, risk }).Append(TellPriceOfMercenaries(player))).FromHtmlComplete();
    }

    /// <summary>For a short war; a longer one costs more.</summary>
    private string TellPriceOfMercenaries(VeyrandNpc player)
    {
        var engine = VeyrandZizedEngine.Instance;
        // There is no war yet to project battles from, so each count is priced for the fewest.
        // WarDetailsScreen prices the same counts by the battles of the running war.
        var choices = engine.VeyrandZizedMetadatas.MercenaryAvailableCountOptions
            .Select(count => GetString("war_mercenaries_price", count, engine.GetCostOfMercenaryUnits(player, count, VeyrandWar.FewestProjectedBattles)));
        return GetString("war_mercenaries_prices", string.Join(", ", choices));
    }

    private void HideEnemyWithoutSpies(VeyrandNpc player, VeyrandKingdom targetKingdom)
    {
        // A null warning means the estimate may be seen: the text becomes empty, the label hides
        // and the defence keeps its span.
        SpiesLabel.Text = WarTexts.GetSpiesWarning(player, targetKingdom) ?? "";
        SpiesLabel.Visible = SpiesLabel.Text.Length > 0;
        if (SpiesLabel.Visible)
        {
            Defense.CohortsLabel.Text = "?";
            Defense.CohortsLabel.Tooltip = SpiesLabel.Text;
        }
    }

    /// <summary>
    /// Counts the direct subjects who would not march with the player, and shows it to kings only.
    /// </summary>
    private void ShowAbsentVassals(VeyrandNpc player, List<VeyrandNpc> attackers)
    {
        // The target may himself be a subject of the player; he is taken out, or he would be
        // counted as absent from a war against himself.
        var vassals = VeyrandCharacterEngine.Instance.GetListDirectSubjectsForWar(player).FindAll(npc => npc != npcWarTarget);
        // With five subjects left, three of them among the attackers, two are absent and the text
        // gets 2 and 5.
        var absent = vassals.Except(attackers).Count();
        VassalsLabel.Visible = absent > 0 && player.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King;
        // Without any subjects, 0 equals 0 and picks the text for none, but the label is hidden
        // then, as absent is not above zero.
        VassalsLabel.Text = absent == vassals.Count ? GetString("war_vassals_none") : GetString("war_vassals_absent", absent, vassals.Count);
    }
}
