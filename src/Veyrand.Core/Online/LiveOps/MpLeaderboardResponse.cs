namespace Veyrand.Core.Online;

/// <summary>A ranking of the web service, the best first.</summary>
public class MpLeaderboardResponse : MpApiResponse
{
    public List<MpLeaderboardEntry> ListEntries = [];
}
