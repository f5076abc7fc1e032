using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Pastimes;

public sealed class TournamentScreenTests
{
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    private static VeyrandTournamentEngine Engine => VeyrandTournamentEngine.Instance;

    [Fact]
    public void From_the_kingdoms_page_to_the_champions_purse() => GameDriver.PlayWorld(game =>
    {
        Player.Gold = 300;
        game.OpenScreen(KingdomScreen.GetScreenLink());
        game.Click("Tournaments");
        game.WaitSeconds(0.5f);
        game.Click("Proceed");
        game.WaitSeconds(0.5f);
        for (var i = 0; i < Engine.TournamentsMetadatas.CandidatesPoolSize; i++)
        {
            game.Click("Next, please");
        }

        game.WaitSeconds(0.2f);
        game.SavePicture("tournament-candidates");
        game.Click("KnightPriceLabel");
        game.WaitSeconds(0.5f);
        game.Click("Proceed");
        game.WaitSeconds(0.5f);
        game.SavePicture("tournament-knight");
        Assert.Equal(300 - Engine.GetPlayerKnight().CandidacyPrice, Player.Gold);

        game.Click("Ride to a tournament");
        game.WaitSeconds(0.5f);
        game.Click("The Miller's Ring");
        game.WaitSeconds(0.5f);
        game.SavePicture("tournament-eve");
        game.Click("Sleep, and nothing else");
        game.WaitSeconds(0.5f);
        game.Press(Keys.Escape);
        game.Click("NextStepButton");
        game.WaitSeconds(0.2f);
        game.Click("NextStepButton");
        game.WaitUntil(() => game.TryFind("ScoreBoard") != null);
        game.WaitSeconds(0.5f);
        game.SavePicture("tournament-blow");
        Assert.Contains(game.Find<RichLabel>("RoundLabel").Text, new[] { "Clash 1", "" });
        var lists = game.Get<TournamentCompetitionScreen>();
        lists.MatchupDurationS = lists.TimeBetweenRoundsS = 0;
        for (var step = 0; game.TryFind("BackButton") == null; step++)
        {
            Assert.True(step < 20, "The competition never ends");
            game.WaitUntil(() => game.TryFind("NextStepButton") != null);
            game.Click("NextStepButton");
        }

        game.WaitSeconds(0.5f);
        game.SavePicture("tournament-champion");
        game.Click("BackButton");
        game.WaitSeconds(0.5f);
        Assert.Null(Engine.CurrentCompetition);
        Assert.Null(game.TryFind("Ride to a tournament"));

        // Whoever leaves for the map has it fought out behind him, and is told.
        Engine.StartCompetition(Engine.TournamentsMetadatas.ListCompetitionMetadatas[0]);
        game.OpenScreen(TournamentCompetitionScreen.GetScreenLink());
        game.Get<TournamentCompetitionScreen>().OnGoBackToMapScreen();
        game.WaitFrames(2);
        Assert.Null(Engine.CurrentCompetition);
    });

    [Fact]
    public void What_the_armourer_sells_is_worn_when_it_is_better_and_can_be_taken_off_again() => GameDriver.PlayWorld(game =>
    {
        Player.Gold = 1000;
        Engine.PlayerHireKnight(Engine.GetListKnightsForCandidacy()[0], Player);
        var plain = Engine.TournamentsMetadatas.GetItemById("TSNOTCH");
        var better = Engine.TournamentsMetadatas.GetItemById("TSTOLED");
        Engine.BuyItemForPlayer(plain);
        var knight = Engine.GetPlayerKnight();
        Engine.tournamentsSave.ListAvailableItemsInShop = [plain.Id, better.Id, "TSGRAND", "TXWOODS", "TXBEARD", "TBYEWBW", "TAQUILT", "55A4C82"];

        game.OpenScreen(TournamentKnightScreen.GetScreenLink());
        game.Click(plain.GetName());
        game.WaitSeconds(0.5f);
        game.Click("See what the armourer has");
        game.WaitSeconds(0.5f);
        game.SavePicture("tournament-armourer");
        game.Click(better.GetName());
        game.WaitSeconds(0.5f);
        game.SavePicture("tournament-item");
        game.Click("MainActionButtonText");
        game.WaitSeconds(0.5f);
        game.Click("Proceed");
        game.WaitSeconds(0.5f);
        Assert.True(knight.IsItemEquiped(better));
        Assert.Equal(Engine.TournamentsMetadatas.GetItemPrice(better), 1000 - Player.Gold - knight.CandidacyPrice);

        game.Get<TournamentItemsShopScreen>().OnBackPressed();
        game.WaitSeconds(0.5f);
        game.Click(plain.GetName());
        game.WaitSeconds(0.5f);
        game.Click("Take this one");
        game.WaitSeconds(0.5f);
        Assert.True(knight.IsItemEquiped(plain));

        game.Get<TournamentItemsShopScreen>().OnBackPressed();
        game.WaitSeconds(0.3f);
        var hub = game.Get<TournamentKnightScreen>();
        foreach (var (open, name) in new (Action, string)[]
        {
            (hub.OnStatsClick, "statistics"), (hub.OnLeaderboardsClick, "ranking"), (hub.OnHorseClick, "stables"),
        })
        {
            open();
            game.WaitSeconds(0.4f);
            game.SavePicture("tournament-" + name);
            if (name != "stables")
            {
                game.Press(Keys.Escape);
            }
        }

        game.Click(game.PlaceOf(game.Get<TournamentHorseCell>().Widget));
        game.WaitSeconds(0.4f);
        Assert.NotNull(knight.SpecialHorse);

        // The knight goes while the question is open.
        game.AllowsRefusals = true;
        var gold = Player.Gold;
        hub.OnShopClick();
        game.WaitSeconds(0.4f);
        game.Click("Woodcutter's axe");
        game.WaitSeconds(0.4f);
        game.Click("MainActionButtonText");
        game.WaitSeconds(0.4f);
        Engine.PlayerDismissesKnight(knight);
        game.Click("Proceed");
        game.WaitSeconds(0.2f);
        Assert.Equal(gold, Player.Gold);
        Assert.Null(game.TryFind("ShopRefreshLabel"));
    }, width: 1280, height: 720);

