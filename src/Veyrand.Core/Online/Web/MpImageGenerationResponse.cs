namespace Veyrand.Core.Online;

/// <summary>Where a painted portrait can be fetched.</summary>
public class MpImageGenerationResponse : MpApiResponse
{
    public bool IsFromCache;
    public string ImageUrl;
}
