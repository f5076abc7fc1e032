using Veyrand.Core.Characters;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

public sealed class RepairTests
{
    [Fact]
    public void The_repair_mends_all_it_can_and_names_the_rest()
    {
        using var game = TestGame.Start();
        Assert.Empty(game.Driver.EditorCheckGameIntegrity(false));
        var characters = VeyrandCharacterEngine.Instance;
        var subjects = characters.GetListDirectSubjectsOfAge(game.Player);
        var husband = subjects.Find(npc => !string.IsNullOrEmpty(npc.SpouseId));
        var foreignKing = characters.GetKingdomKing(game.World.GetListCurrentKingdoms().Find(kingdom => kingdom != game.Kingdom).Id);
        var province = game.World.GetProvincesInKingdom(game.Kingdom)[0];
        var duke = characters.GetProvinceRuler(province.MapProvinceId);

        husband.SwapGender();
        game.Player.RulerId = husband.Id;
        subjects.Find(npc => npc != husband && npc != duke).RulerId = foreignKing.Id;
        duke.RemoveJob(duke.GetDukeJobForProvince(province));
        characters.OnTitlesChanged();

        var remaining = game.Driver.EditorCheckGameIntegrity(true);

        Assert.NotEmpty(remaining);
        Assert.All(remaining, finding => Assert.Contains(husband.FirstName, finding));
        Assert.Equal(remaining, game.Driver.EditorCheckGameIntegrity(false));
        Assert.NotNull(characters.GetProvinceRuler(province.MapProvinceId));
        Assert.True(string.IsNullOrEmpty(game.Player.RulerId));
    }
}
