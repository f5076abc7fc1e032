namespace Veyrand.Core.Characters;

/// <summary>A plain character: everybody of the kingdom game and of its dungeons derives from it.</summary>
public class GenericNpc : Npc
{
    public GenericNpc()
    {
    }

    public GenericNpc(string id)
        : base(id)
    {
    }

    public bool CanHaveNickname => string.IsNullOrEmpty(Nickname);
}
