using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Foundation;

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
    public void Reading_fills_what_the_constructor_has_made()
    {
        var read = JsonConverter.FromJson<Cellar>("{\"Casks\":[3],\n\"Settings\":{\"HasSoundEnabled\":true},\"Gone\":1}");
        Assert.Equal([1, 2, 3], read.Casks);
        Assert.True(read.Settings is { HasSoundEnabled: true, IsMapDragEnabled: true });

        read.Keys = ["iron"];
        Assert.Equal(["iron"], JsonConverter.Clone(read).Keys);
    }

    [Fact]
    public void Copies_of_the_real_characters_and_events_equal_their_originals()
    {
        using var game = TestGame.StartRealWorld();
        game.RunDays(30);
        foreach (var npc in VeyrandCharacterEngine.Instance.GetNpcs().Where(npc => npc.GetType() == typeof(VeyrandNpc)).Take(100))
        {
            Assert.Equal(JsonConverter.ToJson(npc), JsonConverter.ToJson(JsonConverter.Clone(npc)));
        }

        foreach (var record in game.Driver.EventMetadatas.ListTriggerEvents.Concat(game.Driver.EventMetadatas.ListRandomEvents))
        {
            Assert.Equal(JsonConverter.ToJson(record), JsonConverter.ToJson(game.Driver.EventMetadatas.CopyOf(record)));
        }
    }

    [Fact]
    public void No_record_of_the_game_doubles_its_lists_when_it_is_copied()
    {
        using var game = TestGame.WithoutWorld();
        var filled = new List<string>();
        var stored = StoredTypes.GetRecordsOfAGame().ToHashSet();
        foreach (var type in typeof(SaveSettings).Assembly.GetTypes().Where(type =>
            type.Namespace == "Veyrand.Core" && type.IsClass && !type.IsAbstract && !type.ContainsGenericParameters && type.GetConstructor([]) != null &&
            (typeof(IVeyrandTranslatable).IsAssignableFrom(type) || stored.Contains(type))))
        {
            var record = Activator.CreateInstance(type);
            filled.AddRange(StoredRecord.GetMembers(type)
                .Where(member => member.Value.GetValue(record) is System.Collections.IList { IsFixedSize: false, Count: > 0 })
                .Select(member => type.Name + "." + member.Key));
        }

        Assert.True(filled.Count == 0, "Constructors must leave these lists empty: " + string.Join(", ", filled));
    }

    private sealed class Cellar
    {
        public List<int> Casks = [1, 2];
        public GameSettings Settings = new() { IsMapDragEnabled = true };
        private List<string> keys = [];

        public List<string> Keys
        {
            get => keys;
            set => keys = value;
        }
    }
}
