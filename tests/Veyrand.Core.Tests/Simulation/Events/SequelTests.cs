using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using EventType = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Simulation;

/// <summary>Months lie between a story and what comes of it, and in that time everybody's life goes on.</summary>
public sealed class SequelTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData(EventType.FaithfulReturn, "duke", "count", "", true)]
    [InlineData(EventType.FaithfulReturn, "duke", "count", "player is king again", false)]
    [InlineData(EventType.TallyBrought, "duke", "count", "", true)]
    [InlineData(EventType.TallyBrought, "duke", "count", "dies", false)]
    [InlineData(EventType.TallyBrought, "duke", "count", "marries the player", false)]
    [InlineData(EventType.TallyBrought, "duke", "count", "becomes king", false)]
    [InlineData(EventType.TallyBrought, "duke", "count", "leaves the realm", false)]
    [InlineData(EventType.TallyBrought, "duke", "count", "is imprisoned", false)]
    [InlineData(EventType.FavouriteReturns, "count", "duke", "", true)]
    [InlineData(EventType.FavouriteReturns, "count", "duke", "is lord no longer", false)]
    [InlineData(EventType.CoughCured, "king", "wife", "", true)]
    [InlineData(EventType.CoughCured, "king", "wife", "is divorced", false)]
    [InlineData(EventType.CoughCured, "king", "wife", "is imprisoned", false)]
    [InlineData(EventType.FoundlingsFather, "duke", "newcomer", "", true)]
    [InlineData(EventType.FoundlingsFather, "duke", "newcomer", "marries a count", false)]
    [InlineData(EventType.FisherComesBack, "duke", "newcomer", "", true)]
    [InlineData(EventType.FisherComesBack, "duke", "newcomer", "becomes king", false)]
    [InlineData(EventType.ThinPenniesComeBack, "king", null, "", true)]
    [InlineData(EventType.ThinPenniesComeBack, "king", null, "player loses all", false)]
    [InlineData(EventType.QuarryReopens, "duke", null, "", true)]
    [InlineData(EventType.QuarryReopens, "duke", null, "player loses all", false)]
    [InlineData(EventType.QuarryReopens, "duke", null, "the county is conquered", false)]
    [InlineData(EventType.PreachersAtHome, "king", "count", "", true)]
    [InlineData(EventType.PreachersAtHome, "king", "count", "the county is conquered", false)]
    [InlineData(EventType.PreachersAtHome, "king", "count", "is imprisoned", false)]
    public void A_story_goes_on_only_as_long_as_it_can_be_true(EventType sequel, string who, string whom, string meanwhile, bool isTold)
    {
        var player = Find(who);
        player.IsPlayer = true;
        var other = whom is "wife" or "newcomer" ? realm.AddCourtier(player) : whom == null ? null : Find(whom);
        if (whom == "wife")
        {
            (player.SpouseId, other.SpouseId) = (other.Id, player.Id);
        }

        var waiting = Raise(sequel, other);

        Happen(meanwhile, player, other);

        Assert.Equal(isTold, waiting.IsStillValid() && VeyrandEventDirectorEngine.Instance.Retell(waiting) != null);
    }

    [Fact]
    public void Who_has_risen_in_the_meantime_is_called_by_his_new_title_and_the_words_stay()
    {
        Find("king").IsPlayer = true;
        var count = Find("count");
        var waiting = Raise(EventType.TallyBrought, count);
        var (before, oldTitle) = (waiting.GetText(), count.GetTitle());

        count.StartJob(Find("duke").GetHighestRulingJob());

        Assert.NotEqual(oldTitle, count.GetTitle());
        Assert.Equal(before.Replace(oldTitle + " <b>", count.GetTitle() + " <b>"), VeyrandEventDirectorEngine.Instance.Retell(waiting).GetText());
    }

    /// <summary>An unmarked sequel would reach the heir of whoever made the choice; a marked event of a rule would silently stay away.</summary>
    [Fact]
    public void Just_what_comes_later_of_a_choice_is_marked_as_a_sequel()
    {
        var catalogue = VeyrandGameEngine.Instance.EventMetadatas;
        var later = catalogue.ListRandomEvents.Concat(catalogue.ListTriggerEvents)
            .SelectMany(record => record.ListChoices)
            .SelectMany(choice => choice.ListSuccessRewards.Concat(choice.ListFailureRewards))
            .Where(reward => reward.Type == VeyrandTriggerEvent.ChoiceReward.RewardType.TRIGGER_EVENT && reward.TriggerEventDelay > 0)
            .Select(reward => reward.TriggerEventType)
            .ToHashSet();

        // The investigation of a mystery goes on with the heir.
        later.Remove(EventType.MythosFinalEvent);

        Assert.Empty(catalogue.ListTriggerEvents
            .Where(record => later.Contains(record.Trigger) ? !record.EndsWithCharacter : record.IsSequel)
            .Select(record => record.Id));
    }

    private VeyrandTriggerEvent Raise(EventType sequel, VeyrandNpc target)
    {
        var province = realm.World.GetProvincesInKingdom(realm.North)[^1];
        var parameters = new Dictionary<string, object> { ["province"] = province, ["county"] = province.ListCounties[0], ["TKINGDOM"] = realm.North };
        if (target != null)
        {
            parameters["target"] = target;
        }

        VeyrandGameEngine.Instance.TriggerEvent(sequel, parameters, 30);
        return Assert.Single(VeyrandGameEngine.Instance.ListTriggerEvents);
    }

    private void Happen(string meanwhile, VeyrandNpc player, VeyrandNpc other)
    {
        switch (meanwhile)
        {
            case "dies":
                other.IsDead = true;
                break;
            case "marries the player":
                (player.SpouseId, other.SpouseId) = (other.Id, player.Id);
                break;
            case "marries a count":
                other.SpouseId = Find("count").Id;
                break;
            case "becomes king":
                other.StartJob(Find("king").GetHighestRulingJob());
                break;
            case "leaves the realm":
                other.CurrentKingdomId = realm.South.Id;
                break;
            case "is imprisoned":
                VeyrandPrisonEngine.Instance.ImprisonNpc(other, player);
                break;
            case "is lord no longer":
                player.SetNewRuler(Find("king").Id);
                break;
            case "is divorced":
                player.ClearMarriage();
                other.ClearMarriage();
                break;
            case "player is king again":
                SmallRealm.Characters.SwapJobBetweenNpcs(Find("king"), player, null, Find("king").GetHighestJob(), isGift: false);
                break;
            case "player loses all":
                player.ClearJobs(shouldAddCourtisan: true);
                break;
            case "the county is conquered":
                realm.World.GetProvincesInKingdom(realm.North)[^1].AttachedKingdomId = realm.South.Id;
                break;
        }
    }

    private VeyrandNpc Find(string who) => who switch
    {
        "king" => realm.KingOf(realm.North),
        "duke" => realm.DukeOf(realm.North),
        _ => realm.CountOf(realm.North),
    };
}
