using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>An engine of which there is one. It signs up to be restarted when it is made, and goes with the container it has signed up with.</summary>
public abstract class SportsEngine<T>
    where T : SportsEngine<T>, new()
{
    private static T instance;
    private static DataContainer container;

    public static T GetInstance()
    {
        if (container != DataContainer.Instance)
        {
            container = DataContainer.Instance;
            instance = new T();
            container.SignUpForRestart(instance.RestartGame);
        }

        return instance;
    }

    /// <summary>Forgets the league that was played; nothing stored changes.</summary>
    public abstract void RestartGame();
}
