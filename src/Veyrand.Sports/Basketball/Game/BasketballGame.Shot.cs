using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using static Veyrand.Sports.Basketball.BasketballGameStrategy;
using static Veyrand.Sports.Basketball.BasketballSkill;

namespace Veyrand.Sports.Basketball;

public partial class BasketballGame
{
    private void DoShoot(in Duel duel)
    {
        var (shooter, defender, shooterSlot, defenderSlot, commentary) = duel;
        var line = GetGameStats(shooter);
        var isThreePointer = ChooseThreePointer(shooter);
        var isPaintShot = !isThreePointer && ChoosePaintShot(shooter);
        line.ShotBonus += LookForAssist(shooter) + GetScoreBonus() + GetDifficultyBonus() + GetModeBonus(shooter)
            + GetSkillsBonus(shooter, defender, isThreePointer, isPaintShot);
        if (isThreePointer)
        {
            shooter.Season3FieldGoalsAttempts++;
            line.IncreaseThreePointsFGAttempts();
        }
        else
        {
            shooter.SeasonFieldGoalsAttempts++;
            line.IncreaseTwoPointsFGAttempts(isPaintShot);
        }

        line.AddXPoints(shooter, isThreePointer ? 3 : 2, line.ShotBonus);
        var goesIn = BasketballGameHelper.ShootBall(
            shooter,
            defender,
            isThreePointer,
            isPaintShot,
            OffenseTeam.coachingStyle,
            GetStrategy(isOffenseTeam: false, isMainStrategy: true),
            line,
            shooterSlot,
            defenderSlot,
            IsCoached(OffenseTeam),
            IsCoached(DefenseTeam),
            IsMpgame);
        if (goesIn && BasketballGameHelper.TryToBlockShot(shooter, defender, isThreePointer, GameConfig))
        {
            defender.SeasonBlocks++;
            GetGameStats(defender).IncreaseBlocks();
            commentary?.OnBlock(this, shooter, defender, IsHomeAttacking);
            goesIn = false;
        }

        if (goesIn)
        {
            OnShotMade(duel, isThreePointer, isPaintShot);
        }
        else
        {
            OnShotFailed(duel, isThreePointer);
        }
    }

    private bool ChooseThreePointer(BasketballPlayer shooter)
    {
        var offenseBonus = shooter.Position >= BasketballPlayer.POSITION_PF ? GetOffenseBonus(StrategyType.THREE) : 0;
        var rate = shooter.Base3FieldGoalPercentage + (offenseBonus - GetDefenseBonus(StrategyType.THREE)) / 100;
        rate /= (shooter.Base3FieldGoalPercentage < 0.2 ? 2 : 1) * (shooter.IsCenter() ? 2.2 : 1);
        return GameConfig.AreThreePointersAllowed && lastTimeshiftChoice?.Type switch
        {
            TimeShiftChoice.ShotPaint or TimeShiftChoice.ShotMidrange => false,
            TimeShiftChoice.ShotLong => true,
            _ => RandomExtension.NextDouble() < rate,
        };
    }

    private bool ChoosePaintShot(BasketballPlayer shooter)
    {
        var sizeBonus = shooter.Position switch { BasketballPlayer.POSITION_PF => 10, BasketballPlayer.POSITION_CENTER => 20, _ => 0 };
        var chance = 35 + 10 * shooter.Position + sizeBonus + GetOffenseBonus(StrategyType.PAINT) - GetDefenseBonus(StrategyType.PAINT);
        return lastTimeshiftChoice?.Type switch
        {
            TimeShiftChoice.ShotPaint => true,
            TimeShiftChoice.ShotMidrange => false,
            _ => chance > RandomExtension.RollD100(),
        };
    }

    /// <summary>May find a passer for the coming shot; answers what his pass is worth.</summary>
    private int LookForAssist(BasketballPlayer shooter)
    {
        // The ball can come back to a pending passer, and nobody assists himself.
        if (assistingPlayer?.id == shooter.id)
        {
            assistingPlayer = null;
        }

        var chance = 0.45 + (GetOffenseBonus(StrategyType.ASSISTS) - GetDefenseBonus(StrategyType.ASSISTS)) / 100;
        if (assistingPlayer != null || RandomExtension.NextDouble() >= chance)
        {
            return 0;
        }

        var passer = assistingPlayer = BasketballGameHelper.GetAssistingPlayer(shooter, OffensePlayers);
        if (passer == null)
        {
            return 0;
        }

        var badgeForScore = OffenseScore < DefenseScore ? BadgeType.LosingAssists : BadgeType.WinningAssists;
        return GetGameStats(passer).ShotAssistBonus + (int)(passer.BaseAssistsPerGame * 0.5)
            + GetBadgeBonus(passer, BadgeType.Passing) / 2 + GetBadgeBonus(passer, badgeForScore) / 2;
    }

