/*
 * Draws one research slot, either with work under way or empty. SetResearch is given null for both
 * arguments when the slot is empty; research governs the bar and the cursor, while technology
 * governs the frame, icon and texts.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A technology being worked on; without one, a place where work could begin.</summary>
public sealed class ResearchCell : OrvantaComponent
{
    public Button CellButton;
    public Picture CellFrame;
    public Picture TechnologyIcon;
    public RichLabel ResearchName;
    public RichLabel ResearchHint;
    public CorgiProgressBar ProgressBar;
    public TutorialCursor TutorialCursor;

    public void SetResearch(VeyrandResearch research, VeyrandTechnology technology)
    {
        var metadatas = VeyrandTechEngine.Instance.VeyrandTechnologyMetadatas;
        ProgressBar.SetActive(research != null);
        TutorialCursor.SetActive(research == null);
        // The rarity's number is the index, so the colours must stand in the order of the enum; an
        // empty slot borrows the common colour.
        CellFrame.Color = metadatas.RarityColors[(int)(technology?.Rarity ?? VeyrandTechnology.TechnologyRarity.Common)];
        TechnologyIcon.Sprite = technology == null ? "research" : metadatas.TechTypeIcons[(int)technology.Type].Name;
        ResearchName.Text = technology?.GetName() ?? GetString("tech_research_none");
        ResearchHint.Text = technology == null ? GetString("tech_research_none_hint") : technology.GetDescription().FromHtmlComplete();
        if (research != null)
        {
            // An empty slot has no score to read, and its bar was switched off above.
            ProgressBar.UpdateBar(research.CurrentScore, 0, research.ScoreToReach);
        }
    }
}
