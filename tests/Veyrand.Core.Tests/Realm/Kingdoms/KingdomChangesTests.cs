/*
 * Puts kingdoms through their largest changes: a duke breaks away, two kingdoms merge, and a
 * kingdom enters a new era. The tests call the engines directly, without fighting a war or waiting
 * for research. They then compare the world, its characters and, for the breakaway, the map with
 * what was noted before. The first two also let some days pass, since damage from such a change
 * may show only once the simulation runs on.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

public sealed class KingdomChangesTests : IDisposable
{
    private readonly TestGame game = TestGame.Start(3);

    /// <summary>
    /// Searched anew at each use. Single throws unless exactly one kingdom matches, so a kingdom
    /// founded by a rebel must not carry this original name, and a dead kingdom has to stay in the
    /// list to be found.
    /// </summary>
    private VeyrandKingdom North => game.World.ListKingdoms.Single(kingdom => kingdom.OriginalCountryName == "Northmark");

    private VeyrandKingdom South => game.World.ListKingdoms.Single(kingdom => kingdom.OriginalCountryName == "Southmark");

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_rebel_duke_founds_a_kingdom_that_works()
    {
        var king = Characters.GetKingdomKing(North.Id);
        // The duke needs a ruling job of type Duke, because its ProvinceId tells which province he
        // will take with him.
        var rebel = Characters.GetListDukesInKingdom(North.Id, false)
            .Find(duke => duke.GetListRulingJobs().Exists(job => job.Type == VeyrandNpcJob.JobType.Duke));
        var province = game.World.GetProvinceById(rebel.GetListRulingJobs().Find(job => job.Type == VeyrandNpcJob.JobType.Duke).ProvinceId);
        var war = new VeyrandWar { ListOffenseParticipantIds = [rebel.Id], ListDefenseParticipantIds = [king.Id] };

        VeyrandKingdomEngine.Instance.OnIndependenceWarWon(war, rebel, North, king, North);

        var kingdom = game.World.GetKingdomById(rebel.CurrentKingdomId);
        Assert.NotEqual(North.Id, kingdom.Id);
        Assert.Equal([province], game.World.GetProvincesInKingdom(kingdom));
        Assert.Equal(rebel, Characters.GetKingdomKing(kingdom.Id));
        // A county without a ruler yields null here, which fails the comparison instead of
        // throwing.
        Assert.All(province.ListCounties, county => Assert.Equal(kingdom.Id, Characters.GetCountyRuler(kingdom.Id, county, false, false)?.CurrentKingdomId));
        game.RunDays(2);
        Assert.Equal(kingdom.MapCountryId, game.Map.GetProvinceById(province.MapProvinceId).Country.UniqueId);
        game.Driver.EditorCheckGameIntegrity(false);
        Assert.Equal("", game.Failures);
    }

    [Fact]
    public void Two_kingdoms_become_one_and_nobody_is_left_behind()
    {
        // Noted before the merger, while the southern kingdom can still be asked for its people.
        var people = Characters.GetNpcsInKingdom(South.Id);
        var provinces = game.World.GetProvincesInKingdom(South).Count + game.World.GetProvincesInKingdom(North).Count;

        var king = Characters.GetKingdomKing(South.Id);
        Assert.False(VeyrandKingdomEngine.Instance.MergeKingdoms(game.World, North, South), "a king without another title has nothing to live on");

        var duke = Characters.GetListDukesInKingdom(South.Id, false)[0];
        var title = duke.GetListRulingJobs().Find(job => job.Type == VeyrandNpcJob.JobType.Duke);
        // Hands a duke's title to the southern king, which removes the reason for the refusal
        // above.
        Characters.SwapJobBetweenNpcs(duke, king, game.World.GetProvinceById(title.ProvinceId), title, true);
        // One northern county goes to the end of the list as a control.
        var counties = game.World.GetAllCountiesInKingdom(South.Id).Append(game.World.GetAllCountiesInKingdom(North.Id)[0]).ToList();
        counties.ForEach(county => county.ForceSetOpinion(70));
        Assert.True(VeyrandKingdomEngine.Instance.MergeKingdoms(game.World, North, South));

        // The counties taken over fall from 70 to 40, while the northern one keeps its 70. With
        // six southern counties the list would be six times 40, then 70.
        Assert.Equal([.. counties.SkipLast(1).Select(_ => 40), 70], counties.Select(county => county.PopulationOpinion));
        Assert.True(South.IsKingdomDead);
        Assert.Equal(provinces, game.World.GetKingdomSize(North.Id));
        Assert.All(people, npc => Assert.Equal(North.Id, npc.CurrentKingdomId));
        game.Driver.EditorCheckGameIntegrity(false);
        game.RunDays(60);
        game.Driver.EditorCheckGameIntegrity(false);
        Assert.Equal("", game.Failures);
    }

    [Fact]
    public void A_new_age_begins_once_the_realm_is_ready_for_it()
    {
        var county = game.World.GetAllCountiesInKingdom(North.Id)[0];
        county.LevelEconomy = 5;
        // Called too early, this must change nothing: the era stays 0 and the economy stays at 5.
        VeyrandKingdomEngine.Instance.KingdomGoesToNextEra(game.World, North);
        Assert.Equal((0, 5), (North.CurrentEra, county.LevelEconomy));

        var dawn = VeyrandTechEngine.Instance.GetTechnologyBySubtype(VeyrandTechnology.TechnologySubtype.EraUpgradeTo2);
        VeyrandTechEngine.Instance.OnResearchFinished(North, new VeyrandResearch(dawn.Id, 1), game.Player, North.GetTechnologies());

        // Eras count from 0, so the technology named for era 2 leads to CurrentEra 1. The dawn of
        // an era also throws the county's economy back from 5 to 1.
        Assert.Equal((1, 1), (North.CurrentEra, county.LevelEconomy));
        Assert.NotEmpty(VeyrandTechEngine.Instance.GetListAvailableTechnologiesForKingdom(North.Id));
        Assert.False(VeyrandTechEngine.Instance.CanKingdomUpgradeToNextEra(North));
    }
}
