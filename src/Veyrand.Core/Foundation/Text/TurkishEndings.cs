using System.Globalization;
using System.Text.RegularExpressions;

namespace Veyrand.Core.Foundation;

/// <summary>
/// Turkish endings follow the sound of the name before them: "Odo'nun", "Trakya'ya", "Sivas'ta". A text writes the ending that suits a name
/// like "Ender" behind a wave, "{TARGET}'~in", and gets the right one once the name is there.
/// </summary>
public static partial class TurkishEndings
{
    private const string BackVowels = "aıouàâáãåāóòôõöúùûū";
    private const string RoundVowels = "oöuüóòôõøœúùûū";
    private const string Vowels = "aeıioöuüàâáãåāäæéèêëēíìîïīóòôõøœúùûūy";
    private const string Voiceless = "çfhkpsştxqcß";
    private const string Ending = @"(?<apostrophe>['’ ]?)~(?<ending>in|i|e|deki|den|de|le|li|si|da|mi)(?!\p{L})(?:(?<space> )~(?<particle>da|mi)(?!\p{L}))?";

    /// <summary>What is said otherwise than it is written, by its end.</summary>
    private static readonly (string Written, string Said)[] Sounds =
    [
        ("Constance", "Konstans"), ("Clemence", "Klemans"), ("Blanche", "Blanş"), ("Clotilde", "Klotild"), ("Anne", "An"), ("Adelaide", "Adelayd"),
        ("Boniface", "Bonifas"), ("Augustine", "Ogustin"), ("Constantine", "Konstantin"), ("Theodore", "Teodor"), ("Isidore", "İsidor"),
        ("Eleanor", "Elenor"), ("George", "Corc"), ("Maurice", "Moris"), ("Alice", "Alis"), ("Avice", "Avis"), ("Beatrice", "Beatris"),
        ("Florence", "Florans"), ("Eustace", "Östas"), ("Giles", "Cayls"), ("Hugh", "Hyu"), ("Hawise", "Haviz"), ("Aude", "Od"), ("trude", "trud"),
        ("Yolande", "Yoland"), ("Odile", "Odil"), ("Ermengarde", "Ermengard"), ("Genevieve", "Jönevyev"),
        ("Ironside", "Ayronsayd"), ("Longaxe", "Longaks"),
        ("Toulouse", "Tuluz"), ("Narbonne", "Narbon"), ("Provence", "Provans"), ("Auvergne", "Overn"), ("Vienne", "Viyen"), ("Vannes", "Van"),
        ("Limoges", "Limoj"), ("Saintes", "Sent"), ("Arles", "Arl"), ("Angers", "Anje"), ("Poitiers", "Puatye"), ("Soissons", "Suason"),
        ("Orleans", "Orlean"), ("Rouen", "Ruan"), ("Bordeaux", "Bordo"), ("Cornouaille", "Kornuay"), ("Strathclyde", "Stratklayd"),
        ("Kildare", "Kilder"), ("Scone", "Skun"), ("Galloway", "Galovey"), ("oo", "u"), ("ee", "i"), ("ae", "e"),
        (" I", "birinci"), (" II", "ikinci"), (" III", "üçüncü"), (" IV", "dördüncü"), (" V", "beşinci"), (" VI", "altıncı"), (" VII", "yedinci"),
        (" VIII", "sekizinci"), (" IX", "dokuzuncu"), (" X", "onuncu"),
        ("00", "yüz"), ("10", "on"), ("20", "yirmi"), ("30", "otuz"), ("40", "kırk"), ("50", "elli"), ("60", "altmış"), ("70", "yetmiş"),
        ("80", "seksen"), ("90", "doksan"), ("0", "sıfır"), ("1", "bir"), ("2", "iki"), ("3", "üç"), ("4", "dört"), ("5", "beş"), ("6", "altı"),
        ("7", "yedi"), ("8", "sekiz"), ("9", "dokuz"),
    ];

    /// <summary>
    /// Gives the endings behind names their form; those behind a token that is still to be filled keep their wave. In a finished text there
    /// is none: who is called "HERO" there was named so by the player.
    /// </summary>
    public static string Fit(string text, bool isFinished = false) => text?.Contains('~', StringComparison.Ordinal) == true
        && TranslationService.Instance.GetLanguageCode(false) == TranslationService.TR_CODE
            ? EndingsOfSigns().Replace(Endings().Replace(text, match => Fit(match, isFinished)), "${apostrophe}${ending}${space}${particle}")
            : text;

