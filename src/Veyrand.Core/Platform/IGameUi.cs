using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Platform;

/// <summary>What the simulation asks of the interface. Without a window an answering double takes its place.</summary>
public interface IGameUi
{
    /// <summary>Shows the event and completes once the player has closed it, after its rewards were applied.</summary>
    Task<bool> ShowEvent(VeyrandTriggerEvent triggerEvent);

    void ShowAchievementUnlockToast(Achievement achievement);

    void Toast(string text);

    /// <summary>Shows a message that waits for the player to close it.</summary>
    Task ShowMessage(string title, string text);

    /// <summary>Opens the screen of this link, such as "Kingdom/Laws".</summary>
    void OpenScreen(string link, object args = null);

    /// <summary>Tells the open game screen that a day has passed.</summary>
    void OnGameloopUpdate();
}
