/*
 * Shows portraits as cells under two tabs and answers with the path of the clicked one. Both Show
 * overloads and a change of tab lead to UpdateUi, which rebuilds the list from AvatarSets for the
 * sex in isShowingFemaleAvatars. A clicked cell calls back into OnAvatarSelected, which gives the
 * answer; Hide and OnDestroyed dismiss it instead.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Online;

namespace Veyrand.Game.UI;

/// <summary>Lets the player choose a portrait among a choice of every look, for women or for men.</summary>
public sealed class NpcAvatarPicker : GamePopup
{
    /// <summary>
    /// Serves twice: younger characters get the hint, and their portraits are shown at this age.
    /// </summary>
    private const int GrownUpAge = 16;

    /// <summary>
    /// The order here is the order in the dialog, since UpdateUi joins the sets one after another.
    /// </summary>
    private static readonly AvatarSetConfig[] AvatarSets =
    [
        new("portrait_female_europe_", 26, "portrait_male_europe_", 29),
        new("Roman/portrait_female_roman_", 15, "Roman/portrait_male_roman_", 11),
        new("Celt/portrait_female_celt_", 15, "Celt/portrait_male_celt_", 5),
        new("Viking/portrait_female_viking_", 5, "Viking/portrait_male_viking_", 8),
        new("Hunic/portrait_female_hunic_", 3, "Hunic/portrait_male_hunic_", 5),
        new("Persian/portrait_female_persian_", 12, "Persian/portrait_male_persian_", 10),
        new("Chinese/portrait_female_china_", 12, "Chinese/portrait_male_china_", 8),
        new("Japanese/portrait_female_japan_", 5, "Japanese/portrait_male_japan_", 5),
        new("Indian/portrait_female_india_", 3, "Indian/portrait_male_india_", 3),
        new(CdnKey: "gfx_avatars-north"),
        new(CdnKey: "gfx_avatars-east"),
    ];

    private readonly Answer<string> selectionTask = new(null);
    private VeyrandNpc npc;
    private bool isShowingFemaleAvatars = true;

    public ListView Content;
    public TabBar TabSelectorsView;
    public RichLabel ChildHint;
    public Button SuggestButton;

    /// <summary>Answers with the portrait's name, or with null when the dialog was closed.</summary>
    public Task<string> Show(VeyrandNpc npc)
    {
        this.npc = npc;
        // A missing character counts as female here, because null differs from false.
        return Show(npc?.IsFemale() != false);
    }

    public Task<string> Show(bool isFemale)
    {
        base.Show();
        // Without a character the comparison with null is false, so the hint stays hidden.
        ChildHint.Visible = npc?.Age < GrownUpAge;
        SuggestButton.Visible = !string.IsNullOrEmpty(BuildLinks.Current.Support);
        TabSelectorsView.SelectedTabIndex = isFemale ? 0 : 1;
        isShowingFemaleAvatars = isFemale;
        UpdateUi();
        return selectionTask.Ask();
    }

    public void OnSuggestAvatarClick() => OnSupportClick(GetString("npc_portrait_suggest_mail"));

    public override void Hide()
    {
        base.Hide();
        selectionTask.Dismiss();
    }

    protected override void OnCreated() => TabSelectorsView.TabChanged += OnTabSelectedClick;

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        selectionTask.Dismiss();
    }

    private void OnTabSelectedClick(int index)
    {
        // Index 0 is the women's tab. Choosing the tab already on view rebuilds nothing.
        if (isShowingFemaleAvatars != (index == 0))
        {
            isShowingFemaleAvatars = index == 0;
            UpdateUi();
        }
    }

    private void UpdateUi()
    {
        var paths = AvatarSets.SelectMany(set => set.GetPaths(isShowingFemaleAvatars)).ToList();
        // A portrait outside the sets goes first, so that the character's present look can still
        // be chosen. It is added only under the tab of the character's own sex.
        if (npc?.IsFemale() == isShowingFemaleAvatars && !string.IsNullOrEmpty(npc.Avatar) && !paths.Contains(npc.Avatar))
        {
            paths.Insert(0, npc.Avatar);
        }

        // A child of 9 is shown at 16, and a missing character at 30.
        Content.Show<string, NpcAvatarPickerCell>(
            paths,
            (cell, path) => cell.SetAvatar(path, Math.Max(GrownUpAge, npc?.Age ?? 30), path == npc?.Avatar, OnAvatarSelected));
        Content.ScrollToTop();
    }

    private void OnAvatarSelected(string path)
    {
        selectionTask.Give(path);
        // Calls the base so that the override above, which dismisses the question, does not run
        // for a choice.
        base.Hide();
    }
}
