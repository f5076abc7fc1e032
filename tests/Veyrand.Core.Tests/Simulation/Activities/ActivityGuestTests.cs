using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using EventType = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Simulation;

public sealed class ActivityGuestTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    /// <summary>Between the invitation and the evening there may be a war.</summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Whoever_has_marched_against_his_host_is_nobodys_guest_unless_a_plot_has_brought_him(bool isBroughtByPlot, bool isReplaced)
    {
        var king = realm.PlayKing();
        var guest = realm.DukeOf(realm.North);
        realm.AddCourtier(king);
        var ball = VeyrandGameEngine.Instance.ActivityMetadatas.ListActivities.Find(activity => activity.EndTriggerEvent == EventType.MaskedBallEnd);
        VeyrandEventDirectorEngine.TriggerActivityEvent(king, ball, EventType.MaskedBallEnd, 9, isBroughtByPlot ? guest : null, null);
        var letter = Assert.Single(VeyrandGameEngine.Instance.ListTriggerEvents);
        guest = letter.GetTargetNpc();

        SmallRealm.StartWar(guest, king);

        Assert.Equal(isReplaced, VeyrandEventDirectorEngine.Instance.RecastGuest(letter).GetTargetNpc() != guest);
        Assert.DoesNotContain(guest, VeyrandEventDirectorEngine.ListActivityTargets(king, ball));
    }

    [Theory]
    [InlineData(6, VeyrandTriggerEvent.EventCase.LordIsChild)]
    [InlineData(30, VeyrandTriggerEvent.EventCase.None)]
    public void A_king_of_six_does_not_carve_the_calfs_head(int age, VeyrandTriggerEvent.EventCase words)
    {
        var guest = realm.DukeOf(realm.North);
        guest.IsPlayer = true;
        realm.KingOf(realm.North).Age = age;
        var dinner = VeyrandGameEngine.Instance.ActivityMetadatas.ListActivities.Find(activity => activity.EndTriggerEvent == EventType.LordsTableEnd);

        VeyrandEventDirectorEngine.TriggerActivityEvent(guest, dinner, EventType.LordsTableEvent, 9, null, null);

        var letter = Assert.Single(VeyrandGameEngine.Instance.ListTriggerEvents);
        Assert.Equal(words, VeyrandEventDirectorEngine.Instance.VeyrandEventMetadatas.GetEventById(letter.Id).Case);
    }
}
