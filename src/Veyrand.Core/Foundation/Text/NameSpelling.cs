using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Veyrand.Core.Foundation;

/// <summary>Joins a name to the word before it as the player's language wants it: "comte d'Anjou", "fille du duc Odo", "hija del duque Odo".</summary>
public static partial class NameSpelling
{
    private const string Vowels = "aeiouàâäáãåāéèêëēîïíīıôöóõøōùûüúūæœ";

    private static readonly string[] WordsOfPlace = ["près", "loin", "côté", "autour", "delà", "face"];

    /// <summary>How words and names begin whose H nobody hears: "d'Hélène", but "de Harald".</summary>
    private static readonly string[] WordsWithSilentH =
    [
        "Héroïne", "Héritage", "Hellad", "Hél", "Henri", "Héracl", "Hermi", "Hermo", "Herménég", "Hésych", "Hiéro", "Hilai", "Hilar", "Hippo", "Honor",
        "Horloge", "Hormi", "Hortens", "Hubert", "Hypat", "Hadrum",
    ];

    /// <summary>Before a name these stand without an article, and small within a sentence.</summary>
    private static readonly string[] FormsOfAddress = ["Messire", "Don", "Dom"];

    private static readonly Dictionary<string, string[]> WordsWithoutArticle = new()
    {
        [TranslationService.FRENCH_CODE] =
        [
            "le", "la", "un", "une", "ce", "cette", "mon", "ma", "votre", "son", "sa", "notre", "leur", "cher", "chère", "nommé", "nommée", "du", "au",
            "capitaine", "nouveau", "nouvelle",
        ],
        [TranslationService.SPANISH_CODE] =
        [
            "el", "la", "un", "una", "mi", "tu", "su", "vuestro", "vuestra", "querido", "querida", "llamado", "llamada", "del", "al", "capitán",
            "capitana", "nuevo", "nueva",
        ],
        [TranslationService.PT_CODE] =
        [
            "o", "um", "uma", "meu", "minha", "seu", "sua", "caro", "cara", "chamado", "chamada", "do", "da", "ao", "no", "na", "pelo", "pela",
            "capitão", "novo", "nova",
            "capitã",
        ],
    };

    /// <summary>With these words behind a comma a sentence goes on about somebody; with any other it may speak to him, or list what he has.</summary>
    private static readonly string[] Asides =
    [
        "qui ", "que ", "qu'", "dont ", "où ", "à qui ", "de qui ", "alias ", "dit-", "capitaine ", "cuy", "a quien ", "de quien ", "al mando ", "del ",
        "a su lado", "a tu lado", "cuj", "a quem ", "de quem ", "vulgo ", "dizem", "do ", "de ", "ao lado", "{{T", "le mari ", "la femme ", "el marido ",
        "la mujer ", "marido d", "mulher d", "à la tête ", "chef d", "máxima ", "chefe d", "tu {{T",
        "contre qui ", "contra quien ", "contra quem ", "avec qui ", "con quien ", "com quem ",
    ];

