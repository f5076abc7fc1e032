using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Core.Tests.Characters;

public sealed class AllegianceTests
{
    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    [Theory]
    [Trait("Speed", "Slow")]
    [InlineData("the-queens-peace")]
    [InlineData("the-whole-chessboard")]
    public void For_sixty_years_everybody_serves_a_living_lord_and_no_list_keeps_the_purged(string scenario)
    {
        using var game = RealWorld.Start(scenario);
        game.Driver.GetSaveSettings().IsAutoSaveEnabled = false;
        for (var day = 1; day <= 60 * 365; day++)
        {
            game.Driver.AdvancedToNextDay();
            if (day % 30 == 0)
            {
                Assert.Equal($"day {day}: ", $"day {day}: " + string.Join(", ", game.Driver.EditorCheckGameIntegrity(false)));
            }
        }

        var stored = new RemoteGameSave(true);
        var ids = Characters.GetNpcs().SelectMany(npc => npc.ListCasusBelli).Select(claim => claim.NpcTargetId)
            .Concat(stored.ListPlots.SelectMany(plot => plot.GetInvolvedNpcIds()))
            .Concat(stored.OrdersSaveData.GetListOrders().SelectMany(order => order.listMembersNpcIds));
        Assert.DoesNotContain(ids, id => id != null && Characters.GetNpcById(id) == null);
        Assert.Equal("", game.Failures);
    }

    [Fact]
    public void Whoever_comes_to_rule_his_own_lord_takes_the_lords_place()
    {
        using var game = TestGame.Start();
        var (duke, count) = FindDukeAndCount(game);
        duke.SetNewRuler(count.Id);
        Assert.Equal((count.Id, game.Player.Id), (duke.RulerId, count.RulerId));
    }

    [Theory]
    [InlineData("count", true)]
    [InlineData("duke", false)]
    [InlineData("courtier", false)]
    public void Counts_go_with_a_duchy_only_when_one_of_them_is_given_it(string receiverIs, bool areFollowing)
    {
        using var realm = new SmallRealm();
        var king = realm.KingOf(realm.North);
        var province = realm.World.GetProvinceById(1);
        var count = Characters.GetCountyRuler(realm.North.Id, province.ListCounties[1], true, true);
        var receiver = receiverIs switch
        {
            "duke" => realm.DukeOf(realm.North),
            "courtier" => realm.AddCourtier(realm.CountOf(realm.North)),
            _ => realm.CountOf(realm.North),
        };
        var formerLord = receiver.RulerId;

        Characters.SwapJobBetweenNpcs(king, receiver, province, king.GetDukeJobForProvince(province), true);

        Assert.Equal((areFollowing ? receiver.Id : king.Id, areFollowing ? king.Id : formerLord), (count.RulerId, receiver.RulerId));
    }

    [Theory]
    [InlineData(JobType.Count, true, 25)]
    [InlineData(JobType.Duke, true, 50)]
    [InlineData(JobType.Duke, false, 0)]
    public void A_title_given_freely_is_thanked_for_and_a_duchy_twice_as_much(JobType type, bool isGift, int thanks)
    {
        using var realm = new SmallRealm();
        var king = realm.KingOf(realm.North);
        var courtier = realm.AddCourtier(king);
        SmallRealm.SetOpinion(king, courtier, 0);

        Characters.SwapJobBetweenNpcs(king, courtier, realm.World.GetProvinceById(1), king.GetListRulingJobs().Find(title => title.Type == type), isGift);

        Assert.Equal((type, thanks), (courtier.GetHighestRulingJob().Type, SmallRealm.GetOpinion(king, courtier)));
    }

