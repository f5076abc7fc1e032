using Microsoft.Xna.Framework.Audio;
using Veyrand.Core.Platform;

namespace Veyrand.Game.Audio;

/// <summary>One sound on its way to the ear.</summary>
internal sealed class SoundPlayback(SoundEffectInstance instance) : ISoundPlayback
{
    public bool IsPlaying => !instance.IsDisposed && instance.State == SoundState.Playing;

    public void Stop()
    {
        if (!instance.IsDisposed)
        {
            instance.Stop();
            instance.Dispose();
        }
    }

    public bool DisposeIfOver()
    {
        if (IsPlaying)
        {
            return false;
        }

        Stop();
        return true;
    }
}
