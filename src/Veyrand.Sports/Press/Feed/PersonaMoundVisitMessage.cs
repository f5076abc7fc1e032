namespace Veyrand.Sports.Press;

/// <summary>What a pitcher says when the coach comes to the mound, by how tired and how downcast he is.</summary>
public class PersonaMoundVisitMessage
{
    public string message { get; private set; }

    public int energyLevel { get; private set; }

    public int moraleLevel { get; private set; }
}
