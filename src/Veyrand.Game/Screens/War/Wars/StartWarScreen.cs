using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>The last step before a war: what it is about, who would fight on each side, and how strong both might be.</summary>
public sealed class StartWarScreen : AbstractPlayerScreen
{
    private const int OwnScramblingRange = 10;
    private const int OpponentScramblingRange = 30;

    private VeyrandNpc npcWarTarget;
    private VeyrandNpcJob claimedJob;

    public RichLabel TargetJobTitle;
    public WarSideView Offense;
    public WarSideView Defense;
    public RichLabel CountyLevisRaisedLabel;
    public RichLabel TreatyLabel;
    public Button StartWarButton;

    public static string GetScreenLink() => "Zized/StartWar";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            npcWarTarget = (args as StartWarArgs)?.TargetNpc;
            claimedJob = (args as StartWarArgs)?.ClaimedJob;
        }

        if (npcWarTarget is null or { IsDead: true } || claimedJob == null || GetPlayerNpc(false).GetCasusBelliByJob(claimedJob) == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        UpdateUi();
    }

    public void OnStartWarClick() => Run(async () =>
    {
        if (GetPreventingTreaty() != null && !await DisplayConfirmPopup(GetString("war"), GetString("war_start_alliance_warning")))
        {
            return;
        }

        // Days may have passed over the question, and with them the claim or one of the two.
        var player = GetPlayerNpc(false);
        var casusBelli = player.GetCasusBelliByJob(claimedJob);
        if (casusBelli == null || player.IsDead || npcWarTarget.IsDead || !npcWarTarget.GetListJobs().Exists(player.HasClaim))
        {
            ToastWithTranslation("activities_not_any_more");
            Finish();
            return;
        }

        var war = VeyrandZizedEngine.Instance.StartWarBetweenNpcs(player, npcWarTarget, claimedJob, casusBelli, null, VeyrandWar.WarType.Conquest);
        ToastWithTranslation("war_started");
        Finish(false);
        NavigateToScreen(WarDetailsScreen.GetScreenLink(), new WarDetailsArgs(war.Id));
    });

    protected override void OnCreated() => Offense.ParentScreen = Defense.ParentScreen = this;

    private VeyrandTreaty GetPreventingTreaty() => VeyrandDiplomazuRevoru.Instance
        .GetListTreatiesForKingdoms(GetPlayerNpc(false).CurrentKingdomId, npcWarTarget.CurrentKingdomId)
        .Find(treaty => treaty.ShouldPreventWar());

    private void UpdateUi()
    {
        var player = GetPlayerNpc(false);
        var kingdom = GetKingdomById(player.CurrentKingdomId);
        var targetKingdom = GetKingdomById(npcWarTarget.CurrentKingdomId);
        TargetJobTitle.Text = WarTexts.GetReason(
            player.GetCasusBelliByJob(claimedJob).CasusBelliType, player, npcWarTarget, claimedJob, kingdom, targetKingdom);

        var isInternalWar = player.CurrentKingdomId == claimedJob.KingdomId;
        var engine = VeyrandZizedEngine.Instance;
        var attackers = engine.GetPotentialAttackersInConflict(player, npcWarTarget, null, isInternalWar, false);
        Offense.SetSide(true, player, kingdom, attackers);
        Defense.SetSide(false, npcWarTarget, targetKingdom, engine.GetPotentialDefendersInConflict(player, npcWarTarget, attackers, isInternalWar));
        ShowEstimate(Offense, player, false, OwnScramblingRange);
        ShowEstimate(Defense, npcWarTarget, !isInternalWar, OpponentScramblingRange);

        CountyLevisRaisedLabel.Visible = player.GetListJobs().Exists(job => job.Type == VeyrandNpcJob.JobType.Count
            && GetWorld().GetCountyById(job.ProvinceId, job.CountyId)?.AreLeviesRaised == true);
        TreatyLabel.Visible = GetPreventingTreaty() != null;
    }

    /// <summary>Nobody counts an army to the last man: a span around the real number, and nothing of a stranger's without spies.</summary>
    private void ShowEstimate(WarSideView side, VeyrandNpc npc, bool isForeignWar, int scramblingRange)
    {
        var tech = VeyrandTechEngine.Instance;
        const VeyrandTechnology.TechnologySubtype Spies = VeyrandTechnology.TechnologySubtype.MilitarySpyCommon;
        if (!npc.IsPlayer && !tech.HasUnlockedTechnologyWithSubtype(GetPlayerNpc(false), Spies))
        {
            side.CohortsLabel.Text = "?";
            side.CohortsLabel.Tooltip = GetString("war_spies_locked", tech.GetTechnologyBySubtype(Spies).GetName());
            return;
        }

        var engine = VeyrandZizedEngine.Instance;
        var isRulingKing = npc.GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.King };
        var size = isForeignWar || isRulingKing
            ? engine.GetKingdomApproximateArmySize(npc, npc.CurrentKingdomId, false)
            : engine.GetDukeOrCountApproximateArmySize(npc);
        var rounded = size / 10 * 10;
        var span = string.Create(CultureInfo.CurrentCulture, $"{Math.Max(1, rounded - scramblingRange)}–{rounded + scramblingRange}");
        side.CohortsLabel.Text = span;
        side.CohortsLabel.Tooltip = GetString("war_estimated_troops_number", span);
    }
}
