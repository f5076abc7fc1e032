namespace Veyrand.Sports.Press;

/// <summary>The summary of a game, in which "{0}" is the winner and "{1}" the loser.</summary>
public class PersonaSummarySample : PersonaSample;
