/*
 * Keeps the universities in memory over a record in the current slot. Nearly everything goes
 * through GetListUniversities, which loads the record on first use and founds new universities
 * from the catalogue when nothing is stored. InitMetadata must therefore run before the first
 * access. The text and colour getters prefer a university's own override and fall back on the
 * catalogue entry.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>Keeps the twenty colleges that rookies come from: two leagues of ten, ranked every year.</summary>
public partial class UniversityEngine : SportsEngine<UniversityEngine>
{
    private const string PREFS_UNIVERSITIES = "PREFS_UNIVERSITIES";
    private const int LEAGUE_SIZE = 10;

    private List<UniversityData> listUniversities;

    public UniversityMetadatas UniversityMetadatas { get; private set; }

    public void InitMetadata(UniversityMetadatas metadatas)
    {
        UniversityMetadatas = metadatas;
        listUniversities = null;
    }

    /// <summary>
    /// Clears memory only; the stored record stays, and the next access loads it again.
    /// </summary>
    public override void RestartGame()
    {
        listUniversities = null;
        myUniversityData = null;
    }

    /// <summary>The league's universities; they are founded when none are stored.</summary>
    public List<UniversityData> GetListUniversities()
    {
        UpgradeUniversityDataIfNeeded();
        return listUniversities;
    }

    /// <summary>
    /// True sorts above false, so the first league leads, each league by ascending place. The list
    /// is new, but its universities are the shared ones.
    /// </summary>
    public List<UniversityData> GetRankedListUniversities() =>
        [.. GetListUniversities().OrderByDescending(university => university.IsInFirstLeague).ThenBy(university => university.Ranking)];

    public UniversityData GetUniversityById(int id) => GetListUniversities().Find(university => university.Id == id);

    public Task SaveListUniversities() => DataContainer.Instance.SaveToSlotAsync(PREFS_UNIVERSITIES, GetListUniversities());

    public void SaveListUniversitiesSync() => DataContainer.Instance.SaveToSlot(PREFS_UNIVERSITIES, GetListUniversities());

    /// <summary>
    /// The record goes as well as the memory, so the next access founds new universities instead of
    /// loading the old ones.
    /// </summary>
    public void DeleteListUniversities()
    {
        DataContainer.Instance.DeleteFromSlot(PREFS_UNIVERSITIES);
        listUniversities = null;
    }

    public void GenerateUniversitiesForTeams(List<string> listLastNames)
    {
        // The field is set before saving because the save asks GetListUniversities for the list;
        // with a null field that would lead back into this method. Catalogue entries 0 to 9 form
        // the first league, 10 to 19 the second.
        listUniversities =
        [
            .. UniversityMetadatas.ListMetadatas.Take(2 * LEAGUE_SIZE)
                .Select((metadata, place) => new UniversityData(metadata.Id, listLastNames.Sample(), place, isInFirstLeague: place < LEAGUE_SIZE)),
        ];
        SaveListUniversitiesSync();
    }

    public void UpgradeUniversityDataIfNeeded()
    {
        listUniversities ??= DataContainer.Instance.LoadFromSlot<List<UniversityData>>(PREFS_UNIVERSITIES);
        if (listUniversities == null)
        {
            GenerateUniversitiesForTeams(DataContainer.Instance.GetListLastNames());
        }
    }

    public void ImportGameSave(List<UniversityData> importedUniversities, MyUniversityData myUniversity)
    {
        // A null import leaves the field empty, so the save below first loads the stored list, or
        // founds one, and writes that back.
        listUniversities = importedUniversities;
        SaveListUniversitiesSync();
        // Without an imported university the one in memory stays as it is.
        if (myUniversity != null)
        {
            myUniversityData = myUniversity;
            SaveMyUniversityData();
        }
    }

    /// <summary>
    /// Callers that already hold the university can pass it and spare the search by id. When none
    /// is found, the catalogue name is used.
    /// </summary>
    public string GetUniversityName(UniversityMetadata metadata, UniversityData university = null) =>
        Prefer((university ?? GetUniversityById(metadata.Id))?.OverrideName, metadata.Name);

    public string GetUniversityDescription(UniversityMetadata metadata, UniversityData university = null) =>
        Prefer((university ?? GetUniversityById(metadata.Id))?.OverrideDescription, metadata.Description);

    public string GetUniversityMotto(UniversityMetadata metadata, UniversityData university = null) =>
        Prefer((university ?? GetUniversityById(metadata.Id))?.OverrideMotto, metadata.Motto);

    /// <summary>
    /// A null or empty override gives the catalogue colour, so toColor only ever receives a text
    /// with characters in it.
    /// </summary>
    public Rgba GetUniversityColor(UniversityMetadata metadata, Func<string, Rgba> toColor, UniversityData university = null) =>
        (university ?? GetUniversityById(metadata.Id))?.OverrideColor is { Length: > 0 } color ? toColor(color) : metadata.Color;

    private static string Prefer(string overridden, string original) => overridden.isNotEmpty() ? overridden : original;
}
