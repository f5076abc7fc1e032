using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Pastimes;

/// <summary>An animal that can be hunted.</summary>
public class VeyrandHuntAnimal : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations;
    public HuntRegion Region;
    public Sprite Icon;
    public string RemoteIconUrl;
    public int Level = 1;

    public enum HuntRegion
    {
        WesternEurope = 0,
        EasternEurope = 1,
        Birds = 2,
        MiddleEast = 3,
        NorthAfrica = 4,
    }

    public enum HuntDifficulty
    {
        Easy = 0,
        Regular = 1,
        Hard = 2,
        Epic = 3,
    }

    public bool HasRemoteIcon => !string.IsNullOrEmpty(RemoteIconUrl);

    public string GetName() => NameAndTranslations.GetText();

    public HuntDifficulty GetDifficulty() => Level switch
    {
        < 4 => HuntDifficulty.Easy,
        < 7 => HuntDifficulty.Regular,
        < 9 => HuntDifficulty.Hard,
        _ => HuntDifficulty.Epic,
    };

    public virtual string GetTranslatableKey() => Id;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => [new VeyrandTranslationEntityList(NameAndTranslations)];
}
