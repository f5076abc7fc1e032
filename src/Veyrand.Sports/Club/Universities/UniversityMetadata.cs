/*
 * Supplies a university's fixed texts and colour, which UniversityEngine matches by Id and uses
 * wherever the university has no override.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Club;

/// <summary>What never changes about a university.</summary>
public class UniversityMetadata
{
    public int Id;
    [MustBeSet]
    public string Name;
    [MustBeSet]
    public string City;
    [MustBeSet]
    public string Description;
    [MustBeSet]
    public string Motto;
    public Rgba Color;
    public int PlayerTitleId;
}
