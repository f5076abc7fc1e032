using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>One of two who fight: the face, the skill, the die, and how long it can go on.</summary>
public sealed class WarDuelNpcCell : OrvantaComponent
{
    private const int ShakeWidth = 14;
    private const float SparksSeconds = 0.5f;

    public Container Fighter;
    public AvatarView AvatarView;
    public Picture DamagesFx;
    public RichLabel NameLabel;
    public Figure WarLabel;
    public CorgiProgressBar HealthProgressBar;
    public Dice2DActor Die;

    public float RevealAnimationDurationS = 3f;
    public float RollSeconds = 0.8f;

    public void SetNpc(VeyrandNpc npc)
    {
        AvatarView.SetNpc(npc);
        NameLabel.Text = RichText.Escape(npc.GetDisplayName());
        WarLabel.Text = GetString("duel_war_skill", npc.GetWarAttributeForDuels());
        HealthProgressBar.UpdateBar(100, 0, 100, false);
        Die.RollTime = RollSeconds;
    }

    /// <summary>The face comes out of the smoke, and then the name.</summary>
    public void StartRevealAnimation()
    {
        NameLabel.Opacity = 0f;
        AvatarView.AvatarImage.Opacity = 0f;
        AvatarView.AvatarImage.FadeTo(1f, RevealAnimationDurationS).OnDone(() => NameLabel.FadeTo(1f, 0.5f));
    }

    public void Roll(int value) => Die.RollDie(value);

    public void InflictDamages(int damages)
    {
        HealthProgressBar.UpdateBar(Math.Max(0f, (HealthProgressBar.CurrentPercent * 100f) - damages), 0, 100, true, true);
        (DamagesFx.Opacity, DamagesFx.Scale) = (1f, new(0.4f));
        DamagesFx.ScaleTo(1.2f, SparksSeconds, Ease.OutSine);
        DamagesFx.FadeTo(0f, SparksSeconds, Ease.InSine);
        Fighter.Left = -ShakeWidth;
        Fighter.MoveTo(ShakeWidth, Fighter.Top, 0.06f).Loop(5, true).OnDone(() => Fighter.Left = 0);
    }
}
