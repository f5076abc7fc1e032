/*
 * Keeps the top bar in step with the player and the clock, and turns clicks and keys into changes
 * of speed. Init must run first: it takes the player and wires the tooltips and speed buttons, and
 * until then Update does nothing. After that each Update reads the keys, then shows the pace, then
 * refreshes the player's figures when one has changed or half a second has passed. The shown
 * fields remember what is on display, so labels and pictures are not rebuilt without need. Speeds
 * go by two numbers, the position in SpeedsByPace and the value of the enum, and these must not be
 * mixed up.
 */
using System.Globalization;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>The top bar: who you are, what you own, what day it is and how fast time passes.</summary>
public sealed class MainToolbarUi : GameBar
{
    private const string Good = "#9BCB7E";
    private const string Bad = "#F08A7A";
    private const int SmartSpeedLockMs = 1000;

    /// <summary>Income changes with titles and laws, not only with days.</summary>
    private const float IncomeRefreshSeconds = 0.5f;

    /// <summary>
    /// The position is the pace, shared with SpeedKeys, the speed buttons, the pips and the number
    /// keys, so all of them must keep this order.
    /// </summary>
    private static readonly VeyrandGameEngine.GameSpeed[] SpeedsByPace =
    [
        VeyrandGameEngine.GameSpeed.Slow,
        VeyrandGameEngine.GameSpeed.Regular,
        VeyrandGameEngine.GameSpeed.Fast,
        VeyrandGameEngine.GameSpeed.Corvane,
    ];

    private static readonly string[] SpeedKeys = ["game_speed_slow", "game_speed_regular", "game_speed_fast", "game_speed_corvane"];

    private VeyrandNpc playerNpc;
    private (string Face, int Age, bool IsCrowned)? currentAvatar;
    /// <summary>
    /// Starts at the limit, so the first Update that finds a player and a world fills the labels at
    /// once.
    /// </summary>
    private float sinceIncome = IncomeRefreshSeconds;
    private int shownDay = -1;
    private float glowTime;
    private int shownGold = int.MinValue;
    private int shownSacred = int.MinValue;
    /// <summary>
    /// No speed has position -1 in the lists, so the first real pace differs and is drawn.
    /// </summary>
    private (int Speed, bool IsPaused, bool IsSmart) shownPace = (-1, false, false);

    [SetByCode]
    public PauseMenu PauseMenu;

    [SetByCode]
    public MapLayersPanel MapLayersPanel;

    public AvatarView PlayerAvatarView;
    public RichLabel PlayerNameLabel;
    public RichLabel PlayerTitleLabel;
    public Button GoldButton;
    public RichLabel GoldLabel;
    public RichLabel WeeklyIncomeLabel;
    public Button SacredCurContainer;
    public RichLabel SacredCurLabel;
    public RichLabel DayLabel;
    public RichLabel GameSpeedLabel;
    public Button GamePausedToast;
    public TutorialCursor PauseCursor;
    public Button MapLayersButton;
    public Button PauseButton;
    public CanvasGroup PausedGlow;
    public Button[] SpeedButtons;
    public Picture[] SpeedPips;
    public Button SmartSpeedButton;
    public CanvasGroup SmartSpeedIcon;

    /// <summary>
    /// Without an open screen the comparison is between null and true, which gives false.
    /// </summary>
    private bool IsHeldByPage => ScreenManager.CurrentScreen?.ShouldPauseGameWhenEntering() == true;

    /// <summary>Begins to show the game, once there is one.</summary>
    public void Init()
    {
        playerNpc = Player;
        GoldButton.TooltipMaker = () => $"<b>{GetString("economy_income_title")}</b><br>{IncomeReport.Write(playerNpc, Driver.World, Good, Bad)}";
        PauseButton.TooltipMaker = () => GetString(Driver.IsGamePaused ? "toolbar_play" : "toolbar_pause");
        // Outside the lessons about war this is true. Within them the game must be paused and the
        // player either waiting for a claim or short of a price.
        PauseCursor.Condition = () => !Lessons.IsAboutWar || (Driver.IsGamePaused && (Lessons.IsWaitingForClaim || Lessons.UnaffordablePrice > 0));
        for (var i = 0; i < SpeedButtons.Length; i++)
        {
            // Copies the loop variable, since the handlers run after the loop has ended and would
            // otherwise all see its final value, past the last speed.
            var pace = i;
            SpeedButtons[i].Tooltip = GetString(SpeedKeys[i]);
            SpeedButtons[i].Clicked += () => OnChangeSpeedClick((int)SpeedsByPace[pace]);
            SpeedButtons[i].AddComponent<LongClickButton>().OnLongClick += OnGameSpeedLongClick;
        }
    }

    public void OnPauseClick()
    {
        // Refuses only to resume: a game that is still running can be paused under such a screen.
        if (Driver.IsGamePaused && IsHeldByPage)
        {
            ToastWithTranslation("toolbar_held_by_page");
            return;
        }

        Driver.OnPauseClick();
    }

    public void OnMainMenuClick() => PauseMenu.Show();

    public void OnMapLayersClick() => MapLayersPanel.Toggle();

    public void OnAvatarClick() => Open(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(playerNpc.Id));

    public void OnIncomeClick()
    {
        if (playerNpc != null && !Driver.IsScenarioFinished())
        {
            _ = Ask(GetString("economy_income_title"), IncomeReport.Write(playerNpc, Driver.World, "good", "bad"), true);
        }
    }

