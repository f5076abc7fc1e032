namespace Veyrand.Core.Sports;

/// <summary>The common shape of the sports leagues' engines, which sleep in the kingdom game.</summary>
public abstract class SportsEngine<T>
    where T : SportsEngine<T>, new()
{
    private static T instance;

    public static T GetInstance() => instance ??= new T();

    /// <summary>Forgets the league that was played.</summary>
    public virtual void RestartGame()
    {
    }
}
