/*
 * Runs a template through fixed steps: tokens for names and numbers, then producers, conditions,
 * alternatives and synonyms, and at last the sport and the word endings. ReplaceAllProceduralText
 * is the entry for a finished template, while GeneratePlot first builds a sentence from drawn
 * pieces and then sends it the same way. The steps share the word lists in ProceduralTextMetadata
 * and the private Replace, which draws once per token and step. Character words are filled by
 * separate methods of this class that callers invoke themselves.
 */
using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>Turns a designer's template into a finished text: words drawn from lists, alternatives, synonyms and gendered words.</summary>
public partial class BaseProceduralTextEngine
{
    /// <summary>
    /// GeneratePlot, job producers and synonym lookups need this set; ReplaceProceduralNames leaves
    /// a text as it is without it.
    /// </summary>
    public ProceduralTextMetadata ProceduralTextMetadata;

    private ProducerContext producerContext;

    public void InitMetadata(ProceduralTextMetadata metadata) => ProceduralTextMetadata = metadata;

    /// <summary>The whole road from template to text.</summary>
    public string ReplaceAllProceduralText(string text, char separator)
    {
        if (string.IsNullOrEmpty(text))
        {
            return text ?? "";
        }

        // Names come first, so that markers inside a drawn word still pass through the steps
        // below.
        text = ReplaceProceduralNames(text);
        // Producers must precede synonyms: the synonym pattern also matches "[producer:job]" and
        // would strip its closing bracket, after which no producer could be found.
        text = ReplaceTextWithProducers(text);
        text = ReplaceTextFromConditions(text);
        text = ReplaceAlternativeTexts(text, separator);
        text = ReplaceSynonyms(text);
        // Endings are fitted last, when the drawn words are in place.
        return TurkishEndings.Fit(Replace(text, "SPORTS", () => DataContainer.Instance.Type switch
        {
            DataContainer.GameType.Hockey => "hockey",
            DataContainer.GameType.Football => "football",
            DataContainer.GameType.Basketball => "basketball",
            _ => "baseball",
        }));
    }

    public string ReplaceProceduralNames(string text)
    {
        var words = ProceduralTextMetadata;
        if (words == null)
        {
            return text;
        }

        // The two activity tokens are drawn separately, so one text can name two activities,
        // though both draws may give the same one.
        text = Replace(text, ACTIVITY_TOKEN2, words.ListActivities.GenerateWording);
        text = Replace(text, ACTIVITY_TOKEN, words.ListActivities.GenerateWording);
        text = Replace(text, TOPIC_TOKEN, words.ListTopics.GenerateWording);
        text = Replace(text, TOPIC2_TOKEN, words.ListTopics.GenerateWording);
        text = Replace(text, BOOK_TOKEN, () => words.ListBooks.GenerateWording().UcFirst());
        text = Replace(text, EPITHET_TOKEN, words.ListItemEpithets.GenerateWording);
        text = Replace(text, RANDOM_FIRST_NAME_TOKEN, words.ListGermanicFirstNamesFemale.GenerateWording);
        text = Replace(text, RANDOM_FIRST_NAME_FEMALE_TOKEN, words.ListGermanicFirstNamesFemale.GenerateWording);
        text = Replace(text, RANDOM_FIRST_NAME_MALE_TOKEN, words.ListGermanicFirstNamesMale.GenerateWording);
        text = Replace(text, RANDOM_NAME_TOKEN, words.ListLastNames.GenerateWording);
        text = Replace(text, ITEM_SUFFIX_TOKEN, words.ListItemSuffixes.GenerateWording);
        text = Replace(text, RANDOM_CITY_TOKEN, words.ListCities.GenerateWording);
        text = Replace(text, GREETINGS_TOKEN, words.ListGreetings.GenerateWording);
        text = Replace(text, NEWSPAPER_TOKEN, words.ListNewspapers.GenerateWording);
        text = Replace(text, RELATIVE_TOKEN, () => RandomExtension.SampleWording(words.ListPlotNpcRelationship));
        text = Replace(text, COMPANY_TOKEN, words.ListCompanies.GenerateWording);
        text = Replace(text, JOB_TOKEN, words.ListJobs.GenerateWording);
        text = Replace(text, FOREST_TOKEN, words.ListForestNames.GenerateWording);
        text = Replace(text, COLOR_TOKEN, words.ListColors.GenerateWording);
        text = Replace(text, MEAL_TOKEN, words.ListFoodMeals.GenerateWording);
        text = Replace(text, TAVERN_TOKEN, words.ListTaverns.GenerateWording);
        // The division is between integers: a roll of 75 gives 37 + 1 = 38 here, 751 for the next
        // token and 76 for the last. The added 1 turns a roll of zero into 1.
        text = Replace(text, RANDOM_NUMBER_50, () => Number(RandomExtension.RollGaussianD100() / 2 + 1));
        text = Replace(text, RANDOM_NUMBER_1000, () => Number(RandomExtension.RollGaussianD100() * 10 + 1));
        text = Replace(text, RANDOM_NUMBER_100, () => Number(RandomExtension.RollGaussianD100() + 1));
        return Replace(text, PLACE_TOKEN, () =>
        {
            // The place is drawn once and kept, because the article has to fit that same word.
            var place = words.ListPlacesToVisit.GenerateWording();
            return GetArticleForEpithet(place) + place;
        });
    }