    /// <summary>Sets one of the game's speeds by its number.</summary>
    public void OnChangeSpeedClick(int index)
    {
        // The index is the enum's number, not the position in SpeedsByPace. Choosing a speed by
        // hand ends smart speed, and the settings are saved only when the number differs from the
        // stored one.
        Driver.IsUsingSmartSpeed = false;
        Driver.ChangeGameSpeed((VeyrandGameEngine.GameSpeed)index);
        var settings = DataContainer.Instance.GetGameSettingsSync();
        if (settings.GameSpeed != index)
        {
            settings.GameSpeed = index;
            DataContainer.Instance.SaveGameSettingsSync(settings);
        }
    }

    /// <summary>Fast until something happens.</summary>
    public void OnSmartSpeedClick() => Run(async () =>
    {
        // Disabled for a second, which also holds off the long click, as that checks Enabled
        // first. The chosen speed is not written to the settings, so the last one picked by hand
        // stays stored.
        SmartSpeedButton.Enabled = false;
        Driver.IsUsingSmartSpeed = true;
        Driver.ChangeGameSpeed(VeyrandGameEngine.GameSpeed.Fast);
        await DelayAsync(SmartSpeedLockMs);
        SmartSpeedButton.Enabled = true;
    });

    private void OnGameSpeedLongClick()
    {
        if (SmartSpeedButton.Enabled)
        {
            OnSmartSpeedClick();
        }
    }

    protected override void Update(float seconds)
    {
        if (playerNpc == null || Driver.World == null)
        {
            return;
        }

        // Picks up a change of player, such as an heir, and keeps the last one while there is
        // none.
        playerNpc = Player ?? playerNpc;
        glowTime = Driver.IsGamePaused ? glowTime + seconds : 0f;
        // Swings between 0 and 1: nothing at the moment of pausing, full after about 0.98 seconds,
        // gone again after about 1.96. While the game runs the time is held at 0, and so the glow
        // is invisible.
        PausedGlow.Opacity = 0.5f - (0.5f * MathF.Cos(glowTime * 3.2f));
        // Comes before ShowPace, so that a speed chosen by key can be shown in the same call.
        ReadKeys();
        ShowPace();
        sinceIncome += seconds;
        // A change of gold, sacred points or day shows at once. Income has no such check, and
        // waits for the timer, which any of these refreshes restarts.
        if (shownGold != playerNpc.Gold || shownSacred != playerNpc.SacredPoints || shownDay != Driver.CurrentDayIndex || sinceIncome >= IncomeRefreshSeconds)
        {
            sinceIncome = 0f;
            ShowPlayer();
        }
    }

    private void ShowPlayer()
    {
        shownGold = playerNpc.Gold;
        shownSacred = playerNpc.SacredPoints;
        GoldLabel.Text = shownGold.ToString("N0", CultureInfo.CurrentCulture);
        WeeklyIncomeLabel.Text = IncomeReport.Sign(IncomeReport.GetWeeklyTotal(playerNpc, GetKingdom(playerNpc)), Good, Bad);
        SacredCurLabel.Text = shownSacred.ToString("N0", CultureInfo.CurrentCulture);
        SacredCurContainer.Visible = DataContainer.Instance.GetGameSettingsSync().IsSacredCurDisplayed;
        MapLayersButton.Visible = !SaveSettings.IsTutorialInProgress;
        if (shownDay != Driver.CurrentDayIndex)
        {
            shownDay = Driver.CurrentDayIndex;
            DayLabel.Text = Driver.World.GetDateForDay(shownDay);
        }

        PlayerNameLabel.Text = RichText.Escape(playerNpc.GetCompleteName());
        PlayerTitleLabel.Text = playerNpc.GetHighestJob()?.GetLabel(playerNpc, Driver.World, false) ?? "";
        // Face, age and crown are compared as one value, so the portrait is set again only when
        // one of them changes.
        var avatar = (playerNpc.Avatar, playerNpc.Age, AvatarView.IsCrowned(playerNpc));
        if (currentAvatar != avatar)
        {
            currentAvatar = avatar;
            PlayerAvatarView.SetNpc(playerNpc);
        }
    }

    private void ShowPace()
    {
        var pace = (Array.IndexOf(SpeedsByPace, Driver.CurrentGameSpeed), Driver.IsGamePaused, Driver.IsUsingSmartSpeed);
        if (pace == shownPace)
        {
            return;
        }

        shownPace = pace;
        PauseButton.Sprite = shownPace.IsPaused ? "play" : "pause";
        GamePausedToast.Visible = shownPace.IsPaused;
        // Smart speed replaces the name of the speed, while the pips go on showing the speed
        // beneath it.
        GameSpeedLabel.Text = GetString(shownPace.IsSmart ? "game_speed_smart" : SpeedKeys[shownPace.Speed]);
        SmartSpeedIcon.Visible = shownPace.IsSmart;
        for (var i = 0; i < SpeedPips.Length; i++)
        {
            // Fills up to and including the pace: Fast is at position 2, so the first three pips
            // turn gold.
            SpeedPips[i].Tint = i <= shownPace.Speed ? "gold" : "pip-off";
        }
    }

    // Under a screen for which the game must stand still, or a question, the keys belong to that.
    private void ReadKeys()
    {
        var keys = VeyrandWindow.Current.Keys;
        if (keys.IsDialogOpen || IsHeldByPage)
        {
            return;
        }

        if (keys.WasPressed(Keys.Space))
        {
            OnPauseClick();
        }

        for (var i = 0; i < SpeedsByPace.Length; i++)
        {
            // The row above the letters and the number pad both work, and 1 to 4 follow the order
            // of SpeedsByPace, so 3 chooses Fast.
            if (keys.WasPressed(Keys.D1 + i) || keys.WasPressed(Keys.NumPad1 + i))
            {
                OnChangeSpeedClick((int)SpeedsByPace[i]);
            }
        }
    }
}
