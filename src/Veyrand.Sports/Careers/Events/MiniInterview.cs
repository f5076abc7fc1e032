/*
 * Adapts a random event to a short interview: it checks that the interview suits the mode of play,
 * and fills its text with the last game and the names of team-mates. Tokens are replaced as plain
 * text, so the order matters: the long game tokens go first, then the players, then the base
 * class's own, and the short TEAM and CITY last. The chosen team-mates stay on the object between
 * calls.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Careers;

/// <summary>A short interview of the coach or the athlete, which knows yesterday's box score.</summary>
public class MiniInterview : RandomEvent
{
    public MiniInterviewType Type;
    public bool IsCoachMode;
    public bool IsFranchisePlayer;

    public enum MiniInterviewType
    {
        PostgameInterview = 0,
        Lifestyle = 1,
        SocialMedia = 2,
        Ama = 3,
        Documentary = 4,
        Fan = 5,
        TeammateTalk = 6,
    }

    public override bool IsMiniInterview() => true;

    /// <summary>
    /// The mode is tested before the shared conditions. An interview with both flags set suits both
    /// modes, and one with neither is never chosen.
    /// </summary>
    public override bool CheckConditions(
        PlayerProfile playerProfile,
        Season season,
        SportsTeam coachTeam,
        SportsTeamStats teamStats,
        int winningStreak,
        int losingStreak,
        Stadium stadium,
        INeverendingEngine neverEngine) =>
        (season.GetSeasonConfig().IsMyFranchisePlayerMode ? IsFranchisePlayer : IsCoachMode)
        && base.CheckConditions(playerProfile, season, coachTeam, teamStats, winningStreak, losingStreak, stadium, neverEngine);

    public override string GetTransformedText(BaseProceduralTextEngine proceduralTextEngine, string text, Season season, SportsTeam coachTeam)
    {
        if (season is BasketballSeason basketballSeason)
        {
            text = FillGameTokens(text, basketballSeason, coachTeam);
        }

        var players = coachTeam.GetListAllPlayers();
        // Leaves out the player the interview is about, so that he isn't named as his own
        // team-mate.
        var others = players.FindAll(player => !player.Equals(SelectedPlayer));

        // Kept, so that the question and its answers speak of the same team-mates.
        SecondaryPlayer ??= RandomExtension.SampleWording(others);
        // Excludes the second player as well, so the three names differ.
        ThirdPlayer ??= RandomExtension.SampleWording(others.FindAll(player => !player.Equals(SecondaryPlayer)));
        // With no third player the token is simply removed. The slumping player is drawn anew at
        // each call and from the whole team, so he can differ between a question and its answers,
        // or be the selected player.
        text = text.Fill(("PLAYER3", ThirdPlayer?.name), ("SLUMPINGPLAYERNAME", RandomExtension.SampleWording(players)?.name));
        // TEAM and CITY are also parts of longer tokens such as TEAMPOINTS and SECONDTEAMCITY.
        // Filled earlier, they would break those apart before their values were put in.
        return base.GetTransformedText(proceduralTextEngine, text, season, coachTeam).Fill(("TEAM", coachTeam.name), ("CITY", coachTeam.city));
    }

    private static string FillGameTokens(string text, BasketballSeason season, SportsTeam team)
    {
        // Looks at yesterday, and in a short season also at the day before. Without a game the
        // text comes back with its game tokens unfilled.
        var game = FindGame(season, team, daysAgo: 1) ?? (season.GetSeasonConfig().IsShortSeason ? FindGame(season, team, daysAgo: 2) : null);
        if (game == null)
        {
            return text;
        }

        var opponent = GetOpponent(season, game, team);
        var isHome = game.homeTeamId == team.id;
        var star = opponent.getBestPlayer().name;
        // SCORE puts the visitors first, whichever side the team is on. If the team wins 110 to
        // 102 at home, SCORE is 102-110, TEAMPTA 102 and TEAMPOINTS 110. The shooting percentage
        // is cut, not rounded: 0.478 becomes 47.
        return text.Fill(
            ("TEAM2", opponent.name),
            ("SECONDTEAMCOACH", opponent.coachName),
            ("SECONDTEAMCITY", opponent.city),
            ("SCORE", $"{game.finalVisitorTeamScore}-{game.finalHomeTeamScore}"),
            ("TEAMPTA", isHome ? game.finalVisitorTeamScore : game.finalHomeTeamScore),
            ("TEAMPOINTS", isHome ? game.finalHomeTeamScore : game.finalVisitorTeamScore),
            ("TEAMFGP", (int)(game.GetFgForTeam(team.id) * 100)),
            ("TEAMTHREEP", game.GetThreesForTeam(team.id)),
            ("TEAMREBOUNDS", game.GetTotalRebounds(team.id)),
            ("TEAMASSISTS", game.GetTotalAssists(team.id)),
            ("TEAMSTEALS", game.GetTotalSteals(team.id)),
            ("TEAMBLOCKS", game.GetTotalBlocks(team.id)),
            ("TEAMTURNOVERS", game.GetTotalTurnovers(team.id)),
            ("BESTPLAYERSECONDTEAM", star),
            ("SECONDTEAMBESTPLAYER", star),
            ("SECONDTEAMRANDOMPLAYER", RandomExtension.SampleWording(opponent.ListPlayers).name));
    }
}
