namespace Veyrand.Core.Platform;

/// <summary>Player authentication over HTTP. The device's id and an account's session token are kept in the preferences; a password never is.</summary>
public sealed class HttpPlayerAuthentication : IPlayerAuthentication
{
    private const string DeviceKey = "auth_device_id";

    private readonly ServerConnection server;
    private SignIn current;
    private int changes;

    public HttpPlayerAuthentication(ServerConnection server)
    {
        this.server = server;
        _ = new TicketRenewal(server, () => Ticket, SignInAgain);
    }

    public bool IsInitialized { get; private set; }

    public bool IsSignedIn => current != null;

    public bool IsAccountSignedIn => current?.SessionToken != null;

    public string PlayerId => current?.PlayerId;

    public string PlayerName => current?.PlayerName;

    public string Ticket => current?.Ticket;

    // Each server has its own, so that none is shown another's token.
    private string RememberedToken
    {
        get => GamePlatform.Host.GetPreference("auth_token " + server.Address, "");
        set => GamePlatform.Host.SetPreference("auth_token " + server.Address, value);
    }

    public async Task Initialize()
    {
        await server.Get<object>("/auth");
        IsInitialized = true;
    }

    public async Task SignInDevice()
    {
        var changesBefore = changes;
        var signIn = await Resume() ?? await Request("device", new Credentials(server.Disguise(GetDeviceId())));

        // What the player has done meanwhile counts for more.
        current = changes == changesBefore ? signIn : current;
    }

    public async Task SignInWithAccount(string name, string password, bool isNewAccount)
    {
        current = await Request(isNewAccount ? "sign-up" : "sign-in", new Credentials(password, name));
        changes++;
        RememberedToken = current.SessionToken ?? "";
    }

    public async Task SignOut()
    {
        var (ticket, token) = (Ticket, RememberedToken);
        (current, RememberedToken) = (null, "");
        changes++;
        await server.Post("/auth/sign-out", new Credentials(token), ticket).LogFailure();
        await SignInDevice().LogFailure();
    }

    public async Task DeleteAccount()
    {
        await server.Post("/auth/delete", GamePlatform.Backend.SessionTicket ?? "", Ticket);
        await SignOut();
    }

    public async Task UpdatePlayerName(string name)
    {
        var renamed = current;
        var accepted = await server.Post<string>("/auth/name", name, Ticket);
        current = current != null && current == renamed ? current with { PlayerName = accepted } : current;
    }

    // What was asked for one player's files must not reach another's, should his account have let the device go.
    private async Task SignInAgain()
    {
        var player = PlayerId;
        await SignInDevice();
        if (PlayerId != player)
        {
            throw new HttpRequestException("The account has signed this device out");
        }
    }

    private static string GetDeviceId()
    {
        if (GamePlatform.Host.GetPreference(DeviceKey, "") is not { Length: > 0 } id)
        {
            GamePlatform.Host.SetPreference(DeviceKey, id = Guid.NewGuid().ToString());
        }

        return id;
    }

    private async Task<SignIn> Resume()
    {
        try
        {
            return RememberedToken is { Length: > 0 } token ? await Request("resume", new Credentials(token)) : null;
        }
        catch (SignInException)
        {
            return null;
        }
    }

    private async Task<SignIn> Request(string path, Credentials credentials)
    {
        try
        {
            var signIn = await server.Post<SignIn>("/auth/" + path, credentials, Ticket);
            return signIn.Ticket != null ? signIn : throw new HttpRequestException("The sign-in has brought no ticket");
        }
        catch (HttpRequestException exception) when (Enum.GetNames<SignInError>().Contains(exception.Data["reason"] as string))
        {
            throw new SignInException(Enum.Parse<SignInError>((string)exception.Data["reason"]));
        }
    }
}
