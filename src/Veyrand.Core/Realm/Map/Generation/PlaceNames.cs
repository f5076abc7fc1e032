/*
 * Builds names from a random beginning, some links and an ending that fits the kind of place.
 * Countries, provinces and cities all go through Invent and share one set of taken names, so a
 * city cannot repeat a province either. That memory lives in the instance, so one instance has to
 * serve a whole map.
 */
namespace Veyrand.Core.Realm;

/// <summary>Invents the names of a generated map, none of them twice.</summary>
internal sealed class PlaceNames(Random random)
{
    private static readonly string[] Beginnings =
    [
        "Al", "Ard", "Bel", "Bran", "Cal", "Carr", "Dor", "Dun", "Erm", "Esk", "Fal", "Fen", "Gal", "Gar", "Hal", "Hest", "Ing", "Isk", "Kel", "Kor",
        "Lan", "Lor", "Mar", "Mel", "Nar", "Nor", "Orl", "Osw", "Pel", "Quen", "Rav", "Ros", "Sar", "Sol", "Tal", "Thorn", "Ulv", "Var", "Ves", "Wyl",
    ];

    private static readonly string[] Links = ["", "", "", "en", "er", "am", "ol", "is"];
    private static readonly string[] CountryEndings = ["ia", "onia", "avia", "any", "esse", "ovia"];
    private static readonly string[] ProvinceEndings = ["mark", "land", "dale", "moor", "gau", "wold", "ara", "ent", "heath"];
    private static readonly string[] CityEndings = ["ton", "burg", "ford", "wick", "by", "stead", "minster", "bridge", "holm", "gate", "well", "ac"];

    private readonly HashSet<string> taken = [];

    public string ForCountry() => Invent(CountryEndings, 0);

    public string ForProvince() => Invent(ProvinceEndings, 1);

    public string ForCity() => Invent(CityEndings, 1);

    private string Invent(string[] endings, int links)
    {
        // Names grow longer when the short ones run out.
        for (var attempt = 0; ; attempt++)
        {
            // Every ten failed attempts add one more link: a city starts with one, and attempts 10
            // to 19 use two. The loop has no other way out than a free name.
            var name = Pick(Beginnings) + string.Concat(random.GetItems(Links, links + (attempt / 10))) + Pick(endings);
            if (taken.Add(name))
            {
                return name;
            }
        }
    }

    private string Pick(string[] parts) => parts[random.Next(parts.Length)];
}
