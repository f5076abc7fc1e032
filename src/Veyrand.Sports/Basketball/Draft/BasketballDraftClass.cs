using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

/// <summary>The year's basketball prospects, and what the coach's scouts make of them.</summary>
[Stored]
public class BasketballDraftClass : DraftClass
{
    public List<BasketballPlayer> ListPlayers = [];

    public static int GetDraftRating(SportsPlayer player) => (int)BasketballRatingHelper.GetDraftRating((BasketballPlayer)player);

    public override int GetPlayersCount() => 75;

    public override T getPlayerById<T>(string id) => ListPlayers.Find(player => player.id == id) as T;

    public override int getDraftPickQuality(SportsPlayer player, int draftRound) => GetDraftRating(player) + 10 * draftRound;

    public override List<SportsPlayer> GeneratePlayers()
    {
        ListPlayers = BasketballGenerator.GenerateListPlayers(GetPlayersCount(), SportsPlayer.PLAYER_LEVEL_ROOKIE);
        try
        {
            ListPlayers.AddRange(AddPlayersFromHighSchool());
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }

        return [.. ListPlayers];
    }

    /// <summary>Takes two to four graduates off the high school's list, and answers them.</summary>
    public List<BasketballPlayer> AddPlayersFromHighSchool()
    {
        if (HighSchoolEngine.GetInstance().GetSeason()?.ListPlayersGoingToUniversity is not { Count: > 0 } students)
        {
            return [];
        }

        List<BasketballPlayer> graduates = [.. students];
        graduates.Shuffle();
        graduates = [.. graduates.Take(RandomExtension.NextInt(2, 4))];
        Logger.Log($"Added {graduates.Count} players from HS");
        students.RemoveAll(graduates.Contains);
        DataContainer.Instance.GetPostmanEngine().SendHighSchoolGraduatingMessage(graduates);
        return graduates;
    }

    /// <summary>May add the son of a hall-of-famer; answers whether it did.</summary>
    public bool AddProspectsFromHallOfFame(Season season, IPostmanEngine postmanEngine)
    {
        if (season.mapHallOfFame.Values.Sample()?.Sample() is not BasketballPlayer father || SportsDice.RollsAbove(19))
        {
            return false;
        }

        var son = BasketballPlayer.GeneratePlayer(father.name + " Jr", father.Position, SportsPlayer.PLAYER_LEVEL_ROOKIE, 0);
        son.potential = Math.Max(4, son.potential);
        son.Gender = season.PlayersGender;
        son.age = RandomExtension.NextInt(18, 20);
        if (!LoveRule.AllowsParent(father.age, son.age))
        {
            return false;
        }

        Logger.Log($"Adding HOF son {father.name}");
        ListPlayers.Add(son);
        postmanEngine.SendDraftHofChildMessage(father, son);
        return true;
    }

    public override int ChanceToRevealProspect()
    {
        var scouting = ScoutingEngine.GetInstance();
        var scouts = scouting.GetDraftScouts();
        var leadership = (scouts.LeaderScout?.LeaderSkill ?? 0) / 10;
        var looksAtGuards = SportsDice.RollsBelow(50);
        if ((looksAtGuards ? scouts.PitchingScout : scouts.BattingScout) is not { } scout)
        {
            return leadership + 40;
        }

        var skills = scouting.ScoutingMetadata.DraftScoutSkillMetadatas;
        var skill = looksAtGuards ? scout.GetGuardsSkillForDraft(skills) : scout.GetForwardsSkillForDraft(skills);
        return leadership + skill + scout.GetAccuracyMalusForScoutingProbability();
    }

    /// <summary>The prospects as the scouts rank them: the better the scouts, the nearer to the truth.</summary>
    public List<BasketballPlayer> GetListInterestingProspectsWithVariance(DraftScouts scouts)
    {
        double Estimate(BasketballPlayer prospect)
        {
            double skill = prospect.IsGuard() ? scouts.PitchingScout.GetTotalGuardsSkills() : scouts.BattingScout.GetTotalForwardSkills();
            var blur = Math.Max(0, 0.25 - skill / 500 - scouts.LeaderScout.LeaderSkill / 2000.0);
            return RandomExtension.NextDouble(1 - blur, 1 + blur) * GetDraftRating(prospect);
        }

        return [.. ListPlayers.OrderByDescending(Estimate)];
    }

    /// <summary>Lets the scouts mark twenty favourites; refuses while one of them is missing.</summary>
    public bool AutoScoutDraft()
    {
        var scouts = ScoutingEngine.GetInstance().GetDraftScouts();
        if (scouts.HasMissingScout())
        {
            return false;
        }

        var ranking = GetListInterestingProspectsWithVariance(scouts);
        var bigMen = 5 + 5 * (int)scouts.LeaderScout.ScoutingAccuracy;
        var chosen = ranking.Where(prospect => prospect.IsGuard()).Take(20 - bigMen).Concat(ranking.Where(prospect => !prospect.IsGuard()).Take(bigMen));
        listFavoritePlayers.AddRange([.. chosen.Select(prospect => prospect.id).Except(listFavoritePlayers)]);
        HasUsedAutoScouting = true;
        return true;
    }
}
