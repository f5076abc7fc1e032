/*
 * Fills one row of the chronicles with an entry's text, the portrait of the character it is about
 * or else an icon, and the blazon of a kingdom if there is one. OnCreated fetches the link handler
 * from the text label. The screen that fills the row sets the halo, the new mark and the click
 * handlers itself, after SetChronicle.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>One entry of the chronicles, with whoever it is about.</summary>
public sealed class ChronicleCell : OrvantaComponent
{
    public Button CellButton;
    public Picture ActionHalo;
    public Button AvatarButton;
    public AvatarView ChronicleNpcAvatarView;
    public Picture ChronicleIcon;
    public KingdomBlazonView KingdomBlazonView;
    public RichLabel ChronicleText;
    public Picture NewMark;

    [SetByCode]
    public LinkableText LinkableText;

    public void SetChronicle(Chronicle chronicle, VeyrandNpc associatedNpc, ChroniclerMetadatas.ChroniclerTextSample metadata, VeyrandKingdom kingdom)
    {
        ChronicleText.Text = chronicle.Text.FromHtmlComplete();
        AvatarButton.Visible = associatedNpc != null;
        ChronicleIcon.Visible = associatedNpc == null;
        if (associatedNpc != null)
        {
            ChronicleNpcAvatarView.SetNpc(associatedNpc);
        }
        else
        {
            // The sprite "chronicle" stands in when the metadata, its icon or the icon's name is
            // null.
            ChronicleIcon.Sprite = metadata?.OptionalIcon?.Name ?? "chronicle";
        }

        KingdomBlazonView.SetActive(kingdom != null);
        if (kingdom != null)
        {
            KingdomBlazonView.SetKingdom(kingdom);
        }
    }

    protected override void OnCreated() => LinkableText = ChronicleText.GetComponent<LinkableText>();
}
