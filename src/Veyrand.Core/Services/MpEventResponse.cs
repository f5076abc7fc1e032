namespace Veyrand.Core;

/// <summary>An event written by the web service.</summary>
public class MpEventResponse : MpApiResponse
{
    public VeyrandRandomEvent RandomEvent;
}
