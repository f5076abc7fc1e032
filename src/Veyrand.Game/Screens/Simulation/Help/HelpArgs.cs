using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>Which help article to open.</summary>
public class HelpArgs : INavigationArgs
{
    public HelpArgs(string referenceId) => ReferenceId = referenceId;

    public string ReferenceId { get; set; }
}
