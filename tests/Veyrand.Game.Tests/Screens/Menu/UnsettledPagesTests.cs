using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Support;
using Xunit;
using static Veyrand.Game.Tests.Screens.Menu.MenuSteps;

namespace Veyrand.Game.Tests.Screens.Menu;

/// <summary>What an open page still has to pay or to take reaches the saved game, whatever way the game is left.</summary>
public sealed class UnsettledPagesTests
{
    private const int Wager = 777;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    private static VeyrandTournamentEngine Lists => VeyrandTournamentEngine.Instance;

    [Fact]
    public void A_tournaments_purse_and_wager_are_paid_by_every_way_out() => GameDriver.PlayWorld(game =>
    {
        Player.Gold = 3000;

        // The window is closed in the middle of the fights.
        var gold = RideToTheLists(game, isOver: false);
        game.CloseWindow();
        game.Look("leaving-the-lists");
        Assert.NotNull(game.TryFind(Text("tournaments_leave_fight")));
        game.Click("ConfirmButton");
        game.WaitUntil(() => !game.IsOpen);
        game.RestartAndContinue();
        Assert.True(Player.Gold >= gold + Wager);
        Assert.Null(Lists.tournamentsSave.CurrentCompetition);

        // An iron game asks nothing when nothing would be lost.
        VeyrandGameEngine.Instance.GetSaveSettings().IsIronManMode = true;
        gold = RideToTheLists(game, isOver: true);
        game.CloseWindow();
        game.WaitUntil(() => !game.IsOpen);
        game.RestartAndContinue();
        Assert.True(Player.Gold >= gold + Wager);

        // The player logs out, and the system ends the program.
        gold = RideToTheLists(game, isOver: false);
        game.Window.ExitUnasked();
        game.WaitUntil(() => !game.IsOpen);
        game.RestartAndContinue();
        Assert.True(Player.Gold >= gold + Wager);

        // Saved in the middle, and the light went out.
        VeyrandGameEngine.Instance.GetSaveSettings().IsIronManMode = false;
        gold = RideToTheLists(game, isOver: false);
        VeyrandGameEngine.Instance.SaveGame();
        game.RestartInMenu();
        game.Click("ContinueButton");
        game.WaitForWorld();
        game.Look("fought-out-after-loading");
        Assert.True(Player.Gold >= gold + Wager);
        Assert.Null(Lists.CurrentCompetition);
        game.CloseDialogs();

        // Whoever leaves on the eve has not ridden, and the competition doesn't stay.
        Lists.StartCompetition(Lists.TournamentsMetadatas.ListCompetitionMetadatas[0]);
        game.OpenScreen(TournamentPreActivityScreen.GetScreenLink());
        game.Press(Keys.Escape);
        game.Confirm();
        Assert.Null(Lists.tournamentsSave.CurrentCompetition);
    });

