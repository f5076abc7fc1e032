using Veyrand.Core.Characters;

namespace Veyrand.Sports.Careers;

/// <summary>A celebrity who may start to follow the athlete.</summary>
public class MyPlayerFamousFan : GenericNpc
{
    public UnlockCondition Condition;

    public enum UnlockCondition
    {
        None = 0,
    }

    public bool IsConditionUnlocked() => true;
}
