/*
 * Creates the people of a kingdom and picks the one the player will play. Lords, spouses, children
 * and courtiers all come out of GenerateNpc, which names the newcomer, gives a job, registers the
 * character with the character engine and ties them to their ruler. GenerateLordWithFamily builds
 * a household on top of it, in the order lord, spouse, children, since each step needs the people
 * made before. ChoosePlayer draws from characters already registered, so lords and court must
 * exist when it is called.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public static partial class VeyrandKingdomGenerator
{
    private const int CourtiersOfAKing = 5;

    /// <summary>
    /// The Ostelric Franks share the Frankish list, and a culture without a case of its own gets a
    /// Germanic name. Answers null when the texts or the chosen list are not loaded, so callers
    /// must be ready for a missing name.
    /// </summary>
    public static string GenerateFamilyNameFromCulture(VeyrandNpc.Culture culture)
    {
        var names = DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata;
        var sample = culture switch
        {
            VeyrandNpc.Culture.Frankish or VeyrandNpc.Culture.FrankishOstelric => names?.ListFrankishLastNames,
            VeyrandNpc.Culture.Gothic => names?.ListGothicLastNames,
            VeyrandNpc.Culture.Roman => names?.ListRomanLastNames,
            VeyrandNpc.Culture.RomanGreek => names?.ListRomanGreekLastNames,
            VeyrandNpc.Culture.Celtic => names?.ListCelticLastNames,
            VeyrandNpc.Culture.Sassanid => names?.ListSassanidLastNames,
            VeyrandNpc.Culture.Chinese => names?.ListChineseLastNames,
            VeyrandNpc.Culture.Japanese => names?.ListJapaneseLastNames,
            VeyrandNpc.Culture.Arabic => names?.ListArabicLastNames,
            VeyrandNpc.Culture.Indian => names?.ListIndianLastNames,
            VeyrandNpc.Culture.Slavic => names?.ListSlavicLastNames,
            VeyrandNpc.Culture.Viking => names?.ListVikingLastNames,
            VeyrandNpc.Culture.Huns => names?.ListHunsLastNames,
            VeyrandNpc.Culture.Indonesian => names?.ListIndonesianLastNames,
            _ => names?.ListGermanicLastNames,
        };
        return sample?.GenerateText();
    }

    public static void GenerateCourtForKing(VeyrandKingdom kingdom, VeyrandNpc king, ProceduralTextMetadata proceduralTextMetadata)
    {
        for (var i = 0; i < CourtiersOfAKing; i++)
        {
            GenerateCourtisanNpc(kingdom, king, DrawGender());
        }
    }

    /// <summary>One to three children. The first parent is the one who rules, man or woman.</summary>
    public static void GenerateChildrenForCouple(
        VeyrandNpc father, VeyrandNpc mother, VeyrandKingdom kingdom, int provinceId, string countyId, ProceduralTextMetadata proceduralTextMetadata)
    {
        var count = RandomExtension.NextInt(1, 3);
        for (var i = 0; i < count; i++)
        {
            GenerateChild(father, mother, kingdom, provinceId, countyId, proceduralTextMetadata, DrawGender());
        }
    }

    public static VeyrandNpc GenerateChild(
        VeyrandNpc father,
        VeyrandNpc mother,
        VeyrandKingdom kingdom,
        int provinceId,
        string countyId,
        ProceduralTextMetadata proceduralTextMetadata,
        int gender)
    {
        // The child takes the type of the mother's highest job, so she must not be null and should
        // have her job already; a mother without one gives a courtier. The father may be null, as
        // the checks below allow.
        var jobType = mother.GetHighestJob()?.Type ?? VeyrandNpcJob.JobType.Courtisan;
        var child = GenerateNpc(kingdom, father, gender, jobType, provinceId, countyId, false, true);
        // The parameter called father is the parent who rules. When that is a woman married to a
        // man the two are swapped, so that SetParent gets the man first.
        if (father != null && father.IsFemale() && mother.IsMale())
        {
            child.SetParent(mother, father);
        }
        else
        {
            child.SetParent(father, mother);
        }

        NameAfterFamily(child, kingdom, father, mother);
        // Reached after SetParent, and looks at the ruling parent, who may be a queen. A son gets
        // the heir's name just when that parent is a king by job and counts exactly one child; a
        // null father fails the pattern.
        if (father is { ChildrenCount: 1 } && child.IsMale() && father.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            var heirName = VeyrandGameEngine.Instance.WorldMetadatas?.GetHeirName(kingdom, father);
            if (!string.IsNullOrEmpty(heirName))
            {
                child.SetFirstName(heirName);
                Logger.Log("The heir of " + father.GetDisplayName(false, false, false) + " will be called " + heirName + "!");
            }
        }

        // GenerateNpc has already recorded the tie with the father, who was passed as the ruler.
        // The mother's has to be added here.
        var relationship = new VeyrandNpcRelationship { Npc1Id = child.Id, Npc2Id = mother.Id };
        relationship.SetToParent();
        VeyrandCharacterEngine.Instance.AddNewRelationship(relationship);
        return child;
    }

    public static VeyrandNpc GenerateCourtisanNpc(VeyrandKingdom kingdom, VeyrandNpc ruler, int gender) =>
        GenerateNpc(kingdom, ruler, gender, VeyrandNpcJob.JobType.Courtisan, NoProvince, null, false, false);

    public static VeyrandNpc GenerateNpc(
        VeyrandKingdom kingdom,
        VeyrandNpc ruler,
        int gender,
        VeyrandNpcJob.JobType jobType,
        int provinceId,
        string countyId,
        bool isRuling,
        bool isChild,
        ProceduralTextMetadata proceduralTextMetadata) =>
        GenerateNpc(kingdom, ruler, gender, jobType, provinceId, countyId, isRuling, isChild);

    /// <summary>A new character with a name, an age and a place in the kingdom. A child's ruler is its father.</summary>
    public static VeyrandNpc GenerateNpc(
        VeyrandKingdom kingdom,
        VeyrandNpc ruler,
        int gender,
        VeyrandNpcJob.JobType jobType,
        int provinceId,
        string countyId,
        bool isRuling,
        bool isChild)
    {
        // Asked first: the newcomer's arrival makes the kingdom's index stale.
        var neighbours = VeyrandCharacterEngine.Instance.GetKingdomIndex(kingdom.Id);
        var npc = new VeyrandNpc
        {
            Name = GenerateFamilyNameFromCulture(kingdom.Culture),
            Gender = gender,
            FamilyId = RandomExtension.GenerateShortId(),
        };
        npc.ChangeCurrentKingdom(kingdom, false);
        npc.Init(kingdom.Culture, true, false);
        TellApart(npc, neighbours, []);
        // A dead ruler is not set as the newcomer's ruler, yet the relationship with them is still
        // recorded further down.
        if (ruler is { IsDead: false })
        {
            npc.SetNewRuler(ruler.Id);
        }

        if (isChild)
        {
            // The first draw may make the child too old for the parent, and is then replaced by
            // one bounded by the parent's age. If AgeForLove were 16, a parent of 30 and a draw of
            // 18 would leave 12, so the age is drawn again with 14 as the upper bound. Math.Max
            // keeps that bound at 1 or more for very young parents.
            npc.Age = RandomExtension.NextInt(0, 21);
            if (ruler != null && ruler.Age - npc.Age < VeyrandNpc.AgeForLove)
            {
                npc.Age = RandomExtension.NextInt(0, Math.Max(1, ruler.Age - VeyrandNpc.AgeForLove));
            }

            // Health has to be worked out again because the age has just been replaced.
            npc.CalculateHealthAtCreation();
        }

        // Comes after the child's health is settled, so that it tests the final value. A newcomer
        // at 9 or less is given 10 more: 4 becomes 14.
        if (npc.Health <= 9)
        {
            npc.ChangeHealth(10, VeyrandNpc.HealthDecreaseCause.Generic);
        }

        // A wife or a lady of the court may use the title without ruling; husbands, children and
        // ruling women do not get this flag.
        npc.StartJob(new VeyrandNpcJob
        {
            KingdomId = kingdom.Id,
            Type = jobType,
            ProvinceId = provinceId,
            CountyId = countyId,
            IsRuling = isRuling,
            CanUseTitle = npc.IsFemale() && !isRuling && !isChild,
        });
        VeyrandCharacterEngine.Instance.AddNewNpc(npc);
        if (ruler != null)
        {
            AddRelationshipWithRuler(npc, ruler, jobType, isRuling, isChild);
        }

        return npc;
    }

    private static void AddRelationshipWithRuler(VeyrandNpc npc, VeyrandNpc ruler, VeyrandNpcJob.JobType jobType, bool isRuling, bool isChild)
    {
        // The random level stands for courtiers and for ruling lords towards their liege. Anyone
        // else holding a lord's type of job without ruling is family: a duke's spouse comes here
        // as a non-ruling Duke and is set to marriage, a child to parent.
        var relationship = new VeyrandNpcRelationship { Npc1Id = ruler.Id, Npc2Id = npc.Id };
        relationship.SetRandomLevel();
        if (jobType != VeyrandNpcJob.JobType.Courtisan && !isRuling)
        {
            if (isChild)
            {
                relationship.SetToParent();
            }
            else
            {
                relationship.SetToMarriage();
            }
        }

        VeyrandCharacterEngine.Instance.AddNewRelationship(relationship);
    }

    private static int DrawGender() => Npc.GetRandomGender() ? Npc.GENDER_MALE : Npc.GENDER_FEMALE;

    /// <summary>A duke or a count, most often with a spouse and children.</summary>
    private static VeyrandNpc GenerateLordWithFamily(
        VeyrandKingdom kingdom,
        VeyrandNpc liege,
        VeyrandNpcJob.JobType jobType,
        int provinceId,
        string countyId,
        int marriedPercentage,
        ProceduralTextMetadata proceduralTextMetadata,
        ScenarioMetadata scenario)
    {
        var gender = scenario.CanMixUpWomenRulersAtStart ? DrawGender() : Npc.GENDER_MALE;
        var lord = GenerateNpc(kingdom, liege, gender, jobType, provinceId, countyId, true, false);
        if (RandomExtension.RollD100() <= marriedPercentage)
        {
            var spouseGender = gender == Npc.GENDER_MALE ? Npc.GENDER_FEMALE : Npc.GENDER_MALE;
            // The spouse shares the lord's job type and place but does not rule. Passing the lord
            // as ruler makes GenerateNpc record the marriage, and the job type is what
            // GenerateChild later reads from the spouse.
            var spouse = GenerateNpc(kingdom, lord, spouseGender, jobType, provinceId, countyId, false, false);
            lord.BecomeSpouse(spouse);
            GenerateChildrenForCouple(lord, spouse, kingdom, provinceId, countyId, proceduralTextMetadata);
        }

        return lord;
    }

    /// <summary>Whom the player plays when the scenario does not start with the king.</summary>
    private static void ChoosePlayer(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc king, ScenarioMetadata scenario, GameSaveMetadata gameSave)
    {
        // Starting as a count wins when the scenario sets both flags.
        if (scenario.ShouldStartAsCount)
        {
            MakePlayer(ChooseCountForPlayer(world, kingdom, king, gameSave), scenario);
        }
        else if (scenario.ShouldStartAsCourtisan)
        {
            MakePlayer(ChooseCourtierForPlayer(kingdom, king, gameSave), scenario);
        }
    }

    private static void MakePlayer(VeyrandNpc npc, ScenarioMetadata scenario)
    {
        npc.IsPlayer = true;
        npc.ChangeGold(scenario.KingStartingGold, "start");
    }

    private static VeyrandNpc ChooseCountForPlayer(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc king, GameSaveMetadata gameSave)
    {
        var characters = VeyrandCharacterEngine.Instance;
        // Dukes also hold a county, so the highest job is compared: a duke's is not Count, which
        // keeps him out of the draw.
        var count = characters.GetRulingNpcsInKingdom(kingdom.Id)
            .FindAll(npc => npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Count)
            .Sample();
        if (count == null)
        {
            // In a kingdom of one-county provinces the dukes hold every county.
            return king;
        }

        if (gameSave.ShouldForceWomenRule)
        {
            // The drawn count gives up the county to a newly made lady, whatever the count's own
            // gender. The world is told after the swap, and the variable then points to her, so
            // the overlord's goodwill and the player's role go to her.
            var lady = GenerateCourtisanNpc(kingdom, king, Npc.GENDER_FEMALE);
            var job = count.GetHighestRulingJob();
            characters.SwapJobBetweenNpcs(count, lady, world.GetProvinceById(job.ProvinceId), job, false);
            world.OnNewCountyRuler(lady, job);
            count = lady;
        }

        var overlord = characters.GetNpcOverlord(count);
        if (overlord != null)
        {
            characters.ChangeRelationshipBetweenNpcs(
                count, overlord, true, 50, false, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        }

        return count;
    }

    private static VeyrandNpc ChooseCourtierForPlayer(VeyrandKingdom kingdom, VeyrandNpc king, GameSaveMetadata gameSave)
    {
        // Draws on the court made for the king, keeping those of age who are able to rule and hold
        // nothing above a courtier's place. If the filters leave nobody, Sample gives null and a
        // new courtier is made with the gender the save asks for.
        var courtiers = VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(kingdom.Id)
            .FindAll(npc => npc.CheckForCompleteCanRule() && npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Courtisan);
        if (gameSave.ShouldForceWomenRule)
        {
            courtiers.RemoveAll(npc => npc.IsMale());
        }

        return courtiers.Sample()
            ?? GenerateCourtisanNpc(kingdom, king, gameSave.ShouldForceWomenRule ? Npc.GENDER_FEMALE : Npc.GENDER_MALE);
    }
}
