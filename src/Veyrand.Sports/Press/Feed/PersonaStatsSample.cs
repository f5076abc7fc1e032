namespace Veyrand.Sports.Press;

/// <summary>A line of statistics.</summary>
public class PersonaStatsSample : PersonaSample;
