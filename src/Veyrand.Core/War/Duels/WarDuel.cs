using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Cause = Veyrand.Core.Characters.VeyrandNpc.HealthDecreaseCause;

namespace Veyrand.Core.War;

/// <summary>The player's single combat in a war: three exchanges of blows, and only the last one counts.</summary>
public sealed class WarDuel(VeyrandNpc player, VeyrandNpc opponent)
{
    public const int MAX_ROUNDS = 3;
    public const int BASE_PROBABILITY_DEADLY_DUEL = 35;
    public const int BASE_PROBABILITY_DEADLY_DUEL_V2 = 75;

    private const string KingSlayerAchievementId = "98DU553";
    private const int BaseDamages = 3;
    private const int DeadlyDamages = 100;

    private int currentRound;

    public VeyrandNpc Player => player;

    public VeyrandNpc Opponent => opponent;

    public bool IsLastExchange => currentRound == MAX_ROUNDS - 1;

    public bool IsOver => currentRound == MAX_ROUNDS;

    public bool IsDeadlyDuel { get; private set; }

    /// <summary>Null until the duel is over.</summary>
    public VeyrandNpc Winner { get; private set; }

    public VeyrandNpc Loser { get; private set; }

    /// <summary>What the loser's wound has cost him; 0 when he is dead.</summary>
    public int HealthLost { get; private set; }

    /// <summary>What the winner has gained; 0 under the rules that give nothing.</summary>
    public int LegacyReward { get; private set; }

    private static bool IsUsingSecondRules => VeyrandGameEngine.Instance.GetSaveSettings().IsUsingWarDuelsV2;

    /// <summary>By how much the player wins the exchange with these dice, or loses it when below 0; never 0.</summary>
    public int GetLead(int playerDie, int opponentDie)
    {
        var lead = player.GetWarAttributeForDuels() + playerDie - opponent.GetWarAttributeForDuels() - opponentDie;
        if (lead == 0)
        {
            lead = RandomExtension.GetRandomBool() ? 1 : -1;
        }

        // Whoever slips loses, however good he is.
        return playerDie == 1 && opponentDie > 1 ? -1 : lead;
    }

    /// <summary>Plays the next exchange; the last one wounds or kills. Null when the duel is over.</summary>
    public DuelExchange PlayAttack(bool isOffensive)
    {
        if (IsOver)
        {
            return null;
        }

        IsDeadlyDuel = IsLastExchange && RollDeath(isOffensive);
        var (playerDie, opponentDie) = (RandomExtension.RollD6(), RandomExtension.RollD6());
        var lead = GetLead(playerDie, opponentDie);
        if (IsLastExchange)
        {
            FinishDuel(lead);
        }

        currentRound++;
        return new DuelExchange(playerDie, opponentDie, lead > 0, IsDeadlyDuel ? DeadlyDamages : (Math.Abs(lead) * (isOffensive ? 2 : 1)) + BaseDamages);
    }

    /// <summary>Somebody must want a death, and chance must allow it.</summary>
    private bool RollDeath(bool isOffensive)
    {
        var temper = RandomExtension.RollD100();
        var threshold = IsUsingSecondRules ? BASE_PROBABILITY_DEADLY_DUEL_V2 : BASE_PROBABILITY_DEADLY_DUEL;
        return RandomExtension.RollD100() <= threshold && (isOffensive || temper < opponent.AggressivenessFactor);
    }

    private void FinishDuel(int lead)
    {
        (Winner, Loser) = lead > 0 ? (player, opponent) : (opponent, player);
        if (IsDeadlyDuel)
        {
            Loser.CauseDeath(Cause.WarDuel);
            if (Loser != player && Loser.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true })
            {
                VeyrandGameEngine.Instance.UnlockAchievement(KingSlayerAchievementId);
            }
        }
        else
        {
            HealthLost = Math.Abs(lead);
            Loser.ChangeHealth(-HealthLost, Cause.WarDuel);
        }

        Loser.OnWarDuelPlayed(false, IsDeadlyDuel, Winner);
        Winner.OnWarDuelPlayed(true, IsDeadlyDuel, Loser);
        if (IsUsingSecondRules)
        {
            LegacyReward = Loser.AttributeWar + 1;
            VeyrandCharacterEngine.Instance.ChangeLegacyScore(Winner, LegacyReward, "war_duels_v2_win");
        }

        if (Winner == player)
        {
            VeyrandOrdersEngine.Instance.OnPlayerWonWarDuel(player);
        }
    }
}
