/*
 * Holds an episode of a journey: its text, the choices it offers and the type and theme that
 * decide where it may occur. Expedition draws stories by these two values and remembers them by
 * Id, so the Id must stay the same while journeys refer to it.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>Something that happens on a journey, with the choices it leaves to the captain.</summary>
public class ExpeditionStory : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    [MustBeSet]
    public string Title;
    public List<Translation> ListTranslationsTitle = [];
    public StoryType Type;
    public Expedition.ExpeditionTheme Theme;
    [MustBeSet]
    public string Text;
    public List<Translation> ListTranslationsText = [];
    [MustBeSet]
    public List<ExpeditionChoice> ListChoices = [];
    public bool IsQte;
    [MustBeSet]
    public int QtesCount = 1;
    public List<string> ListPersonaMessages = [];

    public enum StoryType
    {
        /// <summary>
        /// The default type, which Expedition accepts on journeys of every type.
        /// </summary>
        Generic = 0,
        Artifact = 1,
        CharacterStory = 2,
        GameStory = 3,
    }

    public string GetTitle() => Translation.GetTranslationFromListOrDefault(Title, ListTranslationsTitle);

    public string GetText() => Translation.GetTranslationFromListOrDefault(Text, ListTranslationsText);

    public string GetTranslatableKey() => Id;

    /// <summary>
    /// Covers the story's own texts only; each ExpeditionChoice gives its own.
    /// </summary>
    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [new("Title", Title, ListTranslationsTitle), new("Text", Text, ListTranslationsText)];
}
