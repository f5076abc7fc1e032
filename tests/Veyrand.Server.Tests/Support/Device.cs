using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;

namespace Veyrand.Server.Tests.Support;

/// <summary>A player's computer, with a store of its own. Only the one that was started last is running.</summary>
public sealed class Device : IDisposable
{
    private readonly HeadlessPlatform platform = HeadlessPlatform.Install();

    public HeadlessHost Host => platform.Host;

    public string Tag { get; private set; }

    /// <summary>Runs the game thread until the task is done.</summary>
    public static void Wait(Task task) => ((HeadlessMainThread)GamePlatform.MainThread).Complete(task);

    public static T Wait<T>(Task<T> task) => ((HeadlessMainThread)GamePlatform.MainThread).Complete(task);

    /// <summary>For what the game does without anybody waiting for it.</summary>
    public static void WaitUntil(Func<bool> holds) => Wait(Poll(holds));

    /// <summary>Has the running game go online.</summary>
    public static void LogIn(ServerConnection connection)
    {
        GamePlatform.Connect(connection);
        Wait(BackendService.Instance.Login());
    }

    public Device Start(TestServer server) => Start(ServerConnection.To(server.Address));

    /// <summary>A new run of the program, up to the end of its login.</summary>
    public Device Start(ServerConnection connection)
    {
        SaveQueue.Wait();
        FreshProcess.Begin();
        (GamePlatform.Host, GamePlatform.MainThread, GamePlatform.Audio, GamePlatform.Ui) = (Host, platform.MainThread, platform.Audio, platform.Ui);
        platform.MainThread.Install();
        TranslationService.SetInstance(null);
        GamePlatform.Connect(connection);
        DataContainer.Instance.Init();
        DataContainer.Instance.DataSaver = new DataSaver();
        TranslationService.Instance.SetTranslationsAllowedStatus(true);
        Wait(BackendService.Instance.Login());
        Tag = BackendService.Instance.GetGamerTag();
        return this;
    }

    public void Dispose()
    {
        platform.Dispose();
        FreshProcess.Begin();
    }

    private static async Task Poll(Func<bool> holds)
    {
        while (!holds())
        {
            await Task.Delay(2);
        }
    }
}
