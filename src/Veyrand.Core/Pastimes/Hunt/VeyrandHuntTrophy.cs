using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Pastimes;

/// <summary>An animal that was brought home.</summary>
public class VeyrandHuntTrophy
{
    public string Id { get; set; } = RandomExtension.GenerateShortId();

    public string AnimalId { get; set; }

    public string NpcId { get; set; }

    public string NpcName { get; set; }

    public int HuntWorldDay { get; set; }

    public VeyrandHuntTrophy()
    {
    }

    public VeyrandHuntTrophy(string animalId, VeyrandWorld world, VeyrandNpc playerNpc)
    {
        AnimalId = animalId;
        NpcId = playerNpc.Id;
        NpcName = playerNpc.GetDisplayName(false, false, false);
        HuntWorldDay = world.CurrenDayIndex;
    }
}
