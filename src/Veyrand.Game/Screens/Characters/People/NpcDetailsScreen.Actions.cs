using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Characters;

/// <content>What the player can do with the character. The first few things have a button on the sheet, the rest is behind one.</content>
public sealed partial class NpcDetailsScreen
{
    private const string OfferGuildGiftActivityId = "guild-gift";

    private const int FriendLesson = 3;
    private const int WarLesson = 10;

    private const int LowestWindow = 1440;
    private const int RowHeight = 98;

    public EvenGrid ActionsContainer;

    /// <summary>How many buttons fit the lowest window; a higher one has room for more rows.</summary>
    public int MaxActionsCount = 6;

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    private void UpdateActionsUi(VeyrandNpc player)
    {
        var actions = player == null ? [] : CreateActions(player).ToList();
        var rows = new RowList(this, ActionsContainer);

        // A single leftover gets a button of its own rather than a button that leads to it.
        var height = (int)(VeyrandWindow.Current.PixelSize.Y / UiResources.PixelsPerUnit);
        var places = MaxActionsCount + (ActionsContainer.Columns * Math.Max(0, (height - LowestWindow) / RowHeight));
        var shown = actions.Count <= places ? actions.Count : places - 1;
        foreach (var action in actions.Take(shown))
        {
            AddActionButton(rows, action);
        }

        if (shown < actions.Count)
        {
            AddActionButton(rows, new NpcAction(
                GetString("npc_more"),
                "more",
                () => InstantiateTemplate<NpcActionsPopup>(null, Canvas).Show(selectedNpc.GetDisplayName(), actions.Skip(shown)))
            {
                Hint = () => GetString("npc_more_hint"),
            });
        }

        rows.End();
    }

    private static void AddActionButton(RowList rows, NpcAction action) =>
        rows.Add<NpcActionButton>(new UiTemplate("Characters/People/NpcActionButton")).SetAction(action);

    private IEnumerable<NpcAction> CreateActions(VeyrandNpc player)
    {
        var settings = GetSaveSettings();
        if (settings.IsSandboxModeEnabled && !settings.HasSelectedCharacterInSandboxMode)
        {
            return CanBePlayed ? [new NpcAction(GetString("new_game_sandbox_mode_select_npc"), "crown", OnSandboxSelectCharacterClick)] : [];
        }

        List<NpcAction> actions = [.. selectedNpc == player ? CreateOwnActions(player) : selectedNpc.IsDead ? [] : CreateActionsWithOther(player)];
        AddNpcActivities(actions, player);
        return actions.OrderBy(action => action.IsAside || !action.IsThere);
    }

    private void AddNpcActivities(List<NpcAction> actions, VeyrandNpc player) => actions.AddRange(ListActivities(player).Select(CreateActivity));

    private List<VeyrandNpcActivityMetadata> ListActivities(VeyrandNpc player) =>
        Driver.NpcActivityMetadatas.GetEligibleActionsForNpc(GetWorld(), selectedNpc, player).FindAll(activity => activity.IsFitForAgeOf(selectedNpc));

