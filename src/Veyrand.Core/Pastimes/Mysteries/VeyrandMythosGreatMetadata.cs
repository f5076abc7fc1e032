/*
 * Describes one great old one: its texts, its price and waiting time, the events of its story and
 * the kind of person it may happen to. VeyrandMythosEngine reads these values to start an
 * investigation, choose the target and pick each event.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>A great old one that can be investigated.</summary>
public class VeyrandMythosGreatMetadata : VeyrandGenericMetadataEntity
{
    public TextAndTranslation SubtitleAndTranslations;

    /// <summary>All that is known of him before anybody has looked.</summary>
    public TextAndTranslation RumourAndTranslations;
    public LongTextAndTranslation UnlockTextAndTranslations;
    public Sprite Icon;
    public string EventImageUrl;
    public bool IsUltimateGreatOne;
    /// <summary>
    /// Days from the start of the investigation until its opening event may come.
    /// </summary>
    public int UnlockTimeDays;
    public int UnlockPrice;
    public VeyrandTriggerEvent.TriggerEvent StartTriggerEvent;
    /// <summary>
    /// One is drawn at random for each turn between the opening and the end, so the same one can
    /// come again.
    /// </summary>
    public List<VeyrandTriggerEvent.TriggerEvent> ListPeripetiesEvents = [];
    public VeyrandTriggerEvent.TriggerEvent EndTriggerEvent;
    /// <summary>
    /// Raised by 1 for the player when the investigation starts, not when it ends.
    /// </summary>
    public VeyrandNpc.AttributeType BonusAttribute;
    public bool RequiresRulingTargetNpc;
    /// <summary>
    /// Makes the player's children over 4 the first choice as target.
    /// </summary>
    public bool CanTargetChild;

    public string GetSubtitle() => SubtitleAndTranslations.GetText();

    public string GetUnlockText() => UnlockTextAndTranslations.GetText();

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new VeyrandTranslationEntityList(NameAndTranslations),
        new VeyrandTranslationEntityList(SubtitleAndTranslations),
        new VeyrandTranslationEntityList(UnlockTextAndTranslations),
        new VeyrandTranslationEntityList(RumourAndTranslations),
    ];
}