    [Theory]
    [InlineData(30, false, true)]
    [InlineData(31, false, false)]
    [InlineData(30, true, false)]
    public void A_king_with_too_much_land_gives_the_least_of_it_to_his_dearest_lord(int day, bool isPlayer, bool isGiven)
    {
        using var realm = new SmallRealm();
        var (king, duke, home) = (realm.KingOf(realm.North), realm.DukeOf(realm.North), realm.World.GetProvinceById(1));
        var count = Characters.GetCountyRuler(realm.North.Id, home.ListCounties[1], true, true);
        king.IsPlayer = isPlayer;
        SmallRealm.SetOpinion(king, duke, 10);
        SmallRealm.SetOpinion(king, count, 11);

        Characters.CheckIfNpcShouldGiveAwayTitles(king, day);

        Assert.Same(isGiven ? count : king, Characters.GetCountyRuler(realm.North.Id, home.ListCounties[0], true, true));
        Assert.Same(king, Characters.GetProvinceRuler(1));
    }

    [Theory]
    [InlineData("with land elsewhere", true)]
    [InlineData("landless", false)]
    [InlineData("abroad", false)]
    [InlineData("dead", false)]
    [InlineData("missing", false)]
    [InlineData("landless player", true)]
    [InlineData("landless wife", true)]
    [InlineData("landless father", true)]
    public void A_count_leaves_only_a_lord_who_is_gone_or_has_no_land(string lordIs, bool isKept)
    {
        using var realm = new SmallRealm();
        var count = realm.CountOf(realm.North);
        var lord = lordIs switch
        {
            "with land elsewhere" => Characters.GetCountyRuler(realm.North.Id, realm.World.GetProvinceById(1).ListCounties[1], true, true),
            "abroad" => realm.DukeOf(realm.South),
            _ => realm.AddCourtier(realm.KingOf(realm.North)),
        };
        lord.IsPlayer = lordIs == "landless player";
        count.SpouseId = lordIs == "landless wife" ? lord.Id : null;
        lord.SpouseId = lordIs == "landless wife" ? count.Id : null;
        count.FatherId = lordIs == "landless father" ? lord.Id : null;
        count.SetNewRuler(lordIs == "missing" ? "nobody" : lord.Id);
        lord.IsDead = lordIs == "dead";

        Characters.SettleLords();

        Assert.Equal(isKept ? lord.Id : realm.DukeOf(realm.North).Id, count.RulerId);
    }

    [Fact]
    public void The_check_of_the_realm_finds_strangers_and_odd_marriages()
    {
        using var game = TestGame.Start();
        var (duke, _) = FindDukeAndCount(game);
        var stranger = Characters.GetNpcs().First(npc => npc.CurrentKingdomId != duke.CurrentKingdomId && npc.IsFemale() && npc.IsOfAge);
        stranger.RulerId = duke.Id;
        stranger.StartJob(new VeyrandNpcJob { Type = JobType.Count, KingdomId = stranger.CurrentKingdomId, IsRuling = true });
        duke.SpouseId = stranger.Id;
        game.Driver.GetSaveSettings().CanWomenRule = true;

        game.Driver.EditorCheckGameIntegrity(false);
        Assert.All(
            ["Subject in different kingdom: ", "lives in another kingdom", "both ruling"],
            finding => Assert.Contains(game.Platform.Host.Log, line => line.Message.Contains(finding)));
    }

    [Fact]
    public void The_record_of_a_dead_ruler_keeps_the_title_as_he_held_it()
    {
        using var game = TestGame.Start();
        var (duke, _) = FindDukeAndCount(game);
        var record = new VeyrandKingHistory(duke);
        duke.GetHighestJob().ChangeKingdom("conqueror");
        Assert.Equal(game.Kingdom.Id, record.HighestJob.KingdomId);
    }

    private static (VeyrandNpc Duke, VeyrandNpc Count) FindDukeAndCount(TestGame game)
    {
        var duke = Characters.GetListDirectSubjects(game.Player).First(npc => npc.GetHighestJob() is { Type: JobType.Duke, IsRuling: true });
        return (duke, Characters.GetListDirectSubjects(duke).First(npc => npc.GetHighestJob() is { Type: JobType.Count, IsRuling: true }));
    }
}
