namespace Veyrand.Game.Host;

/// <summary>Where the window reads mouse and keys: the devices, or a test that plays the player.</summary>
public interface IInputSource
{
    /// <summary>Fills in what is held down and where the pointer is, once a frame.</summary>
    void Read(InputState state);
}
