using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Careers;

/// <summary>A scene from the prodigy's youth, with its choices.</summary>
public class ProdigyRandomEvent
{
    public string Id = RandomExtension.GenerateId();

    [MustBeSet]
    public string Title;

    public bool IsUnique;
    public int Weight = 1;
    public bool ForPitchersOnly;
    public bool ForBattersOnly;
    public List<ProdigyRandomEventCondition> ListConditions = [];

    [MustBeSet]
    public string Text;

    [MustBeSet]
    public List<ProdigyRandomEventChoice> ListChoices = [];

    public Sprite Portrait;
    public ProdigyRandomEventState State;

    internal bool CanHappenTo(ProdigyCharacter character) =>
        (!ForPitchersOnly || ForBattersOnly)
        && ListConditions.TrueForAll(condition => condition.HoldsFor(character))
        && !(IsUnique && character.ListPreviousEventsId.Contains(Id))
        && character.ListPreviousEventsId.LastOrDefault() != Id;

    internal ProdigyRandomEvent Copy() => (ProdigyRandomEvent)MemberwiseClone();
}
