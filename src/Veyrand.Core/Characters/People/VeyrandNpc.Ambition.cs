/*
 * Draws what a character strives for and corrects a draw that doesn't suit him. GenerateAmbition
 * and ReconsiderHavingAChild call each other, so a wish for a child that can't stand leads to a
 * whole new draw.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

public partial class VeyrandNpc
{
    public void ForceAmbition(NpcAmbition newAmbition) => Ambition = newAmbition;

    public void GenerateAmbition()
    {
        Ambition = (NpcAmbition)RandomExtension.NextInt(1, 6);
        // Comes before the test for a child, so that a wish changed here is examined there too.
        if (Ambition == NpcAmbition.FindLove && HasSpouse())
        {
            Ambition = NpcAmbition.HaveAChild;
        }

        if (Ambition == NpcAmbition.HaveAChild)
        {
            ReconsiderHavingAChild();
        }
        else if (Ambition == NpcAmbition.ImproveStability && IsOverallAggressive && IsOverallGreedy)
        {
            Ambition = IsKing() || RandomExtension.RollD100() <= 2 ? NpcAmbition.ExpandTerritory : NpcAmbition.ChangeLord;
        }

        if (!IsKing())
        {
            return;
        }

        if (!HasSpouse())
        {
            Ambition = NpcAmbition.FindLove;
        }

        // Runs last, so a roll of 29 or less also overrides the search for a spouse set just
        // above.
        if (Ambition != NpcAmbition.ExpandTerritory && RandomExtension.RollD100() <= 29)
        {
            Ambition = NpcAmbition.ExpandTerritory;
        }
    }

    private void ReconsiderHavingAChild()
    {
        // With four children or more, the draw repeats until it yields something else.
        if (ChildrenCount >= 4)
        {
            GenerateAmbition();
            if (Ambition != NpcAmbition.HaveAChild)
            {
                return;
            }
        }

        if (!HasSpouse() && !IsReligiousNpc)
        {
            Ambition = NpcAmbition.FindLove;
        }
        else if (IsFemale() && Age >= 41)
        {
            GenerateAmbition();
        }
    }

    private bool HasSpouse() => !string.IsNullOrEmpty(SpouseId);

    private bool IsKing() => GetHighestJob()?.Type == VeyrandNpcJob.JobType.King;
}
