using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>A tournament horse.</summary>
public class VeyrandHorse
{
    public int AGE_BEFORE_DECAY = 10;
    public string Id = RandomExtension.GenerateShortId();
    public string Name;
    public int Level = RandomExtension.NextInt(1, 5);
    public int AvatarIndex;
    public int YearsInService;

    public int GetPrice(VeyrandTournamentsMetadatas metadatas) => ((int)Math.Pow(3.2, Level) + 50) / 10 * 10;

    /// <summary>Adds a year of service; true when the horse dies of its age.</summary>
    public bool OnBirthday()
    {
        YearsInService++;
        return YearsInService >= AGE_BEFORE_DECAY && RandomExtension.RollD100() <= (YearsInService - AGE_BEFORE_DECAY) * 10;
    }
}
