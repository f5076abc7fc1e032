using Veyrand.Core.Characters;
using Veyrand.Core.Tests.Support;
using Xunit;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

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
        var courtiers = subjects.FindAll(npc => npc != husband && !npc.HasAnyRulingTitle());
        courtiers[0].RulerId = foreignKing.Id;
        duke.RemoveJob(duke.GetDukeJobForProvince(province));
        var lord = subjects.Find(npc => npc != husband && npc != duke && npc.HasAnyRulingTitle());
        lord.RulerId = courtiers[1].Id;
        lord.StartJob(new VeyrandNpcJob { Type = JobType.Duke, KingdomId = game.Kingdom.Id, ProvinceId = 999, IsRuling = true });
        courtiers[2].StartJob(new VeyrandNpcJob
        {
            Type = JobType.Count,
            KingdomId = game.Kingdom.Id,
            ProvinceId = province.MapProvinceId,
            CountyId = province.ListCounties[0].Id,
            IsRuling = true,
        });
        characters.OnTitlesChanged();

        var found = game.Driver.EditorCheckGameIntegrity(false);
        Assert.All(
            ["who has no land above his", "of a place that is not there", "is a second count of", "Ruler in different kingdom", "King has a ruler"],
            text => Assert.Contains(found, finding => finding.Contains(text)));
        var remaining = game.Driver.EditorCheckGameIntegrity(true);

        Assert.NotEmpty(remaining);
        Assert.All(remaining, finding => Assert.Contains(husband.FirstName, finding));
        Assert.Equal(remaining, game.Driver.EditorCheckGameIntegrity(false));
        Assert.NotNull(characters.GetProvinceRuler(province.MapProvinceId));
        Assert.True(string.IsNullOrEmpty(game.Player.RulerId));
    }
}
