using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A voyage on offer, or one that is under way.</summary>
public sealed class ExpeditionCell : OrvantaComponent
{
    private const int DaysPerStep = 14;

    private Action onClick;

    public Button CellButton;
    public Picture ViewImage;
    public RichLabel ExpeditionName;
    public Picture[] ExpeditionDifficultyIcons = [];
    public RichLabel DifficultyLabel;
    public RichLabel InProgressLabel;
    public CorgiProgressBar InProgressBar;
    public float AlphaFactor = 0.4f;

    public void SetExpedition(VeyrandExpedition expedition, Action onClick)
    {
        this.onClick = onClick;
        var engine = VeyrandExpeditionEngine.Instance;
        ViewImage.Sprite = VoyagePictures.Get(expedition);
        var route = VoyagePictures.GetRoute(expedition);
        ExpeditionName.Text = route > 1 ? GetString("expeditions_other_route", expedition.Name, route) : expedition.Name;
        DifficultyLabel.Text = GetStringArray("expeditions_difficulties")[(int)expedition.Difficulty];
        for (var i = 0; i < ExpeditionDifficultyIcons.Length; i++)
        {
            ExpeditionDifficultyIcons[i].Opacity = i <= (int)expedition.Difficulty ? 1f : AlphaFactor;
        }

        InProgressBar.SetActive(expedition.HasStarted);
        CellButton.Look = expedition.HasChoiceToMake ? "tile-on" : "tile";
        CellButton.Enabled = expedition.HasChoiceToMake || !expedition.HasStarted;
        if (!expedition.HasStarted)
        {
            InProgressLabel.Text = GetString(
                "expeditions_offer",
                expedition.GetStoriesCountForDifficulty(engine.ExpeditionsMetadatas, expedition.Difficulty),
                engine.GetExpeditionReward(expedition)).FromHtmlComplete();
            return;
        }

        InProgressBar.UpdateBar(expedition.OriginalDaysUntilNextStep - expedition.DaysUntilNextStep, 0, expedition.OriginalDaysUntilNextStep, false);
        InProgressLabel.Text = expedition.HasChoiceToMake
            ? $"<color=accent>{GetString("expeditions_news", expedition.CaptainNpc.GetCompleteName())}</color>"
            : GetString("expeditions_at_sea", expedition.CaptainNpc.GetCompleteName(), GetDaysUntilNews(expedition));
    }

    public void OnClick() => onClick();

    /// <summary>Ships make way once a fortnight.</summary>
    private static int GetDaysUntilNews(VeyrandExpedition expedition) =>
        (expedition.DaysUntilNextStep * DaysPerStep) - (VeyrandGameEngine.Instance.World.CurrenDayIndex % DaysPerStep);
}
