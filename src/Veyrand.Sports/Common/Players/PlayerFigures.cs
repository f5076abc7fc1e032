using System.Reflection;

namespace Veyrand.Sports.Common;

/// <summary>What games write into a player: the season's counters, his best games, his form and his titles.</summary>
public static class PlayerFigures
{
    private const BindingFlags OwnMembers = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly HashSet<string> FormMembers = new(StringComparer.OrdinalIgnoreCase)
    {
        nameof(SportsPlayer.morale),
        nameof(SportsPlayer.energy),
        nameof(SportsPlayer.InjuryDays),
        nameof(SportsPlayer.listTitles),
        nameof(SportsPlayer.ListSeasonTitles),
        "GameEnergy",
        "LastGameScore",
    };

    /// <summary>Takes them over from a copy that has played. Contract, club and training stay the player's own.</summary>
    public static void Copy(SportsPlayer copy, SportsPlayer player)
    {
        for (var type = player.GetType(); type != typeof(object); type = type.BaseType)
        {
            foreach (var field in type.GetFields(OwnMembers).Where(IsWrittenByGames))
            {
                field.SetValue(player, field.GetValue(copy));
            }
        }
    }

    private static bool IsWrittenByGames(FieldInfo field)
    {
        // The field behind a property is called <property>k__BackingField.
        var name = field.Name.TrimStart('<').Split('>')[0];
        return name.StartsWith("season", StringComparison.OrdinalIgnoreCase) || name.StartsWith("Max", StringComparison.Ordinal) || FormMembers.Contains(name);
    }
}
