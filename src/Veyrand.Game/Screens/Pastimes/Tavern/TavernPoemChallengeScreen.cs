using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The poem contest: a topic, a judge with a taste, a handful of words, and what becomes of them.</summary>
public sealed class TavernPoemChallengeScreen : AbstractPlayerScreen
{
    private const int FewestKeywords = 2;
    private const int MostKeywords = 12;
    private const int ManyKeywords = 6;
    private const int CoupletMs = 1300;

    private readonly List<string> listSelectedKeywords = [];
    private TavernPoemChallenge poemChallenge;
    private TavernPoemTopic topic;
    private GenericNpc selectedJudge;
    private List<string> couplets;
    private List<VeyrandNpc> ranking;
    private int evaluationGrade;
    private bool isClosing;
    private bool isHurried;

    public Pages Pages;
    public RichLabel IntroLabel;
    public TavernJudgeView TopicJudge;
    public RichLabel TopicLabel;
    public HorizontalStackPanel Poets;

    public RichLabel CompositionTopicLabel;
    public TavernJudgeView CompositionJudge;
    public EvenGrid CompositionContent;
    public RichLabel CountLabel;

    public RichLabel PoemTitleLabel;
    public RichLabel PoemLabel;
    public TavernJudgeView GradeJudge;
    public RichLabel GradeLabel;

    public VerticalStackPanel Ranking;
    public RichLabel ConclusionLabel;

    public Button NextStepButton;

    private enum PoemPage
    {
        Topic = 0,
        Composition = 1,
        Recital = 2,
        Results = 3,
    }

    private static VeyrandTavernEngine Engine => VeyrandTavernEngine.Instance;

    private VeyrandNpc Player => GetPlayerNpc(false);

