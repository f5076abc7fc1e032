using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The poem contest: a topic, a handful of words, and what the web service makes of them. It counts only when played to its end.</summary>
public sealed class TavernPoemChallengeScreen : AbstractPlayerScreen
{
    private const int FewestKeywords = 2;
    private const int MostKeywords = 12;

    private static readonly List<AudioClip> ListRoundWinSounds = PastimeSounds.Takes("cheer");
    private static readonly List<AudioClip> ListRoundLostSounds = PastimeSounds.Takes("bell");

    private readonly List<string> listSelectedKeywords = [];
    private TavernPoemChallenge poemChallenge;
    private TavernPoemTopic topic;
    private GenericNpc selectedJudge;
    private List<VeyrandNpc> ranking;
    private string composedPoem;
    private int evaluationGrade;
    private string evaluationResult;

    public Pages Pages;
    public RichLabel IntroLabel;
    public HorizontalStackPanel Poets;
    public TavernJudgeView TopicJudge;
    public RichLabel[] TopicLabel;
    public AvatarView[] PoetAvatarView;
    public EvenGrid CompositionContent;
    public RichLabel PoemLabel;
    public AvatarView GradeJudgeAvatarView;
    public RichLabel GradeJudgeLabel;
    public RichLabel GradeLabel;
    public RichLabel EvaluationLabel;
    public VerticalStackPanel Ranking;
    public AvatarView WinnerAvatarView;
    public RichLabel ConclusionLabel;
    public Button NextStepButton;

    private enum PoemChallengePage
    {
        Intro = 0,
        Topic = 1,
        Composition = 2,
        CompositionResult = 3,
        Grade = 4,
        Results = 5,
        Conclusion = 6,
    }

    private static VeyrandTavernEngine Engine => VeyrandTavernEngine.Instance;

    private VeyrandNpc Player => GetPlayerNpc(canUseCache: false);

    private bool HasWon => poemChallenge?.WinnerNpcId == Player.Id;

    public override string LeavingWarning => HasWon ? GetString("tavern_poem_challenge_leave") : null;

    public static string GetScreenLink() => "Tavern/TavernPoemChallenge";

