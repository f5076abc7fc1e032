using System.Globalization;
using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Simulation;

/// <summary>Filling an event's texts with names, titles and gendered words.</summary>
public partial class VeyrandTriggerEvent
{
    // The words of the second target contain those of the first ("TARGET2"), so it is filled first whatever the order of the parameters.
    private static readonly string[] SecondTargetKeys = [CONST_KEY_TARGET2, CONST_KEY_TARGET2_KEYWORD];

    private const int FULL_CHESTS = 300;

    private static BaseProceduralTextEngine TextEngine => DataContainer.Instance.ProceduralTextEngine;

    /// <summary>Attaches what the event speaks of and fills its texts. Called once on a fresh copy.</summary>
    public void SetParameters(Dictionary<string, object> parameters, VeyrandNpc playerNpc)
    {
        this.parameters = parameters;
        if (string.IsNullOrEmpty(Title))
        {
            return;
        }

        Title = TransformTextFromParameters(GetTitle(), playerNpc, false);
        ListTitleTranslations = [];
        var translated = Translation.FilterListForLanguage(ListListPossibleTextsTranslations, false).ConvertAll(wording => wording.Text);
        var text = VeyrandEventDirectorEngine.Instance.EventDirectorData.GetWording(Id, translated.Count > 0 ? translated : ListPossibleTexts);
        parametersText = TransformTextFromParameters(text + GetRumourOfGold(), playerNpc, true);
        foreach (var choice in ListChoices)
        {
            choice.Label = TransformTextFromParameters(choice.GetLabel(), playerNpc, false);
            choice.SuccessText = TransformTextFromParameters(choice.GetSuccessText(), playerNpc, false);
            choice.FailureText = TransformTextFromParameters(choice.GetFailureText(), playerNpc, false);
            choice.ListLabelTranslations = [];
            choice.ListSuccessTextTranslations = [];
            choice.ListFailureTextTranslations = [];
        }
    }

    /// <summary>Events of older games weren't raised with all that their texts name today. That is left out, with the colon that leads to it.</summary>
    public void LeaveOutWhatOlderGamesDidNotTell() =>
        parametersText = parametersText == null ? null : WordsOfLaterGames().Replace(parametersText, "");

    public string TransformTextFromParameters(string transformedText, VeyrandNpc playerNpc, bool isMainText)
    {
        if (string.IsNullOrEmpty(transformedText))
        {
            return transformedText;
        }

        var text = playerNpc == null
            ? transformedText
            : ReplaceEnemy(TextEngine.ReplaceLordNpcText(AgreeWithLord(transformedText, playerNpc), playerNpc), playerNpc);
        foreach (var (key, value) in (parameters ?? []).OrderBy(pair => SecondTargetKeys.Contains(pair.Key) ? 0 : 1).ToList())
        {
            if (value != null)
            {
                text = ReplaceParameter(text, key, value);
            }
        }

        if (GetTargetNpc() is { } first && GetSecondTargetNpc(null) is { } second)
        {
            text = GenderForms.Choose(text, GenderForms.Both, first.IsFemale() && second.IsFemale());
        }

        text = text.Replace("<u>", "", StringComparison.Ordinal).Replace("</u>", "", StringComparison.Ordinal);
        if (playerNpc != null)
        {
            text = text
                .ReplaceName("{PLAYER}", playerNpc.GetDisplayName(false, false, false))
                .ReplaceName("{f:PLAYER}", playerNpc.FirstName)
                .ReplaceName("{fn:PLAYER}", playerNpc.FirstName);
        }

        text = TurkishEndings.Fit(GenderForms.Choose(ReplaceOwnNames(text), null, isFemale: false));
        return isMainText && text.Contains(CONST_SOUVENIR_KEYWORD, StringComparison.Ordinal)
            ? text.Replace(CONST_SOUVENIR_KEYWORD, GetSouvenirText(playerNpc), StringComparison.Ordinal)
            : text;
    }

    /// <summary>The title, already in the player's language once the event was raised.</summary>
    public string GetTitle() => Translation.GetTranslationFromListOrDefault(Title, ListTitleTranslations);

    public string GetText() => TextEngine.ReplaceAllProceduralText(parametersText, '|');

