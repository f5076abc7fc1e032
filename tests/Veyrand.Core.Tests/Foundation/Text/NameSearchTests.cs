using System.Globalization;
using Veyrand.Core.Foundation;
using Xunit;

namespace Veyrand.Core.Tests.Foundation;

public sealed class NameSearchTests
{
    [Theory]
    [InlineData("Illus", "illus")]
    [InlineData("Illus", "ILLUS")]
    [InlineData("İyonya", "iyonya")]
    [InlineData("İyonya", "Iyonya")]
    [InlineData("Sırbistan", "sirb")]
    [InlineData("Şam", "sam")]
    [InlineData("Béatrice", "beat")]
    public void Names_are_found_as_they_are_typed_in_Turkish_too(string name, string query)
    {
        var culture = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("tr");
        try
        {
            Assert.True(NameSearch.StartsWith(name, query));
            Assert.True(NameSearch.Contains("Kont " + name, query));
            Assert.False(NameSearch.StartsWith("Kont " + name, query));
        }
        finally
        {
            CultureInfo.CurrentCulture = culture;
        }
    }
}
