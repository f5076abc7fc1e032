/*
 * Couples a phrase with optional requirements, which GetListTokenSamples tests before a draw; the
 * sample itself checks nothing.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>A phrase that only some characters would use.</summary>
public class VeyrandProceduralTokenSample
{
    public LongTextAndTranslation SampleTextAndTranslations;
    /// <summary>
    /// The list below counts only while this is set; set with an empty list, it fits nobody.
    /// </summary>
    public bool RequiresReligion;
    public List<VeyrandReligionMetadata.ReligionType> ListRequiredReligionTypes = [];
    public bool RequiresCulture;
    public List<VeyrandNpc.Culture> ListRequiredCultures = [];
    public bool RequiresTrait;
    public VeyrandNpcTraitMetadata.TraitType RequiredTrait;

    public string GenerateText() => SampleTextAndTranslations.GetText();
}
