using Veyrand.Core.Characters;
using Veyrand.Core.Tests.Realm;
using Veyrand.Core.Tests.Support;
using Xunit;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Core.Tests.Characters;

/// <summary>Two generations on the real map, from one seed.</summary>
public sealed class SixtyYearsTests : IDisposable
{
    private const int YearOfReckoning = 40;
    private const int YearOfFullCourts = 30;

    private readonly TestGame game = RealWorld.Start("long-live-the-king");
    private readonly VeyrandCharacterEngine characters = VeyrandCharacterEngine.Instance;
    private readonly Dictionary<string, string> fathers = [];
    private readonly Dictionary<string, string> mothers = [];
    private readonly HashSet<(string, string)> couples = [];
    private readonly HashSet<(string, string)> betrothed = [];
    private readonly HashSet<string> married = [];
    private readonly Dictionary<string, string> kings = [];
    private readonly Dictionary<string, int> agesAtDeath = [];

    public void Dispose() => game.Dispose();

    [Fact]
    [Trait("Speed", "Slow")]
    public void A_realm_renews_itself_and_no_land_is_ever_without_a_ruler()
    {
        game.Driver.GetSaveSettings().IsAutoSaveEnabled = false;
        var firstGeneration = characters.GetNpcs().Select(npc => npc.Id).ToHashSet();
        var successions = Remember();
        var realm = new RealmFigures(game.World);
        var knownAtLastNewYear = 0;
        for (var year = 1; year <= 60; year++)
        {
            var before = (Known: fathers.Count, Married: married.Count);
            for (var day = 0; day < 365; day++)
            {
                game.Driver.AdvancedToNextDay();
                realm.CloseDay();
                AssertNoAdultIsPairedWithAChild();
                if (day % 30 == 0)
                {
                    AssertEveryTitleHasOneRuler();
                    Assert.Equal("", string.Join(", ", game.Driver.EditorCheckGameIntegrity(false)));
                }
            }

            successions += Remember();
            AssertNoCloseKinArePaired();
            var living = characters.GetNpcs().Where(npc => !npc.IsDead).ToList();
            Assert.InRange(living.Count, 900, 2000);
            // Full courts have no children, and most first couples have all of theirs by the tenth year: one year without a birth can happen.
            Assert.True(fathers.Count > knownAtLastNewYear, $"nobody was born in the years {year - 1} and {year}");
            knownAtLastNewYear = before.Known;
            Assert.True(married.Count > before.Married, $"nobody married in year {year}");
            if (year % 10 == 0)
            {
                realm.CloseDecade(year);
            }

            if (year > YearOfFullCourts)
            {
                NoteAgesAtDeath();
            }

            if (year == YearOfReckoning)
            {
                Assert.Contains(living, npc => npc.HasAnyRulingTitle() && !firstGeneration.Contains(npc.Id) && ReachesBack(npc.Id, firstGeneration));
            }
        }

        Assert.True(successions > 0, "no throne has changed hands");
        AssertPeopleGrowOld();
        Assert.Equal("", game.Failures);
    }

    /// <summary>Notes who is whose child and who is married; answers how many thrones have changed hands.</summary>
    private int Remember()
    {
        foreach (var npc in characters.GetNpcs())
        {
            fathers[npc.Id] = npc.FatherId;
            mothers[npc.Id] = npc.MotherId;
            if (!string.IsNullOrEmpty(npc.SpouseId))
            {
                married.Add(npc.Id);
            }
        }

        var successions = 0;
        foreach (var kingdom in game.World.GetListCurrentKingdoms())
        {
            var kingId = characters.GetKingdomKing(kingdom.Id).Id;
            successions += kings.TryGetValue(kingdom.Id, out var formerId) && formerId != kingId ? 1 : 0;
            kings[kingdom.Id] = kingId;
        }

        return successions;
    }

    private void NoteAgesAtDeath()
    {
        foreach (var npc in characters.GetNpcs().Where(npc => npc.IsDead))
        {
            agesAtDeath[npc.Id] = npc.Age;
        }
    }

    /// <summary>Full courts are no plague: most people die of their years, not in their prime.</summary>
    private void AssertPeopleGrowOld()
    {
        var ages = agesAtDeath.Values.Order().ToList();
        Assert.InRange(ages[ages.Count / 2], 55, 80);
    }

