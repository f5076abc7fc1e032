using Veyrand.Core.Characters;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;

namespace Veyrand.Diary;

/// <summary>The lives that no scenario begins with: for each a way to come into it, as a game can take it.</summary>
internal static class Lives
{
    private static readonly Dictionary<string, Func<TestGame, bool>> Beginnings = new()
    {
        ["exile"] = LoseEverything,
        ["duke"] = game => PlayAs(game, npc => npc.GetHighestRulingJob()?.Type == VeyrandNpcJob.JobType.Duke),
        ["countess"] = game => PlayAs(game, npc => !npc.IsMale() && npc.GetHighestRulingJob()?.Type == VeyrandNpcJob.JobType.Count),
        ["lords-consort"] = game => PlayAs(game, npc => IsConsortOf(npc, VeyrandNpcJob.JobType.Count, VeyrandNpcJob.JobType.Duke)),
        ["kings-consort"] = game => PlayAs(game, npc => IsConsortOf(npc, VeyrandNpcJob.JobType.King)),
        ["kings-child"] = game => PlayAs(game, npc => IsSmallChildOf(npc, parent => parent.GetHighestRulingJob()?.Type == VeyrandNpcJob.JobType.King)),
        ["courtiers-child"] = game => PlayAs(game, npc => IsSmallChildOf(npc, parent => !parent.IsPlayer && parent.GetHighestRulingJob() == null)),
    };

    public static string Names => string.Join(", ", Beginnings.Keys);

    /// <summary>False when there is no such life, or nobody lives it in this world; a number is an age.</summary>
    public static bool Begin(TestGame game, string life)
    {
        if (int.TryParse(life, out var age))
        {
            game.Player.Age = age;
            return true;
        }

        return Beginnings.TryGetValue(life, out var begin) && begin(game);
    }

    private static bool LoseEverything(TestGame game)
    {
        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(game.Player.CurrentKingdomId);
        VeyrandDiplomazuRevoru.Instance.ExileNpc(game.World, king, game.Player, game.Kingdom);
        return true;
    }

    /// <summary>Waits until somebody lives that life: a new world has few weddings and small children yet.</summary>
    private static bool PlayAs(TestGame game, Predicate<VeyrandNpc> livesIt)
    {
        for (var month = 0; month < 120; month++)
        {
            var people = VeyrandCharacterEngine.Instance.GetNpcs().Where(npc => !npc.IsDead && !npc.IsPlayer && livesIt(npc)).ToList();
            if (people.Count > 0)
            {
                VeyrandCharacterEngine.Instance.PlayAs(people[game.Seed % people.Count]);
                return true;
            }

            game.RunDays(30);
        }

        return false;
    }

    private static bool IsConsortOf(VeyrandNpc npc, params VeyrandNpcJob.JobType[] ranks) =>
        npc.GetHighestRulingJob() == null && npc.GetWeddedSpouse()?.GetHighestRulingJob() is { } job && ranks.Contains(job.Type);

    private static bool IsSmallChildOf(VeyrandNpc npc, Predicate<VeyrandNpc> isSuchParent) =>
        npc.Age is >= 3 and <= 7 && npc.GetHighestRulingJob() == null
        && VeyrandCharacterEngine.Instance.GetNpcs().Any(parent => !parent.IsDead && npc.IsChildrenOf(parent) && isSuchParent(parent));
}
