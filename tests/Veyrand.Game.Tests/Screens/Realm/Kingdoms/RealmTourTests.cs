using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Tests.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Realm;

/// <summary>One king goes from page to page and does what each is for.</summary>
public sealed class RealmTourTests
{
    private GameDriver game;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static VeyrandNpc Player => Characters.GetPlayerNpc(false);

    private static VeyrandWorld World => VeyrandGameEngine.Instance.World;

    private static VeyrandKingdom Kingdom => World.GetKingdomById(Player.CurrentKingdomId);

    private static List<VeyrandNpc> Lords => Characters.GetRulingNpcsInKingdom(Kingdom.Id).FindAll(npc => npc != Player);

    private ScreenManager Screens => game.Window.Stage.Root.GetComponentInChildren<ScreenManager>();

    [Fact]
    public void A_king_does_the_business_of_his_realm() => Play(
        LooksAtLockedDoors, AsksForTrade, SendsTheSteward, Borrows, Researches, PunishesOnlyHisOwn, FillsThePalace, GivesAwayOnlyWhatIsHis, ReadsOfFaith,
        ChangesWhatAProvinceMakes);

    [Fact]
    public void A_player_looks_after_his_house_and_becomes_somebody_else() => Play(
        LearnsASkill, SpendsAPoint, ReadsOfDynasties, PlaysGod, ReadsOfDeeds, ChoosesWhomToPlay, TakesAnotherThrone, TakesUpACalling);

    private void Play(params Action[] steps) => GameDriver.PlayWorld(driver =>
    {
        game = driver;
        Player.Age = 30;
        Player.ChangeGold(10_000 - Player.Gold, null);
        Array.ForEach(steps, step => step());
    });

    private void LooksAtLockedDoors()
    {
        Open(KingdomScreen.GetScreenLink());
        Answer("PalaceButton", "ForgeButton");
        Assert.IsType<KingdomScreen>(Screens.CurrentScreen);
        Open(ActivitiesScreen.GetScreenLink());
    }

    private void AsksForTrade()
    {
        var other = World.GetListCurrentKingdoms().First(kingdom => kingdom != Kingdom);
        var opinion = Characters.GetRelationshipBetweenNpcs(Player, Characters.GetKingdomKing(other.Id), true);
        opinion.RelationshipLevel = -5;
        Open(KingdomDetailsScreen.GetScreenLink(), new KingdomDetailsArgs(other.Id));
        Answer("TradeAgreementButton");
        game.SavePicture("court-trade-question");
        Answer(ActivityPlayer.Dismiss);
        Assert.Equal(-5, opinion.RelationshipLevel);
        opinion.RelationshipLevel = 101;
        Answer("TradeAgreementButton", ActivityPlayer.Proceed);
        Assert.NotNull(VeyrandDiplomazuRevoru.Instance.GetTradeAgreementBetweenKingdom(Kingdom.Id, other.Id));
        Answer("End the agreement", ActivityPlayer.Proceed);
        Assert.Null(VeyrandDiplomazuRevoru.Instance.GetTradeAgreementBetweenKingdom(Kingdom.Id, other.Id));
        Open(ProvinceDetailsScreen.GetScreenLink(), new ProvinceDetailsArgs(World.GetProvincesInKingdom(other.Id)[0].MapProvinceId));
        Open(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(Lords[0].Id));
        Assert.Null(game.TryFind("HealthLabel"));
    }

    private void SendsTheSteward()
    {
        var council = Player.GetAdvisorsCouncil();
        council.SetNewAdvisor(Lords[0].Id, VeyrandAdvisorsCouncil.AdvisorType.Economy);
        Open(AdvisorsScreen.GetScreenLink());
        Answer("MissionButton");
        game.SavePicture("court-missions");
        game.Click(game.PlaceOf(FindLabel("Find something to tax")));
        game.WaitSeconds(0.5f);
        game.SavePicture("court-mission-question");
        var gold = Player.Gold;
        Answer(ActivityPlayer.Proceed);
        Assert.Equal((gold - 10, false), (Player.Gold, council.IsMissionAvailable));
    }

    private void Borrows()
    {
        var gold = Player.Gold;
        Open(LoansScreen.GetScreenLink());
        Assert.Contains("144 in all, 2.86%", FindLabel("in all").Text, StringComparison.Ordinal);
        Answer("A Cousin's Chest", ActivityPlayer.Proceed);
        Assert.Equal(gold + 140, Player.Gold);
        Answer("A Cousin's Chest", ActivityPlayer.Proceed);
        Assert.Equal(gold + 140 - 151, Player.Gold);
    }

    private void Researches()
    {
        var tech = VeyrandTechEngine.Instance;
        Open(TechnologyPickerScreen.GetScreenLink());
        tech.StartResearch(Player, Kingdom.GetTechnologies(), tech.VeyrandTechnologyMetadatas.ListTechnologies.MaxBy(item => item.GetDescription().Length));
        Open(ResearchScreen.GetScreenLink());
        Assert.Equal(44, game.Find("ProgressBar").Bounds.Height);
        Kingdom.GetTechnologies().listUnlockedTechnologies.AddRange(tech.VeyrandTechnologyMetadatas.ListTechnologies.Select(item => item.Id));
    }

