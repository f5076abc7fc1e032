using Microsoft.AspNetCore.Http;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Online;
using Veyrand.Game.Screens.Online;
using Veyrand.Game.Tests.Support;
using Veyrand.Server.Tests.Support;
using Xunit;
using static Veyrand.Game.Tests.Screens.Menu.MenuSteps;

namespace Veyrand.Game.Tests.Screens.Online;

public sealed class OddAnswerTests : IDisposable
{
    private readonly Trouble trouble = new();
    private readonly TestServer server;

    public OddAnswerTests() => server = new TestServer(trouble.Install);

    public void Dispose() => server.Dispose();

    [Fact]
    public void Gaps_and_absurd_dates_in_an_answer_close_no_screen() => GameDriver.PlayWorld(
        game =>
        {
            game.LogIn();
            var legend = LiveOpsManager.Instance.GetContestDataFromCache().FirstLegendId;
            Answer("/backend/news", """[null,{"NewsId":null,"Title":null,"Body":"The last day","Timestamp":"9999-12-31T23:59:59Z"}]""");
            game.OpenScreen(GameNewsScreen.GetScreenLink());
            game.Await("The last day");
            game.BackToMap();

            Answer("/backend/inventory", "[null]");
            BackendService.Instance.LoadItems(Assert.Empty);
            Answer("/api/contest", $$"""
                {"success":true,"Id":"odd","FirstLegendId":"{{legend}}","SecondLegendId":"{{legend}}","FirstLegendScore":-3,"SecondLegendScore":3,
                "EndDateTs":9223372036854775807,"ListSteps":[{"ScoreToReach":5,"GoldReward":1},null],"ClanScores":null}
                """);
            game.OpenScreen(MpLegendsContestScreen.GetScreenLink());
            game.WaitUntil(() => LiveOpsManager.Instance.GetContestDataFromCache().Id == "odd");
            game.WaitSeconds(0.5f);
            game.CloseDialogs();
            game.BackToMap();

            Answer("/api/liveops/weekly", """
                {"success":true,"IsEnabled":true,"EndEventTime":9223372036854775807,
                "Event":{"EventTitle":"An odd week","ListTitleTranslations":[null],"ListSteps":[null],"ScoringActionType":99}}
                """);
            game.OpenScreen(MpWeeklyEventScreen.GetScreenLink());
            game.Await("An odd week");
            game.WaitSeconds(0.5f);
            game.BackToMap();
            Answer("/api/liveops/weekly", """{"success":true,"IsEnabled":true}""");
            game.OpenScreen(MpWeeklyEventScreen.GetScreenLink());
            game.ExpectToast(Text("mp_weekly_event_disabled"));
        },
        server: server.Address);

    [Fact]
    public void The_makers_message_is_shown_once_to_whoever_comes_back() => GameDriver.PlayWorld(
        game =>
        {
            game.Restart("tr");
            game.CloseDialogs();
            game.Restart("tr");
            game.Await("İki efsane, iki hafta");
            game.Look("message-of-the-day");
            game.Press(Keys.Escape);
            game.Restart("tr");
            game.WaitUntil(() => BackendService.Instance.IsLoggedIn && LiveOpsManager.Instance.GetCurrentIamMessage() != null);
            game.WaitSeconds(1.5f);
            Assert.Null(game.TryFind("WelcomePopup"));
        },
        server: server.Address);

    private void Answer(string path, string json) => (trouble.Where, trouble.Answer) = (path, http => http.Response.WriteAsync(json));
}