    private IEnumerable<NpcAction> CreateActionsWithOther(VeyrandNpc player)
    {
        var isSameKingdom = selectedNpc.CurrentKingdomId == player.CurrentKingdomId;
        var playerJob = player.GetHighestJob();
        var gain = selectedNpc.GetOpinionGain(player);
        var isReady = selectedNpc.GetImproveOpinionBonus(player) > 0;
        var hasForgiven = Characters.GetRelationshipBetweenNpcs(selectedNpc, player, true).AreTagsAllowingImproveRelationship();
        yield return new NpcAction(GetString("npc_improve_opinion").FromHtmlComplete(), "HEART", OnImproveOpinionClick)
        {
            IsEnabled = isReady,
            Refusal = hasForgiven ? null : GetString("npc_improve_opinion_impossible", selectedNpc.GetDisplayName()),
            Hint = () => (gain > 0
                ? GetString("npc_improve_opinion_hint", Price(GetImproveOpinionCost()), gain)
                : GetString(isReady ? "npc_improve_opinion_full" : "npc_improve_opinion_wait")).FromHtmlComplete(),
            Lesson = FriendLesson,
        };
        yield return CreateRename();
        foreach (var action in CreateHostileActions(player))
        {
            yield return action;
        }

        if (selectedNpc.GetPromised() != null
            && (selectedNpc.IsChildrenOf(player) || selectedNpc.IsGrandChildrenOf(player)))
        {
            yield return new NpcAction(GetString("npc_break_betrohed"), "ring", OnCancelBetrohed);
        }

        if (VeyrandZizedEngine.AreNpcsFitToDuel(player, selectedNpc))
        {
            var days = VeyrandZizedEngine.GetDaysBeforeDuel(player);
            yield return new NpcAction(GetString("duel_title"), "talent-war", OnDuelClick)
            {
                IsEnabled = days == 0,
                Hint = days == 0 ? null : () => GetString("activities_cooldown", GetWorld().GetDateForDay(GetWorld().CurrenDayIndex + days)),
            };
        }

        if (VeyrandDiplomazuRevoru.Instance.CanCreateAllianceBetweenNpc(player, selectedNpc) &&
            !VeyrandDiplomazuRevoru.Instance.AreNpcsAllied(player, selectedNpc))
        {
            yield return new NpcAction(GetString("npc_alliance_offer"), "talent-diplomacy", OnOfferAllianceClick);
        }

        if (isSameKingdom && selectedNpc.GetHighestJob() is { Type: JobType.King, IsRuling: true })
        {
            yield return OfferPlot("plot_take_throne", "crown", OnReclaimThroneClick);
            if (playerJob is { Type: JobType.Duke, IsRuling: true })
            {
                yield return OfferPlot("plot_take_throne_independence", "tower", OnCreateIndependenceWarClick);
            }
        }

        if (CanTransferTitle(player, isSameKingdom))
        {
            yield return new NpcAction(GetString("npc_transfer_title"), "titles", OnTransferTitleClick);
        }

        if (selectedNpc.GetListJobs().Exists(player.IsFabricatingClaim))
        {
            yield return new NpcAction(GetString("npc_casus_belli_cancel"), "delete", OnCancelCasusBelliClick);
        }

        if (IsGodModeEnabled())
        {
            yield return CreateGodMode();
        }

        if (isSameKingdom && selectedNpc.IsOfAge && VeyrandEventDirectorEngine.Instance.CanPlayActivity(OfferGuildGiftActivityId, GetWorld()))
        {
            yield return new NpcAction(GetString("guild_gift_npc_action"), "artefact", OnGuildGiftClick)
            {
                LeadsTo = GuildGiftsScreen.GetScreenLink(),
                IsAside = !HasGuild(),
                Refusal = HasGuild() ? null : GetString("guild_level_locked"),
            };
        }

        if (isSameKingdom && GetKingdomById(player.CurrentKingdomId)?.CanDesignateHeir(player, selectedNpc) == true)
        {
            yield return new NpcAction(GetString("npc_designate_heir"), "rank-king", OnDesignateAsHeir)
            {
                Hint = () => GetString("npc_designate_heir_hint", VeyrandKingdom.OPINION_OF_HEIR),
            };
        }

        yield return new NpcAction(GetString("npc_zoom_map"), "map", OnMoveToMapClick) { IsAside = true };
        if (GetSaveSettings().ShouldKeepRelationshipLogs && selectedNpcRelationship?.GetListLogs() is { Count: > 0 })
        {
            yield return new NpcAction(GetString("npc_rel_logs"), "history", OnConsultNpcLogsClick) { IsAside = true };
        }
    }

    /// <summary>Claims, wars and plots against the character, or against his plot.</summary>
    private IEnumerable<NpcAction> CreateHostileActions(VeyrandNpc player)
    {
        var jobs = selectedNpc.GetListJobs();
        if (jobs.Exists(job => job.IsRuling && job.Type != JobType.King))
        {
            yield return jobs.Exists(player.HasClaim)
                ? new NpcAction(GetString("npc_declare_war"), "army", OnStartWarClick)
                {
                    LeadsTo = StartWarScreen.GetScreenLink(),
                    Refusal = GetWarRefusal(player, jobs.Find(player.HasClaim)),
                    Lesson = WarLesson,
                }
                : new NpcAction(GetString("npc_casus_belli_fabricate"), "letter", OnFabricateClaimClick)
                {
                    IsEnabled = !jobs.Exists(player.IsFabricatingClaim),
                    Refusal = jobs.Exists(player.IsFabricatingClaim) ? null : GetClaimRefusal(player, out var job) ?? GetCapitalRefusal(player, job),
                    Hint = () => GetClaimRefusal(player, out _) ?? GetClaimHint(player),
                    Lesson = Lessons.IsAboutWar && Lessons.WantsClaimOn(selectedNpc) && Lessons.UnaffordablePrice == 0 ? Lessons.Current.StarterId : -1,
                };
        }

        // It begins without a question, so it doesn't lie beside the gift for one's own family.
        var isFamily = selectedNpc.Id == player.SpouseId || selectedNpc.IsChildrenOf(player);
        yield return OfferPlot("plot_assassinate", "plots", OnAssassinateClick, isAside: isFamily);
        var plots = VeyrandPlotEngine.Instance;
        if (plots.GetPlotStartedByNpc(player) is { } ownPlot && ownPlot.CanNpcJoinPlot(selectedNpc))
        {
            yield return new NpcAction(GetString("plot_ask_join"), "talent-intrigue", OnAskToJoinPlot) { Hint = () => GetJoinHint(ownPlot) };
        }

        if (plots.GetListKnownPlots().Exists(plot => plot.InitiatorNpcId == selectedNpc.Id))
        {
            yield return new NpcAction(GetString("plot_ask_stop"), "talent-intrigue", OnAskToStopPlot);
        }
    }

