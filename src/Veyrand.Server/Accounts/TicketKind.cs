namespace Veyrand.Server.Accounts;

/// <summary>What a ticket opens; none opens another's door.</summary>
internal enum TicketKind
{
    /// <summary>The back end and the web service, for a day.</summary>
    Player = 0,

    /// <summary>The cloud files and the account, for a day.</summary>
    User = 1,

    /// <summary>Gets new user tickets without the password, for ninety days.</summary>
    Remembered = 2,
}
