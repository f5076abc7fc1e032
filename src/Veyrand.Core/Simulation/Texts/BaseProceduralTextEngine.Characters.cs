/*
 * Fills the parts of a text that depend on a character, as partner to the general steps of
 * ReplaceAllProceduralText, which does not call these methods. ReplaceAllTargetTexts handles one
 * character, pronouns first and then the surprise expression; ReplaceLordNpcText handles the
 * player's titles and, on request, his pronouns. The second character has tokens of his own,
 * chosen by isSecondNpc. Values come through delegates, so a title is built or a phrase drawn only
 * when its token occurs.
 */
using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>Words that depend on a character: pronouns, titles, expressions.</summary>
public partial class BaseProceduralTextEngine
{
    /// <summary>Fills pronouns. In a text about two characters the second one goes first, since its words contain those of the first.</summary>
    public string ReplaceGenderTexts(string text, INpc npc, bool isSecondNpc = false)
    {
        text = GenderForms.Choose(text, isSecondNpc ? GenderForms.SecondTarget : GenderForms.Target, npc.IsFemale());
        text = ReplaceWhole(text, isSecondNpc ? GENDER_ARTICLE_UPPER_TOKEN2 : GENDER_ARTICLE_UPPER_TOKEN, () => npc.GetGenderArticle().UcFirst());
        text = ReplaceWhole(text, isSecondNpc ? GENDER_ARTICLE_TOKEN2 : GENDER_ARTICLE_TOKEN, npc.GetGenderArticle);
        text = ReplaceWhole(text, isSecondNpc ? GENDER_OWNING_UPPER_TOKEN2 : GENDER_OWNING_UPPER_TOKEN, () => npc.GetGenderOwning().UcFirst());
        text = ReplaceWhole(text, isSecondNpc ? GENDER_OWNING_TOKEN2 : GENDER_OWNING_TOKEN, npc.GetGenderOwning);
        text = ReplaceWhole(text, isSecondNpc ? GENDER_QUALIFIER_TOKEN2 : GENDER_QUALIFIER_TOKEN, npc.GetGenderQualifier);
        // The suffix skips the whole-word test, so it is also filled where it touches the word it
        // belongs to.
        return Replace(text, isSecondNpc ? GENDER_FEMALE_SUFFIX2 : GENDER_FEMALE_SUFFIX, npc.GetGenderSuffix);
    }

    /// <summary>The player may have typed "HERBERT", who is nobody's "HER".</summary>
    private static string ReplaceWhole(string text, string token, Func<string> value) => text.Contains(token, StringComparison.Ordinal)
        ? Regex.Replace(text, char.IsLetter(token[0]) ? $@"(?<!\p{{L}}){token}(?!\p{{L}})" : Regex.Escape(token), _ => value())
        : text;

    public string ReplaceLordNpcText(string text, VeyrandNpc playerNpc, bool replaceGenderTextsAsWell = false)
    {
        text = GenderForms.Choose(text, GenderForms.Player, playerNpc.IsFemale());
        // The longer token goes first: if the bare "LORD" were replaced before it, "{MLORD}" would
        // turn into "{M", the title and "}". The same holds for "{LORD}", whose braces would stay
        // in the text.
        text = Replace(text, "{MLORD}", () => playerNpc.GetLordTitle(true));
        text = Replace(text, "{LORD}", () => playerNpc.GetLordTitle(false));
        text = Replace(text, "LORD", () => playerNpc.GetLordTitle(false));
        text = Replace(text, "{{UFATHER}}", () => playerNpc.GetParentTitle().UcFirst());
        text = Replace(text, "{{FATHER}}", playerNpc.GetParentTitle);
        text = Replace(text, "{{PLAYER_FEMALE_SUFFIX}}", playerNpc.GetGenderSuffix);
        return replaceGenderTextsAsWell ? ReplaceGenderTexts(text, playerNpc) : text;
    }

    /// <summary>
    /// Pronouns are filled before the phrase is drawn, so the phrase goes in without passing
    /// through ReplaceGenderTexts here.
    /// </summary>
    public string ReplaceAllTargetTexts(string text, VeyrandNpc targetNpc, bool isSecondNpc) =>
        ReplaceTargetTokenText(ReplaceGenderTexts(text, targetNpc, isSecondNpc), targetNpc, isSecondNpc);

    public string ReplaceTargetTokenText(string text, VeyrandNpc targetNpc, bool isSecondNpc) => ReplaceTextForTokenSamples(
        text,
        isSecondNpc ? SURPRISE_EXPRESSION_TOKEN_TARGET2 : SURPRISE_EXPRESSION_TOKEN_TARGET,
        ProceduralTextMetadata?.ListSurpriseExpressionTokenSamples,
        targetNpc);

    /// <summary>
    /// The samples are filtered only if the token occurs. A draw that yields null, or a phrase
    /// without text, removes the token.
    /// </summary>
    public string ReplaceTextForTokenSamples(string baseText, string token, List<VeyrandProceduralTokenSample> listBaseSamples, VeyrandNpc npc) =>
        Replace(baseText, token, () => RandomExtension.SampleWording(GetListTokenSamples(listBaseSamples, npc))?.GenerateText() ?? "");

    /// <summary>The phrases that this character would use.</summary>
    public List<VeyrandProceduralTokenSample> GetListTokenSamples(List<VeyrandProceduralTokenSample> listBaseSamples, VeyrandNpc npc)
    {
        // A character without a religion counts as type None, so a sample that requires a religion
        // still fits him if its list names None.
        var religion = npc.HasReligion ? VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(npc.CurrentReligionId) : null;
        var religionType = religion?.Type ?? VeyrandReligionMetadata.ReligionType.None;
        // A requirement counts only while its flag is set, and those that are set must all hold. A
        // sample without flags therefore fits everyone, and a null list gives an empty result.
        return (listBaseSamples ?? []).FindAll(sample =>
            (!sample.RequiresCulture || sample.ListRequiredCultures.Contains(npc.CharacterCulture))
            && (!sample.RequiresReligion || sample.ListRequiredReligionTypes.Contains(religionType))
            && (!sample.RequiresTrait || VeyrandNpcTraitEngine.Instance.HasNpcTrait(npc, sample.RequiredTrait)));
    }
}
