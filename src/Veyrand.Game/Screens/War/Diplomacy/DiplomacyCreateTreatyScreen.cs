using System.Globalization;
using System.Text.RegularExpressions;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.UI;
using AdvisorType = Veyrand.Core.Realm.VeyrandAdvisorsCouncil.AdvisorType;
using Button = Veyrand.Game.UI.Button;
using Clause = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause;
using ClauseType = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause.ClauseType;

namespace Veyrand.Game.Screens.War;

/// <summary>Draws up a treaty with another kingdom, clause by clause, and tells what the other side thinks of it.</summary>
public sealed partial class DiplomacyCreateTreatyScreen : AbstractPlayerScreen
{
    private const int TreatyYears = VeyrandDiplomacyTreatyEngine.DEFAULT_TREATY_DURATION;
    private const string AllianceAchievementId = "5F2FAF0";
    private const string TributeAchievementId = "45017FA";
    private const int GreatTribute = 1000;

    /// <summary>From which score on each answer holds.</summary>
    private static readonly (int From, string Sprite, string Key)[] Answers =
    [
        (1, "opinion-love", "diplomatic_treaty_feedback_positive"),
        (-24, "opinion-neutral", "diplomatic_treaty_feedback_negative_low"),
        (-99, "opinion-dislike", "diplomatic_treaty_feedback_negative"),
        (int.MinValue, "opinion-hate", "diplomatic_treaty_feedback_very_negative"),
    ];

    private readonly List<Clause> listClauses = [];
    private VeyrandKingdom playerKingdom;
    private VeyrandKingdom selectedKingdom;
    private RowList playerRows;
    private RowList otherRows;
    private bool isAccepted;
    private bool isMakingDeal;

    /// <summary>Counts the cancellations, so that each wait knows whether it was its own deal that was taken back.</summary>
    private int cancelledDeals;
    private bool isDealDone;

    public KingdomBlazonView PlayerKingdomBlazon;
    public KingdomBlazonView SecondKingdomBlazon;
    public RichLabel PlayerKingdomLabel;
    public RichLabel SecondKingdomLabel;
    public RichLabel HeaderHint;
    public Container AiClausesContent;
    public Container PlayerClausesContent;
    public Container DraftContainer;
    public Container ReasonsContainer;
    public RichLabel ReasonsLabel;
    public UiTemplate ClauseCellTemplate;
    public Button FeedbackCard;
    public Picture FeedbackIcon;
    public RichLabel FeedbackFlavorLabel;
    public RichLabel FeedbackRatingLabel;
    public Button ValidateTreatyButton;
    public Container TreatyCancellationLayout;
    public int CancellationPeriodMs = 3000;

    public static string GetScreenLink() => "Kingdom/Diplomacy/DiplomacyCreateTreaty";

    public static KingdomDetailsArgs GenerateArgs(VeyrandKingdom kingdom) => new(kingdom.Id);

