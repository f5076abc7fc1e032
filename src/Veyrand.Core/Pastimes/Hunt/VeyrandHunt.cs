using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Pastimes;

/// <summary>A running hunt and its company.</summary>
public class VeyrandHunt
{
    public string Id { get; set; } = RandomExtension.GenerateShortId();

    public string NpcId { get; set; }

    public int Progress { get; set; }

    public VeyrandHuntAnimal.HuntRegion Region { get; set; }

    public VeyrandHuntAnimal.HuntDifficulty Difficulty { get; set; }

    public int StartOfHuntDay { get; set; }

    public int EndOfHuntDay { get; set; }

    public string MasterOfHuntNpcId { get; set; }

    public string CupBearerNpcId { get; set; }

    public string LovelyCompanyNpcId { get; set; }

    public VeyrandHunt()
    {
    }

    public VeyrandHunt(
        VeyrandNpc playerNpc,
        VeyrandHuntAnimal.HuntRegion region,
        VeyrandHuntAnimal.HuntDifficulty difficulty,
        int startDay,
        int duration,
        string masterOfHuntNpcId,
        string cupBearerNpcId,
        string lovelyCompanyNpcId)
    {
        NpcId = playerNpc.Id;
        Region = region;
        Difficulty = difficulty;
        StartOfHuntDay = startDay;
        EndOfHuntDay = startDay + duration;
        MasterOfHuntNpcId = masterOfHuntNpcId;
        CupBearerNpcId = cupBearerNpcId;
        LovelyCompanyNpcId = lovelyCompanyNpcId;
    }

    public void AddProgress(int progress) => Progress += progress;

    public void Leave(VeyrandNpc npc)
    {
        MasterOfHuntNpcId = MasterOfHuntNpcId == npc.Id ? null : MasterOfHuntNpcId;
        CupBearerNpcId = CupBearerNpcId == npc.Id ? null : CupBearerNpcId;
        LovelyCompanyNpcId = LovelyCompanyNpcId == npc.Id ? null : LovelyCompanyNpcId;
    }

    public int GetDaysRemaining(VeyrandWorld world) => Math.Max(0, EndOfHuntDay - world.CurrenDayIndex);

    public int GetHuntRemainingDurationAsPercentage(VeyrandWorld world) =>
        EndOfHuntDay == StartOfHuntDay ? 100 : (int)((world.CurrenDayIndex - StartOfHuntDay) / (float)(EndOfHuntDay - StartOfHuntDay) * 100f);

    public bool IsFinished(VeyrandWorld world) => world.CurrenDayIndex >= EndOfHuntDay;

    public int GetXpFromHunt(VeyrandHuntMetadatas huntMetadatas, VeyrandHuntAnimal.HuntDifficulty difficulty) => Math.Max(1, Progress * ((int)difficulty + 1));
}