    private TavernPoemTaste Taste => Engine.TavernMetadatas.GetPoemTasteOfJudge(selectedJudge.Id);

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
        ShowTopic();
    }

    public void OnNextStepClick()
    {
        PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
        switch ((PoemPage)Pages.OpenIndex)
        {
            case PoemPage.Topic:
                ShowKeywords();
                break;
            case PoemPage.Composition when listSelectedKeywords.Count < FewestKeywords:
                ToastWithTranslation("tavern_poem_challenge_generate_keywords_error");
                break;
            case PoemPage.Composition:
                Run(Recite);
                break;
            case PoemPage.Recital when GradeJudge.Widget.Visible:
                ShowResults();
                break;
            case PoemPage.Recital:
                isHurried = true;
                break;
            default:
                OnBackPressed();
                break;
        }
    }

    /// <summary>Once the poem is out, it counts, also for a poet who runs away from the verdict.</summary>
    public override void OnBackPressed()
    {
        OnChallengeComplete();
        base.OnBackPressed();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        OnChallengeComplete();
    }

    private void ShowTopic()
    {
        IntroLabel.Text = TransformText(GetString("tavern_poem_challenge_intro"));
        TopicJudge.SetJudge(selectedJudge);
        TopicJudge.Say(Taste.Wish.GetText());
        TopicLabel.Text = GetString("tavern_poem_challenge_topic", topic.GetName());
        var rows = new RowList(this, Poets);
        poemChallenge.ListParticipants.ForEach(poet => rows.Add<TavernFaceCell>(null).SetContestant(poet, false));
        rows.End();
        Open(PoemPage.Topic, "tavern_poem_challenge_begin");
    }

    private void ShowKeywords()
    {
        CompositionTopicLabel.Text = topic.GetName();
        CompositionJudge.SetJudge(selectedJudge);
        CompositionJudge.Say(Taste.Wish.GetText());
        var keywords = topic.GetListKeywords();
        keywords.Shuffle();
        foreach (var keyword in keywords.Take(MostKeywords))
        {
            var button = new Button { Look = "light", Text = keyword };
            button.Clicked += () => OnKeywordClick(button, keyword);
            CompositionContent.Widgets.Add(button);
        }

        ShowCount();
        Open(PoemPage.Composition, "tavern_poem_challenge_recite");
    }

    private void OnKeywordClick(Button button, string keyword)
    {
        if (!listSelectedKeywords.Remove(keyword))
        {
            listSelectedKeywords.Add(keyword);
        }

        button.Look = listSelectedKeywords.Contains(keyword) ? "primary" : "light";
        PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
        ShowCount();
    }

    private void ShowCount()
    {
        var count = listSelectedKeywords.Count;
        CountLabel.Text = GetStringArray("tavern_poem_lengths")[count < FewestKeywords ? 0 : count == FewestKeywords ? 1 : count < ManyKeywords ? 2 : 3];
        NextStepButton.Enabled = count >= FewestKeywords;
    }

    private async Task Recite()
    {
        var quality = Player.GetTotalDiplomacyAttribute() + RandomExtension.RollD6() - (listSelectedKeywords.Count >= ManyKeywords ? 1 : 0);
        quality = Math.Clamp(quality, 1, 10);
        Logger.Log("Quality rating for poem: " + quality);
        evaluationGrade = (TavernPoet.GetPoints(topic, listSelectedKeywords, Taste) + (2 * quality)) / 3;
        couplets = TavernPoet.Compose(topic, listSelectedKeywords, quality);

        PoemTitleLabel.Text = topic.GetName();
        PoemLabel.Text = "";
        GradeJudge.SetJudge(selectedJudge);
        GradeJudge.SetActive(false);
        GradeLabel.Visible = false;
        Open(PoemPage.Recital, "tavern_poem_challenge_hurry");
        var gap = couplets.Count > ManyKeywords ? "<br>" : "<br><br>";
        for (var i = 0; i < couplets.Count; i++)
        {
            PoemLabel.Text = string.Join(gap, couplets.Take(i + 1));
            for (var waited = 0; waited < CoupletMs && !isHurried; waited += 100)
            {
                await DelayAsync(100);
            }
        }

        GradeJudge.Say(TavernPoet.GetVerdict(Taste, evaluationGrade));
        GradeLabel.Visible = true;
        GradeLabel.Text = $"{evaluationGrade} / 10";
        GradeLabel.Scale = new Vector2(0.4f);
        GradeLabel.ScaleTo(1f, 0.35f, Ease.OutBack);
        NextStepButton.Text = GetString("tavern_poem_challenge_rivals");
    }

    private void ShowResults()
    {
        OnChallengeComplete();
        var others = topic.GetListKeywords().Except(listSelectedKeywords).ToList();
        others = others.Count > 0 ? others : topic.GetListKeywords();
        others.Shuffle();
        var rows = new RowList(this, Ranking);
        var next = 0;
        for (var i = 0; i < ranking.Count; i++)
        {
            var poet = ranking[i];
            var grade = poemChallenge.MapNpcIdAndGrades[poet.Id];
            var couplet = poet.IsPlayer ? couplets[1] : TavernPoet.Remember(topic, others[next++ % others.Count], grade);
            rows.Add<TavernContestantCell>(null).SetContestant(i + 1, poet, $"<i>{couplet}</i>", grade, false);
        }

        rows.End();
        var hasWon = poemChallenge.WinnerNpcId == Player.Id;
        ConclusionLabel.Text = TransformText(GetString(hasWon ? "tavern_poem_challenge_conclusion_win" : "tavern_poem_challenge_conclusion_loss")
            .Replace("{{REWARD}}", $"{Engine.GetPoemChallengeGoldReward(Player)}")
            .Replace("{{WINNER}}", RichText.Escape(ranking[0].GetDisplayName()))).FromHtmlComplete();
        PlayAudioClip(new AudioClip(hasWon ? "cheer-2" : "bell-1"), true, true);
        Open(PoemPage.Results, "tavern_challenge_leave");
    }

    private void OnChallengeComplete()
    {
        if (couplets != null && !isClosing && Player != null)
        {
            isClosing = true;
            ranking ??= poemChallenge.GetSortedListParticipants(evaluationGrade);
            Engine.ClosePoemShow(poemChallenge);
        }
    }

    private void Open(PoemPage page, string nextKey)
    {
        Pages.Open((int)page);
        NextStepButton.Text = GetString(nextKey);
    }

    private string TransformText(string text)
    {
        var words = DataContainer.Instance.ProceduralTextEngine;
        text = text
            .Replace("{{SHOW}}", GetString("tavern_poem_challenge"))
            .Replace("{{PLAYER}}", RichText.Escape(Player.GetDisplayName()))
            .Replace("{{JUDGE}}", selectedJudge.GetCompleteName());
        return words.ReplaceAllProceduralText(words.ReplaceGenderTexts(text, Player), '|');
    }
}
