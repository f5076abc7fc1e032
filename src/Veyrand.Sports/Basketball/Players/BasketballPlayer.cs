using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>A basketball player: his position, base ratings, season and career counters, training and records.</summary>
[Stored]
public partial class BasketballPlayer : SportsPlayer
{
    public const int META_VERSION = 17;
    public const int COLLEGE_MIN_AGE = 18;
    public const int COLLEGE_MAX_AGE = 22;

    public const int POSITION_PG = 0;
    public const int POSITION_SG = 1;
    public const int POSITION_SF = 2;
    public const int POSITION_PF = 3;
    public const int POSITION_CENTER = 4;

    public const int TITLE_PLAYER_WEEK = 1;
    public const int TITLE_PLAYER_MONTH = 2;
    public const int TITLE_MIP = 3;
    public const int TITLE_LONG_RANGE_SHOW = 4;
    public const int TITLE_CUP_MVP = 5;
    public const int TITLE_ALL_STAR = 6;
    public const int TITLE_POSITION_YEAR = 7;
    public const int TITLE_SCORING_TITLE = 8;
    public const int TITLE_REBOUNDS_TITLE = 9;
    public const int TITLE_ROOKIE_YEAR = 10;
    public const int TITLE_DEFENDER_YEAR = 11;
    public const int TITLE_MVP_CANDIDATE = 12;
    public const int TITLE_AST_TITLE = 13;
    public const int TITLE_SIXTH_MAN = 14;
    public const int TITLE_MVP = 15;
    public const int TITLE_DUNK_SHOW = 16;
    public const int TITLE_COVER_ATHLETE = 17;
    public const int TITLE_ALL_DEFENSE_TEAM = 18;
    public const int TITLE_COLLEGE_FRESHMAN_YEAR = 19;
    public const int TITLE_ULTIMATE_DUEL = 20;

    public int Position;
    public int SeasonStartedGames;
    public double BasePointsPerGame;
    public double BaseFieldGoalPercentage;
    public double Base3FieldGoalPercentage;
    public double BaseFreeThrowsPercentage;
    public double BaseOffenseReboundsPerGame;
    public double BaseDefenseReboundsPerGame;
    public double BaseAssistsPerGame;
    public double BaseFoulsPerGame;
    public double BaseStealsPerGame;
    public double BaseBlocksPerGame;
    public double BaseDefensePerGame;
    public double Base3DefensePerGame;
    public double BaseTurnoversPerGame;

    // "FieldGoals" without a 3 counts two-point shots only.
    public int SeasonFieldGoalsAttempts;
    public int SeasonFieldGoalsMade;
    public int SeasonFg2AgainstAttempts;
    public int SeasonFg2AgainstMade;
    public int SeasonFg3AgainstAttempts;
    public int SeasonFg3AgainstMade;
    public int Season3FieldGoalsAttempts;
    public int Season3FieldGoalsMade;
    public int SeasonOffensiveRebounds;
    public int SeasonDefensiveRebounds;
    public int SeasonSteals;
    public int SeasonTurnovers;
    public int SeasonFreeThrowsAttempts;
    public int SeasonFreeThrowsMade;
    public int SeasonAssists;
    public int SeasonBlocks;
    public int SeasonTripleDoubles;

    // The career counters hold past seasons only.
    public int CareerTripleDoubles;
    public int CareerFieldGoalsAttempts;
    public int CareerFieldGoalsMade;
    public int Career3FieldGoalsAttempts;
    public int Career3FieldGoalsMade;
    public int careerOffensiveRebounds;
    public int careerDefensiveRebounds;
    public int careerSteals;
    public int careerTurnovers;
    public int careerFreeThrowsAttempts;
    public int careerFreeThrowsMade;
    public int careerAssists;
    public int careerBlocks;

    public int DefenseRating = RandomExtension.NextInt(10, 60);
    public int LastGameScore;
    public int GameEnergy;
    public bool IsCustomAllStar;
    public int PotentialBonus;
    public bool HasTrainedDefense;
    public List<double> ListSeasonWars = [];
    public int TrainingReboundsLevel;
    public int TrainingAssistsLevel;
    public int TrainingDefenseLevel;
    public double SeasonXpoints;
    public double SeasonDunks;
    public string DraftingTeamId;
    public bool HasChangedPosition;
    public float Height;
    public IndividualStategy Strategy;
    public int MaxPoints;
    public int MaxShots;
    public int MaxThrees;
    public int MaxRebounds;
    public int MaxAssists;
    public int MaxSteals;
    public int MaxBlocks;
    public int SeasonFouls;

    public enum TrainingType
    {
        Shooting,
        Rebounds,
        Assists,
        Defense,
    }

    public enum IndividualStategy
    {
        Regular,
        ScoreMore,
        ReboundMore,
        PassMore,
        DefendMore,
    }

    public enum PlayerArchetype
    {
        None,
        Playmaker,
        Sharpshooter,
        PaintShooter,
        Defender,
        Rebounder,
        Superstar,
    }

    public double contractFormatted => currentContract?.money ?? 0;

    public bool IsGuard() => Position is POSITION_PG or POSITION_SG;

    public bool IsForward() => Position is POSITION_SF or POSITION_PF;

    public bool IsCenter() => Position == POSITION_CENTER;

    public override bool isPlayingAtPosition(string position) => Position.ToString(CultureInfo.InvariantCulture) == position;

    public override void addTitle(int title)
    {
        base.addTitle(title);
        if (title is TITLE_CUP_MVP or TITLE_MVP_CANDIDATE)
        {
            AddPopularity(1);
        }
        else if (title == TITLE_MVP)
        {
            AddPopularity(2);
        }
    }

    public override void becomesAllStar()
    {
        base.becomesAllStar();
        addTitle(TITLE_ALL_STAR);
    }

    public override void BecomesCoverAthlete()
    {
        base.BecomesCoverAthlete();
        addTitle(TITLE_COVER_ATHLETE);
    }

    public override bool IsMvp() => listTitles.Contains(TITLE_MVP);

    public override void checkForTitles()
    {
    }

    public override bool isHot() => false;

    public override bool isCold() => false;

    public override bool isReadyForRetirement() => age > 32;

    public override string ToString() => $"BasketballPlayer{{id='{id}', name='{name}', Position='{Position}', rating='{GetPlayerRating()}'}}";
}
