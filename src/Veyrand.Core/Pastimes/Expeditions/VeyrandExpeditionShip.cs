using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>A ship that lends its strengths to its captain.</summary>
public class VeyrandExpeditionShip
{
    private const int MAX_LEVEL = 2;

    public string Id { get; set; } = RandomExtension.GenerateShortId();

    public string Name;

    public int Level { get; set; }

    public int AttributeDiplomacy { get; set; }

    public int AttributeIntrigue { get; set; }

    public int AttributeWar { get; set; }

    /// <summary>Draws how good the ship is: one strength, two, or all three.</summary>
    public void GenerateLevelAndAttributes()
    {
        Level = RandomExtension.RollD100() switch
        {
            < 60 => 0,
            < 90 => 1,
            _ => MAX_LEVEL,
        };
        int[] points = [1, Level >= 1 ? 1 : 0, Level >= MAX_LEVEL ? 1 : 0];
        points.Shuffle();
        AttributeDiplomacy = points[0];
        AttributeIntrigue = points[1];
        AttributeWar = points[2];
    }

    public override bool Equals(object obj) => obj is VeyrandExpeditionShip ship && ship.Id == Id;

    public override int GetHashCode() => HashCode.Combine(Id);
}
