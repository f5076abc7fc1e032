namespace Veyrand.Sports.Basketball;

public partial class BasketballPlayer
{
    private const int MaxTrainingLevel = 5;

    /// <summary>The four training levels added up.</summary>
    public int TrainingLevelsSum => TrainingBonus + TrainingReboundsLevel + TrainingAssistsLevel + TrainingDefenseLevel;

    public int GetTrainingLevel(TrainingType type) => type switch
    {
        TrainingType.Defense => TrainingDefenseLevel,
        TrainingType.Assists => TrainingAssistsLevel,
        TrainingType.Rebounds => TrainingReboundsLevel,
        _ => TrainingBonus,
    };

    public bool CanTrain(TrainingType type) => GetTrainingLevel(type) < MaxTrainingLevel;

    public void TrainPlayer(TrainingType type)
    {
        var level = Math.Min(GetTrainingLevel(type) + 1, type == TrainingType.Shooting ? 10 : MaxTrainingLevel);
        switch (type)
        {
            case TrainingType.Defense:
                TrainingDefenseLevel = level;
                break;
            case TrainingType.Assists:
                TrainingAssistsLevel = level;
                break;
            case TrainingType.Rebounds:
                TrainingReboundsLevel = level;
                break;
            default:
                TrainingBonus = level;
                break;
        }

        if (double.IsNaN(Base3FieldGoalPercentage))
        {
            Base3FieldGoalPercentage = 0;
        }
    }

    public int GetGeneralTrainingLevel() => TrainingLevelsSum / 4;

    public override int GetNextTrainingLevelPrice()
    {
        var level = Math.Abs(TrainingBonus);
        var allStarSurcharge = playerLevel == PLAYER_LEVEL_ALL_STAR ? 1 + 150 * level : 0;
        var legendSurcharge = IsLegendary() ? 1 + 100 * level : 0;
        return 100 + 110 * playerLevel + 100 * level + allStarSurcharge + legendSurcharge;
    }

    public int GetNextTrainingLevelPrice(TrainingType type) => GetNextTrainingLevelPrice(GetTrainingLevel(type));

    public int GetNextTrainingLevelPrice(int currentLevel) => 75 * playerLevel + 50 * Math.Abs(currentLevel) + 50;

    public int GetDefenseTrainingPrice() =>
        Math.Clamp((int)Math.Pow(3, Math.Clamp(DefenseRating / 10, 0, 10)) + 100 + 100 * GetGeneralTrainingLevel(), 300, 7000);

    public int GetChangePositionPrice() => Math.Max(1024, GetDefenseTrainingPrice());

    public void ChangePosition(int newPositionIndex)
    {
        Position = newPositionIndex;
        DefenseRating = Math.Max(0, DefenseRating - 20);
        HasChangedPosition = true;
    }

    public void TrainDefense(bool force)
    {
        if (HasTrainedDefense && !force)
        {
            return;
        }

        HasTrainedDefense |= !force;
        DefenseRating += 10;
    }

    public bool CanReceiveSixthStarTraining() => TrainingLevelsSum is >= 20 and <= 23 && playerLevel == PLAYER_LEVEL_ALL_STAR;

    public bool HasReceivedSixthStarTraining() => TrainingLevelsSum > 23;

    public void UpgradeSixthStarTraining()
    {
        SetAllTrainingLevels(6);
        if (age <= 18 && potential <= 5)
        {
            potential++;
        }
    }

    public int GetSixthStarTrainingPrice() => 2600 - 20 * age;

    public override void UpgradeLegendaryTiers()
    {
        if (!CanUpgradeLegendaryTiers())
        {
            return;
        }

        base.UpgradeLegendaryTiers();
        SetAllTrainingLevels(0);
        BaseFieldGoalPercentage += 0.01f;
    }

    public void IncreaseFgForSuperstar() => BaseFieldGoalPercentage += BaseFieldGoalPercentage < 0.6 ? 0.01 : 0;

    public void IncreaseReboundsForSuperstar() => BaseDefenseReboundsPerGame += BaseDefenseReboundsPerGame < 18 ? 1 : 0;

    public void IncreaseAssistsForSuperstar() => BaseAssistsPerGame += BaseAssistsPerGame < 10 ? 1 : 0;

    public void IncreaseDefenseForSuperstar() => DefenseRating += DefenseRating <= 149 ? 10 : 0;

    private void SetAllTrainingLevels(int level) => TrainingBonus = TrainingReboundsLevel = TrainingAssistsLevel = TrainingDefenseLevel = level;
}
