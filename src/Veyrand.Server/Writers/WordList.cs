namespace Veyrand.Server.Writers;

/// <summary>Words that are separated by spaces; one that ends in "*" stands for all that begin so, and one that begins with it for all that end so.</summary>
internal sealed class WordList
{
    private readonly HashSet<string> words = [];
    private readonly List<string> beginnings = [];
    private readonly List<string> endings = [];

    public WordList(string list)
    {
        foreach (var entry in Words.Fold(list).Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // Capitals and foreign keyboards know no dotless i.
            foreach (var spelling in new[] { entry, entry.Replace('ı', 'i') })
            {
                if (spelling is ['*', _, ..])
                {
                    endings.Add(spelling[1..]);
                }
                else if (spelling.EndsWith('*'))
                {
                    beginnings.Add(spelling[..^1]);
                }
                else
                {
                    words.Add(spelling);
                }
            }
        }
    }

    public bool Has(string word) => words.Contains(word)
        || beginnings.Exists(beginning => word.StartsWith(beginning, StringComparison.Ordinal))
        || endings.Exists(ending => word.EndsWith(ending, StringComparison.Ordinal));
}
