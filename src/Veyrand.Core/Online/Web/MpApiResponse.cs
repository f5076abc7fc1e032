namespace Veyrand.Core.Online;

/// <summary>The answer of the web service.</summary>
public class MpApiResponse
{
    public string error;
    public bool success;
    public string message;
    public int Points;

    public bool IsError => error != null;
}
