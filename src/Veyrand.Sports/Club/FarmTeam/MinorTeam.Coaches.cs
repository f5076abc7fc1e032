/*
 * Manages who coaches the farm team and who can be hired. GetListAvailableCoaches draws the pool
 * when it is first needed, and retired players or university coaches may join it later.
 * RecruitCoach puts a coach in charge, and the default coach goes through it too. At the end of a
 * season EndCoachSeason renews the pool, ages the current coach and replaces him if he retires.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>The farm team's coach and the pool of those for hire.</summary>
public abstract partial class MinorTeam
{
    private const int POOL_SIZE = 10;

    /// <summary>
    /// Read afresh on each use, so it follows the engine that the data container holds at the time.
    /// </summary>
    private static ProceduralTextMetadata Words => DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata;

    public static MinorCoach GenerateLegendaryMinorCoach()
    {
        var coach = new MinorCoach
        {
            Name = "Legendary Emma",
            Bio = "The best minor coach you will ever see!",
            Gender = MinorCoach.GENDER_FEMALE,
            Avatar = "npc_portrait_emma",
            Age = 20,
            RetirementAge = 70,
            IsLegendary = true,
        };
        // These bonuses give a rating of 96, while IsLegendary fixes the price at 5000.
        coach.SetBonuses(coaching: 9, others: 99);
        return coach;
    }

    /// <summary>Ten coaches with different biographies, as far as the templates go.</summary>
    public static List<MinorCoach> GenerateCoachPool(int count = POOL_SIZE)
    {
        var scouting = ScoutingEngine.GetInstance();
        var bios = new List<string>();
        var pool = new List<MinorCoach>();
        while (pool.Count < count)
        {
            if (bios.Count == 0)
            {
                // Copies the templates into a local list, so taking them out below leaves the
                // catalogue whole. It refills when used up: with 4 templates and 10 coaches, the
                // fifth coach starts a second round.
                bios.AddRange(scouting.ScoutingMetadata.ListCoachBios);
            }

            // The biography stays empty at first, because GenerateCoachBio needs the finished
            // coach.
            var coach = GenerateCoach(DataContainer.Instance.GetListLastNames().Sample(), "");
            var bio = bios.Sample();
            bios.Remove(bio);
            coach.Bio = scouting.GenerateCoachBio(coach, bio);
            pool.Add(coach);
        }

        return pool;
    }

    /// <summary>
    /// Keeps the same pool between calls until it is cleared or a refresh is forced.
    /// </summary>
    public List<MinorCoach> GetListAvailableCoaches(bool forceRefresh = false)
    {
        if (listAvailableCoaches == null || forceRefresh)
        {
            listAvailableCoaches = GenerateCoachPool();
            // Only a pool drawn without force can hold the hidden legend, as an eleventh coach, so
            // forcing refreshes does not help to find one.
            if (!forceRefresh && SportsDice.RollsAtMost(4))
            {
                listAvailableCoaches.Add(GenerateHiddenLegend());
            }
        }

        return listAvailableCoaches;
    }

    /// <summary>
    /// Never returns null, but may change the team: without a coach, the default one is created and
    /// recruited at once.
    /// </summary>
    public MinorCoach GetCurrentCoach() => MinorCoach ?? GenerateDefaultCoach();

    /// <summary>
    /// Also puts the coach in charge and does not just build him. He is immortal, so he needs no
    /// retirement age.
    /// </summary>
    public MinorCoach GenerateDefaultCoach()
    {
        var coach = new MinorCoach
        {
            Name = "Gary",
            Bio = "They call him \"Workhorse\". He has been here longer than the scoreboard, has never missed a bus and has never surprised anybody.",
            Avatar = "npc_portrait_gary",
            IsImmortal = true,
            Gender = MinorCoach.GENDER_MALE,
            Age = 32,
        };
        if (SportsDice.RollsAtMost(2))
        {
            coach.Name = "Legendary Gary";
            coach.Bio = "All those years on the bus have added up at last: this is the old \"Workhorse\" in his ultimate form.";
            // Lifts the rating to 42 from a total of 170; the ordinary version has no bonuses set
            // and rates 1.
            coach.SetBonuses(coaching: 5, others: 40);
        }

        // Without a coach profile there is no skill bonus to add.
        RecruitCoach(coach, null);
        return coach;
    }

    public void RecruitCoach(MinorCoach coach, CoachProfile coachProfile)
    {
        MinorCoach = coach;
        // The training map belongs to the time under the previous coach, so a new one starts with
        // it empty.
        MapPlayerIdAndTraining.Clear();
        // Takes a hired coach off the market. The pool may not be drawn yet, and a coach from
        // outside it is simply not found.
        listAvailableCoaches?.Remove(coach);
        // A null profile fails this pattern as well as a skill of 0 or less.
        if (coachProfile is { MinorTeamSkill: > 0 })
        {
            // Raises the three bonuses for good, each up to 100; CoachingBonus stays as it is.
            coach.AddBonusToStats(coachProfile.MinorTeamSkill);
        }
    }

    /// <summary>A player who enters the hall of fame may offer himself as a coach; true when he did.</summary>
    public bool OnPlayerRetires(SportsPlayer player)
    {
        if (SportsDice.RollsAbove(PROBABILITY_RETIRED_HIRE))
        {
            return false;
        }

        var coach = GenerateCoach(player.name, player.name + " is a former player and Hall of Famer, now ready to coach for you!");
        coach.TakeAfter(player, Words);
        // Age, retirement and bonuses replace the random ones from GenerateCoach, so these lines
        // must follow it.
        coach.Age = player.age;
        coach.RetirementAge = RandomExtension.NextInt(48, 55);
        coach.DrawBonuses(minCoaching: 6, minOthers: 60);
        coach.IsLegendary = true;
        // Goes through the getter, which draws the pool first if there is none; the field itself
        // could be null.
        GetListAvailableCoaches().Add(coach);
        return true;
    }

    /// <summary>
    /// Works like OnPlayerRetires, but with lower minimum bonuses, a retirement age of his own
    /// range and no legendary status, so his price follows his bonuses.
    /// </summary>
    public bool OnUniversityCoachRetires(string name, UniversityData university, string universityName)
    {
        if (SportsDice.RollsAbove(PROBABILITY_RETIRED_UNIVERSITY_HIRE))
        {
            return false;
        }

        var coach = GenerateCoach(name, name + " is a former coach from " + universityName + ", and one of your closest friends!");
        // Replaces the random university with the one that he really coached.
        coach.UniversityId = university.Id;
        coach.Age = RandomExtension.NextInt(48, 55);
        coach.RetirementAge = RandomExtension.NextInt(60, 70);
        coach.DrawBonuses(minCoaching: 3, minOthers: 30);
        GetListAvailableCoaches().Add(coach);
        return true;
    }

    private static MinorCoach GenerateCoach(string name, string bio) => MinorCoach.GenerateMinorCoach(
        name,
        bio,
        UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas.Count,
        Words);

    private static MinorCoach GenerateHiddenLegend()
    {
        var metadata = ScoutingEngine.GetInstance().ScoutingMetadata;
        var coach = GenerateCoach(DataContainer.Instance.GetListLastNames().Sample(), "");
        (coach.FirstName, coach.Name, coach.Gender, coach.Bio, coach.Age, coach.RetirementAge) = SportsDice.RollsBelow(50)
            ? ("Legendary", "Kezz", MinorCoach.GENDER_MALE, metadata.KezzBio, 20, 40)
            : ("Carlotta", "Brennavale", MinorCoach.GENDER_FEMALE, metadata.CarlottaBio, 40, 60);
        // GenerateCoach has already drawn a portrait for the random person, so it is drawn again
        // once the new identity is set.
        coach.DrawPortrait();
        coach.IsLegendary = true;
        // Reaches the full total of 400, which rates 100.
        coach.SetBonuses(coaching: 10, others: 100);
        return coach;
    }

    private void EndCoachSeason()
    {
        // Clearing the field makes the next call draw a new pool without force, which keeps the
        // chance of a hidden legend.
        listAvailableCoaches = null;
        GetListAvailableCoaches();
        // Ages the coach before the retirement check, so he leaves at the end of the season in
        // which he reaches the age.
        MinorCoach?.OnSeasonFinished();
        if (MinorCoach?.IsRetiring() == true)
        {
            // The message must go out before GenerateDefaultCoach, which puts another coach in
            // MinorCoach.
            DataContainer.Instance.GetPostmanEngine().SendMinorCoachRetireMessage(this, MinorCoach);
            GenerateDefaultCoach();
        }
    }
}
