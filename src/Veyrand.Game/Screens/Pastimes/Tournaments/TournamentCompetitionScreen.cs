using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The lists themselves: the player's fights one by one, until there is a champion. Nobody leaves before.</summary>
public sealed partial class TournamentCompetitionScreen : AbstractPlayerScreen
{
    private VeyrandCompetition selectedCompetition;
    private bool hasStarted;
    private bool hasAnnouncedMatchup;

    public RichLabel CompetitionNameLabel;
    public RichLabel StageLabel;
    public HorizontalStackPanel Bracket;
    public RichLabel AnnouncerText;
    public Button NextStepButton;
    public Button BackButton;
    public CanvasGroup MatchupCard;
    public RichLabel RoundLabel;
    public CorgiProgressBar MatchupProgressBar;
    public TournamentMatchupKnightCell Knight1MatchupCell;
    public TournamentMatchupKnightCell Knight2MatchupCell;
    public TournamentArena Arena;
    public CanvasGroup ChampionCard;
    public AvatarView ChampionAvatarView;
    public RichLabel ChampionNameLabel;
    public RichLabel ChampionGoldReward;

    private static VeyrandTournamentEngine Engine => VeyrandTournamentEngine.Instance;

    private static VeyrandTournamentsMetadatas Catalogue => Engine.TournamentsMetadatas;

    private VeyrandCompetitionMetadata CompetitionMetadata => Catalogue.GetCompetitionMetadataById(selectedCompetition.MetadataId);

    public static string GetScreenLink() => "Tournaments/TournamentCompetition";

    public override string GetScreenNameForAnalytics() => "";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        selectedCompetition = Engine.CurrentCompetition;
        if (selectedCompetition == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        CompetitionNameLabel.Text = CompetitionMetadata.GetName();
        MatchupCard.Visible = false;
        OnNextStepClick();
    }

    public override string LeavingWarning => !IsUnsettled || BackButton.Visible ? null : GetString("tournaments_leave_fight");

    public override bool IsUnsettled => selectedCompetition != null && selectedCompetition == Engine.CurrentCompetition;

    /// <summary>Whoever slips away misses the rest, which is fought and paid without him.</summary>
    public override void Settle()
    {
        if (!IsUnsettled)
        {
            return;
        }

        var champion = Engine.FightOutCompetition();
        if (!BackButton.Visible)
        {
            Toast(GetString("tournaments_settled", RichText.Escape(champion.GetCompleteName())));
        }
    }

    /// <summary>The way out is the last button of the last fight.</summary>
    public override void OnBackPressed()
    {
    }

    public void OnNextStepClick()
    {
        if (!hasStarted)
        {
            hasStarted = true;
            AnnouncerText.Text = Draw(Catalogue.ListCompetitionStartTexts)
                .Replace("{LOCATION}", CompetitionMetadata.LocationCity)
                .Replace("{TOURNAMENT}", CompetitionMetadata.GetName());
            ShowNextStep("common_continue");
            this.PlayAny(ListChampionSfx);
        }
        else if (selectedCompetition.IsOver)
        {
            DisplayChampionUi();
        }
        else if (Engine.GetCurrentMatchupForPlayer() is not { } matchup)
        {
            Logger.Log("The player's knight is out; the rest is played without him");
            Engine.SimulateRestOfCompetition();
            DisplayChampionUi();
        }
        else if (matchup.IsOver)
        {
            Engine.SimulateAllMatchupsInRound();
            OnNextStepClick();
            ShowNextStepText("common_continue");
        }
        else if (!hasAnnouncedMatchup)
        {
            Announce(matchup);
        }
        else
        {
            hasAnnouncedMatchup = false;
            NextStepButton.Visible = false;
            Run(() => PlayMatchup(matchup));
        }

        ShowBracket();
    }

    public void OnExitCompetitionClick()
    {
        if (selectedCompetition.ChampionId == Engine.GetPlayerKnight()?.Id)
        {
            SendEvent("EVENT_TOURNAMENT_WIN");
        }

        Settle();
        SendEvent("EVENT_TOURNAMENT_END");
        Finish();
    }

