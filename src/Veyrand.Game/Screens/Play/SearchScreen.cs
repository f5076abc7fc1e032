/*
 * Searches people, provinces and counties by the beginning of their names and lists the hits under
 * headers. Typing restarts a short countdown; when it runs out in Update, or when the field is
 * submitted, UpdateUi reads the query and shows what Find returns. People come from a list
 * gathered on entering the screen, provinces and counties from the world at each search. Three
 * Create methods turn the hits into SearchResult objects, which carry what their cell shows.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>Finds the living, the provinces and the counties whose names begin with what the player types.</summary>
public sealed class SearchScreen : AbstractPlayerScreen
{
    private const int ShortestQuery = 2;
    private const float SearchDelay = 0.15f;

    /// <summary>
    /// Gathered once in OnNavigateTo, so a search need not filter out the dead again.
    /// </summary>
    private List<VeyrandNpc> listAliveNpcs = [];
    private readonly Countdown timeBeforeSearch = new(SearchDelay);

    public ListView Content;
    public TextField SearchField;

    public static string GetScreenLink() => "Kingdom/Search";

    public override string GetScreenNameForAnalytics() => "";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the query, the results and the list of people stay as they were left.
        if (fromBack)
        {
            return;
        }

        listAliveNpcs = VeyrandCharacterEngine.Instance.GetNpcs().Where(npc => !npc.IsDead).ToList();
        UpdateUi();
        SearchField.SetKeyboardFocus();
    }

    protected override void OnCreated()
    {
        SearchField.HintText = GetString("search_hint");
        // Typing goes through the countdown, while submitting searches at once.
        SearchField.Changed += _ => OnSearchQueryChanged();
        SearchField.Submitted += _ => UpdateUi();
    }

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        if (timeBeforeSearch.Tick(seconds))
        {
            UpdateUi();
        }
    }

    // The search waits until the typing rests.
    private void OnSearchQueryChanged() => timeBeforeSearch.Restart();

    private void UpdateUi()
    {
        // A submitted query may still have its countdown running, which would search the same text
        // a second time.
        timeBeforeSearch.Stop();
        // Spaces at the ends do not count towards the shortest query: " a " has length 1 and
        // brings up the hint for short queries.
        var query = SearchField.Text.Trim();
        Content.EmptyText = GetString(query.Length < ShortestQuery ? "search_short" : "search_none");
        var results = query.Length < ShortestQuery ? [] : Find(query).ToList();
        Content.Show<SearchResult, SearchResultCell>(results, (cell, result) => cell.SetResult(result), result => GetString(result.SectionKey));
        Content.ScrollToTop();
    }

    private IEnumerable<SearchResult> Find(string query)
    {
        var player = GetPlayerNpc();
        var provinces = GetWorld().GetAllProvinces();
        // The order of the parts keeps people, provinces and counties each together under their
        // header. With no player the first test excludes nobody.
        return listAliveNpcs.Where(npc => npc != player && NameSearch.StartsWith(npc.FirstName, query)).Select(npc => CreateNpc(npc, player))
            .Concat(provinces.Where(province => NameSearch.StartsWith(province.Name, query)).Select(CreateProvince))
            .Concat(
                from province in provinces
                from county in province.ListCounties
                where NameSearch.StartsWith(county.Name, query)
                select CreateCounty(province, county));
    }

    /// <summary>
    /// Without a player there is no relationship to ask for, and the cell hides its card on null.
    /// </summary>
    private SearchResult CreateNpc(VeyrandNpc npc, VeyrandNpc player) => new()
    {
        SectionKey = "search_people",
        Npc = npc,
        Title = NpcPickerCell.GetRankedName(npc),
        Text = GetString("npc_picker_age_and_title", npc.Age, npc.GetJobLabels(GetWorld(), 1, false)),
        Relationship = player == null ? null : VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(player, npc, false),
        Open = () => SeeNpcDetails(npc),
    };

    /// <summary>
    /// A province whose kingdom is not found keeps a null Kingdom, which hides the coat of arms,
    /// and its text holds only the number of counties.
    /// </summary>
    private SearchResult CreateProvince(VeyrandProvince province)
    {
        var kingdom = GetKingdomById(province.AttachedKingdomId);
        return new SearchResult
        {
            SectionKey = "search_provinces",
            Kingdom = kingdom,
            Title = province.Name,
            Text = (kingdom == null ? "" : kingdom.Name + " · ") + GetString("search_province_counties", province.ListCounties.Count),
            Open = () => SeeProvinceCountiesDetails(province.MapProvinceId),
        };
    }

    /// <summary>
    /// Title, Text and Open stay null here: with FillCounty set, the cell hides its ordinary card
    /// and lets the county row be filled instead.
    /// </summary>
    private SearchResult CreateCounty(VeyrandProvince province, VeyrandCounty county) => new()
    {
        SectionKey = "search_counties",
        FillCounty = cell => cell.SetCounty(this, province, county),
    };
}
