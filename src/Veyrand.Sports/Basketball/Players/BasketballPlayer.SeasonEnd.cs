namespace Veyrand.Sports.Basketball;

public partial class BasketballPlayer
{
    public override void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        base.UpdatePlayerAfterSeason(fromPreSeason);
        FoldSeasonIntoCareer();
        BaseAssistsPerGame = Math.Max(0.1, BaseAssistsPerGame);
        if (!fromPreSeason)
        {
            GrowOrDecline();
        }

        if (listTitles.Contains(TITLE_ALL_STAR))
        {
            playerLevel = PLAYER_LEVEL_ALL_STAR;
        }
    }

    public override void evolvePlayerIfNeeded()
    {
        int GamesInSeason(int games) => BasketballDataContainer.Instance.OpenSeason?.HalveIfShort(games) ?? games;

        if (seasonGames <= GamesInSeason(25))
        {
            return;
        }

        if (playerLevel == PLAYER_LEVEL_ROOKIE)
        {
            upgradePlayerLevel(PLAYER_LEVEL_NORMAL);
        }
        else if (seasonGames > GamesInSeason(60) && (GetSeasonPtsPerGame() > 20 || GetSeasonReboundsPerGame() > 10 || GetSeasonAssistsPerGame() > 7))
        {
            upgradePlayerLevel(PLAYER_LEVEL_ELITE);
        }
    }

    public virtual bool ShouldRetireBecauseOfPerformance() => GetPlayerPrice() < 2;

    private void FoldSeasonIntoCareer()
    {
        static void Fold(ref int season, ref int career)
        {
            career += season;
            season = 0;
        }

        Fold(ref SeasonFieldGoalsAttempts, ref CareerFieldGoalsAttempts);
        Fold(ref SeasonFieldGoalsMade, ref CareerFieldGoalsMade);
        Fold(ref Season3FieldGoalsAttempts, ref Career3FieldGoalsAttempts);
        Fold(ref Season3FieldGoalsMade, ref Career3FieldGoalsMade);
        Fold(ref SeasonOffensiveRebounds, ref careerOffensiveRebounds);
        Fold(ref SeasonDefensiveRebounds, ref careerDefensiveRebounds);
        Fold(ref SeasonSteals, ref careerSteals);
        Fold(ref SeasonTurnovers, ref careerTurnovers);
        Fold(ref SeasonFreeThrowsAttempts, ref careerFreeThrowsAttempts);
        Fold(ref SeasonFreeThrowsMade, ref careerFreeThrowsMade);
        Fold(ref SeasonAssists, ref careerAssists);
        Fold(ref SeasonBlocks, ref careerBlocks);
        Fold(ref SeasonTripleDoubles, ref CareerTripleDoubles);
        SeasonFg2AgainstAttempts = SeasonFg2AgainstMade = SeasonFg3AgainstAttempts = SeasonFg3AgainstMade = 0;
        SeasonStartedGames = SeasonFouls = LastGameScore = 0;
        SeasonXpoints = SeasonDunks = 0;
    }

    private void GrowOrDecline()
    {
        if (potential >= 1)
        {
            potential--;
            PotentialBonus++;
        }
        else if (age > 30)
        {
            DefenseRating = Math.Max(0, DefenseRating - (IsWomenLeagueEventPlayer() ? 3 : 5));
            BaseFieldGoalPercentage = Math.Max(0, BaseFieldGoalPercentage - 0.01);
            Base3FieldGoalPercentage = Math.Max(0, Base3FieldGoalPercentage - 0.01);
        }
    }
}
