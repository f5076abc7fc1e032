/*
 * Tests expeditions from hiring a crew to showing what was found in the museum. The first test
 * plays two expeditions to success within a running league, the second loses one, and the third
 * checks what each budget level costs. SetOut is the common way into an expedition, and the engine
 * then holds the current one until FinishExpedition is called.
 */
using Veyrand.Core.Pastimes;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Club.ClubOffice;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;

namespace Veyrand.Sports.Tests.Club;

public class MuseumTests
{
    private static ExpeditionEngine Museum => ExpeditionEngine.GetInstance();

    [Fact]
    public void ExpeditionsFillTheMuseum()
    {
        using var league = TestLeague.Start(GameType.Basketball);
        league.CoachTeam.TrainingPoints = 10_000;
        // The hires happen while the assertion walks through the lazy Select. Take and ToList fix
        // the three candidates beforehand, so hiring cannot disturb the list being read. The third
        // is refused because two make a full crew.
        Assert.Equal(
            [true, true, false], Museum.GetListAvailableArcheologists().Take(3).ToList().Select(hand => Museum.HireArcheologist(league.CoachTeam, hand)));
        // Only the crew's prices may be missing from the points, so the refused third hire must
        // have cost nothing.
        Assert.Equal(10_000 - Museum.GetListCrewArcheologists().Sum(hand => hand.GetHirePrice()), league.CoachTeam.TrainingPoints);
        var rival = league.Season.GetAllTeams().First(team => team != league.CoachTeam);

        // The condition does the playing: each time it is asked, it sets out, finishes or makes
        // one choice, and it ends the run once two expeditions are finished.
        league.PlayUntil(() =>
        {
            var expedition = Museum.GetCurrentExpedition() ?? SetOut();
            if (expedition.IsFinished || expedition.IsDead)
            {
                Museum.FinishExpedition();
            }
            else if (expedition.HasChoiceToMake)
            {
                var story = Museum.GetCurrentStory();
                Museum.TransformText(expedition, league.CoachTeam, rival, story.Text);
                Museum.PlayStoryChoice(story, story.ListChoices[0], Data.GetPersonaEngine());
                // Restarting after each choice makes the next pass go on from the reloaded
                // expedition, which it fetches again.
                RestartClub();
            }

            return Museum.GetExpeditionCrew().ExpeditionsFinished == 2;
        });

        var crew = Museum.GetExpeditionCrew();
        Assert.Equal(2, crew.ListArtefactIds.Count);
        crew.DisplayOrHideArtefact(crew.ListArtefactIds[0]);
        // Two artefacts are owned but one is on display, so the museum's worth must equal that of
        // the one alone.
        Assert.Equal(Museum.ExpeditionsData.GetArtefactById(crew.ListArtefactIds[0]).GetMuseumValue(), OwnStadium.GetMuseumValue(isCoachTeam: true));
        var texts = Museum.ExpeditionsData.ListStories.SelectMany(story =>
            story.ListChoices.SelectMany(choice => new[] { choice.Label, choice.SuccessText, choice.FailureText }).Append(story.Text));
        Assert.All(texts, text => AssertFinished(Museum.TransformText(new Expedition(), league.CoachTeam, rival, text)));
    }

    [Fact]
    public void AnExpeditionWaitsForACrewAndIsLostWithItsMorale()
    {
        using var league = TestLeague.Start(GameType.Football);
        var expedition = SetOut();
        var doom = new ExpeditionChoice { TestDifficulty = 99, ListFailureRewards = [new ExpeditionReward { RewardNumberValue = 100 }] };
        // With nobody in the crew the choice is refused with one logged error, and the expedition
        // lives on. After a hire, the same choice is played and ends it.
        Assert.False(Museum.PlayStoryChoice(Museum.GetCurrentStory(), doom, Data.GetPersonaEngine()));
        AssertFaultLogged(league);
        Assert.False(expedition.IsDead);

        Museum.GetExpeditionCrew().HireNewArcheologist(Museum.GetListAvailableArcheologists()[0]);
        Museum.PlayStoryChoice(Museum.GetCurrentStory(), doom, Data.GetPersonaEngine());
        // False means that the expedition was lost: it counts as failed, brings no artefact and is
        // no longer the current one.
        Assert.False(Museum.FinishExpedition());
        Assert.Equal((0, 1, 0), (expedition.NextStepIndex, Museum.GetExpeditionCrew().ExpeditionsFailed, Museum.GetExpeditionCrew().ListArtefactIds.Count));
        Assert.Null(Museum.GetCurrentExpedition());
    }

    [Fact]
    public void ABetterPlanCostsMoreAndIsNotSoldOnCredit()
    {
        using var league = TestLeague.Start(GameType.Baseball);
        var team = league.CoachTeam;
        var prices = Enum.GetValues<Expedition.BudgetLevel>().Select(level =>
        {
            team.TrainingPoints = 1000;
            Assert.True(Museum.PayForExpedition(team, level));
            var price = 1000 - team.TrainingPoints;
            // One point less than the price must be refused and leave the points as they were.
            team.TrainingPoints = price - 1;
            Assert.False(Museum.PayForExpedition(team, level));
            Assert.Equal(price - 1, team.TrainingPoints);
            return price;
        }).ToList();
        // Sorting and removing duplicates changes nothing only if each level costs more than the
        // one before. With the first price above zero, all of them are.
        Assert.Equal(prices.Order().Distinct(), prices);
        Assert.True(prices[0] > 0);
    }

    private static Expedition SetOut()
    {
        // The expedition is started itself, with the morale for its budget, before the engine is
        // told to start it. Both steps use the same budget level.
        var expedition = Museum.GetAvailableListExpeditions(forceRefresh: true)[0];
        expedition.StartExpedition(Museum.ExpeditionsData, Museum.GetMoraleForExpedition(expedition, Expedition.BudgetLevel.High));
        Museum.StartExpedition(expedition, Expedition.BudgetLevel.High, Data.GetPersonaEngine());
        return expedition;
    }
}
