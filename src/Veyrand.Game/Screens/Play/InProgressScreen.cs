using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Play;

/// <summary>Everything the player has under way, each with how far it has come and the way to where it is managed.</summary>
public sealed class InProgressScreen : AbstractPlayerScreen
{
    public ListView Content;
    public string PledgeProgressBarColor = "#C98F35";

    private VeyrandNpc Player => GetPlayerNpc(false);

    public static string GetScreenLink() => "Kingdom/InProgress";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    public override void OnGameloopUpdate() => UpdateUi();

    private void UpdateUi() => Content.Show<Undertaking, InProgressCell>(ListUndertakings(), (cell, item) =>
    {
        cell.SetInProgress(item.Label, item.Progress);
        cell.ProgressLabel.Text = item.Figure ?? cell.ProgressLabel.Text;
        if (item.Deadline is { } day)
        {
            cell.ProgressLabel.Text = GetString("in_progress_until", GetWorld().GetDateForDay(day));
        }

        cell.ProgressBar.ForegroundBar.Color = UiResources.Theme.GetColor(item.Deadline == null ? "white" : PledgeProgressBarColor);
        cell.SetAction(item.Open);
    });

    private IEnumerable<Undertaking> ListUndertakings()
    {
        var kingdom = GetKingdomById(Player.CurrentKingdomId);
        return kingdom == null
            ? ListPledges()
            : ListGoals(kingdom).Concat(ListClaims()).Concat(ListArmy()).Concat(ListResearch(kingdom)).Concat(ListCounties(kingdom)).Concat(ListTraining())
                .Concat(ListGreatWorks(kingdom)).Concat(ListCourtship()).Concat(ListPledges());
    }

    private IEnumerable<Undertaking> ListGoals(VeyrandKingdom kingdom)
    {
        var goals = VeyrandGameEngine.Instance.GetScenarioMetadata()?.ListVictoryConditionGroups.SelectMany(group => group.GetOpenGoals(GetWorld())) ?? [];
        foreach (var goal in goals.DistinctBy(goal => goal.GetLabel(this)))
        {
            var (reached, asked) = goal.GetFigures(GetWorld(), Player, kingdom);
            yield return new(GetString("end_scenario_victory_goal", goal.GetLabel(this)), (int)(100L * reached / Math.Max(1, asked)))
            {
                Figure = asked > 1 ? GetString("in_progress_figure", reached, asked) : null,
            };
        }
    }

    private IEnumerable<Undertaking> ListCourtship()
    {
        if (VeyrandLoveEngine.GetCourtedNpc(Player) is { } beloved)
        {
            var opinion = VeyrandCharacterEngine.Instance.GetCourtingRelationship(Player).RelationshipLevel;
            yield return new(GetString("family_courting", beloved.GetDisplayName()), opinion, () => SeeNpcDetails(beloved))
            {
                Figure = GetString("in_progress_opinion", opinion),
            };
        }
    }

    private IEnumerable<Undertaking> ListClaims()
    {
        foreach (var claim in Player.ListCasusBelli.Where(claim => !claim.IsFinished))
        {
            if (GetNpcById(claim.NpcTargetId) is { IsDead: false } target)
            {
                var label = GetString("npc_casus_belli_label", target.GetDisplayName(false, false, false), GetKingdomById(target.CurrentKingdomId)?.Name);
                yield return new(label, claim.ProgressAsPercentage, () => SeeNpcDetails(target));
            }
        }
    }

    private IEnumerable<Undertaking> ListArmy() => GetUnits().Where(unit => unit.IsInFormation)
        .Select(unit => new Undertaking(
            GetString("common_labelled", GetString("army_unit_formation_progress"), unit.GetMetadata().GetName()),
            unit.FormationProgressAsPercentage));

    private IEnumerable<Undertaking> ListTraining() => GetUnits().Where(unit => unit.IsTrainingWithTemplate).Take(1)
        .Select(unit => new Undertaking(
            GetString("army_training_in_progress"),
            unit.TrainingProgressAsPercentage,
            () => NavigateToScreen(ArmyTrainingScreen.GetScreenLink(), new ArmyTrainingArgs(unit.Type))));

    private IEnumerable<VeyrandArmyUnit> GetUnits() => Player.GetPlayerArmy()?.ListUnits ?? [];

    private IEnumerable<Undertaking> ListResearch(VeyrandKingdom kingdom)
    {
        if (Player.GetHighestJob()?.Type == JobType.King && kingdom.GetTechnologies().ListResearches.FirstOrDefault() is { } research)
        {
            var name = VeyrandTechEngine.Instance.GetTechnologyById(research.TechnologyId)?.GetName();
            yield return new(GetString("in_progress_research", name), research.ProgressPercentage);
        }
    }

