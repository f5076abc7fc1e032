using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>A kind of monster in human shape.</summary>
public class VeyrandMonsterMetadata : VeyrandGenericMetadataEntity
{
    public MonsterType Type;
    public string MaleAvatarPath;
    public string FemaleAvatarPath;
    public int ForcedAttributeEconomy = -1;
    public int ForcedAttributeDiplomacy = -1;
    public int ForcedAttributeIntrigue = -1;
    public int ForcedAttributeWar = -1;
    public int ForcedAttributeLearning = -1;

    public enum MonsterType
    {
        Vampire = 0,
        Werewolf = 1,
        Mummy = 2,
    }

    public void ApplyCharacteristicsToNpc(VeyrandNpc npc)
    {
        npc.AttributeEconomy = Force(ForcedAttributeEconomy, npc.AttributeEconomy);
        npc.AttributeDiplomacy = Force(ForcedAttributeDiplomacy, npc.AttributeDiplomacy);
        npc.AttributeIntrigue = Force(ForcedAttributeIntrigue, npc.AttributeIntrigue);
        npc.AttributeWar = Force(ForcedAttributeWar, npc.AttributeWar);
        npc.AttributeLearning = Force(ForcedAttributeLearning, npc.AttributeLearning);
    }

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => [new VeyrandTranslationEntityList(NameAndTranslations)];

    private static int Force(int forced, int own) => forced >= 0 ? forced : own;
}
