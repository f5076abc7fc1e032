/*
 * Fills the character sheet and answers the clicks on its header. UpdateUi is the centre: it works
 * out the relationship with the player, then draws header, bonds and actions from it and from
 * selectedNpc. Handlers that change something call it again instead of touching single widgets.
 * The health word, the text popup and the number format are small helpers shared with the actions
 * of the sheet.
 */
using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Characters;

/// <summary>The character sheet: who somebody is, whom he serves and is kin to, what he is good at, and what one can do with him.</summary>
public sealed partial class NpcDetailsScreen : AbstractNpcScreen
{
    /// <summary>
    /// Set anew by each UpdateUi that has a character. Null means there is no opinion to show or
    /// change.
    /// </summary>
    private VeyrandNpcRelationship selectedNpcRelationship;

    public Picture Tapestry;
    public AvatarView LordAvatarView;
    public Picture AvatarViewPrisonBars;
    public RichLabel LordName;
    public Button TitlesButton;
    public RichLabel NpcTitlesLabel;
    public Figure AgeLabel;
    public Figure HealthLabel;
    public Button ReligionIcon;
    public Button DynastyButton;
    public KingdomBlazonView DynastyBlazonView;
    public RichLabel DynastyLabel;
    public Button FavoriteButton;
    public TalentsView Talents;

    /// <summary>They lie over the five talents.</summary>
    public Button[] AttributeButtons;

    public OpinionView Opinion;
    public WrapPanel ListTraitCells;

    public static string GetScreenLink() => "Npc/NpcDetails";

    public override string GetScreenNameForAnalytics() => "";

    public override void UpdateUi()
    {
        // Without a character the widgets keep what they show.
        if (selectedNpc == null)
        {
            return;
        }

        var player = GetPlayerNpc(false);
        // Must be settled before the header is drawn, since that passes it to Opinion. The player
        // has no relationship with himself, and the dead have none to show.
        selectedNpcRelationship = player == null || player.Id == selectedNpc.Id || selectedNpc.IsDead
            ? null
            : VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(selectedNpc.Id, player.Id, true);
        UpdateHeaderUi(player);
        UpdateBondsUi();
        UpdateActionsUi(player);
    }

    public void OnTitlesClick()
    {
        // The same test enables the button in UpdateHeaderUi, so button and handler agree.
        if (HasTitlesToOpen())
        {
            // Sorted by the value of the job type, highest first; among equal types a ruling job
            // comes before one that isn't.
            var titles = selectedNpc.GetListJobs().OrderByDescending(job => job.Type).ThenByDescending(job => job.IsRuling);
            ShowText(selectedNpc.GetDisplayName(), string.Join("<br/>", titles.Select(job => job.GetLabel(selectedNpc, GetWorld(), true))));
        }
    }

    public void OnAvatarClick() => Run(async () =>
    {
        // The using keeps the pause until the method ends, thus through the whole wait for the
        // picker, and releases it even if an exception is thrown.
        using var hold = VeyrandGameEngine.Instance.HoldPause(Life);
        var picker = InstantiateTemplate<NpcAvatarPicker>(null, Canvas);
        picker.ShouldDestroyAfterHide = true;
        var avatar = await picker.Show(selectedNpc);
        // An empty answer keeps the old portrait and doesn't count for the challenge.
        if (!string.IsNullOrEmpty(avatar))
        {
            selectedNpc.Avatar = avatar;
            UpdateUi();
            ChallengesEngine.GetInstance().AccomplishVictoriaChallenge(ChallengeModel.VictoriaSubType.NPC_PORTRAIT, true);
        }
    });

    public void OnWatchlistFavoriteClick()
    {
        GetSaveSettings().ToggleFavoriteNpc(selectedNpc.Id);
        UpdateUi();
        FavoriteButton.ScaleTo(1.2f, 0.12f, Ease.OutSine).Loop(2, true);
    }

    /// <summary>
    /// Repeats the tooltip that UpdateMarks sets to the religion's name.
    /// </summary>
    public void OnReligionClick() => Toast(ReligionIcon.Tooltip);

    public void OnAttributeClick(int index) => Toast(AttributeButtons[index].Tooltip);

    protected override void OnCreated()
    {
        base.OnCreated();
        // Each pass has its own index, so every button reports its own position. The handlers are
        // added here and not in UpdateUi, where each refresh would add another and one click would
        // toast several times.
        foreach (var (index, button) in AttributeButtons.Index())
        {
            button.Clicked += () => OnAttributeClick(index);
        }
    }

