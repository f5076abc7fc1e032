using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The cooking show, one round at a time: a dish to choose, a fire to watch, three judges to bear.</summary>
public sealed partial class TavernChefChallengeScreen : AbstractPlayerScreen
{
    private const int FinalRound = 4;

    private readonly HashSet<string> said = [];
    private TavernChefChallenge chefChallenge;
    private TavernChefMeal selectedMeal;
    private int playerGrade;

    public ScreenHeader Header;
    public RichLabel PageTitle;
    public RichLabel CooksLabel;
    public Pages Pages;

    public RichLabel WelcomeLabel;
    public HorizontalStackPanel Cooks;

    public TavernJudgeView ThemeJudge;
    public Picture ThemeIcon;
    public RichLabel ThemeLabel;
    public VerticalStackPanel MealSelectionContent;
    public RichLabel MealSelectionLabel;

    public AvatarView CookAvatarView;
    public TavernMealCell MealBakingCell;
    public RichLabel MealBakingLabel;
    public RichLabel MealLearnedLabel;
    public CorgiProgressBar MealBakingProgress;

    public RichLabel ResultIntroLabel;
    public TavernJudgeView[] Judges;
    public Panel GradePanel;
    public RichLabel GradeLabel;

    public VerticalStackPanel Ranking;
    public AvatarView ConclusionAvatarView;
    public RichLabel ConclusionLabel;

    public Button NextButton;
    public List<AudioClip> ListJudgeReactionSounds = PastimeSounds.Takes("mugs");
    public List<AudioClip> ListRoundWinSounds = PastimeSounds.Takes("cheer");
    public List<AudioClip> ListRoundLostSounds = PastimeSounds.Takes("bell");

    private enum ChallengeStep
    {
        Init = 0,
        MealSelection = 1,
        MealBaking = 2,
        Results = 3,
        Recap = 4,
        Conclusion = 5,
    }

    private static VeyrandTavernEngine Engine => VeyrandTavernEngine.Instance;

    private static VeyrandTavernMetadatas Catalogue => Engine.TavernMetadatas;

    private VeyrandNpc Player => GetPlayerNpc(false);

    private bool GoesOn => IsIn(Player) && !chefChallenge.IsFinished();

    public static string GetScreenLink() => "Tavern/TavernChefChallenge";

    public override string GetScreenNameForAnalytics() => "SCREEN_TAVERN_CHEF_CHALLENGE";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        if (Engine.SettleChefShow())
        {
            Run(WaitAndFinishScreen);
            return;
        }

