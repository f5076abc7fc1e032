using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Game.Tests.Screens.Characters;

/// <summary>Gives the player a house of eight generations, most of them long dead.</summary>
internal static class OldHouse
{
    private const int Generations = 8;
    private const int YearsPerGeneration = 26;
    private const int LongestLife = 58;
    private const int DaysPerYear = 365;

    public static VeyrandNpc Grow(VeyrandNpc player)
    {
        var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(player.CurrentKingdomId);
        var founder = Make(kingdom, Npc.GENDER_MALE, Generations * YearsPerGeneration);
        founder.FamilyId = player.FamilyId;
        Raise(kingdom, founder, player, Generations * YearsPerGeneration, 2);
        return founder;
    }

    private static void Raise(VeyrandKingdom kingdom, VeyrandNpc father, VeyrandNpc player, int yearsAgo, int generation)
    {
        var mother = Make(kingdom, Npc.GENDER_FEMALE, yearsAgo - 3);
        if (!father.IsDead && !mother.IsDead)
        {
            father.SpouseId = mother.Id;
            mother.SpouseId = father.Id;
        }

        // The eldest line goes on to the player; the others have fewer children the farther they are from it.
        for (var i = 0; i < (player == null ? 2 : 4); i++)
        {
            var birth = yearsAgo - YearsPerGeneration - (i * 3);
            var isLast = generation == Generations;
            var isHeir = i == 0 && player != null;
            var child = isHeir && isLast ? player : Make(kingdom, i % 2 == 0 ? Npc.GENDER_MALE : Npc.GENDER_FEMALE, birth);
            var age = child.Age;
            child.SetParent(father, mother);
            child.Age = age;
            if (!isLast && child.IsMale() && (isHeir || generation % 2 == 0))
            {
                Raise(kingdom, child, isHeir ? player : null, birth, generation + 1);
            }
        }
    }

    private static VeyrandNpc Make(VeyrandKingdom kingdom, int gender, int yearsAgo)
    {
        var npc = VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, null, gender);
        npc.Age = Math.Clamp(yearsAgo, 1, LongestLife);
        if (yearsAgo > LongestLife)
        {
            npc.DieForReal((LongestLife - yearsAgo) * DaysPerYear);
        }

        return npc;
    }
}
