using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>The faith of the world: the provinces' beliefs, the great leaders and the saints.</summary>
[Stored]
public class VeyrandReligionWorldData
{
    public List<VeyrandReligionProvince> ListReligionProvinceData { get; set; }

    public Dictionary<string, VeyrandReligiousLeaderNpc> mapReligionIdAndReligiousLeader;
    public List<VeyrandKingHistory> listSaints;

    public VeyrandReligionWorldData()
    {
        ListReligionProvinceData = [];
        mapReligionIdAndReligiousLeader = [];
        listSaints = [];
    }

    public VeyrandReligionProvince GetReligionDataForProvince(string provinceId)
    {
        foreach (var data in ListReligionProvinceData)
        {
            if (data.ProvinceId == provinceId)
            {
                return data;
            }
        }

        return null;
    }

    public VeyrandReligiousLeaderNpc GetReligiousLeader(string religionId)
    {
        mapReligionIdAndReligiousLeader ??= [];
        return religionId == null ? null : mapReligionIdAndReligiousLeader.GetValueOrDefault(religionId);
    }

    public void AddReligiousLeader(string religionId, VeyrandReligiousLeaderNpc leader)
    {
        mapReligionIdAndReligiousLeader ??= [];
        leader.ReligionId = religionId;
        mapReligionIdAndReligiousLeader[religionId] = leader;
    }

    public List<VeyrandReligiousLeaderNpc> GetReligiousLeaders()
    {
        mapReligionIdAndReligiousLeader ??= [];
        return [.. mapReligionIdAndReligiousLeader.Values];
    }

    public void RemoveReligiousLeader(VeyrandReligiousLeaderNpc leader)
    {
        mapReligionIdAndReligiousLeader ??= [];
        foreach (var (religionId, other) in mapReligionIdAndReligiousLeader)
        {
            if (other.Id == leader.Id)
            {
                mapReligionIdAndReligiousLeader.Remove(religionId);
                return;
            }
        }
    }

    public List<VeyrandKingHistory> GetListSaints() => listSaints ??= [];

    public void AddSaintNpc(VeyrandNpc npc) => GetListSaints().Add(new VeyrandKingHistory(npc));
}
