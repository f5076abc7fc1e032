/*
 * Runs the row of main screen buttons, their function keys, the map button and the marks for
 * unread chronicles and army news. OnCreated ties each button to the link at the same position in
 * Links, and clicks and keys both end in NavigateToScreen. Update reads keys on each call but
 * refreshes marks, the map button and the highlight only after RefreshRateSeconds have passed. The
 * highlight is worked out from the screens that are open, not from the last click, so it also
 * follows screens opened from elsewhere.
 */
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Intrigue;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>The rail at the window's left edge: the ways into the game's main screens, with marks where something is new.</summary>
public sealed class MainBottomBarUi : GameBar
{
    /// <summary>
    /// The position ties a link to its button and its key: the first is MainButtons[0] and F1, the
    /// seventh F7. Reordering one list means reordering the other, and there must be no more
    /// buttons than links.
    /// </summary>
    private static readonly string[] Links =
    [
        KingdomScreen.GetScreenLink(), ActivitiesScreen.GetScreenLink(), NpcFamilyScreen.GetScreenLink(), ArmyScreen.GetScreenLink(),
        ListPlotsScreen.GetScreenLink(), ChroniclesScreen.GetScreenLink(), InProgressScreen.GetScreenLink(), SearchScreen.GetScreenLink(),
    ];

    private string shownBlazon;
    /// <summary>
    /// Starts above the refresh rate so that the first Update refreshes at once.
    /// </summary>
    private float timeSinceLastUpdate = 1f;
    /// <summary>
    /// Differs from -1, which stands for no main screen, so the first UpdateHighlight sets the
    /// looks even when the map is showing.
    /// </summary>
    private int lastMainScreenIndex = -2;

    public float RefreshRateSeconds = 0.3f;
    public KingdomBlazonView KingdomBlazonView;
    public Button[] MainButtons;
    public Chip ChroniclesUnreadCountLabel;
    public Chip ArmyChip;
    public Button MapButton;
    public TutorialCursor KingdomTutorialCursor;

    /// <summary>Flies over the map to the player's own land.</summary>
    [SetByCode]
    public Action HomeRequested;

    /// <summary>Leads back to the map, and on it to the player's own land.</summary>
    public void OnMapClick()
    {
        if (IsOnMap)
        {
            HomeRequested?.Invoke();
            return;
        }

        ScreenManager.Leave(() =>
        {
            ScreenManager.CloseAll();
            UpdateHighlight();
        });
    }

    /// <summary>
    /// Province details count as the map, so a click on the map button there asks for the flight
    /// home and closes nothing.
    /// </summary>
    private bool IsOnMap => ScreenManager.CurrentScreen is null or ProvinceDetailsScreen;

    protected override void OnCreated()
    {
        // Whoever is choosing an advisor is on the right way.
        KingdomTutorialCursor.Condition = () => ScreenManager.CurrentScreen is not NpcPickerScreen;
        for (var i = 0; i < MainButtons.Length; i++)
        {
            // A local of the loop body, so each click handler keeps its own link; capturing i
            // would leave them all with its final value.
            var link = Links[i];
            MainButtons[i].LeadsTo = link;
            // Appends to the text already there, so running this twice would show the key twice.
            MainButtons[i].Tooltip += $" (F{i + 1})";
            MainButtons[i].Clicked += () => NavigateToScreen(link);
        }

        var chronicles = MainButtons[Array.IndexOf(Links, ChroniclesScreen.GetScreenLink())];
        chronicles.TooltipMaker = () => ChroniclerEngine.GetInstance().GetCountUnreadChronicles(Player?.CurrentKingdomId) is > 0 and var unread
            ? $"{chronicles.Tooltip}<br><size=85%>{GetString("toolbar_chronicles_unread", unread)}</size>"
            : chronicles.Tooltip;
    }

