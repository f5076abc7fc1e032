using Veyrand.Core.Foundation;

namespace Veyrand.Core.Intrigue;

/// <summary>The catalogue of intrigue: the size, prices and nicknames of the assassins' guild.</summary>
[Catalogue("plots")]
public class VeyrandPlotMetadatas : IVeyrandTranslatable, IVeyrandTranslatableContainer
{
    [MustBeSet]
    public int AssassinsPoolSize;
    public int AssassinBasePrice = 80;
    public float AssassinPriceFactor = 1.02f;
    public int AssassinBonusPerIntriguePoint = 3;
    [MustBeSet, Percent]
    public int AssassinsAiProbabilityToHire;
    [MustBeSet]
    public int AssassinsMaxPowerBonus;
    [MustBeSet]
    public int AssassinsMinGoldFactor = 5;
    public float AssassinsTaxRate = 0.3f;

    /// <summary>Years from the start of a game in which no lord rises against a player who is king, by difficulty.</summary>
    [OneForEach(typeof(SaveSettings.SaveDifficulty))]
    public int[] QuietYearsOfPlayerKing = [];

    /// <summary>The same for the scenario that teaches the game.</summary>
    public int QuietYearsOfPupilKing;

    /// <summary>How many in a hundred of the plots that lords think of against a player king they dare to begin, by difficulty.</summary>
    [OneForEach(typeof(SaveSettings.SaveDifficulty))]
    public int[] PercentOfPlotsAgainstPlayerKing = [];

    /// <summary>The dukes' average opinion below which their gathering may end in a revolt against a player king, by difficulty.</summary>
    [OneForEach(typeof(SaveSettings.SaveDifficulty))]
    public int[] MoodForRevoltAgainstPlayerKing = [];

    /// <summary>How much gold the dukes let a player king keep, in percent of what they grudge any other, by difficulty.</summary>
    [OneForEach(typeof(SaveSettings.SaveDifficulty))]
    public int[] PercentOfGoldGrantedToPlayerKing = [];

    /// <summary>A lord who did not dare thinks of something else for so long.</summary>
    public int WeeksUntilNextTemptation;

    [MustBeSet]
    public List<TextAndTranslation> ListAssassinNicknamesAndTranslations = [];

    public string GetTranslatableKey() => "VeyrandPlotMetadatas";

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => ListAssassinNicknamesAndTranslations
        .ConvertAll(nickname => new VeyrandTranslationEntityList(nickname.Text, nickname.Text, nickname.ListTranslations));

    public string GetTranslatableContainerKey() => "VeyrandPlotMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() => [];
}
