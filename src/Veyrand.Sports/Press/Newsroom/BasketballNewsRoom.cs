/*
 * Picks what the press does on a basketball day. SendNewsMessages does nothing in the off-season,
 * sends the preseason to the cover athlete draw, and hands other days to a new NewsDay, which
 * calls back here for nicknames, memory letters and the list of all players. The class holds no
 * state: results are written to the players or go out through the inbox.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>Decides, by the day and the game mode, which letters, articles and nicknames a basketball day brings.</summary>
public static class BasketballNewsRoom
{
    public static void SendNewsMessages(
        PlayerProfile playerProfile,
        LegacyGlobalPlayerProfile globalPlayerProfile,
        BasketballSeason season,
        IPersonaEngine personaEngine,
        IArticleEngine articleEngine,
        IPostmanEngine postmanEngine,
        INeverendingEngine neverendingEngine,
        BasketballTeam coachTeam)
    {
        if (season.isOffseason)
        {
            return;
        }

        if (!season.isPreseason)
        {
            new NewsDay(playerProfile, globalPlayerProfile, season, personaEngine, articleEngine, postmanEngine, coachTeam).Publish();
        }
        else if (season.currentDay == 4 && !season.IsCollegeMode())
        {
            SendCoverAthleteMessage(season, postmanEngine, coachTeam);
        }
    }

    public static void SendCoverAthleteMessage(BasketballSeason season, IPostmanEngine postmanEngine, BasketballTeam playerTeam)
    {
        // Two draws in a row: one of the three most popular clubs, then one of its three best
        // rated players, so at most nine players are in the running.
        var team = season.ListTeams.OrderByDescending(club => club.popularity).Take(3).ToList().Sample();
        var star = team.ListPlayers.OrderByDescending(player => player.GetPlayerRating()).Take(3).ToList().Sample();
        star.BecomesCoverAthlete();
        // The star goes on the cover whatever his club, but the coach gets a letter only about a
        // player of his own.
        if (team.id == playerTeam.id)
        {
            postmanEngine.sendCoverMessage(star, team);
        }
    }

    public static void GiveNicknameToAllStars(BasketballSeason season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, BasketballTeam playerTeam)
    {
        foreach (var (team, star) in Everybody(season).Select(entry => (entry.Item1, entry.Item2)))
        {
            // The tests run from left to right, so the persona engine is asked only for an
            // all-star without a nickname who also passes the roll. A nickname that is already
            // there is thus not overwritten.
            if (star.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR && string.IsNullOrEmpty(star.nickname)
                && SportsDice.RollsBelow(3) && personaEngine.getNicknameForPlayer(star) is { } nickname)
            {
                star.nickname = nickname.Item1.name;
                Logger.Log(star.name + " gets a nickname!");
                if (team.id == playerTeam.id)
                {
                    postmanEngine.sendNicknameMessage(star, nickname);
                }
            }
        }
    }

    /// <summary>Now and then a player writes to the coach about the game that he remembers best.</summary>
    public static void SendTeamMemberMemoryMessage(Season season, SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        var jung = JungEngine.GetInstance();
        // Each test runs only if the ones before it passed, so the roll comes before any search
        // for a player. After this check both player and memory are known to be set.
        if (!SportsDice.RollsAtMost(3) || coachTeam.GetListAllPlayers().Sample() is not { } player
            || jung.GetNpcPersonnality(player)?.GetBestMemory() is not { } memory || !memory.IsAboutTheGame())
        {
            return;
        }

        var text = jung.GetMemoryReplyMessage(player, memory)?.Message;
        if (memory.OtherEntityTeamId.isNotEmpty())
        {
            text = text?.ReplaceWord("TEAM", season.getTeamById(memory.OtherEntityTeamId)?.InSentence());
        }

        if (memory.OtherEntityNpcName.isNotEmpty())
        {
            // Any gender value other than 0 puts "guy" into the text, and 0 puts "girl".
            text = text.Put("RELATION", memory.OtherEntityNpcName).Put("GIRL", memory.OtherEntityNpcGender != 0 ? "guy" : "girl");
        }

        text = text.Put("PLAYER", player.name).Put("COACH", coachTeam.coachName).PutGender(player);
        postmanEngine.SendGenericMessage(player.name, "Chat conversation", text, tag: null, isNews: false);
    }

    public static void SendBiggestFaSignatures(BasketballSeason season, IPostmanEngine postmanEngine)
    {
        // A player without a contract does not match the pattern and drops out. The money must be
        // above 8, so a contract of exactly 8 is not listed.
        var signings = Everybody(season)
            .Where(entry => entry.Item2.currentContract is { IsRestrictedByFa: true, money: > 8 })
            .OrderByDescending(entry => entry.Item2.currentContract.money)
            .Take(10)
            .ToList();
        if (signings.Count > 0)
        {
            postmanEngine.SendBiggestFaSignedMessage(signings, season.IsCollegeMode());
        }
    }

    /// <summary>
    /// Pairs each player with his club. The sequence is lazy and reads the club lists anew on each
    /// pass, so don't add or remove players while looping over it.
    /// </summary>
    internal static IEnumerable<Pair<BasketballTeam, BasketballPlayer>> Everybody(BasketballSeason season) =>
        season.ListTeams.SelectMany(team => team.ListPlayers, (team, player) => new Pair<BasketballTeam, BasketballPlayer>(team, player));
}
