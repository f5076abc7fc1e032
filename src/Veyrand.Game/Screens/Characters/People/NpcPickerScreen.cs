using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Lists characters, to choose one of them or to look at them: searched by name, sorted, and filtered as the player types.</summary>
public sealed partial class NpcPickerScreen : AbstractPlayerScreen
{
    /// <summary>Whoever types on is not disturbed by a list that changes with each letter.</summary>
    private const float SearchDelay = 0.15f;

    private NpcPickerArgs pickerArgs;
    private List<VeyrandNpc> listNpcs;
    private SortOptions currentSort;
    private string searchQuery = "";
    private readonly Countdown timeBeforeSearch = new(SearchDelay);

    public ScreenHeader TitleLabel;
    public ListView Content;
    public TextField SearchTextField;
    public Button CloseSearchButton;
    public Button SortLabel;
    public Toggle ReverseSortToggle;
    public Toggle MyKingdomOnlyToggle;
    public Button SearchHistoryButton;
    public RichLabel CountLabel;

    public static string GetScreenLink() => "Npc/NpcPicker";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            pickerArgs = args as NpcPickerArgs;
            listNpcs = pickerArgs?.listNpcs;
        }

        if (listNpcs == null)
        {
            Logger.Log("Null args for NpcPickerScreen");
            Run(WaitAndFinishScreen);
            return;
        }

        TitleLabel.Title = pickerArgs.Title;
        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    public void OnCloseSearchClick()
    {
        SearchTextField.Text = "";
        Search("");
    }

    public void OnSortByClick() => Run(async () =>
    {
        var index = await OpenOptionsMenu(GetString("npc_picker_sort"), "npc_picker_sort_options");
        if (index >= 0)
        {
            currentSort = (SortOptions)index;
            UpdateUi();
            Content.ScrollToTop();
        }
    });

    public void AddSearchQueryToHistory()
    {
        DataContainer.Instance.AddSearchQueryToHistory(
            new SearchQueryHistory(SearchTextField.Text, (NpcPickerSortOptions)currentSort, ReverseSortToggle.IsOn));
        SearchHistoryButton.Visible = true;
        ToastWithTranslation("npc_picker_query_saved");
    }

    public void OnDisplaySearchHistoryClick() => Run(async () =>
    {
        var history = DataContainer.Instance.GetSearchQueryHistory();
        var index = await OpenOptionsMenu(GetString("npc_picker_search"), history.ConvertAll(GetLabel), false, false);
        if (index >= 0)
        {
            var query = history[index];
            SearchTextField.Text = query.QueryText;
            currentSort = (SortOptions)query.SortOptions;
            ReverseSortToggle.SetWithoutNotice(query.IsRevertSort);
            Search(query.QueryText);
        }
    });

    protected override void OnCreated()
    {
        SearchTextField.HintText = GetString("npc_picker_search_hint");
        Content.EmptyText = GetString("npc_picker_none");
        SearchTextField.Changed += _ => timeBeforeSearch.Restart();
        SearchTextField.Submitted += Search;
        ReverseSortToggle.ValueChanged += _ => UpdateUi();
        MyKingdomOnlyToggle.ValueChanged += _ => UpdateUi();
    }

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        if (timeBeforeSearch.Tick(seconds))
        {
            Search(SearchTextField.Text);
        }
    }

    private void Search(string query)
    {
        timeBeforeSearch.Stop();
        searchQuery = (query ?? "").Trim();
        UpdateUi();
        Content.ScrollToTop();
    }

    private string GetLabel(SearchQueryHistory query)
    {
        var sort = GetStringArray("npc_picker_sort_options").ElementAtOrDefault((int)query.SortOptions);
        var label = string.IsNullOrEmpty(query.QueryText) ? sort : $"{GetString("common_quoted", RichText.Escape(query.QueryText))}, {sort}";
        return query.IsRevertSort ? $"{label} ({GetString("npc_picker_reverse")})" : label;
    }

    private void UpdateUi()
    {
        if (listNpcs == null)
        {
            return;
        }

        var player = GetPlayerNpc();
        var subject = pickerArgs.CellConfig == NpcPickerConfig.RelationshipWith ? pickerArgs.NpcRelationshipSubject ?? player : player;
        var shown = Sort(Filter(player), subject).ToList();
        Content.Show<VeyrandNpc, NpcPickerCell>(shown, (cell, npc) => cell.SetNpc(
            npc, pickerArgs.CellConfig, subject == null
                ? null
                : VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(subject, npc, false), subject, OnNpcPicked));
        CountLabel.Text = GetString("npc_picker_count", shown.Count.ToString("N0", CultureInfo.CurrentCulture));
        SortLabel.Text = GetStringArray("npc_picker_sort_options").ElementAtOrDefault((int)currentSort) ?? "";
        ReverseSortToggle.Enabled = currentSort != SortOptions.Default;
        SearchHistoryButton.Visible = DataContainer.Instance.GetSearchQueryHistory().Count > 0;
        CloseSearchButton.Visible = SearchTextField.Text.Length > 0;
    }

    private IEnumerable<VeyrandNpc> Filter(VeyrandNpc player)
    {
        var npcs = MyKingdomOnlyToggle.IsOn ? listNpcs.Where(npc => npc.CurrentKingdomId == player?.CurrentKingdomId) : listNpcs;
        return searchQuery.Length == 0 ? npcs : npcs.Where(npc => NameSearch.Contains(npc.GetCompleteName(), searchQuery));
    }

    /// <summary>Equals keep the order in which they were given.</summary>
    private IEnumerable<VeyrandNpc> Sort(IEnumerable<VeyrandNpc> npcs, VeyrandNpc subject)
    {
        var sorted = currentSort switch
        {
            SortOptions.ByName => npcs.OrderBy(npc => npc.FirstName, StringComparer.CurrentCulture),
            SortOptions.Relationship => npcs.OrderByDescending(npc =>
                subject == null ? 0 : VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(subject, npc, false)?.RelationshipLevel ?? 0),
            SortOptions.Age => npcs.OrderByDescending(npc => npc.Age),
            SortOptions.Titles => npcs.OrderByDescending(npc => npc.GetHighestJob()?.Type ?? JobType.None),
            _ => npcs,
        };
        return ReverseSortToggle.IsOn && currentSort != SortOptions.Default ? sorted.Reverse() : sorted;
    }

    private void OnNpcPicked(VeyrandNpc npc)
    {
        if (pickerArgs.IsPickerMode)
        {
            GetScreenManager().GoBack(true, new NpcPickerResult(npc));
        }
        else
        {
            SeeNpcDetails(npc);
        }
    }
}
