namespace Veyrand.Core.Online;

/// <summary>The event of this week, and when it ends.</summary>
public class MpWeeklyEventApiResponse : MpApiResponse
{
    public MpWeeklyEventData Event;
    public bool IsEnabled;
    public long EndEventTime;
}
