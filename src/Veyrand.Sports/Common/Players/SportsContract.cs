namespace Veyrand.Sports.Common;

/// <summary>What a team pays a player each year, and for how long.</summary>
public class SportsContract
{
    public int duration { get; set; }

    public double money { get; set; }

    public bool isExtension;

    /// <summary>Signed on the farm team: the first year does not count.</summary>
    public bool isMinorTeam;
    public bool isInternational;

    public int remainingDuration { get; set; }

    public string teamId;

    /// <summary>How much the offering team appeals to the player.</summary>
    public int fanFactor = 50;
    public bool IsScrubContract;
    public bool IsRestrictedByFa;
    public bool HasPlayerOption;
    public bool HasNoTradeClause;

    public SportsContract()
    {
    }

    public SportsContract(int duration, double money, bool isExtension, bool isMinorTeam)
    {
        this.duration = duration;
        this.money = Math.Max(0, money);
        this.isExtension = isExtension;
        this.isMinorTeam = isMinorTeam;
        remainingDuration = duration;
    }

    public SportsContract(int duration, double money, bool isExtension, bool isMinorTeam, string teamId, int fanFactor)
        : this(duration, money, isExtension, isMinorTeam)
    {
        this.teamId = teamId;
        this.fanFactor = fanFactor;
    }

    public bool IsExpired() => remainingDuration == 0 && !isMinorTeam;

    public void AddOneYear()
    {
        if (!isMinorTeam)
        {
            remainingDuration--;
        }

        IsRestrictedByFa = false;
    }

    /// <summary>Lifts the ban on trading a free-agent signing; true when there was one.</summary>
    public bool ExpiresFaStatus()
    {
        var wasRestricted = IsRestrictedByFa;
        IsRestrictedByFa = false;
        return wasRestricted;
    }
}
