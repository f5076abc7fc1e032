using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>A moment of the coach's career to look back on.</summary>
[Stored]
public class Souvenir(Souvenir.SouvenirType type, string label, int year)
{
    public string Id = RandomExtension.GenerateShortId();
    public SouvenirType Type = type;

    /// <summary>A text or a player's id, by the type.</summary>
    public string Label = label;
    public string PlayerName;
    public int Year = year;

    public enum SouvenirType
    {
        HOF = 0,
        MVP = 1,
        ROY = 2,
        CUP = 3,
        CONFERENCE_TITLE = 4,
        COTY = 5,
        DPOY = 6,
        POSITION_YEAR = 7,
        RANDOM_EVENT = 8,
        CHEF_CONTEST = 9,
    }
}
