/*
 * Runs the draft staff from hiring to judgement. The staff is loaded on first use, and its pool of
 * hireable scouts is filled with generated newcomers and retired players. Each scouted prospect
 * gets a rating multiplied by a random factor, which strays less from 1 the more skilled the scout
 * and his leader are. At the season's end the staff ages before the pool is topped up, and after
 * the draft the reported ratings are compared with the true ones.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using Veyrand.Sports.Press;
using Accuracy = Veyrand.Sports.Club.ScoutingReport.ScoutingReportAccuracy;

namespace Veyrand.Sports.Club;

/// <summary>The draft staff: who can be hired, what they report, and how they are judged.</summary>
public partial class ScoutingEngine
{
    private const string PREFS_SCOUTING_DRAFT = "PREFS_SCOUTING_DRAFT";
    private const int MostAvailableScouts = 8;

    private DraftScouts draftScouts;

    /// <summary>
    /// Keeps the first result in draftScouts, which is null until then. With nothing stored, the
    /// game starts with empty posts and an empty pool.
    /// </summary>
    public DraftScouts GetDraftScouts() => draftScouts ??= DataContainer.Instance.LoadFromSlot<DraftScouts>(PREFS_SCOUTING_DRAFT) ?? new DraftScouts();

    public void SaveDraftScouts() => DataContainer.Instance.SaveToSlot(PREFS_SCOUTING_DRAFT, GetDraftScouts());

    /// <summary>
    /// A save without draft staff leaves the present staff in place.
    /// </summary>
    public void ImportDraftGameSave(DraftScouts staff)
    {
        if (staff != null)
        {
            draftScouts = staff;
            SaveDraftScouts();
        }
    }

    public DraftScout GenerateDraftScout(string name, int universityId, int age, string originCity) =>
        GenerateGenericScout(new DraftScout(name, universityId, age, originCity));

    public List<DraftScout> GenerateListDraftScouts(List<string> listNames, List<string> listCities, int maxUniversityId)
    {
        var pool = new List<DraftScout>();
        // Seven ordinary scouts leave the eighth place for a legend. He has to be added last,
        // because OnSeasonEnds takes newcomers from the end of the list.
        FillPool(pool, 7, listNames, listCities, maxUniversityId);
        if (SportsDice.RollsAtMost(4))
        {
            pool.Add(GenerateLegendaryScout(maxUniversityId));
        }

        return pool;
    }

    /// <summary>A new league's scouts, so that the coach can hire in its first year.</summary>
    public void FoundDraftScouts()
    {
        var data = DataContainer.Instance;
        // Replaces the whole pool but leaves the three posts as they are.
        GetDraftScouts().ListAvailableScouts = GenerateListDraftScouts(data.GetListLastNames(), GetHomeCities(), GetLastUniversityId());
        SaveDraftScouts();
    }

    public DraftScout GenerateLegendaryScout(int maxUniversityId)
    {
        var city = DataContainer.Instance.GetTeamData().listCities.Sample().name;
        var scout = GenerateDraftScout("Rozuv", RandomExtension.NextInt(0, maxUniversityId), 24, city);
        // These values must be set after the scout is generated, so that they replace what was
        // drawn for him. IsLegendary also fixes his recruiting price at 2500.
        scout.FirstName = "Legendary";
        scout.LeaderSkill = scout.PitchingSkill = scout.BattingSkill = 99;
        scout.IsLegendary = true;
        scout.Bio = ScoutingMetadata.ThirdSpecialScoutBio;
        scout.Avatar = "npc_portrait_legendary_scout";
        scout.Gender = Scout.GENDER_MALE;
        return scout;
    }

    /// <summary>A retiring player may join the scouts for hire; true when he did.</summary>
    public bool OnPlayerRetires(SportsPlayer player, List<string> listCities)
    {
        if (SportsDice.RollsAbove(ScoutingMetadata.ProbabilityForRetiredToScout))
        {
            return false;
        }

        var scout = GenerateDraftScout(player.name, player.universityId, player.age, player.OriginCity.isNotEmpty() ? player.OriginCity : listCities.Sample());
        scout.TakeAfter(player, proceduralTextEngine.ProceduralTextMetadata);
        scout.IsFormerPlayer = true;
        // A player without a nickname leaves the scout's own in place. This comes before the bio,
        // which is given the nickname.
        scout.Nickname = player.nickname.isNotEmpty() ? player.nickname : scout.Nickname;
        scout.Bio = GenerateScoutBio(scout, ScoutingMetadata.ListRetiredPlayerScoutBios.Sample(), scout.Nickname);
        scout.ImproveLeadership(5 * player.playerLevel);
        // Pitchers and basketball guards improve the pitching skill, others the batting skill. A
        // player of level 3 brings 15 to leadership and 21 to his own trade, each held at 100 by
        // the Improve methods.
        Action<int> improveOwnTrade = IsForPitchingScout(player) ? scout.ImprovePitching : scout.ImproveBatting;
        improveOwnTrade(7 * player.playerLevel);
        if (player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR)
        {
            scout.AddTitle(DraftScout.TITLE_ALL_STAR);
        }

        // Checked apart from the all-star level, so a player can bring both titles and both sets
        // of bonuses.
        if (player.IsMvp())
        {
            scout.ImproveLeadership(10);
            scout.ImprovePitching(16);
            scout.ImproveBatting(16);
            scout.AddTitle(DraftScout.TITLE_MVP);
        }

        GetDraftScouts().ListAvailableScouts.Add(scout);
        return true;
    }

    public ScoutingReport OnDraftProspectScouted(SportsPlayer player, SportsTeam playerTeam, IPostmanEngine postmanEngine)
    {
        var staff = GetDraftScouts();
        // No post covers football players, so the scout is null and the report is made without
        // one. The leader is credited with the prospect in each sport.
        var scout = player is FootballPlayer ? null : IsForPitchingScout(player) ? staff.PitchingScout : staff.BattingScout;
        staff.LeaderScout?.OnProspectScouted(ScoutingMetadata, postmanEngine);
        scout?.OnProspectScouted(ScoutingMetadata, postmanEngine);
        SaveDraftScouts();
        if (SportsDice.RollsBelow(ScoutingMetadata.ProbabilityToSendRumorMessage) && playerTeam != null && staff.LeaderScout != null)
        {
            DataContainer.Instance.GetPersonaEngine().AddScoutingRumorMessage(player, playerTeam, staff.LeaderScout);
        }

        return GenerateDraftScoutingReport(player, staff, scout);
    }

    public void OnSeasonEnds(List<string> listNames, List<string> listCities, int maxUniversityId, IPostmanEngine postmanEngine)
    {
        // Also makes sure that draftScouts is loaded, as the next line reads the field directly.
        // Scouts who retire here leave their posts without joining the pool.
        GetDraftScouts().OnSeasonEnds(postmanEngine);
        var pool = draftScouts.ListAvailableScouts;
        // With 6 scouts left, the last 2 newcomers join, so a legend among them is kept.
        if (pool.Count < MostAvailableScouts)
        {
            // A legend is the last of the newcomers.
            pool.AddRange(GenerateListDraftScouts(listNames, listCities, maxUniversityId).TakeLast(MostAvailableScouts - pool.Count));
            // Needed when the pool was empty: 8 are wanted, but without a legend only 7 newcomers
            // were generated.
            FillPool(pool, MostAvailableScouts, listNames, listCities, maxUniversityId);
        }

        SaveDraftScouts();
    }

    public void RetireDraftScout(DraftScout scout)
    {
        GetDraftScouts().RetireDraftScout(scout);
        SaveDraftScouts();
    }

    public void AddScoutOfYearTitle(SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        // An empty post may be drawn for the title; then there is nothing to save or announce.
        if (GetDraftScouts().AddScoutOfYearTitle() is { } scout)
        {
            SaveDraftScouts();
            postmanEngine.SendScoutOfYearMessage(coachTeam, scout);
        }
    }

    /// <summary>Tells the coach how close the reports on his picks came to the truth.</summary>
    public void GeneratePostDraftScoutingReport<T>(SportsTeam coachTeam, DraftClass draftClass, List<T> listDraftedPlayers, IPostmanEngine postmanEngine)
        where T : SportsPlayer
    {
        // A pick without a report counts as 0 and is filtered out, so both averages cover the same
        // players.
        var picks = listDraftedPlayers
            .Select(player => (Reported: draftClass.GetProspectScoutingReport(player)?.Rating ?? 0, True: (int)GetDraftRating(player)))
            .Where(pick => pick.Reported >= 1)
            .ToList();
        var trueTotal = picks.Sum(pick => pick.True);
        // A total below 1 also covers an empty list of picks, which keeps the divisions below from
        // dividing by zero.
        if (GetDraftScouts().LeaderScout is not { } leader || trueTotal < 1)
        {
            return;
        }

        var average = trueTotal / picks.Count;
        var reported = picks.Sum(pick => pick.Reported) / picks.Count;
        // Reported and true averages are never shown as equal: 70 against 70 becomes 69. Such a
        // gap of 1 still counts as positive, whereas a gap of 8 does not.
        reported -= reported == average ? 1 : 0;
        postmanEngine.SendPostDraftScoutingReport(coachTeam, leader.GetCompleteName(), isPositive: Math.Abs(average - reported) < 8, average, reported);
    }

    internal static List<string> GetHomeCities() => DataContainer.Instance.GetTeamData().listCities.ConvertAll(city => city.name);

    /// <summary>
    /// Takes the last entry's id as the upper bound, which is right only while the list runs in
    /// ascending order of id. An empty list gives 0.
    /// </summary>
    internal static int GetLastUniversityId() => UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas.LastOrDefault()?.Id ?? 0;

    private static bool IsForPitchingScout(SportsPlayer player) => player is BaseballPitcher or BasketballPlayer { Position: 0 or 1 };

    private static double DrawBias(DraftScout scout, int totalSkill)
    {
        // From 99 upwards the scout's rating is passed on without distortion.
        if (totalSkill > 98)
        {
            return 1;
        }

        // A total skill of 50 gives an error of 0.1, so an optimist's factor lies around 1.1 and a
        // pessimist's around 0.9, each varied by up to 5 percent.
        var error = (100 - totalSkill) / 100.0 / 5;
        var isOptimistic = scout.HasPositiveAttitude() && SportsDice.RollsAtMost(95);
        var factor = RandomExtension.NextDouble(0.95, 1.05) * (1 + (isOptimistic ? error : -error));
        // High accuracy shifts the factor by 0.05 against its error, for example from 1.12 to
        // 1.07.
        return scout.ScoutingAccuracy == Accuracy.HIGH ? factor - 0.05 * Math.Sign(factor - 1) : factor;
    }

    private ScoutingReport GenerateDraftScoutingReport(SportsPlayer player, DraftScouts staff, DraftScout scout)
    {
        // Hockey has no draft report, so callers must expect null.
        if (DataContainer.Instance.Type == DataContainer.GameType.Hockey)
        {
            return null;
        }

        // Without a scout the true rating is scaled by anything from half to one and a half. With
        // one, his own estimate is scaled by his bias: 80 at 1.1 is reported as 88.
        var factor = scout == null
            ? RandomExtension.NextDouble(0.5, 1.5)
            : DrawBias(scout, staff.GetScoutTotalSkill(IsForPitchingScout(player) ? scout.PitchingSkill : scout.BattingSkill));
        var rating = scout == null ? GetDraftRating(player) : GetProspectRating(scout, player, scout.ScoutingAccuracy).Item1;
        return new ScoutingReport(scout?.Id, player.id)
        {
            AccuracyLevel = scout?.ScoutingAccuracy ?? Accuracy.LOW,
            Rating = Math.Min(MAX_REPORTED_RATING, (int)(factor * rating)),
            VariationFactor = (float)factor,
        };
    }

    private void FillPool(List<DraftScout> pool, int size, List<string> listNames, List<string> listCities, int maxUniversityId)
    {
        // A pool that already has the wanted size is left unchanged.
        while (pool.Count < size)
        {
            pool.Add(GenerateDraftScout(listNames.Sample(), RandomExtension.NextInt(0, maxUniversityId), RandomExtension.NextInt(32, 64), listCities.Sample()));
        }
    }
}
