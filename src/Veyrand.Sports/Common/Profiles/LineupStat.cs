namespace Veyrand.Sports.Common;

/// <summary>What a column of the line-up can show.</summary>
public enum LineupStat
{
    None = 0,
    Ppg = 1,
    FGP = 2,
    FGP3 = 3,
    RPG = 4,
    APG = 5,
    DEF = 6,
    STPG = 7,
    BPG = 8,
    EFG = 9,
    Age = 10,
    OppPgg = 11,
    FGPA = 12,
    ORPG = 13,
    DRPG = 14,
    FG2P = 15,
}
