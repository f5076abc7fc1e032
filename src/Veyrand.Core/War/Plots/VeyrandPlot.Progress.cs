namespace Veyrand.Core;

/// <content>How a plot gathers power.</content>
public partial class VeyrandPlot
{
    [OpenBody]
    public void ComputeProgress(SaveSettings saveSettings)
    {
    }
}
