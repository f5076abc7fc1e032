/*
 * Keeps the stadiums, souvenirs and chef challenge in fields, each loaded from its slot while the
 * field is null. Changes made to these objects stay in memory until a Save method writes them. A
 * Save given null writes what is held, loading it first if need be; given a value, it makes that
 * the held one as well. RestartGame forgets the held copies without touching the store.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>The stadiums, souvenirs and cooking show of the current league, each read from the store when first asked for.</summary>
public class StadiumContainer : IStadiumContainer
{
    public const string PREFS_STADIUMS = "PREFS_STADIUMS";
    public const string PREFS_STADIUM_SOUVENIRS = "PREFS_STADIUM_SOUVENIRS";
    public const string PREFS_STADIUM_CHEF_CHALLENGE = "PREFS_STADIUM_CHEF_CHALLENGE";

    private List<Stadium> listStadiums;
    private List<StadiumSouvenir> listSouvenirs;
    private StadiumChefChallenge chefChallenge;

    /// <summary>
    /// Null when nothing is stored, and the store is then asked again at the next call.
    /// </summary>
    public List<Stadium> GetListStadiums() => listStadiums ??= DataContainer.Instance.LoadFromSlot<List<Stadium>>(PREFS_STADIUMS);

    public Task SaveListStadiumsAsync() => SaveListStadiumsAsync(null);

    public Task SaveListStadiumsAsync(List<Stadium> listStadiums) =>
        DataContainer.Instance.SaveToSlotAsync(PREFS_STADIUMS, this.listStadiums = listStadiums ?? GetListStadiums());

    public void SaveListStadiumsSync() => SaveListStadiumsSync(null);

    public void SaveListStadiumsSync(List<Stadium> listStadiums) =>
        DataContainer.Instance.SaveToSlot(PREFS_STADIUMS, this.listStadiums = listStadiums ?? GetListStadiums());

    public void DeleteStadiums() => DataContainer.Instance.DeleteFromSlot(PREFS_STADIUMS);

    public Stadium GetStadiumByTeamId(string teamId)
    {
        if (GetNullableStadiumByTeamId(teamId) is { } cached)
        {
            return cached;
        }

        // A miss drops the held list and reads the store once more, so stadium changes that
        // weren't saved are lost here.
        listStadiums = null;
        var stadium = GetNullableStadiumByTeamId(teamId);
        if (stadium == null && listStadiums is { Count: 30 })
        {
            // With exactly 30 stadiums and none for this team, the first is handed over to it.
            // Only the held list changes, so a save must follow to keep it.
            stadium = listStadiums[0];
            stadium.ResetTeamId(teamId);
        }

        return stadium;
    }

    /// <summary>
    /// Unlike GetStadiumByTeamId, this neither reloads a held list nor reassigns a stadium; it just
    /// gives null on a miss.
    /// </summary>
    public Stadium GetNullableStadiumByTeamId(string teamId) => GetListStadiums()?.Find(stadium => stadium.TeamId == teamId);

    public void RestartGame()
    {
        listStadiums = null;
        listSouvenirs = null;
        chefChallenge = null;
    }

    /// <summary>
    /// Falls back to an empty list, so callers needn't test for null.
    /// </summary>
    public List<StadiumSouvenir> GetListSouvenirs() =>
        listSouvenirs ??= DataContainer.Instance.LoadFromSlot<List<StadiumSouvenir>>(PREFS_STADIUM_SOUVENIRS) ?? [];

    public void SaveListSouvenirs() => ImportListSouvenirs(null);

    public StadiumChefChallenge GetChefChallenge() => chefChallenge ??= DataContainer.Instance.LoadFromSlot<StadiumChefChallenge>(PREFS_STADIUM_CHEF_CHALLENGE);

    public void SaveChefChallenge(StadiumChefChallenge challengeToSet) =>
        DataContainer.Instance.SaveToSlot(PREFS_STADIUM_CHEF_CHALLENGE, chefChallenge = challengeToSet ?? GetChefChallenge());

    public void SaveChefChallenge() => SaveChefChallenge(null);

    public void ResetChefChallenge()
    {
        // The slot and the field go together: with either one left, GetChefChallenge would still
        // return the old challenge.
        DataContainer.Instance.DeleteFromSlot(PREFS_STADIUM_CHEF_CHALLENGE);
        chefChallenge = null;
    }

    public void ImportListSouvenirs(List<StadiumSouvenir> listSouvenirs) =>
        DataContainer.Instance.SaveToSlot(PREFS_STADIUM_SOUVENIRS, this.listSouvenirs = listSouvenirs ?? GetListSouvenirs());
}
