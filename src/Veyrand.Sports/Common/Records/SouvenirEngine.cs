using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>Keeps the coach's newest souvenirs.</summary>
public class SouvenirEngine : SportsEngine<SouvenirEngine>
{
    private const string PREFS_SOUVENIRS = "PREFS_SOUVENIRS";
    private const int MaxSouvenirs = 200;

    private List<Souvenir> listSouvenirs;

    public override void RestartGame() => listSouvenirs = null;

    public List<Souvenir> GetListSouvenirs() => listSouvenirs ??= DataContainer.Instance.DataSaver.Load<List<Souvenir>>(PREFS_SOUVENIRS, useGameId: true) ?? [];

    public void SaveSouvenirs() => DataContainer.Instance.DataSaver.Save(PREFS_SOUVENIRS, GetListSouvenirs(), useGameId: true);

    public void AddSouvenir(Souvenir.SouvenirType type, string labelOrPlayerId, string playerName = null) =>
        AddSouvenir(DataContainer.Instance.GetPlayer(), type, labelOrPlayerId, playerName);

    public void AddSouvenir(PlayerProfile playerProfile, Souvenir.SouvenirType type, string labelOrPlayerId, string playerName = null) =>
        AddSouvenir(new Souvenir(type, labelOrPlayerId, playerProfile.SeasonsCount) { PlayerName = playerName });

    public void AddSouvenir(Souvenir souvenir)
    {
        GetListSouvenirs().Add(souvenir);
        if (listSouvenirs.Count > MaxSouvenirs)
        {
            listSouvenirs.RemoveAt(0);
        }

        SaveSouvenirs();
    }

    public void ImportGameSave(List<Souvenir> listSouvenirs)
    {
        if (listSouvenirs != null)
        {
            this.listSouvenirs = listSouvenirs;
            SaveSouvenirs();
        }
    }
}
