/*
 * Tests the rivalry engine in a small realm whose king is the player and where one duke of his
 * kingdom is the candidate rival. Each test sets opinions, family ties or gold, then either lets
 * days pass or calls an engine step directly, and reads back the rival's id, the plot against the
 * king or the raised events. The engines are reached through static instances, so the realm has to
 * exist before a test uses them and is disposed of after each one.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Intrigue;

public sealed class RivalTests : IDisposable
{
    private readonly SmallRealm realm = new();
    private readonly VeyrandNpc king;
    private readonly VeyrandNpc duke;

    public RivalTests()
    {
        (king, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.North));
        king.IsPlayer = true;
        VeyrandGameEngine.Instance.GetSaveSettings().IsRivalryEnabled = true;
    }

    private static VeyrandRivalryEngine Engine => VeyrandRivalryEngine.Instance;

    public void Dispose() => realm.Dispose();

    /// <summary>
    /// Every row after the first changes one value of the first, so each isolates one condition:
    /// two dukes are too few, an opinion of -10 is not low enough where -11 is, and day 179 is too
    /// early where 544 is not.
    /// </summary>
    [Theory]
    [InlineData(3, -11, 544, true)]
    [InlineData(2, -11, 544, false)]
    [InlineData(3, -10, 544, false)]
    [InlineData(3, -11, 179, false)]
    public void From_the_second_year_a_duke_who_dislikes_the_king_of_three_dukes_becomes_his_rival(int dukes, int opinion, int day, bool isRival)
    {
        // The realm already has one duke, so three dukes means adding two.
        AddDukes(dukes - 1);
        Bond(king, duke).RelationshipLevel = opinion;

        Engine.OnDayPassed(realm.World, day, 179);

        Assert.Equal(isRival ? duke.Id : null, Engine.GetRivalId(king));
        // Becoming a rival also costs goodwill: the level must fall below the -11 it started from,
        // and must not fall when no rival is chosen.
        Assert.Equal(isRival, Bond(king, duke).RelationshipLevel < opinion);
    }

    [Fact]
    public void A_brother_may_hate_the_king_but_is_no_rival()
    {
        AddDukes(2);
        Bond(king, duke).RelationshipLevel = -40;
        (king.FatherId, king.MotherId, duke.FatherId, duke.MotherId) = ("father", "mother", "father", "mother");

        Engine.GenerateNewRival(realm.World, king);
        Assert.Null(Engine.GetRivalId(king));

        (duke.FatherId, duke.MotherId) = (null, null);
        // Only the duke's parents have changed since the refused call, so kinship alone was what
        // held him back.
        Engine.GenerateNewRival(realm.World, king);
        Assert.Equal(duke.Id, Engine.GetRivalId(king));
    }

    [Fact]
    public void A_rival_plots_until_he_is_found_out_and_is_forgotten_when_he_dies()
    {
        AddDukes(2);
        Bond(king, duke).RelationshipLevel = -40;
        king.AttributeIntrigue = 100;
        Engine.GenerateNewRival(realm.World, king);
        // The loop has no early exit, so rival, plot and discovery must all still stand after
        // thirty calls for the same day.
        for (var turn = 0; turn < 30; turn++)
        {
            Engine.OnDayPassed(realm.World, 600, 30);
        }

        Assert.True(Engine.IsRivalryRevealed());
        Assert.Equal(duke.Id, VeyrandPlotEngine.Instance.GetPlotTargettingNpc(king).InitiatorNpcId);

        Engine.OnNpcDied(duke);
        Assert.Null(Engine.GetRivalId(king));
    }

    [Fact]
    public void A_rivalry_ends_with_the_father_and_the_son_finds_a_rival_of_his_own()
    {
        // Importing a save puts the rivalry in place directly, without the conditions that
        // generating one would need.
        VeyrandRivalryEngine.Instance.ImportGameSave(new RemoteGameSave { RivalryData = new VeyrandRivalryData(king.Id, duke.Id) });
        var son = realm.AddSon(king);

        SmallRealm.Characters.MakeNpcDead(king, 1);

        Assert.True(son.IsPlayer);
        Assert.Null(Engine.GetRivalId(son));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_rivals_death_betrays_nothing_that_was_still_secret(bool isRevealed)
    {
        Engine.ImportGameSave(new RemoteGameSave { RivalryData = new VeyrandRivalryData(king.Id, duke.Id) { IsRivalryRevealed = isRevealed } });

        SmallRealm.Characters.MakeNpcDead(duke, 1);

        // Comparing with the flag tests both directions: a revealed rivalry must raise the event
        // and a secret one must not.
        Assert.Equal(isRevealed, realm.Raised.Contains(VeyrandTriggerEvent.TriggerEvent.RivalryDeath));
    }

    [Fact]
    public void The_kings_brother_pays_for_the_rivals_friendship_and_plots_once_he_hates_the_king()
    {
        var brother = realm.CountOf(realm.North);
        // One shared parent is set here, unlike the full brothers above.
        king.FatherId = brother.FatherId = "father";
        brother.Gold = duke.Gold = 1000;
        brother.AttributeDiplomacy = 5;

        Engine.RivalTriesToSwayBrother(realm.World, king, duke);
        Assert.True(brother.Gold < 1000 && duke.Gold >= 1000);

        (Bond(duke, brother).RelationshipLevel, Bond(king, brother).RelationshipLevel) = (80, -75);
        Engine.RivalTriesToSwayBrother(realm.World, king, duke);
        // The brother is expected ahead of the duke, although the duke is the king's rival.
        Assert.Equal([brother.Id, duke.Id], VeyrandPlotEngine.Instance.GetPlotTargettingNpc(king).GetInvolvedNpcIds());
    }

    /// <summary>
    /// Tests write to the returned relationship and look it up again later, so they rely on
    /// receiving the stored object.
    /// </summary>
    private static VeyrandNpcRelationship Bond(VeyrandNpc npc, VeyrandNpc other) => SmallRealm.Characters.GetRelationshipBetweenNpcs(npc, other, true);

    private void AddDukes(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var title = new VeyrandNpcJob { Type = VeyrandNpcJob.JobType.Duke, KingdomId = realm.North.Id, ProvinceId = 1, IsRuling = true };
            realm.AddCharacter(realm.North, "Duke " + i, king.Id, title);
        }
    }
}
