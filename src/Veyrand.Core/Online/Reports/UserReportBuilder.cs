namespace Veyrand.Core.Online;

/// <summary>Reports to the makers. Offline: none is sent.</summary>
public class UserReportBuilder
{
    public void CreateUserReport()
    {
    }
}
