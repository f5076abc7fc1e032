using Veyrand.Core.Characters;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using StarterType = Veyrand.Core.Goals.ChallengeModel.StarterChallengeType;

namespace Veyrand.Game.Tests.Screens.Realm;

public sealed class FirstReignTests
{
    [Fact]
    public void A_new_king_builds_names_an_advisor_begins_research_and_changes_a_law_by_clicks() => GameDriver.PlayWorld(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(player.CurrentKingdomId);
        var province = VeyrandGameEngine.Instance.World.GetProvincesInKingdom(kingdom.Id)[0];
        Skip(StarterType.PAUSE_PLAY, StarterType.OPEN_PROVINCE);

        game.OpenScreen(ProvinceDetailsScreen.GetScreenLink(), new ProvinceDetailsArgs(province.MapProvinceId));
        game.Click("Counties");
        game.WaitSeconds(0.5f);
        game.Click(province.ListCounties[0].Name);
        game.WaitSeconds(0.5f);
        game.SavePicture("lesson-build");
        game.Click("UpgradeButton");
        game.WaitSeconds(0.5f);
        game.Click("Proceed");
        game.WaitSeconds(1);
        Claim(StarterType.BUILDING);
        Assert.NotNull(game.Get<ProvinceDetailsScreen>());
        Skip(StarterType.IMPROVE_OPINION);

        OpenFromKingdom(game, "Council");
        game.SavePicture("lesson-council");
        game.Click("Steward");
        game.WaitSeconds(0.5f);
        game.Click(game.PlaceOf(game.Get<NpcPickerCell>().Widget));
        game.WaitSeconds(0.5f);
        Assert.Single(player.GetAdvisorsCouncil().GetListAdvisorsNpcs());
        Claim(StarterType.ADVISOR);

        OpenFromKingdom(game, "Research");
        game.Click("Nobody is at work");
        game.WaitSeconds(0.5f);
        game.Click(game.PlaceOf(game.Get<TechnologyCell>().Widget));
        game.WaitSeconds(0.5f);
        Assert.Single(kingdom.GetTechnologies().ListResearches);
        Claim(StarterType.RESEARCH);

        OpenFromKingdom(game, "Laws");
        game.Click("with sharp blades");
        game.WaitSeconds(0.5f);
        game.Click("ConfirmButton");
        game.WaitSeconds(0.5f);
        Assert.Equal(VeyrandKingdom.LawDuels.MortalDuelsAllowed, kingdom.ProposedLawDuels);
        Claim(StarterType.LAW);
    });

    private static void OpenFromKingdom(GameDriver game, string door)
    {
        game.Window.Stage.Root.GetComponentInChildren<ScreenManager>().GoBackToMapScreen();
        game.OpenScreen(KingdomScreen.GetScreenLink());
        game.Click(door);
        game.WaitSeconds(0.5f);
    }

    private static void Skip(params StarterType[] steps)
    {
        foreach (var step in steps)
        {
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(step);
            Claim(step);
        }
    }

    private static void Claim(StarterType step)
    {
        var challenges = ChallengesEngine.GetInstance();
        Assert.True(challenges.IsStarterChallengeWaiting(step), $"{step} is not done");
        challenges.FinishChallenge(challenges.ListChallenges.Find(challenge => challenge.IsStarter && challenge.StarterType == step));
    }
}
