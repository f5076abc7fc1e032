using System.Reflection;
using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Simulation;

/// <summary>
/// Letters with a rule of their own about persons. Each area has its file and in it a property that lists its letters; whatever is listed is checked.
/// </summary>
public sealed partial class LetterTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public static TheoryData<string> Situations => [.. Letters.Select(letter => letter.Situation)];

    private static IEnumerable<Letter> Letters => typeof(LetterTests)
        .GetProperties(BindingFlags.Static | BindingFlags.NonPublic)
        .Where(area => area.PropertyType == typeof(Letter[]))
        .SelectMany(area => (Letter[])area.GetValue(null));

    public void Dispose() => realm.Dispose();

    [Theory]
    [MemberData(nameof(Situations))]
    public void A_letter_names_whom_it_is_about_and_the_sum_that_is_moved(string situation)
    {
        var (_, trigger, raise) = Letters.Single(letter => letter.Situation == situation);

        var told = raise(realm);

        var wordings = GetWordings(trigger);
        Assert.All(wordings, wording => Assert.Subset(told.Persons.Select(npc => npc.Id).ToHashSet(), NamesIn(wording)));
        Assert.Equal(told.Persons.Select(npc => npc.Id).Order(), wordings.SelectMany(NamesIn).Distinct().Order());
        Assert.All(wordings, wording => Assert.Contains(told.Words, wording, StringComparison.OrdinalIgnoreCase));
        Assert.All(wordings, wording => Assert.Equal(told.Sum?.ToString() ?? "", Sum().Match(wording).Groups[1].Value));
    }

    private static HashSet<string> NamesIn(string wording) => [.. Link().Matches(wording).Select(link => link.Groups[1].Value)];

    /// <summary>All that the player can read of the one letter of this kind, whichever record and wording is drawn.</summary>
    private List<string> GetWordings(Trigger trigger)
    {
        var catalogue = VeyrandGameEngine.Instance.EventMetadatas;
        var player = SmallRealm.Characters.GetPlayerNpc(false);
        var parameters = realm.GetEvent(trigger).GetParameters();
        var records = catalogue.GetListEventsOfType(trigger)
            .FindAll(record => record.IsConditionFilled(player, realm.World, VeyrandGameEngine.Instance.GetSaveSettings(), null, parameters));
        return [.. VeyrandTriggerEvent.ChooseForCase(records, parameters).SelectMany(record => record.ListPossibleTexts.Select(text => Write(record, text)))];

        string Write(VeyrandTriggerEvent record, string text)
        {
            var letter = catalogue.CopyOf(record);
            letter.ListPossibleTexts = [text];
            letter.SetParameters(new(parameters), player);
            return string.Join('\n', [letter.Title, letter.GetText(), .. letter.ListChoices.SelectMany(Read)]);
        }

        static IEnumerable<string> Read(VeyrandTriggerEvent.EventChoice choice) => [choice.Label, choice.SuccessText, choice.FailureText];
    }

    [GeneratedRegex("link=npc/([^>]+)>")]
    private static partial Regex Link();

    [GeneratedRegex(@"(-?\d+) COINS")]
    private static partial Regex Sum();

    /// <summary>Brings the situation about, lets the game's own rule raise the letter, and answers what the player must read.</summary>
    private sealed record Letter(string Situation, Trigger Trigger, Func<SmallRealm, Told> Raise);

    private sealed record Told(params VeyrandNpc[] Persons)
    {
        public int? Sum { get; init; }

        /// <summary>What must stand in every wording.</summary>
        public string Words { get; init; } = "";
    }
}
