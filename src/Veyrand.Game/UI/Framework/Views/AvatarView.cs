namespace Veyrand.Game;

/// <summary>A character's portrait in its frame, with the mark of the dead.</summary>
public sealed class AvatarView : OrvantaComponent
{
    private const string PortraitFolder = "portraits/";

    /// <summary>A face grows old in steps.</summary>
    private const int YearsPerFace = 5;

    [SetByCode]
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
        SetAvatar($"{npc.GetAvatar()}#{npc.Age / YearsPerFace * YearsPerFace}");
        SpecialFrame.Visible = npc.IsPlayer;
        DeadIcon.Visible = npc.IsDead;
    }
}