        chefChallenge = Engine.GetTavernData().ChefChallenge ?? Engine.CreateNewChefChallenge();
        chefChallenge.CheckJudgeSanity();
        StartRound();
    }

    public void OnNextClick()
    {
        PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
        switch ((ChallengeStep)Pages.OpenIndex)
        {
            case ChallengeStep.Init:
                ShowMeals();
                break;
            case ChallengeStep.Results:
                ShowRecap();
                break;
            case ChallengeStep.Recap:
                chefChallenge.EndCurrentRound();
                ShowConclusion();
                break;
            case ChallengeStep.Conclusion when GoesOn:
                StartRound();
                break;
            case ChallengeStep.Conclusion:
                FinishChefChallengeSeason();
                break;
        }
    }

    private void FinishChefChallengeSeason()
    {
        Engine.SettleChefShow();
        OnBackPressed();
    }

    private void StartRound()
    {
        selectedMeal = null;
        chefChallenge.StartCurrentRound();
        PageTitle.Text = chefChallenge.CurrentRound == FinalRound
            ? GetString("tavern_chef_challenge_final")
            : GetString("tavern_chef_challenge_round", Strings.GetFeminineOrdinalFor(chefChallenge.CurrentRound + 1));
        WelcomeLabel.Text = ReplaceShowText(Catalogue.ListShowInitTexts[chefChallenge.CurrentRound].GetText());
        var rows = new RowList(this, Cooks);
        foreach (var cook in chefChallenge.ListParticipants)
        {
            rows.Add<TavernFaceCell>(null).SetContestant(cook, !IsIn(cook));
        }

        rows.End();
        ShowCount();
        Open(ChallengeStep.Init, "tavern_chef_challenge_begin");
    }

    private void ShowMeals()
    {
        ThemeJudge.SetJudge(GetJudge(Random.Shared.Next(TavernChefChallenge.JUDGES_COUNT)));
        ThemeJudge.Say(ReplaceShowText(Catalogue.ListShowMealIntros.Sample().GetText()));
        ThemeIcon.Sprite = TavernMealCell.GetIcon(chefChallenge.CurrentRoundIngredientTheme);
        ThemeLabel.Text = Catalogue.GetIngredientByType(chefChallenge.CurrentRoundIngredientTheme).GetName();
        MealSelectionLabel.Text = ReplaceShowText(Catalogue.ListShowMealSelectionTexts.Sample().GetText());
        var rows = new RowList(this, MealSelectionContent);
        foreach (var meal in chefChallenge.GetListAvailableMealsForTheme())
        {
            var cell = rows.Add<TavernMealCell>(null);
            cell.SetMeal(meal, VeyrandCareerEngine.Instance.HasChefLearnedMeal(Player, meal.Id));
            cell.CellButton.RemoveAllListeners();
            cell.CellButton.Clicked += () => OnMealClick(meal);
        }

        rows.End();
        Open(ChallengeStep.MealSelection, null);
    }

    private void OnMealClick(TavernChefMeal meal)
    {
        if (selectedMeal == null)
        {
            MealLearnedLabel.Visible = !VeyrandCareerEngine.Instance.HasChefLearnedMeal(Player, meal.Id);
            selectedMeal = meal;
            chefChallenge.OnMealPickedByPlayer(Player, meal);
            PlaySound(FxManager.AvailableSounds.CLICK);
            Run(Bake);
        }
    }

    private void ShowRecap()
    {
        var kept = chefChallenge.GetParticipantsToKeepInThisRound();
        var ranking = chefChallenge.GetListCurrentRoundGrades();
        var rows = new RowList(this, Ranking);
        foreach (var (index, cook) in ranking.Index())
        {
            rows.Add<TavernContestantCell>(null).SetContestant(
                index + 1, cook, chefChallenge.GetChefRoundMeal(cook.Id).GetName(), chefChallenge.GetChefRoundGrade(cook.Id), index >= kept);
        }

        rows.End();
        this.PlayAny(ranking.FindIndex(cook => cook.Id == Player.Id) < kept ? ListRoundWinSounds : ListRoundLostSounds);
        Open(ChallengeStep.Recap, "common_continue");
    }

    private void ShowConclusion()
    {
        ConclusionAvatarView.SetNpc(Player);
        ConclusionLabel.Text = GetConclusion();
        ShowCount();
        Open(ChallengeStep.Conclusion, GoesOn ? "tavern_chef_challenge_next_round" : "tavern_challenge_leave");
    }

    private bool IsIn(VeyrandNpc cook) => chefChallenge.ListRemainingParticipants.Contains(cook.Id);

    private void ShowCount() => CooksLabel.Text = GetString("tavern_chef_challenge_cooks", chefChallenge.ListRemainingParticipants.Count);

    private string GetConclusion()
    {
        var isIn = IsIn(Player);
        if (!chefChallenge.IsFinished())
        {
            return GetString(isIn ? "tavern_chef_challenge_round_win" : "tavern_chef_challenge_round_loss", RichText.Escape(Player.GetDisplayName()));
        }

        var reward = isIn ? Engine.GetChefChallengeGoldReward(Player) : Engine.GetChefChallengeGoldLossSecondReward(Player);
        var texts = isIn ? Catalogue.ListShowFinalWin : Catalogue.ListShowFinalLoss;
        return ReplaceShowText(texts.Sample().GetText().Replace("{{REWARD}}", $"{reward:N0}")).FromHtmlComplete();
    }

    private void Open(ChallengeStep page, string nextKey)
    {
        Pages.Open((int)page);
        Header.ShowButtons(page == ChallengeStep.Init);
        NextButton.Visible = nextKey != null;
        NextButton.Text = nextKey == null ? "" : GetString(nextKey);
    }

    private GenericNpc GetJudge(int index) => Catalogue.GetMealJudgeById(chefChallenge.ListJudgesId[index]);

    private string ReplaceShowText(string text) => DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(
        chefChallenge.ReplaceShowText(this, text).ReplaceName("{{PLAYER}}", RichText.Escape(Player.GetDisplayName())), '|');
}
