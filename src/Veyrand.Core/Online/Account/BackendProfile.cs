/*
 * Holds the identity used for login; a new object makes up its own id and gamertag, so it must be
 * stored to remain the same player.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Online;

/// <summary>Who this device is for the online services.</summary>
[Stored]
public class BackendProfile
{
    public string CustomId { get; set; } = Guid.NewGuid().ToString();

    public string Gamertag { get; set; } = RandomExtension.GenerateGamertag();

    public string LastReadNewsId { get; set; }

    public void LoginWihtNewAccount(string newCustomId, string gamerTag)
    {
        CustomId = newCustomId;
        Gamertag = gamerTag;
    }
}
