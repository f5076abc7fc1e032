using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Basketball;

/// <summary>A way to attack or defend, with its bonus as a team's main or secondary strategy.</summary>
public class BasketballGameStrategy
{
    public int Id;
    public string Name;
    public string Description;
    public bool IsOffense = true;
    public double MainBonus;
    public double SecondaryBonus;
    public int Position;
    public StrategyType Type;
    public DifficultyLevel Difficulty = DifficultyLevel.MEDIUM;
    public List<Translation> ListNameTranslations = [];
    public List<Translation> ListDescriptionTranslations = [];

    public enum StrategyType
    {
        BALANCED,
        THREE,
        PAINT,
        ASSISTS,
        BIG_MEN,
        REBOUNDS,
        GUARDS,
        SF,
        FORWARDS,
        SG_SF,
        STAR,
        CENTER,
        ENERGY_FG,
        PG,
        SG,
        PF,
        DUO_GUARDS,
        ALLEY_HOOP,
        STEAL_MORE,
        PG_C,
    }

    public enum DifficultyLevel
    {
        EASY,
        MEDIUM,
        HARD,
    }

    public string GetName() => InFrench(ListNameTranslations) ?? Name;

    public string GetDescription() => InFrench(ListDescriptionTranslations) ?? Description;

    private static string InFrench(List<Translation> translations) =>
        Translation.FilterListForLanguage(translations ?? [], forceTranslation: false)
            ?.Find(translation => translation.Language == Translation.AvailableLanguage.French)?.Text;
}
