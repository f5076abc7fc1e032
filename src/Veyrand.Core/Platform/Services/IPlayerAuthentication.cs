namespace Veyrand.Core.Platform;

/// <summary>
/// Who owns the cloud files: this device, or an account that is the same on every device.
/// A refusal is a <see cref="SignInException"/>, a bad line an <see cref="HttpRequestException"/>.
/// </summary>
public interface IPlayerAuthentication
{
    bool IsInitialized { get; }

    bool IsSignedIn { get; }

    bool IsAccountSignedIn { get; }

    string PlayerId { get; }

    string PlayerName { get; }

    Task Initialize();

    /// <summary>Signs in to the account that this device remembers, else anonymously.</summary>
    Task SignInDevice();

    /// <summary>Signs in to an account, or makes it first; the device remembers it until <see cref="SignOut"/>.</summary>
    Task SignInWithAccount(string name, string password, bool isNewAccount);

    /// <summary>Forgets the account at once, then goes on anonymously if the server answers. Never fails.</summary>
    Task SignOut();

    /// <summary>Deletes the signed-in account with its cloud files, and signs out.</summary>
    Task DeleteAccount();

    Task UpdatePlayerName(string name);
}
