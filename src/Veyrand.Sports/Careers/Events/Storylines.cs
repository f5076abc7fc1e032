using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>The catalogue of storylines.</summary>
[Catalogue("storylines")]
public class Storylines
{
    [MustBeSet]
    public List<Storyline> ListStorylines = [];

    public Storyline GetstorylineById(string id) => ListStorylines.Find(storyline => storyline.Id == id);
}
