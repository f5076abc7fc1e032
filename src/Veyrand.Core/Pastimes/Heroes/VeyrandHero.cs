/*
 * A hero is an NPC whose RulerId names the lord he serves, and is empty while he is free. Loyalty
 * starts at 1 on hiring, raises his price and at 6 puts him beyond corruption. Age decides when
 * his training ends.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>A young fighter who can be hired and trained.</summary>
[Stored]
public class VeyrandHero : VeyrandNpc
{
    private const int AgeAtCourt = 23;

    public int Loyalty { get; set; }

    public bool IsServingPlayerNpc { get; set; }

    public bool HasFinishedTraining => Age >= AgeAtCourt;

    /// <summary>The New Year when he is old enough to join the court of the lord whom he serves.</summary>
    public int GetYearAtCourt(int currentYear) => currentYear + Math.Max(1, AgeAtCourt - Age);

    public override string GetCompleteName() => GetHeroTitle() + " " + FirstName;

    public override void Init(Culture culture, bool generateName, bool generateLastName)
    {
        // The base runs first so that the age and war skill set below replace whatever it
        // assigned. The last name is switched off whatever the caller asks.
        base.Init(culture, generateName, false);
        Age = RandomExtension.NextInt(16, 18);
        AttributeWar = RandomExtension.NextInt(1, 2);
        GenerateAvatar();
        CalculateHealthAtCreation();
    }

    public override string GetTitle() => "";

    /// <summary>
    /// With war 1, learning 2, loyalty 1 and intrigue 1 the price is 25 + 20 + 100 - 20 + 350 =
    /// 475.
    /// </summary>
    public override int GetPrice() => 25 * AttributeWar + 10 * AttributeLearning + 100 * Loyalty - 20 * AttributeIntrigue + 350;

    public void StartServingLord(VeyrandNpc npc)
    {
        RulerId = npc.Id;
        Loyalty = 1;
        IsServingPlayerNpc = npc.IsPlayer;
    }

    /// <summary>
    /// Loyalty is kept, so it still counts in the price of the free hero until someone hires him.
    /// </summary>
    public void StopServingLord() => RulerId = null;

    public void IncreaseLoyalty() => Loyalty++;

    public void DecreaseLoyalty()
    {
        if (Loyalty > 1)
        {
            Loyalty--;
        }
    }

    public bool CanBeCorrupted() => Loyalty < 6;
}
