/*
 * Writes the inscription of a monument from a random template. GenerateDescription fills in the
 * name and section, adjusts the text to the type of souvenir, adds the career of a basketball
 * player through AddCareer, and finally removes the markers that nothing has filled. EndBefore
 * does the cutting, and the shared text engine resolves gendered and alternative wordings.
 */
using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Club;

/// <summary>The inscriptions for one form of monument.</summary>
public class SouvenirTextMetadata
{
    private const string PARAGRAPH = "<p>";
    private const string POSITION = "POSITION";

    public StadiumSouvenir.SouvenirMonumentType Type;
    [MustBeSet]
    public List<string> Descriptions = [];
    [MustBeSet]
    public List<string> ListAllStarSections = [];
    [MustBeSet]
    public List<string> ListMvpSections = [];
    [MustBeSet]
    public List<string> ListPlayerYearSections = [];
    [MustBeSet]
    public List<string> ListDefenderYearSections = [];
    [MustBeSet]
    public List<string> ListPlayerAndDefenderYearSections = [];

    private static BaseProceduralTextEngine Words => DataContainer.Instance.ProceduralTextEngine;

    public string GenerateDescription(
        IStringProvider stringProvider, Souvenir souvenir, string entityName, StadiumSouvenir.SouvenirSection section, object entity)
    {
        var text = (Descriptions.Sample() ?? "").Replace("NAME", entityName).Replace("SECTION", section.ToString());
        if (souvenir.Type is Souvenir.SouvenirType.ROY or Souvenir.SouvenirType.CUP)
        {
            // These two types keep only the first paragraph: "Built for Ann, <p>More" becomes
            // "Built for Ann."; other types keep the rest and lose just the marker.
            text = EndBefore(text, PARAGRAPH);
        }
        else if (souvenir.Type == Souvenir.SouvenirType.CHEF_CONTEST)
        {
            text = text.Replace(POSITION, "Chef").Replace("OWN", "their");
        }

        if (entity is SportsPlayer player)
        {
            // Done before the career is added, so the nickname follows the name in the template
            // but not in the career sentences, whose NAME is filled in two lines below. The entity
            // name must not be empty here, since Replace rejects an empty search text.
            text = player.nickname.isNotEmpty() ? text.Replace(entityName, entityName + " aka " + player.nickname) : text;
            text = player is BasketballPlayer basketballPlayer ? AddCareer(stringProvider, text, basketballPlayer) : text;
            text = Words.ReplaceGenderTexts(text.Replace("NAME", entityName), player);
        }

        text = souvenir.Type == Souvenir.SouvenirType.COTY ? text.Replace(POSITION, "coach") : text;
        // A POSITION that is still there has no value for this entity, so the text is closed
        // before it.
        return Words.ReplaceAlternativeTexts(EndBefore(text.Replace(PARAGRAPH, "").Replace("ALL_STAR", ""), POSITION), '|');
    }

    /// <summary>Closes the sentence where the marker first stands, if it does.</summary>
    private static string EndBefore(string text, string marker) =>
        text.Contains(marker) ? text.Split(marker, StringSplitOptions.RemoveEmptyEntries).FirstOrDefault()?.TrimEnd(' ', ':', ',', '.') + "." : text;

    private string AddCareer(IStringProvider stringProvider, string text, BasketballPlayer player)
    {
        text = text.Replace(POSITION, PlayerUiHelper.GetPlayerPositionLabel(stringProvider, player));
        if (Times(BasketballPlayer.TITLE_ALL_STAR) is { } selections)
        {
            text += " " + ListAllStarSections.Sample()?.Replace("AS", selections);
        }

        if (player.IsMvp())
        {
            text += " " + ListMvpSections.Sample();
        }

        // This sentence needs at least one title of both kinds; a player with only one kind gets
        // none.
        if (Times(BasketballPlayer.TITLE_POSITION_YEAR) is { } atPosition && Times(BasketballPlayer.TITLE_DEFENDER_YEAR) is { } asDefender)
        {
            text += " " + ListPlayerAndDefenderYearSections.Sample()?.Replace("DEFENDER", asDefender).Replace("POSITIONYEAR", atPosition);
        }

        return text;

        // Gives null for zero titles, so that the "is { }" tests above also decide whether a
        // sentence is added.
        string Times(int title) => player.listTitles.Count(won => won == title) is > 0 and var count ? count.ToString(CultureInfo.InvariantCulture) : null;
    }
}
