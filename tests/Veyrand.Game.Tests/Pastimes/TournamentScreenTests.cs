using Veyrand.Core;
using Xunit;

namespace Veyrand.Game.Tests;

public sealed class TournamentScreenTests
{
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    private static VeyrandTournamentEngine Engine => VeyrandTournamentEngine.Instance;

    [Fact]
    public void From_the_kingdoms_page_to_the_champions_purse() => GameDriver.PlayWorld(game =>
    {
        Player.Gold = 3000;
        game.OpenScreen("Game/Kingdom");
        game.Click("Tournaments");
        game.WaitSeconds(0.6f);
        game.SavePicture("tournament-1-none");
        game.Click("Proceed");
        game.WaitSeconds(0.6f);
        game.SavePicture("tournament-2-applicant");
        for (var i = 0; i < Engine.TournamentsMetadatas.CandidatesPoolSize; i++)
        {
            game.Click("Next, please");
        }

        game.WaitSeconds(0.6f);
        game.SavePicture("tournament-3-candidates");
        game.Click("KnightPriceLabel");
        game.WaitSeconds(0.6f);
        game.Click("Proceed");
        game.WaitSeconds(0.8f);
        game.SavePicture("tournament-4-knight");
        Assert.NotNull(Engine.GetPlayerKnight());

        game.Click("Ride to a tournament");
        game.WaitSeconds(0.6f);
        game.SavePicture("tournament-5-competitions");
        game.Click("The Miller's Ring");
        game.WaitSeconds(0.8f);
        game.SavePicture("tournament-6-eve");
        game.Click("Sleep, and nothing else");
        game.WaitSeconds(0.8f);
        game.SavePicture("tournament-7-start");
        game.Click("NextStepButton");
        game.WaitSeconds(0.3f);
        game.SavePicture("tournament-8-announced");
        game.Click("NextStepButton");
        game.WaitSeconds(1.7f);
        game.SavePicture("tournament-9-charge");
        game.WaitSeconds(1.9f);
        game.SavePicture("tournament-10-blow");
        for (var i = 0; i < 40 && game.TryFind("BackButton") == null; i++)
        {
            game.WaitUntil(() => game.TryFind("NextStepButton") != null || game.TryFind("BackButton") != null, 30f);
            if (game.TryFind("NextStepButton") != null)
            {
                game.Click("NextStepButton");
                game.WaitSeconds(0.2f);
            }
        }

        game.WaitSeconds(0.6f);
        game.SavePicture("tournament-11-champion");
        game.Click("BackButton");
        game.WaitSeconds(0.8f);
        game.SavePicture("tournament-12-home");
        Assert.Null(Engine.CurrentCompetition);
    });

    [Fact]
    public void Tmp_pictures() => GameDriver.PlayWorld(game =>
    {
        var c = Engine.TournamentsMetadatas;
        Player.Gold = 5000;
        var knight = Engine.GetListKnightsForCandidacy()[0];
        Engine.GetKnightCandidacyText(knight);
        Engine.PlayerHireKnight(knight, Player);
        foreach (var id in new[] { "55A4C82", "TSTOLED", "TXTHUND", "TSGRAND", "TSLIONS" }) { Engine.BuyItemForPlayer(c.GetItemById(id)); }
        Engine.PlayerHiresHorse(Player, Engine.GetListAvailableHorses()[2]);
        knight.SkillPointsToSpend = 1;
        knight.Level = 3;
        game.OpenScreen("Tournaments/TournamentKnight");
        game.WaitSeconds(0.6f);
        game.SavePicture("t2-knight");
        game.Click("Buy a horse");
        game.WaitSeconds(0.6f);
        game.SavePicture("t2-horses");
        game.Press(Microsoft.Xna.Framework.Input.Keys.Escape);
        game.WaitSeconds(0.6f);
        game.Click("The ranking");
        game.WaitSeconds(0.6f);
        game.SavePicture("t2-ranking");
        game.Get<TournamentLeaderboardScreen>().OnBackPressed();
        game.WaitSeconds(0.4f);
        game.Click("The record");
        game.WaitSeconds(0.6f);
        game.SavePicture("t2-record");
        game.Get<TournamentStatsScreen>().OnBackPressed();
        game.WaitSeconds(0.4f);
        game.Get<TournamentKnightScreen>().OnItemClick(1);
        game.WaitSeconds(0.6f);
        game.SavePicture("t2-swords");
        game.Click("See what the armourer has");
        game.WaitSeconds(0.6f);
        game.SavePicture("t2-shop");
        game.Click(Engine.GetListItemsAvailableInShop().Find(item => item.WeaponType == VeyrandCompetitionMetadata.CompetitionTypes.Sword || item.IsArmor || item.WeaponType == VeyrandCompetitionMetadata.CompetitionTypes.Axe).GetName());
        game.WaitSeconds(0.6f);
        game.SavePicture("t2-item");
        game.Press(Microsoft.Xna.Framework.Input.Keys.Escape);
        game.WaitSeconds(0.4f);
        foreach (var id in new[] { "TCLINDE", "TCWOODS", "TCGEESE", "TCHUNDR" })
        {
            if (Engine.GetPlayerKnight() == null) { break; }
            Engine.StartCompetition(c.GetCompetitionMetadataById(id));
            game.OpenScreen("Tournaments/TournamentCompetition");
            game.WaitSeconds(0.4f);
            game.Click("NextStepButton");
            game.WaitSeconds(0.3f);
            game.Click("NextStepButton");
            game.WaitSeconds(1.3f);
            game.SavePicture("t2-" + id + "-1");
            game.WaitSeconds(2.4f);
            game.SavePicture("t2-" + id + "-2");
            game.WaitUntil(() => game.TryFind("NextStepButton") != null, 30f);
            game.WaitSeconds(0.5f);
            game.SavePicture("t2-" + id + "-3");
            Engine.SimulateRestOfCompetition();
            game.Get<TournamentCompetitionScreen>().OnNextStepClick();
            game.Get<TournamentCompetitionScreen>().OnExitCompetitionClick();
            game.WaitSeconds(0.5f);
        }
    }, width: 1280, height: 720);
}
