using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>A note that the user has written.</summary>
[Stored]
public class PlayerNote
{
    public string Id { get; set; } = RandomExtension.GenerateShortId();

    public string Title;
    public string Note;
}
