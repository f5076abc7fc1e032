/*
 * Acts for the player as ruler, through the game's war, plot and prison engines. Program calls
 * Rule every thirtieth day and Die at the end of each reign. Rule may join a war, press a claim
 * and lock up a subject, in that order, while Die picks a cause of death by its turn number. Both
 * reach Attack, one through PressClaim and the other directly. No state is kept here: all of it
 * lives in the game and in the dice that are handed in.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;

namespace Veyrand.Diary;

/// <summary>What a player with land does besides his feasts: he claims, marches, follows others to war and locks people up.</summary>
internal static class Lord
{
    public static void Rule(TestGame game, Random plans)
    {
        var player = game.Player;
        if (!player.IsGrownUp || player.GetHighestRulingJob() == null)
        {
            return;
        }

        var wars = VeyrandZizedEngine.Instance;
        // The dice come last in the condition, so a number is drawn only when there is a war to
        // join. How many numbers a month uses up therefore depends on the state of the world.
        if (wars.GetListWarsInKingdom(player.CurrentKingdomId).Find(war => war.CanNpcJoinWar(player)) is { } call && plans.Next(3) == 0)
        {
            call.NpcJoinsWar(player);
        }

        if (!wars.IsNpcAtWar(player))
        {
            PressClaim(game, plans);
        }

        if (plans.Next(18) == 0 && PickSubject(player, plans) is { } prisoner)
        {
            VeyrandPrisonEngine.Instance.ImprisonNpc(prisoner, player);
        }
    }

    /// <summary>Dies of a real plot, in a war that he leads, in a cell or in his bed, one after the other.</summary>
    public static void Die(TestGame game, int turn)
    {
        var player = game.Player;
        // Program counts the turn up from the seed: with seed 1 the first death is turn 1, in war,
        // then come old age, execution and, at turn 4, murder.
        switch (turn % 4)
        {
            case 0:
                BeMurdered(game);
                break;
            case 1:
                // A player who already leads a war on either side starts no other. The dice are
                // made from the turn, so this choice takes nothing from the dice of Rule.
                if (!VeyrandZizedEngine.Instance.GetNpcWars(player).Exists(war => war.OriginAttackerId == player.Id || war.OriginTargetId == player.Id)
                    && FindVictim(game, new Random(turn)) is { } victim)
                {
                    VeyrandZizedCasusBelliHelper.CreateCasusBelliToStartWar(player, victim, VeyrandWar.WarType.Conquest);
                    Attack(player, victim);
                }

                // These days pass on the game's calendar but not in Program's own day counter. The
                // death below strikes the player who was fetched at the start of the method.
                game.RunDays(20);
                player.CauseDeath(player.IsOfAge ? VeyrandNpc.HealthDecreaseCause.WarDuel : VeyrandNpc.HealthDecreaseCause.Generic);
                break;
            case 2:
                player.CauseDeath(player.IsOfAge ? VeyrandNpc.HealthDecreaseCause.Age : VeyrandNpc.HealthDecreaseCause.Generic);
                break;
            default:
                player.CauseDeath(VeyrandNpc.HealthDecreaseCause.Execution);
                break;
        }
    }

    private static void PressClaim(TestGame game, Random plans)
    {
        var player = game.Player;
        // Tests the same title that Attack will look up again, so the claim that was checked is
        // the one fought over.
        var ready = VeyrandCharacterEngine.Instance.GetNpcs().ToList().Find(npc => !npc.IsDead && npc.GetHighestRulingJobOutsideOfKing() is { } title
            && player.HasClaim(title) && VeyrandZizedEngine.Instance.CanPressClaim(player, npc, title));
        if (ready != null)
        {
            Attack(player, ready);
        }
        else if (player.ListCasusBelli.Count == 0 && plans.Next(6) == 0 && FindVictim(game, plans) is { } victim)
        {
            // Only prepares a reason for war; the attack waits for a later call that finds a claim
            // ready to be pressed.
            VeyrandZizedCasusBelliHelper.StartCreatingCasusBelli(game.World, player, victim, null);
        }
    }

    private static void Attack(VeyrandNpc player, VeyrandNpc victim)
    {
        var title = victim.GetHighestRulingJobOutsideOfKing();
        VeyrandZizedEngine.Instance.StartWarBetweenNpcs(
            player, victim, title, player.GetCasusBelliByJob(title), null, VeyrandWar.WarType.Conquest);
    }

    /// <summary>A king wants a duchy abroad, others the land of a lord in their own realm.</summary>
    private static VeyrandNpc FindVictim(TestGame game, Random plans)
    {
        var player = game.Player;
        var isKing = player.GetHighestRulingJob()?.Type == VeyrandNpcJob.JobType.King;
        // The comparison with isKing turns the kingdom test round: for a king it must be true that
        // the kingdoms differ, for others false. A player without a ruling job counts as no king
        // and gets a count of his own kingdom.
        var victims = VeyrandCharacterEngine.Instance.GetNpcs().ToList().FindAll(npc => !npc.IsDead && npc != player
            && (npc.CurrentKingdomId != player.CurrentKingdomId) == isKing
            && npc.GetHighestRulingJob()?.Type == (isKing ? VeyrandNpcJob.JobType.Duke : VeyrandNpcJob.JobType.Count));
        return victims.Count == 0 ? null : victims[plans.Next(victims.Count)];
    }

    private static VeyrandNpc PickSubject(VeyrandNpc player, Random plans)
    {
        var subjects = VeyrandCharacterEngine.Instance.GetListDirectSubjectsOfAge(player).FindAll(npc => !npc.IsKinOf(player));
        return subjects.Count == 0 ? null : subjects[plans.Next(subjects.Count)];
    }

    private static void BeMurdered(TestGame game)
    {
        var player = game.Player;
        var others = VeyrandCharacterEngine.Instance.GetNpcs().ToList().FindAll(npc => !npc.IsDead && npc.IsFree && npc.IsGrownUp && !npc.IsPlayer
            && npc.CurrentKingdomId == player.CurrentKingdomId);
        // Rising order puts those who like the player least first, and a missing relationship
        // counts as 0: levels 25, none and -40 become -40, none, 25. The first then leads the plot
        // and the second is its assassin.
        others = [.. others.OrderBy(npc => VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(npc, player, false)?.RelationshipLevel ?? 0)];
        var plot = VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(
            game.World, others[0], player, VeyrandPlot.PlotType.Assassinate, plotForIndependence: false, canUseMasterOfPlots: false);
        others[1].AttributeIntrigue = 200;
        plot.AddAssassinToPlot(others[1], 1, isAsPercentage: false);
        VeyrandPlotEngine.Instance.ExecuteAssassinationPlot(game.World.CurrenDayIndex, plot, others[0], player, game.World);
    }
}
