using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Online;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Tests.Screens;

/// <summary>Whatever looks as if it could be clicked does something, or says why it doesn't.</summary>
public sealed class AnsweredClickTests
{
    private const string Address = "https://example.org/rules";

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    /// <summary>What the player does, and the key of what he is told.</summary>
    private static readonly (string Key, Action<GameDriver> Act)[] Refusals =
    [
        ("color_code_error", game =>
        {
            game.OpenScreen(KingdomBlazonEditorScreen.GetScreenLink());
            game.ClickThrough("BackgroundColorPreview");
            game.Find<TextField>("HexCodeField").Text = "#GG8800";
            game.Click("Proceed");
        }),
        ("hunt_skills_no_points", game =>
        {
            game.OpenScreen(HuntSkillsScreen.GetScreenLink());
            game.Click("Reading mud");
        }),
        ("mythos_in_progress_locked", game =>
        {
            var mysteries = VeyrandMythosEngine.Instance;
            var sought = mysteries.MythosMetadatas.ListGreatOneMetadatas[0];
            mysteries.StartInvestigation(Player, sought);
            game.OpenScreen(MythosMainScreen.GetScreenLink());
            game.Click(sought.GetName());
        }),
        ("npc_forgotten", game => game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs("long dead"))),
        ("kingdom_gone", game => game.OpenScreen(KingdomDetailsScreen.GetScreenLink(), new KingdomDetailsArgs("long fallen"))),
        ("liveops_error_network", game =>
        {
            game.OpenScreen(AccountScreen.GetScreenLink());
            game.Get<AccountScreen>().OnMenuClick();
            game.ClickThrough(TranslationService.Instance.GetStringsArray("account_menu_options")[0]);
        }),
        ("link_error", _ => OpenWithoutBrowser()),
    ];

    /// <summary>What is there to be read only.</summary>
    private static readonly (string Name, Func<GameDriver, Button> Find)[] StillCards =
    [
        ("a task of the day under way", game =>
        {
            ChallengesEngine.GetInstance().GenerateDailyChallenges();
            game.OpenScreen(ChallengesScreen.GetScreenLink(), new ChallengesArgs(ChallengeModel.ChallengeType.PLOT_SUCCESS));
            return game.Get<ChallengeCell>().CellButton;
        }),
        ("the king who rules today", game =>
        {
            game.OpenScreen(KingsHistoryScreen.GetScreenLink());
            return game.Get<KingHistoryCell>().CellButton;
        }),
        ("a feat that nobody has won", game =>
        {
            game.OpenScreen(AchievementsScreen.GetScreenLink());
            return (Button)game.Get<AchievementCell>().Widget;
        }),
        ("the law in force", game =>
        {
            game.OpenScreen(LawsScreen.GetScreenLink());
            return Array.Find(game.Get<LawCell>().ToggleButtons, option => option.Look == "option-on");
        }),
    ];

    [Fact]
    public void A_click_in_vain_is_answered() => GameDriver.PlayWorld(game =>
    {
        foreach (var (key, act) in Refusals)
        {
            act(game);
            var words = TranslationService.Instance.GetString(key).Format(Address);
            game.WaitUntil(() => ReadToast(game) == words);
            game.WaitSeconds(0.4f);
            game.SavePicture("answered-" + key);
            game.WaitUntil(() => ReadToast(game) == null);
            game.Window.Stage.Root.GetComponentInChildren<ScreenManager>().GoBackToMapScreen();
            game.WaitSeconds(0.5f);
        }

        // A reason added later is told too, though not yet in its own words.
        game.OpenScreen(ActivitiesScreen.GetScreenLink());
        var screen = game.Get<ActivitiesScreen>();
        Assert.Null(screen.DescribeRefusal(ActivityRefusal.None, null));
        Assert.NotEmpty(screen.DescribeRefusal((ActivityRefusal)99, null));
    });

    [Fact]
    public void What_nobody_can_click_does_not_look_so() => GameDriver.PlayWorld(game =>
    {
        foreach (var (name, find) in StillCards)
        {
            var card = find(game);
            var surface = card.GetCurrentBackground();
            game.MoveTo(game.PlaceOf(card));
            game.SavePicture("still-" + name.Replace(' ', '-'));
            Assert.True(!card.Enabled && card.GetCurrentBackground() == surface, name);
        }
    });

    private static string ReadToast(GameDriver game) =>
        game.Window.Stage.Root.GetComponentInChildren<Toast>() is { } toast ? RichText.ToPlain(toast.Label.Text) : null;

    private static void OpenWithoutBrowser()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Windows always has a browser");
        var path = Environment.GetEnvironmentVariable("PATH");
        Environment.SetEnvironmentVariable("PATH", "");
        try
        {
            OsTaskHelper.OpenLink(Address);
        }
        finally
        {
            Environment.SetEnvironmentVariable("PATH", path);
        }
    }
}
