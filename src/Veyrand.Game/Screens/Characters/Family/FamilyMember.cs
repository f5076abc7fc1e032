using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Somebody in the book of families: one of the living, or whom the chronicles remember.</summary>
public sealed class FamilyMember
{
    public FamilyMember(VeyrandNpc npc)
    {
        Npc = npc;
        Person = new FamilyNpc(npc);
        FamilyId = npc.FamilyId;
        SpouseId = npc.SpouseId;
        SetYears(npc.DayOfDeath, npc.Age);
    }

    public FamilyMember(VeyrandKingHistory record)
    {
        Record = record;
        Person = new FamilyNpc(record);
        FamilyId = record.FamilyId;
        SetYears(record.DeathDateDay, record.Age);
    }

    /// <summary>The character, as long as the realm keeps him; null for the long dead.</summary>
    public VeyrandNpc Npc { get; }

    /// <summary>What is left of the long dead; null for a character.</summary>
    public VeyrandKingHistory Record { get; }

    public FamilyNpc Person { get; }

    public string Id => Person.Id;

    public string FamilyId { get; }

    public string SpouseId { get; }

    public int BirthYear { get; private set; }

    public int DeathYear { get; private set; }

    /// <summary>"451-498" for the dead, the age for the living.</summary>
    public string GetYears(IStringProvider texts) =>
        Person.IsDead ? $"{BirthYear}–{DeathYear}" : texts.GetString("npc_picker_age", Npc.Age);

    private void SetYears(int dayOfDeath, int age)
    {
        var world = VeyrandGameEngine.Instance.World;
        DeathYear = Person.IsDead ? world.GetCurrentYear(dayOfDeath) : world.GetCurrentYear();
        BirthYear = DeathYear - age;
    }
}
