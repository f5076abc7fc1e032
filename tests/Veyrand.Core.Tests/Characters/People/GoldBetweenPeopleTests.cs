using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using Clause = Veyrand.Core.War.VeyrandTreaty.VeyrandTreatyClause;
using RewardType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward.RewardType;

namespace Veyrand.Core.Tests.Characters;

public sealed class GoldBetweenPeopleTests
{
    private static readonly int[] Purses = [-400, 0, 4, 60, 700, 5000];

    /// <summary>Ways in which gold goes from one person to another, and whether the payer may run into debt by them.</summary>
    private static readonly (string Name, bool IsOnCredit, Action<VeyrandWorld, VeyrandNpc, VeyrandNpc> Run)[] Transfers =
    [
        ("a treaty", true, SignTreaty),
        ("the yearly payments", true, (world, _, _) =>
            VeyrandDiplomacyTreatyEngine.HandleTreatyPayments(VeyrandDiplomazuRevoru.Instance.GetDiplomacyData(), world, GetPlayer())),
        ("a treaty's end", true, EndTreaties),
        ("a gift", false, (_, giver, taker) => VeyrandGameEngine.Instance.ImproveOpinionBetweenNpcsIfRelevant(
            giver, taker, false, 1f, VeyrandNpcRelationship.RelationshipChangeReason.None)),
        ("an assassin's wage", false, (world, giver, taker) => VeyrandPlotEngine.Instance.AiTriesToHireAssassin(
            giver, taker, VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(world, giver, taker, VeyrandPlot.PlotType.Assassinate, false, false))),
        ("an event", true, (_, _, taker) => VeyrandEventDirectorEngine.Instance.ApplyEventReward(
            new VeyrandTriggerEvent(), null, new() { Type = RewardType.GIVE_GOLD_TO_TARGET, RewardNumberValue = 90 }, GetPlayer(), taker, null)),
        ("the year's trade", true, (world, _, _) =>
        {
            VeyrandTradeEngine.Instance.OnDayPassed(world, world.CurrenDayIndex, 181);
            VeyrandTradeEngine.Instance.OnDayPassed(world, world.CurrenDayIndex, 182);
        }),
        ("a legend's purse", true, (world, _, _) => VeyrandHeroEngine.Instance.CreateNpcFromLegend(
            world, VeyrandHeroEngine.Instance.LegendMetadatas.ListLegends.Sample(), GetPlayer(), false, null)),
    ];

    [Fact]
    public void Whatever_people_pay_each_other_no_gold_is_made_by_it()
    {
        using var game = TestGame.StartRealWorld();
        var moved = new HashSet<string>();

        // Assassins are for hire where there are guild halls.
        game.World.GetAllProvinces().ForEach(province => province.ListCounties.ForEach(county => county.LevelGuildHall = 5));
        for (var round = 0; round < 60; round++)
        {
            game.RunDays(7);
            foreach (var (name, isOnCredit, run) in Transfers)
            {
                var people = VeyrandCharacterEngine.Instance.GetNpcs().ToList();
                people.ForEach(npc => npc.Gold = Purses.Sample());
                var before = people.ToDictionary(npc => npc, npc => npc.Gold);
                var kings = game.World.GetListCurrentKingdoms().ConvertAll(kingdom => VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id));
                kings.Shuffle();

                run(game.World, kings[0], kings[1]);

                Assert.True(VeyrandCharacterEngine.Instance.GetNpcs().Sum(npc => npc.Gold) <= before.Values.Sum(), $"{name} made gold in round {round}");
                Assert.True(isOnCredit || people.TrueForAll(npc => npc.Gold >= Math.Min(0, before[npc])), $"{name} took what was not there in round {round}");
                if (VeyrandCharacterEngine.Instance.GetNpcs().Any(npc => npc.Gold > before.GetValueOrDefault(npc)))
                {
                    moved.Add(name);
                }
            }
        }

        Assert.Empty(Transfers.Select(transfer => transfer.Name).Except(moved));
    }

    private static VeyrandNpc GetPlayer() => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    private static void SignTreaty(VeyrandWorld world, VeyrandNpc giver, VeyrandNpc taker)
    {
        var clauses = Enum.GetValues<Clause.ClauseType>()
            .Select(type => new Clause(type, giver.CurrentKingdomId, RandomExtension.NextInt(1, 2000)))
            .Where(clause => clause.InvolvesPayment() && RandomExtension.GetRandomBool())
            .ToList();
        VeyrandDiplomazuRevoru.Instance.CreateTreatyBetweenKingdoms(
            world.GetKingdomById(giver.CurrentKingdomId), world.GetKingdomById(taker.CurrentKingdomId), clauses, 3);
    }

    private static void EndTreaties(VeyrandWorld world, VeyrandNpc giver, VeyrandNpc taker)
    {
        var treaties = VeyrandDiplomazuRevoru.Instance.GetListTreatiesForKingdom(giver.CurrentKingdomId);
        treaties.ForEach(treaty => treaty.EndWorldDay = world.CurrenDayIndex);
        VeyrandDiplomacyTreatyEngine.ManageTreaties(VeyrandDiplomazuRevoru.Instance.GetDiplomacyData(), world, GetPlayer());
    }
}
