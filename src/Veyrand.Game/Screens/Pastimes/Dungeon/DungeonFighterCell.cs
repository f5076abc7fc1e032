using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>One who fights below the ground, with what is left of him.</summary>
public sealed class DungeonFighterCell : OrvantaComponent
{
    private const int ShakeWidth = 12;

    private VeyrandDungeonCharacter character;
    private int shownHealth;

    public Container Fighter;
    public AvatarView AvatarView;
    public RichLabel NameLabel;
    public CorgiProgressBar HealthBar;
    public Picture DeadIcon;

    public void SetCharacter(VeyrandDungeonCharacter fighter)
    {
        character = fighter;
        shownHealth = fighter.CurrentHealth;
        if (fighter is VeyrandDungeonMonster monster)
        {
            AvatarView.SetGenericAvatar();
            AvatarView.AvatarImage.Sprite = monster.GetAvatarSprite()?.Name;
            Vezavodadodiz.Cover(AvatarView.AvatarImage, monster.GetRemoteAvatar(), Vezavodadodiz.IconSize);
        }
        else if (fighter is VeyrandDungeonNpcProfile profile && VeyrandCharacterEngine.Instance.GetNpcById(profile.NpcId) is { } npc)
        {
            AvatarView.SetNpc(npc);
        }
        else
        {
            AvatarView.SetAvatar(fighter.GetAvatar());
        }

        NameLabel.Text = RichText.Escape(fighter.Name);
        UpdateUi();
    }

    public void UpdateUi()
    {
        HealthBar.Widget.Visible = !character.IsDead;
        DeadIcon.Visible = character.IsDead;
        AvatarView.AvatarImage.Opacity = character.IsDead ? 0.45f : 1f;
        HealthBar.UpdateBar(Math.Max(0, character.CurrentHealth), 0, character.TotalHealth, true, true);
        if (character.CurrentHealth < shownHealth)
        {
            Fighter.Left = -ShakeWidth;
            Fighter.MoveTo(ShakeWidth, Fighter.Top, 0.05f).Loop(4, true).OnDone(() => Fighter.Left = 0);
        }

        shownHealth = character.CurrentHealth;
    }

    public void Refresh()
    {
        if (character != null)
        {
            UpdateUi();
        }
    }
}
