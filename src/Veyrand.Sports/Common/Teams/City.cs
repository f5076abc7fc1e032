/*
 * Describes a place for a team; SeasonRules draws cities by conference, founds a computer team in
 * each and puts the "#" before the color itself.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>A city that can have a team.</summary>
public class City
{
    [MustBeSet]
    public string name;
    public string logo;

    /// <summary>Six hexadecimal digits, without "#".</summary>
    [MustBeSet]
    public string color;
    public int conference;

    public City()
    {
    }

    public City(string name, string logo, string color, int conference)
    {
        this.name = name;
        this.logo = logo;
        this.color = color;
        this.conference = conference;
    }

    /// <summary>
    /// Sorts by the current culture; a null or another type ties with everything.
    /// </summary>
    public static int Compare(object x, object y) =>
        x is City first && y is City second ? string.Compare(first.name, second.name, StringComparison.CurrentCulture) : 0;

    public bool IsCustom() => name == "Custom";
}
