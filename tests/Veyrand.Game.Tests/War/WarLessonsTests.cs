/*
 * Takes a new king through the starter challenges up to his first war. The early steps are marked
 * as accomplished directly in the engine; plots, army, claim and war are then reached with keys
 * and clicks. After each step Claim checks that the challenge is waiting and finishes it, so the
 * order of the steps matters. The war that results is checked against the duke chosen as its
 * target.
 */
using Microsoft.Xna.Framework.Input;
using Veyrand.Core;
using Xunit;
using StarterType = Veyrand.Core.ChallengeModel.StarterChallengeType;

namespace Veyrand.Game.Tests;

public sealed class WarLessonsTests
{
    [Fact]
    public void A_new_king_hears_whispers_counts_his_swords_presses_a_claim_and_goes_to_war_by_clicks() => GameDriver.PlayWorld(game =>
    {
        var characters = VeyrandCharacterEngine.Instance;
        var player = characters.GetPlayerNpc(false);
        foreach (var step in new[]
        {
            StarterType.PAUSE_PLAY, StarterType.OPEN_PROVINCE, StarterType.BUILDING, StarterType.IMPROVE_OPINION, StarterType.ADVISOR, StarterType.RESEARCH, StarterType.LAW,
        })
        {
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(step);
            Claim(step);
        }

        // From here on the challenges must be fulfilled by what the player does: opening the plots
        // screen is enough for the first, opening the army screen for the second.
        game.Press(Keys.F5);
        game.WaitSeconds(0.5f);
        Assert.NotNull(game.Get<ListPlotsScreen>());
        Claim(StarterType.PLOT);
        game.Press(Keys.F4);
        game.WaitSeconds(0.5f);
        Assert.NotNull(game.Get<ArmyScreen>());
        Claim(StarterType.ARMY_BUILDING);

        var world = VeyrandGameEngine.Instance.World;
        // Picks a duke of Soissons whose province does not hold the capital. The same duke must be
        // used for the claim and for the war.
        var duke = characters.GetListDukesInKingdom(world.ListKingdoms.First(kingdom => kingdom.Name == "Soissons").Id, false)
            .First(npc => !world.GetProvinceById(npc.GetHighestRulingJobOutsideOfKing().ProvinceId).HasCapital());
        game.OpenScreen("Npc/NpcDetails", new NpcDetailsArgs(duke.Id));
        game.WaitSeconds(0.5f);
        game.SavePicture("lesson-claim");
        game.Click("Forge a claim");
        game.WaitSeconds(0.5f);
        game.Click("Proceed");
        game.WaitSeconds(0.5f);
        var claim = Assert.Single(player.ListCasusBelli);
        // Advances the claim through the helper instead of letting days pass. A claim that never
        // finished would keep this loop running.
        while (!claim.IsFinished)
        {
            VeyrandZizedCasusBelliHelper.AdvanceCasusBelli(claim, player);
        }

        game.WaitSeconds(1);
        game.CloseDialogs();
        Claim(StarterType.CASUS_BELLI);
        // Opened again because the finished claim changes what the screen offers: "Go to war" in
        // place of "Forge a claim".
        game.OpenScreen("Npc/NpcDetails", new NpcDetailsArgs(duke.Id));
        game.WaitSeconds(0.5f);
        game.SavePicture("lesson-war");
        game.Click("Go to war");
        game.WaitSeconds(0.5f);
        // The war challenge is already fulfilled by "Go to war", before the start button is
        // clicked, while the player is still at peace.
        Claim(StarterType.WAR);
        Assert.False(player.IsInWar);
        game.Click("StartWarButton");
        game.WaitSeconds(0.5f);

        var war = Assert.Single(VeyrandZizedEngine.Instance.GetNpcWars(player));
        Assert.Equal(duke.Id, war.OriginTargetId);
        Assert.NotNull(game.Get<WarDetailsScreen>());
    });

    /// <summary>
    /// Asserts first that the step is waiting, so a lesson that did not register fails here with
    /// its name. Finishing it then clears the way for the next.
    /// </summary>
    private static void Claim(StarterType step)
    {
        var challenges = ChallengesEngine.GetInstance();
        Assert.True(challenges.IsStarterChallengeWaiting(step), $"{step} is not done");
        challenges.FinishChallenge(challenges.ListChallenges.Find(challenge => challenge.IsStarter && challenge.StarterType == step));
    }
}
