using Veyrand.Core.Simulation;

namespace Veyrand.Core.Online;

/// <summary>An event written by the web service.</summary>
public class MpEventResponse : MpApiResponse
{
    public VeyrandRandomEvent RandomEvent;
}
