using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>The games of one day, stored under a key of their own.</summary>
[Stored]
public abstract class GameDay
{
    public string id = RandomExtension.GenerateId();

    /// <summary>Drops what must not be stored.</summary>
    public abstract void PrepareForSave();
}
