namespace Veyrand.Core.Platform;

/// <summary>Why a sign-in was refused.</summary>
public enum SignInError
{
    /// <summary>Also said of a name that has no account.</summary>
    WrongPassword = 1,
    NameTaken = 2,

    /// <summary>A name is 3 to 20 of A to Z, digits, ".", "_" and "-".</summary>
    BadName = 3,

    /// <summary>A password has at least 8 characters.</summary>
    WeakPassword = 4,
    TooManyAttempts = 5,
    Expired = 6,
}
