namespace Veyrand.Sports.Careers;

/// <summary>An ability that a player owns; it starts at level 0.</summary>
public class EpicPlayerAbility
{
    public string AbilityId;
    public int Level;
}
