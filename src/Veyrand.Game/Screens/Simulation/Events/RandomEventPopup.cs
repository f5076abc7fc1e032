using System.Globalization;
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Art;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using Reward = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>Something that befalls the player: a picture, a story, and the answers that he can give.</summary>
public sealed partial class RandomEventPopup : GamePopup
{
    private const int HighestImage = 520;
    private const int LowestImage = 300;
    private const int LowestText = 200;
    private const int WindowMargin = 40;
    private const int PortraitSpace = 164;
    private const float SecondsBeforeNumbersCount = 0.7f;

    private readonly Answer<bool> selectionTask = new(false);
    private VeyrandTriggerEvent triggerEvent;
    private VeyrandNpc player;
    private bool isOutcomeShown;
    private float secondsToRead;
    private int fittedHeight;

    public Widget ImageFrame;
    public Picture EventImage;
    public string DefaultEventImageSprite = "events/court";
    public RichLabel Title;
    public ScrollView TooLongTextScrollView;
    public RichLabel EventText;
    public RichLabel OutcomeLabel;
    public RichLabel GuardianLabel;
    public Button TopRightCloseButton;
    public CanvasGroup ActionButtonsContainerCanvas;
    public Container ActionButtonsContainer;
    public Widget Heading;
    public AvatarView TargetPortraitAvatarView;
    public RichLabel TargetPortraitNameLabel;

    /// <summary>For events that bring no sound of their own.</summary>
    public List<AudioClip> ListGenericShowSfx = [new("page-1")];

    /// <summary>Keeps a click meant for the map from answering the event.</summary>
    public int DelayBeforeButtonsAppearMs = 250;

    /// <summary>What the player's answer brought, once the event is closed; nothing for an answer that the dice decided.</summary>
    public IReadOnlyList<Reward> AppliedRewards { get; private set; } = [];

    /// <summary>Leaves the place on the left to the screen that is open there.</summary>
    public bool IsAside
    {
        get;
        set
        {
            field = value;
            CanvasGroup.HorizontalAlignment = value ? HorizontalAlignment.Right : HorizontalAlignment.Center;
        }
    }

    /// <summary>Shows the event; done when it is closed.</summary>
    public Task<bool> Show(VeyrandTriggerEvent triggerEvent, ScreenManager screenManager)
    {
        this.triggerEvent = triggerEvent;
        player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        ShouldDestroyAfterHide = true;
        Logger.Log("Showing event " + triggerEvent.Title);
        DataContainer.Instance.AnalyticsSender?.AddUserPropertyToAnalytics("random_event", triggerEvent.Id);

        var picture = UiResources.Art.Has(triggerEvent.Image?.Name) ? triggerEvent.Image.Name : DefaultEventImageSprite;
        var faith = player == null ? null : VeyrandReligionEngine.Instance.ReligionMetadatas?.GetReligionById(player.CurrentReligionId);
        picture = EventScenes.ForFaith(picture, faith?.Type ?? VeyrandReligionMetadata.ReligionType.None);
        EventImage.Sprite = picture.StartsWith("events/", StringComparison.Ordinal) ? StoryPicture.Tell(picture, triggerEvent, player) : picture;
        Vezavodadodiz.Cover(EventImage, triggerEvent.RemoteImageUrl, Vezavodadodiz.PageSize);
        Title.Text = TransformText(triggerEvent.GetTitle());
        UpdateEventText(TransformText(triggerEvent.GetText(), shouldTransformFirstLetter: true));
        ShowTarget();
        ShowStakeOfWar();
        ShowUseOfDiscovery();
        ShowEnd();
        foreach (var label in new[] { EventText, TargetPortraitNameLabel })
        {
            label.AddComponent<LinkableText>().ScreenManager = screenManager;
        }

        TopRightCloseButton.Visible = triggerEvent.AllowsTopCloseButton || GamePlatform.Host.IsDebugBuild;
        base.Show();
        PlayShowSound();
        AddChoices();
        Run(() => ShowButtons(DelayBeforeButtonsAppearMs));
        return selectionTask.Ask();
    }

