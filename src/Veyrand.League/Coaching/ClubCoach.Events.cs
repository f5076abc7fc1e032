using Veyrand.League.Reporting;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;

namespace Veyrand.League.Coaching;

/// <summary>The scenes of a coach's life, and the press's questions.</summary>
internal sealed partial class ClubCoach
{
    private async Task MeetEvents()
    {
        await MeetEvent(league.Driver.RandomEvents);
        await MeetEvent(league.Driver.MiniInterviews);
    }

    /// <summary>He takes the answer that brings most, and lives with what follows.</summary>
    private async Task MeetEvent(RandomEvents catalogue)
    {
        var stadium = StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(Team.id);
        var scene = catalogue.GetRandomEvent(Data.GetPlayer(), Season, Team, stadium, WillEngine.GetInstance());
        while (scene != null)
        {
            var choice = scene.ListChoices.MaxBy(choice => choice.ListRewards.Sum(reward => reward.RewardValue))!;
            if (scene.IsMiniInterview())
            {
                Note("Gave interviews", "to the press");
            }
            else
            {
                Note("Lived through", PlainText.Of(scene.GetTransformedText(Data.ProceduralTextEngine, scene.Title, Season, Team)));
            }

            var nextId = await DravikEngine.ApplyRandomEventRewards(Season, Team, scene, scene.ListChoices.IndexOf(choice));
            scene = nextId == null
                ? null
                : catalogue.PrepareRandomEvent(catalogue.GetEventById(nextId), Data.GetPlayer(), Team, WillEngine.GetInstance());
        }
    }
}
