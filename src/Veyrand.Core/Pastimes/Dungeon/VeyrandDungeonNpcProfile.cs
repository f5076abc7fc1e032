/*
 * Turns a character of the realm into a dungeon fighter, copying its attributes once and leaving
 * the character itself untouched.
 */
using Veyrand.Core.Characters;

namespace Veyrand.Core.Pastimes;

/// <summary>A character of the realm who went down into a dungeon.</summary>
public class VeyrandDungeonNpcProfile : VeyrandDungeonCharacter
{
    public string NpcId { get; set; }

    public override bool IsNpc() => true;

    public void GenerateFromNpc(VeyrandNpc npc)
    {
        NpcId = npc.Id;
        Avatar = npc.Avatar;
        Name = npc.FirstName;
        Gender = npc.Gender;
        // The range 0 to 5 keeps a strong ruler from outweighing the dice.
        Strength = Math.Clamp(npc.AttributeWar, 0, 5);
        Dexterity = Math.Clamp(npc.AttributeIntrigue, 0, 5);
        Constitution = Math.Clamp(npc.AttributeWar, 0, 5);
        Intelligence = Math.Clamp(npc.AttributeLearning, 0, 5);
        Charisma = Math.Clamp(npc.AttributeDiplomacy, 0, 5);
        Attack = 1;
        // Set after Constitution, on which it depends: a war attribute of 9 is cut to 5 and gives
        // 15 health. Calling this again would heal the fighter fully.
        TotalHealth = CurrentHealth = Constitution + 10;
    }
}
