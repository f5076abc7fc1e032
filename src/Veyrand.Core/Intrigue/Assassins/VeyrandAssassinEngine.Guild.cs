/*
 * Recruits guild members, quotes and charges their prices, and decides which missions they take.
 * The list is cleared of dead and missing characters before recruiting and before offers are made.
 * A computer plotter goes through FindAssassinForAiWithBudget, which filters the offers by price
 * and tests the one drawn against the mission. NpcHiresAssassinForPlot then moves the gold, puts
 * the bonus on the plot and marks the profile busy. It doesn't repeat the tests of kinship and
 * budget, so they belong before the call.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Intrigue;

/// <content>Who belongs to the guild, what a killer costs and which missions he takes.</content>
public partial class VeyrandAssassinEngine
{
    /// <summary>Strikes the dead off the list and recruits until the guild is full.</summary>
    public void FillPoolOfAssassins()
    {
        RemoveDeadAssassins();
        // The count includes busy members, so a hired assassin keeps his place in the guild.
        var missing = metadatas.AssassinsPoolSize - GetAvailableAssassinsCount();
        if (missing < 1)
        {
            return;
        }

        var members = GetAssassinData().GetListAssassinIds().ToHashSet();
        // The cut comes before members are filtered out: with a pool of 5, the search ends at the
        // 20 highest Intrigue values, members among them, and fewer than the missing number may be
        // left.
        var candidates = VeyrandCharacterEngine.Instance.GetNpcs()
            .Where(CanBecomeAssassin)
            .OrderByDescending(npc => npc.AttributeIntrigue)
            .Take(4 * metadatas.AssassinsPoolSize)
            .Where(npc => !members.Contains(npc.Id))
            .ToList();
        // Shuffled so that the places don't simply go to the best schemers of the group.
        candidates.Shuffle();
        candidates.Take(missing).ToList().ForEach(AddAssassinFromNpc);
    }

    /// <summary>The more a kingdom is built up, the more of the guild shows itself there.</summary>
    public List<VeyrandAssassinProfile> GetListAvailableAssassinForNpc(VeyrandWorld world, VeyrandNpc npc)
    {
        // Clearing the list first also means that the IsFree test below finds a character for each
        // profile.
        RemoveDeadAssassins();
        if (GetAvailableAssassinsCount() == 0)
        {
            FillPoolOfAssassins();
        }

        return GetAssassinData().GetListAssassinProfiles()
            .Where(profile => GetNpcById(profile.NpcId).IsFree)
            .Take(world.GetAverageBuildingLevelInKingdom(npc.CurrentKingdomId))
            .ToList();
    }

    /// <summary>Nobody is given a name that somebody at the table already answers to, as long as there are others.</summary>
    public void AddAssassinFromNpc(VeyrandNpc npc)
    {
        var nicknames = metadatas.ListAssassinNicknamesAndTranslations.ConvertAll(nickname => nickname.GetText());
        var free = nicknames.Except(GetAssassinData().GetListAssassinProfiles().Select(profile => profile.Nickname)).ToList();
        GetAssassinData().AddAssassinProfile(new VeyrandAssassinProfile(npc.Id, (free.Count > 0 ? free : nicknames).Sample()));
    }

    /// <summary>A quote holds until the assassin's next plot is over.</summary>
    public int GetPriceToHireAssassin(VeyrandAssassinProfile assassinProfile, VeyrandNpc hiringNpc)
    {
        // Zero means that no quote stands. A stored one is returned as it is, with the discount of
        // whoever asked first.
        if (assassinProfile.PriceToHire != 0)
        {
            return assassinProfile.PriceToHire;
        }

        var assassin = GetNpcById(assassinProfile.NpcId);
        // The integer division cuts the price to full tens, so 1234 becomes 1230. Greediness is
        // added afterwards, so the sum need not be a round number.
        var price = (int)(Math.Pow(assassin.AttributeIntrigue, metadatas.AssassinPriceFactor) * metadatas.AssassinBasePrice) / 10 * 10;
        price += assassin.GreedynessFactor;
        var discount = VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(hiringNpc, VeyrandDynastySkill.DynastySkillSubtype.IntrigueGuildAssassins);
        if (discount > 0)
        {
            // A discount of 25 turns 1230 into 922, as the fraction is cut off.
            price = (int)(price * (1f - (discount / 100f)));
        }

        assassinProfile.SetPriceToHire(price);
        return price;
    }

    public int GetPowerBonusFromAssassinNpc(VeyrandNpc assassinNpc) =>
        Math.Min(metadatas.AssassinsMaxPowerBonus, metadatas.AssassinBonusPerIntriguePoint * assassinNpc.AttributeIntrigue);

    public bool CanAssassinAcceptMission(VeyrandNpc hiringNpc, VeyrandNpc assassinNpc, VeyrandNpc targetNpc)
    {
        if (hiringNpc.IsDead || !assassinNpc.IsFree || targetNpc.IsDead || assassinNpc.Id == hiringNpc.Id || assassinNpc.Id == targetNpc.Id)
        {
            return false;
        }

        // A pair without a recorded relationship passes, and so does an opinion of exactly -10.
        // The rivalry counts only when the player is hiring.
        return !IsKin(assassinNpc, hiringNpc)
            && !IsKin(assassinNpc, targetNpc)
            && VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(hiringNpc, assassinNpc, false) is not { RelationshipLevel: < -10 }
            && !(hiringNpc.IsPlayer && VeyrandRivalryEngine.Instance.GetRivalId(hiringNpc) == assassinNpc.Id);
    }

    public void NpcHiresAssassinForPlot(VeyrandNpc hiringNpc, VeyrandPlot plot, VeyrandNpc assassinNpc, VeyrandAssassinProfile assassinProfile)
    {
        // A plot that already has a bonus, or an assassin already at work, ends the hire before
        // gold changes hands.
        if (!plot.CanHireMasterOfScheme || assassinProfile.IsBusy)
        {
            return;
        }

        var price = GetPriceToHireAssassin(assassinProfile, hiringNpc);
        hiringNpc.ChangeGold(-price, "assassin_hire");
        // The assassin gets the price less the guild's tax: at a rate of 0.2, a price of 500
        // brings him 400.
        assassinNpc.ChangeGold((int)(price * (1f - metadatas.AssassinsTaxRate)), "assassin_hire");
        plot.AddAssassinToPlot(assassinNpc, GetPowerBonusFromAssassinNpc(assassinNpc), false);
        assassinProfile.StartPlot();
        if (!hiringNpc.IsPlayer)
        {
            return;
        }

        if (assassinNpc.FirstName == "Vodiz")
        {
            UnlockAchievement("305A2A1");
        }

        if (assassinProfile.PlotSuccesses > 9)
        {
            UnlockAchievement("4B70208");
        }
    }

    /// <summary>A willing assassin whom a computer plotter can afford, or null.</summary>
    public VeyrandAssassinProfile FindAssassinForAiWithBudget(VeyrandWorld world, VeyrandNpc hiringNpc, VeyrandNpc targetNpc)
    {
        // At least 1 as divisor, so a factor of zero can't break the division. With 900 gold and a
        // factor of 3, the budget is 300.
        var budget = hiringNpc.Gold / Math.Max(1, metadatas.AssassinsMinGoldFactor);
        if (budget < 1)
        {
            return null;
        }

        // Asking for the price also stores it as a quote on the candidates who are not busy,
        // whether they are hired or not.
        var profile = GetListAvailableAssassinForNpc(world, hiringNpc)
            .FindAll(candidate => !candidate.IsBusy && GetPriceToHireAssassin(candidate, hiringNpc) <= budget)
            .Sample();
        // Just the one drawn is tested; if he refuses, the search ends with null and nobody else
        // is asked.
        return profile != null && CanAssassinAcceptMission(hiringNpc, GetNpcById(profile.NpcId), targetNpc) ? profile : null;
    }

    public void PlayerTriesToRevealAssassin()
    {
        var profile = GetAssassinData().GetListAssassinProfiles().Sample();
        var assassin = GetNpcById(profile?.NpcId);
        // With an empty guild the lead is 0 and nothing happens. Intrigue 12 against 7 gives a
        // lead of 5, so a roll of 5 or less exposes the assassin.
        var lead = assassin == null ? 0 : GetPlayerNpc().GetTotalIntrigueAttribute() - assassin.AttributeIntrigue;
        if (lead > 0 && RandomExtension.RollD100() <= lead)
        {
            profile.Reveal();
        }
    }

    /// <summary>
    /// A character without a job passes the test against kings, but then has to be aggressive to
    /// qualify.
    /// </summary>
    private static bool CanBecomeAssassin(VeyrandNpc npc) =>
        npc.IsFree
        && !npc.IsPlayer
        && npc.IsOfAge
        && npc.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King
        && (npc.IsOverallAggressive || npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Courtisan);

    private static bool IsKin(VeyrandNpc assassin, VeyrandNpc npc) =>
        assassin.SpouseId == npc.Id || assassin.IsChildrenOf(npc) || npc.IsChildrenOf(assassin) || assassin.IsRelatedWithNpc(npc, false, false);

    /// <summary>Nobody hires the player behind his back: an heir leaves the guild when he is played.</summary>
    private void RemoveDeadAssassins()
    {
        // The ids are a copy, so profiles can be removed during the loop.
        foreach (var id in GetAssassinData().GetListAssassinIds())
        {
            if (GetNpcById(id) is not { IsDead: false, IsPlayer: false })
            {
                GetAssassinData().RemoveAssassinProfile(id);
            }
        }
    }
}
