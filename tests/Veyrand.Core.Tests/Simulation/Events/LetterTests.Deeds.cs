using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Simulation;

/// <content>Monuments, prisoners, laws and caravans.</content>
public sealed partial class LetterTests
{
    private static Letter[] OfDeeds =>
    [
        new("a monument is its builder's, whoever holds the land", Trigger.MonumentFinished, realm =>
        {
            realm.PlayKing();
            return new(FinishMonument(realm, realm.DukeOf(realm.North), realm.CountOf(realm.North)));
        }),
        new("a dead builder's monument is the count's", Trigger.MonumentFinished, realm =>
        {
            realm.PlayKing();
            FinishMonument(realm, new VeyrandNpc { Id = "dead" }, realm.CountOf(realm.North));
            return new(realm.CountOf(realm.North));
        }),
        new("the player's own monument names nobody else", Trigger.MonumentFinished, realm =>
        {
            FinishMonument(realm, realm.PlayKing(), realm.CountOf(realm.North));
            return new();
        }),
        new("nor does one on his own land", Trigger.MonumentFinished, realm =>
        {
            var count = realm.CountOf(realm.North);
            count.IsPlayer = true;
            FinishMonument(realm, realm.DukeOf(realm.North), count);
            return new();
        }),
        new("a prisoner who was executed did not fade away", Trigger.PrisonPrisonerDied, realm =>
        {
            var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
            VeyrandPrisonEngine.Instance.ImprisonNpc(duke, king);
            VeyrandDiplomazuRevoru.Instance.ExecuteNpc(king, duke);
            SmallRealm.Characters.MakeNpcDead(duke, 1);
            return new(duke) { Words = "sentence" };
        }),
        new("a law that the player has signed was not voted on", Trigger.LawPassed, realm =>
        {
            realm.PlayKing();
            KingdomLaw.All[0].SetProposal(realm.North, 1);
            realm.North.VoteOnNewLaw(realm.World, forceEnaction: true);
            return new() { Words = "signed" };
        }),
        new("a caravan is lost with its master", Trigger.TradeCaravanMasterDied, realm =>
        {
            realm.PlayKing();
            var caravan = VeyrandTradeEngine.Instance.GetTradeCaravanData();
            caravan.HireCaravanMaster(new VeyrandNpc { Age = 90 });
            caravan.StartNewCaravan(1, 365, VeyrandProvince.TradedGood.Wine, 10, new TradeCaravanDestination());
            VeyrandTradeEngine.Instance.OnDayPassed(realm.World, 182, 182);
            return new() { Words = "your caravan is lost" };
        }),
    ];

    private static VeyrandNpc FinishMonument(SmallRealm realm, VeyrandNpc builder, VeyrandNpc count)
    {
        var county = realm.World.GetAllCountiesInKingdom(realm.North.Id).Find(county => county.Id == count.GetHighestRulingJob().CountyId);
        var metadata = VeyrandMonumentsEngine.Instance.MonumentMetadatas.ListMonumentMetadatas[0];
        var monument = new VeyrandMonumentCountyData(builder, metadata, realm.North, null) { CurrentStep = metadata.GetNumberOfSteps() - 1 };
        VeyrandMonumentsEngine.Instance.OnMonumentStepFinished(county, monument, realm.North.Id);
        return builder;
    }
}