    private static readonly Dictionary<string, TitleSpelling> Languages = new()
    {
        [TranslationService.FRENCH_CODE] = new(
            [
                "Roi", "Haut Roi", "Duc", "Comte", "Prince", "Grand-prince", "Pape", "Empereur", "Émir", "Khan", "Shah", "Jarl", "Rex", "Konung", "Basileus",
                "Maharaja", "Raja", "Tennō", "Spahbed", "Marzban", "Héros", "Champion", "Capitaine", "Patriarche", "Primat", "Haut godi",
                "Mobedan mobed", "Calife",
            ],
            [
                "Reine", "Haute Reine", "Duchesse", "Comtesse", "Princesse", "Grande-princesse", "Impératrice", "Émira", "Khatoun", "Shahbanou", "Regina",
                "Drottning", "Basilissa", "Maharani", "Rani", "Josei Tennō", "Jarlesse", "Spahbanou", "Marzbanou", "Héroïne", "Championne",
            ],
            [new("de", "du", "de la"), new("à", "au", "à la"), new("en", "en le", "en la"), new("par", "par le", "par la")],
            new("", "le", "la")),
        [TranslationService.SPANISH_CODE] = new(
            [
                "Rey", "Gran Rey", "Duque", "Conde", "Príncipe", "Gran príncipe", "Papa", "Emperador", "Emir", "Kan", "Sah", "Jarl", "Rex", "Konung",
                "Basileo", "Maharajá", "Rajá", "Tennō", "Spahbed", "Marzban", "Héroe", "Campeón", "Capitán", "Patriarca", "Primado",
                "Alto godi", "Mobadan mobad", "Califa",
            ],
            [
                "Reina", "Gran Reina", "Duquesa", "Condesa", "Princesa", "Gran princesa", "Emperatriz", "Emira", "Jatún", "Shahbanu", "Jarlesa", "Regina",
                "Drottning", "Basilisa", "Maharaní", "Raní", "Josei Tennō", "Spahbanu", "Marzbanu", "Heroína", "Capitana", "Campeona",
            ],
            [new("de", "del", "de la"), new("a", "al", "a la"), new("por", "por el", "por la")],
            new("", "el", "la")),
        [TranslationService.PT_CODE] = new(
            [
                "Rei", "Alto Rei", "Grão-rei", "Duque", "Conde", "Príncipe", "Grão-príncipe", "Papa", "Imperador", "Emir", "Cã", "Xá", "Jarl", "Rex", "Konung",
                "Basileu", "Marajá", "Rajá", "Tennō", "Spahbed", "Marzban", "Herói", "Campeão", "Capitão", "Patriarca", "Primaz", "Alto godi",
                "Mobadan mobad", "Califa",
            ],
            [
                "Rainha", "Alta Rainha", "Grã-rainha", "Duquesa", "Condessa", "Princesa", "Grã-princesa", "Imperatriz", "Emira", "Khatun", "Shahbanu", "Jarla",
                "Regina", "Drottning", "Basilissa", "Marani", "Rani", "Josei Tennō", "Spahbanu", "Marzbanu", "Heroína", "Capitã", "Campeã",
            ],
            [new("de", "do", "da"), new("a", "ao", "à"), new("em", "no", "na"), new("por", "pelo", "pela")],
            new("", "o", "a")),
    };

    /// <summary>Puts a name in the place of a token, joined to the word before it.</summary>
    public static string ReplaceName(this string text, string token, string name) => ReplaceName(text, token, _ => name);

    /// <summary>Does the same with the name of an office, which is small within a sentence: "the new archbishop", "celui d'archevêque".</summary>
    public static string ReplaceOffice(this string text, string token, string office) =>
        ReplaceName(text, token, before => office?.FitCaseBehind(before.ToString()));

    private static string ReplaceName(string text, string token, Func<StringBuilder, string> getName)
    {
        var parts = text.Split(token);
        var joined = new StringBuilder(parts[0]);
        foreach (var part in parts.Skip(1))
        {
            AppendName(joined, getName(joined), part);
            joined.Append(part);
        }

        return TurkishEndings.Fit(joined.ToString());
    }

    /// <summary>Does the same for the linked names that stand in a text already.</summary>
    public static string JoinLinkedNames(string text)
    {
        var parts = Links().Split(text);
        var joined = new StringBuilder(parts[0]);
        for (var i = 1; i < parts.Length; i += 2)
        {
            AppendName(joined, parts[i], parts[i + 1]);
            joined.Append(parts[i + 1]);
        }

        return joined.ToString();
    }

