/*
 * Tracks one series at a time on the current level of the current map. StartMap chooses the map,
 * OnGamePlayed counts games until one side has enough wins, then stores stars, moves on or leaves
 * the map, and clears the series. An id of -1 means that no map is active.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>The user's way through the saga maps, each level a series of games worth up to three stars.</summary>
public class SagaProgression
{
    private const int MaxStars = 3;

    public int CurrentSagaMapId = -1;
    public int CurrentSagaMapLevelId = -1;

    public int CurrentSeriesWins { get; set; }

    public int CurrentSeriesLoses { get; set; }

    /// <summary>The first map that is not completed.</summary>
    public int CurrentSagaMapProgression;
    /// <summary>
    /// Best stars by map id, each list indexed by level.
    /// </summary>
    public Dictionary<int, List<int>> MapSagaIdAndStars = [];

    public void StartMap(int mapId) => (CurrentSagaMapId, CurrentSagaMapLevelId) = (mapId, 0);

    public void OnGamePlayed(bool isWin, bool isBestofSeven, bool isLastLevel)
    {
        var deciding = isBestofSeven ? 4 : 3;
        // Raises only the counter of the side that won, and compares the raised value.
        if ((isWin ? ++CurrentSeriesWins : ++CurrentSeriesLoses) < deciding)
        {
            return;
        }

        if (isWin)
        {
            // Stars are the winning margin: 4-2 gives two, while 4-0 is cut to three. This must
            // come before the level moves on, since KeepBestStars writes to the current level.
            KeepBestStars(Math.Min(CurrentSeriesWins - CurrentSeriesLoses, MaxStars));
            CurrentSagaMapLevelId++;
            // The larger value is kept, so replaying an earlier map does not take progress back.
            CurrentSagaMapProgression = Math.Max(CurrentSagaMapProgression, isLastLevel ? CurrentSagaMapId + 1 : 0);
        }

        // A lost series also ends the map, so StartMap begins again at level 0.
        if (!isWin || isLastLevel)
        {
            CurrentSagaMapId = CurrentSagaMapLevelId = -1;
        }

        ResetSeries();
    }

    public void ResetSeries() => CurrentSeriesWins = CurrentSeriesLoses = 0;

    public override string ToString() =>
        "Current map: {0} and level {1} with progression {2}".Format(CurrentSagaMapId, CurrentSagaMapLevelId, CurrentSagaMapProgression);

    private void KeepBestStars(int stars)
    {
        MapSagaIdAndStars.TryAdd(CurrentSagaMapId, []);
        var levels = MapSagaIdAndStars[CurrentSagaMapId];
        // One new entry is enough because levels are played in order from 0.
        if (levels.Count <= CurrentSagaMapLevelId)
        {
            levels.Add(0);
        }

        levels[CurrentSagaMapLevelId] = Math.Max(levels[CurrentSagaMapLevelId], stars);
    }
}
