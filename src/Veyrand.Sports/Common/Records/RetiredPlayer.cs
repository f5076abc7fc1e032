using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>A player who has left the league, as it remembers him.</summary>
[Stored]
public class RetiredPlayer : Npc
{
    public string Position;
    public int JerseyNumber;
    public bool IsNumberRetired;
    public bool IsStarter;
    public bool IsHallOfFame;
    public bool IsMvp;
    public bool IsAllStar;

    public RetiredPlayer()
    {
    }

    public RetiredPlayer(string id, string name)
        : base(id) => Name = name;

    public override string ToString() => Name;
}
