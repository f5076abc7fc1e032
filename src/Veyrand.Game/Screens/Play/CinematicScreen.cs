using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Game.Host;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>The opening of the tutorial: the land between two dark bands, and on the lower one the king who is to rule it.</summary>
public sealed class CinematicScreen : GamePopup
{
    private const float EntranceSeconds = 0.9f;

    private readonly Answer<bool> seen = new(true);

    public RichLabel PlaceAndDate;
    public Widget Portrait;
    public AvatarView CinematicScreenPortraitIcon;
    public KingdomBlazonView Blazon;
    public Widget Words;
    public RichLabel Title;
    public RichLabel Story;

    /// <summary>Ends when the player has seen enough.</summary>
    public Task Play(VeyrandNpc king, VeyrandWorld world)
    {
        var kingdom = world.GetKingdomById(king.CurrentKingdomId);
        PlaceAndDate.Text = $"{RichText.Escape(kingdom.Name)}  ·  {world.GetDateForDay(world.CurrenDayIndex)}";
        CinematicScreenPortraitIcon.SetNpc(king);
        Blazon.SetKingdom(kingdom);
        Title.Text = GetString("tutorial_welcome_title", RichText.Escape(king.GetDisplayName()));
        Story.Text = GetString("tutorial_welcome_text", RichText.Escape(kingdom.Name));
        ShouldDestroyAfterHide = true;
        Show();

        // Unlike a panel it does not spring open: the bands reach from edge to edge.
        CanvasGroup.Scale = Microsoft.Xna.Framework.Vector2.One;
        CanvasGroup.ScaleTo(1f, 0f);
        (Portrait.Top, Portrait.Opacity, Words.Opacity) = (120, 0f, 0f);
        Portrait.MoveTo(0, 0, EntranceSeconds, Ease.OutSine);
        Portrait.FadeTo(1f, EntranceSeconds);
        Words.FadeTo(1f, EntranceSeconds, Ease.InSine);
        return seen.Ask();
    }

    public override void Hide()
    {
        base.Hide();
        seen.Dismiss();
    }

    protected override void Update(float seconds)
    {
        var keys = VeyrandWindow.Current.Keys;
        if (keys.WasPressed(Keys.Enter) || keys.WasPressed(Keys.Space))
        {
            Hide();
        }
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        seen.Dismiss();
    }
}
