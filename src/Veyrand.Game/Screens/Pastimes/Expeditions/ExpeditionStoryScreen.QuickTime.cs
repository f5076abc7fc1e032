using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <content>Moments at sea when quick hands decide.</content>
public sealed partial class ExpeditionStoryScreen
{
    private const int MsPerSecond = 1000;

    private float currentQteCountdown;

    public float QteCountdownDurationInS = 3f;
    public float QteMediumDifficultyShaker = 0.1f;
    public float QteHardDfficultyShaker = 0.2f;

    /// <summary>Seconds for a hard, a fair and an easy test.</summary>
    public float[] DifficultyQteDurations = [1.8f, 2.4f, 3.2f];

    public WrapPanel QteButtonsContainer;
    public Panel QteCountdownContainer;
    public RichLabel QteCountdownLabel;

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        if (currentQteCountdown > 0f)
        {
            currentQteCountdown -= seconds;
            QteCountdownLabel.Text = $"{Math.Max(1, (int)MathF.Ceiling(currentQteCountdown))}";
        }
    }

    private void DisplayStartQteButton()
    {
        var choice = expeditionStory.ListChoices[0];
        AddActionButton(
            choice.GetLabelWithAttribute(selectedExpedition.CaptainNpc),
            GetString("expeditions_qte_hint", GetHint(choice)),
            () => Run(() => OnStartQteClick(choice)));
    }

    private async Task OnStartQteClick(ExpeditionChoice choice)
    {
        isAnswered = true;
        ClearActions();
        QteButtonsContainer.DestroyAllChildren();
        QteButtonsContainer.Visible = true;
        var index = Math.Clamp(selectedExpedition.GetBonusForTest(choice.TestType), 0, 2);
        var spread = index switch
        {
            0 => QteHardDfficultyShaker,
            1 => QteMediumDifficultyShaker,
            _ => 0f,
        };
        Logger.Log("QTE Difficulty index " + index);
        var timers = new List<GameQteTimer>();
        for (var i = 0; i < expeditionStory.QtesCount; i++)
        {
            var timer = InstantiateTemplate<GameQteTimer>(null, QteButtonsContainer);
            timer.TimerDuration = DifficultyQteDurations[index] * RandomExtension.NextFloat(1f - spread, 1f + spread);
            timers.Add(timer);
        }

        QteCountdownContainer.Visible = true;
        currentQteCountdown = QteCountdownDurationInS;
        await DelayAsync((int)(QteCountdownDurationInS * MsPerSecond));
        QteCountdownContainer.Visible = false;

        var isSuccess = true;
        foreach (var timer in timers)
        {
            isSuccess = await timer.StartTimer();
            if (IsDestroyed)
            {
                return;
            }

            if (!isSuccess)
            {
                break;
            }
        }

        Logger.Log("Test success: " + isSuccess);
        var morale = selectedExpedition.CurrentMorale;
        Engine.ApplyStoryTestResult(selectedExpedition, choice, isSuccess);
        await DelayAsync(MsPerSecond / 2);
        QteButtonsContainer.Visible = false;
        DisplayChoiceResult(choice, isSuccess, morale);
        SendEvent(isSuccess ? "EVENT_EXPEDITION_QTE_SUCCESS" : "EVENT_EXPEDITION_QTE_FAIL");
    }
}
