/*
 * Finds the player king a rival among his dukes and plays that rival's turns. OnDayPassed gives an
 * existing rival a turn at an interval that shrinks as the player's realm grows, or once a year
 * looks for a new one. HaveRivalTurn ends the rivalry or the man himself when his time is over;
 * otherwise RivalTakesAction joins a plot already aimed at the player or rolls for rumours, a
 * brother's loyalty, a claim or a murder in the family. veyrandRivalryData holds the current pair,
 * and null means that there is no rival.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Intrigue;

/// <content>How a rival is found and what he does.</content>
public partial class VeyrandRivalryEngine
{
    private const int FirstDay = 360;
    private const int DayOfNewRival = 179;
    private const int OldAge = 35;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    public void OnDayPassed(VeyrandWorld world, int currentDay, int dayOfYear)
    {
        var player = Characters.GetPlayerNpc(true);
        // Day 360 itself is still quiet; rivals can stir from day 361.
        if (!IsRivalryEnabled() || currentDay <= FirstDay || player is not { IsDead: false })
        {
            return;
        }

        var provinces = world.GetKingdomById(player.CurrentKingdomId)?.ComputedProvincesCount ?? 0;
        // Up to 10 provinces the rival acts every 30 days, with 15 every 25, and with 20 or more
        // every 20. A kingdom that is not found counts as 0 provinces.
        var interval = 30 - Math.Clamp(provinces - 10, 0, 10);
        // Read once for both questions below: if the turn ends the rivalry, a new rival is not
        // sought on the same day.
        var rivalId = GetRivalId(player);
        if (rivalId != null && dayOfYear % interval == 0)
        {
            HaveRivalTurn(world, player, Characters.GetNpcById(rivalId));
        }

        if (rivalId == null && dayOfYear == DayOfNewRival && player.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            GenerateNewRival(world, player);
        }
    }

    public void GenerateNewRival(VeyrandWorld world, VeyrandNpc playerNpc)
    {
        var dukes = Characters.GetListDukesInKingdom(playerNpc.CurrentKingdomId, false);
        // Takes at least three dukes in the realm. A duke with no relationship to the player
        // compares as null, which is false, so he is passed over.
        var rival = dukes.Count < 3
            ? null
            : dukes.FindAll(duke => duke.IsOfAge && !duke.IsPlayer && Characters.GetRelationshipBetweenNpcs(duke, playerNpc, false)?.RelationshipLevel < -10)
                .Sample();
        // There is no second draw: if the chosen duke is a relative, the player stays without a
        // rival until the next search.
        if (rival == null || rival.IsRelatedWithNpc(playerNpc, false, false))
        {
            return;
        }

        veyrandRivalryData = new VeyrandRivalryData(playerNpc.Id, rival.Id);
        Characters.ChangeRelationshipBetweenNpcs(playerNpc, rival, true, -50, false, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        Logger.Log("New rival generated: " + rival.GetCompleteName());
    }

    public void RivalTakesAction(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandNpc rivalNpc)
    {
        // As long as a plot targets the player, the rival does nothing but try to join it, and
        // this turn gives no chance to detect him.
        var plot = VeyrandPlotEngine.Instance.GetPlotTargettingNpc(playerNpc);
        if (plot != null)
        {
            RivalTriesToJoinPlot(playerNpc, rivalNpc, plot);
            return;
        }

        // On a D100 of 1 to 100 that makes 24% rumours, 20% the brother, 35% a claim plot and 21%
        // a murder plot in the family.
        var roll = RandomExtension.RollD100();
        Logger.Log("Rival roll " + roll);
        if (roll < 25)
        {
            RivalSpreadRumors(world, playerNpc, rivalNpc);
        }
        else if (roll < 45)
        {
            RivalTriesToSwayBrother(world, playerNpc, rivalNpc);
        }
        else if (roll < 80)
        {
            VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(world, rivalNpc, playerNpc, VeyrandPlot.PlotType.ClaimTitle, false, true);
        }
        else
        {
            RivalPlotAgainstFamilyMember(world, playerNpc, rivalNpc);
        }

        if (!IsRivalryRevealed())
        {
            PlayerTriesToDetectRival(playerNpc, rivalNpc);
        }
    }

    public void RivalSpreadRumors(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandNpc rivalNpc)
    {
        var listener = Characters.GetNpcsOfAgeInKingdom(playerNpc.CurrentKingdomId).Sample();
        // If the draw falls on the player or the rival, the rumour is simply lost; nobody else is
        // drawn.
        if (listener != null && listener.Id != playerNpc.Id && listener.Id != rivalNpc.Id)
        {
            SwayAgainstPlayer(world, playerNpc, rivalNpc, listener, 1f);
        }
    }

    /// <summary>First he wins the brother's friendship, then he turns it against the player.</summary>
    public void RivalTriesToSwayBrother(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandNpc rivalNpc)
    {
        var brother = Characters.GetSiblingsOfNpc(playerNpc).Find(npc =>
            npc.IsFree && npc.IsOfAge && npc.CanRule() && npc.CurrentKingdomId == playerNpc.CurrentKingdomId && npc.Id != rivalNpc.Id &&
                npc.Id != playerNpc.Id);
        if (brother == null)
        {
            RivalSpreadRumors(world, playerNpc, rivalNpc);
        }
        else if (Characters.GetRelationshipBetweenNpcs(rivalNpc, brother, true).RelationshipLevel < 80)
        {
            VeyrandGameEngine.Instance.ImproveOpinionBetweenNpcsIfRelevant(
                brother, rivalNpc, false, 0.5f, VeyrandNpcRelationship.RelationshipChangeReason.None);
        }
        else if (Characters.GetRelationshipBetweenNpcs(playerNpc, brother, true).RelationshipLevel < -74)
        {
            VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(world, brother, playerNpc, VeyrandPlot.PlotType.ClaimTitle, false, true)
                .AddConspirator(rivalNpc);
        }
        else
        {
            SwayAgainstPlayer(world, playerNpc, rivalNpc, brother, 0.5f);
        }
    }

    public void RivalPlotAgainstFamilyMember(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandNpc rivalNpc)
    {
        // A rival who already takes part in a plot looks for no victim; a player without family
        // gives none either.
        var victim = VeyrandPlotEngine.Instance.IsNpcInPlot(rivalNpc) ? null : GetTargetFamilyMember(playerNpc);
        if (victim != null && victim.Id != rivalNpc.Id)
        {
            VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(world, rivalNpc, victim, VeyrandPlot.PlotType.Assassinate, false, true);
        }
    }

    public void RivalTriesToJoinPlot(VeyrandNpc playerNpc, VeyrandNpc rivalNpc, VeyrandPlot targettingPlot)
    {
        if (targettingPlot.InvolvesNpc(playerNpc) || !targettingPlot.CanNpcJoinPlot(rivalNpc))
        {
            return;
        }

        targettingPlot.AddConspirator(rivalNpc);
        // The rival needs more than twice the price, so 241 gold is enough and 240 is not.
        if (targettingPlot.CanHireMasterOfScheme && rivalNpc.Gold > 2 * VeyrandPlotEngine.MASTER_PLOTS_COST)
        {
            VeyrandPlotEngine.Instance.AddAiMasterOfPlot(rivalNpc, targettingPlot);
        }
    }

    public void PlayerTriesToDetectRival(VeyrandNpc playerNpc, VeyrandNpc rivalNpc)
    {
        // A player with intrigue 5 finds out on a roll of 7 or less.
        if (RandomExtension.RollD100() <= playerNpc.AttributeIntrigue + 2)
        {
            veyrandRivalryData?.RevealRivalry();
            VeyrandGameEngine.Instance.TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.RivalryRevealed, new Dictionary<string, object> { ["target"] = rivalNpc }, 0);
        }
    }

    public void TriggerRivalAdventureEvent(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandNpc rivalNpc)
    {
        // They are adventures of grown people, in taverns and on horseback.
        var relative = GetTargetFamilyMember(playerNpc);
        if (relative is { IsOfAge: true, IsFree: true })
        {
            VeyrandGameEngine.Instance.TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.RivalryAdventure, new Dictionary<string, object> { ["{TARGET2}"] = relative, ["{TARGET}"] = rivalNpc }, 0);
        }
    }

    public VeyrandNpc GetTargetFamilyMember(VeyrandNpc playerNpc)
    {
        var spouse = playerNpc.GetWeddedSpouse();
        // A living spouse is chosen half of the time. Otherwise a child is drawn, so the answer
        // can be null for a childless player even though his spouse lives; callers check for that.
        return spouse is { IsDead: false } && RandomExtension.GetRandomBool() ? spouse : Characters.GetListNpcChildren(playerNpc).Sample();
    }

    private void HaveRivalTurn(VeyrandWorld world, VeyrandNpc player, VeyrandNpc rival)
    {
        // A rival who is dead, gone or abroad ends the rivalry, which clears the way for a new
        // search on day 179.
        if (rival is not { IsDead: false } || rival.CurrentKingdomId != player.CurrentKingdomId)
        {
            veyrandRivalryData = null;
            return;
        }

        // Ranks are compared by the order of the enum, and a rival with no job compares as false.
        // After his death the record is left standing here; a later turn finds him dead and clears
        // it.
        if (rival.GetHighestJob()?.Type <= VeyrandNpcJob.JobType.Count && rival.Age >= OldAge)
        {
            // A beaten man of his years does not last.
            rival.CauseDeath(VeyrandNpc.HealthDecreaseCause.Age);
            return;
        }

        // A rival who is not free misses his turn but remains the rival.
        if (!rival.IsFree)
        {
            return;
        }

        RivalTakesAction(world, player, rival);
        // Comes on top of the action just taken, in 7 turns out of 100.
        if (RandomExtension.RollD100() <= 7)
        {
            TriggerRivalAdventureEvent(world, player, rival);
        }
    }

    /// <summary>
    /// It is the listener's opinion of the player that suffers, with the rival as the one who
    /// talks. Rumours pass a gold factor of 1, the brother's case one of 0.5.
    /// </summary>
    private static void SwayAgainstPlayer(VeyrandWorld world, VeyrandNpc player, VeyrandNpc rival, VeyrandNpc listener, float goldFactor) =>
        Characters.DecreaseOpinionBetweenNpcsIfRelevant(rival, listener, player, world.GetKingdomById(player.CurrentKingdomId), goldFactor, true);
}
