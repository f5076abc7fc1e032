using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;

namespace Veyrand.Game.Screens.Pastimes;

/// <content>A fight on the screen: course by course, with noise.</content>
public sealed partial class TournamentCompetitionScreen
{
    private const int MsPerSecond = 1000;
    private const int AnimationParts = 5;

    // Only the show depends on it, never the fight.
    private static readonly Random ShowDice = new();

    public int MatchupDurationS = 3;
    public int TimeBetweenRoundsS = 3;
    public List<AudioClip> ListMatchupFinishedSfx = PastimeSounds.Takes("cheer", 3);
    public List<AudioClip> ListChampionSfx = PastimeSounds.Takes("horn", 3);
    public List<AudioClip> ListFightCuesSfx = PastimeSounds.Takes("swords", 4);
    public List<AudioClip> ListArcheryCuesSfx = PastimeSounds.Takes("arrow", 3);

    private async Task PlayMatchup(VeyrandCompetition.VeyrandTournamentMatchup matchup)
    {
        var knight1 = Engine.GetKnightById(matchup.Knight1Id);
        var knight2 = Engine.GetKnightById(matchup.Knight2Id);
        var isArchery = matchup.Type == VeyrandCompetitionMetadata.CompetitionTypes.Archery;
        while (true)
        {
            UpdateMatchupUi(matchup);
            MatchupProgressBar.AnimationSpeed = MatchupDurationS;
            MatchupProgressBar.UpdateBar(0f, 0f, 100f, false);
            MatchupProgressBar.UpdateBar(100f, 0f, 100f);
            Arena.Begin(matchup.Type, MatchupDurationS);
            Run(() => PlayAnimationsDuringDuel(MatchupDurationS * MsPerSecond, isArchery));
            this.PlayAny(ListMatchupFinishedSfx);
            await DelayAsync(MatchupDurationS * MsPerSecond);

            var hasFirstWon = Engine.PlayMatchupBetweenKnights(selectedCompetition, CompetitionMetadata, matchup);
            ShowResult(matchup, hasFirstWon);
            if (matchup.IsOver)
            {
                ShowEndOfMatchup(matchup, hasFirstWon);
                return;
            }

            var (winner, loser) = hasFirstWon ? (knight1, knight2) : (knight2, knight1);
            AnnouncerText.Text = TransformMatchupText(Draw(Catalogue.ListCompetitionMatchupRoundTexts), winner, loser);
            await DelayAsync(TimeBetweenRoundsS * MsPerSecond);
        }
    }

    private void ShowResult(VeyrandCompetition.VeyrandTournamentMatchup matchup, bool hasFirstWon)
    {
        // The label keeps the number of the course whose scores are shown.
        UpdateKnightsUi(matchup);
        if (Engine.LastExchange.IsLoserUnhorsed)
        {
            // The surgeon has been quick, but nobody would believe it of a man in the grass.
            (hasFirstWon ? Knight2MatchupCell : Knight1MatchupCell).ShowBeaten();
        }

        Arena.ShowBlow(hasFirstWon, Engine.LastExchange);
        this.PlayAny(ListMatchupFinishedSfx);
    }

    private void ShowEndOfMatchup(VeyrandCompetition.VeyrandTournamentMatchup matchup, bool hasFirstWon)
    {
        var winner = Engine.GetKnightById(hasFirstWon ? matchup.Knight1Id : matchup.Knight2Id);
        var loser = Engine.GetKnightById(hasFirstWon ? matchup.Knight2Id : matchup.Knight1Id);
        RoundLabel.Text = "";
        if (loser.IsDefeated)
        {
            (hasFirstWon ? Knight2MatchupCell : Knight1MatchupCell).SetIsDead(true);
        }

        var texts = loser.IsDefeated ? Catalogue.ListCompetitionMatchupWinnerWithDeadTexts : Catalogue.ListCompetitionMatchupWinnerTexts;
        AnnouncerText.Text = TransformMatchupText(Draw(texts), winner, loser);
        ShowNextStep("common_continue");
    }

    private async Task PlayAnimationsDuringDuel(int combatDurationMs, bool isArchery)
    {
        for (var part = 0; part < AnimationParts; part++)
        {
            var isFirst = ShowDice.Next(2) == 0;
            (isFirst ? Knight1MatchupCell : Knight2MatchupCell).AnimateDuringDuel(!isArchery);
            Arena.Strike(isFirst);
            this.PlayAny(isArchery ? ListArcheryCuesSfx : ListFightCuesSfx);
            this.PlayAny(isArchery ? ListArcheryCuesSfx : ListFightCuesSfx);
            await DelayAsync(combatDurationMs / AnimationParts);
        }
    }
}
