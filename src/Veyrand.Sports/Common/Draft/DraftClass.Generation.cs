using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Football;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Common;

/// <summary>How a year's class comes to be: its universities, nicknames and titles.</summary>
public abstract partial class DraftClass
{
    private const int MaxImportedProspects = 75;
    private const int FriendshipToRevealTheBest = 3;
    private const int FriendshipToRevealAll = 5;

    public static async Task<T> GenerateDraftClass<T>(Season season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, bool isWomenLeague)
        where T : DraftClass, new()
    {
        var draftClass = new T();
        var prospects = draftClass.GeneratePlayers();
        var byUniversity = new Dictionary<int, List<SportsPlayer>>();
        foreach (var prospect in prospects)
        {
            BeAStudent(prospect);
            Enroll(prospect, byUniversity, personaEngine);
            prospect.Gender = Season.GetPlayersGender(isWomenLeague);
        }

        await OnDraftClassGenerated(season, postmanEngine, draftClass, byUniversity, prospects);
        return draftClass;
    }

    /// <summary>A class of imported prospects, topped up with generated ones.</summary>
    public static async Task<T> GenerateDraftClassFromList<T>(
        Season season, IEnumerable<SportsPlayer> listImportedPlayers, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, bool isWomenLeague)
        where T : DraftClass, new()
    {
        var draftClass = new T();
        var prospects = listImportedPlayers.Take(MaxImportedProspects).ToList();
        var generated = draftClass.GeneratePlayers();
        prospects.AddRange(generated.Take(draftClass.GetPlayersCount() - prospects.Count));
        if (draftClass is BasketballDraftClass basketballClass)
        {
            basketballClass.ListPlayers = [.. prospects.Cast<BasketballPlayer>()];
        }

        var byUniversity = new Dictionary<int, List<SportsPlayer>>();
        foreach (var prospect in prospects)
        {
            prospect.playerLevel = SportsPlayer.PLAYER_LEVEL_ROOKIE;
            Enroll(prospect, byUniversity, personaEngine);
            prospect.Gender = Season.GetPlayersGender(isWomenLeague);
        }

        await OnDraftClassGenerated(season, postmanEngine, draftClass, byUniversity, prospects);
        return draftClass;
    }

    public static Task OnDraftClassGenerated(
        Season season, IPostmanEngine postmanEngine, DraftClass draftClass, Dictionary<int, List<SportsPlayer>> byUniversity, List<SportsPlayer> prospects)
    {
        draftClass.AwardUniversityTitles(byUniversity, prospects);
        draftClass.AwardLeagueTitles(prospects);
        foreach (var titled in prospects.Where(draftClass.HasTitle))
        {
            UniversityEngine.GetInstance().GetUniversityById(titled.universityId)?.OnPlayerAwarded();
        }

        SendUniversityReportFromDraftClass(postmanEngine, byUniversity, draftClass);
        if (season.GetSeasonConfig().IsOwnerEngineEnabled)
        {
            OwnerEngine.GetInstance().OnDraftClassGenerated(prospects, postmanEngine);
        }

        return DataContainer.Instance.SaveDraftClassAsync(draftClass);
    }

    /// <summary>A befriended university shows its best prospect, a close one all of them.</summary>
    public static void SendUniversityReportFromDraftClass(IPostmanEngine postmanEngine, Dictionary<int, List<SportsPlayer>> byUniversity, DraftClass draftClass)
    {
        foreach (var (university, metadata, students, best) in GetIntakes(byUniversity).Where(
            intake => intake.University.friendship >= FriendshipToRevealTheBest))
        {
            draftClass.ForceRevealPlayer(null, best, postmanEngine);
            if (university.friendship >= FriendshipToRevealAll)
            {
                students.ForEach(student => draftClass.ForceRevealPlayer(null, student, postmanEngine));
                postmanEngine.SendUniversityBestPlayerMessage(university, metadata, best);
            }
        }
    }

    public static void addPlayerNickname(IPersonaEngine personaEngine, SportsPlayer player)
    {
        if (SportsDice.RollsAtMost(5))
        {
            player.nickname = personaEngine.getNicknameForPlayer(player)?.Item1?.name ?? player.nickname;
        }
    }

    /// <summary>Players are generated at any age; those who are drafted come from the universities.</summary>
    protected static void BeAStudent(SportsPlayer prospect)
    {
        if (prospect.age >= 23)
        {
            prospect.age = RandomExtension.NextInt(17, 21);
        }
    }

    private static void Enroll(SportsPlayer prospect, Dictionary<int, List<SportsPlayer>> byUniversity, IPersonaEngine personaEngine)
    {
        var university = UniversityEngine.GetInstance().GetListUniversities().Sample();
        prospect.universityId = university.Id;
        addPlayerNickname(personaEngine, prospect);
        switch (prospect)
        {
            case BaseballPlayer player:
                university.ApplySpecialtiesOnPlayer(player);
                break;
            case BasketballPlayer player:
                university.ApplySpecialtiesOnPlayer(player);
                break;
            case FootballPlayer player:
                university.ApplySpecialtiesOnPlayer(player);
                break;
        }

        byUniversity.TryAdd(university.Id, []);
        byUniversity[university.Id].Add(prospect);
    }

    private static IEnumerable<(UniversityData University, UniversityMetadata Metadata, List<SportsPlayer> Students, SportsPlayer Best)> GetIntakes(
        Dictionary<int, List<SportsPlayer>> byUniversity) =>
        from university in UniversityEngine.GetInstance().GetListUniversities()
        let students = byUniversity.GetValueOrDefault(university.Id)
        where students is { Count: > 0 }
        select (university, UniversityEngine.GetInstance().UniversityMetadatas.GetMetadataById(university.Id), students, students.MaxBy(
            student => student.GetPlayerRating()));

    private bool HasTitle(SportsPlayer prospect) => MapPlayerIdAndTitles.ContainsKey(prospect.id);

    private void AwardUniversityTitles(Dictionary<int, List<SportsPlayer>> byUniversity, List<SportsPlayer> prospects)
    {
        foreach (var (university, metadata, _, best) in GetIntakes(byUniversity))
        {
            university.OnListPlayersGenerated(prospects);
            if (metadata?.PlayerTitleId >= 0 && SportsDice.RollsAtMost(9))
            {
                MapPlayerIdAndTitles[best.id] = metadata.PlayerTitleId;
            }
        }
    }

    private void AwardLeagueTitles(List<SportsPlayer> prospects)
    {
        var bestFive = prospects.Where(prospect => !HasTitle(prospect)).OrderByDescending(prospect => prospect.GetPlayerRating()).Take(5).ToList();
        for (var draw = 0; draw < 3 && bestFive.Count > 0; draw++)
        {
            MapPlayerIdAndTitles.TryAdd(bestFive.Sample().id, TITLE_ALL_STAR);
        }

        if (bestFive.FindAll(prospect => !HasTitle(prospect)).Sample() is { } coverStar)
        {
            MapPlayerIdAndTitles[coverStar.id] = TITLE_MAGAZINE_PLAYER;
        }
    }
}
