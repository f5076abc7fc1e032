using System.Text.RegularExpressions;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Xunit;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Realm;

public sealed class SacredTitleTests
{
    [Theory]
    [InlineData("en", "Pope Felix")]
    [InlineData("fr", "(le |au |du )pape Félix")]
    [InlineData("es", "(el |al |del )papa Félix")]
    [InlineData("pt", "(o |ao |do |pelo )papa Félix")]
    [InlineData("tr", "Papa Felix")]
    [InlineData("id", "Paus Felix")]
    public void A_story_about_the_head_of_a_faith_names_him_with_his_title(string language, string name)
    {
        using var game = TestGame.StartRealWorld(language: language);
        var catholics = VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById("Catholic");
        var pope = VeyrandReligionEngine.Instance.GetReligiousLeader(catholics, canCreate: true, playerNpc: null);
        pope.SetFirstName("Felix");
        Trigger[] triggers = [Trigger.ReligiousAdvisorChosen, Trigger.ReligiousLeaderAskFavor];
        foreach (var record in triggers.SelectMany(game.Driver.EventMetadatas.GetListEventsOfType))
        {
            var story = game.Driver.EventMetadatas.CopyOf(record);
            story.SetParameters(new() { ["target2"] = game.Player, ["{TARGET}"] = pope, ["{RELIGION}"] = catholics, ["TKINGDOM"] = game.Kingdom }, game.Player);
            Assert.Matches("(?i)" + name, Regex.Replace(story.GetText(), "<[^>]*>", ""));
        }
    }
}