    private static string Fit(Match match, bool isFinished)
    {
        var (name, tags, ending) = (match.Groups["name"].Value, match.Groups["tags"].Value, match.Groups["ending"].Value);
        var before = name + tags;
        if (!isFinished && Token().IsMatch(name))
        {
            return match.Value;
        }

        // "Hunlara", but "Hun Ülkesi'ne"
        var apostrophe = match.Groups["apostrophe"].Value;
        if (name.Contains("lar", StringComparison.Ordinal) || name.Contains("ler", StringComparison.Ordinal))
        {
            apostrophe = Glossary.ToEnglish(name) == name || apostrophe == " " ? apostrophe : "";
        }

        // "Odo'yu da"
        var (sound, particle) = (GetSound(name), match.Groups["particle"].Value);
        return before + apostrophe + Suit(ending, sound, Possessed().IsMatch(name))
            + (particle.Length > 0 ? " " + Suit(particle, sound, isPossessed: false) : "");
    }

    private static string GetSound(string name)
    {
        var (written, said) = Sounds.FirstOrDefault(sound => name.EndsWith(sound.Written, StringComparison.Ordinal));
        return (said == null ? name : name[..^written.Length] + said).ToLower(CultureInfo.GetCultureInfo("tr-TR"));
    }

    /// <summary>The ending as it is after this sound; a thing that belongs to somebody takes an n, "Frank Krallığı'na".</summary>
    private static string Suit(string ending, string sound, bool isPossessed)
    {
        // The y of "Saray" and "Lloyd" is a consonant, that of "Emily" is not.
        bool IsVowel(int i) => Vowels.Contains(sound[i]) && (sound[i] != 'y' || i == 0 || !Vowels.Contains(sound[i - 1]));
        var vowel = Enumerable.Range(0, sound.Length).Where(IsVowel).Select(i => sound[i]).LastOrDefault();
        var endsInVowel = sound.Length > 0 && IsVowel(sound.Length - 1);
        var linked = ending switch
        {
            "in" when endsInVowel => "nin",
            "i" or "e" when endsInVowel => (isPossessed ? "n" : "y") + ending,
            "le" when endsInVowel => "yle",
            "si" when isPossessed => "",
            "da" => "de",
            "si" when !endsInVowel => "i",
            "de" or "den" or "deki" when isPossessed => "n" + ending,
            "de" or "den" or "deki" when sound.Length > 0 && Voiceless.Contains(sound[^1]) => "t" + ending[1..],
            _ => ending,
        };
        var isBack = BackVowels.Contains(vowel) && vowel != 'ö';
        var isRound = RoundVowels.Contains(vowel);
        var suited = linked.ToCharArray();
        for (var i = 0; i < suited.Length && !(ending == "deki" && i == suited.Length - 1); i++)
        {
            suited[i] = (suited[i], isBack, isRound) switch
            {
                ('e', true, _) => 'a',
                ('i', true, true) => 'u',
                ('i', true, false) => 'ı',
                ('i', false, true) => 'ü',
                var (letter, _, _) => letter,
            };
        }

        return new string(suited);
    }

    [GeneratedRegex(
        @"(?<![\p{L}\p{M}\p{Nd}~])(?<name>(?:\p{L}+[ -])?[\p{L}\p{M}\p{Nd}]+)(?<tags>(?:<[^>]*>| ?[^\p{L}\p{M}\p{Nd}\s<>{}~'’])*)" + Ending)]
    private static partial Regex Endings();

    /// <summary>A player may call somebody "👑".</summary>
    [GeneratedRegex(@"(?<=[^\p{L}\p{M}\p{Nd}\s<>{}~'’](?:<[^>]*>)*)" + Ending)]
    private static partial Regex EndingsOfSigns();

    /// <summary>The bare words that stand for a name which isn't there yet.</summary>
    [GeneratedRegex(
        "(?:TARGET2?|[TO]?KINGDOM2?|PROVINCE|COUNTY|ATTACKER|DEFENDER|WINNER|LOSER|HUSBAND|WIFE|SUCCESSOR|RULER|LORD|HERO|ORIGIN|PARENT|CHILD|SPOUSE)$")]
    private static partial Regex Token();

    [GeneratedRegex(
        " (?:.*(?:ğı|ği|ğu|ğü)|Ülkesi|Hanesi|Taifası|Adaları|Kontlukları|Uçları|Beyleri|Eyaleti|Yurdu|Tacı|Yemini|Mirası|Tahtı|Diyarı|Hanımı|Antlaşması)$")]
    private static partial Regex Possessed();
}
