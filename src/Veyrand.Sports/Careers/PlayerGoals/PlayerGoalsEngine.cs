/*
 * Keeps one favourite player for the coach and moves him up a ladder of levels, each opened by
 * finishing a goal and paying training points. InitMetadata has to come first, since prices and
 * the level cap are read from its settings. DesignateAsFavoritePlayer draws a goal, OnGameEnd adds
 * progress from the coach's games, and LevelUpPlayer charges the price, raises the level and draws
 * the next goal. Levels and goals live in one PlayerGoalData, loaded on first use and written back
 * by SaveGoals.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>The coach's favourite player and his ladder of goals.</summary>
public class PlayerGoalsEngine : SportsEngine<PlayerGoalsEngine>
{
    private const string PREFS_PLAYER_GOALS = "PREFS_PLAYER_GOALS";

    private PlayerGoalGenericMetadatas playerGoalGenericMetadatas;
    private BaseballGoalMetadatas baseballGoalMetadatas;
    private BasketGoalMetadatas basketGoalMetadatas;
    private PlayerGoalData playerGoalData;

    private PlayerGoalGenericMetadatas Settings =>
        playerGoalGenericMetadatas ?? throw new InvalidOperationException("You need to init the PlayerGoalsEngine before using init");

    /// <summary>
    /// Each overload sets the shared settings and its own sport's goals, and leaves the other
    /// sport's goals as they were.
    /// </summary>
    public void InitMetadata(PlayerGoalGenericMetadatas settings, BaseballGoalMetadatas goals) =>
        (playerGoalGenericMetadatas, baseballGoalMetadatas) = (settings, goals);

    public void InitMetadata(PlayerGoalGenericMetadatas settings, BasketGoalMetadatas goals) =>
        (playerGoalGenericMetadatas, basketGoalMetadatas) = (settings, goals);

    /// <summary>The templates of the current sport; null when it has none.</summary>
    public List<T> GetGoalMetadatas<T>()
        where T : PlayerGoalMetadata => DataContainer.Instance.Type switch
        {
            DataContainer.GameType.Baseball => baseballGoalMetadatas?.ListGoalMetadatas.OfType<T>().ToList(),
            DataContainer.GameType.Basketball => basketGoalMetadatas?.ListGoalMetadatas.OfType<T>().ToList(),
            _ => null,
        };

    public PlayerGoalMetadata GetPlayerGoalMetadata(PlayerGoal goal) =>
        GetGoalMetadatas<PlayerGoalMetadata>()?.Find(template => template.Id == goal?.MetadataId);

    /// <summary>
    /// Loads once and then hands out the same object, so changes made through it are what SaveGoals
    /// writes.
    /// </summary>
    public PlayerGoalData GetPlayerGoalData() =>
        playerGoalData ??= DataContainer.Instance.LoadFromSlot<PlayerGoalData>(PREFS_PLAYER_GOALS) ?? new PlayerGoalData();

    public void SaveGoals() => DataContainer.Instance.SaveToSlot(PREFS_PLAYER_GOALS, GetPlayerGoalData());

    public string GetFavoritePlayerId() => GetPlayerGoalData().FavoritePlayerId;

    public bool HasFavoritePlayer(IEnumerable<SportsPlayer> players) => players.Any(player => player.id == GetFavoritePlayerId());

    /// <summary>False in a sport without goals.</summary>
    public bool DesignateAsFavoritePlayer(SportsPlayer player)
    {
        if (DataContainer.Instance.Type is not (DataContainer.GameType.Baseball or DataContainer.GameType.Basketball))
        {
            return false;
        }

        // Reading Settings throws when InitMetadata has not run, before the favourite is changed.
        _ = Settings;
        GetPlayerGoalData().FavoritePlayerId = player.id;
        // TryAdd keeps the level of a player who was the favourite before, while his goal is drawn
        // afresh below.
        GetPlayerGoalData().MapPlayerIdAndlevel.TryAdd(player.id, 0);
        GenerateGoalForPlayer(player);
        SaveGoals();
        return true;
    }

    /// <summary>
    /// Clears the levels and goals of all former favourites too, not just the current choice.
    /// </summary>
    public void ResetFavoritePlayer() => ImportGameSave(new PlayerGoalData());

    public int GetPlayerCurrentLevel(SportsPlayer player) => GetPlayerGoalData().MapPlayerIdAndlevel.GetValueOrDefault(player.id);

    public PlayerGoal GetPlayerGoal(SportsPlayer player) => GetPlayerGoalData().MapPlayerIdAndGoal.GetValueOrDefault(player.id);

    /// <summary>What the favourite did in a game of the coach's team counts towards his goal.</summary>
    public void OnGameEnd(BasketballGame game, BasketballTeam team)
    {
        // Nothing is counted when the team is not the coach's, when the favourite has no goal from
        // a basketball template, or when he has no line in this game's stats.
        if (FindFavorite(team) is { } player
            && GetPlayerGoalMetadata(GetPlayerGoal(player)) is BasketPlayerGoalMetadata template
            && game.GetTeamStatsById(team.id).TryGetValue(player.id, out var line))
        {
            IncrementGoalCounter(player, template.CountIn(line));
        }
    }

    public void OnGameEnd(BaseballGame game, BaseballTeam team)
    {
        if (FindFavorite(team) is BaseballPlayer player && GetPlayerGoalMetadata(GetPlayerGoal(player)) is BaseballPlayerGoalMetadata template)
        {
            IncrementGoalCounter(player, BaseballGameHelper.CountTowardsGoal(game, team, player, template.Type));
        }
    }

    public void IncrementGoalCounter(SportsPlayer player, int count)
    {
        GetPlayerGoal(player)?.IncrementProgress(count);
        SaveGoals();
    }

    public int GetResetGoalPrice() => Settings.ResetGoalPrice;

    /// <summary>
    /// Looks at the level only; ResetCurrentGoal compares the price itself.
    /// </summary>
    public bool CanResetGoalPrice(SportsPlayer player) => !HasReachedMaxLevel(player);

    /// <summary>Buys another goal; false at the last level or when the training points are short.</summary>
    public bool ResetCurrentGoal(SportsTeam coachTeam, SportsPlayer player)
    {
        if (!CanResetGoalPrice(player) || coachTeam.TrainingPoints < GetResetGoalPrice())
        {
            return false;
        }

        coachTeam.AddTrainingPoints(-GetResetGoalPrice());
        GenerateGoalForPlayer(player);
        SaveGoals();
        return true;
    }

    public bool HasReachedMaxLevel(SportsPlayer player) => GetPlayerCurrentLevel(player) >= Settings.MaxLevel;

    public bool IsLevelUpAvailable(SportsPlayer player) => GetPlayerGoal(player)?.IsFinished() == true && !HasReachedMaxLevel(player);

    /// <summary>
    /// The current level is the index, so going from level 0 to 1 costs element 0. A cost of 50
    /// with skill 3 and a discount of 5 per point comes to 35, and a large discount stops at 0.
    /// </summary>
    public int GetLevelUpPrice(SportsPlayer player, CoachProfile coachProfile) => Math.Max(
        0, Settings.TrainingPointsRequiredForLevelUp[GetPlayerCurrentLevel(player)] - coachProfile.SuperstarSkill * Settings.DiscountCoachProfilePerPoint);

    /// <summary>False while the goal is open or the training points are short.</summary>
    public bool LevelUpPlayer(SportsTeam coachTeam, SportsPlayer player, CoachProfile coachProfile)
    {
        // Availability is tested first, so the price table is not read for a player at the last
        // level.
        if (!IsLevelUpAvailable(player) || coachTeam.TrainingPoints < GetLevelUpPrice(player, coachProfile))
        {
            return false;
        }

        // Charge before raising the level, because the price is looked up by the current level.
        coachTeam.AddTrainingPoints(-GetLevelUpPrice(player, coachProfile));
        var level = GetPlayerGoalData().MapPlayerIdAndlevel[player.id] = GetPlayerCurrentLevel(player) + 1;
        // At the last level the finished goal stays in place, and HasReachedMaxLevel keeps it from
        // opening another level.
        if (!HasReachedMaxLevel(player))
        {
            GenerateGoalForPlayer(player);
        }

        if (player is BasketballPlayer basketballPlayer)
        {
            Improve(basketballPlayer, level);
        }

        SaveGoals();
        return true;
    }

    /// <summary>
    /// Replaces the data in memory and saves at once; with null, SaveGoals loads the stored data
    /// again instead.
    /// </summary>
    public void ImportGameSave(PlayerGoalData goalData)
    {
        playerGoalData = goalData;
        SaveGoals();
    }

    public PlayerGoalData ExportGoalData() => GetPlayerGoalData();

    /// <summary>
    /// Drops only the copy in memory, so the next access reads the slot again.
    /// </summary>
    public override void RestartGame() => playerGoalData = null;

    /// <summary>
    /// Each level up to 3 improves its own ratings; a level beyond that changes none.
    /// </summary>
    private static void Improve(BasketballPlayer player, int level)
    {
        switch (level)
        {
            case 1:
                player.IncreaseFgForSuperstar();
                break;
            case 2:
                player.IncreaseReboundsForSuperstar();
                player.IncreaseAssistsForSuperstar();
                break;
            case 3:
                player.IncreaseDefenseForSuperstar();
                break;
        }
    }

    /// <summary>
    /// Null for a team other than the coach's or when no favourite is set, which makes both
    /// OnGameEnd methods skip the game.
    /// </summary>
    private SportsPlayer FindFavorite(SportsTeam team) => team.id == DataContainer.Instance.getPlayerTeamId() && GetFavoritePlayerId() is { } id
        ? team.getPlayerById(id)
        : null;

    private void GenerateGoalForPlayer(SportsPlayer player)
    {
        // A baseball template fits when its IsForBatters agrees with the player being a batter;
        // templates of other kinds pass unfiltered.
        var template = GetGoalMetadatas<PlayerGoalMetadata>()?
            .FindAll(candidate => candidate is not BaseballPlayerGoalMetadata baseball || baseball.IsForBatters == player is BaseballBatter)
            .Sample();
        if (template == null)
        {
            return;
        }

        // The draw is scaled by level and, for some basketball templates, by position. A draw of 4
        // at level 2 and position 1 becomes 4 * 3 * 2 = 24. LevelUpPlayer raises the level
        // beforehand, so the new goal uses the new level.
        var target = RandomExtension.NextInt(template.MinRange, template.MaxRange);
        if (template.CanRangeBeMultipliedByLevel)
        {
            target *= 1 + GetPlayerCurrentLevel(player);
        }

        if (template is BasketPlayerGoalMetadata { CanBeMultipliedByPosition: true } && player is BasketballPlayer basketballPlayer)
        {
            target *= 1 + basketballPlayer.Position;
        }

        // Overwrites the player's former goal, so progress starts again from 0.
        GetPlayerGoalData().MapPlayerIdAndGoal[player.id] = new PlayerGoal { MetadataId = template.Id, Target = target };
    }
}
