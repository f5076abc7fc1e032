/*
 * Shows the player's kingdom with its arms, name and size, and opens the screens that belong to
 * it, some directly and some only once the kingdom has a guild hall. Opening the screen hands
 * UpdateUi to ShowOrLeave, and the game loop update calls it again. UpdateUi looks up the kingdom,
 * fills the labels, then runs ShowLocks and ShowNotes, which rely on the field it has just set.
 * The notes come last because the forge's note depends on its tile being enabled. Click handlers
 * check the guild hall and magic rules again for themselves, so a changed rule must be changed in
 * both places.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Intrigue;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>The player's kingdom: every door from the council to the tavern.</summary>
public sealed class KingdomScreen : AbstractPlayerScreen
{
    /// <summary>
    /// The last kingdom found for the player. UpdateUi keeps it when a later lookup gives null, so
    /// the labels and click handlers still have one to work with.
    /// </summary>
    private VeyrandKingdom kingdom;

    public Picture Tapestry;
    public KingdomBlazonView KingdomBlazonView;
    public RichLabel KingdomTitle;
    public RichLabel KingdomSummary;
    public TileButton AdvisorsButton;
    public TileButton ResearchButton;
    public TileButton LawsButton;
    public RichLabel GuildTitle;
    public Chip TavernEventChip;
    public TileButton MythosButton;
    public TileButton ForgeButton;
    public TileButton PalaceButton;
    public TileButton MagicButton;
    public TileButton[] GuildButtons;
    public RichLabel GuildHint;

    public static string GetScreenLink() => "Game/Kingdom";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Only UpdateUi sets the field, so this check does its own lookup: on a first visit the
        // field is still null.
        ShowOrLeave(FindKingdom() != null, UpdateUi);
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        // Locks, notes and the guild level are polled, not pushed, so whatever UpdateUi does is
        // repeated on each loop while the screen is open.
        UpdateUi();
    }

    public void OnKingdomClick() => SeeKingdomDetails(kingdom);

    public void InProgressTasksClick() => NavigateToScreen(InProgressScreen.GetScreenLink());

    public void OnAdvisorsClick() => NavigateToScreen(AdvisorsScreen.GetScreenLink());

    public void OnTechnologiesClick() => NavigateToScreen(ResearchScreen.GetScreenLink());

    public void OnLawsClick() => NavigateToScreen(LawsScreen.GetScreenLink());

    public void OnActivitiesClick() => NavigateToScreen(ActivitiesScreen.GetScreenLink());

    public void OnVirtuesClick() => NavigateToScreen(VirtuesScreen.GetScreenLink());

    public void OnLoansClick() => NavigateToScreen(LoansScreen.GetScreenLink());

    public void OnPalaceClick() => NavigateToScreen(PalaceMainScreen.GetScreenLink());

    public void OnHeroesClick() => NavigateToScreen(HeroesScreen.GetScreenLink());

    public void OnTournamentsClick() => NavigateToScreen(TournamentKnightScreen.GetScreenLink());

    public void OnTavernClick() => NavigateToScreen(TavernScreen.GetScreenLink());

    public void OnRoyalHuntClick() => NavigateToScreen(HuntMainScreen.GetScreenLink());

    public void OnMythosClick() => NavigateToScreen(MythosMainScreen.GetScreenLink());

    public void OnExpeditionsClick() => NavigateToScreenWithGuildHall(ExpeditionsListScreen.GetScreenLink());

    public void OnGuildGiftsClick() => NavigateToScreenWithGuildHall(GuildGiftsScreen.GetScreenLink());

    public void OnGuildAssassinsClick() => NavigateToScreenWithGuildHall(GuildAssassinsScreen.GetScreenLink());

    public void OnReligiousOrdersClick() => NavigateToScreenWithGuildHall(OrdersListScreen.GetScreenLink());

    public void OnForgeClick() => NavigateToScreenWithGuildHall(GuildForgeScreen.GetScreenLink());

    public void OnTradeCaravanClick() => NavigateToScreenWithGuildHall(TradeCaravanScreen.GetScreenLink());

    /// <summary>Magicians open their book; everybody else asks the witch, now and then.</summary>
    public void OnMagicClick()
    {
        // Asked afresh at the click, because the refusal stored on the tile dates from the last
        // update. Null means that nothing stands in the way.
        if (GetMagicRefusal() is { } refusal)
        {
            Toast(refusal);
            return;
        }

        var career = VeyrandCareerEngine.Instance.GetCareerData(GetPlayerNpc(false)).GetCareerMagic();
        if (career.IsMagician)
        {
            // The magician's own category decides which page opens. This way passes by the guild
            // hall check, and ShowLocks leaves the magic tile open for magicians to match.
            var category = VeyrandMagicEngine.Instance.SpellMetadatas.GetCategoryByType(career.MagicianSpellCategory);
            NavigateToScreen(MagicCategorySpellsScreen.GetScreenLink(), new GenericPickerResultArgs(category.Id));
            return;
        }

        NavigateToScreenWithGuildHall(MagicDialogScreen.GetScreenLink());
    }

    /// <summary>
    /// Level 0 gives a toast and leaves the player here; any other level opens the link.
    /// </summary>
    public void NavigateToScreenWithGuildHall(string screenLink)
    {
        if (GetGuildHallLevel() == 0)
        {
            ToastWithTranslation("guild_level_locked");
        }
        else
        {
            NavigateToScreen(screenLink);
        }
    }

    /// <summary>
    /// Works on the stored kingdom, so UpdateUi must have set it first. The same number feeds the
    /// guild title, the hint, the tile locks and the check on navigation, which keeps them in
    /// agreement.
    /// </summary>
    public int GetGuildHallLevel() => GetWorld().GetAverageBuildingLevelInKingdom(kingdom);

    /// <summary>
    /// Without a player the id passed on is null, and callers must be ready for a null kingdom.
    /// </summary>
    private VeyrandKingdom FindKingdom() => GetKingdomById(GetPlayerNpc(false)?.CurrentKingdomId);

    private void UpdateUi()
    {
        kingdom = FindKingdom() ?? kingdom;
        Tapestry.Color = ColorUtils.ParseColor(kingdom.Color);
        KingdomBlazonView.SetKingdom(kingdom);
        KingdomTitle.Text = RichText.Escape(kingdom.Name);
        var provinces = GetWorld().GetProvincesInKingdom(kingdom.Id);
        // Three provinces with 4, 5 and 2 counties put the numbers 3 and 11 into the text.
        KingdomSummary.Text = GetString("kingdom_summary", provinces.Count, provinces.Sum(province => province.ListCounties.Count));
        GuildTitle.Text = GetString("kingdom_group_guild", GetGuildHallLevel());
        TavernEventChip.Visible = VeyrandTavernEngine.Instance.GetTavernData().CurrentTavernEvent != TavernData.TavernEventType.None;
        MythosButton.Visible = true;
        ShowLocks();
        ShowNotes();
    }

    private void ShowLocks()
    {
        var player = GetPlayerNpc(false);
        var tech = VeyrandTechEngine.Instance;
        var plans = VeyrandTechnology.TechnologySubtype.EconomyMyPalaceUncommon;
        var name = tech.GetTechnologyBySubtype(plans).GetName();
        // Either is enough: a palace that has been paid for stays open even when the technology is
        // not unlocked.
        var hasPlans = VeyrandPalaceEngine.Instance.GetPalaceData().HasPaidForPalace || tech.HasUnlockedTechnologyWithSubtype(player, plans);
        PalaceButton.SetLock(!hasPlans, GetString("kingdom_technologies"), GetString("palace_locked_tech", name));
        // A player without a council may still sit on the king's, and that opens the tile too.
        var hasCouncil = player.GetAdvisorsCouncil() != null || VeyrandCareerEngine.Instance.IsAdvisorToKing(player, true);
        AdvisorsButton.SetLock(!hasCouncil, GetString("kingdom_note_king"), AdvisorsScreen.DescribeOwnSeat(player));
        // The hint's visibility doubles as the lock flag in the loop below, so it has to be set
        // before it.
        GuildHint.Visible = GetGuildHallLevel() == 0;
        var isMagician = VeyrandCareerEngine.Instance.GetCareerData(player).GetCareerMagic().IsMagician;
        foreach (var tile in GuildButtons.Append(ForgeButton).Append(MagicButton))
        {
            // At guild level 0 these tiles lock, except the magic tile of a magician; from level 1
            // the first half is false and none of them does.
            tile.SetLock(GuildHint.Visible && !(tile == MagicButton && isMagician), GetString("kingdom_note_guild"), GetString("guild_level_locked"));
        }

        // Reads Enabled, so it follows the loop that sets the lock. A disabled tile gets no
        // refusal of its own besides the lock's text.
        MagicButton.Refusal = MagicButton.Enabled ? GetMagicRefusal() : null;
    }

    private string GetMagicRefusal()
    {
        var player = GetPlayerNpc(false);
        if (GetChildRefusal() is { } refusal)
        {
            return refusal;
        }

        // Magicians count as day 0 and never wait for the cooldown. For others a result below 1
        // means no wait, while 120 gives a message with the date of day 120.
        var day = VeyrandCareerEngine.Instance.GetCareerData(player).GetCareerMagic().IsMagician
            ? 0
            : VeyrandMagicEngine.Instance.CanCastAnySpellWithCooldown(player);
        return day < 1 ? null : GetString("magic_error_cooldown_all", GetWorld().GetDateForDay(day));
    }

    private void ShowNotes()
    {
        var council = GetPlayerNpc(false).GetAdvisorsCouncil();
        if (council != null)
        {
            // No free seat clears the note, one uses a text without a number, and three would put
            // 3 into the plural text.
            AdvisorsButton.Note = council.CountFreeSeats() switch
            {
                0 => "",
                1 => Warn("kingdom_note_seats"),
                var seats => $"<color=accent>{GetString("kingdom_note_seats_many", seats)}</color>",
            };
        }

        // Only the first research in the list is shown, by its percentage. With none running, the
        // reminder goes to players who have a council of their own; others see an empty note.
        var research = kingdom.GetTechnologies().ListResearches.FirstOrDefault();
        ResearchButton.Note = research != null ? GetString("common_percent", research.ProgressPercentage)
            : council == null ? "" : Warn("kingdom_note_research");
        var forge = VeyrandForgeEngine.Instance;
        if (ForgeButton.Enabled && forge.HasUnlockedForge() && forge.HasLootToCollect())
        {
            ForgeButton.Note = Warn("kingdom_note_carts");
        }

        LawsButton.Note = kingdom.IsProposingNewLaw() ? Warn("kingdom_note_vote") : "";
    }

    private string Warn(string key) => $"<color=accent>{GetString(key)}</color>";
}
