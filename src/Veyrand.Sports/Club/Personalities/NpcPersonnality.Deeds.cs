/*
 * Translates a deed into shifts of Pleasure, Arousal and Dominance and often into a memory.
 * ApplyDeed is the entry: it picks the case, lets the Feel methods add up moves scaled by the
 * character traits, and clamps the three values once at the end. The traits themselves are read on
 * a 0 to 100 scale and never changed here.
 */
using Veyrand.Sports.Common;
using static Veyrand.Core.Foundation.RandomExtension;
using DeedType = Veyrand.Sports.Club.NpcDeed.DeedType;
using MemoryType = Veyrand.Sports.Club.NpcMemory.MemoryType;

namespace Veyrand.Sports.Club;

/// <summary>How each deed moves the mood, and what is remembered of it.</summary>
public partial class NpcPersonnality
{
    /// <summary>
    /// Stored traits run from -100 to 100; the thresholds and divisions below expect 0 to 100, so
    /// use these properties rather than the raw fields.
    /// </summary>
    private int Open => ScaledTo100(Openness);

    private int Outgoing => ScaledTo100(Extraversion);

    private int Kind => ScaledTo100(Friendly);

    private int Sensitive => ScaledTo100(Sensitivity);

    private bool IsCareless => ScaledTo100(Conscience) < 30;

    private bool IsDutiful => ScaledTo100(Conscience) >= 71;

    /// <summary>
    /// A type without a matching case, or whose condition fails, leaves mood and memories alone.
    /// Love deeds need an up-to-date PlayerAge, since at its default of 0 the pair is judged as if
    /// the player were a child.
    /// </summary>
    public void ApplyDeed(NpcDeed deed, JungMetadata jungMetadata, string playerId = null)
    {
        switch (deed.Type)
        {
            case DeedType.Win or DeedType.Loss or DeedType.Humiliation:
                FeelResult(deed, jungMetadata);
                break;
            case DeedType.Scoring:
                FeelScoring();
                break;
            case DeedType.ContractSuccess:
                // With all five traits at 50, dominance gains 10 + 10 - 10 = 10; an Outgoing of 40
                // lowers that to 5, and a Sensitive of 80 adds 10.
                Move(25, 25, Open / 5 + Kind / 5 - ScaledTo100(Conscience) / 5 - (Outgoing < 50 ? 5 : 0) + (Sensitive >= 76 ? 10 : 0));
                AddMemory(MemoryType.ContractSuccess, Sensitive / 5 + 3, 2);
                break;
            case DeedType.ContractFailure:
                FeelContractFailure(jungMetadata);
                break;
            case DeedType.Awards:
                Move(Sensitive / 10 + DrawByConscience(5), Sensitive / 15 + (IsCareless ? -3 : IsDutiful ? 1 : 0), 0);
                AddMemory(MemoryType.Awards, Sensitive / 5 + 1, 2);
                break;
            case DeedType.AwardsToSomeoneElse when Kind < 30 && Open < 30:
                Move(-3, -5, -10);
                break;
            case DeedType.CupWon:
                Move(25, 10, 10);
                AddMemory(MemoryType.CupWon, Sensitive / 10, 2);
                break;
            case DeedType.BreakUp or DeedType.Divorce or DeedType.Wedding or DeedType.Dating when LoveRule.AllowsPair(PlayerAge, deed.DeedNpcSource.Age):
                FeelLove(deed);
                break;
            case DeedType.Congratulate:
                // One trait of 51 or more is enough to turn praise into confidence. With Open 40
                // and Kind 40, dominance rises by 2 if Sensitive is 60 and falls by 2 if it is 40.
                Move(0, Sensitive / 20, Kind >= 51 || Open >= 51 || Sensitive >= 51 ? Open / 20 : -Open / 20);
                break;
            case DeedType.Criticize:
                // Only a very open player gains from criticism: Open 80 gives +3, Open 60 gives
                // -2.
                Move(0, Sensitive / 20, Open >= 76 ? Open / 25 : -Open / 25);
                break;
        }

        (Pleasure, Arousal, Dominance) = (ClampTrait(Pleasure), ClampTrait(Arousal), ClampTrait(Dominance));
    }

    /// <summary>
    /// Doesn't clamp, so several moves can add up beyond the limits before ApplyDeed cuts the total
    /// back.
    /// </summary>
    private void Move(int pleasure, int arousal, int dominance)
    {
        Pleasure += pleasure;
        Arousal += arousal;
        Dominance += dominance;
    }

