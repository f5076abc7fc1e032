using SkiaSharp;
using Veyrand.Game.Art;
using Xunit;

namespace Veyrand.Game.Tests.Art;

public sealed class PortraitTests
{
    [Fact]
    public void Everybody_has_a_face_of_their_own_that_never_changes()
    {
        string[] names =
        [
            .. Names("portrait_male_europe_", 29), .. Names("portrait_female_europe_", 26), .. Names("Roman/portrait_male_roman_", 11),
            .. Names("Roman/portrait_female_roman_", 15), .. Names("Celt/portrait_male_celt_", 5), .. Names("Celt/portrait_female_celt_", 15),
            .. Names("Viking/portrait_male_viking_", 8), .. Names("Persian/portrait_female_persian_", 12), .. Names("Hunic/portrait_male_hunic_", 5),
            "portrait_baby_europe_1", "portrait_child_male_europe", "Clergy/portrait_male_catholic_1", "nobody knows this name", "Clergy/unknown", "_", "#",
            "portrait_male_europe_3#71",
        ];

        var faces = names.ToDictionary(name => name, Draw);

        Assert.Equal(names.Length, faces.Values.Distinct().Count());
        Assert.All(names, name => Assert.Equal(faces[name], Draw(name)));
    }

    private static IEnumerable<string> Names(string prefix, int count) => Enumerable.Range(1, count).Select(number => prefix + number);

    private static string Draw(string name)
    {
        using var bitmap = new SKBitmap(40, 40);
        using var canvas = new SKCanvas(bitmap);
        PortraitPainter.Paint("portraits/" + name, canvas, 40, 40);
        return Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(bitmap.Bytes));
    }
}
