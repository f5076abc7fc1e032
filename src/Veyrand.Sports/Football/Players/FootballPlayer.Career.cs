/*
 * Moves a player through his career once a game or a season is over. UpdatePlayerAfterSeason is
 * the entry point at season's end: it runs the base step, wipes the season figures, lets the
 * player grow or decline, then restores the all-star level from the title list. Titles and level
 * are coupled, since addTitle can raise playerLevel and the title list is read back later. Growth
 * spends potential into PotentialBonus, which the career averages and ratings elsewhere in the
 * class add in.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>Titles, training, growth and decline.</summary>
public partial class FootballPlayer
{
    /// <summary>
    /// Both conditions must hold, so a player of 32 with 31 games is not ready yet.
    /// </summary>
    public override bool isReadyForRetirement() => age > 31 && playedGames >= 32;

    public override bool IsMvp() => listTitles.Contains(TITLE_PLAYER_MVP);

    /// <summary>Every football title comes from a vote.</summary>
    public override void checkForTitles()
    {
    }

    public override void addTitle(int title)
    {
        base.addTitle(title);
        // Being a candidate already lifts the level, so a candidate who then wins gets the
        // popularity twice.
        if (title is TITLE_PLAYER_MVP_CANDIDATE or TITLE_PLAYER_MVP)
        {
            playerLevel = PLAYER_LEVEL_ALL_STAR;
            AddPopularity(2);
        }
    }

    public override void becomesAllStar()
    {
        base.becomesAllStar();
        addTitle(TITLE_PLAYER_ALL_STAR);
    }

    public override void BecomesCoverAthlete()
    {
        base.BecomesCoverAthlete();
        IsQwCoverAthlete = true;
    }

    public bool CanBeTrained() => !IsLegendary() && TrainingBonus < GameConsts.TRAINING_MAX_LEVEL;

    /// <summary>Football's own scale of prices. Training charges <see cref="SportsPlayer.GetNextTrainingLevelPrice"/>: ask that for a price.</summary>
    public int getNextTrainingLevelPrice()
    {
        // The absolute value makes a negative bonus cost as much as a positive one. A rookie with
        // two levels pays 50 * 2 + 50 = 150 on top of playerLevel * 75.
        var levels = Math.Abs(TrainingBonus);
        var unit = playerLevel == PLAYER_LEVEL_ROOKIE ? 50 : 75;
        var allStarSurcharge = playerLevel == PLAYER_LEVEL_ALL_STAR ? 50 * levels + 1 : 0;
        return playerLevel * 75 + unit * levels + unit + allStarSurcharge;
    }

    /// <summary>Draws 1 to 5. The league calls <see cref="SportsPlayer.GeneratePotential"/>, which knows the rare 6 too.</summary>
    public void generatePotential() => potential = RandomExtension.RollD100() switch
    {
        < 15 => 1,
        < 30 => 2,
        < 60 => 3,
        < 90 => 4,
        _ => 5,
    };

    public override void evolvePlayerIfNeeded()
    {
        // Under nine games the level stays as it is. Above that, one call moves a player one step
        // at most: a fresh normal player is not tested for elite until the next call.
        if (seasonGames < 9)
        {
            return;
        }

        if (playerLevel == PLAYER_LEVEL_ROOKIE)
        {
            playerLevel = PLAYER_LEVEL_NORMAL;
        }
        else if (playerLevel == PLAYER_LEVEL_NORMAL && GetPlayerRating() >= 86)
        {
            playerLevel = PLAYER_LEVEL_ELITE;
        }
    }

    public override void UpdatePlayerAfterSeason(bool isPreseason)
    {
        base.UpdatePlayerAfterSeason(isPreseason);
        // Runs in preseason too, and drops the figures without adding them to the career ones, so
        // whatever still needs them must read them before this call.
        ClearSeasonFigures();
        if (!isPreseason)
        {
            GrowOrDecline();
        }

        // Comes last so that a holder of the title ends the update as an all-star whatever level
        // the steps before left him.
        if (listTitles.Contains(TITLE_PLAYER_ALL_STAR))
        {
            playerLevel = PLAYER_LEVEL_ALL_STAR;
        }
    }

    /// <summary>Changes all four line ratings by one rule.</summary>
    internal void ChangeLineRatings(Func<int, int> change)
    {
        // The rule is called once per rating, so one that draws a random number would change each
        // rating differently.
        offensiveLinePassingRating = change(offensiveLinePassingRating);
        offensiveLineRunningRating = change(offensiveLineRunningRating);
        defensiveLinePassingRating = change(defensiveLinePassingRating);
        defensiveLineRunningRating = change(defensiveLineRunningRating);
    }

    private void GrowOrDecline()
    {
        // Remaining potential shields from age: a player of 36 with potential 2 still grows for
        // two seasons. With none left, nothing happens before 31.
        if (potential >= 1)
        {
            potential--;
            PotentialBonus++;
        }
        else if (age >= 31)
        {
            potential = 0;
            PotentialBonus -= age >= 35 ? 3 : 1;
            // From 34 the line ratings fall by 5 for everyone, legends included; from 31 to 33
            // only non-legends risk it, on a roll.
            if (age >= 34 || (!IsLegendary() && RandomExtension.RollD100() < 50))
            {
                ChangeLineRatings(rating => Math.Max(0, rating - 5));
            }
        }
    }

    private void ClearSeasonFigures()
    {
        lastGameScore = seasonGameScore = 0;
        seasonPassingAttempts = seasonPassingMade = seasonPassingTotalYards = seasonPassingInterceptions = seasonPassingSacks = 0;
        seasonPassingTouchdown = seasonReceivedTouchdown = seasonRushedTouchdown = 0;
        seasonReceivingTargets = seasonReceivingReceptions = seasonReceivingYards = 0;
        seasonDefenseInterceptions = seasonDefenseSacks = seasonDefenseTkl = 0;
        seasonRushingAttempts = seasonRushingYards = 0;
        seasonFgAttempts = seasonFgMade = seasonFgYards = 0;
        seasonPuntsMade = seasonPuntsYards = 0;
    }
}
