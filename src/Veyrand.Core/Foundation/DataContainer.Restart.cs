using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Foundation;

/// <summary>What is forgotten when a game is left.</summary>
public partial class DataContainer
{
    private readonly List<Action> restarts = [];

    /// <summary>For whoever keeps something of the running game and is not known here: he is called at every <see cref="RestartGame"/>.</summary>
    public void SignUpForRestart(Action restart) => restarts.Add(restart);

    /// <summary>Forgets the game that is being left; what belongs to the device and the account stays.</summary>
    public void RestartGame()
    {
        ChroniclerEngine.GetInstance().RestartGame();
        BountyEngine.GetInstance().RestartGame();
        foreach (var restart in restarts.ToList())
        {
            restart();
        }
    }
}
