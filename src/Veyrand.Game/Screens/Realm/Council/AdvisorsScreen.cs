using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using AdvisorType = Veyrand.Core.Realm.VeyrandAdvisorsCouncil.AdvisorType;
using Config = Veyrand.Game.Screens.Characters.NpcPickerScreen.NpcPickerConfig;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Realm;

/// <summary>The king's council: who sits in which seat, whom to name, and whom to send on a mission.</summary>
public sealed partial class AdvisorsScreen : AbstractPlayerScreen
{
    private RowList cells;
    private AdvisorType selectedAdvisorType;

    public Container Content;
    public UiTemplate AdvisorCellTemplate;
    public RichLabel EmptyView;
    public RichLabel NextMissionLabel;
    public int AdvisorsCountInPicker = 12;
    public int MinRelationshipForRoyalCaptain = 10;

    public static string GetScreenLink() => "Kingdom/Advisors";

    /// <summary>What somebody without a council of his own has to do with the king's.</summary>
    public static string DescribeOwnSeat(VeyrandNpc player)
    {
        var (careers, strings) = (VeyrandCareerEngine.Instance, TranslationService.Instance);
        return careers.IsAdvisorToKing(player, true) && VeyrandCharacterEngine.Instance.GetKingdomKing(player.CurrentKingdomId) is { } king
            ? strings.GetString(
                "advisors_own_seat", RichText.Escape(king.GetDisplayName()), strings.GetStringArray("advisor_types")[(int)careers.GetAdvisorToKingType(player)])
            : strings.GetString("advisors_only_kings");
    }

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (fromBack && args is NpcPickerResult { SelectedNpc: { } npc })
        {
            OnAdvisorPicked(npc);
        }

        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    public void UpdateUi()
    {
        var king = GetPlayerNpc(false);
        var kingdom = GetKingdomById(king.CurrentKingdomId);
        var council = king.GetAdvisorsCouncil();
        EmptyView.Visible = council == null;
        EmptyView.Text = DescribeOwnSeat(king);
        NextMissionLabel.Visible = council is { IsMissionAvailable: false };
        NextMissionLabel.Text = NextMissionLabel.Visible
            ? GetString("advisors_mission_next", GetWorld().GetDateForDay(GetWorld().CurrenDayIndex + council.CooldownDayBeforeNextMissionAvailable))
            : "";
        cells.Begin();
        if (council != null)
        {
            council.CheckIntegrity(king);
            foreach (var type in Enum.GetValues<AdvisorType>())
            {
                AddAdvisorCell(king, council, type, kingdom, council.IsMissionAvailable);
            }
        }
        else if (VeyrandCareerEngine.Instance.IsAdvisorToKing(king, true))
        {
            ShowOwnSeat(king, kingdom);
        }

        cells.End();
    }

    public void AddAdvisorCell(VeyrandNpc player, VeyrandAdvisorsCouncil council, AdvisorType type, VeyrandKingdom kingdom, bool isMissionAvailable)
    {
        if (type == AdvisorType.Religious && (!kingdom.HasReligion() || !GetSaveSettings().IsReligionEnabled))
        {
            return;
        }

        var advisor = council.GetAdvisorForType(type);
        var relationship = advisor == null ? null : VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(player, advisor, true);
        var hasMission = isMissionAvailable && GetListAvailableActivities().Exists(activity => activity.RequiredAdvisorType == type);
        var cell = AddCell(type, advisor, relationship, hasMission, kingdom);
        cell.CellButton.Tooltip = (type == AdvisorType.Religious ? GetPriestRefusal(GetReligion(kingdom)) : null)
            ?? GetString(
                council.GetReplacementRefusal(kingdom, player, type) == AdvisorRefusal.Law ? "laws_replace_advisor_forbidden" : "advisors_choose_hint");
        cell.CellButton.Clicked += () => OnAdvisorClick(type);
        cell.AdvisorAvatarButton.Clicked += advisor == null ? () => OnAdvisorClick(type) : () => SeeNpcDetails(advisor);
        cell.MissionButton.Clicked += () => OnMissionClick(type);
    }

    private AdvisorCell AddCell(AdvisorType type, VeyrandNpc advisor, VeyrandNpcRelationship relationship, bool hasMission, VeyrandKingdom kingdom)
    {
        var cell = cells.Add<AdvisorCell>(AdvisorCellTemplate);
        cell.SetAdvisor(type, advisor, relationship, hasMission);
        if (type == AdvisorType.Religious && GetReligion(kingdom) is { } religion)
        {
            cell.SetReligionData(advisor, religion);
        }

        // Rows are used again, so their earlier owners must be forgotten.
        foreach (var button in new[] { cell.CellButton, cell.AdvisorAvatarButton, cell.MissionButton })
        {
            button.RemoveAllListeners();
        }

        cell.AdvisorNameLink.ParentScreen = this;
        return cell;
    }

    /// <summary>Whoever sits in the king's council sees his own seat, and what it is for.</summary>
    private void ShowOwnSeat(VeyrandNpc player, VeyrandKingdom kingdom)
    {
        var cell = AddCell(VeyrandCareerEngine.Instance.GetAdvisorToKingType(player), player, null, false, kingdom);
        cell.RelationshipCard.SetActive(false);
        cell.CellButton.Tooltip = null;
        cell.CellButton.Clicked += () => SeeNpcDetails(player);
        cell.AdvisorAvatarButton.Clicked += () => SeeNpcDetails(player);
    }

