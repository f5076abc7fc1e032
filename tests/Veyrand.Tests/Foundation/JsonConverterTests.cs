using Veyrand.Core;
using Xunit;

namespace Veyrand.Tests;

public sealed class JsonConverterTests
{
    [Fact]
    public void A_copy_keeps_what_is_private_and_shares_nothing()
    {
        using var game = TestGame.WithoutWorld();
        var settings = new SaveSettings { Difficulty = SaveSettings.SaveDifficulty.Hard };
        settings.ToggleFavoriteNpc("anna");

        var copy = JsonConverter.Clone(settings);
        copy.ToggleFavoriteNpc("bertha");

        Assert.Equal(["anna", "bertha"], copy.GetListFavoriteNpcs());
        Assert.Equal(["anna"], settings.GetListFavoriteNpcs());
        Assert.Contains("\"Difficulty\":3", JsonConverter.ToJson(settings));
        Assert.Equal(["anna"], JsonConverter.FromJson<SaveSettings>(JsonConverter.ToJson(settings)).GetListFavoriteNpcs());
    }

    [Fact]
    public void No_record_of_the_game_doubles_its_lists_when_it_is_copied()
    {
        using var game = TestGame.WithoutWorld();
        var filled = new List<string>();
        foreach (var type in typeof(SaveSettings).Assembly.GetTypes().Where(type =>
            type.Namespace == "Veyrand.Core" && type.IsClass && !type.IsAbstract && !type.ContainsGenericParameters && type.GetConstructor([]) != null &&
            (typeof(IVeyrandTranslatable).IsAssignableFrom(type) || StoredTypes.GetRecordsOfAGame().Contains(type))))
        {
            var record = Activator.CreateInstance(type);
            filled.AddRange(type.GetFields().Where(field => field.GetValue(record) is System.Collections.IList { IsFixedSize: false, Count: > 0 }).Select(field => type.Name + "." + field.Name));
        }

        Assert.True(filled.Count == 0, "Constructors must leave these lists empty: " + string.Join(", ", filled));
    }
}
