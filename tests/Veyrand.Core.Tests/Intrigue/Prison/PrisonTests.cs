/*
 * Checks how prisoners leave a cell: by escape on certain days, or through the death of the
 * jailor. The escape tests call the prison engine's daily step directly with a chosen day, while
 * the succession tests let the player king die and look at who holds the prisoner then. Jailor and
 * prisoner come from a small realm made for each case.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Intrigue;

public sealed class PrisonTests : IDisposable
{
    private readonly SmallRealm realm = new();

    private static VeyrandPrisonEngine Engine => VeyrandPrisonEngine.Instance;

    public void Dispose() => realm.Dispose();

    /// <summary>
    /// Day 119 is no day of escape, so even a rival with an intrigue of 98 stays in. The other rows
    /// give bounds for a thousand tries, wide enough for chance.
    /// </summary>
    [Theory]
    [InlineData(120, 1, false, 15, 45)]
    [InlineData(240, 18, false, 165, 235)]
    [InlineData(360, 18, true, 260, 340)]
    [InlineData(119, 98, true, 0, 0)]
    public void Three_times_a_year_the_cunning_get_away_and_the_rival_most_of_all(int day, int intrigue, bool isRival, int least, int most)
    {
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        duke.AttributeIntrigue = intrigue;
        // Null data is imported for the rows without a rival, so the engine is set explicitly in
        // both cases.
        VeyrandRivalryEngine.Instance.ImportGameSave(new RemoteGameSave { RivalryData = isRival ? new VeyrandRivalryData(king.Id, duke.Id) : null });
        var escapes = 0;
        for (var i = 0; i < 1000; i++)
        {
            // Imprisoned anew in each round, as the last one may have set him free.
            Engine.ImprisonNpc(duke, king);
            Engine.OnDayPassed(day);
            escapes += Engine.IsNpcImprisoned(duke, true) ? 0 : 1;
        }

        Assert.InRange(escapes, least, most);
        Assert.Equal(escapes > 0, realm.Raised.Contains(Trigger.PrisonPrisonerEscaped));
    }

    [Fact]
    public void However_many_get_away_in_a_night_the_player_is_woken_once()
    {
        var king = realm.PlayKing();
        for (var i = 0; i < 3; i++)
        {
            var prisoner = realm.AddCourtier(king);
            prisoner.AttributeIntrigue = 100;
            Engine.ImprisonNpc(prisoner, king);
        }

        // An intrigue of 100 gets all three out in this one call, yet the event may be raised
        // once.
        Engine.OnDayPassed(120);

        Assert.Empty(Engine.GetAllImprisonedByJailor(king));
        Assert.Single(realm.Raised, Trigger.PrisonPrisonerEscaped);
    }

    [Fact]
    public void The_dead_kings_prisoners_are_his_heirs()
    {
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        var son = realm.AddSon(king);
        Engine.ImprisonNpc(duke, king);

        VeyrandCharacterEngine.Instance.MakeNpcDead(king, 1);

        Assert.True(son.IsPlayer);
        Assert.Same(son, Engine.GetNpcJailor(duke));
    }

    [Fact]
    public void A_son_in_his_fathers_prison_walks_out_as_king_and_not_as_his_own_prisoner()
    {
        var king = realm.PlayKing();
        var son = realm.AddSon(king);
        Engine.ImprisonNpc(son, king);

        // The heir takes over his father's prisoners, which would make him his own jailor here.
        // Both the jailor's list and the prisoner's record must be clear of him.
        VeyrandCharacterEngine.Instance.MakeNpcDead(king, 1);

        Assert.True(son.IsPlayer);
        Assert.Empty(Engine.GetAllImprisonedNpcsByJailor(son));
        Assert.Null(Engine.GetImprisonedNpcPrisonData(son));
    }
}