    private NpcAction CreateRename() => new(GetString("kingdom_details_customize").FromHtmlComplete(), "quill", OnRenameClick) { IsAside = true };

    private NpcAction CreateGodMode() => new(GetString("god_mode_title"), "god", OnGodModeClick) { IsAside = true };

    private NpcAction CreateActivity(VeyrandNpcActivityMetadata activity)
    {
        var hindrance = GetHindrance(activity);
        return new NpcAction(activity.GetName().FromHtmlComplete(), activity.ActivityIcon?.Name, () => OnNpcActionSelected(activity))
        {
            IsEnabled = hindrance == null,
            Hint = () => hindrance ?? GetCostHint(activity),
        };
    }

    /// <summary>Why the two can't do this now, whatever it costs; null when they can.</summary>
    private string GetHindrance(VeyrandNpcActivityMetadata activity)
    {
        if (activity.ShouldFilterOutPrisoners && VeyrandPrisonEngine.Instance.IsNpcImprisoned(selectedNpc, true))
        {
            return GetString("common_error_prison");
        }

        if (activity.RequiresMinRelationship && selectedNpcRelationship?.RelationshipLevel < activity.MinRelationshipRequired)
        {
            return GetString("activities_min_rel", selectedNpc.GetDisplayName());
        }

        return GetHindrance(Prepare(activity, GetPlayerNpc(false)));
    }

    private string GetCostHint(VeyrandNpcActivityMetadata activity)
    {
        var hint = activity.GoldCost > 0 ? GetString("npc_activity_gold", Price(activity.GoldCost))
            : activity.SacredPointsCost > 0 ? GetString("npc_activity_sacred", Number(activity.SacredPointsCost))
            : "";
        return hint.FromHtmlComplete();
    }

    private bool CanTransferTitle(VeyrandNpc player, bool isSameKingdom) =>
        isSameKingdom
        && player.IsRuling()
        && player.GetHighestJob()?.Type >= JobType.Count
        && selectedNpc.CheckForCompleteCanRule()
        && (player.GetHighestRulingJob()?.Type != JobType.King || player.GetListRulingJobs().Count >= 2);

    private void OnNpcActionSelected(VeyrandNpcActivityMetadata activity) => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        var text = WithGains(activity.GetFormattedConfirmMessage(player).ReplaceName("{TARGET}", selectedNpc.GetDisplayName()), activity);

        // Days may pass over the question.
        if (!IsRefused(activity, player)
            && await DisplayConfirmPopup(activity.GetConfirmTitle(), text, false, activity.ActivityConfirmPopupImage)
            && !IsRefused(activity, player)
            && TryLaunch(Prepare(activity, player)))
        {
            ToastStart(activity);
            UpdateUi();
        }
    });

    private bool IsRefused(VeyrandNpcActivityMetadata activity, VeyrandNpc player)
    {
        var isOffered = CanStillAct(player) && ListActivities(player).Contains(activity);
        var refusal = isOffered ? GetHindrance(activity) ?? GetRefusal(Prepare(activity, player)) : GetString("activities_not_any_more");
        Toast(refusal);
        return refusal != null;
    }

    private ActivityLaunch Prepare(VeyrandNpcActivityMetadata activity, VeyrandNpc player)
    {
        var parameters = new Dictionary<string, object>();
        if (activity.RequiresPotentialLover && selectedNpc.GetWeddedSpouse() is { } spouse)
        {
            parameters["{TARGET2}"] = spouse;
        }

        if (activity.RequiresReligiousPlayerNpc && player.HasReligion)
        {
            parameters["{RELIGION}"] = Driver.VeyrandReligionMetadatas.GetReligionById(player.CurrentReligionId);
        }

        return new ActivityLaunch(player, activity) { Target = selectedNpc, Parameters = parameters };
    }

    /// <summary>Both live, and the player is still who he was when the question was asked.</summary>
    private bool CanStillAct(VeyrandNpc player) => player is { IsDead: false, IsPlayer: true } && !selectedNpc.IsDead;
}