    public override void Hide()
    {
        base.Hide();

        // The second half of a double click is not meant for the map behind.
        AnimationUtils.SetBlocking(Widget, true);
        selectionTask.Dismiss();
    }

    // It must be answered. A screen that was opened from it can be closed, though.
    protected override bool OnEscape()
    {
        if (isOutcomeShown && !IsAside)
        {
            Hide();
        }

        return !IsAside;
    }

    protected override void Update(float seconds)
    {
        if (fittedHeight != Stage.Current.Root.ActualBounds.Height)
        {
            FitIntoWindow();
        }

        // The same keys set the game's speed: a press that comes with the event was meant for that.
        secondsToRead = ActionButtonsContainerCanvas.IsInteractive ? secondsToRead + seconds : 0f;
        if (secondsToRead == 0f)
        {
            return;
        }

        // Where there is nothing to choose, Enter goes on.
        var answers = ActionButtonsContainer.Widgets;
        var number = answers.Count == 1 && WasEnterPressed ? 1 : secondsToRead < SecondsBeforeNumbersCount ? 0 : TakeNumber(Math.Min(9, answers.Count));
        if (number > 0)
        {
            answers[number - 1].GetComponent<EventChoiceView>().ChoiceButton.Click();
        }
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        selectionTask.Dismiss();

        // Each story has a picture for every cast and season; the next one will want another.
        UiResources.Art.Forget(EventImage.Sprite);
    }

    private static string TransformText(string text, bool shouldTransformFirstLetter = false)
    {
        text = DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(text ?? "", '|').FromHtmlComplete();
        if (!shouldTransformFirstLetter || text.Length == 0 || !char.IsLetter(text[0]))
        {
            return text;
        }

        var initial = WholeLetters.GetLengthAt(text, 0);
        return $"<size=200%><b>{text[..initial].ToUpper(CultureInfo.CurrentCulture)}</b></size>{text[initial..]}";
    }

    // Not by the game's dice: a sound must not change what happens next.
    private void PlayShowSound()
    {
        var sounds = triggerEvent.ListPossibleSfx.Count > 0 ? triggerEvent.ListPossibleSfx : ListGenericShowSfx;
        FxManager.Instance?.PlaySound(sounds[Random.Shared.Next(sounds.Count)], false, 1f, false);
    }

    private void UpdateEventText(string text)
    {
        EventText.Text = text;
        TooLongTextScrollView.ScrollToTop();
    }

    /// <summary>The picture gives way to a long story; what still has no room is scrolled.</summary>
    private void FitIntoWindow()
    {
        fittedHeight = Stage.Current.Root.ActualBounds.Height;
        ImageFrame.Height = HighestImage;
        TooLongTextScrollView.MaxHeight = null;
        var tooHigh = CanvasGroup.Measure(new Point(CanvasGroup.Width ?? 0, int.MaxValue / 2)).Y - fittedHeight + (2 * WindowMargin);
        ImageFrame.Height = Math.Clamp(HighestImage - Math.Max(0, tooHigh), LowestImage, HighestImage);
        var stillTooHigh = tooHigh - (HighestImage - LowestImage);
        if (stillTooHigh > 0)
        {
            var width = (CanvasGroup.Width - CanvasGroup.Margin.Width - CanvasGroup.Padding.Width) ?? 0;
            var room = Math.Max(LowestText, EventText.Measure(new Point(width, int.MaxValue / 2)).Y - stillTooHigh);
            TooLongTextScrollView.MaxHeight = EventText.GetHeightOfWholeLines(width, room);
        }
    }

