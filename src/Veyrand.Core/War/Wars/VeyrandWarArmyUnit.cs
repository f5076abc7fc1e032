namespace Veyrand.Core.War;

/// <summary>The militia of one kind that fights in an army of a war.</summary>
public class VeyrandWarArmyUnit
{
    public string MilitiaUnitId { get; set; }

    public VeyrandMilitiaUnitMetadata.MilitiaUnitType UnitType { get; set; }

    public int InitialCount { get; set; }

    public int CurrentCount { get; set; }

    public int DamagesPriority { get; set; }

    public float Power { get; set; }

    public VeyrandWarArmyUnit()
    {
    }

    public VeyrandWarArmyUnit(VeyrandMilitiaUnitMetadata metadata, bool isOffense)
    {
        MilitiaUnitId = metadata.Id;
        UnitType = metadata.Type;
        DamagesPriority = metadata.DamagesPriority;
        Power = (int)(isOffense ? metadata.PowerAttack : metadata.PowerDefense);
    }

    public void AddTroops(int count)
    {
        CurrentCount += count;
        InitialCount = CurrentCount;
    }

    /// <summary>Answers the part of the damages that the unit could not absorb.</summary>
    public int InflictDamages(int damages)
    {
        var taken = Math.Min(CurrentCount, damages);
        CurrentCount -= taken;
        return damages - taken;
    }

    public int GetPower() => (int)(Power * CurrentCount);
}
