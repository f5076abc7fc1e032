namespace Veyrand.Core.Tests.Simulation;

/// <summary>Stories whose two answers are still to be balanced. The list only gets shorter.</summary>
public static class UndecidedStories
{
    public static readonly string[] Ids =
    [
        // guild
        "the-anvil-has-left",
        "a-perfect-lock",
        // hunt
        "somebody-is-at-home",
        "the-widows-lodger",
        "a-map-drawn-from-memory",
        "the-abbots-wall",
        "breathing-in-the-fog",
        "your-grandfathers-arrow",
        "the-bridge-toll",
        // mythos
        "footprints-that-only-go-in",
        "the-thousand-faces-of-the-steward",
        "the-lamp-that-burns-forward",
        "yesterday-is-knocking",
        "bubbles-in-the-night-sky",
        "the-map-with-an-inside",
        "a-guest-for-every-age",
        "nobody-can-finish-the-song",
        "a-play-with-too-many-parts",
        "the-sign-in-the-milk",
        "the-cradle-song-of-the-moles",
        "numbers-that-will-not-stay",
        "a-hole-in-the-middle-of-the-dance",
        "one-piper-short",
        "a-whole-harbour-sleepwalks",
        "the-sculptor-who-no-longer-eats",
        "a-tithe-for-the-deep",
        // random-court
        "the-thunder-in-the-guest-room",
    ];
}
