/*
 * Checks the table in LastingThings, which says for each field that names a person what becomes of
 * it when that person dies, is replaced, moves or is locked up. One test compares the table's
 * fields with those found in the records and in a save. The other saves a busy game, puts people
 * through a turn, saves again and compares the names before and after with the fate in the table.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Characters;

/// <summary>What becomes of everything that lasts when the one whom it names dies, is replaced, moves or is locked up.</summary>
public sealed class TurnsOfLifeTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    /// <summary>Whoever adds a field that names somebody adds its line to the table, and what the line says to the turns of life.</summary>
    [Fact]
    public void Every_record_that_names_somebody_says_what_becomes_of_it()
    {
        BusyPlayer.Begin(game);
        var found = LastingThings.FindInRecords().Concat(NamesInSave.Read().SelectMany(fields => fields)).ToHashSet();

        // Both directions count: a field missing from the table fails here, and a table line for a
        // field no longer found fails next.
        Assert.Equal([], found.Except(LastingThings.Fields));
        Assert.Equal([], LastingThings.Fields.Except(found));
    }

    [Theory]
    [InlineData("dies")]
    [InlineData("replaced")]
    [InlineData("moves")]
    [InlineData("locked up")]
    public void What_is_said_of_it_is_true(string turn)
    {
        var company = BusyPlayer.Begin(game);
        var player = game.Player;
        AddSon(player);
        game.SaveAndLoad();
        // Kept as ids, since a load lies between choosing them and reading the result. The player
        // is put first among the dying; his son is not in the company, so he lives to follow him.
        var concerned = (turn switch { "dies" => company.Prepend(player), "replaced" => [player], _ => company }).Select(npc => npc.Id).ToList();
        var before = NamesInSave.Read();

        concerned.ForEach(id => Turn(VeyrandCharacterEngine.Instance.GetNpcById(id), turn));
        game.SaveAndLoad();

        var after = NamesInSave.Read();
        var named = concerned.SelectMany(id => before[id]).Distinct().Order().ToList();
        // A fate other than "stays" must have been put to the test: somebody concerned has to have
        // been named in that field beforehand.
        Assert.Equal([], LastingThings.Fields.Except(named).Where(field => LastingThings.GetFate(field, turn) != "stays"));
        Assert.Equal([], named.Where(field => LastingThings.GetFate(field, turn) != Compare(field)).Select(field => $"{field} {Compare(field)}"));
        Assert.Equal("", game.Failures);

        // A field "stays" unless at least one person concerned has lost it. If it was lost and the
        // present player, who may be the successor, has newly gained it, it "passes"; otherwise it
        // "ends".
        string Compare(string field) => !concerned.Exists(id => before[id].Contains(field) && !after[id].Contains(field)) ? "stays"
            : after[game.Player.Id].Except(before[game.Player.Id]).Contains(field) ? "passes" : "ends";
    }

    public void Dispose() => game.Dispose();

    private VeyrandNpc AddSon(VeyrandNpc father)
    {
        var son = BusyPlayer.AddCourtier(game, Npc.GENDER_MALE);
        son.SetParent(father, VeyrandCharacterEngine.Instance.GetNpcById(father.SpouseId));
        return son;
    }

    private void Turn(VeyrandNpc npc, string turn)
    {
        switch (turn)
        {
            case "dies":
                npc.CauseDeath(VeyrandNpc.HealthDecreaseCause.Age);
                VeyrandCharacterEngine.Instance.MakeNpcDead(npc, game.World.CurrenDayIndex);
                break;
            case "replaced":
                var legend = VeyrandHeroEngine.Instance.LegendMetadatas.ListLegends[0];
                VeyrandHeroEngine.Instance.CreateNpcFromLegend(game.World, legend, npc, addAsCourtisan: false, selectedSkin: null);
                break;
            case "moves":
                npc.ChangeCurrentKingdom(game.World.GetListCurrentKingdoms().First(kingdom => kingdom != game.Kingdom), true);
                break;
            default:
                VeyrandPrisonEngine.Instance.ImprisonNpc(npc, game.Player);
                break;
        }
    }
}
