using Veyrand.Core.Characters;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using EventType = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Support;

/// <summary>A king in the middle of everything that can last longer than a day. A new pastime is begun here too.</summary>
internal static class BusyPlayer
{
    /// <summary>Answers his company: the courtiers who have a part in it.</summary>
    public static List<VeyrandNpc> Begin(TestGame game)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var player = game.Player;
        (player.Age, player.AttributeLearning, player.Gold) = (50, 5, 100000);
        var company = Enumerable.Range(0, 30).Select(_ => AddCourtier(game, Npc.GENDER_MALE)).ToList();
        var people = new Queue<VeyrandNpc>(company);
        var wife = AddCourtier(game, Npc.GENDER_FEMALE);
        wife.BecomeSpouse(player);
        var stranger = AddCourtier(game, Npc.GENDER_MALE);
        VeyrandPrisonEngine.Instance.ImprisonNpc(people.Dequeue(), player);
        VeyrandPrisonEngine.Instance.ImprisonNpc(stranger, player);
        VeyrandArtefactsEngine.Instance.AddArtefactToInventory(player, VeyrandArtefactsEngine.Instance.VeyrandArtefacts.ListArtefacts[0]);
        VeyrandHeroEngine.Instance.OnDayPassed(game.World, 1, 1);
        VeyrandHeroEngine.Instance.LordHiresHero(player, VeyrandHeroEngine.Instance.GetListHeroes()[0], isStealing: false);
        BeginWorks(game);
        var plot = VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(
            game.World, player, people.Dequeue(), VeyrandPlot.PlotType.Assassinate, plotForIndependence: false, canUseMasterOfPlots: false);
        plot.AddConspirator(people.Dequeue());
        plot.AddAssassinToPlot(people.Dequeue(), 1, isAsPercentage: false);
        VeyrandHuntEngine.Instance.StartHunt(
            VeyrandHuntAnimal.HuntRegion.WesternEurope, VeyrandHuntAnimal.HuntDifficulty.Easy, people.Dequeue(), people.Dequeue(), people.Dequeue());
        VeyrandTournamentEngine.Instance.GenerateKnightFromNpc(player, canBecomePlayer: true);
        VeyrandDiplomazuRevoru.Instance.CreateAllianceBetweenNpc(player, people.Dequeue());
        VeyrandDiplomazuRevoru.Instance.StartVisitInProvince(game.World, player, game.Kingdom, game.World.GetProvincesInKingdom(game.Kingdom)[0]);
        ChallengesEngine.GetInstance().CreatePledge(game.World, people.Dequeue(), ChallengeModel.PledgeSubType.GiftGiven, 300);
        VeyrandGiftEngine.Instance.GetGiftData().OnGiftGiven(stranger.Id, "a ring");
        VeyrandCareerEngine.Instance.GetCareerData(player);
        BeginRivalry(game);
        var lover = AddCourtier(game, Npc.GENDER_FEMALE);
        characters.GetRelationshipBetweenNpcs(player, lover, true).RelationshipLevel = 90;
        VeyrandLoveEngine.Instance.NpcPotentiallyFallsInLove(player, lover, 100);
        VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(player, VeyrandDynastySkill.DynastySkillSubtype.WarAttribute);
        VeyrandOrdersEngine.Instance.NpcJoinsOrder(player, VeyrandOrdersEngine.Instance.OrderMetadatas.ListOrders[0]);
        characters.AddNpcConversationMemory(player, people.Dequeue(), "Good day.", "Good day.");
        var about = new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD] = player };
        game.Driver.TriggerEvent(EventType.MagicReligionIntervention, new Dictionary<string, object>(about), 30);
        game.Driver.TriggerEvent(EventType.MagicOrderInvitation, new Dictionary<string, object>(about), 30);
        foreach (var seat in Enum.GetValues<VeyrandAdvisorsCouncil.AdvisorType>())
        {
            player.GetAdvisorsCouncil().SetNewAdvisor(people.Dequeue().Id, seat);
        }

        game.Kingdom.DesignatedHeirId = people.Dequeue().Id;
        game.Driver.GetSaveSettings().ToggleFavoriteNpc(people.Dequeue().Id);
        VeyrandAssassinEngine.Instance.AddAssassinFromNpc(people.Dequeue());
        BeginWars(game);
        LeadArmies(game, people.Dequeue(), people.Dequeue());
        return company;
    }

    /// <summary>He lives at the player's court.</summary>
    public static VeyrandNpc AddCourtier(TestGame game, int gender)
    {
        var npc = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, game.Player, gender);
        npc.Age = 30;
        return npc;
    }

    private static void BeginRivalry(TestGame game)
    {
        foreach (var duke in VeyrandCharacterEngine.Instance.GetListDukesInKingdom(game.Kingdom.Id, false))
        {
            VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(duke, game.Player, true).RelationshipLevel = -50;
        }

        VeyrandRivalryEngine.Instance.GenerateNewRival(game.World, game.Player);
    }

    private static void BeginWorks(TestGame game)
    {
        var province = game.World.GetProvincesInKingdom(game.Kingdom)[0];
        province.ListCounties[0].StartConstruction(game.Player, province, VeyrandBuilderMetadatas.ConstructionType.Economy, 50);
        var monument = VeyrandMonumentsEngine.Instance.MonumentMetadatas.ListMonumentMetadatas[0];
        VeyrandMonumentsEngine.Instance.StartNewMonumentConstruction(game.Player, monument, game.Kingdom, province.ListCounties[1], null);
    }

    /// <summary>One war abroad that he began, and one at home in which he is attacked.</summary>
    private static void BeginWars(TestGame game)
    {
        var abroad = game.World.GetListCurrentKingdoms().First(kingdom => kingdom != game.Kingdom);
        var victim = VeyrandCharacterEngine.Instance.GetListDukesInKingdom(abroad.Id, false)[0];
        var rebel = VeyrandCharacterEngine.Instance.GetListDukesInKingdom(game.Kingdom.Id, false)[0];
        VeyrandZizedEngine.Instance.StartWarBetweenNpcs(game.Player, victim, victim.GetHighestRulingJob(), null, null, VeyrandWar.WarType.Conquest);
        VeyrandZizedEngine.Instance.StartWarBetweenNpcs(rebel, game.Player, game.Player.GetHighestRulingJob(), null, null, VeyrandWar.WarType.Conquest);
    }

    /// <summary>Others are at war too, with generals of the player's company.</summary>
    private static void LeadArmies(TestGame game, VeyrandNpc offenseGeneral, VeyrandNpc defenseGeneral)
    {
        var abroad = game.World.GetListCurrentKingdoms().Last(kingdom => kingdom != game.Kingdom);
        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(abroad.Id);
        var rebel = VeyrandCharacterEngine.Instance.GetListDukesInKingdom(abroad.Id, false)[0];
        var war = VeyrandZizedEngine.Instance.StartWarBetweenNpcs(rebel, king, king.GetHighestRulingJob(), null, null, VeyrandWar.WarType.Conquest);
        war.AddParticipantToWarAfterStart(offenseGeneral, isOffense: true);
        war.AddParticipantToWarAfterStart(defenseGeneral, isOffense: false);
        war.ChangeGeneral(isOffense: true, offenseGeneral.Id);
        war.ChangeGeneral(isOffense: false, defenseGeneral.Id);
    }
}