    private void PunishesOnlyHisOwn()
    {
        var (rebel, dying) = (Lords[^1], Lords[^2]);
        var (first, second, third) = (Accuse(rebel, "He rose."), Accuse(rebel, "He rose again."), Accuse(dying, "He rose too."));
        Open(ChroniclesScreen.GetScreenLink());
        Answer("He rose.", "Send into exile", ActivityPlayer.Proceed, "He rose again.");
        Assert.NotEqual(Kingdom.Id, rebel.CurrentKingdomId);
        Assert.Null(game.TryFind("Execute"));
        dying.CauseDeath(VeyrandNpc.HealthDecreaseCause.Generic);
        Answer("He rose too.", "Execute", ActivityPlayer.Proceed);
        Assert.Equal([false, true, true], new[] { first, second, third }.Select(chronicle => chronicle.EnablesPunishment));

        static Chronicle Accuse(VeyrandNpc lord, string text) =>
            ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.LordCanBePunished, lord, Kingdom.Id, text);
    }

    private void FillsThePalace()
    {
        var engine = VeyrandPalaceEngine.Instance;
        var palace = engine.GetPalaceData();
        (palace.HasPaidForPalace, palace.PalaceName) = (true, "Home");
        palace.ChangeGold(4950);
        var gold = Player.Gold;
        Open(PalaceMainScreen.GetScreenLink());
        game.Get<PalaceMainScreen>().OnInvestClick();
        Assert.Equal((gold - 100, 5000), (Player.Gold, palace.PalaceGold));
        var building = engine.GetListAvailableBuildings()[0];
        Open(PalaceNewBuildingScreen.GetScreenLink());
        Answer(building.GetName(), ActivityPlayer.Proceed);
        Assert.Equal((5000 - building.PriceOfBuilding, true), (palace.PalaceGold, palace.IsBuildingInConstruction));
    }

    private void GivesAwayOnlyWhatIsHis()
    {
        var job = Player.GetListRulingJobs().Find(job => job.Type == VeyrandNpcJob.JobType.Count);
        var province = World.GetProvinceById(job.ProvinceId);
        var county = province.GetCountyById(job.CountyId);
        Open(CountyDetailsScreen.GetScreenLink(), new CountyDetailsArgs(Kingdom.Id, job.ProvinceId, job.CountyId));
        Answer("GiveAwayButton");
        var (winner, chosen) = (Lords[0], Lords[1]);
        Characters.SwapCountyBetweenNpcs(Player, winner, province, county, isGift: false);
        Screens.GoBack(true, new NpcPickerResult(chosen));
        Answer(ActivityPlayer.Proceed);
        Assert.NotNull(winner.GetJobForCounty(province, county));
        Assert.Empty(game.Failures);
    }

    private void ReadsOfFaith()
    {
        var province = World.ListKingdoms.SelectMany(kingdom => World.GetProvincesInKingdom(kingdom.Id))
            .First(province => VeyrandReligionEngine.Instance.GetReligionDataForProvince(province.Id)?.GetReligionShares().Count > 0);
        Open(ProvinceReligionScreen.GetScreenLink(), new ProvinceDetailsArgs(province.MapProvinceId));
        Answer("ReligionName");
        game.SavePicture("court-religion-summary");
        Assert.IsType<ReligionSummaryScreen>(Screens.CurrentScreen);
    }

    private void ChangesWhatAProvinceMakes()
    {
        var gold = Player.Gold;
        Open(ProvinceTradeScreen.GetScreenLink(), new ProvinceDetailsArgs(World.GetProvincesInKingdom(Kingdom.Id)[0].MapProvinceId));
        Answer("ChangeGoodTypeButton", ActivityPlayer.Proceed, TranslationService.Instance.GetStringArray("trade_goods")[2]);
        Assert.Equal(gold - VeyrandTradeEngine.Instance.TradeMetadatas.ChangeTradeTypePrice, Player.Gold);
    }

    private void SpendsAPoint()
    {
        var engine = VeyrandDynastySkillsEngine.Instance;
        engine.CreateNpcProgressionStats(Player);
        engine.GetNpcProgressionStats(Player).PointsToDistribute = 1;
        var economy = Player.AttributeEconomy;
        VeyrandGameEngine.Instance.TogglePause();
        Open(NpcStatsProgressionScreen.GetScreenLink());
        game.Click(game.PlaceOf(game.Get<NpcStatsProgressionScreen>().AttributeCells[0].PlusButton));
        Answer("ValidateButton");
        Assert.Equal((economy + 1, false), (Player.AttributeEconomy, VeyrandGameEngine.Instance.IsGamePaused));
        VeyrandGameEngine.Instance.TogglePause();
    }

    private void ReadsOfDeeds()
    {
        World.CurrenDayIndex++;
        VeyrandHistoryEngine.Instance.AddHistoryFeat(Player, VeyrandHistoryFeat.HistoryFeatType.ForeignWarDefenseWon, Lords[1], Kingdom);
        VeyrandHistoryEngine.Instance.OnKingDeath(Player);
        Open(KingsHistoryDetailsScreen.GetScreenLink(), new NpcDetailsArgs(Player.Id));
        Answer("HistoryFeatsButton");
        Assert.NotEmpty(game.Get<KingHistoryFeatsScreen>().Content.ShownCells);
    }

    private void TakesAnotherThrone()
    {
        var other = World.GetListCurrentKingdoms().First(kingdom => kingdom != Kingdom);
        VeyrandGameEngine.Instance.GetScenarioMetadata().ListNpcPickerCountries = [other.OriginalCountryName];
        Open(ScenarioNpcPickerScreen.GetScreenLink());
        game.Click(game.PlaceOf(game.Get<ScenarioNpcPickerCell>().Widget));
        Assert.Same(Characters.GetKingdomKing(other.Id), Player);
    }

    private void TakesUpACalling()
    {
        var courtier = VeyrandKingdomGenerator.GenerateCourtisanNpc(Kingdom, Player, Npc.GENDER_MALE);
        Player.IsPlayer = false;
        courtier.BecomesPlayerNpc();
        courtier.ChangeGold(1000, null);
        var career = VeyrandCareerEngine.Instance.GetListAvailableCareers()[0];
        Open(CareerMainScreen.GetScreenLink());
        Answer(career.GetName(), ActivityPlayer.Proceed);
        Assert.Equal(career.Type, Player.CurrentCareerType);
    }

    private void LearnsASkill()
    {
        var engine = VeyrandDynastySkillsEngine.Instance;
        var skill = engine.VeyrandDynastySkillsMetadatas.GetListSkillsByType(VeyrandDynastySkill.DynastySkillType.Economy)[0];
        Player.DynastyPoints = 4;
        Open(DynastySkillsScreen.GetScreenLink());
        Answer(skill.GetName(), "ConfirmButton");
        game.SavePicture("court-new-gift");
        game.Find("A new gift: " + skill.GetName());
        Answer("ConfirmButton");
        Assert.Equal((3, true), (Player.DynastyPoints, engine.IsSkillUnlocked(Player, skill.Id, false)));
        Answer(skill.GetName(), "SecondaryActionButton", "ConfirmButton");
        Assert.Equal((0, true), (Player.DynastyPoints, engine.IsSkillUnlocked(Player, skill.Id, true)));
    }

    private void ReadsOfDynasties()
    {
        var head = Player;
        var engine = VeyrandDynastyEngine.Instance;
        engine.AddNewDynasty(head, engine.CreateDynastyFromNpc(TranslationService.Instance, CatalogueShelf.Get<VeyrandBlazonMetadatas>("blazons"), head));
        Open(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(head.Id));
        Answer("DynastyButton");
        game.SavePicture("court-dynasty");
        Assert.IsType<DynastyDetailsScreen>(Screens.CurrentScreen);
        Open(DynastyListScreen.GetScreenLink());
        Answer(VeyrandDynastyEngine.Instance.GetNpcDynasty(head).DynastyName);
        Assert.IsType<DynastyDetailsScreen>(Screens.CurrentScreen);
    }

    private void PlaysGod()
    {
        VeyrandGameEngine.Instance.GetSaveSettings().HasEnabledGodMode = true;
        var wife = VeyrandKingdomGenerator.GenerateCourtisanNpc(Kingdom, Player, Npc.GENDER_FEMALE);
        (Player.SpouseId, wife.SpouseId, wife.GreedynessFactor) = (wife.Id, Player.Id, 0);
        Open(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(Lords[0].Id));
        var gold = Player.Gold;
        Answer("Plot a murder 0–20");
        Assert.InRange(gold - Player.Gold, 10, 20);
        Answer("More", "God mode", "Let this person die", ActivityPlayer.Proceed);
        Assert.True(Lords[0].IsDying);
    }

    private void ChoosesWhomToPlay()
    {
        var settings = VeyrandGameEngine.Instance.GetSaveSettings();
        (settings.IsSandboxModeEnabled, settings.HasSelectedCharacterInSandboxMode) = (true, false);
        var (dying, chosen) = (Lords[0], Lords[1]);
        Open(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(dying.Id));
        Assert.Empty(game.Get<NpcDetailsScreen>().ActionsContainer.Widgets);
        Open(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(chosen.Id));
        game.Click(game.PlaceOf(game.Get<NpcDetailsScreen>().ActionsContainer.Widgets[0]));
        Answer(ActivityPlayer.Proceed);
        Assert.Same(chosen, Player);
    }

    private void Open(string link, INavigationArgs args = null)
    {
        Screens.GoBackToMapScreen();
        game.WaitFrames(2);
        game.OpenScreen(link, args);
        game.SavePicture("court-" + Screens.CurrentScreen.GetType().Name);
    }

    private void Answer(params string[] answers) => new ActivityPlayer(game).Answer(answers);

    private RichLabel FindLabel(string part) => game.Window.Desktop.Widgets.SelectMany(widget => widget.SelfAndDescendants()).OfType<RichLabel>()
        .First(label => label.IsShown() && label.Text?.Contains(part, StringComparison.Ordinal) == true);
}
