/*
 * Keeps the coach's monuments in the container's souvenir list. BuildSouvenir adds one with a
 * generated text, DeleteSouvenir removes one, and both save the list at once; the other methods
 * only search it. Adding and removing rely on GetListSouvenirs handing out the very list that
 * SaveListSouvenirs stores.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>The statues, plaques and banners that the coach raises to his club's great moments.</summary>
public partial class StadiumEngine
{
    public void BuildSouvenir(
        IStringProvider stringProvider,
        Souvenir souvenir,
        StadiumSouvenir.SouvenirSection section,
        StadiumSouvenir.SouvenirMonumentType type,
        string entityId,
        string entityName,
        object entity)
    {
        // Needs at least one text of this monument type in the catalogue, as the drawn text is
        // used without a null check.
        var description = StadiumData.GetRandomSouvenirTextMetadataByType(type).GenerateDescription(stringProvider, souvenir, entityName, section, entity);
        StadiumContainer.GetListSouvenirs().Add(new StadiumSouvenir(section, souvenir.Type, type, entityId, entityName, description, souvenir.Year)
        {
            EndBuilding = SportsClock.Now.AddHours(24),
        });
        StadiumContainer.SaveListSouvenirs();
    }

    public List<StadiumSouvenir> GetListSouvenirsBySection(StadiumSouvenir.SouvenirSection section) =>
        StadiumContainer.GetListSouvenirs().FindAll(souvenir => souvenir.Section == section);

    /// <summary>
    /// Answers the first one under construction in list order, or null. BuildSouvenir sets the end
    /// of construction 24 hours ahead.
    /// </summary>
    public StadiumSouvenir GetCurrentlyBuildingSouvenir() => StadiumContainer.GetListSouvenirs().Find(souvenir => souvenir.IsBuilding());

    public StadiumSouvenir GetSouvenirById(string id) => StadiumContainer.GetListSouvenirs().Find(souvenir => souvenir.Id == id);

    public void DeleteSouvenir(string id)
    {
        StadiumContainer.GetListSouvenirs().RemoveAll(souvenir => souvenir.Id == id);
        StadiumContainer.SaveListSouvenirs();
    }
}
