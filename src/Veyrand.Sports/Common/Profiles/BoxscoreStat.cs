/*
 * Numbers the statistics that a box score column can be set to, with None at 0 so that a column
 * nobody has chosen reads as None.
 */
namespace Veyrand.Sports.Common;

/// <summary>What a column of the box score can show.</summary>
public enum BoxscoreStat
{
    None = 0,
    Fg = 1,
    Rebounds = 2,
    Assists = 3,
    Points = 4,
    FGP = 5,
    FG3 = 6,
    FG3P = 7,
    FG2 = 8,
    FG2P = 9,
    STL = 10,
    BLK = 11,
    PLUSMINUS = 12,
    FG_AGAINST = 13,
    FT = 14,
    FTP = 15,
    POINTS_AGAINST = 16,
    GAMESCORE = 17,
    DEF_REB = 18,
    OFF_REB = 19,
    OFF_DEF_REB = 20,
    TO = 21,
    DEFENSE = 22,
}
