using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Online;

/// <summary>A clan that players can join for one contest.</summary>
public class MpClanMetadata : VeyrandGenericMetadataEntity
{
    public int ClanId;
    [MustBeSet]
    public Sprite Icon;
    [MustBeSet]
    public LongTextAndTranslation DescriptionAndTranslations;
    public Rgba Color;

    public string GetDescription() => DescriptionAndTranslations.GetText();

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        .. base.GetListOfTextAndTranslations(),
        new(nameof(DescriptionAndTranslations), DescriptionAndTranslations.Text, DescriptionAndTranslations.ListTranslations),
    ];
}
