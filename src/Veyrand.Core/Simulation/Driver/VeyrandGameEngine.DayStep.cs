using System.Diagnostics;
using System.Runtime.CompilerServices;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Simulation;

/// <summary>One day of the whole world.</summary>
public partial class VeyrandGameEngine
{
    private const int REVIEW_DAY = 300;
    private const int YEAR_END_DAY = 360;
    private const int AUTOSAVE_PERIOD = 180;

    private bool hasDayFailed;

    /// <summary>How long each part of the days has taken so far; only measured once somebody sets it.</summary>
    internal Dictionary<string, TimeSpan> StepTimes { get; set; }

    /// <summary>Moves the world on by a day. A part that fails is logged and the others still have their day.</summary>
    public void AdvancedToNextDay()
    {
        if (isSimulating)
        {
            Logger.Log("Skip frame");
            return;
        }

        isSimulating = true;
        hasDayFailed = false;
        try
        {
            RunDay();
        }
        finally
        {
            isSimulating = false;
            isScenarioOver = null;
        }

        if (hasDayFailed)
        {
            ReportFailedDay();
        }

        ShowWaitingEvents();
    }

    private void RunDay()
    {
        var characters = VeyrandCharacterEngine.Instance;
        Run(() => characters.ComputeCacheKingdomIdAndNpcs(World));
        Run(World.AdvancedToNextDay);
        var day = World.CurrenDayIndex;
        var dayOfYear = World.GetDayOfYear(day);
        var playerNpc = characters.GetPlayerNpc(false);
        RunEngineHooks(day, dayOfYear, playerNpc);
        var formerHomeId = playerNpc?.CurrentKingdomId;
        Run(() => characters.LeaveFallenRealm(playerNpc));
        Run(() => RunCharacters(day, dayOfYear, playerNpc));
        Run(() => TurnOfFortune.TellOfMove(playerNpc, formerHomeId));
        Run(() => VeyrandPlotEngine.Instance.OnDayPassed(day, World, playerNpc));
        Run(() => VeyrandAssassinEngine.Instance.OnDayPassed(day, dayOfYear));
        if (day % 2 == 0)
        {
            ForEachNpc(npc => npc.IsExpectingChild && npc.IsChildReadyToBeBorn, mother => characters.DeliverChild(mother, World));
        }

        Run(() => VeyrandEconomicEngine.Instance.ManageRevolts(World, day));
        ForEachNpc(npc => npc.IsDying && !npc.IsDead, npc => characters.MakeNpcDead(npc, day));
        Run(characters.SettleLords);
        Run(() => characters.ClearDeadPeople(day));
        Run(() => ChroniclerEngine.GetInstance().OnDayPassed(World, day, dayOfYear));
        Run(() => CloseDay(day, dayOfYear));
        if (!isInAutoRunnerMode)
        {
            RefreshScreen();
        }
    }

    private void RunEngineHooks(int day, int dayOfYear, VeyrandNpc playerNpc)
    {
        Run(() => VeyrandEconomicEngine.Instance.OnDayPassed(World, day, dayOfYear));
        Run(() => VeyrandZizedEngine.Instance.OnDayPassed(day));
        Run(() => VeyrandDiplomazuRevoru.Instance.OnDayPassed(World, day, dayOfYear));
        Run(() => VeyrandTechEngine.Instance.OnDayPassed(day));
        Run(() => VeyrandEventDirectorEngine.Instance.OnDayPassed(day, dayOfYear));
        Run(() => VeyrandCharacterEngine.Instance.OnDayPassed(day, dayOfYear));
        Run(() => VeyrandExpeditionEngine.Instance.OnDayPassed(day, dayOfYear));
        Run(() => VeyrandHeroEngine.Instance.OnDayPassed(World, day, dayOfYear));
        Run(() => VeyrandTradeEngine.Instance.OnDayPassed(World, day, dayOfYear));
        Run(() => VeyrandRivalryEngine.Instance.OnDayPassed(World, day, dayOfYear));
        Run(() => VeyrandReligionEngine.Instance.OnDayPassed(World, day, dayOfYear));
        Run(() => VeyrandTournamentEngine.Instance.OnDayPassed(day, dayOfYear, playerNpc));
        Run(() => VeyrandPalaceEngine.Instance.OnDayPassed(day, dayOfYear));
        Run(() => VeyrandFamousCharacterEngine.Instance.OnDayPassed(World, day, dayOfYear));
        Run(() => VeyrandTavernEngine.Instance.OnDayPassed(World, day, dayOfYear));
        Run(() => VeyrandLoveEngine.Instance.OnDayPassed(World, day, playerNpc));
        Run(() => VeyrandCareerEngine.Instance.OnDayPassed(day, dayOfYear, playerNpc));
        Run(() => VeyrandOrdersEngine.Instance.OnDayPassed(World, playerNpc, day, dayOfYear));
        Run(() => VeyrandForgeEngine.Instance.OnDayPassed(day, dayOfYear));
        Run(() => VeyrandPrisonEngine.Instance.OnDayPassed(dayOfYear));
        Run(() => VeyrandMythosEngine.Instance.OnDayPassed(playerNpc, day, dayOfYear));
        Run(() => ChallengesEngine.GetInstance().OnDayPassed(World, day, dayOfYear));
    }

    private void Run(Action step, [CallerArgumentExpression(nameof(step))] string name = "")
    {
        var start = StepTimes == null ? 0 : Stopwatch.GetTimestamp();
        try
        {
            step();
        }
        catch (Exception exception)
        {
            hasDayFailed = true;
            Logger.LogError("A part of the day has failed: " + name);
            Logger.LogException(exception);
        }

        if (StepTimes != null)
        {
            StepTimes[name] = StepTimes.GetValueOrDefault(name) + Stopwatch.GetElapsedTime(start);
        }
    }

    /// <summary>Gathers first and acts then, since an act may add characters.</summary>
    private void ForEachNpc(Func<VeyrandNpc, bool> filter, Action<VeyrandNpc> act, [CallerArgumentExpression(nameof(act))] string name = "")
    {
        foreach (var npc in VeyrandCharacterEngine.Instance.GetNpcs().Where(filter).ToList())
        {
            Run(() => act(npc), name);
        }
    }

    /// <summary>An open screen that cannot show the new day is no reason to stop the world.</summary>
    private static void RefreshScreen()
    {
        try
        {
            GamePlatform.Ui.OnGameloopUpdate();
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
    }

    private void ReportFailedDay()
    {
        isPausedByPlayer = true;
        var texts = TranslationService.Instance;
        GamePlatform.Ui.ShowMessage(texts.GetString("game_day_error_title"), texts.GetString("game_day_error"));
    }

    private void CloseDay(int day, int dayOfYear)
    {
        var playerNpc = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        if (dayOfYear == 3)
        {
            ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.PLAY_X_YEARS, 1, true, null);
        }
        else if (!isInAutoRunnerMode && dayOfYear % AUTOSAVE_PERIOD == 0)
        {
            if (GetSaveSettings().IsSavingItself)
            {
                SaveGame(true);
            }

            PostSeasonalScoreIfRelevant(playerNpc);
        }

        UnlockAchievementsAfterDayPassed(playerNpc, dayOfYear);
        if (day == REVIEW_DAY && DataContainer.Instance.GetListGameSaves()?.Count == 1)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ReviewGame, [], 0);
        }

        if (day == YEAR_END_DAY)
        {
            DataContainer.Instance.AnalyticsSender?.SendEvent("EVENT_YEAR_END");
        }
    }
}