    protected override void Update(float seconds)
    {
        // Stands ahead of the time check because a key press looked for only at each refresh could
        // be missed.
        if (Player != null)
        {
            ReadKeys();
        }

        timeSinceLastUpdate += seconds;
        // With calls 0.125 seconds apart and a rate of 0.3, the third call reaches 0.375 and
        // refreshes. The count then restarts from zero, without the surplus.
        if (timeSinceLastUpdate <= RefreshRateSeconds)
        {
            return;
        }

        timeSinceLastUpdate = 0f;
        if (Player is { } player)
        {
            ShowNews(player, GetKingdom(player));
        }

        MapButton.Visible = DataContainer.Instance.GetGameSettingsSync().IsMapButtonEnabled;
        MapButton.Tooltip = GetString(IsOnMap ? "toolbar_home" : "toolbar_map");
        UpdateHighlight();
    }

    /// <summary>Opens a main screen in place of whatever is open; a click on the one that is on top closes it.</summary>
    private void NavigateToScreen(string link) => ScreenManager.Leave(() =>
    {
        // Must be read before going back to the map, which would make the answer false and reopen
        // the screen that the click was meant to close.
        var isOpen = IsOnTop(link);
        ScreenManager.GoBackToMapScreen();
        if (!isOpen)
        {
            ScreenManager.LoadScreen(link, true, link == NpcFamilyScreen.GetScreenLink() ? new NpcDetailsArgs(Player.Id) : null);
        }

        UpdateHighlight();
    });

    private void ReadKeys()
    {
        var keys = VeyrandWindow.Current.Keys;
        for (var i = 0; i < MainButtons.Length; i++)
        {
            if (MainButtons[i].Enabled && !keys.IsDialogOpen && keys.WasPressed(Keys.F1 + i))
            {
                MainButtons[i].Click();
            }
        }
    }

    private void ShowNews(VeyrandNpc player, VeyrandKingdom kingdom)
    {
        // Concerns drops the two county building types first, even when the entry is about the
        // player.
        var unread = ChroniclerEngine.GetInstance().GetChroniclesForPlayer(player.CurrentKingdomId).Count(entry => !entry.IsRead && Concerns(entry, player));
        ChroniclesUnreadCountLabel.Visible = unread > 0;
        ChroniclesUnreadCountLabel.Text = unread > 99 ? "99+" : unread.ToString(System.Globalization.CultureInfo.CurrentCulture);
        ArmyChip.Visible = player.GetPlayerArmy()?.HasArmyNotification == true;
        // Joins what the arms are drawn from, so SetKingdom runs only after a change. The slash
        // keeps indices 1 and 12 apart from 11 and 2. Without a kingdom the last arms stay.
        var blazon = kingdom == null
            ? null
            : $"{kingdom.Color}{kingdom.ForegroundColor}{kingdom.ForegroundBorderColor}{kingdom.BlazonIndex}/{kingdom.BlazonForegroundIndex}";
        if (blazon != null && blazon != shownBlazon)
        {
            shownBlazon = blazon;
            KingdomBlazonView.SetKingdom(kingdom);
        }
    }

    /// <summary>Foreign news and masons would keep the mark at its highest number for good.</summary>
    private static bool Concerns(Chronicle entry, VeyrandNpc player) =>
        entry.Type is not (Chronicle.ChronicleType.CountyBuilding or Chronicle.ChronicleType.CountyBuildingFinished)
        && (entry.NpcId == player.Id || entry.EnablesPunishment || (entry.KingdomId != null && entry.IsEligibleForSummary(player)));

    private void UpdateHighlight()
    {
        var index = GetCurrentMainScreenIndex();
        if (index == lastMainScreenIndex)
        {
            return;
        }

        lastMainScreenIndex = index;
        for (var i = 0; i < MainButtons.Length; i++)
        {
            MainButtons[i].Look = i == index ? "rail-on" : "rail";
        }
    }

    /// <summary>Which button's screen is open, also under screens that were opened from it; the uppermost of several; -1 for none.</summary>
    private int GetCurrentMainScreenIndex()
    {
        if (ScreenManager.CurrentScreen == null)
        {
            return -1;
        }

        // Goes from the last widget to the first, so that of several main screens the uppermost
        // decides.
        foreach (var widget in ScreenManager.ScreensContainer.Widgets.Reverse())
        {
            var index = Array.FindIndex(Links, link => IsScreenOf(link, widget.GetComponent<AbstractScreen>()));
            if (index >= 0)
            {
                return index;
            }
        }

        return -1;
    }
}
