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
}
