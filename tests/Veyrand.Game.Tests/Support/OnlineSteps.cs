using Veyrand.Core.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Tests.Support;

/// <summary>What tests with a real server have in common.</summary>
public static class OnlineSteps
{
    /// <summary>Waits until the login and all that follows it has arrived.</summary>
    public static void LogIn(this GameDriver game) => game.Finish(BackendService.Instance.Login());

    public static void Finish(this GameDriver game, Task task) => game.WaitUntil(() => task.IsCompleted, 30f);

    public static T Finish<T>(this GameDriver game, Task<T> task)
    {
        game.Finish((Task)task);
        return task.Result;
    }

    public static void BackToMap(this GameDriver game)
    {
        game.Window.Stage.Root.GetComponentInChildren<ScreenManager>().GoBackToMapScreen();
        game.WaitSeconds(0.3f);
    }

    /// <summary>Waits for something that an answer of the server brings, and for the window to be uncovered.</summary>
    public static void Await(this GameDriver game, string idOrText)
    {
        game.WaitUntil(() => game.TryFind(idOrText) != null && game.TryFind("BusyPopup") == null);
        game.WaitSeconds(0.3f);
    }

    /// <summary>Waits for a toast and clicks it away.</summary>
    public static void ExpectToast(this GameDriver game, string text)
    {
        game.WaitUntil(() => game.TryFind(text) != null);
        game.WaitSeconds(0.3f);
        game.Click(text);
        game.WaitSeconds(0.3f);
    }

    public static void Fill(this GameDriver game, string fieldId, string text)
    {
        game.Find<TextField>(fieldId).Text = "";
        game.Click(fieldId);
        game.Type(text);
    }
}
