using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>A name that a team can bear, with its logo and who may take it.</summary>
public class TeamName
{
    [MustBeSet]
    public string name;
    public string logo;
    public bool isLocked;
    public bool isVip;
    public bool IsSelectableByAi = true;
    public bool IsPantheon;
    public int LogoPrice;
}