    private IEnumerable<Undertaking> ListCounties(VeyrandKingdom kingdom)
    {
        var places = GetWorld().GetProvincesInKingdom(kingdom).SelectMany(province => province.ListCounties.Select(county => (province, county))).ToList();
        foreach (var (province, county) in places.Where(place => place.county.IsBuilding && place.county.BuildingStarterNpcId == Player.Id))
        {
            var building = GetStringArray("construction_types").ElementAtOrDefault((int)county.CurrentConstruction) ?? "";
            var label = GetString("building_in_progress", building.UcFirst(), county.Name);
            yield return AtCounty(label, county.BuildingProgressPercentage, province, county);
        }

        var ownCounties = Player.GetListRulingJobs().Where(job => job.Type == JobType.Count).Select(job => job.CountyId).ToHashSet();
        foreach (var (province, county) in places.Where(place => place.county.IsBuildingUpgrade && ownCounties.Contains(place.county.Id)))
        {
            var upgrade = VeyrandBuilderEngine.Instance.VeyrandBuilderMetadatas.GetCityUpgradeById(county.CurrentCityUpgradeBuildingId)?.GetName();
            yield return AtCounty(GetString("building_in_progress", upgrade, county.Name), county.UpgradeBuildProgressPercentage, province, county);
        }

        foreach (var (province, county) in places.Where(place => place.county.IsSearchingForRareResources).Take(1))
        {
            yield return AtCounty(GetString("county_resources_in_progress", county.Name), county.RareResourcesProgress, province, county);
        }
    }

    private Undertaking AtCounty(string label, int progress, VeyrandProvince province, VeyrandCounty county) =>
        new(label, progress, () => SeeCountyDetails(province.AttachedKingdomId, province.MapProvinceId, county.Id));

    private IEnumerable<Undertaking> ListGreatWorks(VeyrandKingdom kingdom)
    {
        var palace = VeyrandPalaceEngine.Instance.GetPalaceData();
        if (palace is { HasPaidForPalace: true, IsBuildingInConstruction: true })
        {
            var name = VeyrandPalaceEngine.Instance.Metadatas.GetBuildingMetadataById(palace.CurrentConstructionBuilding.MetadataId)?.GetName();
            yield return new(
                GetString("palace_building_progress", name, RichText.Escape(palace.PalaceName)),
                (int)palace.ConstructionProgress,
                () => NavigateToScreen(PalaceMainScreen.GetScreenLink()));
        }

        if (VeyrandMonumentsEngine.Instance.GetMonumentBeingBuiltInKingdom(GetWorld(), kingdom) is { } work
            && VeyrandMonumentsEngine.Instance.MonumentMetadatas.GetMonumentMetadataById(work.Item2.MetadataId) is { } monument)
        {
            var place = GetWorld().GetProvinceWithCounty(work.Item1.Id);
            yield return new(
                GetString("monuments_building_progress", work.Item2.GetName(monument), work.Item1.Name),
                work.Item2.ProgressPercentage,
                () => NavigateToScreen(MonumentsScreen.GetScreenLink(), new CountyDetailsArgs(kingdom.Id, place?.MapProvinceId ?? -1, work.Item1.Id)));
        }

        if (VeyrandTradeEngine.Instance.GetTradeCaravanData() is { HasCaravanInProgress: true } caravan)
        {
            var good = GetStringArray("trade_goods").ElementAtOrDefault((int)caravan.CurrentCaravanGood);
            yield return new(
                GetString("trade_caravan_journey", good, RichText.Escape(caravan.CurrentCaravanDestination?.DestinationName)),
                caravan.GetProgressAsPercentage(GetWorld().CurrenDayIndex),
                () => NavigateToScreen(TradeCaravanScreen.GetScreenLink()));
        }

        if (VeyrandHuntEngine.Instance.GetCurrentHunt(Player) is { } hunt)
        {
            var region = GetStringArray("hunt_regions").ElementAtOrDefault((int)hunt.Region);
            yield return new(
                GetString("hunt_in_progress", region),
                hunt.GetHuntRemainingDurationAsPercentage(GetWorld()),
                () => NavigateToScreen(HuntMainScreen.GetScreenLink()));
        }
    }

    /// <summary>Promises show how much of their time is left.</summary>
    private IEnumerable<Undertaking> ListPledges()
    {
        foreach (var pledge in ChallengesEngine.GetInstance().GetListPledgeChallenges())
        {
            var length = Math.Max(1, pledge.PledgeExpirationWorldDay - pledge.PledgeStartWorldDay);
            var passed = (GetWorld().CurrenDayIndex - pledge.PledgeStartWorldDay) * 100 / length;
            yield return new(pledge.GetPledgeLabel(), 100 - passed, GetNpcById(pledge.PledgeTargetId) == null ? null : () => OnPledgeClick(pledge))
            {
                Deadline = pledge.PledgeExpirationWorldDay,
            };
        }
    }

    private void OnPledgeClick(Challenge pledge) => SeeNpcDetails(pledge.PledgeTargetId);

    private sealed record Undertaking(string Label, int Progress, Action Open = null)
    {
        /// <summary>The day by which a promise must be kept.</summary>
        public int? Deadline { get; init; }

        /// <summary>Stands in place of the percentage.</summary>
        public string Figure { get; init; }
    }
}
