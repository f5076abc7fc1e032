/*
 * Describes a spell as data: who may cast it, what it costs, whom it needs as a target and what it
 * changes. VeyrandMagicEngine checks the level and learning, and VeyrandMagicSavedData counts the
 * cooldown. The effects are only described here, not applied: GetEffectsLabel asks each one for
 * its label and joins the results into one text.
 */
using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>A spell, its price and its effects.</summary>
public class VeyrandSpellMetadata : VeyrandGenericMetadataEntity
{
    public SpellCategory Category;
    public int MagicPointsCost;
    /// <summary>
    /// Counted from the day of the last cast; with 0 the spell's own wait is over on that same day.
    /// </summary>
    public int CooldownDays;
    /// <summary>
    /// The default of 1 leaves a spell open to characters who are not magicians.
    /// </summary>
    public int RequiredLevel = 1;
    /// <summary>
    /// Compared with the total learning of magicians only; IsSpellUnlocked ignores it for others.
    /// </summary>
    public int MinLearning;
    public bool RequiresNpcTarget = true;
    public bool IsTargettingSelf;
    public bool RequiresProvinceTarget;
    public List<VeyrandSpellEffect> ListEffects = [];
    public List<VeyrandSpellEffect> ListFailureEffects = [];
    public LongTextAndTranslation DescriptionAndTranslations;
    public LongTextAndTranslation SuccessTextAndTranslations;
    public LongTextAndTranslation FailureTextAndTranslations;

    public enum SpellCategory
    {
        None = 0,
        Black = 1,
        White = 2,
    }

    public enum SpellCastingResult
    {
        Success = 0,
        Failure = 1,
        Scam = 2,
    }

    /// <summary>
    /// Each magic point is worth 20 gold, so a spell of 5 points costs 100.
    /// </summary>
    public int GetGoldPrice() => 20 * MagicPointsCost;

    public string GetDescription(VeyrandNpc npc)
    {
        var engine = DataContainer.Instance.ProceduralTextEngine;
        // The lord's text is filled in first, and the general replacement then runs over the
        // result, so it also sees what the first step put in.
        return engine.ReplaceAllProceduralText(engine.ReplaceLordNpcText(DescriptionAndTranslations.GetText(), npc), '|');
    }

    public string GetSuccessText() => SuccessTextAndTranslations.GetText();

    public string GetFailureText() => FailureTextAndTranslations.GetText();

    public string GetEffectsLabel(IStringProvider stringProvider)
    {
        var labels = string.Join(", ", ListEffects.Select(effect => effect.GetLabel(stringProvider)));
        // A spell without effects gives an empty text instead of the surrounding sentence with
        // nothing in it.
        return labels.Length == 0 ? "" : StringExtensions.FromHtmlComplete(stringProvider.GetString("magic_effects", labels));
    }

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new VeyrandTranslationEntityList(NameAndTranslations),
        new VeyrandTranslationEntityList(DescriptionAndTranslations),
        new VeyrandTranslationEntityList(SuccessTextAndTranslations),
        new VeyrandTranslationEntityList(FailureTextAndTranslations),
    ];

    /// <summary>One thing that a spell changes.</summary>
    public class VeyrandSpellEffect
    {
        public SpellEffectType Type;
        public int ValueInt;
        public string ValueString;
        /// <summary>
        /// Read for the label of ChangeAttribute only, where its number is the index into the
        /// "npc_attributes" texts; the enum and that array must keep the same order.
        /// </summary>
        public VeyrandNpc.AttributeType AffectedAttribute;
        public bool IsForeignTargetCounty;

        public enum SpellEffectType
        {
            None = 0,
            ChangeHealth = 1,
            ChangeRelationship = 2,
            ChangeCountyOpinion = 3,
            ChangeGold = 4,
            ChangeSacredPoints = 5,
            ChangeLegacyPoints = 6,
            AddSoldiersToWar = 7,
            ChangeAttribute = 8,
            ChangeAggressiveness = 9,
            ChangeGreedyness = 10,
        }

        public string GetLabel(IStringProvider stringProvider)
        {
            var signed = ValueInt.FormatForBonus();
            // Everything below 1 counts as a loss, so 0 takes the decreasing text too.
            var isLoss = ValueInt < 1;
            // Health and relationship state the direction in their text, so they get the bare
            // amount: -5 picks the decrease text with 5. County opinion has one text for both
            // directions and carries the sign in the number, as +5, -5 or +0. Aggressiveness and
            // greediness show the direction without an amount. Types with no case of their own,
            // such as AddSoldiersToWar, give an empty label.
            return Type switch
            {
                SpellEffectType.ChangeHealth =>
                    stringProvider.GetString(isLoss ? "magic_effect_health_decrease" : "magic_effect_health_increase", Math.Abs(ValueInt)),
                SpellEffectType.ChangeRelationship =>
                    stringProvider.GetString(isLoss ? "magic_effect_rel_decrease" : "magic_effect_rel_increase", Math.Abs(ValueInt)),
                SpellEffectType.ChangeCountyOpinion => stringProvider.GetString(
                    "events_county_opinion_change", ValueInt.ToString("+0;-0", CultureInfo.CurrentCulture)),
                SpellEffectType.ChangeGold => signed + " COINS",
                SpellEffectType.ChangeSacredPoints => signed + " {SACREDCUR}",
                SpellEffectType.ChangeLegacyPoints => stringProvider.GetString("events_legacy_score", signed),
                SpellEffectType.ChangeAttribute => signed + stringProvider.GetStringArray("npc_attributes")[(int)AffectedAttribute],
                SpellEffectType.ChangeAggressiveness =>
                    stringProvider.GetString(isLoss ? "magic_effect_reduce_aggressiveness" : "magic_effect_increase_aggressiveness"),
                SpellEffectType.ChangeGreedyness => stringProvider.GetString(isLoss ? "magic_effect_reduce_greedyness" : "magic_effect_increase_greedyness"),
                _ => "",
            };
        }
    }
}
