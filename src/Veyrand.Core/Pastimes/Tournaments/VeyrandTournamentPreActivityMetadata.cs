using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Pastimes;

/// <summary>Something a knight can do on the eve of a tournament.</summary>
public class VeyrandTournamentPreActivityMetadata : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations;
    public TournamentActivityType Type;
    public int Price;
    public int Bonus = 1;
    public LongTextAndTranslation SuccessText;
    public Sprite LocalImage;
    public string RemoteImageUrl;
    public bool DoesRequireNpcPlayer;
    public LongTextAndTranslation FailureText;
    [Percent]
    public int ProbabilityNpcFlavorSuccess;
    public LongTextAndTranslation SuccessTextWithSpouse;

    public enum TournamentActivityType
    {
        None = 0,
        Attack = 1,
        Defense = 2,
        Weapon = 3,
        Health = 4,
        Sabotage = 5,
        Critical = 6,
        NpcFavor = 7,
        Bet = 8,
    }

    public string GetSuccessText() => FillBonus(SuccessText);

    public string GetSuccessTextWithSpouse() => FillBonus(SuccessTextWithSpouse);

    public string GetFailureText() => FillBonus(FailureText);

    public virtual string GetTranslatableKey() => Id;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new("NameAndTranslations", NameAndTranslations.Text, NameAndTranslations.ListTranslations),
        new("SuccessText", SuccessText.Text, SuccessText.ListTranslations),
    ];

    private string FillBonus(LongTextAndTranslation text) =>
        text.GetText().Replace("{BONUS}", Bonus.ToString(System.Globalization.CultureInfo.InvariantCulture), StringComparison.Ordinal);
}
