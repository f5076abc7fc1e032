using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Tests.Support;
using Xunit;
using AdvisorType = Veyrand.Core.Realm.VeyrandAdvisorsCouncil.AdvisorType;

namespace Veyrand.Game.Tests.Screens.Pastimes;

public sealed class DungeonScreenTests
{
    private static VeyrandDungeonEngine Engine => VeyrandDungeonEngine.Instance;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void Through_every_room_to_the_daylight_with_the_bag() => GameDriver.PlayWorld(game =>
    {
        BringCompany(10);
        var gold = Player.Gold;
        ShowEvent("a-door-nobody-built");
        game.WaitSeconds(1);
        game.SavePicture("dungeon-0-event");
        game.Click("Go down to the door, with swords and lanterns");
        game.WaitSeconds(1);
        game.SavePicture("dungeon-1-door");
        var (tests, fights) = (0, 0);
        for (var i = 0; i < 400 && game.TryFind("Up into the daylight") == null; i++)
        {
            if (game.TryFind("The way is clear") != null)
            {
                game.SavePicture("dungeon-4-won");
                game.Press(Microsoft.Xna.Framework.Input.Keys.Escape);
                fights++;
            }
            else if (game.TryFind("Go on") != null)
            {
                game.Click("Go on");
            }
            else if (Engine.DungeonMetadatas.ListDungeons[0].ListSteps.SelectMany(step => step.ListChoices)
                         .FirstOrDefault(choice => game.TryFind(choice.LabelAndTranslations.GetText()) != null) is { } check)
            {
                game.SavePicture("dungeon-2-test");
                game.Click(check.LabelAndTranslations.GetText());
                game.WaitSeconds(0.4f);
                game.SavePicture("dungeon-2-test-done");
                tests++;
            }
            else if (i % 5 == 0)
            {
                game.SavePicture("dungeon-3-fight");
            }

            game.WaitSeconds(0.5f);
        }

        game.SavePicture("dungeon-5-daylight");
        Assert.Equal((3, 3), (tests, fights));
        Assert.True(Player.Gold >= gold + 120);
        game.Click("Up into the daylight");
        game.WaitSeconds(0.6f);
        Assert.Null(game.TryFind("Up into the daylight"));
    });

    [Fact]
    public void Whoever_is_beaten_is_pulled_out_hurt_and_without_the_bag() => GameDriver.PlayWorld(game =>
    {
        BringCompany(0);
        Player.Health = 60;
        var gold = Player.Gold;
        var habits = Engine.DungeonMetadatas.ListMonsters.ToDictionary(monster => monster, monster => (monster.Attack, monster.DamagesBonus));
        Engine.DungeonMetadatas.ListMonsters.ForEach(monster => (monster.Attack, monster.DamagesBonus) = (30, 30));
        game.OpenScreen(DungeonMainScreen.GetScreenLink());
        game.WaitSeconds(0.6f);
        for (var i = 0; i < 200 && game.TryFind("Pulled out on a rope") == null; i++)
        {
            foreach (var label in new[] { "Go on", "Pay the face a compliment" })
            {
                if (game.TryFind(label) != null)
                {
                    game.Click(label);
                    break;
                }
            }

            game.WaitSeconds(0.5f);
        }

        Engine.DungeonMetadatas.ListMonsters.ForEach(monster => (monster.Attack, monster.DamagesBonus) = habits[monster]);
        game.SavePicture("dungeon-6-defeat");
        Assert.Equal((48, gold), (Player.Health, Player.Gold));
        game.Click("Up into the daylight");
        game.WaitSeconds(0.6f);
        Assert.Null(game.TryFind("Pulled out on a rope"));
    });

    private static void ShowEvent(string id)
    {
        var director = VeyrandEventDirectorEngine.Instance;
        var record = director.VeyrandEventMetadatas.ListRandomEvents.Find(candidate => candidate.Id == id);
        var target = director.GetTargetFromRandomEvents(record, VeyrandGameEngine.Instance.World, Player, [], null);
        Assert.Same(Player.GetAdvisorsCouncil().GetAdvisorForType(AdvisorType.Military), target);
        var randomEvent = (VeyrandRandomEvent)director.VeyrandEventMetadatas.CopyOf(record);
        randomEvent.SetParameters(new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_TARGET] = target }, Player);
        VeyrandGameEngine.Instance.DisplayTriggerEvent(randomEvent, true);
    }

    private static void BringCompany(int talent)
    {
        var council = Player.GetAdvisorsCouncil();
        var others = VeyrandCharacterEngine.Instance.GetNpcs()
            .Where(npc => npc is { IsPlayer: false, IsDead: false, IsOfAge: true } && npc.CurrentKingdomId == Player.CurrentKingdomId).Take(2).ToList();
        council.SetNewAdvisor(others[0].Id, AdvisorType.RoyalCaptain);
        council.SetNewAdvisor(others[1].Id, AdvisorType.Military);
        foreach (var npc in others.Append(Player))
        {
            (npc.AttributeWar, npc.AttributeIntrigue, npc.AttributeLearning, npc.AttributeDiplomacy) = (talent, talent, talent, talent);
        }
    }
}
