/*
 * Shows the player's knight and leads from him to the shop, the rankings, the lists and the
 * dialogs that change him. OnNavigateTo fetches selectedKnight from the engine; without a living
 * knight it hides the content and asks about hiring one, otherwise UpdateUi draws the page.
 * Handlers that alter the knight call UpdateUi afterwards, which also runs ShowSupport and
 * ShowEntry. The click handlers read selectedKnight without a null test, so they need a knight to
 * be there.
 */
using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using CompetitionTypes = Veyrand.Core.Pastimes.VeyrandCompetitionMetadata.CompetitionTypes;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The player's knight: what he can do, wears and rides, and the way into the lists.</summary>
public sealed partial class TournamentKnightScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Fetched afresh on each OnNavigateTo, and null when the player has no knight.
    /// </summary>
    private VeyrandTournamentKnight selectedKnight;

    public Container Content;
    public AvatarView HeaderAvatarView;
    public RichLabel HeaderKnightNameLabel;
    public RichLabel HeaderKnightTitlesLabel;
    public TrainingStarsContainer HeaderLevelTrainingStars;
    public Figure HeaderStatsAttackLabel;
    public Figure HeaderStatsDefenseLabel;
    public Figure HeaderStatsVitalityLabel;
    public Figure HeaderStatsLanceLabel;
    public Figure HeaderStatsSwordLabel;
    public Figure HeaderStatsAxeLabel;
    public Figure HeaderStatsArcheryLabel;
    public CorgiProgressBar XpProgressBar;
    public RichLabel XpLabel;
    public Button TrainingButton;
    public Button LevelUpButton;
    /// <summary>
    /// The order matters: cell 0 is the armour, and each index is cast to a competition type.
    /// </summary>
    public TournamentItemCell[] ItemCells;
    public VerticalStackPanel ActionContainer;
    public Button ActionButtonText;
    public RichLabel ActionHint;

    private static VeyrandTournamentEngine Engine => VeyrandTournamentEngine.Instance;

    private static VeyrandTournamentsMetadatas Catalogue => Engine.TournamentsMetadatas;

    public static string GetScreenLink() => "Tournaments/TournamentKnight";

    public override string GetScreenNameForAnalytics() => "SCREEN_TOURNAMENT";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Runs before the knight is fetched, so whatever the check alters is already settled when
        // the page is drawn.
        Engine.CheckTiedNpcIntegrity();
        selectedKnight = Engine.GetPlayerKnight();
        // A dead knight is treated like a missing one: both lead to the question about hiring.
        if (selectedKnight is null or { IsDead: true })
        {
            ShowKnight(false);
            Run(AskToHireNewKnight);
            return;
        }

        ShowKnight(true);
        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        // A knight who dies while the page is open closes it. A living one gets a fresh ShowEntry,
        // as the days until the opening run down; a null knight skips both, since ShowEntry reads
        // him.
        if (selectedKnight is { IsDead: true })
        {
            OnBackPressed();
        }
        else if (selectedKnight != null)
        {
            ShowEntry();
        }
    }

    public void OnMenuClick() => Run(async () =>
    {
        // Cases match the position of the entries in the string list, so reordering that list
        // changes what they do. A negative index matches no case.
        switch (await OpenOptionsMenu(selectedKnight.GetCompleteName(), "tournaments_knight_menu"))
        {
            case 0:
                OnRenameClick();
                break;
            case 1:
                OnDismissClick();
                break;
        }
    });

    public void OnRenameClick() => Run(async () =>
    {
        // A knight tied to an NPC keeps his name; the player gets a message and no dialog.
        if (selectedKnight.IsTiedToNpc)
        {
            ToastWithTranslation("tournaments_knight_rename_npc");
            return;
        }

        var name = await RenameNpcDialog.CreateInstance(new UiTemplate("UI/Dialogs/RenameNpcDialog"), this).Show(selectedKnight, false);
        // A null, empty or unchanged name leaves the knight alone and needs no redraw.
        if (!string.IsNullOrEmpty(name) && name != selectedKnight.FirstName)
        {
            selectedKnight.FirstName = name;
            UpdateUi();
        }
    });

    public void OnDismissClick() => Run(async () =>
    {
        if (await DisplayConfirmPopup(GetString("tournaments_knight_dismiss"), GetString("tournaments_knight_dismiss_hint", selectedKnight.GetCompleteName())))
        {
            // The dismissed knight must not be drawn again, so the screen finishes and UpdateUi is
            // not called.
            Engine.PlayerDismissesKnight(selectedKnight);
            PlaySound(FxManager.AvailableSounds.FAILURE);
            Finish();
        }
    });

    public void OnAvatarClick() => Run(async () =>
    {
        var picker = InstantiateTemplate<NpcAvatarPicker>(null, Canvas);
        picker.ShouldDestroyAfterHide = true;
        var avatar = await picker.Show(selectedKnight);
        // Without a chosen avatar the old one stays.
        if (!string.IsNullOrEmpty(avatar))
        {
            selectedKnight.Avatar = avatar;
            UpdateUi();
        }
    });

    public void OnLeaderboardsClick() => GetScreenManager().LoadScreen(TournamentLeaderboardScreen.GetScreenLink());

    public void OnStatsClick() => NavigateToScreen(TournamentStatsScreen.GetScreenLink());

    public void OnShopClick() => NavigateToScreen(TournamentItemsShopScreen.GetScreenLink());

    /// <summary>
    /// The same number serves twice: index 0 marks the armour, and index 2 asks for the items of
    /// competition type 2.
    /// </summary>
    public void OnItemClick(int index) =>
        NavigateToScreen(TournamentItemsShopScreen.GetScreenLink(), new TournamentItemsArgs(index == 0, (CompetitionTypes)index));

    protected override void OnCreated()
    {
        for (var i = 0; i < ItemCells.Length; i++)
        {
            // The loop variable is shared by the handlers, so without this copy each click would
            // pass ItemCells.Length.
            var index = i;
            ItemCells[i].CellButton.Clicked += () => OnItemClick(index);
        }
    }

    // Without a knight there is only the question.
    private void ShowKnight(bool isThere)
    {
        // Overwrites the visibility of each direct child of Content, so UpdateUi has to run
        // afterwards to hide again what should not show.
        foreach (var part in Content.Widgets)
        {
            part.Visible = isThere;
        }
    }

    private async Task AskToHireNewKnight()
    {
        var isWanted = await DisplayConfirmPopup(GetString("tournaments_title"), GetString("tournaments_no_knight"), false, new Sprite("events/tournament"));
        // The page finishes whatever the answer. The flag is false when the candidates screen is
        // about to open and true when the player declines.
        Finish(!isWanted);
        if (isWanted)
        {
            NavigateToScreen(TournamentCandidatesScreen.GetScreenLink());
        }
    }

    /// <summary>
    /// Redraws the whole page from selectedKnight, who must not be null.
    /// </summary>
    private void UpdateUi()
    {
        HeaderAvatarView.SetNpc((VeyrandNpc)selectedKnight);
        HeaderKnightNameLabel.Text = RichText.Escape(selectedKnight.GetCompleteName());
        HeaderKnightTitlesLabel.Text = selectedKnight.GetTitles();
        HeaderKnightTitlesLabel.Visible = HeaderKnightTitlesLabel.Text.Length > 0;
        HeaderLevelTrainingStars.SetLevel(selectedKnight.Level);
        HeaderStatsAttackLabel.Text = Write(selectedKnight.AttributeAttack);
        HeaderStatsDefenseLabel.Text = Write(selectedKnight.AttributeDefense);
        HeaderStatsVitalityLabel.Text = Write(selectedKnight.AttributeVitality);
        HeaderStatsLanceLabel.Text = Write(selectedKnight.WeaponLance);
        HeaderStatsSwordLabel.Text = Write(selectedKnight.WeaponSword);
        HeaderStatsAxeLabel.Text = Write(selectedKnight.WeaponAxe);
        HeaderStatsArcheryLabel.Text = Write(selectedKnight.WeaponArchery);

        var nextLevel = selectedKnight.GetXpRequiredForNextLevel(Catalogue);
        // The bar covers the present level only: with its ends at 100 and 300, a knight with 200
        // points stands halfway.
        XpProgressBar.UpdateBar(selectedKnight.Xp, selectedKnight.GetXpRequiredForLevel(Catalogue, selectedKnight.Level - 1), nextLevel);
        // At the highest level there is no next threshold worth naming, so a fixed text replaces
        // the figures.
        XpLabel.Text = selectedKnight.Level == VeyrandTournamentKnight.MAX_LEVEL
            ? GetString("tournaments_xp_full")
            : GetString("tournaments_xp", selectedKnight.Xp, nextLevel);
        LevelUpButton.Visible = selectedKnight.SkillPointsToSpend > 0;
        LevelUpButton.Text = GetString("tournaments_level_up_button", selectedKnight.SkillPointsToSpend);
        // Training is offered only once the skill points are spent, so the two buttons never show
        // together. LevelUpButton.Visible is read here and must be set first.
        TrainingButton.Visible = selectedKnight.CanBeTrained && !LevelUpButton.Visible;
        ShowSupport();
        ShowEntry();
        for (var i = 0; i < ItemCells.Length; i++)
        {
            // Null means that nothing hangs in this slot, and the cell shows its empty hook.
            var item = selectedKnight.GetItemForCompetition((CompetitionTypes)i);
            if (item == null)
            {
                ItemCells[i].SetEmptyView(i);
            }
            else
            {
                // SetOwned is not called afterwards, so a worn piece shows its price here and no
                // marker.
                ItemCells[i].SetItem(item, Engine.GetItemRarityColor(item), Catalogue.GetItemPrice(item));
            }
        }
    }

    private static string Write(int number) => number.ToString(CultureInfo.CurrentCulture);
}