    protected override void OnCreated() => IgnoreEscape();

    private static string Draw(List<Translation> texts) => Translation.GetTranslationFromListOrDefault(texts, false) ?? "";

    private static string TransformMatchupText(string text, VeyrandTournamentKnight knight1, VeyrandTournamentKnight knight2) =>
        DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(
            text
                .ReplaceName("{KNIGHT1}", RichText.Escape(knight1.GetCompleteName()))
                .ReplaceName("{KNIGHT2}", RichText.Escape(knight2.GetCompleteName())),
            '|');

    private void Announce(VeyrandCompetition.VeyrandTournamentMatchup matchup)
    {
        MatchupCard.Visible = true;
        UpdateMatchupUi(matchup);
        Arena.Prepare(matchup.Type);
        hasAnnouncedMatchup = true;
        AnnouncerText.Text = TransformMatchupText(
            Draw(Catalogue.ListCompetitionMatchupAnnouncementTexts).Replace("{TTYPE}", GetStringArray("tournaments_types")[(int)matchup.Type]),
            Engine.GetKnightById(matchup.Knight1Id),
            Engine.GetKnightById(matchup.Knight2Id));
        ShowNextStep("tournaments_start_duel");
    }

    private void UpdateMatchupUi(VeyrandCompetition.VeyrandTournamentMatchup matchup)
    {
        RoundLabel.Text = GetString("tournaments_round", matchup.CurrentRound);
        UpdateKnightsUi(matchup);
    }

    private void UpdateKnightsUi(VeyrandCompetition.VeyrandTournamentMatchup matchup)
    {
        Knight1MatchupCell.SetKnightInfo(Engine.GetKnightById(matchup.Knight1Id), matchup.Knight1Wins, matchup);
        Knight2MatchupCell.SetKnightInfo(Engine.GetKnightById(matchup.Knight2Id), matchup.Knight2Wins, matchup);
    }

    private void DisplayChampionUi()
    {
        var champion = Engine.GetKnightById(selectedCompetition.ChampionId);
        MatchupCard.Visible = false;
        NextStepButton.Visible = false;
        BackButton.Visible = true;
        Arena.Clear();
        AnnouncerText.Text = DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(
            Draw(Catalogue.ListCompetitionChampionTexts).ReplaceName("{KNIGHT}", RichText.Escape(champion.GetCompleteName())), '|');
        AnimationUtils.FadeIn(ChampionCard);
        ChampionAvatarView.SetNpc((VeyrandNpc)champion);
        ChampionNameLabel.Text = RichText.Escape(champion.GetCompleteName());
        ChampionGoldReward.Text = GetString("tournaments_champion_reward", Engine.GetRewardForCompetition(champion)).FromHtmlComplete();
        this.PlayAny(ListChampionSfx);
    }

    private void ShowNextStep(string key)
    {
        NextStepButton.Visible = true;
        ShowNextStepText(key);
    }

    private void ShowNextStepText(string key) => NextStepButton.Text = GetString(key);

    /// <summary>All faces of the tournament; those who are out have gone pale.</summary>
    private void ShowBracket()
    {
        var stages = GetStringArray("tournaments_stages");
        var stage = (int)Math.Log2(Math.Max(2, selectedCompetition.listRemainingParticipantsIds.Count)) - 1;
        StageLabel.Text = selectedCompetition.IsOver ? GetString("tournaments_champion") : stages[Math.Min(stage, stages.Length - 1)];
        var rows = new RowList(this, Bracket);
        foreach (var knight in selectedCompetition.ListParticipantsIds.Select(Engine.GetKnightById).Where(knight => knight != null))
        {
            rows.Add<TournamentBracketCell>(null).SetKnight(
                knight,
                selectedCompetition.IsOver
                    ? knight.Id == selectedCompetition.ChampionId
                    : selectedCompetition.listRemainingParticipantsIds.Contains(knight.Id));
        }

        rows.End();
    }
}
