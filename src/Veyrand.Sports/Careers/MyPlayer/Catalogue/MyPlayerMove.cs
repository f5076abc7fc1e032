using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>A signature move, and what the feed says of it.</summary>
public class MyPlayerMove
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Name;

    public string Description;

    [MustBeSet]
    public List<string> ListPersonaMessages = [];
}
