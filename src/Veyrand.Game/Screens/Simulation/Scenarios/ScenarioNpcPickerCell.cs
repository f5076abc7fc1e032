using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>A ruler whom the player may choose to be.</summary>
public sealed class ScenarioNpcPickerCell : OrvantaComponent
{
    public AvatarView AvatarView;
    public RichLabel NameLabel;
    public KingdomBlazonView KingdomBlazonView;
    public RichLabel KingdomNameLabel;
    public TalentsView Talents;

    public Action Clicked;

    public void SetNpc(VeyrandNpc npc, VeyrandKingdom kingdom)
    {
        AvatarView.SetNpc(npc);
        NameLabel.Text = npc.GetDisplayName();
        KingdomBlazonView.SetKingdom(kingdom);
        KingdomNameLabel.Text = GetString("scenario_picker_kingdom", kingdom.Name, kingdom.ComputedProvincesCount, npc.Age);
        Talents.SetNpc(npc);
    }

    public void OnClick() => Clicked();
}