    /// <summary>A memory of the player's that the text can call up.</summary>
    public string GetSouvenirText(VeyrandNpc playerNpc)
    {
        var chronicler = ChroniclerEngine.GetInstance();
        var souvenir = chronicler.GetRecentSouvenir(playerNpc);
        var sample = souvenir == null ? null : chronicler.ChroniclerMetadatas.GetTextSampleForSouvenir(souvenir.Type);
        sample ??= chronicler.ChroniclerMetadatas.GetTextSampleForSouvenir(VeyrandSouvenir.VeyrandSouvenirType.None);
        var text = sample?.GetText() ?? "";
        var related = souvenir == null ? null : VeyrandCharacterEngine.Instance.GetNpcById(souvenir.RelatedNpcId);
        return related == null ? text : text.ReplaceName(CONST_KEY_TARGET_KEYWORD, related.GetDisplayName(true, false, false));
    }

    /// <summary>What is said of a target who has nothing to spend, and a good deal in the cellar.</summary>
    private string GetRumourOfGold()
    {
        if (!PleadsPoverty || GetTargetNpc() is not { } target || target.Gold < Math.Max(FULL_CHESTS, 3 * GetGoldFromParameters()))
        {
            return "";
        }

        var rumours = TranslationService.Instance.GetStringArray("events_rumours_of_gold");
        return " " + rumours[target.Gold % rumours.Length];
    }

    private string ReplaceParameter(string text, string key, object value)
    {
        switch (key)
        {
            case CONST_KEY_TARGET2 or CONST_KEY_TARGET2_KEYWORD when value is VeyrandNpc second:
                return TextEngine.ReplaceAllTargetTexts(Fill(text, "TARGET2", second.GetDisplayName(true, false, false)), second, true);
            case CONST_KEY_TARGET or CONST_KEY_TARGET_KEYWORD when value is VeyrandNpc target:
                return ReplaceTarget(text, target);
            case CONST_KEY_TARGET_KINGDOM2 when value is VeyrandKingdom kingdom2:
                return text.ReplaceName(key, kingdom2.Name);
            case CONST_KEY_TARGET_KINGDOM or CONST_KEY_TARGET_KINGDOM_KEYWORD when value is VeyrandKingdom kingdom:
                return Fill(text, "TKINGDOM", kingdom.Name);
            case CONST_KEY_ATTACKER when value is VeyrandNpc attacker:
                return ReplaceCharacter(text, "ATTACKER", attacker, true);
            case CONST_KEY_CHILD when value is VeyrandNpc child:
                return ReplaceCharacter(text.ReplaceName("{f:CHILD}", child.FirstName), "CHILD", child, true);
            case CONST_KEY_HERO when value is VeyrandNpc hero:
                return ReplaceCharacter(text, "HERO", hero, false);
            case CONST_KEY_PROVINCE when value is VeyrandProvince province:
                return Fill(text, "PROVINCE", GetGoalOfMarch(GetWarFromParameters()) ?? province.Name);
            case CONST_KEY_COUNTY when value is VeyrandCounty county:
                return Fill(text, "COUNTY", county.GetName(true).Bold());
            case CONST_KEY_GOLD when value is int gold:
                // The texts say whether it is won or lost.
                return text.Replace("GOLD", Math.Abs(gold).ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal);
            case CONST_KEY_PLOT or CONST_KEY_WAR or CONST_KEY_REALM:
                return text;
            case CONST_KEY_RELIGION:
                return ReplaceReligion(text, value);
            case CONST_KEY_RELIGION2:
                // The name was stored in the language of its day; the faith itself knows today's.
                var own = GetReligionFromParameters();
                return text.ReplaceName(key, own?.GetName() ?? value.ToString()).Replace("{FAITH2}", own?.FaithText?.GetText(), StringComparison.Ordinal);
            case CONST_KEY_ORDER:
                var order = GetOrderMetadataFromParameters();
                return order == null ? text : text.ReplaceName("{ORDERNAME}", order.GetName().Bold());
            case CONST_KEY_UNIT_TYPE when Enum.TryParse<VeyrandArmyUnit.UnitType>(value.ToString(), out var soldiers):
                return text.ReplaceName(key, TranslationService.Instance.GetStringArray("army_unit_companies")[(int)soldiers]);
            default:
                return text.ReplaceName(key, value.ToString());
        }
    }

    /// <summary>The land at stake; null for a crown, since nobody marches on the realm in which he lives.</summary>
    private static string GetGoalOfMarch(VeyrandWar war) =>
        war is { TargetJob.Type: not VeyrandNpcJob.JobType.King } ? war.GetLandAtStake(VeyrandGameEngine.Instance.World) : null;

    [GeneratedRegex(@"(\s?:)?\s\{+(LAW|RANK)\}+|\{(PROMISE|DEATH|REASON)\} ")]
    private static partial Regex WordsOfLaterGames();

