/*
 * Tests expeditions, artefacts and achievements in fully started games. SendOff puts a captain and
 * a ship to sea, RunFortnights lets time pass for the expedition engine alone, and
 * FinishExpedition brings the reward home and frees the captain. Several tests save, leave and
 * load, after which objects must be looked up again by id because the old references belong to the
 * game that was left. Each test owns its game and disposes of it on leaving.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Pastimes;

public sealed class JourneysTests
{
    private static VeyrandExpeditionEngine Engine => VeyrandExpeditionEngine.Instance;

    [Fact]
    public void An_expedition_tells_its_stories_comes_home_and_frees_captain_and_ship()
    {
        using var game = TestGame.Start();
        var (expedition, captain, ship) = SendOff(game, 100);
        var told = new List<string>();
        while (!expedition.IsFinished)
        {
            RunFortnights(game, 1);
            // Both are required: a choice must be waiting and its story must be found.
            if (expedition.HasChoiceToMake && Engine.GetCurrentStory(expedition) is { } story)
            {
                told.Add(story.Id);
                // Success is passed in, so no roll of the die affects this test.
                Engine.ApplyStoryTestResult(expedition, story.ListChoices[0], true);
            }
        }

        // Read after the stories, so that only the reward lies between this figure and the final
        // one.
        var gold = game.Player.Gold;
        Assert.True(Engine.FinishExpedition(expedition, game.Player));

        // Distinct makes a repeated story fail the test, since it would leave the count too low.
        Assert.Equal(expedition.GetStoriesCountForDifficulty(Engine.ExpeditionsMetadatas, expedition.Difficulty), told.Distinct().Count());
        Assert.Equal(gold + Engine.GetExpeditionReward(expedition), game.Player.Gold);
        Assert.Contains(captain, Engine.GetListAvailableCaptains());
        Assert.Contains(ship, Engine.GetListOwnedAvailableShipsAvailable());
        // A voyage brought home raises the captain to level 2; in the test of the lost expedition
        // he stays at 1.
        Assert.Equal((2, 1), (captain.Level, captain.ExpeditionsCount));
        Assert.Equal("", game.Failures);
    }

    /// <summary>Of the six faces of the die, those that pass a test of 4 without help from the captain.</summary>
    [Theory]
    [InlineData(SaveSettings.SaveDifficulty.Regular, Expedition.ExpeditionDifficulty.Regular, 3, 0)]
    [InlineData(SaveSettings.SaveDifficulty.Regular, Expedition.ExpeditionDifficulty.Easy, 4, 0)]
    [InlineData(SaveSettings.SaveDifficulty.Regular, Expedition.ExpeditionDifficulty.Hard, 2, 1)]
    [InlineData(SaveSettings.SaveDifficulty.Easy, Expedition.ExpeditionDifficulty.Regular, 4, 0)]
    [InlineData(SaveSettings.SaveDifficulty.VeryHard, Expedition.ExpeditionDifficulty.Regular, 2, 0)]
    [InlineData(SaveSettings.SaveDifficulty.Insane, Expedition.ExpeditionDifficulty.Regular, 1, 0)]
    public void A_hard_voyage_fails_more_often_and_teaches_more(
        SaveSettings.SaveDifficulty game, Expedition.ExpeditionDifficulty voyage, int faces, int skillPoints)
    {
        using var running = TestGame.Start();
        running.Driver.GetSaveSettings().Difficulty = game;
        var (expedition, _, _) = SendOff(running, 100);
        // Set after departure, because SendOff takes whichever expedition is offered first.
        expedition.Difficulty = voyage;
        var story = new ExpeditionStory();
        var choice = new ExpeditionChoice { TestDifficulty = 4, TestType = VeyrandTriggerEvent.ChoiceTestType.Random };

        // With 6000 rolls each passing face is worth about 1000 successes, so three faces give
        // about 3000. The standard deviation is at most 39, so a margin of 150 is nearly four of
        // them, yet far too small to confuse neighbouring rows.
        var successes = Enumerable.Range(0, 6000).Count(_ => Engine.PlayStoryChoice(expedition, story, choice));
        Assert.InRange(successes, (faces * 1000) - 150, (faces * 1000) + 150);

        // No story is answered here, so the voyage must reach its end even with its choices left
        // open.
        while (!expedition.IsFinished)
        {
            RunFortnights(running, 1);
        }

        Assert.True(Engine.FinishExpedition(expedition, running.Player));
        Assert.Equal(skillPoints, Engine.GetAvailableSkillPoints());
    }

    [Fact]
    public void A_crew_sails_in_better_spirits_the_more_is_spent_on_it()
    {
        using var game = TestGame.Start();
        Expedition.BudgetLevel[] budgets = [Expedition.BudgetLevel.Low, Expedition.BudgetLevel.Medium, Expedition.BudgetLevel.High];
        var (easy, hard) = (GetMorale(Expedition.ExpeditionDifficulty.Easy), GetMorale(Expedition.ExpeditionDifficulty.Hard));

        // Holds only if the values strictly rise with the budget: an equal pair would be shortened
        // by Distinct, and a fall would be reordered.
        Assert.Equal(easy.Distinct().Order(), easy);
        Assert.Equal(easy.Select(morale => morale - 15), hard);

        // No captain is given, so only difficulty and budget decide the result.
        List<int> GetMorale(Expedition.ExpeditionDifficulty difficulty) =>
            [.. budgets.Select(budget => Engine.GetMoraleForExpedition(new VeyrandExpedition { Difficulty = difficulty }, budget, null))];
    }

    [Fact]
    public void A_lost_expedition_that_nobody_looks_at_leaves_no_captain_at_sea()
    {
        using var game = TestGame.Start(changeCatalogues: driver => driver.ExpeditionsData.GetExpeditionSkillById("EXSKSW1").BonusValue = 101);
        var harbour = new RemoteGameSave();
        Engine.ExportToGameSave(harbour);
        // The point is added to the exported data, so UnlockSkill can spend it only if the engine
        // shares that object with the export.
        harbour.ExpeditionPlayerData.ChangeSkillPoints(1);
        Engine.UnlockSkill(game.Player, Engine.GetSkillById("EXSKSW1"));
        var (expedition, captain, ship) = SendOff(game, 100);
        // Takes back the 100 that SendOff added, so that the voyage is lost the next time days
        // pass.
        expedition.AddMorale(-100);

        // Nobody calls FinishExpedition: passing the days must by itself remove the voyage, free
        // the captain and give up the ship.
        Engine.OnDayPassed(15, 15);

        Assert.DoesNotContain(expedition, Engine.GetListExpeditions());
        Assert.Contains(captain, Engine.GetListAvailableCaptains());
        Assert.Null(captain.CurrentShip);
        Assert.False(Engine.IsShipOwned(ship));
        Assert.Equal(1, captain.Level);
    }

    [Fact]
    public void A_captain_who_died_at_sea_comes_home_to_be_buried_and_not_to_be_hired()
    {
        using var game = TestGame.Start();
        var (expedition, captain, _) = SendOff(game, 100);
        // With the next step beyond the last story and no days left to wait, the voyage can be
        // finished at once.
        captain.IsDying = true;
        (expedition.NextStepIndex, expedition.DaysUntilNextStep) = (expedition.ListStoriesId.Count, 0);

        Assert.True(Engine.FinishExpedition(expedition, game.Player));

        Assert.DoesNotContain(captain, Engine.GetListAvailableCaptains());
        // One place stays empty, so the dead captain is neither offered again nor replaced
        // straight away.
        Assert.Equal(Engine.ExpeditionsMetadatas.AvailableArcheologists - 1, Engine.GetListAvailableCaptains().Count);
        Engine.OnDayPassed(331, 330);
        game.Driver.SaveGame();
        // The letter is looked for only after a reload, so it must have been saved along with the
        // captain it speaks of. Names are compared because the loaded captain is another object.
        game.Leave();
        game.Load();
        var letter = Assert.Single(game.Driver.ListTriggerEvents, waiting => waiting.Trigger == VeyrandTriggerEvent.TriggerEvent.ExpeditionCaptainDead);
        Assert.Equal(captain.FirstName, letter.GetTargetNpc().FirstName);
    }

    [Fact]
    public void A_saved_voyage_goes_on_with_the_same_captain_and_ship()
    {
        using var game = TestGame.Start();
        var (expedition, captain, ship) = SendOff(game, 100);
        game.Driver.SaveGame();
        game.Leave();
        game.Load();

        var loaded = Engine.GetExpeditionyId(expedition.Id);
        // Loading must join the voyage, the list of captains and the list of ships to the same
        // objects. With duplicates, cancelling the voyage would free one captain while the listed
        // one stayed at sea.
        Assert.Same(loaded.CaptainNpc, Engine.GetListExpeditionNpcs().Find(npc => npc.Id == captain.Id));
        Assert.Same(loaded.CaptainNpc.CurrentShip, Engine.GetListAllOwnedShips().Single(owned => owned.Id == ship.Id));
        Engine.CancelExpedition(loaded);
        Assert.Contains(loaded.CaptainNpc, Engine.GetListAvailableCaptains());
    }

    [Fact]
    public void An_artefact_found_in_one_game_is_carried_in_the_next_and_inherited()
    {
        using var game = TestGame.Start();
        var artefacts = VeyrandArtefactsEngine.Instance;
        // A single fragment starts a search and so fixes which artefact is sought, but is not
        // enough to own it.
        artefacts.AddProgressToArtefactSearch(1);
        var artefact = artefacts.VeyrandArtefacts.GetArtefactById(artefacts.GetResearchedArtefactId());
        Assert.False(artefacts.CanUseArtefactInSave(artefact.Id));
        artefacts.AddProgressToArtefactSearch(artefact.FragmentsRequired);
        game.Leave();

        game.StartNewGame();
        // Fetched again, since the engine held from the first game need not be the one serving the
        // second.
        artefacts = VeyrandArtefactsEngine.Instance;
        Assert.True(artefacts.CanUseArtefactInSave(artefact.Id));
        var before = GetAttributes(game.Player);
        artefacts.AddArtefactToCurrentSave(game.Player, artefact);
        // Each effect is expected to add exactly one point to the sum of the five attributes.
        Assert.Equal(before + artefact.ListEffects.Count, GetAttributes(game.Player));
        Assert.False(artefacts.CanUseArtefactInSave(artefact.Id));
        Assert.Equal(["FD3E56B"], game.Platform.Ui.UnlockedAchievements.Select(achievement => achievement.Id));

        var heir = VeyrandCharacterEngine.Instance.GetNpcs().First(npc => npc != game.Player);
        // Only the death notice is sent, without killing anyone, so the heir can be any other
        // character. The inventory must move to him and not be copied.
        artefacts.OnNpcDeath(game.Player, heir);
        Assert.Equal([artefact.Id], artefacts.GetNpcInventory(heir.Id, false).ListArtefactIds);
        Assert.Null(artefacts.GetNpcInventory(game.Player.Id, false));
    }

    [Fact]
    public void Every_achievement_that_the_code_gives_can_be_won_once_but_not_by_gods()
    {
        using var game = TestGame.Start();
        var engine = AchievementsEngine.GetInstance();
        string[] fromOtherScreens = ["37BC6BE", "32A3C33", "D77178B", "5F2FAF0", "45017FA", "AAEBEEC", "653B5A0", "07777CA", "5FBB83D"];
        // The source folder is expected beside the content folder, so this test needs the source
        // tree on disk.
        var source = Path.Combine(Path.GetDirectoryName(GamePlatform.Assets.ContentPath), "src");
        // Collects ids from the source text: any quoted run of seven hexadecimal digits, or a
        // quoted word right after an achievement call or assignment. Both alternatives fill the
        // same named group. Except drops the two listed ids and also removes duplicates.
        var given = Directory.EnumerateFiles(source, "*.cs", SearchOption.AllDirectories)
            .SelectMany(
                file => System.Text.RegularExpressions.Regex
                    .Matches(File.ReadAllText(file), """
                        "(?<id>[0-9A-F]{7})"|Achievement(Id)?(\(| = )"(?<id>\w+)"
                        """)
                    .Select(match => match.Groups["id"].Value))
            .Except(["22E62CE", "55A4C82"]);
        Assert.All(given.Concat(fromOtherScreens), id => Assert.NotNull(engine.Achievements.GetAchievementById(id)));

        Assert.True(engine.UnlockAchievement(game.Driver.GetSaveSettings(), "5450D93", true));
        // The second attempt returns false, as the achievement has already been won.
        Assert.False(engine.UnlockAchievement(game.Driver.GetSaveSettings(), "5450D93", true));
        // The flag records that god mode was ever on, so one use is enough to bar the game from
        // later achievements.
        game.Driver.GetSaveSettings().HasGodModeBeenEnabledBefore = true;
        Assert.False(engine.UnlockAchievement(game.Driver.GetSaveSettings(), "C233007", true));
        // Starting the engine again must keep the achievement that was won and must not bring in
        // the refused one.
        engine.Init(engine.Achievements);
        Assert.Equal(["5450D93"], engine.GetListUnlockedAchievements());
    }

    private static int GetAttributes(VeyrandNpc npc) => npc.GetTotalEconomyAttribute() + npc.GetTotalDiplomacyAttribute()
        + npc.GetTotalIntrigueAttribute() + npc.GetTotalWarAttribute() + npc.GetTotalLearningAttribute();

    /// <summary>
    /// Passes the same values each time, so the day never advances between calls; a voyage
    /// progresses by the calls themselves.
    /// </summary>
    private static void RunFortnights(TestGame game, int count)
    {
        for (var i = 0; i < count; i++)
        {
            Engine.OnDayPassed(14, 14);
        }
    }

    /// <summary>
    /// Takes the first captain, ship and expedition on offer, so a game without one of them fails
    /// here. The ship must be acquired before it can sail. The closing assertions show that captain
    /// and ship are both taken, which gives meaning to later checks that they are free again.
    /// </summary>
    private static (VeyrandExpedition Expedition, VeyrandExpeditionNpc Captain, VeyrandExpeditionShip Ship) SendOff(TestGame game, int morale)
    {
        var captain = Engine.GetListAvailableCaptains()[0];
        var ship = Engine.GetListAvailableShipsForShopping(true)[0];
        Engine.AcquireShip(game.Player, ship);
        var expedition = Engine.GetAvailableListExpeditions(false)[0];
        Engine.StartExpedition(expedition, Expedition.BudgetLevel.High, captain, ship);
        expedition.AddMorale(morale);
        Assert.DoesNotContain(captain, Engine.GetListAvailableCaptains());
        Assert.DoesNotContain(ship, Engine.GetListOwnedAvailableShipsAvailable());
        return (expedition, captain, ship);
    }
}