    public void OnAdvisorClick(AdvisorType type)
    {
        var player = GetPlayerNpc(false);
        var kingdom = GetKingdomById(player.CurrentKingdomId);
        if (player.GetAdvisorsCouncil() is not { } council)
        {
            return;
        }

        var advisor = council.GetAdvisorForType(type);
        var areWomenEligible = true;
        if (type == AdvisorType.Religious && GetSaveSettings().IsReligionEnabled)
        {
            if (!kingdom.HasReligion())
            {
                return;
            }

            var religion = GetReligion(kingdom);
            if (religion == null)
            {
                return;
            }

            if (GetPriestRefusal(religion) is { } priestRefusal)
            {
                Toast(priestRefusal);
                return;
            }

            areWomenEligible = religion.AllowsFemalePriests;
        }

        var refusal = council.GetReplacementRefusal(kingdom, player, type);
        if (refusal != AdvisorRefusal.None)
        {
            TellRefusal(refusal, advisor);
            return;
        }

        selectedAdvisorType = type;
        var candidates = GetCandidates(player, council, type, areWomenEligible);
        if (type == AdvisorType.RoyalCaptain && candidates.Count == 0)
        {
            Toast(GetString("advisors_captain_pick_min_rel", MinRelationshipForRoyalCaptain));
            return;
        }

        var title = advisor == null
            ? GetString("advisors_select_title")
            : GetString("advisors_replace_title", RichText.Escape(advisor.FirstName), VeyrandAdvisorsCouncil.ADVISOR_FIRED_REL_PENALTY);
        NavigateToScreen(NpcPickerScreen.GetScreenLink(), new NpcPickerArgs(title, candidates, GetPickerConfig(type), true, -1));
    }

    public void OnAdvisorPicked(VeyrandNpc selectedNpc)
    {
        var player = GetPlayerNpc(false);
        if (VeyrandZizedEngine.Instance.AreNpcsAtWarAgainstEachOther(player, selectedNpc))
        {
            ToastWithTranslation("advisors_select_error_war");
            return;
        }

        if (player.GetAdvisorsCouncil() is not { } council || !selectedNpc.IsFree)
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        if (selectedAdvisorType == AdvisorType.RoyalCaptain
            && VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(player, selectedNpc, true).RelationshipLevel < MinRelationshipForRoyalCaptain)
        {
            Toast(GetString("advisors_captain_pick_min_rel", MinRelationshipForRoyalCaptain));
            return;
        }

        var kingdom = GetKingdomById(player.CurrentKingdomId);
        var dismissed = council.GetAdvisorForType(selectedAdvisorType);
        var refusal = council.GetReplacementRefusal(kingdom, player, selectedAdvisorType);
        if (!council.SetNewAdvisor(kingdom, player, selectedNpc, selectedAdvisorType))
        {
            TellRefusal(refusal, dismissed);
            return;
        }

        if (dismissed != null && dismissed != selectedNpc)
        {
            Toast(GetString("advisors_replaced", RichText.Escape(dismissed.GetDisplayName()), VeyrandAdvisorsCouncil.ADVISOR_FIRED_REL_PENALTY));
        }

        ChallengesEngine.GetInstance().AccomplishStarterChallenge(ChallengeModel.StarterChallengeType.ADVISOR);
        PlaySound(FxManager.AvailableSounds.SUCCESS);
    }

    protected override void OnCreated() => cells = new RowList(this, Content);

    private static VeyrandReligionMetadata GetReligion(VeyrandKingdom kingdom) =>
        VeyrandGameEngine.Instance.VeyrandReligionMetadatas.GetReligionById(kingdom.MainReligionId);

    private static int GetRelationshipLevel(VeyrandNpc player, VeyrandNpc npc) =>
        VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(player, npc, false)?.RelationshipLevel ?? 0;

    private static Config GetPickerConfig(AdvisorType type) => type switch
    {
        AdvisorType.Economy => Config.AttributeEconomy,
        AdvisorType.Diplomacy => Config.AttributeDiplomacy,
        AdvisorType.Intrigue => Config.AttributeIntrigue,
        AdvisorType.Military or AdvisorType.RoyalCaptain => Config.AttributeWar,
        _ => Config.AttributeLearning,
    };

    /// <summary>In some faiths its head names the priest at the king's side; null where the king does.</summary>
    private string GetPriestRefusal(VeyrandReligionMetadata religion) => religion is { CanRulerNamePriests: false }
        ? GetString("religion_advisor_pick_forbidden", religion.ReligionLeaderNameText.GetText(), religion.KingJobNameText.GetText())
        : null;

    private void TellRefusal(AdvisorRefusal refusal, VeyrandNpc advisor)
    {
        if (refusal == AdvisorRefusal.KnowsTooMuch)
        {
            VeyrandGameEngine.Instance.TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.SpyMasterCantBeSacked, new Dictionary<string, object> { ["{TARGET}"] = advisor }, 0);
        }
        else
        {
            ToastWithTranslation("laws_replace_advisor_forbidden");
        }
    }

    /// <summary>The best of the kingdom for this seat who have none yet; the captain must be a courtier who can bear the king.</summary>
    private List<VeyrandNpc> GetCandidates(VeyrandNpc player, VeyrandAdvisorsCouncil council, AdvisorType type, bool areWomenEligible)
    {
        var seated = council.GetListAdvisorsId();
        return VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(player.CurrentKingdomId)
            .Where(npc => npc != player && npc.IsFree && !seated.Contains(npc.Id) && (areWomenEligible || !npc.IsFemale()))
            .Where(npc => type != AdvisorType.RoyalCaptain
                || (npc.GetHighestJob()?.Type == JobType.Courtisan && GetRelationshipLevel(player, npc) >= MinRelationshipForRoyalCaptain))
            .OrderByDescending(npc => council.GetNpcAdvisorBonus(npc, type))
            .Take(AdvisorsCountInPicker)
            .ToList();
    }
}