    [Fact]
    public void On_the_eve_one_can_cut_a_girth_lay_a_wager_or_beg_a_favour() => GameDriver.PlayWorld(game =>
    {
        Player.Gold = 1000;
        Engine.PlayerHireKnight(Engine.GetListKnightsForCandidacy()[0], Player);
        var knight = Engine.GetPlayerKnight();
        knight.TiedNpcId = Player.Id;

        Choose("Visit a rival's saddler");
        var rival = Engine.CurrentCompetition.ListParticipantsIds.Select(Engine.GetKnightById).Where(other => !other.IsPlayer).MaxBy(other => other.GetElo());
        game.ClickThrough(rival.GetCompleteName());
        Assert.Equal(-3, rival.TemporaryDefenseBonus);
        GoToTheLists();

        Choose("A small wager with the innkeeper");
        game.SavePicture("tournament-wager");
        game.ClickThrough(knight.GetCompleteName());
        Assert.Equal((knight.Id, 65), (Engine.CurrentCompetition.BetKnightId, Engine.CurrentCompetition.BetAmount));
        GoToTheLists();

        Choose("Beg a favour to wear");
        var before = GetOpinions();
        game.Click(game.PlaceOf(game.Get<NpcPickerCell>().Widget));
        game.WaitSeconds(0.5f);
        Assert.NotEqual(before, GetOpinions());
        GoToTheLists();

        static int GetOpinions() => VeyrandCharacterEngine.Instance.GetRelationshipsForNpc(Player.Id).Sum(relationship => relationship.RelationshipLevel);

        // Each eve offers only a few of the things that can be done.
        void Choose(string activity)
        {
            for (var eves = 0; game.TryFind(activity) == null; eves++)
            {
                Assert.True(eves < 60, $"No eve offers: {activity}");
                Engine.StartCompetition(Engine.TournamentsMetadatas.ListCompetitionMetadatas[0]);
                game.OpenScreen(TournamentPreActivityScreen.GetScreenLink());
            }

            var gold = Player.Gold;
            game.ClickThrough(activity);
            Assert.Equal(gold - Engine.GetListAvailableActivities().Find(choice => choice.NameAndTranslations.GetText() == activity).Price, Player.Gold);
        }

        void GoToTheLists()
        {
            game.Press(Keys.Enter);
            game.WaitSeconds(0.5f);
            game.Get<TournamentCompetitionScreen>().OnGoBackToMapScreen();
            game.WaitSeconds(0.3f);
            game.CloseDialogs();
        }
    });

    [Fact]
    public void The_player_rides_himself_trains_learns_a_weapon_and_pays_his_doctor() => GameDriver.PlayWorld(game =>
    {
        var catalogue = Engine.TournamentsMetadatas;
        (Player.Gold, Player.Age) = (3000, 25);
        game.OpenScreen(TournamentCandidatesScreen.GetScreenLink());
        game.Get<TournamentCandidatesScreen>().OnPlayerWantsToBecomeKnightHimself();
        game.ClickThrough("Proceed");
        var knight = Engine.GetPlayerKnight();
        Assert.Equal(Player.FirstName, knight.FirstName);

        (knight.CanBeTrained, knight.SkillPointsToSpend, knight.Level) = (true, 1, 2);
        var sword = knight.WeaponSword;
        game.OpenScreen(TournamentKnightScreen.GetScreenLink());
        game.ClickThrough("LevelUpButton", TranslationService.Instance.GetStringArray("tournaments_skills")[1]);
        Assert.Equal((sword + 1, 0), (knight.WeaponSword, knight.SkillPointsToSpend));

        var (xp, price) = (catalogue.ListXpTrainingOptions[0], catalogue.ListXpTrainingPrices[0]);
        game.ClickThrough(
            "TrainingButton", RichText.ToPlain(TranslationService.Instance.GetString("tournaments_training_option", xp, price).FromHtmlComplete()));
        Assert.Equal((3000 - price, false), (Player.Gold, knight.CanBeTrained));

        game.ClickThrough("DoctorUpgradeButton", "Proceed");
        Assert.Equal((3000 - price - catalogue.SupportLevelUpPricePerLevel, 1, 0), (Player.Gold, knight.SupportLevelMedical, knight.SupportLevelHorse));
    });
}