    /// <summary>Damps a very high score and lifts a very low one.</summary>
    private int GetScoreBonus()
    {
        var getsHelp = !IsMpgame && CurrentQuarter == LastQuarter;
        return OffenseScore switch
        {
            > 130 => -30,
            > 120 => -10,
            <= 59 when getsHelp => 15,
            <= 69 when getsHelp => 10,
            _ => 0,
        };
    }

    private int GetDifficultyBonus() => this switch
    {
        _ when !IsCoached(OffenseTeam) => 0,
        { IsMpgame: false, GameConfig.DDaLevel: not 0 } => -GameConfig.DDaLevel,
        { isExtremeMode: true } => -25,
        { IsChampionDifficulty: true } => -8,
        { isHardMode: true } => -7,
        { GameConfig.Difficulty: SeasonDifficulty.Intermediate } => -3,
        { IsMpgame: false, IsEasyMode: true } => GameConfig.EasyModeFactor,
        { IsMpgame: false, IsSuperEasyMode: true } => 8,
        _ => 0,
    };

    private int GetModeBonus(BasketballPlayer shooter)
    {
        var bonus = shooter.HasBigEnergy() ? Math.Max(0, (int)GetOffenseBonus(StrategyType.ENERGY_FG)) : 0;
        if (IsMpgame)
        {
            bonus += GameConfig.IsRookieFriday && shooter.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE ? 20 : 0;
            bonus += GameConfig.IsSuperPositionMode && shooter.Position == GameConfig.SuperPositionIndex ? GameConfig.SuperPositionFgBonus : 0;
            bonus -= GameConfig.IsLegendNerfing && shooter.IsLegendary() ? 15 : 0;
        }
        else if (shooter.IsLegendary())
        {
            bonus += isHardMode || isExtremeMode || IsChampionDifficulty ? 0 : 1;
            bonus += GameConfig.IsSuperLegendsMode ? 8 : 0;
        }

        return bonus;
    }

    private int GetSkillsBonus(BasketballPlayer shooter, BasketballPlayer defender, bool isThreePointer, bool isPaintShot)
    {
        if (!GameConfig.AreSkillsEnabled)
        {
            return 0;
        }

        var epic = EpicEngine.GetInstance();
        return epic.GetShootingBonusFromSkills(shooter, isThreePointer, isPaintShot, OffenseScore < DefenseScore)
            - epic.GetDefenseBonusFromSkills(defender, shooter, DefenseScore < OffenseScore);
    }

    private void OnShotMade(in Duel duel, bool isThreePointer, bool isPaintShot)
    {
        var (shooter, defender, _, _, commentary) = duel;
        Score(RollShotValue(isThreePointer, isPaintShot));
        if (assistingPlayer != null)
        {
            assistingPlayer.SeasonAssists++;
            IncreaseGameSuccess(assistingPlayer, 1);
            GetGameStats(assistingPlayer).IncreaseAssists();
        }

        var line = GetGameStats(shooter);
        line.GameSuccess += isThreePointer ? 2 : 1;
        if (isThreePointer)
        {
            shooter.Season3FieldGoalsMade++;
            line.IncreaseThreePointsFGMade();
            commentary?.OnThreePointer(this, shooter, IsHomeAttacking);
        }
        else
        {
            shooter.SeasonFieldGoalsMade++;
            line.IncreaseTwoPointsFGMade(isPaintShot);
            if (isPaintShot)
            {
                OnDunk(duel, line);
            }
            else
            {
                commentary?.OnMidRangeShot(shooter, defender, line);
            }
        }

        CountShotAgainst(defender, isSuccess: true, isThreePointer);
        StartNextTurn();
    }

    private void OnDunk(in Duel duel, BasketGameStats line)
    {
        duel.Shooter.SeasonDunks++;
        if ((int)GetOffenseBonus(StrategyType.ALLEY_HOOP) is > 0 and var effort)
        {
            duel.Defender.UseGameEnergy(effort);
        }

        duel.Commentary?.OnDunk(this, duel.Shooter, duel.Defender, IsHomeAttacking, line);
    }

    private int RollShotValue(bool isThreePointer, bool isPaintShot)
    {
        var hasExtraPoint = isThreePointer
            ? GameConfig.IsFourPointsBonusEnabled && RandomExtension.RollD100() <= 32
            : isPaintShot && GameConfig.IsDunkBonusEnabled;
        return (isThreePointer ? 3 : 2) + (hasExtraPoint ? 1 : 0) - (IsBlacktopGame ? 1 : 0);
    }
}
