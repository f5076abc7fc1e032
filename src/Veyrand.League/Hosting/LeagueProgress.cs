using Veyrand.Core.Foundation;

namespace Veyrand.League.Hosting;

/// <summary>What the host itself must remember of a league.</summary>
[Stored]
public sealed class LeagueProgress
{
    public DataContainer.GameType Sport;
    public int Seed;
    public string? Kind;

    /// <summary>How many days and roll-overs the league has seen.</summary>
    public int Steps;

    /// <summary>The season for which the stored draft class was made.</summary>
    public int DraftClassYear;
    public int Drafted;

    /// <summary>In the offseason before the running season.</summary>
    public int FreeAgentsSigned;

    /// <summary>The leaders as the regular season ended, each with his category, name, club and mark: the playoffs' games go into the same figures.</summary>
    public List<string[]>? Leaders;

    /// <summary>What has been told of the running season, when the league is about somebody's life.</summary>
    public List<string> Story = [];

    /// <summary>What the coach has done in the running season, each with its detail.</summary>
    public List<string[]> CoachDeeds = [];

    // The kind of a league consists of options, that of a life is its name.
    private bool IsLife => !string.IsNullOrEmpty(Kind) && Kind[0] != '-';

    /// <summary>The arguments that found such a league.</summary>
    public override string ToString() => $"{(IsLife ? "" : Sport.ToString().ToLowerInvariant())} {Kind} --seed {Seed}".Replace("  ", " ").Trim();

    /// <summary>Whether it may go on with these arguments: a league needs no options to be told of what kind it is.</summary>
    public bool IsOf(LeagueOptions options) => options.Kind == (Kind ?? "") || (options.Kind == "" && !IsLife);

    /// <summary>Seeds the dice for the next step: a league that was stopped goes on as if it had not been, and never draws an id twice.</summary>
    public void BeginStep()
    {
        // Near seeds give related draws, so the number is scrambled; one to one, or two steps could share their ids.
        var number = (uint)Seed * 0x3779B1u + (uint)Steps++;
        for (var round = 0; round < 3; round++)
        {
            number = (number * 0x2C1B3C6Du) & int.MaxValue;
            number ^= number >> 15;
        }

        RandomExtension.Seed((int)number);
    }
}