    [Fact]
    public void The_dice_pay_and_half_a_sword_is_lost_with_a_warning() => GameDriver.PlayWorld(game =>
    {
        VeyrandGameEngine.Instance.GetSaveSettings().IsIronManMode = true;
        Player.Gold = 1000;
        game.OpenScreen(GluckshausScreen.GetScreenLink());
        game.CloseWindow();
        game.Look("leaving-the-dice");
        Assert.NotNull(game.TryFind(Text("tavern_game_early_exit")));
        game.Press(Keys.Escape);
        game.WaitSeconds(0.4f);
        var table = game.Get<GluckshausScreen>().Table;
        (table.Player.Gold, table.Opponent.Gold) = (45, GluckshausTable.WinnerThreshold);
        ChooseToLeave(game);
        game.WaitForMenu();
        game.Click("ContinueButton");
        game.EnterWorld();
        Assert.True(Player.Gold >= 1000 - GluckshausTable.DefaultGold + 45);

        VeyrandGameEngine.Instance.GetSaveSettings().IsIronManMode = false;
        VeyrandForgeEngine.Instance.UnlockForge(Player);
        game.OpenScreen(GuildForgeScreen.GetScreenLink());
        var forge = game.Get<GuildForgeScreen>();
        forge.TabSelectorsView.SelectedTabIndex = (int)GuildForgeScreen.ForgePages.Crafting;
        foreach (var type in Enum.GetValues<VeyrandForgeResourceMetadata.ForgeResourceType>())
        {
            VeyrandForgeEngine.Instance.ChangeResourceByType(type, 50);
        }

        for (var part = 0; part < forge.ListCraftComponentCells.Length; part++)
        {
            forge.ListCraftComponentCells[part].SetComponent(
                VeyrandForgeEngine.Instance.GetListComponentsForType((VeyrandForgeComponentMetadata.ForgeComponentType)part, true)[0]);
        }

        forge.OnCraftValidateClick();
        ChooseToLeave(game);
        game.Look("leaving-the-forge");
        Assert.NotNull(game.TryFind(Text("guild_forge_leave_hint")));
        game.Press(Keys.Escape);
        game.WaitSeconds(0.4f);
        game.Press(Keys.Escape);
        game.WaitSeconds(0.4f);
        for (var blow = 0; blow < 3; blow++)
        {
            forge.OnCraftValidateClick();
        }

        // Saved and played on: the sword is sold, and can't be sold again.
        var forged = VeyrandForgeEngine.Instance.GetForgeData().StatsForgedItems;
        game.Get<MainToolbarUi>().OnMainMenuClick();
        game.WaitSeconds(0.4f);
        game.Click("SaveButton");
        game.WaitSeconds(0.6f);
        Assert.Equal(forged + 1, VeyrandForgeEngine.Instance.GetForgeData().StatsForgedItems);
        Assert.False(forge.IsUnsettled);
    });

    /// <summary>A question goes with its screen, and so does all that would have followed the answer.</summary>
    [Fact]
    public void A_game_can_be_left_under_any_question() => GameDriver.PlayWorld(game =>
    {
        var questions = new (string Screen, Action Ask)[]
        {
            (KingdomBlazonEditorScreen.GetScreenLink(), () => game.Get<KingdomBlazonEditorScreen>().OnSelectColorClick()),
            (KingdomBlazonEditorScreen.GetScreenLink(), () => game.Get<KingdomBlazonEditorScreen>().OnCustomizeLogoClick()),
            (ActivitiesScreen.GetScreenLink(), () =>
            {
                game.MoveTo(new Point(300, 600));
                game.Wheel(-40);
                game.Click(Text("activities_lady_title"));
            }
            ),
        };
        foreach (var (screen, ask) in questions)
        {
            Player.Gold = 5000;
            game.OpenScreen(screen);
            ask();
            game.WaitSeconds(0.5f);
            Assert.True(game.Window.Keys.IsDialogOpen);
            game.StartWorld("the-boy-king");
        }

        // The crown is lost while the page about the king's army stands open.
        game.OpenScreen(ArmyPerksScreen.GetScreenLink());
        Player.RemoveJob(Player.GetHighestJob());
        game.Get<ArmyPerksScreen>().UpdateTabIndex(1);
        game.WaitSeconds(0.5f);
        Assert.Null(game.TryFind("ArmyPerksScreen"));
    });

    private static void ChooseToLeave(GameDriver game)
    {
        game.Get<MainToolbarUi>().OnMainMenuClick();
        game.WaitSeconds(0.4f);
        game.Click(Text("pause_menu_quit"));
        game.WaitSeconds(0.4f);
    }

    /// <summary>With a wager on him who wins. Answers the purse before the prize.</summary>
    private static int RideToTheLists(GameDriver game, bool isOver)
    {
        if (Lists.GetPlayerKnight() == null)
        {
            Lists.PlayerHireKnight(Lists.GetListKnightsForCandidacy()[0], Player);
        }

        var competition = Lists.StartCompetition(Lists.TournamentsMetadatas.ListCompetitionMetadatas[0]);
        Lists.SimulateRestOfCompetition();
        competition.PlayerPlacesBet(Lists.GetKnightById(competition.ChampionId), Wager);
        if (!isOver)
        {
            // The last fight is to be fought again, by the same two.
            competition.ChampionId = null;
        }

        game.OpenScreen(TournamentCompetitionScreen.GetScreenLink());
        if (isOver)
        {
            game.Get<TournamentCompetitionScreen>().OnNextStepClick();
        }

        return Player.Gold;
    }
}
