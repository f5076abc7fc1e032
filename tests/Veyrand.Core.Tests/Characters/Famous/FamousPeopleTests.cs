using Veyrand.Core.Characters;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Characters;

public sealed class FamousPeopleTests
{
    private static VeyrandFamousCharacterEngine Engine => VeyrandFamousCharacterEngine.Instance;

    [Fact]
    public void The_figure_of_the_year_appears_once_in_his_province_and_brings_his_learning_once()
    {
        using var game = TestGame.StartRealWorld();
        var figure = game.Driver.FamousCharacterMetadatas.ListCharacterMetadatas.Single(figure => figure.SpawnYear == game.World.GetCurrentYear());
        for (var i = 0; i < 10; i++)
        {
            Engine.AddFamousCharacterToWorldIfPossible(game.World);
        }

        var npc = Assert.Single(VeyrandCharacterEngine.Instance.GetNpcs(), npc => npc.IsFamousCharacter);
        Assert.Equal((figure.FirstName, game.World.GetProvinceByName(figure.SpawnProvinceName).AttachedKingdomId), (npc.FirstName, npc.CurrentKingdomId));
        Assert.Equal([true, false], Enumerable.Range(0, 2).Select(_ => Engine.TryToProgressTechnology(game.World, npc, figure, game.Player)));
    }

    [Theory]
    [InlineData(VeyrandNpc.Culture.Chinese, null, "Li Bai", "Li Bai")]
    [InlineData(VeyrandNpc.Culture.Chinese, "Li", "Bai", "Li Bai")]
    [InlineData(VeyrandNpc.Culture.Japanese, null, "Kukai", "Kukai")]
    [InlineData(VeyrandNpc.Culture.Japanese, "Taira", "Kiyomori", "Taira no Kiyomori")]
    public void Whoever_is_known_by_one_name_has_no_gap_before_it(VeyrandNpc.Culture culture, string house, string name, string told) =>
        Assert.Equal(told, new VeyrandNpc { CharacterCulture = culture, Name = house, FirstName = name }.GetCompleteName());

    [Fact]
    public void Whatever_year_a_game_begins_in_its_first_twenty_bring_famous_people_who_need_no_faith()
    {
        using var game = TestGame.StartRealWorld();
        var figures = game.Driver.FamousCharacterMetadatas.ListCharacterMetadatas.FindAll(figure => !figure.IsReligiousCharacter);
        Assert.All(
            game.Driver.WorldMetadatas.ListHistoricTemplates.Select(template => template.StartingYear),
            year => Assert.True(figures.Count(figure => figure.SpawnYear >= year && figure.SpawnYear < year + 20) >= 5, $"too few after {year}"));
    }
}