    public override string GetScreenNameForAnalytics() => "SCREEN_TREATY_CREATE";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            playerKingdom = GetKingdomById(GetPlayerNpc(false).CurrentKingdomId);
            selectedKingdom = GetKingdomById((args as KingdomDetailsArgs)?.KingdomId);
        }

        if (selectedKingdom == null || selectedKingdom == playerKingdom)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        if (!fromBack && GetWartimeRefusal() is { } refusal)
        {
            Toast(refusal);
        }

        UpdateUi();
    }

    public override void OnBackPressed()
    {
        base.OnBackPressed();
        cancelledDeals++;
    }

    public void OnFeedbackDetailsClick() => Run(() =>
        DisplayConfirmPopup(GetString("diplomatic_treaty_clauses"), DescribeReasons(ComputeScore(listClauses)), true));

    /// <summary>Signs after a moment in which the player can still think better of it.</summary>
    public void OnValidateTreatyClick() => Run(async () =>
    {
        if (isMakingDeal)
        {
            return;
        }

        if ((GetWartimeRefusal() ?? GetPurseRefusal()) is { } refusal)
        {
            Toast(refusal);
            return;
        }

        isMakingDeal = true;
        var cancelledBefore = cancelledDeals;
        ShowDealState();
        await DelayAsync(CancellationPeriodMs);
        if (cancelledDeals != cancelledBefore || isDealDone)
        {
            return;
        }

        if (ComputeScore(listClauses).Item1 < 1)
        {
            OnCancelDealClick();
            ToastWithTranslation("diplomatic_treaty_not_yet");
            return;
        }

        isDealDone = true;
        VeyrandDiplomazuRevoru.Instance.CreateTreatyBetweenKingdoms(playerKingdom, selectedKingdom, listClauses, TreatyYears);
        ToastWithTranslation("diplomatic_treaty_success");
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        UnlockAchievements();
        SendEvent("EVENT_TREATY_CREATED");
        Withdraw();
    });

    public void OnCancelDealClick()
    {
        cancelledDeals++;
        isMakingDeal = false;
        ShowDealState();
    }

    protected override void OnCreated()
    {
        playerRows = new RowList(this, PlayerClausesContent);
        otherRows = new RowList(this, AiClausesContent);
        FeedbackCard.TooltipMaker = () => GetString("diplomatic_treaty_feedback_hint");
    }

    private string GetWartimeRefusal() => WartimeRefusal.Get(playerKingdom.Id, selectedKingdom.Id);

    private static string MarkPoints(string text) =>
        Points().Replace(text, points => $"<color={(points.Value[0] == '-' ? "bad" : "good")}>{points.Value}</color>");

    [GeneratedRegex(@"[+-]\d+$")]
    private static partial Regex Points();

    private static string DescribeReasons(Pair<int, string> score) =>
        string.Join("<br>", score.Item2.TrimEnd().Split('\n').Select(MarkPoints)).FromHtmlComplete();

    private Pair<int, string> ComputeScore(List<Clause> clauses) => VeyrandDiplomacyTreatyEngine.GetTreatyScore(
        this,
        clauses,
        playerKingdom,
        selectedKingdom,
        playerKingdom.Id,
        TreatyYears,
        GetPlayerNpc(false).GetAdvisorsCouncil()?.GetAdvisorForType(AdvisorType.Diplomacy));

    private void UpdateUi()
    {
        PlayerKingdomBlazon.SetKingdom(playerKingdom);
        SecondKingdomBlazon.SetKingdom(selectedKingdom);
        PlayerKingdomLabel.Text = RichText.Escape(playerKingdom.Name);
        SecondKingdomLabel.Text = RichText.Escape(selectedKingdom.Name);
        HeaderHint.Text = GetString("diplomatic_treaty_create_hint", PlayerKingdomLabel.Text, SecondKingdomLabel.Text, TreatyYears);
        otherRows.Begin();
        playerRows.Begin();
        foreach (var clause in listClauses)
        {
            if (clause.IsTwoWay() || clause.KingdomId == selectedKingdom.Id)
            {
                AddClauseCell(otherRows, clause, selectedKingdom, playerKingdom);
            }

            if (clause.IsTwoWay() || clause.KingdomId == playerKingdom.Id)
            {
                AddClauseCell(playerRows, clause, playerKingdom, selectedKingdom);
            }
        }

        otherRows.End();
        playerRows.End();
        ShowFeedback();
        ShowDealState();
    }

    private void AddClauseCell(RowList rows, Clause clause, VeyrandKingdom kingdom, VeyrandKingdom otherKingdom)
    {
        var cell = rows.Add<DiplomacyTreatyClauseCell>(ClauseCellTemplate);
        cell.SetClause(clause, kingdom, otherKingdom);
        cell.RemoveButton.RemoveAllListeners();
        cell.RemoveButton.Clicked += () => OnRemoveClauseClick(clause);
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => OnEditGoldClick(clause);
    }

    private void ShowFeedback()
    {
        var judgement = ComputeScore(listClauses);
        var score = judgement.Item1;
        ReasonsLabel.Text = DescribeReasons(judgement);
        ReasonsContainer.Visible = ReasonsLabel.Text.Length > 0;
        var answer = Array.Find(Answers, step => score >= step.From);
        FeedbackRatingLabel.Text = GetString("diplomatic_treaty_feedback_score", score.ToString("+0;-0;0", CultureInfo.CurrentCulture));
        FeedbackRatingLabel.TextColor = score < 1 ? "bad" : "good";
        FeedbackFlavorLabel.Text = GetString(answer.Key) + WarnOfPurse();
        isAccepted = score >= 1;
        if (FeedbackIcon.Sprite != answer.Sprite)
        {
            FeedbackIcon.Sprite = answer.Sprite;
            FeedbackIcon.Scale = new(0.5f);
            FeedbackIcon.ScaleTo(1f, 0.5f, Ease.OutBack);
        }
    }

    private void ShowDealState()
    {
        TreatyCancellationLayout.Visible = isMakingDeal;
        FeedbackCard.Visible = listClauses.Count > 0 && !isMakingDeal;
        ValidateTreatyButton.Visible = FeedbackCard.Visible && isAccepted;
        DraftContainer.Enabled = !isMakingDeal;
    }

    private void UnlockAchievements()
    {
        if (!listClauses.Exists(clause => clause.Type == ClauseType.Alliance))
        {
            return;
        }

        var driver = VeyrandGameEngine.Instance;
        driver.UnlockAchievement(AllianceAchievementId);
        if (listClauses.Exists(
            clause => clause.Type == ClauseType.AnnualPaymentToOtherKingdom && clause.KingdomId == playerKingdom.Id && clause.GoldAmount >= GreatTribute))
        {
            driver.UnlockAchievement(TributeAchievementId);
        }
    }
}
