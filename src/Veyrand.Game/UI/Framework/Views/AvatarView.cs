namespace Veyrand.Game;

/// <summary>A character's portrait in its frame, with the mark of the dead.</summary>
public sealed class AvatarView : OrvantaComponent
{
    private const string PortraitFolder = "gfx/Portraits/";

    public string GenericAvatarSprite = "nobody";
    public Picture AvatarImage;
    public Picture SpecialFrame;
    public Picture DeadIcon;

    public void SetAvatar(string path)
    {
        var name = PortraitFolder + path;
        AvatarImage.Sprite = UiResources.Art.Has(name) ? name : GenericAvatarSprite;
        SpecialFrame.Visible = false;
        DeadIcon.Visible = false;
    }

    public void SetNpc(VeyrandNpc npc)
    {
        SetAvatar(npc.GetAvatar());
        SpecialFrame.Visible = npc.IsPlayer;
        DeadIcon.Visible = npc.IsDead;
    }
}
