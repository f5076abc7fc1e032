namespace Veyrand.Sports.Careers;

/// <summary>A choice that later events may ask for, with the names that were drawn for it.</summary>
public class RandomEventSavedData
{
    public string EventId;
    public string ChoiceId;
    public Dictionary<string, string> Tokens = [];
}