    /// <summary>The stories of a war's beginning and its end are the same for a county, a crown or the taxes.</summary>
    private void ShowStakeOfWar()
    {
        if (triggerEvent.Trigger == VeyrandTriggerEvent.TriggerEvent.WarPlayerAttacked && triggerEvent.GetWarFromParameters() is { TargetJob: not null } begun)
        {
            OutcomeLabel.Text = WarTexts.GetReason(begun);
            OutcomeLabel.Visible = true;
            return;
        }

        if (player == null
            || triggerEvent.Trigger is not (VeyrandTriggerEvent.TriggerEvent.WarEndVictory or VeyrandTriggerEvent.TriggerEvent.WarEndDefeat)
            || triggerEvent.GetWarFromParameters() is not { Type: VeyrandWar.WarType.Conquest, TargetJob: { } title } war)
        {
            return;
        }

        var hasChangedHands = war.HasOffenseWon(VeyrandZizedEngine.WAR_SCORE_END);
        var holder = VeyrandCharacterEngine.Instance.GetNpcById(hasChangedHands ? war.OriginAttackerId : war.OriginTargetId);
        OutcomeLabel.Text = GetString("war_end_stake", RichText.Escape(title.GetLabel(player, VeyrandGameEngine.Instance.World, false)).Bold());
        if (holder is { IsDead: false })
        {
            OutcomeLabel.Text += "<br>" + GetString(hasChangedHands ? "war_end_stake_won" : "war_end_stake_kept", RichText.Escape(holder.GetDisplayName()));
        }

        if (triggerEvent.GetReparationsFromParameters() is > 0 and var reparations)
        {
            OutcomeLabel.Text += "<br>" + GetString("war_end_reparations", reparations).FromHtmlComplete();
        }

        OutcomeLabel.Visible = true;
    }

    /// <summary>The story names what was discovered; this tells what it's good for, in words that are meant for a king.</summary>
    private void ShowUseOfDiscovery()
    {
        if (triggerEvent.Trigger == VeyrandTriggerEvent.TriggerEvent.TechResearchCompleted
            && VeyrandTechEngine.Instance.GetTechnologyByName(triggerEvent.GetDiscoveryFromParameters()) is { } technology)
        {
            var isKing = player?.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true };
            OutcomeLabel.Text = (isKing ? technology.GetDescription() : GetString("research_told_to_king", technology.GetDescription())).FromHtmlComplete();
            OutcomeLabel.Visible = true;
        }
    }

    private void ShowEnd()
    {
        if (triggerEvent.GetOutcomeFromParameters() is { } end)
        {
            OutcomeLabel.Text = RichText.WithoutLinks(end.FromHtmlComplete());
            OutcomeLabel.Visible = true;
        }
    }

    private void ShowTarget()
    {
        var target = triggerEvent.ShouldDisplayTargetPortrait ? triggerEvent.GetNewcomer() ?? triggerEvent.GetTargetNpc() : null;
        var isShown = target is { IsDead: false };
        TargetPortraitAvatarView.SetActive(isShown);
        TargetPortraitNameLabel.Visible = isShown;
        Heading.Margin = new Thickness(isShown ? PortraitSpace : 0, 0, 0, 0);
        if (isShown)
        {
            TargetPortraitAvatarView.SetNpc(target);
            TargetPortraitNameLabel.Text = $"{GetSacredTitle(target)} {target.GetDisplayName(true, true, true)}".Trim();
        }
    }

    /// <summary>"Archbishop" for the priest in the player's council; a name alone does not say who that is.</summary>
    private string GetSacredTitle(VeyrandNpc npc)
    {
        var faiths = VeyrandReligionEngine.Instance.ReligionMetadatas;
        return npc.IsRuling() || npc.Id != player?.GetAdvisorsCouncil()?.ReligiousAdvisorId ? null
            : faiths.GetReligionById(VeyrandGameEngine.Instance.World?.GetKingdomById(player.CurrentKingdomId)?.MainReligionId)?.KingJobNameText?.GetText();
    }
}
