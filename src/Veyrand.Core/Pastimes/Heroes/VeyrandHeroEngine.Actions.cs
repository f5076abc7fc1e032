/*
 * Runs the yearly life of the heroes and the deals that lords make over them. Each New Year
 * OnDayPassed ages and trains the heroes, fills the list up, turns grown heroes with a living lord
 * into courtiers and drops those who are too old. LordSearchesForHero chooses a free hero or tries
 * to steal one, and LordHiresHero moves the gold and the service. The player's heroes take another
 * path: their training is offered through an event, and school perks are rolled when they are
 * hired and when they join the court.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Pastimes;

/// <content>Hiring, stealing and training heroes.</content>
public partial class VeyrandHeroEngine
{
    /// <summary>
    /// A hero of 30 may stay; he is removed on the New Year when he turns 31.
    /// </summary>
    private const int OldestHero = 30;
    /// <summary>
    /// Twice the training cost, so a lord who pays still has at least 100 gold left.
    /// </summary>
    private const int MinGoldForTraining = 200;
    /// <summary>
    /// Below 5 one successful roll is enough. At 5 a second, rare roll is needed, which can lift
    /// the skill to 6, and from there training adds no more.
    /// </summary>
    private const int MaxWarFromTraining = 5;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    /// <summary>On the first day of the year heroes grow older and better, and new ones appear.</summary>
    public void OnDayPassed(VeyrandWorld world, int currentDay, int dayOfYear)
    {
        if (dayOfYear != 1)
        {
            return;
        }

        // The loop walks a copy, so a change to the hero list during training cannot break the
        // enumeration. Age rises before training, so a hero who turns 23 today already counts as
        // finished.
        foreach (var hero in GetListHeroes().ToList())
        {
            hero.Age++;
            DoHeroAnnualTraining(hero);
        }

        // New heroes come before the grown and the old ones leave. If two of seven leave today,
        // the list stays at five until the next New Year.
        WelcomeNewHeroes();
        // FindAll builds a separate list, which lets FinishHeroTraining remove heroes from
        // listHeroes inside the loop.
        foreach (var hero in listHeroes.FindAll(hero => hero.HasFinishedTraining && !string.IsNullOrEmpty(hero.RulerId)))
        {
            if (Characters.GetNpcById(hero.RulerId) is { IsDead: false } lord)
            {
                FinishHeroTraining(world, hero, lord);
            }
        }

        listHeroes.RemoveAll(hero => hero.Age > OldestHero);
    }

    /// <summary>
    /// A lord has at most one hero by this path. Free heroes come first; only when there is none
    /// does a lord with aggressiveness above 80 and more than 500 gold look for one to steal, among
    /// those who can be corrupted and whom he can pay.
    /// </summary>
    public void LordSearchesForHero(VeyrandNpc lord)
    {
        if (DoesLordHaveHero(lord) || GetListHeroes().Count == 0)
        {
            return;
        }

        var hero = listHeroes.FindAll(hero => string.IsNullOrEmpty(hero.RulerId)).Sample();
        var isStealing = hero == null;
        if (isStealing)
        {
            hero = lord.AggressivenessFactor > 80 && lord.Gold > 500
                ? listHeroes.FindAll(other => other.CanBeCorrupted() && other.GetPrice() <= lord.Gold).Sample()
                : null;
            // A failed attempt ends the search for this call and makes the hero more loyal, so he
            // becomes dearer and harder to corrupt.
            if (hero != null && !CanLordStealHero(hero))
            {
                OnLordStealAttemptFailed(hero);
                return;
            }
        }

        if (hero != null && lord.Gold >= hero.GetPrice())
        {
            LordHiresHero(lord, hero, isStealing);
        }
    }

    /// <summary>
    /// Does not check the lord's gold or whether he has a hero already; the caller must do so. In a
    /// theft the former lord receives half the price, rounded down: of 475 he gets 237, while the
    /// new lord pays all 475.
    /// </summary>
    public void LordHiresHero(VeyrandNpc lord, VeyrandHero heroToHire, bool isStealing)
    {
        // The price and the former lord must be read before StartServingLord, which resets Loyalty
        // and overwrites RulerId.
        var price = heroToHire.GetPrice();
        var formerLord = isStealing ? Characters.GetNpcById(heroToHire.RulerId) : null;
        if (formerLord != null)
        {
            formerLord.ChangeGold(price / 2, "hero_steal");
            if (formerLord.IsPlayer)
            {
                VeyrandGameEngine.Instance.TriggerEvent(
                    VeyrandTriggerEvent.TriggerEvent.HeroStolen,
                    new Dictionary<string, object> { ["HERO"] = heroToHire, ["target"] = lord, ["gold"] = price / 2 },
                    0);
            }
        }

        lord.ChangeGold(-price, "hero_hire");
        heroToHire.StartServingLord(lord);
        if (lord.IsPlayer)
        {
            // Must follow StartServingLord, which would otherwise set the extra loyalty back to 1.
            ApplyPerkForJustHiredHero(heroToHire);
        }

        AddHeroChronicle(Chronicle.ChronicleType.HeroHired, lord, heroToHire);
    }

    public void OnLordStealAttemptFailed(VeyrandHero hero) => hero.IncreaseLoyalty();

    /// <summary>
    /// For a living player this only raises an event with the price, and only while the hero is in
    /// training; no gold is taken here. Any other lord pays and trains at once, or the hero loses
    /// loyalty.
    /// </summary>
    public void DoHeroAnnualTraining(VeyrandHero hero)
    {
        if (string.IsNullOrEmpty(hero.RulerId))
        {
            return;
        }

        var lord = Characters.GetNpcById(hero.RulerId);
        if (lord is { IsPlayer: true, IsDead: false })
        {
            if (!hero.HasFinishedTraining)
            {
                VeyrandGameEngine.Instance.TriggerEvent(
                    VeyrandTriggerEvent.TriggerEvent.HeroTraining,
                    new Dictionary<string, object> { ["HERO"] = hero, ["PRICE"] = TRAINING_COST.ToString(System.Globalization.CultureInfo.InvariantCulture) },
                    0);
            }
        }
        else if (CheckLordWantsToTrainHero(hero))
        {
            ApplyHeroTraining(hero, lord);
        }
        else
        {
            hero.DecreaseLoyalty();
        }
    }

    /// <summary>
    /// More than a check: it takes the training cost when it returns true, and frees the hero when
    /// his lord is dead or unknown. Call it once for each training.
    /// </summary>
    public bool CheckLordWantsToTrainHero(VeyrandHero hero)
    {
        var lord = Characters.GetNpcById(hero.RulerId);
        if (lord is not { IsDead: false })
        {
            hero.StopServingLord();
            return false;
        }

        if (lord.Gold < MinGoldForTraining)
        {
            return false;
        }

        lord.ChangeGold(-TRAINING_COST, "hero_training");
        return true;
    }

    /// <summary>
    /// Takes no gold, so payment must be settled before. Loyalty grows with each training until the
    /// hero is 23, even when the war skill does not.
    /// </summary>
    public void ApplyHeroTraining(VeyrandHero hero, VeyrandNpc lord)
    {
        if (hero.AttributeWar <= MaxWarFromTraining
            && GetTrainingChance(hero, lord) > RandomExtension.RollD100()
            && (hero.AttributeWar < MaxWarFromTraining || RandomExtension.RollD100() <= 9))
        {
            hero.ChangeAttribute(VeyrandNpc.AttributeType.War, 1);
        }

        if (!hero.HasFinishedTraining)
        {
            hero.IncreaseLoyalty();
        }
    }

    /// <summary>A grown hero leaves the school and joins his lord's court.</summary>
    public void FinishHeroTraining(VeyrandWorld world, VeyrandHero hero, VeyrandNpc lord)
    {
        var courtier = CreateNpcFromHero(hero, lord);
        listHeroes.Remove(hero);
        AddHeroChronicle(Chronicle.ChronicleType.HeroJoinsPlayer, lord, courtier);
        if (lord.IsPlayer)
        {
            GetHeroData().OnHeroTrained();
            ApplySchoolPerkForNewHero(courtier);
            VeyrandGameEngine.Instance.TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.HeroJoinsPlayer, new Dictionary<string, object> { ["HERO"] = courtier }, 0);
        }
    }

    /// <summary>False, and nothing is paid, when the school has the perk already or lacks the points, or the player the gold.</summary>
    public bool UnlockPerk(VeyrandNpc playerNpc, VeyrandHeroSchoolPerk perk)
    {
        if (IsPerkUnlocked(perk) || GetHeroData().HeroSchoolPoints < Math.Max(1, perk.BonusValue) || playerNpc.Gold < LegendMetadatas.GoldPriceToUnlockPerk)
        {
            return false;
        }

        GetHeroData().UnlockPerk(perk);
        playerNpc.ChangeGold(-LegendMetadatas.GoldPriceToUnlockPerk, "hero_perk");
        return true;
    }

    /// <summary>The heroes of a dead lord serve the one who inherits. He can have inherited a second one himself.</summary>
    public void OnNpcDied(VeyrandNpc npc, VeyrandNpc newTitleHolder)
    {
        if (newTitleHolder != null)
        {
            PassHeroes(npc, newTitleHolder);
        }
    }

    /// <summary>Whoever inherits a hero beside his own has two.</summary>
    internal void PassHeroes(VeyrandNpc formerLord, VeyrandNpc lord) =>
        GetListHeroes().FindAll(hero => hero.RulerId == formerLord.Id).ForEach(hero => hero.SetNewRuler(lord.Id));

    private void WelcomeNewHeroes()
    {
        // Hired heroes count towards the number too, so the more heroes serve lords, the fewer are
        // free.
        while (GetListHeroes().Count < HEROES_COUNT)
        {
            var hero = new VeyrandHero { IsHeroNpc = true };
            hero.Init((VeyrandNpc.Culture)RandomExtension.NextInt(0, 4), true, false);
            listHeroes.Add(hero);
        }

        Logger.Log("We have new heroes: " + listHeroes.Count);
    }

    /// <summary>
    /// Gives a threshold that the roll must stay below. With war 2, learning 2 and no technology it
    /// is 2 * (18 + 9) = 54; at war 3 it falls to 1.2 * 27 = 32.4. A lord without a known kingdom
    /// gets no bonus.
    /// </summary>
    private static float GetTrainingChance(VeyrandHero hero, VeyrandNpc lord)
    {
        var talent = hero.AttributeWar switch
        {
            < 3 => 2f,
            3 => 1.2f,
            _ => 1f,
        };
        var technologies = VeyrandGameEngine.Instance.World.GetKingdomById(lord.CurrentKingdomId)?.GetTechnologies();
        var bonus = technologies == null ? 0 : TechnologyLadder.CountSteps(
            technologies,
            VeyrandTechnology.TechnologySubtype.MilitaryHeroTrainingEfficiencyUncommon,
            VeyrandTechnology.TechnologySubtype.MilitaryHeroTrainingEfficiencyRare,
            VeyrandTechnology.TechnologySubtype.MilitaryHeroTrainingEfficiencyEpic,
            VeyrandTechnology.TechnologySubtype.MilitaryHeroTrainingEfficiencyLumenor) switch
        {
            0 => 0,
            1 => 1,
            2 => 2,
            3 => 4,
            _ => 9,
        };
        return (talent * ((9 * hero.AttributeLearning) + 9)) + bonus;
    }

    /// <summary>
    /// Perks of one type add up: 30 and 40 give 70. With none unlocked the sum is 0 and the roll
    /// fails.
    /// </summary>
    private int GetPerksProbability(VeyrandHeroSchoolPerk.HeroSchoolPerkType type) =>
        GetListUnlockedPerksMetadatas().Where(perk => perk.Type == type).Sum(perk => perk.ProbabilityToHappen);

    /// <summary>
    /// Each attribute gets one roll against the sum of its perks, so it grows by 1 at most, however
    /// many perks there are. War is left out.
    /// </summary>
    private void ApplySchoolPerkForNewHero(VeyrandNpc heroNpc)
    {
        foreach (var attribute in new[]
        {
            VeyrandNpc.AttributeType.Economy, VeyrandNpc.AttributeType.Diplomacy, VeyrandNpc.AttributeType.Intrigue, VeyrandNpc.AttributeType.Learning,
        })
        {
            var probability = GetListUnlockedPerksMetadatas()
                .Where(perk => perk.Type == VeyrandHeroSchoolPerk.HeroSchoolPerkType.Attribute && perk.Attribute == attribute)
                .Sum(perk => perk.ProbabilityToHappen);
            if (RandomExtension.RollD100() < probability)
            {
                heroNpc.ChangeAttribute(attribute, 1);
            }
        }

        if (RandomExtension.RollD100() < GetPerksProbability(VeyrandHeroSchoolPerk.HeroSchoolPerkType.GoldenHeart))
        {
            heroNpc.ChangeAggressiveness(-91);
        }
    }

    private static void AddHeroChronicle(Chronicle.ChronicleType type, VeyrandNpc lord, VeyrandNpc hero) =>
        ChroniclerEngine.GetInstance().AddChronicle(type, lord, lord.CurrentKingdomId, text => text
            .Replace("LORD", lord.GetDisplayName(true, false, false))
            .ReplaceName("HERO", hero.GetDisplayName(false, false, false))
            .ReplaceName("TKINGDOM", VeyrandGameEngine.Instance.World.GetKingdomById(lord.CurrentKingdomId)?.Name ?? ""));

    private void ApplyPerkForJustHiredHero(VeyrandHero hero)
    {
        if (RandomExtension.RollD100() < GetPerksProbability(VeyrandHeroSchoolPerk.HeroSchoolPerkType.Fidelity))
        {
            hero.IncreaseLoyalty();
        }
    }
}
