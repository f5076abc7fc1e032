namespace Veyrand.Sports.Club;

/// <summary>Keeps the league's stadiums, the coach's stadium souvenirs and the cooking show in progress.</summary>
public interface IStadiumContainer
{
    List<Stadium> GetListStadiums();

    Task SaveListStadiumsAsync();

    Task SaveListStadiumsAsync(List<Stadium> listStadiums);

    void SaveListStadiumsSync();

    void SaveListStadiumsSync(List<Stadium> listStadiums);

    void DeleteStadiums();

    /// <summary>Beware: in a league of exactly thirty stadiums an unknown team takes over the first one.</summary>
    Stadium GetStadiumByTeamId(string teamId);

    Stadium GetNullableStadiumByTeamId(string teamId);

    void RestartGame();

    List<StadiumSouvenir> GetListSouvenirs();

    void SaveListSouvenirs();

    StadiumChefChallenge GetChefChallenge();

    void SaveChefChallenge(StadiumChefChallenge challengeToSet);

    void SaveChefChallenge();

    void ResetChefChallenge();

    void ImportListSouvenirs(List<StadiumSouvenir> listSouvenirs);
}
