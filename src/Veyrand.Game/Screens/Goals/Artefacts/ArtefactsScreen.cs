using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Goals;

/// <summary>Leafs through the legendary objects: found, searched for, or still a secret.</summary>
public sealed class ArtefactsScreen : AbstractScreen
{
    private List<VeyrandArtefact> artefacts;
    private VeyrandArtefact selectedArtefact;
    private int selectedIndex;

    public CanvasGroup ArtefactCard;
    public Picture ArtefactCardImage;
    public Picture UnlockedCardGlow;
    public RichLabel ArtefactNameLabel;
    public RichLabel DescriptionLabel;
    public RichLabel BonusLabel;
    public RichLabel PositionLabel;
    public CanvasGroup ProgressBarContainer;
    public CorgiProgressBar ProgressBar;
    public RichLabel ProgressLabel;
    public Button UseButton;
    public float AnimationRotationDuration = 0.5f;

    private static VeyrandArtefactsEngine Engine => VeyrandArtefactsEngine.Instance;

    public static string GetScreenLink() => "CrossSave/Artefacts";

    public override string GetScreenNameForAnalytics() => null;

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        if (!fromBack)
        {
            artefacts = CatalogueShelf.Get<VeyrandArtefacts>("artefacts").ListArtefacts;
            selectedIndex = Math.Max(0, artefacts.FindIndex(artefact => artefact.Id == Engine.GetResearchedArtefactId()));
            selectedArtefact = artefacts[selectedIndex];
        }

        HoldGame();
        UpdateUi(false);
    }

    public void OnPreviousClick() => ChangeCurrentCard(-1);

    public void OnNextClick() => ChangeCurrentCard(1);

    public void ChangeCurrentCard(int bonus)
    {
        selectedIndex = (selectedIndex + bonus + artefacts.Count) % artefacts.Count;
        selectedArtefact = artefacts[selectedIndex];
        UpdateUi(true);
    }

    /// <summary>Gives the artefact to the player's character for the rest of this game.</summary>
    public void OnValidateClick()
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        if (player == null || !Engine.CanUseArtefactInSave(selectedArtefact.Id))
        {
            Logger.Log("This artefact can't be used in this save");
            return;
        }

        Engine.AddArtefactToCurrentSave(player, selectedArtefact);
        UpdateUi(false);
        Toast(GetString("artifacts_use_success", selectedArtefact.GetName(), player.GetDisplayName(false, false, false)));
    }

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        if (VeyrandWindow.Current.Keys.WasPressed(Keys.Left))
        {
            OnPreviousClick();
        }
        else if (VeyrandWindow.Current.Keys.WasPressed(Keys.Right))
        {
            OnNextClick();
        }
    }

    private void UpdateUi(bool animate)
    {
        if (animate)
        {
            // The card turns: at its edge the picture changes.
            ArtefactCard.ScaleTo(new Vector2(0f, 1f), AnimationRotationDuration, Ease.InSine).OnDone(() =>
            {
                ShowPicture();
                ArtefactCard.ScaleTo(1f, AnimationRotationDuration, Ease.OutSine);
                ArtefactCardImage.Scale = new Vector2(0.7f);
                ArtefactCardImage.ScaleTo(1f, 2 * AnimationRotationDuration, Ease.OutBack);
            });
        }
        else
        {
            ShowPicture();
        }

        var isRevealed = Engine.IsArtefactRevealed(selectedArtefact.Id);
        var effects = GetStringArray("artefact_effects");
        ArtefactNameLabel.Text = isRevealed ? selectedArtefact.GetName() : GetString("artifacts_secret");
        DescriptionLabel.Text = isRevealed ? selectedArtefact.GetDescription() : GetString("artifacts_secret_hint");
        BonusLabel.Text = isRevealed ? string.Join(", ", selectedArtefact.ListEffects.Select(effect => effects.ElementAtOrDefault((int)effect))) : "";
        PositionLabel.Text = $"{selectedIndex + 1}/{artefacts.Count}";
        DrawProgress();
    }

    private void DrawProgress()
    {
        UseButton.Visible = IsInGameScene() && Engine.CanUseArtefactInSave(selectedArtefact.Id);
        ProgressBarContainer.Visible = IsInGameScene() && selectedArtefact.Id == Engine.GetResearchedArtefactId();
        if (ProgressBarContainer.Visible)
        {
            var progress = Engine.GetResearchedArtefactProgress();
            ProgressBar.UpdateBar(progress, 0f, selectedArtefact.FragmentsRequired);
            ProgressLabel.Text = GetString("artifacts_research_progress", progress, selectedArtefact.FragmentsRequired);
        }
    }

    private void ShowPicture()
    {
        ArtefactCardImage.Sprite = UiResources.Art.Has(selectedArtefact.Image?.Name) ? selectedArtefact.Image.Name : "artefact";
        UnlockedCardGlow.Visible = Engine.HasUnlockedArtefact(selectedArtefact.Id);
    }
}
