namespace Veyrand.Sports.Baseball;

/// <summary>One event of a game's log: a plate appearance, a run, a steal, or a pitcher taking over.</summary>
public class GameHit
{
    public const int OUT = 0;
    public const int WALK = 1;
    public const int SINGLE = 2;
    public const int DOUBLE = 3;
    public const int TRIPLE = 4;
    public const int HOMERUN = 5;
    public const int RUN = 6;
    public const int PITCHING = 7;
    public const int STRIKEOUT = 8;
    public const int STEAL = 9;
    public const int SACRIFICE = 10;
    public const int ERROR = 11;
    public const int RBI = 12;

    public string hitterId;
    public int result;
    public string errorName;

    public GameHit()
    {
    }

    public GameHit(string hitterId, int result)
    {
        this.hitterId = hitterId;
        this.result = result;
    }

    public bool isOut() => result is OUT or STRIKEOUT or SACRIFICE;

    public bool IsHit() => result is >= SINGLE and <= HOMERUN;
}
