/*
 * Draws one technology for the screens that list them. SetTechnology fills in the name,
 * description, unlocks and marks. SetOutlook or SetEffort then writes the line below. Those two
 * share EffortLabel, so the last one called decides what stands there: the history list calls
 * SetOutlook, the picker calls SetEffort.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A technology: what it gives, how rare it is, and what can be researched after it.</summary>
public sealed class TechnologyCell : OrvantaComponent
{
    public Button CellButton;
    public Picture CellFrame;
    public Picture TechnologyIcon;
    public RichLabel TechnologyLabel;
    public RichLabel TechnologyDescription;
    public RichLabel TechnologyUnlocks;
    public RichLabel EffortLabel;
    public Chip RecommendedTag;
    public Picture KnownMark;

    /// <summary>Shows it; those that the kingdom does not know yet are pale when <paramref name="isKnown"/> is false.</summary>
    public void SetTechnology(VeyrandTechnology technology, List<VeyrandTechnology> listUnlockedTechnologies, bool isRecommended, bool? isKnown = null)
    {
        // Colour and icon are found by the number of the rarity and of the type, so a new enum
        // value needs its own entry in both lists.
        var metadatas = VeyrandTechEngine.Instance.VeyrandTechnologyMetadatas;
        CellFrame.Color = metadatas.RarityColors[(int)technology.Rarity];
        TechnologyIcon.Sprite = metadatas.TechTypeIcons[(int)technology.Type].Name;
        // Null means that the question doesn't arise: full opacity here and no KnownMark below.
        // False gives 0.45 and no mark, true gives full opacity and the mark.
        TechnologyIcon.Opacity = isKnown == false ? 0.45f : 1f;
        TechnologyLabel.Text = technology.GetName();
        TechnologyDescription.Text = technology.GetDescription().FromHtmlComplete();
        TechnologyUnlocks.Text = listUnlockedTechnologies.Count == 0
            ? ""
            : GetString("tech_unlocks", string.Join(", ", listUnlockedTechnologies.Select(unlocked => unlocked.GetName())));
        TechnologyUnlocks.Visible = listUnlockedTechnologies.Count > 0;
        RecommendedTag.Visible = isRecommended;
        KnownMark.Visible = isKnown == true;
    }

    /// <summary>Tells why it can't be begun now; nothing for one that the kingdom knows.</summary>
    public void SetOutlook(TechnologyOutlook outlook)
    {
        // Stages without a case of their own give an empty text, which hides the label below.
        EffortLabel.Text = outlook.At switch
        {
            TechnologyOutlook.Stage.AtWork => GetString("tech_outlook_work"),
            TechnologyOutlook.Stage.Proposed => GetString("tech_outlook_proposed"),
            TechnologyOutlook.Stage.Waiting => GetString("tech_outlook_waiting"),
            TechnologyOutlook.Stage.NeedsTechnology => GetString("tech_outlook_first", outlook.Missing?.GetName()),
            TechnologyOutlook.Stage.NeedsKnowledge => GetString("tech_outlook_knowledge", outlook.Known, outlook.Needed),
            TechnologyOutlook.Stage.NeedsLaterAge => GetString("tech_outlook_age"),
            _ => "",
        };
        EffortLabel.Visible = EffortLabel.Text.Length > 0;
    }

    public void SetEffort(int points, int weeks)
    {
        // Shows the label again, since an earlier SetOutlook may have hidden it.
        EffortLabel.Text = GetString("tech_effort", points, weeks);
        EffortLabel.Visible = true;
    }
}
