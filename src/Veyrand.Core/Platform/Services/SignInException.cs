namespace Veyrand.Core.Platform;

/// <summary>The server has answered, and has refused the sign-in.</summary>
public sealed class SignInException(SignInError error) : Exception("The sign-in was refused: " + error)
{
    public SignInError Error { get; } = error;
}