    /// <summary>Changes the small word at the end of the text to suit the name that follows; false when there is no such word.</summary>
    private static bool JoinTo(StringBuilder text, string next)
    {
        if (text.Length < 2 || text[^1] != ' ' || !char.IsLetter(text[^2])
            || TranslationService.Instance.GetLanguageCode(false) is not { } language || !Languages.TryGetValue(language, out var spelling))
        {
            return false;
        }

        var plain = SkipTags(next, 0);
        var isElided = IsElidedBefore(next, plain, language);
        foreach (var joining in spelling.Words)
        {
            var word = joining.Word;
            if (!EndsWithWord(text, word))
            {
                continue;
            }

            if (spelling.FitToTitle(joining, next, plain) is { } joined)
            {
                Replace(text, word, isElided ? word + " l'" : joined + " ");
            }
            else if (GetArticleOfLand(next) is { } article)
            {
                var (el, la) = (spelling.Article.Male, spelling.Article.Female);
                var ofLand = language == TranslationService.FRENCH_CODE ? JoinToFrenchLand(word, article, isElided, KeepsArticle(text, next))
                    : article.StartsWith(el, StringComparison.Ordinal) ? $"{joining.Male}{article[el.Length..]} "
                    : article.StartsWith(la, StringComparison.Ordinal) ? $"{joining.Female}{article[la.Length..]} "
                    : $"{word} {article} ";
                Replace(text, word, ofLand);
            }
            else if (word == "de" && isElided)
            {
                Elide(text);
            }
            else if (word == "en" && plain < next.Length && char.IsUpper(next[plain]))
            {
                Replace(text, word, "à ");
            }

            return true;
        }

        if (!isElided || !EndsWithWord(text, "que") || spelling.FitToTitle(spelling.Article, next, plain) != null
            || GetArticleOfLand(next) != null)
        {
            return false;
        }

        Elide(text);
        return true;

        static void Elide(StringBuilder text)
        {
            text.Length -= 2;
            text.Append('\'');
        }

        static void Replace(StringBuilder text, string word, string joined)
        {
            var isCapital = char.IsUpper(text[text.Length - 1 - word.Length]);
            text.Length -= word.Length + 1;
            text.Append(isCapital ? char.ToUpperInvariant(joined[0]) : joined[0]).Append(joined, 1, joined.Length - 1);
        }
    }

    /// <summary>Adds a name, joined to the word before it, or with its article when <paramref name="rest"/> goes on about it.</summary>
    public static void AppendName(StringBuilder text, string name, ReadOnlySpan<char> rest)
    {
        if (!JoinTo(text, name))
        {
            AddArticle(text, name, rest);
        }

        FitSpanishAndOr(text, name);
        text.Append(IsWithinSentence(text) ? WithSmallTitle(name, rest) : name);
    }

    /// <summary>Spanish says "Odo e Irmina" and "Irmina u Odo", but "Odo y Hierón".</summary>
    private static void FitSpanishAndOr(StringBuilder text, string name)
    {
        if (text is not [.., 'y' or 'o', ' '] || string.IsNullOrEmpty(name)
            || TranslationService.Instance.GetLanguageCode(false) != TranslationService.SPANISH_CODE)
        {
            return;
        }

        var start = name.AsSpan(SkipTags(name, 0));
        if (EndsWithWord(text, "y") && BeginsLikeAnd().IsMatch(start))
        {
            text[^2] = 'e';
        }
        else if (EndsWithWord(text, "o") && BeginsLikeOr().IsMatch(start))
        {
            text[^2] = 'u';
        }
    }

    private static bool IsWithinSentence(StringBuilder text) =>
        text is [.., '\''] or [.., ',', ' '] || EndsWithAnyWord(text);

    /// <summary>A word, or the choice of one that is filled in later: "{{T:votre fils/votre fille}} ".</summary>
    private static bool EndsWithAnyWord(StringBuilder text) =>
        text is [.., '}', '}', ' '] || (text is [.., var last, ' '] && char.IsLetter(last));

    /// <summary>"Duc Odo" stands alone or begins a sentence; within one it is "le duc Odo", as "Catholicisme" is "le catholicisme".</summary>
    private static string WithSmallTitle(string name, ReadOnlySpan<char> rest)
    {
        if (string.IsNullOrEmpty(name) || TranslationService.Instance.GetLanguageCode(false) is not { } language
            || !Languages.TryGetValue(language, out var spelling))
        {
            return name;
        }

        var start = SkipTags(name, 0);
        if (start == name.Length || !char.IsUpper(name[start]))
        {
            return name;
        }

        if (IsCommonNoun(name))
        {
            return name.ReplaceRange(start, 1, char.ToLowerInvariant(name[start]).ToString());
        }

        foreach (var title in spelling.MaleTitles.Concat(spelling.FemaleTitles).Concat(FormsOfAddress))
        {
            if (string.CompareOrdinal(name, start, title, 0, title.Length) == 0
                && (IsTitleOfSomebody(name, start, title) || TitleOfLand().IsMatch(string.Concat(name.AsSpan(start + title.Length), rest))))
            {
                return name.ReplaceRange(start, title.Length, title.ToLower(CultureInfo.InvariantCulture));
            }
        }

        return name;
    }

