/*
 * Turns the numbers and flags stored on players into display text. The string-provider overloads
 * look the words up, while the overloads with arrays use what the caller passes. Except for
 * baseball, each GetPlayerPositionLabel overload extracts a position index and ends in the one
 * that takes an int. Levels and positions serve directly as array indexes, so the order of the
 * string arrays must match the numbers in the player classes.
 */
using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Common;

/// <summary>The words for a player's level, position and hand.</summary>
public static class PlayerUiHelper
{
    private const string LevelAndPosition = "{0} {1}";

    /// <summary>
    /// levels needs an entry for each level from PLAYER_LEVEL_ROOKIE (0) to PLAYER_LEVEL_ALL_STAR
    /// (3), in that order; positions follows GetPlayerPositionIndex.
    /// </summary>
    public static string GetLevelAndPositionLabel(FootballPlayer player, string[] positions, string[] levels) =>
        LevelAndPosition.Format(levels[player.playerLevel], positions[player.GetPlayerPositionIndex()]);

    public static string GetLevelAndPositionLabel(BasketballPlayer player, string[] positions, string[] levels) =>
        LevelAndPosition.Format(levels[player.playerLevel], positions[player.Position]);

    /// <summary>
    /// A legend's level word is replaced, whatever his playerLevel says.
    /// </summary>
    public static string GetLevelAndPositionLabel(IStringProvider provider, BasketballPlayer player) => LevelAndPosition.Format(
        player.IsLegendary() ? provider.GetString("player_level_legendary") : GetLevelLabel(provider, player), GetPlayerPositionLabel(provider, player));

    public static string GetLevelAndPositionLabel(IStringProvider provider, BaseballPlayer player) =>
        LevelAndPosition.Format(GetLevelLabel(provider, player), GetPlayerPositionLabel(provider, player));

    public static string GetPlayerPositionLabel(IStringProvider provider, BaseballPlayer player)
    {
        // Pitchers are named by role, and isStarter wins over IsCloser when both are set. Any
        // other baseball player must be a BaseballBatter, or the cast below throws.
        if (player is BaseballPitcher pitcher)
        {
            return provider.GetString(pitcher.isStarter ? "starter" : pitcher.IsCloser ? "closer" : "reliever");
        }

        // The acronym's index picks the full name, so both arrays must keep the same order and the
        // acronyms must contain the batter's letter; IndexOf otherwise gives -1, which is no valid
        // index.
        var index = Array.IndexOf(provider.GetStringArray("batter_positions_acronyms"), ((BaseballBatter)player).GetPositionLetter());
        return provider.GetStringArray("batter_positions")[index];
    }

    public static string GetPlayerPositionLabel(IStringProvider provider, int positionIndex) => provider.GetStringArray("player_positions")[positionIndex];

    public static string GetPlayerPositionLabel(IStringProvider provider, BasketballPlayer player) => GetPlayerPositionLabel(provider, player.Position);

    public static string GetPlayerPositionLabel(IStringProvider provider, FootballPlayer player) =>
        GetPlayerPositionLabel(provider, player.GetPlayerPositionIndex());

    /// <summary>
    /// A retired player keeps his position as text; it must hold a whole number, since int.Parse
    /// throws on anything else.
    /// </summary>
    public static string GetPlayerPositionLabel(IStringProvider provider, RetiredPlayer player) =>
        GetPlayerPositionLabel(provider, int.Parse(player.Position, CultureInfo.InvariantCulture));

    public static string GetPlayerPositionLabel(IStringProvider provider, BasketCustomRosterDataPlayer player) =>
        GetPlayerPositionLabel(provider, player.Position);

    public static string GetPlayerPositionLabel(IStringProvider provider, ProdigyCharacter character) => GetPlayerPositionLabel(provider, character.Position);

    public static string GetPlayerPositionAcronym(IStringProvider provider, BasketballPlayer player) =>
        provider.GetStringArray("player_positions_acronyms")[player.Position];

    /// <summary>
    /// The switch hitter is tested first because his hand field alone would label him left or
    /// right.
    /// </summary>
    public static string GetHandLabel(IStringProvider provider, BaseballPlayer player) =>
        provider.GetString(player is BaseballBatter { IsSwitchHitter: true } ? "switch_hitter" : IsLeftHanded(player) ? "left_hand" : "right_hand");

    public static string GetHandLabelAcronym(IStringProvider provider, BaseballPitcher player) =>
        provider.GetString(IsLeftHanded(player) ? "left_hand_pitcher" : "right_hand_pitcher");

    /// <summary>
    /// Unlike GetHandLabel, a switch hitter gets the acronym of his stored hand here.
    /// </summary>
    public static string GetHandLabelRegularAcronym(IStringProvider provider, BaseballPlayer player) =>
        provider.GetString(IsLeftHanded(player) ? "left_hand_acronym" : "right_hand_acronym");

    /// <summary>Innings as baseball writes them: ".1" and ".2" are thirds.</summary>
    public static string FormatInningsPitcher(double innings) => Strings.formatInningsPitcher(innings);

    private static string GetLevelLabel(IStringProvider provider, SportsPlayer player) => provider.GetStringArray("player_level")[player.playerLevel];

    /// <summary>
    /// Every value other than HAND_LEFT is shown as right-handed.
    /// </summary>
    private static bool IsLeftHanded(BaseballPlayer player) => player.hand == BaseballPlayer.HAND_LEFT;
}
