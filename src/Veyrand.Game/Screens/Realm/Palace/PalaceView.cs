using Myra.Graphics2D.UI;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>The palace as it looks today: each building appears in the picture when its masons begin.</summary>
public sealed class PalaceView : OrvantaComponent
{
    private const float OpacityUnderScaffolding = 0.45f;

    /// <summary>A picture in the layout that has the id of a building stands for it.</summary>
    public void SetPalace(VeyrandPalaceData palace)
    {
        foreach (var picture in ((Container)Widget).Widgets.Where(picture => !string.IsNullOrEmpty(picture.Id)))
        {
            var isBuilt = palace.HasBuilt(picture.Id);
            picture.Visible = isBuilt || palace.CurrentConstructionBuilding?.MetadataId == picture.Id;
            picture.Tooltip = VeyrandPalaceEngine.Instance.Metadatas.GetBuildingMetadataById(picture.Id)?.GetName();
            picture.Opacity = isBuilt ? 1f : OpacityUnderScaffolding;
        }
    }
}
