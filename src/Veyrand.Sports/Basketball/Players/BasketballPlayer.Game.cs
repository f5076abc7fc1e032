using System.Runtime.CompilerServices;
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Basketball;

public partial class BasketballPlayer
{
    /// <summary>His line in the game that last asked for it, and that game's mark; a game asks thousands of times.</summary>
    [NonSerialized]
    internal (object GameMark, BasketGameStats Line) LatestLine;

    private int LevelGameEnergy => 20 * playerLevel + 20;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public int GetMaxGameEnergy() =>
        IsMyFranchisePlayer && (playerLevel == PLAYER_LEVEL_NORMAL || (playerLevel == PLAYER_LEVEL_ROOKIE && seasonGames >= 41)) ? 41 : LevelGameEnergy;

    public void ResetGameEnergy() => GameEnergy = Math.Min(GetMaxGameEnergy(), (int)(energy * 1.5)) + (GetCareerPointsMade() >= 21 ? 10 : 0);

    public void ResetHalfGameEnergy()
    {
        var before = GameEnergy;
        ResetGameEnergy();
        GameEnergy = Math.Max(before, GameEnergy / 2);
    }

    public void RegenGameEnergy(int bonus) => GameEnergy = Math.Min(GameEnergy + bonus, GetMaxGameEnergy());

    /// <summary>Costs the amount 49 times in 100.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void UseGameEnergy(int amount)
    {
        // Nearly five thousand tosses a game: a product instead of a branch, which the processor would guess wrong every other time.
        var tires = RandomExtension.NextDouble() * 100 < 49 ? 1 : 0;
        GameEnergy = Math.Max(0, GameEnergy - tires * amount);
    }

    public bool HasBigEnergy() => GameEnergy > 99 || GameEnergy == LevelGameEnergy;

    public void OnShotAgainst(bool isSuccess, bool isThreePointer)
    {
        var made = isSuccess ? 1 : 0;
        if (isThreePointer)
        {
            SeasonFg3AgainstAttempts++;
            SeasonFg3AgainstMade += made;
        }
        else
        {
            SeasonFg2AgainstAttempts++;
            SeasonFg2AgainstMade += made;
        }
    }

    /// <summary>Does nothing: a basketball game is booked through the form that takes the box-score line.</summary>
    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
    }

    public void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore, bool isStarter, BasketGameStats gameStats)
    {
        AddOrRemoveMorale(hasTeamWon ? 10 : -10);
        if (wasPlaying)
        {
            seasonGames++;
            addOrRemoveEnergy(GameEnergy switch { < 40 => -3, > 80 => 2, _ => 0 });
        }
        else
        {
            addOrRemoveEnergy(25);
        }

        RestForInjury(wasPlaying);
        if (isStarter)
        {
            SeasonStartedGames++;
        }

        if (gameStats != null)
        {
            BookLine(gameStats);
        }

        LastGameScore = Math.Max(LastGameScore, gameScore);
    }

    public void ResetLastGamescore() => LastGameScore = 0;

    private void BookLine(BasketGameStats line)
    {
        SeasonXpoints += line.XPoints;
        if (line.IsTripleDouble(3))
        {
            SeasonTripleDoubles++;
        }

        MaxPoints = Math.Max(MaxPoints, line.PointsMade);
        MaxShots = Math.Max(MaxShots, line.GetFieldGoals());
        MaxThrees = Math.Max(MaxThrees, line.threePointsFGMade);
        MaxRebounds = Math.Max(MaxRebounds, line.ReboundsMade);
        MaxAssists = Math.Max(MaxAssists, line.assists);
        MaxSteals = Math.Max(MaxSteals, line.steals);
        MaxBlocks = Math.Max(MaxBlocks, line.blocks);
    }
}
