using System.Text.RegularExpressions;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Xunit;

namespace Veyrand.Core.Tests.Foundation;

public sealed partial class TextKeysTests
{
    [Fact]
    public void Every_text_that_the_code_asks_for_exists()
    {
        using var platform = HeadlessPlatform.Install();
        var texts = TranslationService.CreateFromFolder(Path.Combine(platform.Assets.ContentPath, "texts"));
        var source = Path.Combine(Path.GetDirectoryName(platform.Assets.ContentPath), "src");
        var missing = new SortedSet<string>();
        foreach (var file in new[] { "Veyrand.Core", "Veyrand.Game" }
            .SelectMany(project => Directory.EnumerateFiles(Path.Combine(source, project), "*.cs", SearchOption.AllDirectories))
            .Where(file => !file.Contains("/obj/")))
        {
            var code = File.ReadAllText(file);
            foreach (Match call in Calls().Matches(code))
            {
                var isArray = call.Groups["array"].Success;
                foreach (var key in Literals().Matches(GetFirstArgument(code[(call.Index + call.Length)..])).Select(literal => literal.Groups[1].Value))
                {
                    // What ends in "_" is the beginning of a key that is put together with a number or a name.
                    if (!key.EndsWith('_') && (isArray ? texts.GetStringArray(key).Length == 0 : texts.GetString(key).Length == 0))
                    {
                        missing.Add(key + " (" + Path.GetFileName(file) + ")");
                    }
                }
            }
        }

        Assert.True(missing.Count == 0, string.Join("\n", missing));
    }

    [Fact]
    public void Every_text_that_a_layout_names_exists()
    {
        using var platform = HeadlessPlatform.Install();
        var texts = TranslationService.CreateFromFolder(Path.Combine(platform.Assets.ContentPath, "texts"));
        var named = Directory.EnumerateFiles(Path.Combine(platform.Assets.ContentPath, "screens"), "*.xml", SearchOption.AllDirectories)
            .SelectMany(file => KeysOfLayout().Matches(File.ReadAllText(file)).Select(key => (File: Path.GetFileName(file), Key: key.Groups[1].Value)))
            .ToList();

        Assert.NotEmpty(named);
        var missing = named.FindAll(text => texts.GetString(text.Key).Length == 0 && texts.GetStringArray(text.Key).Length == 0);
        Assert.True(missing.Count == 0, string.Join("\n", missing));
    }

    /// <summary>The text up to the comma or bracket that ends the argument.</summary>
    private static string GetFirstArgument(string text)
    {
        var depth = 0;
        var isQuoted = false;
        for (var i = 0; i < text.Length; i++)
        {
            isQuoted ^= text[i] == '"';
            depth += isQuoted ? 0 : text[i] switch { '(' or '{' or '[' => 1, ')' or '}' or ']' => -1, _ => 0 };
            if (!isQuoted && (depth < 0 || (depth == 0 && text[i] == ',')))
            {
                return text[..i];
            }
        }

        return text;
    }

    [GeneratedRegex("""\w+Key="([^"]+)"(?=[\s/>])""")]
    private static partial Regex KeysOfLayout();

    [GeneratedRegex("""(GetStrings?(?<array>Array)?|Toaster|ToastWithTranslation)\(""")]
    private static partial Regex Calls();

    [GeneratedRegex("""(?<!\$)"([a-z][a-z0-9_]*)"(?!\s*=>)""")]
    private static partial Regex Literals();
}