    public override string GetScreenNameForAnalytics() => "SCREEN_TAVERN_POEM";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        poemChallenge = Engine.GetNewPoemChallenge();
        topic = Engine.TavernMetadatas.GetPoemTopicById(poemChallenge.TopicId);
        selectedJudge = Engine.TavernMetadatas.ListPoemJudges.Sample();
        ShowIntro();
        Run(CheckPingBeforeStart);
    }

    /// <summary>Whoever has won goes on to the end, where the prize is.</summary>
    public override void OnBackPressed()
    {
        if (HasWon)
        {
            OnNextStepClick();
        }
        else
        {
            base.OnBackPressed();
        }
    }

    public void OnNextStepClick()
    {
        var currentStep = (PoemChallengePage)Pages.OpenIndex;
        if (currentStep == PoemChallengePage.Composition)
        {
            Run(GeneratePoem);
            return;
        }

        PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
        Action next = currentStep switch
        {
            PoemChallengePage.Intro => ShowTopic,
            PoemChallengePage.Topic => ShowKeywords,
            PoemChallengePage.CompositionResult => ShowGrade,
            PoemChallengePage.Grade => ShowResults,
            PoemChallengePage.Results => ShowConclusion,
            _ => CloseContest,
        };
        next();
    }

    private async Task CheckPingBeforeStart()
    {
        if (await WaitForServer(IlvaneApi.Ping()) == null)
        {
            OnNetworkError();
            Withdraw();
        }
    }

    private void ShowIntro()
    {
        IntroLabel.Text = TransformText(GetString("tavern_poem_challenge_intro"));
        var rows = new RowList(this, Poets);
        poemChallenge.ListParticipants.ForEach(poet => rows.Add<TavernFaceCell>(null).SetContestant(poet, false));
        rows.End();
        Array.ForEach(PoetAvatarView, view => view.SetNpc(Player));
        Open(PoemChallengePage.Intro, "common_continue");
    }

    private void ShowTopic()
    {
        TopicJudge.SetJudge(selectedJudge);
        TopicJudge.Say($"<i>{Glossary.Translate(selectedJudge.Bio)}</i>");
        Array.ForEach(TopicLabel, label => label.Text = GetString("tavern_poem_challenge_topic", topic.GetName()));
        Open(PoemChallengePage.Topic, "tavern_poem_challenge_begin");
    }

    private void ShowKeywords()
    {
        var keywords = topic.GetListKeywords();
        keywords.Shuffle();
        foreach (var keyword in keywords.Take(MostKeywords))
        {
            var button = new Button { Look = "light", Text = keyword };
            button.Clicked += () => OnKeywordClick(button, keyword);
            CompositionContent.Widgets.Add(button);
        }

        Open(PoemChallengePage.Composition, "tavern_poem_challenge_recite");
    }

    private void OnKeywordClick(Button button, string keyword)
    {
        if (!listSelectedKeywords.Remove(keyword))
        {
            listSelectedKeywords.Add(keyword);
        }

        button.Look = listSelectedKeywords.Contains(keyword) ? "primary" : "light";
        PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
    }

    private async Task GeneratePoem()
    {
        if (listSelectedKeywords.Count < FewestKeywords)
        {
            ToastWithTranslation("tavern_poem_challenge_generate_keywords_error");
            return;
        }

        var quality = TavernPoemChallenge.RollQuality(Player, listSelectedKeywords.Count);
        Logger.Log("Quality rating for poem: " + quality);
        var answer = await WaitForServer(WriteAndEvaluate(quality));
        if (answer is not { success: true, message.Length: > 0 })
        {
            Logger.Log("Failed to generate poem: " + answer?.message);
            OnNetworkError();
            Withdraw();
            return;
        }

        evaluationGrade = TavernPoemChallenge.GetGrade(answer.Points, quality);
        evaluationResult = answer.message.Replace("\\n", "\n");
        PoemLabel.Text = RichText.Escape(composedPoem);
        Open(PoemChallengePage.CompositionResult, "common_continue");
    }

    /// <summary>The evaluation, or the answer that came in place of a poem.</summary>
    private async Task<MpApiResponse> WriteAndEvaluate(int quality)
    {
        var answer = await IlvaneApi.GenerateTavernPoem(topic.GetName(), listSelectedKeywords, quality);
        if (answer is not { success: true, message.Length: > 0 })
        {
            return answer;
        }

        composedPoem = answer.message;
        Logger.Log(topic.GetName() + " Poem generated: " + composedPoem);
        return await IlvaneApi.EvaluateTavernPoem(topic.GetName(), composedPoem);
    }

    private void ShowGrade()
    {
        GradeJudgeAvatarView.SetNpc(selectedJudge);
        GradeJudgeLabel.Text = Glossary.Translate(selectedJudge.GetCompleteName());
        EvaluationLabel.Text = RichText.Escape(evaluationResult);
        Run(() => this.ScrambleGrade(GradeLabel, evaluationGrade));
        Open(PoemChallengePage.Grade, "common_continue");
    }

    private void ShowResults()
    {
        ranking = poemChallenge.GetSortedListParticipants(evaluationGrade);
        var rows = new RowList(this, Ranking);
        foreach (var (index, poet) in ranking.Index())
        {
            rows.Add<TavernContestantCell>(null).SetContestant(index + 1, poet, "", poemChallenge.MapNpcIdAndGrades[poet.Id], isOut: false);
        }

        rows.End();
        this.PlayAny(HasWon ? ListRoundWinSounds : ListRoundLostSounds);
        Open(PoemChallengePage.Results, "common_continue");
    }

    private void ShowConclusion()
    {
        var winner = ranking[0];
        WinnerAvatarView.SetNpc(winner);
        ConclusionLabel.Text = TransformText(GetString(HasWon ? "tavern_poem_challenge_conclusion_win" : "tavern_poem_challenge_conclusion_loss")
            .Replace("{{REWARD}}", $"{Engine.GetPoemChallengeGoldReward(Player):N0}")
            .ReplaceName("{{WINNER}}", RichText.Escape(winner.GetDisplayName()))).FromHtmlComplete();
        Open(PoemChallengePage.Conclusion, "tavern_challenge_leave");
    }

    private void CloseContest()
    {
        Engine.ClosePoemShow(poemChallenge);
        Finish();
    }

    private void Open(PoemChallengePage page, string nextKey)
    {
        Pages.Open((int)page);
        NextStepButton.Text = GetString(nextKey);
    }

    private string TransformText(string text)
    {
        var words = DataContainer.Instance.ProceduralTextEngine;
        text = text
            .Replace("{{SHOW}}", GetString("tavern_poem_challenge"))
            .ReplaceName("{{PLAYER}}", RichText.Escape(Player.GetDisplayName()))
            .ReplaceName("{{JUDGE}}", Glossary.Translate(selectedJudge.GetCompleteName()));
        return words.ReplaceAllProceduralText(words.ReplaceGenderTexts(text, Player), '|');
    }
}
