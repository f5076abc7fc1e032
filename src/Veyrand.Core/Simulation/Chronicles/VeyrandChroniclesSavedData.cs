using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The player's last notable deeds, quoted by the texts of events.</summary>
[Stored]
public class VeyrandChroniclesSavedData
{
    public const int MAX_SOUVENIRS_COUNT = 5;
    public const int SOUVENIR_VALID_DAYS = 60;

    public List<VeyrandSouvenir> listRecentSouvenirs;

    public VeyrandChroniclesSavedData()
    {
        listRecentSouvenirs = [];
    }

    public void AddNewSouvenir(VeyrandSouvenir souvenir)
    {
        listRecentSouvenirs ??= [];
        listRecentSouvenirs.Add(souvenir);
        if (listRecentSouvenirs.Count >= MAX_SOUVENIRS_COUNT)
        {
            listRecentSouvenirs.RemoveAt(0);
        }
    }

    /// <summary>People remember one deed at a time: null when the one that comes to mind is old or somebody else's.</summary>
    public VeyrandSouvenir GetRecentSouvenir(VeyrandNpc playerNpc, int currentDayIndex)
    {
        var souvenir = listRecentSouvenirs?.Sample();
        return souvenir != null && souvenir.PlayerNpcId == playerNpc.Id && currentDayIndex - souvenir.SouvenirDay < SOUVENIR_VALID_DAYS ? souvenir : null;
    }
}
