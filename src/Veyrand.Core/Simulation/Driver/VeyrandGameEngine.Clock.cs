using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Simulation;

/// <summary>The clock: speeds, the end of the game, and at most one day a frame.</summary>
public partial class VeyrandGameEngine
{
    public enum GameSpeed
    {
        Regular = 0,
        Slow = 1,
        Fast = 2,
        Corvane = 3,
    }

    private const string END_SCREEN = "Common/EndScenario";
    private const int DEFAULT_ENDING_YEAR = 800;

    public float DayLoopDuration = 0.5f;
    public float DayLoopDurationFast = 0.01f;
    public float GameSpeedSlow = 1f;
    public float GameSpeedFast = 0.2f;
    public float GameSpeedCorvane = 0.05f;

    private float timeSinceLastDay;
    private bool isSimulating;
    private bool? isScenarioOver;
    private bool isEndShown;

    public bool IsUsingSmartSpeed { get; set; }

    public GameSpeed CurrentGameSpeed { get; set; }

    public bool IsInFastSimulationMode { get; set; }

    public void ChangeGameSpeed(GameSpeed newSpeed)
    {
        CurrentGameSpeed = newSpeed;
        DataContainer.Instance.AnalyticsSender?.SendEvent("EVENT_GAME_SPEED_" + (int)newSpeed);
    }

    /// <summary>Seconds of real time that a day lasts at the current speed.</summary>
    public float GetGameSpeedDayLoopDuration() => IsInFastSimulationMode
        ? DayLoopDurationFast
        : CurrentGameSpeed switch
        {
            GameSpeed.Slow => GameSpeedSlow,
            GameSpeed.Fast => GameSpeedFast,
            GameSpeed.Corvane => GameSpeedCorvane,
            _ => DayLoopDuration,
        };

    /// <summary>One frame of the clock.</summary>
    public void Update(float deltaSeconds)
    {
        if (IsGamePaused || World == null || ShowEndIfFinished())
        {
            return;
        }

        timeSinceLastDay += deltaSeconds;
        if (timeSinceLastDay < GetGameSpeedDayLoopDuration())
        {
            return;
        }

        timeSinceLastDay = 0;
        PassDay();
    }

    /// <summary>Stops a finished game for good and opens its last screen, once; false while it goes on. The end of an iron game is saved.</summary>
    public bool ShowEndIfFinished()
    {
        var isNews = !isEndShown;
        if (!ShowEnd())
        {
            return false;
        }

        if (isNews && GetSaveSettings().IsIronManMode)
        {
            Run(SaveGame);
        }

        return true;
    }

    /// <summary>True when the player has no heir, has won, or has come to the last year.</summary>
    public bool IsScenarioFinished()
    {
        if (World == null)
        {
            return false;
        }

        // The conditions walk over provinces, so they are weighed once a day; a death counts at once.
        var playerNpc = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        if (playerNpc is null or { IsDead: true })
        {
            return true;
        }

        return GetSaveSettings().IsOnlyOneRulerAllowedDead || (isScenarioOver ??= IsGoalOrLastYearReached(playerNpc));
    }

    private bool ShowEnd()
    {
        if (!IsScenarioFinished())
        {
            return false;
        }

        isPausedByPlayer = true;
        if (!isEndShown)
        {
            isEndShown = true;
            GamePlatform.Ui.OpenScreen(END_SCREEN);
        }

        return true;
    }

    /// <summary>One day, and then at most one event.</summary>
    private void PassDay()
    {
        AdvancedToNextDay();
        if (!hasDayFailed)
        {
            Run(ShowEventOfTheDay);
        }
    }

    private bool IsGoalOrLastYearReached(VeyrandNpc playerNpc)
    {
        var config = World.GetScenarioConfig();
        if (config.EndingYear == 0)
        {
            config.EndingYear = DEFAULT_ENDING_YEAR;
        }

        return scenarioMetadata?.CheckForVictoryConditions(World, playerNpc) == true || World.GetCurrentYear() >= config.EndingYear;
    }

    private void ShowEventOfTheDay()
    {
        EndBusinessOfLostRealm();
        if (listTriggerEvents.Find(pending => pending.CanBeTriggered(CurrentDayIndex)) is { } dueEvent)
        {
            DisplayTriggerEvent(dueEvent, false);
            return;
        }

        var director = VeyrandEventDirectorEngine.Instance;
        if (director.HasEventToShow())
        {
            var randomEvent = director.GetRandomEvent(VeyrandCharacterEngine.Instance.GetPlayerNpc(false), World, GetSaveSettings());
            if (randomEvent != null)
            {
                DisplayTriggerEvent(randomEvent, false);
            }

            director.OnRandomEventDisplayed(randomEvent);
        }
    }
}