    /// <summary>"Le duc Odo écrit", "avec la reine Bathilde" and "para a Bélgica", but no article for who is spoken to or stands alone.</summary>
    private static void AddArticle(StringBuilder text, string name, ReadOnlySpan<char> rest)
    {
        if (text is [.., '\''] || TranslationService.Instance.GetLanguageCode(false) is not { } language
            || !Languages.TryGetValue(language, out var spelling))
        {
            return;
        }

        var plain = SkipTags(name, 0);
        var article = spelling.FitToTitle(spelling.Article, name, plain) ?? GetArticleOfLand(name);
        var followsWord = EndsWithAnyWord(text);
        var goesOn = GoesOn(rest)
            || (text is [.., ',', ' '] && rest is [',' or '.' or ':' or ' ' or '\u00A0', ..] && SomebodyOfYours().IsMatch(text.ToString()))
            || (text is [.., ',', ' '] && rest is [',', ..] && SomebodyInYourService().IsMatch(text.ToString()));
        if (article == null || (followsWord ? TakesNoArticle(text, name, language) : !goesOn || IsPeople(article)))
        {
            return;
        }

        var before = text.ToString().TrimEnd(' ', '\u00A0', '«', '"', '“', '»', '”', '¡', '¿');
        article = IsElidedBefore(name, plain, language) && !IsPeople(article) ? "l'" : article + " ";
        text.Append(before is "" or [.., '.' or '!' or '?' or '\n'] ? article.UcFirst() : article);
    }

    /// <summary>"Votre pape" and "comme pape", but "comme le pape Félix".</summary>
    private static bool TakesNoArticle(StringBuilder text, string name, string language) =>
        WordsWithoutArticle[language].Any(word => EndsWithWord(text, word))
        || (IsCommonNoun(name) && (EndsWithWord(text, "comme") || EndsWithWord(text, "sans")));

    /// <summary>"Votre rival, le duc Odo, dort", but "Dormez, duc Odo".</summary>
    [GeneratedRegex(
        @"((?<!\p{L})(votre|tu|su|seu|sua) (\p{L}+|[^{}]*(\{\{[^{}]*)?\}\})|\{\{T2?:seu/sua\}\} \p{L}+([ -]\p{L}+){0,2}), $", RegexOptions.IgnoreCase)]
    private static partial Regex SomebodyOfYours();

    /// <summary>"Votre maître de chasse, le duc Odo, dort", but "Prenez votre part de gibier, duc Odo, et dormez".</summary>
    [GeneratedRegex(
        @"(^|[.,:;!?«»""“] ?|\b(de|à|avec|par|et|que|a|con|por|y|com|e) )(votre|tu|su|seu|sua) \p{L}+( (de|du|des|da|do|del) | d'|-)[\p{L}' ]{2,25}, $"
            + @"|(^|[.!?«“] ?)(un autre|une autre|otro|otra|outro|outra) \p{L}+, $"
            + @"|\{\{T2?:[^{}]* [^{}]*\}\}, $",
        RegexOptions.IgnoreCase)]
    private static partial Regex SomebodyInYourService();

    private static bool GoesOn(ReadOnlySpan<char> rest)
    {
        if (rest is [',', ' ', ..])
        {
            var aside = rest[2..].ToString();
            return Asides.Any(word => aside.StartsWith(word, StringComparison.Ordinal));
        }

        return rest is [' ', var next, ..] && (char.IsLower(next) || rest.StartsWith(" {{"));
    }

    /// <summary>"Les gens de Flandre", but "près de la Flandre", "les gens de la Ligue de Flandre" and "ceux de l'islam".</summary>
    private static bool KeepsArticle(StringBuilder text, string next) => next.Contains(" d") || IsCommonNoun(next)
        || WordsOfPlace.Any(word => EndsWithWord(text, word + " de"));

