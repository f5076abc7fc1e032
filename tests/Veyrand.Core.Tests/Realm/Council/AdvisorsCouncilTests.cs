using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

public sealed class AdvisorsCouncilTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Seats_are_emptied_when_their_advisors_are_no_longer_fit()
    {
        var council = game.Player.GetAdvisorsCouncil();
        var subjects = VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(game.Kingdom.Id).FindAll(npc => !npc.IsPlayer);
        var count = subjects.Find(npc => npc.GetHighestJob().Type == VeyrandNpcJob.JobType.Count);
        var courtiers = subjects.FindAll(npc => npc.GetHighestJob().Type == VeyrandNpcJob.JobType.Courtisan);
        council.SetNewAdvisor(count.Id, VeyrandAdvisorsCouncil.AdvisorType.RoyalCaptain);
        council.SetNewAdvisor(count.Id, VeyrandAdvisorsCouncil.AdvisorType.Learning);
        council.SetNewAdvisor(courtiers[0].Id, VeyrandAdvisorsCouncil.AdvisorType.Economy);
        council.SetNewAdvisor(courtiers[1].Id, VeyrandAdvisorsCouncil.AdvisorType.Military);
        courtiers[1].CurrentKingdomId = game.World.ListKingdoms.Find(kingdom => kingdom.Id != game.Kingdom.Id).Id;

        council.CheckIntegrity(game.Player);

        Assert.Equal([courtiers[0].Id, count.Id, null, null, null, null, null], council.GetListAdvisorsId());
    }
}
