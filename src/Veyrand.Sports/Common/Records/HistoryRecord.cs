namespace Veyrand.Sports.Common;

/// <summary>A league record and who holds it.</summary>
public class HistoryRecord
{
    public HistoryRecord()
    {
    }

    public HistoryRecord(SportsPlayer player, string teamId, double recordValue, SportsSeasonHistory.HistoryType type)
    {
        PlayerId = player.id;
        PlayerName = player.name;
        TeamId = teamId;
        RecordValue = recordValue;
        Type = type;
    }

    public string PlayerId { get; set; }

    public string PlayerName { get; set; }

    public string TeamId { get; set; }

    public double RecordValue { get; set; }

    public SportsSeasonHistory.HistoryType Type { get; set; }
}