    /// <summary>
    /// "Duc de Flandre" and "gens d'Alsace", but "Duc du Kent", "Roi des Huns", "armée de la Ligue de Flandre" and "par la Flandre". Where something
    /// happens, a text says "en": "en Flandre", "au Kent" and, of a land without an article, "à Carthage".
    /// </summary>
    private static string JoinToFrenchLand(string word, string article, bool isElided, bool isPhrase) => (word, article) switch
    {
        ("de", "les") => "des ",
        ("à" or "en", "les") => "aux ",
        ("en", "le") when !isElided => "au ",
        ("en", _) => "en ",
        (_, "les") => word + " les ",
        ("de", _) when isElided => isPhrase ? "de l'" : "d'",
        _ when isElided => word + " l'",
        ("de", "le") => "du ",
        ("à", "le") => "au ",
        ("de", _) when !isPhrase => "de ",
        _ => $"{word} {article} ",
    };

    private static string GetArticleOfLand(string name) => Glossary.GetArticle(RichText().Replace(name ?? "", ""));

    private static bool IsCommonNoun(string name) => Glossary.IsCommonNoun(RichText().Replace(name ?? "", ""));

    /// <summary>A land that is called by its people, "os Visigodos": it begins a sentence as a name, since the verb is in the singular.</summary>
    private static bool IsPeople(string article) => article[^1] == 's';

    /// <summary>French drops the last vowel of a small word before a name that begins with one: "d'Odo", "l'Empereur Odo".</summary>
    private static bool IsElidedBefore(string next, int start, string language) =>
        language == TranslationService.FRENCH_CODE && start < next?.Length
        && (Vowels.Contains(char.ToLowerInvariant(next[start])) || WordsWithSilentH.Any(word => string.CompareOrdinal(next, start, word, 0, word.Length) == 0));

    private static bool EndsWithWord(StringBuilder text, string word)
    {
        var start = text.Length - 1 - word.Length;
        return start >= 0 && text.ToString(start, word.Length).Equals(word, StringComparison.OrdinalIgnoreCase) &&
            (start == 0 || !char.IsLetter(text[start - 1]));
    }

    /// <summary>"Duc Odo", "Duc 👑" and "Duc &lt;b&gt;d'Artagnan&lt;/b&gt;", but neither "Duc" alone nor "Duc de Provence".</summary>
    private static bool IsTitleOfSomebody(string text, int start, string title)
    {
        var afterTitle = start + title.Length + 1;
        if (text == null || afterTitle > text.Length || text[afterTitle - 1] != ' ' || string.CompareOrdinal(text, start, title, 0, title.Length) != 0)
        {
            return false;
        }

        var name = SkipTags(text, afterTitle);
        return name < text.Length && (name > afterTitle || !(char.IsLower(text[name]) || char.IsPunctuation(text[name]) || char.IsWhiteSpace(text[name])));
    }

    private static int SkipTags(string text, int position)
    {
        while (position < text?.Length && text[position] == '<')
        {
            var end = text.IndexOf('>', position);
            if (end < 0)
            {
                return text.Length;
            }

            position = end + 1;
        }

        return position;
    }

    [GeneratedRegex("((?:<u>)?<link=.*?</link>(?:</u>)?)")]
    private static partial Regex Links();

    [GeneratedRegex("^(H?[IÍ](?![aeouáéóú])|Y[^aeiouáéíóú])", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex BeginsLikeAnd();

    [GeneratedRegex("^H?[OÓŌ]", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex BeginsLikeOr();

    [GeneratedRegex("^ (d[eu] |d'|del |d[oa]s? )")]
    private static partial Regex TitleOfLand();

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex RichText();

    private sealed record TitleSpelling(string[] MaleTitles, string[] FemaleTitles, JoiningWord[] Words, JoiningWord Article)
    {
        /// <summary>The word as it stands before the title with which a name begins; null for a name without one.</summary>
        public string FitToTitle(JoiningWord word, string name, int start) =>
            MaleTitles.Any(title => IsTitleOfSomebody(name, start, title)) ? word.Male
            : FemaleTitles.Any(title => IsTitleOfSomebody(name, start, title)) ? word.Female
            : null;
    }

    private sealed record JoiningWord(string Word, string Male, string Female);
}
