using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Pastimes;

/// <summary>A piece that can be forged, and the components it is made of.</summary>
public class VeyrandForgeCraftRecipe
{
    public string Id = RandomExtension.GenerateShortId();
    public string DebugName;
    public TextAndTranslation ItemNameFormatterAndTranslations;
    public Sprite Icon;
    public List<VeyrandForgeComponentMetadata.ForgeComponentType> ListComponentTypes = [];

    public string GetItemName(string materialName) => ItemNameFormatterAndTranslations.GetText().Replace("{COMPONENT}", materialName, StringComparison.Ordinal);
}
