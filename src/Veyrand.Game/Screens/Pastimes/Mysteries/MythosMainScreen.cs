/*
 * Shows the great old ones on two pages of one screen: the list, and the details of one of them.
 * AddCell asks the engine for each one's state and OnOldOneClick goes by it: an unlocked one opens
 * the details, one under investigation only gives a toast, and another leads to
 * AskToStartInvestigation. The pages share currentPage and selectedOldOneMetadata, and UpdateUi
 * fills the details only while that page is open.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The great old ones: whom the family has found out about, who is being looked for, and who had better be left alone.</summary>
public sealed class MythosMainScreen : AbstractPickerScreen<VeyrandMythosGreatMetadata, MythosOldOneCell>
{
    private const float FadeSeconds = 0.25f;

    private static readonly Sprite DefaultHeaderSprite = new("events/magic");

    private MythosPages currentPage;
    /// <summary>
    /// Null until an unlocked old one is clicked; UpdateDetails reads it without a check, so it
    /// must be set before the Details page is filled.
    /// </summary>
    private VeyrandMythosGreatMetadata selectedOldOneMetadata;

    /// <summary>
    /// Indexed by MythosPages, so the order here must be List, then Details.
    /// </summary>
    public Container[] Pages;
    public Picture HeaderImage;
    public RichLabel DescriptionTitle;
    public RichLabel DescriptionSubtitle;
    public Picture DescriptionIcon;
    public RichLabel DescriptionLabel;
    public CorgiProgressBar InvestigationProgressBar;
    public Container TargetCard;
    public AvatarView TargetAvatar;
    public RichLabel TargetLabel;

    public enum MythosPages
    {
        List = 0,
        Details = 1,
    }

    private static VeyrandMythosEngine Engine => VeyrandMythosEngine.Instance;

    public static string GetScreenLink() => "Magic/MythosMain";

    public override string GetScreenNameForAnalytics() => "SCREEN_MYTHOS";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            // ShowPage and not ChangePage: currentPage starts as List, so ChangePage would see no
            // change and leave the pages' visibility untouched.
            ShowPage(MythosPages.List);
        }

        base.OnNavigateTo(args, fromBack);
    }

    /// <summary>From a great old one back to the list, and only from there out of the screen.</summary>
    public override void OnBackPressed()
    {
        if (currentPage == MythosPages.Details)
        {
            OnCloseDetailsClick();
            return;
        }

        base.OnBackPressed();
    }

    public void OnCloseDetailsClick()
    {
        ChangePage(MythosPages.List);
        UpdateUi();
    }

    protected override string GetTitle() => GetString("mythos_title");

    protected override List<VeyrandMythosGreatMetadata> GetItems() => Engine.MythosMetadatas.ListGreatOneMetadatas;

    protected override void UpdateUi()
    {
        base.UpdateUi();
        if (currentPage == MythosPages.Details)
        {
            UpdateDetails();
        }
    }

    protected override MythosOldOneCell AddCell(VeyrandMythosGreatMetadata item)
    {
        var cell = base.AddCell(item);
        var isUnlocked = Engine.IsGreatOldOneUnlocked(item.Id);
        var isInvestigating = Engine.IsCurrentlyInvestigating(item.Id);
        cell.SetOldOneMetadata(item, isUnlocked, isInvestigating, Engine.GetInvestigationProgress());
        // An unlocked or investigated old one carries no refusal, as a click on it leads elsewhere
        // than to the question of starting.
        cell.CellButton.Refusal = isUnlocked || isInvestigating ? null : GetRefusal(item);
        cell.CellButton.RemoveAllListeners();
        // The two flags are fixed when the cell is built, so a change of state reaches the click
        // only once AddCell runs again.
        cell.CellButton.Clicked += () => OnOldOneClick(item, isUnlocked, isInvestigating);
        return cell;
    }

    private void OnOldOneClick(VeyrandMythosGreatMetadata oldOne, bool isUnlocked, bool isInvestigating)
    {
        if (isUnlocked)
        {
            selectedOldOneMetadata = oldOne;
            ChangePage(MythosPages.Details);
            UpdateUi();
        }
        else if (isInvestigating)
        {
            ToastWithTranslation("mythos_in_progress_locked");
        }
        else
        {
            Run(() => AskToStartInvestigation(oldOne));
        }
    }

    private void ChangePage(MythosPages page)
    {
        if (page != currentPage)
        {
            ShowPage(page);
            Pages[(int)page].Opacity = 0f;
            Pages[(int)page].FadeTo(1f, FadeSeconds);
        }
    }

    private void ShowPage(MythosPages page)
    {
        currentPage = page;
        for (var i = 0; i < Pages.Length; i++)
        {
            Pages[i].Visible = i == (int)page;
        }
    }

    private void UpdateDetails()
    {
        var oldOne = selectedOldOneMetadata;
        var isInvestigating = Engine.IsCurrentlyInvestigating(oldOne.Id);
        Vezavodadodiz.ShowArtOrAddress(HeaderImage, oldOne.EventImageUrl, DefaultHeaderSprite.Name);
        DescriptionTitle.Text = oldOne.GetName();
        DescriptionSubtitle.Text = oldOne.GetSubtitle();
        DescriptionIcon.Sprite = oldOne.Icon?.Name;
        InvestigationProgressBar.Widget.Visible = isInvestigating;
        // A target is looked up only during an investigation; the card stays hidden for a null or
        // dead one.
        var target = isInvestigating ? GetNpcById(Engine.GetMythosData().NpcTargetId) : null;
        TargetCard.Visible = target is { IsDead: false };
        if (TargetCard.Visible)
        {
            TargetAvatar.SetNpc(target);
            TargetLabel.Text = GetString("mythos_target", RichText.Escape(target.GetDisplayName(false, true)));
        }

        if (isInvestigating)
        {
            DescriptionLabel.Text = GetString("mythos_in_progress_details", oldOne.GetName());
            // The bar runs from 0 to RequiredProgress: if 20 were required, a progress of 5 would
            // fill a quarter.
            InvestigationProgressBar.UpdateBar(Engine.GetInvestigationProgress(), 0f, Engine.MythosMetadatas.RequiredProgress);
        }
        else
        {
            // An old one on this page that is not being investigated is a finished one, so its
            // data is expected here and read without a null check.
            var finished = Engine.GetFinishedOldOneData(oldOne.Id);
            DescriptionLabel.Text = GetString(
                "mythos_finished", oldOne.GetName().Bold(), RichText.Escape(finished.NpcFinishedFirstName)
                    .Bold(), $"{GetWorld().GetCurrentYear(finished.DayFinished)}");
        }
    }

    private string GetRefusal(VeyrandMythosGreatMetadata oldOne)
    {
        var player = GetPlayerNpc(false);
        // The first reason that applies is the one shown, so a running investigation hides the
        // reasons of age or of the ultimate old one. Null means that the search may begin.
        return Engine.IsCurrentlyInvestigating() ? GetString("mythos_locked_other", Engine.GetCurrentGreatOldOneMetadata()?.GetName())
            : oldOne.IsUltimateGreatOne && !Engine.CanUnlockUltimateGreatOldOne() ? GetString("mythos_locked_cthulhu")
            : !player.IsOfAge ? GetString("mythos_locked_age")
            : !Engine.CanNpcInvestigate(player) ? GetString("mythos_locked_already")
            : null;
    }

    private async Task AskToStartInvestigation(VeyrandMythosGreatMetadata oldOne)
    {
        // Asked afresh, for the state may have changed since the cell was built.
        if (GetRefusal(oldOne) is { } refusal)
        {
            Toast(refusal);
            return;
        }

        var player = GetPlayerNpc(false);
        var question = GetString(
            "mythos_start_confirm", oldOne.UnlockPrice, oldOne.GetName().Bold(), GetStringArray("npc_attributes")[(int)oldOne.BonusAttribute].Trim().Bold());
        question += WarnOfDebt(oldOne.UnlockPrice);
        // StartInvestigation runs only after a yes, since || stops at a declined popup; if it
        // returns false, no success is told either.
        if (!await DisplayConfirmPopup(oldOne.GetName(), question, headerSprite: DefaultHeaderSprite) || !Engine.StartInvestigation(player, oldOne))
        {
            return;
        }

        PlaySound(FxManager.AvailableSounds.SUCCESS);
        await DisplayConfirmPopup(oldOne.GetName(), oldOne.GetUnlockText(), true, DefaultHeaderSprite);
        // From the list page this leaves the screen; only on Details would it go back to the list.
        OnBackPressed();
    }
}
