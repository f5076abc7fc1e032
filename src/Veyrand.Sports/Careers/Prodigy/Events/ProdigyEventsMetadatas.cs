/*
 * Decides whether the prodigy meets an event, draws one that suits him and fills the placeholders
 * in its texts. GenerateEventIfNeeded rolls against the games since the last look, then has
 * GenerateState draw the names. GetRandomEventText later uses those stored names for each text of
 * the same event.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Sports.Careers;

/// <summary>A group of the prodigy's events; draws one and fills its texts.</summary>
public class ProdigyEventsMetadatas
{
    [MustBeSet]
    public List<ProdigyRandomEvent> ListEvents = [];

    private static BaseProceduralTextEngine Texts => ProdigyEngine.GetInstance().ProceduralTextEngine;

    /// <summary>An event or null; the more games since the last look, the likelier.</summary>
    public static ProdigyRandomEvent GenerateEventIfNeeded(
        List<ProdigyEventsMetadatas> listAllEventsMetadata, ProdigyMetadata metadata, ProdigyCharacter character)
    {
        // With a probability of 15 per game, 4 games give a chance of 60, and 0 games give 0.
        var chance = character.GamesSinceLastPotentialEvent * metadata.ProbabilityForRandomEvent;
        // Reset whether or not the roll succeeds, so a failed look starts the count again.
        character.GamesSinceLastPotentialEvent = 0;
        if (RandomExtension.RollD100() >= chance)
        {
            return null;
        }

        var drawn = listAllEventsMetadata.SelectMany(group => group.ListEvents).Where(candidate => candidate.CanHappenTo(character)).ToList().Sample();
        if (drawn == null)
        {
            return null;
        }

        // CanHappenTo reads this list to bar repeats of unique events and of the latest one.
        character.ListPreviousEventsId.Add(drawn.Id);
        // The copy takes the State, so the event in the catalogue keeps none of this telling's
        // names.
        return GenerateState(drawn.Copy(), metadata, character);
    }

    public static ProdigyRandomEvent GenerateState(ProdigyRandomEvent randomEvent, ProdigyMetadata metadata, ProdigyCharacter character)
    {
        randomEvent.State = new ProdigyRandomEventState
        {
            Teammate = character.ListEntourageTeammates.Sample(),
            RandomName = Texts.ProceduralTextMetadata.ListFirstNames.GenerateText(),
            University = Texts.ProceduralTextMetadata.ListUniversities.GenerateText(),
        };
        return randomEvent;
    }

    public static string GetRandomEventText(ProdigyRandomEvent randomEvent, string text, ProdigyMetadata metadata, ProdigyCharacter character)
    {
        var state = randomEvent.State;
        // Names from the state go in before the entourage texts, so TEAMMATE is the one drawn for
        // this event and not a new sample per text. Alternatives are resolved last.
        text = text.Fill(("RNAME", state?.RandomName), ("UNIVERSITY", state?.University), ("TEAMMATE", state?.Teammate));
        return Texts.ReplaceAlternativeTexts(ReplaceEntourageText(text, character), '|');
    }

    /// <summary>
    /// The book, team and film are generated on each call, so two texts may name different ones.
    /// </summary>
    public static string ReplaceEntourageText(string text, ProdigyCharacter character)
    {
        var words = Texts.ProceduralTextMetadata;
        return text.Fill(
            ("NAME", character.Name),
            ("COACH", character.EntourageCoachName),
            ("GIRLFRIEND", character.EntourageGirlfriend),
            ("FRIEND", character.EntourageBestFriend),
            ("PUNIV", character.University),
            ("BOOK", words.ListBooks.GenerateWording()),
            ("RTEAM", words.ListSportsTeamNames.GenerateWording()),
            ("MOVIE", words.ListSimpleMovies.GenerateWording()),
            ("TEAMMATE", RandomExtension.SampleWording(character.ListEntourageTeammates)));
    }
}