    /// <summary>A dutiful player feels a deed more, a careless one less.</summary>
    private int DrawByConscience(int most) => IsCareless ? -NextInt(1, most) : IsDutiful ? NextInt(1, most) : 0;

    private void FeelResult(NpcDeed deed, JungMetadata jungMetadata)
    {
        // The draw is subtracted for bad results, so it deepens a dutiful player's pain and
        // softens a careless one's. For a loss with Sensitive 50 and a draw of size 2, pleasure
        // moves by -7 or -3. A loss lowers arousal, while a humiliation raises it by 5.
        var (pleasure, arousal) = deed.Type switch
        {
            DeedType.Win => (Sensitive / 10 + DrawByConscience(3), Sensitive / 25 - (IsCareless ? 1 : 0)),
            DeedType.Loss => (-Sensitive / 10 - DrawByConscience(3), -Sensitive / 25),
            _ => (-Sensitive / 5 - DrawByConscience(3), 5),
        };
        Move(pleasure, arousal, 0);
        if (SportsDice.RollsAtMost(jungMetadata.MemoryWinProbability))
        {
            var (type, duration) = deed.Type switch
            {
                DeedType.Win => (MemoryType.Win, Sensitive / 20 + 2),
                DeedType.Loss => (MemoryType.Loss, Sensitive / 20 + 1),
                _ => (MemoryType.Humiliation, NextInt(3, 9)),
            };
            AddMemory(type, duration, 1, deed.DeedSourceTeamId);
        }
    }

    private void FeelScoring()
    {
        Move(0, Sensitive / 30 + (IsDutiful ? 1 : 0), Sensitive / 10 + DrawByConscience(5));
        // An outgoing player gets extra dominance on top of the move above.
        if (Outgoing >= 61)
        {
            Move(0, 1, NextInt(1, 5));
        }
    }

    private void FeelContractFailure(JungMetadata jungMetadata)
    {
        // Middling openness leaves dominance alone. With Open 80 and Kind 20 it moves by -10 + 5 =
        // -5.
        Move(-5, Open >= 71 ? 5 : 10, (Open < 30 ? 5 : Open >= 71 ? -10 : 0) + (Kind < 30 ? 5 : 0));
        if (Outgoing >= 71)
        {
            Move(0, 5, 5);
        }

        // Stacks with the outgoing case above, so a player can go through both.
        if (Sensitive < 30)
        {
            Move(0, -10, -5);
        }

        if (SportsDice.RollsAtMost(jungMetadata.MemoryContractFailureProbability))
        {
            AddMemory(MemoryType.ContractFailure, Sensitive / 10 + 3, 3);
        }
    }

    private void FeelLove(NpcDeed deed)
    {
        var isHappy = deed.Type is DeedType.Wedding or DeedType.Dating;
        var sign = isHappy ? 1 : -1;
        // Multiplied by the sign below, so a dutiful player feels both joy and grief more
        // strongly, with a wider draw for grief. A break-up with Sensitive 60 and a draw of 4
        // costs 64 pleasure.
        var pleasure = Sensitive + DrawByConscience(!isHappy && IsDutiful ? 10 : 3);
        Move(sign * pleasure, sign * NextInt(5, 50) - (isHappy && IsCareless ? 3 : 0), sign * Sensitive);
        // Marriage weighs more than dating, in both directions; each dimension gets its own draw.
        if (deed.Type is DeedType.Wedding or DeedType.Divorce)
        {
            Move(sign * NextInt(5, 10), sign * NextInt(5, 10), sign * NextInt(5, 10));
        }

        var (type, duration, decayRate) = deed.Type switch
        {
            DeedType.Divorce => (MemoryType.Divorce, NextInt(10, 25), 1),
            DeedType.BreakUp => (MemoryType.Breakup, NextInt(5, 15), 1),
            DeedType.Wedding => (MemoryType.Wedding, NextInt(10, 25), 1),
            _ => (MemoryType.Dating, NextInt(5, 15), 2),
        };
        // The trailing gender selects the AddMemory overload that stores a person's name; without
        // it the name would be stored as a team id.
        AddMemory(type, duration, decayRate, deed.DeedNpcSource.FirstName, deed.DeedNpcSource.Gender);
    }
}