    private void UpdateHeaderUi(VeyrandNpc player)
    {
        LordAvatarView.SetNpc(selectedNpc);
        LordName.Text = NpcPickerCell.GetRankedName(selectedNpc);
        NpcTitlesLabel.Text = GetTitleLine(player);
        TitlesButton.Enabled = HasTitlesToOpen();
        // Only 1 takes the singular text; a newborn of 0 uses the general one.
        AgeLabel.Text = selectedNpc.Age == 1 ? GetString("npc_age_one") : GetString("npc_age", selectedNpc.Age);
        // The health of other living people stays hidden, though the text is filled in all the
        // same.
        HealthLabel.Visible = selectedNpc.IsDead || selectedNpc == player;
        // One widget serves two purposes: the date of death for the dead, the health word for the
        // living. The tooltip below reads this text back, so it has to be set first.
        HealthLabel.Text = selectedNpc.IsDead ? GetWorld().GetDateForDay(selectedNpc.DayOfDeath) : GetHealthLabel(selectedNpc);
        HealthLabel.Tooltip = selectedNpc.IsDead ? GetString("npc_dead_since", HealthLabel.Text) : null;
        HealthLabel.Sprite = selectedNpc.IsDead ? "skull" : "health";
        // The bars are never drawn over the player's own portrait.
        AvatarViewPrisonBars.Visible = selectedNpc != player && VeyrandPrisonEngine.Instance.IsNpcImprisoned(selectedNpc, true);
        FavoriteButton.Visible = !selectedNpc.IsDead;
        var isWatched = GetSaveSettings().IsNpcFavorite(selectedNpc.Id);
        FavoriteButton.Sprite = isWatched ? "watch-on" : "watch";
        FavoriteButton.TooltipKey = isWatched ? "npc_watch_end" : "npc_watch";
        Talents.SetNpc(selectedNpc);
        Opinion.SetActive(selectedNpcRelationship != null);
        Opinion.SetRelationship(selectedNpcRelationship);
        UpdateMarks();
        UpdateTraitsUi();
    }

    private void UpdateMarks()
    {
        // Null for somebody without religion and for an id that isn't found; both hide the icon.
        var religion = selectedNpc.HasReligion ? VeyrandGameEngine.Instance.VeyrandReligionMetadatas.GetReligionById(selectedNpc.CurrentReligionId) : null;
        ReligionIcon.Visible = religion != null;
        if (religion != null)
        {
            // Falls back to the general faith sprite when the religion's own picture isn't in the
            // art.
            ReligionIcon.Sprite = UiResources.Art.Has(religion.Icon?.Name) ? religion.Icon.Name : "faith";
            ReligionIcon.Tooltip = religion.GetName();
        }

        var dynasty = VeyrandDynastyEngine.Instance.GetNpcDynasty(selectedNpc);
        DynastyButton.Visible = dynasty != null;
        if (dynasty != null)
        {
            DynastyBlazonView.SetDynasty(dynasty);
            DynastyLabel.Text = dynasty.DynastyName;
        }
    }

    /// <summary>A single title is worth a click too when it names land: there is no shorter way from a count to his county.</summary>
    private bool HasTitlesToOpen()
    {
        var titles = selectedNpc.GetListJobs();
        // One county or duchy is enough, while a lone title of another type, even King, is not:
        // the line on the sheet already shows it.
        return titles.Count > 1 || titles.Exists(title => title.Type is VeyrandNpcJob.JobType.Count or VeyrandNpcJob.JobType.Duke);
    }

    /// <summary>Nickname, kinship with the player, then as many titles as there is room for.</summary>
    private string GetTitleLine(VeyrandNpc player)
    {
        var kinship = player == selectedNpc ? "" : selectedNpc.GetRelationshipLabelWithOtherNpc(this, player, false);

        // The famous bear theirs in the name above.
        var hasNickname = !string.IsNullOrEmpty(selectedNpc.Nickname) && !selectedNpc.IsFamousCharacter;
        // Kinship or a nickname takes the room of one title, and both together still cost only
        // one: 3 titles alone, 2 with either or both. With both the line reads nickname, kinship,
        // titles.
        var titles = selectedNpc.GetJobLabels(GetWorld(), !string.IsNullOrEmpty(kinship) || hasNickname ? 2 : 3, false);
        var line = string.IsNullOrEmpty(kinship) ? titles : kinship + " - " + titles;
        return hasNickname ? $"{GetString("common_quoted", selectedNpc.Nickname)} - {line}" : line;
    }

    /// <summary>
    /// Below 20 gives the first word, 20 to 49 the second, 50 and more the third: 19 is level 0, 20
    /// is level 1, 50 is level 2. A missing text becomes empty instead of failing.
    /// </summary>
    private string GetHealthLabel(VeyrandNpc npc) =>
        GetStringArray("health_levels").ElementAtOrDefault(npc.Health < 20 ? 0 : npc.Health < 50 ? 1 : 2) ?? "";

    private void UpdateTraitsUi()
    {
        var rows = new RowList(this, ListTraitCells);
        foreach (var trait in VeyrandNpcTraitEngine.Instance.GetListNpcTraits(selectedNpc))
        {
            rows.Add<NpcTraitCell>(new UiTemplate("Characters/People/NpcTraitCell")).SetNpcTrait(trait);
        }

        rows.End();
        // Counted after the loop, so the panel disappears when he has no traits.
        ListTraitCells.Visible = rows.Count > 0;
    }

    /// <summary>Shows a text whose links can be followed.</summary>
    private void ShowText(string title, string text) =>
        _ = ConfirmPopup.CreateInstance(GetScreenManager().ConfirmPopupTemplate, this, title, text, true, true).Show();

    /// <summary>A price of gold, red when the player can't pay it.</summary>
    private string Price(int price) => GetPlayerNpc(false).Gold < price ? $"<color=bad>{Number(price)}</color>" : Number(price);

    /// <summary>
    /// Groups the digits as the player's culture does, without decimals: 12500 becomes 12,500 in
    /// American English.
    /// </summary>
    private static string Number(int number) => number.ToString("N0", CultureInfo.CurrentCulture);
}
