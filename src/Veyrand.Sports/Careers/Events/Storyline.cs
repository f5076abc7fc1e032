using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Careers;

/// <summary>A story told as a fixed row of events.</summary>
public class Storyline
{
    public string Id = RandomExtension.GenerateId();

    [MustBeSet]
    public string Title;

    public bool IsEnabled;
    public string Subtitle;
    public string BackgroundUrl;
    public Rgba Color;
    public bool IsForFranchisePlayerMode;
    public RandomEvents RandomEvents;
}