    /// <summary>A bond is judged on the day it is made: betrothed children come of age one after the other, and soon.</summary>
    private void AssertNoAdultIsPairedWithAChild()
    {
        foreach (var npc in characters.GetNpcs())
        {
            if (npc.IsGrownUp && !npc.IsDead && npc.SpouseId != null && couples.Add((npc.Id, npc.SpouseId)) && !betrothed.Contains((npc.Id, npc.SpouseId)))
            {
                Assert.True(
                    characters.GetNpcById(npc.SpouseId)?.IsGrownUp != false || npc.Age == VeyrandNpc.AgeForLove,
                    $"{npc.FirstName}, {npc.Age}, was given a child");
            }
            else if (!npc.IsGrownUp && npc.SpouseId != null)
            {
                betrothed.Add((npc.Id, npc.SpouseId));
            }
        }

        if (game.Driver.CurrentDayIndex % 30 == 0)
        {
            var courting = characters.GetRelationships().Where(bond => bond.Type == VeyrandNpcRelationship.RelationshipType.Courting).ToHashSet();
            Assert.DoesNotContain(characters.GetNpcs(), npc => !npc.IsGrownUp && courting.Contains(characters.GetCourtingRelationship(npc)));
            Assert.DoesNotContain(
                characters.GetNpcs(), npc => npc.Age >= 22 && !npc.IsDead && characters.GetNpcById(npc.SpouseId) is { IsDead: false, IsGrownUp: false });
        }
    }

    /// <summary>Told by the parents that were written down year by year, not by the rule that the game asks.</summary>
    private void AssertNoCloseKinArePaired()
    {
        foreach (var npc in characters.GetNpcs())
        {
            Assert.False(AreCloseKin(npc.FatherId, npc.MotherId), $"the parents of {npc.FirstName} are close kin");
            Assert.False(AreCloseKin(npc.Id, npc.SpouseId), $"{npc.FirstName} is married to close kin");
            Assert.False(
                AreCloseKin(npc.Id, characters.GetCourtingRelationship(npc)?.GetOtherNpcId(npc)), $"{npc.FirstName} courts close kin");
        }
    }

    private bool AreCloseKin(string id, string otherId)
    {
        if (string.IsNullOrEmpty(id) || string.IsNullOrEmpty(otherId))
        {
            return false;
        }

        var (parents, otherParents) = (GetParents(id), GetParents(otherId));
        return parents.Intersect(otherParents).Any()
            || parents.Intersect(otherParents.SelectMany(GetParents)).Any()
            || otherParents.Intersect(parents.SelectMany(GetParents)).Any()
            || parents.Concat(parents.SelectMany(GetParents)).Contains(otherId)
            || otherParents.Concat(otherParents.SelectMany(GetParents)).Contains(id);
    }

    private List<string> GetParents(string id) =>
        new[] { fathers.GetValueOrDefault(id), mothers.GetValueOrDefault(id) }.Where(parent => !string.IsNullOrEmpty(parent)).ToList();

    private bool ReachesBack(string npcId, HashSet<string> firstGeneration)
    {
        while (npcId != null && !firstGeneration.Contains(npcId))
        {
            npcId = fathers.GetValueOrDefault(npcId);
        }

        return npcId != null;
    }

    /// <summary>Counted on the characters themselves, not on the indexes that the game keeps.</summary>
    private void AssertEveryTitleHasOneRuler()
    {
        var titles = characters.GetNpcs()
            .Where(npc => !npc.IsDead)
            .SelectMany(npc => npc.ListJobs)
            .Where(job => job.IsRuling)
            .ToLookup(job => job.Type switch
            {
                JobType.King => job.KingdomId,
                JobType.Duke => "province " + job.ProvinceId,
                _ => job.CountyId ?? "",
            });
        foreach (var kingdom in game.World.GetListCurrentKingdoms())
        {
            Assert.Single(titles[kingdom.Id]);
            foreach (var province in game.World.GetProvincesInKingdom(kingdom))
            {
                Assert.Single(titles["province " + province.MapProvinceId]);
                Assert.All(province.ListCounties, county => Assert.Single(titles[county.Id]));
            }
        }
    }
}
