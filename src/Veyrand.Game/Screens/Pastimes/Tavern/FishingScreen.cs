/*
 * Moves fish across the pond and lets the player cast a hook. OnNavigateTo starts the fish,
 * OnStartCastClick sends the hook down, and Update fits the line to the hook and tells its
 * FishingHookActor where each fish is.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The pond behind the tavern. Nothing is caught, which is the point of fishing.</summary>
public sealed class FishingScreen : AbstractPlayerScreen
{
    private const int Surface = 294;
    private const int ShallowestFish = 100;
    private const int FarBank = 1080;
    private const float CrossingSeconds = 10f;

    public Picture[] Fish;
    public Panel Line;
    public Picture HookAnchor;

    public int HookFinalYPosition = 500;
    public float HookCastTotalDuration = 3f;

    public static string GetScreenLink() => "Tavern/Fishing";

    public override string GetScreenNameForAnalytics() => "SCREEN_FISHING";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The filter lets no fish through on a return, so those already swimming are not placed
        // anew.
        foreach (var fish in Fish.Where(_ => !fromBack))
        {
            // Next leaves out its upper bound: with 500 the fish lie from 294 + 100 = 394 to 294 +
            // 499 = 793, and the hook ends at 794.
            fish.Top = Surface + Random.Shared.Next(ShallowestFish, HookFinalYPosition);
            fish.MoveTo(FarBank, fish.Top, CrossingSeconds).Loop(-1, false);
        }
    }

    public void OnStartCastClick()
    {
        HookAnchor.Top = Surface;
        HookAnchor.MoveTo(HookAnchor.Left, Surface + HookFinalYPosition, HookCastTotalDuration);
        PlayAudioClip(new AudioClip("splash-1"), shouldAutoDestroy: true, shouldModulate: true);
    }

    protected override void OnCreated() => HookAnchor.Top = Surface;

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        // The line reaches past the hook's top by its own width: from a top of 0, with a width of
        // 4 and the hook at 294, it is 298 high.
        Line.Height = HookAnchor.Top - Line.Top + Line.Width;
        foreach (var fish in Fish)
        {
            HookAnchor.GetComponent<FishingHookActor>().Sense(fish, new Rectangle(fish.Left, fish.Top, fish.Width.Value, fish.Height.Value));
        }
    }
}