    private static string ReplaceTarget(string text, VeyrandNpc target)
    {
        var name = target.GetDisplayName(true, false, false);
        text = (target is VeyrandReligiousLeaderNpc leader ? leader.LeaveOutWhatTitleSays(text) : text)
            .ReplaceName(CONST_KEY_TARGET_KEYWORD, name)
            .ReplaceName("{f:TARGET}", target.FirstName)
            .ReplaceName("{fn:TARGET}", target.FirstName)
            .ReplaceName("TARGET", name);
        text = TextEngine.ReplaceAllTargetTexts(text, target, false);
        return text.Contains(CONST_KEY_TARGET_KINGDOM, StringComparison.Ordinal)
            && VeyrandGameEngine.Instance.World?.GetKingdomById(target.CurrentKingdomId) is { } kingdom
                ? Fill(text, CONST_KEY_TARGET_KINGDOM, kingdom.Name)
                : text;
    }

    private static string ReplaceCharacter(string text, string word, VeyrandNpc npc, bool withLink) =>
        TextEngine.ReplaceGenderTexts(Fill(text, word, npc.GetDisplayName(withLink, false, false)), npc);

    private static string AgreeWithLord(string text, VeyrandNpc player) => text.Contains("{{L:", StringComparison.Ordinal)
        ? GenderForms.Choose(text, GenderForms.Lord, VeyrandEventDirectorEngine.FindLiege(player)?.IsFemale() == true)
        : text;

    /// <summary>Against whom the player fights, and where he last did. Older games didn't say in which war they were raised.</summary>
    private string ReplaceEnemy(string text, VeyrandNpc player)
    {
        if (!text.Contains("{ENEMY}", StringComparison.Ordinal))
        {
            return text;
        }

        var war = GetWarFromParameters() ?? VeyrandZizedEngine.Instance.GetNpcWars(player).LastOrDefault();
        return text
            .ReplaceName("{ENEMY}", war?.GetEnemyOf(player)?.GetDisplayName(true, false, false) ?? "")
            .ReplaceName("{BATTLEFIELD}", war?.ListBattleHistory?.LastOrDefault()?.CountyName ?? "");
    }

    private string ReplaceReligion(string text, object value)
    {
        // Where two faiths quarrel over a province, its own is also {RELIGION2}; the other one is its duke's.
        var religion = Trigger == TriggerEvent.DukeWithDifferentReligionUnrest
            ? VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(GetTargetNpc()?.CurrentReligionId) ?? GetReligionFromParameters()
            : GetReligionFromParameters();
        if (religion == null)
        {
            Logger.LogError("Religion meta is null with param " + value);
            return text;
        }

        var temple = religion.TempleNameText?.GetText();
        text = religion.FillInto(text)
            .ReplaceWord("{PRIESTS}", religion.DukeJobNamePluralText?.GetText())
            .ReplaceWord("{PRIEST}", religion.DukeJobNameText?.GetText())
            .ReplaceOffice("{RELIGIOUSKING}", religion.KingJobNameText?.GetText())
            .ReplaceName("{RELIGIOUSLEADER}", religion.ReligionLeaderNameText?.GetText())
            .Replace("{RELIGIOUSGOD}", religion.GodNameText?.GetText(), StringComparison.Ordinal);
        return Glossary.IsCommonNoun(temple) ? text.ReplaceName("{TEMPLE}", temple) : text.ReplaceWord("{TEMPLE}", temple);
    }

    private static string ReplaceOwnNames(string text)
    {
        if (text.Contains(CONST_PALACE_NAME_KEYWORD, StringComparison.Ordinal))
        {
            var palace = VeyrandPalaceEngine.Instance.GetPalaceData();
            var name = palace is { HasPaidForPalace: true }
                ? palace.PalaceName
                : TranslationService.Instance.GetString("palace_title").ToLower(CultureInfo.CurrentCulture);
            text = text.Replace(CONST_PALACE_NAME_KEYWORD, name, StringComparison.Ordinal);
        }

        if (text.Contains(CONST_PET_NAME_KEYWORD, StringComparison.Ordinal))
        {
            var pet = VeyrandGardenEngine.Instance.GetFavoritePetData();
            text = text.Replace(
                CONST_PET_NAME_KEYWORD, pet == null ? TranslationService.Instance.GetString("pet_generic") : pet.Name.Bold(), StringComparison.Ordinal);
        }

        return text;
    }

    /// <summary>Replaces the word, in braces or bare.</summary>
    private static string Fill(string text, string word, string value) => text
        .ReplaceName("{" + word + "}", value)
        .ReplaceName(word, value);
}
