/*
 * Holds one play of the playbook as plain public data, with the maluses that a defence puts on
 * passes.
 */
namespace Veyrand.Sports.Football;

/// <summary>A play that an offence or a defence can call.</summary>
public class FootballGameStrategy
{
    public const int TYPE_RUNNING_PLAY = 0;
    public const int TYPE_PASSING_SHORT_PLAY = 1;
    public const int TYPE_PASSING_MEDIUM_PLAY = 2;
    public const int TYPE_PASSING_LONG_PLAY = 3;
    public const int TYPE_PUNT = 4;
    public const int TYPE_FG = 5;

    public int id;
    public string name;
    public string description;
    public int type;
    public bool isLongPass;
    public int distanceType;
    public int passBonus;
    public int runBonus;
    /// <summary>
    /// FootballPlayCall compares this, on the defence, with the type of the offence; left at 0 it
    /// matches running plays.
    /// </summary>
    public int counter;
    public int malusRun;
    public int malusShortPass;
    public int malusMediumPass;
    public List<int> listPlayerPositions = [];

    /// <summary>
    /// Called on the defensive play; long passes, like other types not matched here, get a flat 20.
    /// </summary>
    public int getPassingMalus(int offensiveStrategyType) => offensiveStrategyType switch
    {
        TYPE_PASSING_MEDIUM_PLAY => malusMediumPass,
        TYPE_PASSING_SHORT_PLAY => malusShortPass,
        _ => 20,
    };

    public string GetFormattedPassingMalus() => string.Format("{0}/{1}yds", malusShortPass, malusMediumPass);
}
