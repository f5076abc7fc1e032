/*
 * Checks which council seats survive an integrity check and how the player's choice of advisors
 * weighs on a duke's opinion. Xunit builds a new instance of the class for each test, so the field
 * starts a fresh game and Dispose ends it. The tests pick characters by their highest job through
 * VeyrandCharacterEngine.Instance, which is asked after the game has started. They then seat them
 * through SetNewAdvisor, by id alone or with the kingdom and the ruler.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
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
        // He moves abroad after he has been seated, so the check below meets a seat whose holder
        // belongs to another kingdom.
        courtiers[1].CurrentKingdomId = game.World.ListKingdoms.Find(kingdom => kingdom.Id != game.Kingdom.Id).Id;

        council.CheckIntegrity(game.Player);

        // The count was named for two seats but may appear once, here for Learning. The second
        // courtier's seat is empty because he has left the kingdom.
        Assert.Equal([courtiers[0].Id, count.Id, null, null, null, null, null], council.GetListAdvisorsId());
    }

    [Fact]
    public void An_advisor_of_another_faith_is_resented_by_the_faithful_dukes()
    {
        var characters = VeyrandCharacterEngine.Instance;
        var faiths = game.Driver.VeyrandReligionMetadatas.ListReligions;
        var duke = characters.GetListDukesInKingdom(game.Kingdom.Id, false).Find(duke => !duke.IsPlayer);
        var courtiers = characters.GetNpcsOfAgeInKingdom(game.Kingdom.Id).FindAll(npc => npc.GetHighestJob().Type == VeyrandNpcJob.JobType.Courtisan);
        var (believer, heretic) = (courtiers[0], courtiers[1]);
        game.Kingdom.MainReligionId = faiths[0].Id;
        Array.ForEach([game.Player, duke, believer], npc => npc.ConvertToReligion(faiths[0].Id));
        heretic.ConvertToReligion(faiths[1].Id);

        foreach (var (advisor, seat) in new[]
        {
            (believer, VeyrandAdvisorsCouncil.AdvisorType.Economy), (heretic, VeyrandAdvisorsCouncil.AdvisorType.Learning),
        })
        {
            // Starting from 0 before each appointment makes the later opinion the effect of that
            // appointment alone.
            SmallRealm.SetOpinion(duke, advisor, 0);
            game.Player.GetAdvisorsCouncil().SetNewAdvisor(game.Kingdom, game.Player, advisor, seat);
        }

        Assert.Equal((0, -1), (SmallRealm.GetOpinion(duke, believer), Math.Sign(SmallRealm.GetOpinion(duke, heretic))));
        // Two advisors were named but one event may wait: the believer shares the duke's faith and
        // must raise none.
        Assert.Single(game.Driver.GetListSavedEvents(), waiting => waiting.EventType == VeyrandTriggerEvent.TriggerEvent.AdvisorNamedWithDifferentReligion);
    }
}
