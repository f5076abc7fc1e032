/*
 * Models a soccer player by his skill ratings, career and season counters, and the sums that turn
 * ratings into a price. GeneratePlayer rolls the ratings from a coefficient and a position,
 * GetPlayerRating adds some of them up, and GetPlayerPrice builds on that sum. SoccerGameHelper
 * sets single ratings against each other in its duels.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>A soccer player with his ratings and price. There is no soccer league for him to play or grow in.</summary>
public class SoccerPlayer : SportsPlayer
{
    public PositionType Position;
    public PreferredWingType PreferredWing;
    public int ShootingRating;
    public int PassingRating;
    public int TechnicityRating;
    public int DefenseRating;
    public int GoalkeeperRating;
    public int CareerStartedGames;
    public int CareerGoals;
    public int CareerShots;
    public int CareerShotsOnTarget;
    public int CareerAssists;
    public int CareerPenaltyKicksMade;
    public int CareerPenaltyKicksAttempts;
    public int CareerYellowCards;
    public int CareerRedCards;
    public int SeasonStartedGames;
    public int SeasonGoals;
    public int SeasonShots;
    public int SeasonShotsOnTarget;
    public int SeasonAssists;
    public int SeasonPenaltyKicksMade;
    public int SeasonPenaltyKicksAttempts;
    public int SeasonYellowCards;
    public int SeasonRedCards;

    public enum PositionType
    {
        Attack = 0,
        Middle = 1,
        Defense = 2,
        Goalkeeper = 3,
    }

    public enum PreferredWingType
    {
        Left = 0,
        Center = 1,
        Right = 2,
    }

    /// <summary>A coefficient below 0.1 stands for that of his level.</summary>
    public static SoccerPlayer GeneratePlayer(string name, PositionType position, int level, double initialCoeff)
    {
        var player = new SoccerPlayer { name = name, playerLevel = level, Position = position };
        // The level is read off the new player, so he has to be built before this.
        var coeff = initialCoeff < 0.1 ? player.GetCoeffByLevel() : initialCoeff;
        var (shooting, ballWork, defense) = position switch
        {
            PositionType.Attack => (1.0, 1.0, 0.7),
            PositionType.Middle => (0.85, 1.0, 0.85),
            PositionType.Defense => (0.7, 1.0, 1.0),
            _ => (0.4, 0.4, 0.4),
        };
        // Each rating has a roll of its own, and the cast drops the fraction: a defender who rolls
        // 81 gets 81 * 0.7 = 56 in shooting.
        player.ShootingRating = (int)(GenerateRatingFromCoeff(coeff) * shooting);
        player.PassingRating = (int)(GenerateRatingFromCoeff(coeff) * ballWork);
        player.TechnicityRating = (int)(GenerateRatingFromCoeff(coeff) * ballWork);
        player.DefenseRating = (int)(GenerateRatingFromCoeff(coeff) * defense);
        player.GoalkeeperRating = position == PositionType.Goalkeeper ? GenerateRatingFromCoeff(coeff) : 0;
        return player;
    }

    /// <summary>
    /// The clamp holds for large coefficients too: a roll of 80 at 1.5 makes 120 and is kept as 99.
    /// </summary>
    public static int GenerateRatingFromCoeff(double coeff) => Math.Clamp((int)(RandomExtension.RollGaussianD100() * coeff), 0, 99);

    /// <summary>
    /// Passing counts 1.25 times: 60 in shooting, passing and technicity gives 195, so the result
    /// isn't bound to 0..99.
    /// </summary>
    public override int GetPlayerRating() => (int)(ShootingRating + PassingRating + TechnicityRating + 0.25f * PassingRating);

    public override int GetPlayerPrice()
    {
        var rating = GetPlayerRating();
        var price = GetBasePrice() + (float)(0.0251 * rating * rating - 2.9802 * rating + 86.774);
        // Above rookie level the price is at least 1 before the surcharge below; a rookie can end
        // at 0.
        if (playerLevel > PLAYER_LEVEL_ROOKIE)
        {
            price = Math.Max(price, 1);
        }

        price += uniqueId == null ? 0 : 2;
        // The surcharge is already in the price here, so a capped player never costs more than 20.
        // A missing contract counts as not minor.
        var isCapped = currentContract?.isMinorTeam == true || playerLevel == PLAYER_LEVEL_ROOKIE;
        return (int)MathF.Round(Math.Clamp(price, 0, isCapped ? 20 : float.MaxValue));
    }

    public override bool isReadyForRetirement() => age >= 35 || playerLevel == PLAYER_LEVEL_ROOKIE;

    public override bool IsMvp() => false;

    public override bool isHot() => false;

    public override bool isCold() => false;

    public override bool isPlayingAtPosition(string position) => false;

    /// <summary>
    /// SeasonRules.UpgradePlayers calls this when it isn't closing a season, so a soccer player in
    /// its list ends the loop with this exception.
    /// </summary>
    public override void evolvePlayerIfNeeded() => throw NoLeague();

    public override void checkForTitles() => throw NoLeague();

    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore) => throw NoLeague();

    private static NotSupportedException NoLeague() => new("Soccer has no games and no seasons");
}
