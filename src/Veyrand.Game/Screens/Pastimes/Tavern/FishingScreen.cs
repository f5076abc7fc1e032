using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The pond behind the tavern. Nothing depends on it, which is the point of fishing.</summary>
public sealed class FishingScreen : AbstractPlayerScreen
{
    private const int Surface = 300;
    private const int HookX = 520;
    private const float SlowestFish = 60f;
    private const float QuickestFish = 190f;

    // What swims here is for the eye only.
    private static readonly Random Chance = new();

    private static readonly (string Sprite, string Words, int Width, int Height)[] Kinds =
    [
        ("tavern/perch", "tavern_fishing_perch", 120, 62),
        ("tavern/pike", "tavern_fishing_pike", 190, 60),
        ("tavern/carp", "tavern_fishing_carp", 150, 86),
        ("tavern/boot", "tavern_fishing_boot", 76, 76),
    ];

    private readonly List<Fish> shoal = [];
    private FishingHookActor hookActor;
    private Fish caught;
    private float castTime = -1f;
    private int count;

    public Panel Pond;
    public Panel Line;
    public Picture Hook;
    public RichLabel CatchLabel;
    public RichLabel CountLabel;
    public Button CastButton;

    public float HookFinalYPosition = 500f;
    public float HookCastTotalDuration = 3f;

    public static string GetScreenLink() => "Tavern/Fishing";

    public override string GetScreenNameForAnalytics() => "SCREEN_FISHING";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (shoal.Count == 0)
        {
            for (var i = 0; i < 6; i++)
            {
                shoal.Add(CreateFish(Kinds[i % Kinds.Length], i));
            }
        }
    }

    public void OnStartCastClick()
    {
        if (castTime < 0f)
        {
            castTime = 0f;
            hookActor.Clear();
            CastButton.Enabled = false;
            PlayAudioClip(new AudioClip("splash-1"), true, true);
        }
    }

    protected override void OnCreated()
    {
        hookActor = Hook.GetComponent<FishingHookActor>();
        hookActor.Entered += OnBite;
        PlaceHook(0f);
    }

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        foreach (var fish in shoal.Where(fish => fish != caught))
        {
            Swim(fish, seconds);
        }

        if (castTime >= 0f)
        {
            MoveHook(seconds);
        }
    }

    private void MoveHook(float seconds)
    {
        castTime += seconds;
        var part = castTime / HookCastTotalDuration;
        var depth = HookFinalYPosition * (part < 0.5f ? part * 2f : 2f - (part * 2f));
        PlaceHook(Math.Max(0f, depth));
        foreach (var fish in shoal.TakeWhile(_ => caught == null))
        {
            hookActor.Sense(fish.Picture, fish.Collider);
        }

        if (caught != null)
        {
            (caught.Picture.Left, caught.Picture.Top) = (HookX - (caught.Picture.Width.Value / 2), Hook.Top + 30);
        }

        if (castTime >= HookCastTotalDuration)
        {
            castTime = -1f;
            CastButton.Enabled = true;
            Land();
        }
    }

    private void Land()
    {
        if (caught == null)
        {
            CatchLabel.Text = GetStringArray("tavern_fishing_nothing").Sample();
            return;
        }

        CatchLabel.Text = GetStringArray(caught.Words).Sample();
        CatchLabel.Scale = new Vector2(0.9f);
        CatchLabel.ScaleTo(1f, 0.2f, Ease.OutBack);
        CountLabel.Text = GetString("tavern_fishing_count", ++count);
        PlayAudioClip(new AudioClip("splash-2"), true, true);
        shoal.Remove(caught);
        caught.Picture.Destroy();
        caught = null;
        shoal.Add(CreateFish(Kinds[Chance.Next(Kinds.Length)], Chance.Next(6)));
    }

    private void PlaceHook(float depth)
    {
        Line.Height = Math.Max(1, Surface - Line.Top + (int)depth);
        Hook.Top = Surface + (int)depth - 6;
    }

    // Whatever bites is pulled up at once.
    private void OnBite(Widget thing)
    {
        caught = shoal.Find(fish => fish.Picture == thing);
        castTime = Math.Max(castTime, HookCastTotalDuration - castTime);
        caught.Picture.RotateTo(caught.IsThing ? 0f : caught.Speed > 0f ? -80f : 80f, 0.2f);
    }

    private Fish CreateFish((string Sprite, string Words, int Width, int Height) kind, int lane)
    {
        var speed = SlowestFish + (Chance.NextSingle() * (QuickestFish - SlowestFish));
        var isThing = kind.Sprite == "tavern/boot";
        var fish = new Fish
        {
            Kind = kind.Sprite,
            Words = kind.Words,
            IsThing = isThing,
            Speed = (isThing ? 14f : speed) * (Chance.Next(2) == 0 ? 1f : -1f),
            X = Chance.Next(0, 800),
            Picture = new Picture
            {
                Id = kind.Sprite,
                Width = kind.Width,
                Height = kind.Height,
                HorizontalAlignment = HorizontalAlignment.Left,
                VerticalAlignment = VerticalAlignment.Top,
                Top = Surface + (int)(HookFinalYPosition * (0.2f + (lane * 0.12f))),
            },
        };
        Pond.Widgets.Add(fish.Picture);
        Swim(fish, 0f);
        return fish;
    }

    private void Swim(Fish fish, float seconds)
    {
        var (left, right) = (-fish.Picture.Width.Value, Math.Max(600, Pond.ActualBounds.Width));
        fish.X += fish.Speed * seconds;
        if (fish.X < left || fish.X > right)
        {
            fish.X = Math.Clamp(fish.X, left, right);
            fish.Speed = -fish.Speed;
        }

        fish.Picture.Left = (int)fish.X;
        fish.Picture.Sprite = fish.Kind + (fish.Speed > 0f || fish.IsThing ? "" : "-left");
    }

    private sealed class Fish
    {
        public Picture Picture { get; init; }

        public string Kind { get; init; }

        /// <summary>The key of what is said when it is caught.</summary>
        public string Words { get; init; }

        /// <summary>Does not turn its head.</summary>
        public bool IsThing { get; init; }

        public float X { get; set; }

        public float Speed { get; set; }

        /// <summary>The middle of its body: fins and tail slip past the hook.</summary>
        public Rectangle Collider =>
            new(Picture.Left + (Picture.Width.Value / 4), Picture.Top + (Picture.Height.Value / 4), Picture.Width.Value / 2, Picture.Height.Value / 2);
    }
}
