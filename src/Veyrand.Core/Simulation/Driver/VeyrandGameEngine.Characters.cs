/*
 * Runs one day for each living character and keeps one character's failure from stopping the
 * others. RunCharacters walks over a copy of the character list and calls RunCharacter, which ages
 * the character, deals with a dead kingdom, tells birthdays and then lets TakesPartInTheDay decide
 * whether the rest of the day happens. The player skips that decision and goes straight to the
 * chance of a child, the council and the army. The order matters, since ageing and weddings can
 * change the age and kingdom that later steps read.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Core.Simulation;

/// <summary>The day of every character: ageing, decisions, children, birthdays.</summary>
public partial class VeyrandGameEngine
{
    private const int IDLE_DAY_ROLL = 75;
    private const int CHILD_CHANCE_FIRST = 30;
    private const int CHILD_CHANCE_SECOND = 20;
    private const int CHILD_CHANCE_MORE = 10;
    private const int CHILD_CHANCE_PLAYER_BONUS = 10;

    /// <summary>
    /// Kept as a field so its storage is reused from day to day; it is empty between runs.
    /// </summary>
    private readonly List<VeyrandNpc> charactersOfTheDay = [];

    private void RunCharacters(int day, int dayOfYear, VeyrandNpc playerNpc)
    {
        // The day's work may add or remove characters, and changing a list while foreach walks
        // over it throws. With the copy, somebody added today first gets a day of their own
        // tomorrow.
        charactersOfTheDay.Clear();
        charactersOfTheDay.AddRange(VeyrandCharacterEngine.Instance.GetNpcs());
        foreach (var npc in charactersOfTheDay)
        {
            // Tested at each turn because somebody may have died earlier in this same loop.
            if (npc.IsDead)
            {
                continue;
            }

            try
            {
                RunCharacter(npc, day, dayOfYear, playerNpc);
            }
            catch (Exception exception)
            {
                // The loop goes on after a failure, but PassDay reads this flag and shows no event
                // for the day.
                hasDayFailed = true;
                Logger.LogException(exception);
            }
        }

        charactersOfTheDay.Clear();
    }

    private void RunCharacter(VeyrandNpc npc, int day, int dayOfYear, VeyrandNpc playerNpc)
    {
        var formerKingdom = World.GetKingdomById(npc.CurrentKingdomId);
        var formerAge = npc.Age;
        npc.AdvanceToNextDay(day, formerKingdom);
        if (npc.Age != formerAge)
        {
            VeyrandCharacterEngine.Instance.WedOnBirthday(npc);
        }

        // Looked up again because the character may have changed kingdom since formerKingdom was
        // read. A null kingdom does not match the pattern and goes on as usual.
        var kingdom = World.GetKingdomById(npc.CurrentKingdomId);
        if (kingdom is { IsKingdomDead: true })
        {
            LeaveDeadKingdom(npc, kingdom);
            return;
        }

        // Whatever the child does today, its birthday is told.
        var hasBirthday = !npc.IsPlayer && npc.Age != formerAge;
        if (hasBirthday && playerNpc != null && npc.IsChildrenOf(playerNpc))
        {
            VeyrandCharacterEngine.Instance.OnNpcChildBirthday(npc, playerNpc);
        }

        if (!npc.IsPlayer && !TakesPartInTheDay(npc, kingdom, formerKingdom, playerNpc, day, dayOfYear))
        {
            return;
        }

        TryForChild(npc, day);
        if (npc.IsPlayer)
        {
            npc.GetAdvisorsCouncil()?.OnDayPassed(npc, day);
            npc.GetPlayerArmy()?.OnDayPassed(day);
        }
        else if (hasBirthday && RandomExtension.GetRandomBool() && npc.GetHighestJob() is { Type: JobType.King, IsRuling: false })
        {
            VeyrandDiplomazuRevoru.Instance.NpcChecksForKingTitle(npc);
        }
    }

    /// <summary>Most courtiers and landless nobles spend three days in four on nothing that matters; prisoners spend all of them so.</summary>
    private bool TakesPartInTheDay(VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandKingdom formerKingdom, VeyrandNpc playerNpc, int day, int dayOfYear)
    {
        // Characters at war skip the daily decisions and the title check, yet returning true still
        // leaves them the chance of a child.
        if (npc.IsInWar)
        {
            return true;
        }

        if (npc.IsOfAge)
        {
            var title = npc.GetHighestJob();
            // A missing title counts as not ruling. The die is rolled only for courtiers and those
            // who do not rule, so a ruling noble is never idle by this test.
            var isIdle = (title?.Type == JobType.Courtisan || title?.IsRuling != true) && RandomExtension.RollD100() < IDLE_DAY_ROLL;
            if (isIdle || !npc.IsFree)
            {
                return false;
            }

            NpcTakesDailyDecisions(npc, kingdom, formerKingdom, playerNpc, day, dayOfYear);
        }

        VeyrandCharacterEngine.Instance.CheckIfNpcShouldGiveAwayTitles(npc, day);
        return true;
    }

    private void LeaveDeadKingdom(VeyrandNpc npc, VeyrandKingdom kingdom)
    {
        VeyrandCharacterEngine.Instance.MigrateToNewKingdom(npc, kingdom, World);
        // The move above comes first for everybody; ordinary courtiers then die, while heroes and
        // the player live on.
        if (npc.BestJobTitleHeld == JobType.Courtisan && !npc.IsHeroNpc && !npc.IsPlayer)
        {
            Logger.Log($"Courtisan {npc.GetDisplayName(false, false, false)} from {kingdom.Name} is not being migrated!");
            npc.CauseDeath(VeyrandNpc.HealthDecreaseCause.CourtisanMigratingToNewKingdom);
        }
    }

    private static void TryForChild(VeyrandNpc npc, int day)
    {
        if (!npc.IsGrownUp || string.IsNullOrEmpty(npc.SpouseId))
        {
            return;
        }

        // The steps run in a fixed order: base, player bonus, then halving. A player courtier
        // without children gets (30 + 10) / 2 = 20; halving first would give 25. Another courtier
        // with two children gets 10 / 2 = 5.
        var chance = npc.ChildrenCount switch
        {
            0 => CHILD_CHANCE_FIRST,
            1 => CHILD_CHANCE_SECOND,
            _ => CHILD_CHANCE_MORE,
        };
        if (npc.IsPlayer)
        {
            chance += CHILD_CHANCE_PLAYER_BONUS;
        }

        if (npc.GetHighestJob()?.Type == JobType.Courtisan)
        {
            chance /= 2;
        }

        if (RandomExtension.RollD100() < chance)
        {
            VeyrandCharacterEngine.Instance.NpcTriesToHaveChild(npc, day, false);
        }
    }
}
