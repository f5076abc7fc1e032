/*
 * Supplies the clip lists and the fade time, in seconds, from which the constructor of FxManager
 * sets up its sounds and music.
 */
using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>The catalogue of interface sounds and background music.</summary>
[Catalogue("sounds")]
public class FxMetadatas
{
    public List<AudioClip> BackgroundMusics = [];
    public List<AudioClip> ClickSounds = [];
    public List<AudioClip> PrimaryClickSounds = [];
    public List<AudioClip> SoftClickSounds = [];
    public List<AudioClip> EconomySounds = [];
    public float MusicFadeDuration = 2f;
}