    public string GeneratePlot(string npcName, string npcFirstName)
    {
        // Unlike the wording draws above, the nemesis and the pieces below are drawn with
        // GenerateText and Sample, the simulation's own dice. Adding, removing or moving a draw
        // shifts the ones that follow.
        var nemesis = new GenericNpc { Name = ProceduralTextMetadata.ListLastNames.GenerateText() };
        nemesis.GenerateFirstNameFromGender(ProceduralTextMetadata);
        var words = ProceduralTextMetadata;
        var relationship = words.ListPlotNpcRelationship.Sample();
        var goal = words.ListPlotNpcGoals.Sample();
        var nemesisGoal = words.ListPlotNemesisGoals.Sample();
        var place = words.ListPlotPlaces.Sample();
        var period = words.ListPlotTimePeriods.Sample();
        var transition = words.ListPlotGoalTransitions.Sample();
        // The order matters: "FNEMESIS" and "NEMESIS_REL" both contain "NEMESIS", so replacing the
        // short one first would leave "F" before the last name or "_REL" after it. A character
        // without a first name is called by npcName in both places.
        var text = $"{period}, {goal} {transition} {nemesisGoal}"
            .Replace("FNEMESIS", nemesis.FirstName, StringComparison.Ordinal)
            .Replace("NEMESIS_REL", relationship, StringComparison.Ordinal)
            .Replace("NEMESIS", nemesis.Name, StringComparison.Ordinal)
            .Replace("PLACE", place, StringComparison.Ordinal)
            .Replace(FIRST_NAME_TOKEN, string.IsNullOrEmpty(npcFirstName) ? npcName : npcFirstName, StringComparison.Ordinal)
            .Replace(NAME_TOKEN, npcName, StringComparison.Ordinal);
        // The pieces may hold tokens and markers of their own, with "|" between alternatives.
        return ReplaceAllProceduralText(text, '|');
    }

    /// <summary>
    /// Goes by the first letter in either case: "abbey" gets "an " and "mill" gets "a ", as does an
    /// empty or null word. The space is included, so callers just append the word.
    /// </summary>
    public string GetArticleForEpithet(string epithet) =>
        !string.IsNullOrEmpty(epithet) && "AEIOU".Contains(char.ToUpperInvariant(epithet[0])) ? "an " : "a ";

    /// <summary>Draws one value and puts it wherever the token stands; nothing is drawn for a text without it.</summary>
    private static string Replace(string text, string token, Func<string> value) =>
        text.Contains(token, StringComparison.Ordinal) ? text.Replace(token, value(), StringComparison.Ordinal) : text;

    private static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);
}
