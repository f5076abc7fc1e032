using Veyrand.Core.Foundation;
using static Veyrand.Sports.Basketball.BasketballGameStrategy;

namespace Veyrand.Sports.Basketball;

public partial class BasketballGame
{
    private void PlayStealAction(in Duel duel)
    {
        var (shooter, defender, _, _, commentary) = duel;
        if (BasketballGameHelper.TryToSteal(shooter, defender, DefenseTeam, GameConfig))
        {
            defender.SeasonSteals++;
            shooter.SeasonTurnovers++;
            IncreaseGameSuccess(shooter, -2);
            IncreaseGameSuccess(defender, 2);
            GetGameStats(defender).IncreaseSteals();
            GetGameStats(shooter).IncreaseTurnovers();
            commentary?.OnSteal(this, shooter, defender, IsHomeAttacking);
            StartNextTurn();
        }
        else if (RandomExtension.NextDouble() < 0.25 && !IsBlacktopGame)
        {
            PlayFreeThrows(shooter);
            GetGameStats(defender).IncreaseFouls();
            ReplaceTiredPlayers(checkCoachTeamTimeout: true);
            StartNextTurn();
            commentary?.OnFoul(shooter, defender);
        }
        else
        {
            commentary?.OnNothingHappening(shooter, defender);
        }
    }

    private void PlayFreeThrows(BasketballPlayer shooter)
    {
        var line = GetGameStats(shooter);
        for (var attempt = 0; attempt < 2; attempt++)
        {
            shooter.SeasonFreeThrowsAttempts++;
            line.IncreaseFreeThrowsAttempts();
            if (shooter.BaseFreeThrowsPercentage > RandomExtension.NextDouble())
            {
                shooter.SeasonFreeThrowsMade++;
                Score(1);
                line.IncreaseFreeThrowsMade();
                line.AddXPoints(shooter, 1, 0);
            }
        }
    }

    private void Score(int points)
    {
        if (IsHomeAttacking)
        {
            HomeTeamScore += points;
        }
        else
        {
            VisitorTeamScore += points;
        }

        ListGameActions.Add(new GameAction(IsHomeAttacking, points));
        foreach (var player in OffensePlayers)
        {
            GetGameStats(player).OnPointsScored(points);
        }

        foreach (var player in DefensePlayers)
        {
            GetGameStats(player).OnPointsScoreAgainst(points);
        }
    }

    private void OnShotFailed(in Duel duel, bool isThreePointer)
    {
        IncreaseGameSuccess(duel.Shooter, -1);
        CountShotAgainst(duel.Defender, isSuccess: false, isThreePointer);
        var attacker = BasketballGameHelper.GetRebounder(duel.Shooter, OffensePlayers, isThreePointer, isOffense: true);
        var defender = BasketballGameHelper.GetRebounder(shooter: null, DefensePlayers, isThreePointer, isOffense: false);
        if (assistingPlayer != null)
        {
            GetGameStats(assistingPlayer).OnShotAssistFailed();
        }

        var isOffRebound = BasketballGameHelper.AttackerTryingToRebound(
            attacker,
            defender,
            GetOffenseBonus(StrategyType.REBOUNDS) + GetBadgeBonus(attacker, BasketballSkill.BadgeType.Rebounds),
            GetDefenseBonus(StrategyType.REBOUNDS) + GetBadgeBonus(defender, BasketballSkill.BadgeType.Rebounds));
        if (isOffRebound)
        {
            TakeOffensiveRebound(attacker);
        }
        else
        {
            TakeDefensiveRebound(defender);
            StartNextTurn();
        }

        duel.Commentary?.OnShotFailed(duel.Shooter, duel.Defender, isThreePointer, isOffRebound, attacker, defender);
    }

    private void CountShotAgainst(BasketballPlayer defender, bool isSuccess, bool isThreePointer)
    {
        defender.OnShotAgainst(isSuccess, isThreePointer);
        GetGameStats(defender).OnShotAgainst(isSuccess, isThreePointer);
    }

    private void TakeOffensiveRebound(BasketballPlayer rebounder)
    {
        var line = GetGameStats(rebounder);
        if (RollReboundCredit(line))
        {
            rebounder.SeasonOffensiveRebounds++;
            line.IncreaseGameSuccess();
            line.IncreaseOffensiveRebounds();
        }

        var slot = OffensePlayers.IndexOf(rebounder);
        if (RandomExtension.RollD100() < 20)
        {
            currentBallOwnerIndex = slot;
            assistingPlayer = null;
            return;
        }

        var slots = OffensePlayers.Count;
        currentBallOwnerIndex = slots > 1 ? (slot + RandomExtension.NextInt(1, slots - 1)) % slots : 0;
        if (RandomExtension.RollD100() <= 65)
        {
            assistingPlayer = rebounder;
        }
    }

    private void TakeDefensiveRebound(BasketballPlayer rebounder)
    {
        if (rebounder == null)
        {
            return;
        }

        var line = GetGameStats(rebounder);
        if (RandomExtension.RollD100() > 40 && RollReboundCredit(line))
        {
            rebounder.SeasonDefensiveRebounds++;
            line.IncreaseDefensiveRebounds();
        }

        line.IncreaseGameSuccess();
    }

    private static bool RollReboundCredit(BasketGameStats line) => line.ReboundsMade < 16 || RandomExtension.RollD100() <= 8;

    private void StartNextTurn()
    {
        currentTurn = IsHomeAttacking ? GameTurn.VisitorTeam : GameTurn.HomeTeam;
        currentBallOwnerIndex = DrawOffenseSlot();
        OverridBallOwnerIndexWithStrategies();
        LookForScorer();
        if (GetGameStats(BallOwner).GetFieldGoalsAttempts() > 32 && RandomExtension.RollD100() <= 49)
        {
            currentBallOwnerIndex = DrawOffenseSlot();
        }

        assistingPlayer = null;
        AddSecondsPlayed(NEXT_TURN_DURATION);
    }

    private int DrawOffenseSlot() => RandomExtension.NextInt(0, OffensePlayers.Count - 1);

    private void LookForScorer()
    {
        var floor = OffensePlayers;
        for (var slot = 0; slot < floor.Count; slot++)
        {
            var points = floor[slot].GetCareerPtsPerGame();
            if ((points > 25 && RandomExtension.RollD100() < 7) || (points > 20 && RandomExtension.RollD100() <= 2))
            {
                currentBallOwnerIndex = slot;
                break;
            }
        }

        var eager = DrawOffenseSlot();
        if (floor[eager].Strategy == BasketballPlayer.IndividualStategy.ScoreMore && RandomExtension.RollD100() <= 2)
        {
            currentBallOwnerIndex = eager;
        }
    }
}
