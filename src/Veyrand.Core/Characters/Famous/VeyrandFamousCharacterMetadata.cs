using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Characters;

/// <summary>A figure of history who steps into the world in a given year.</summary>
public class VeyrandFamousCharacterMetadata : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string FirstName;

    public string LastName;
    public TextAndTranslation NicknameAndTranslations;

    [MustBeSet]
    public int Age;

    public bool IsFemale;
    public string Avatar;
    public VeyrandNpc.Culture Culture;
    public VeyrandNpc.Culture Race;
    public bool IsReligiousCharacter;
    public VeyrandReligionMetadata.ReligionType Religion = VeyrandReligionMetadata.ReligionType.Catholic;
    public int AttributeEconomy;
    public int AttributeDiplomacy;
    public int AttributeIntrigue;
    public int AttributeWar;
    public int AttributeLearning;

    [MustBeSet]
    public int SpawnYear;

    public bool IsSpawningInSpecificProvince = true;

    [MapName(MapNameAttribute.Kind.Province)]
    public string SpawnProvinceName;

    public bool IsSpawningInSpecificCulture;
    public VeyrandNpc.Culture SpawnCulture;
    public bool IsSpawningInSpecificReligion;
    public VeyrandReligionMetadata.ReligionType SpawnReligion;

    [MustBeSet]
    public LongTextAndTranslation SpawnChronicleTextAndTranslations;

    public bool CanBuildTemples;
    public bool CanProgressTechnology;
    public bool CanSaveProvince;

    public string GetName() => FirstName;

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new VeyrandTranslationEntityList(
            "SpawnChronicleTextAndTranslations", SpawnChronicleTextAndTranslations?.Text, SpawnChronicleTextAndTranslations?.ListTranslations),
        new VeyrandTranslationEntityList("NicknameAndTranslations", NicknameAndTranslations?.Text, NicknameAndTranslations?.ListTranslations),
    ];
}
