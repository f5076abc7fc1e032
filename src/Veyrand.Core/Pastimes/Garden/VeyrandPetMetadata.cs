/*
 * Describes a kind of pet by its icon, rarity and names, for the garden to pick from when it
 * unlocks one.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>A kind of creature that an expedition can bring home.</summary>
public class VeyrandPetMetadata : VeyrandGenericMetadataEntity
{
    public Sprite Icon;
    public string RemoteImageUrl;
    public VeyrandTournamentItemMetadata.ItemRarity Rarity;

    /// <summary>
    /// RemoteImageUrl is a name without extension; when it is null or empty the result is null.
    /// </summary>
    public string GetAvatarUrl() =>
        string.IsNullOrEmpty(RemoteImageUrl) ? null : ContentServer.GetAddress("/public/data/cdn/gfx/pets/" + RemoteImageUrl + ".png");

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => [new VeyrandTranslationEntityList(NameAndTranslations)];
}
