namespace Veyrand.Sports.Football;

/// <summary>The playbook that all teams share.</summary>
public class FootballGameStrategies
{
    public List<FootballGameStrategy> listOffenseStrategies = [];
    public List<FootballGameStrategy> listDefenseStrategies = [];
}
