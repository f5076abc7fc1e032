using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>One remembered reason why a character thinks better or worse of another.</summary>
public class VeyrandNpcRelationshipLog
{
    public VeyrandNpcRelationship.RelationshipChangeReason ChangeReason { get; set; }

    public int ChangeAmount { get; set; }

    public VeyrandNpcRelationshipLog()
    {
    }

    public VeyrandNpcRelationshipLog(VeyrandNpcRelationship.RelationshipChangeReason changeReason, int changeAmount)
    {
        ChangeReason = changeReason;
        ChangeAmount = changeAmount;
    }

    public string GetReasonLabel(IStringProvider stringProvider)
    {
        var labels = stringProvider.GetStringArray("npc_rel_change_reasons");
        return (int)ChangeReason < labels.Length ? labels[(int)ChangeReason] : "";
    }

    public override string ToString() => ChangeReason + ": " + ChangeAmount;
}
