/*
 * Shows a portrait by choosing a drawn sprite or a remote picture, then setting tint, frame and
 * marks. Most setters end in Show, which settles all of these anew and leaves the picture to
 * ShowFace; the one for a GenericNpc calls ShowFace alone. The static GetSprite methods build the
 * sprite names from avatar, age and crown, and can be used without a view. The pictures and panels
 * must be assigned before any setter runs.
 */
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Platform;
using Veyrand.Game.Art;

namespace Veyrand.Game.UI;

/// <summary>Somebody's portrait in its frame, with the marks of the dead, of heroes and of the player's own character.</summary>
public sealed class AvatarView : OrvantaComponent
{
    private const string PortraitFolder = "portraits/";

    /// <summary>A face grows old in steps.</summary>
    private const int YearsPerFace = 5;

    private const int GreatFrameWidth = 32;
    private const int GreatMarkSize = 76;

    private static readonly Rgba ColorOfTheLiving = Rgba.White;
    private static readonly Rgba ColorOfTheDead = new(0.68f, 0.68f, 0.72f);

    private bool isGreat;

    public string GenericAvatarSprite = "nobody";
    public Picture AvatarImage;
    public Panel PlainFrame;
    public Panel SpecialFrame;
    public Picture DeadIcon;
    public Picture HeroIcon;

    /// <summary>True for the carved frame of a portrait that fills a page's corner.</summary>
    public bool IsGreat
    {
        get => isGreat;
        set
        {
            isGreat = value;
            PlainFrame.Background = UiResources.Theme.GetSurface("portrait-frame-great");
            SpecialFrame.Background = UiResources.Theme.GetSurface("portrait-frame-great-own");
            // The portrait is inset by the frame's width on each side, so that the carving does
            // not lie over the face.
            AvatarImage.Margin = new Thickness(GreatFrameWidth);
            foreach (var mark in new[] { DeadIcon, HeroIcon })
            {
                mark.Width = mark.Height = GreatMarkSize;
                // The marks sit 42 from the edges: 32 for the frame and 10 of air.
                mark.Margin = new Thickness(GreatFrameWidth + 10);
            }
        }
    }

    /// <summary>The name under which a face is drawn, at the age that its bearer has.</summary>
    public static string GetSprite(string avatar, int age) => $"{PortraitFolder}{avatar}#{age / YearsPerFace * YearsPerFace}";

    /// <summary>The name under which somebody is drawn today. Children take after the face that they will have.</summary>
    public static string GetSprite(VeyrandNpc npc)
    {
        // A child's name joins its present avatar to the last part of Avatar, so an Avatar ending
        // in "_12" adds "_12". A remote Avatar is an address and no face name, so nothing follows
        // the underscore then, nor when Avatar is null.
        var avatar = npc.IsOfAge ? npc.GetAvatar() : $"{npc.GetAvatar()}_{(Vezavodadodiz.IsRemote(npc.Avatar) ? null : npc.Avatar?.Split('_')[^1])}";
        // The age is rounded down to a step of five by integer division: at 23 the name ends in
        // "#20". The crown mark comes after the age.
        return GetSprite(avatar, npc.Age) + (IsCrowned(npc) ? PortraitLook.CrownMark : "");
    }

    /// <summary>
    /// A member whom the engine knows is drawn by age and crown; for others only the stored avatar
    /// is left, so the name has no age step.
    /// </summary>
    public static string GetSprite(FamilyNpc member) => FindLiving(member) is { } npc ? GetSprite(npc) : PortraitFolder + member.Avatar;

    /// <summary>
    /// Somebody without a job gives null, which fails the pattern and counts as uncrowned.
    /// </summary>
    public static bool IsCrowned(VeyrandNpc npc) => npc.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true };

    public void SetAvatar(string path) => Show(path, null, false, false);

    public void SetNpc(VeyrandNpc npc)
    {
        // Show hides the hero mark, so it has to be set after this call.
        Show(npc.GetAvatar(), GetSprite(npc), npc.IsDead, npc.IsPlayer, npc.CustomAvatarUrl);
        HeroIcon.Visible = npc.IsHeroNpc;
    }

    /// <summary>
    /// Frame, tint and marks stay as they were, since this does not go through Show.
    /// </summary>
    public void SetNpc(GenericNpc npc) => ShowFace(npc.GetAvatar(), GetSprite(npc.GetAvatar(), npc.Age), npc.CustomAvatarUrl);

    /// <summary>The living look in their family as they do everywhere else.</summary>
    public void SetFamilyNpc(FamilyNpc familyNpc, bool withDeathIcon)
    {
        var npc = FindLiving(familyNpc);
        // The flag governs the grey tint as well as the icon: without it a dead member is shown
        // like the living. A null sprite makes ShowFace fall back on the stored avatar.
        Show(familyNpc.Avatar, npc == null ? null : GetSprite(npc), withDeathIcon && familyNpc.IsDead, false, npc?.CustomAvatarUrl);
    }

    public void SetNpcHistory(VeyrandKingHistory kingHistory) =>
        Show(kingHistory.GetAvatar(), GetSprite(kingHistory.GetAvatar(), kingHistory.Age), true, false);

    public void SetGenericAvatar() => Show(null, null, false, false);

    private static VeyrandNpc FindLiving(FamilyNpc member) => member.IsVeyrandNpc ? VeyrandCharacterEngine.Instance.GetNpcById(member.Id) : null;

    private void ShowFace(string path, string sprite, string customUrl)
    {
        var isRemote = Vezavodadodiz.IsRemote(path);
        // A remote path cannot name a sprite, so it gives the generic face even when a sprite was
        // passed. Otherwise the sprite wins, then the path, and the generic face if both are
        // missing.
        AvatarImage.Sprite = isRemote ? GenericAvatarSprite
            : sprite ?? (string.IsNullOrEmpty(path) ? GenericAvatarSprite : PortraitFolder + path);
        // A custom picture goes before a remote avatar; with neither the url is null, and Cover is
        // still called with it.
        var url = Vezavodadodiz.IsRemote(customUrl) ? customUrl : isRemote ? path : null;
        AvatarImage.IsCut = url != null;
        Vezavodadodiz.Cover(AvatarImage, url, Vezavodadodiz.PageSize);
    }

    private void Show(string path, string sprite, bool isDead, bool isPlayer, string customUrl = null)
    {
        ShowFace(path, sprite, customUrl);
        AvatarImage.Color = isDead ? ColorOfTheDead : ColorOfTheLiving;
        DeadIcon.Visible = isDead;
        SpecialFrame.Visible = isPlayer;
        PlainFrame.Visible = !isPlayer;
        // Cleared so that a view used again does not keep the mark of the person shown before.
        HeroIcon.Visible = false;
    }
}
