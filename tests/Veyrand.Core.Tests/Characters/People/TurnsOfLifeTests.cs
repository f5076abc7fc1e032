using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Characters;

public sealed class TurnsOfLifeTests
{
    [Theory]
    [InlineData("heir")]
    [InlineData("legend")]
    [InlineData("other")]
    [InlineData("death")]
    [InlineData("move")]
    [InlineData("prison")]
    public void Dump(string how)
    {
        using var game = TestGame.Start();
        var company = BusyPlayer.Begin(game);
        var former = game.Player;
        var son = BusyPlayer.AddCourtier(game, Npc.GENDER_MALE);
        son.SetParent(former, VeyrandCharacterEngine.Instance.GetNpcById(former.SpouseId));
        var before = NamesInSave.Read();
        var lines = new List<string> { game.Failures };
        VeyrandNpc next;
        if (how is "death" or "move" or "prison")
        {
            var abroad = game.World.GetListCurrentKingdoms().First(kingdom => kingdom != game.Kingdom);
            foreach (var npc in company)
            {
                if (how == "death")
                {
                    VeyrandCharacterEngine.Instance.MakeNpcDead(npc, 5);
                }
                else if (how == "move")
                {
                    npc.ChangeCurrentKingdom(abroad, true);
                }
                else
                {
                    Veyrand.Core.Intrigue.VeyrandPrisonEngine.Instance.ImprisonNpc(npc, game.Player);
                }
            }

            var later = NamesInSave.Read();
            foreach (var field in company.SelectMany(npc => before[npc.Id].Union(later[npc.Id])).Distinct().Order())
            {
                lines.Add($"{field}: {(company.Exists(npc => before[npc.Id].Contains(field)) ? "" : "NEW ")} {(company.Exists(npc => before[npc.Id].Contains(field) && !later[npc.Id].Contains(field)) ? "gone" : "")} {(company.Exists(npc => before[npc.Id].Contains(field) && later[npc.Id].Contains(field)) ? "stays" : "")}");
            }

            File.WriteAllLines($"/tmp/role/dump-{how}.txt", lines);
            return;
        }

        if (how == "heir")
        {
            former.CauseDeath(VeyrandNpc.HealthDecreaseCause.Age);
            VeyrandCharacterEngine.Instance.MakeNpcDead(former, 5);
            next = game.Player;
        }
        else if (how == "legend")
        {
            next = VeyrandHeroEngine.Instance.CreateNpcFromLegend(game.World, VeyrandHeroEngine.Instance.LegendMetadatas.ListLegends[0], former, false, null);
        }
        else
        {
            VeyrandCharacterEngine.Instance.PlayAs(son);
            next = son;
        }

        var after = NamesInSave.Read();
        foreach (var field in before[former.Id].Union(after[former.Id]).Order())
        {
            lines.Add($"{field}: {(before[former.Id].Contains(field) ? "" : "NEW ")}{(after[former.Id].Contains(field) ? "stays " : "gone ")}{(after[next.Id].Contains(field) && !before[next.Id].Contains(field) ? "passes" : after[next.Id].Contains(field) ? "(has)" : "")}");
        }

        File.WriteAllLines($"/tmp/role/dump-{how}.txt", lines);
        File.WriteAllLines("/tmp/role/allfields.txt", before.SelectMany(g => g).Distinct().Order());
    }
}
