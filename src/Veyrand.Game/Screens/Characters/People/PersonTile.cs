using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A small portrait with a name and what the person is to somebody. A click opens the person's sheet.</summary>
public sealed class PersonTile : OrvantaComponent
{
    public AvatarView Avatar;
    public RichLabel RoleLabel;
    public RichLabel NameLabel;

    /// <summary>What a click does; null leaves the tile dead to the mouse.</summary>
    public Action Clicked { get; private set; }

    public void SetNpc(VeyrandNpc npc, string role, Action onClick)
    {
        Avatar.SetNpc(npc);
        Show(npc.FirstName, role, npc.GetDisplayName(), onClick);
    }

    /// <summary>Somebody whom only the chronicles still know.</summary>
    public void SetFamilyNpc(FamilyNpc npc, string role, Action onClick = null)
    {
        Avatar.SetFamilyNpc(npc, true);
        Show(npc.FirstName, role, npc.GetDisplayName(VeyrandGameEngine.Instance.World.GetKingdomById(npc.KingdomId)), onClick);
    }

    /// <summary>An empty place: nobody, or more people than there is room for.</summary>
    public void SetNobody(string text, string role, string hint, Action onClick)
    {
        Avatar.SetGenericAvatar();
        Show(text, role, hint, onClick);
    }

    public void OnClick() => Clicked?.Invoke();

    private void Show(string name, string role, string hint, Action onClick)
    {
        NameLabel.Text = name;
        RoleLabel.Text = role;
        Widget.Tooltip = hint;
        Clicked = onClick;
        Widget.Enabled = onClick != null;
    }
}
