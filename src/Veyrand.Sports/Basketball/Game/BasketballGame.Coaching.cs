using Veyrand.Core.Foundation;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

public partial class BasketballGame
{
    public bool CanAskForTimeout() => remainingHomeTimeouts > 0;

    public int GetRemainingTimeouts() => remainingHomeTimeouts;

    public void AskForTimeout()
    {
        isInTimeout = true;
        remainingHomeTimeouts--;
    }

    public void OnTimeoutDone()
    {
        isInTimeout = false;
        secondsSinceLastManualTimeout = 0;
    }

    /// <summary>Applies the coach's choice in a live situation to the next action.</summary>
    public void OnTimeshiftDecisionTaken(BasketTimeShiftSituation.BasketTimeShiftChoice choice, OnCourtPersonaEngine onCourtPersonaEngine)
    {
        lastTimeshiftChoice = choice;
        if (choice.Type == TimeShiftChoice.ForceChoice)
        {
            assistingPlayer = BallOwner;
            currentBallOwnerIndex = DrawOffenseSlot();
        }
        else if (choice.Type == TimeShiftChoice.Assist)
        {
            assistingPlayer = BallOwner;
            var slot = (currentBallOwnerIndex + choice.AssistIndexModifier) % OffensePlayers.Count;
            currentBallOwnerIndex = slot < 0 ? OffensePlayers.Count - 1 : slot;
        }

        if (choice.ForcedOwnerId.isNotEmpty())
        {
            var floor = GetFloor(CoachTeamId);
            currentBallOwnerIndex = floor.FindIndex(player => player.id == choice.ForcedOwnerId);
            if (choice.IsForcingAssist && floor.Find(player => player.id == choice.ForcedAssistPlayerId) is { } passer)
            {
                assistingPlayer = passer;
            }
        }

        onCourtPersonaEngine?.EnableTimeshiftForNextAction();
    }

    public void UpgradeDifficulty()
    {
        isExtremeMode |= GameConfig.IsHardMode;
        isHardMode = !GameConfig.IsHardMode && (isHardMode || !isExtremeMode);
    }
}
