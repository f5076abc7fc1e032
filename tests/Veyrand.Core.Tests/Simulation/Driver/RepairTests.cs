using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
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
            ["who has no land", "of a place that is not there", "is a second count of", "Ruler in different kingdom", "King has a ruler"],
            text => Assert.Contains(found, finding => finding.Contains(text)));
        var remaining = game.Driver.EditorCheckGameIntegrity(true);

        Assert.NotEmpty(remaining);
        Assert.All(remaining, finding => Assert.Contains(husband.FirstName, finding));
        Assert.Equal(remaining, game.Driver.EditorCheckGameIntegrity(false));
        Assert.NotNull(characters.GetProvinceRuler(province.MapProvinceId));
        Assert.True(string.IsNullOrEmpty(game.Player.RulerId));
    }

    [Fact]
    public void An_older_game_with_a_father_married_to_his_daughter_parts_them_and_loses_nobody()
    {
        using var game = TestGame.Start();
        var characters = VeyrandCharacterEngine.Instance;
        var duke = characters.GetListDukesInKingdom(game.Kingdom.Id, false)[0];
        characters.GetNpcById(duke.SpouseId)?.ClearMarriage();
        var daughter = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, duke, Npc.GENDER_FEMALE);
        daughter.SetParent(duke, VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, duke, Npc.GENDER_FEMALE));
        (duke.Age, daughter.Age) = (50, 25);
        var title = duke.GetHighestRulingJob();
        daughter.StartJob(title.CopyForChild(false));
        (duke.SpouseId, daughter.SpouseId) = (daughter.Id, duke.Id);
        daughter.OnChildConceived(duke);
        characters.GetRelationshipBetweenNpcs(duke, daughter, true).StartCourtship();
        Assert.Contains(game.Driver.EditorCheckGameIntegrity(false), finding => finding.Contains(daughter.FirstName, StringComparison.Ordinal));
        var people = characters.GetNpcs().Select(npc => npc.Id).ToList();

        game.Driver.SaveGame();
        game.Leave();
        game.Load();

        Assert.Equal(people, characters.GetNpcs().Select(npc => npc.Id));
        (duke, daughter) = (characters.GetNpcById(duke.Id), characters.GetNpcById(daughter.Id));
        Assert.Equal((null, null), (duke.SpouseId, daughter.SpouseId));
        Assert.Null(characters.GetCourtingRelationship(duke));
        Assert.Contains(duke.GetListRulingJobs(), job => job.Type == title.Type && job.ProvinceId == title.ProvinceId);
        Assert.Contains(daughter.GetListJobs(), job => job.Type == title.Type && !job.IsRuling);
        characters.DeliverChild(daughter, game.World);
        var child = Assert.Single(characters.GetListNpcChildren(daughter));
        Assert.Null(child.FatherId);
        Assert.Empty(game.Driver.EditorCheckGameIntegrity(false));
    }
}
