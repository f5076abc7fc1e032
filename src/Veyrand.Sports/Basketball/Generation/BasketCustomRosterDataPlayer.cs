using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>A player of a custom roster, given by grades. The file comes from outside, so the getters bound every value.</summary>
public class BasketCustomRosterDataPlayer
{
    public string Id = RandomExtension.GenerateShortId();
    public string Name;
    public int Position;
    public int Age;
    public int JerseyNumber;
    public string Avatar;
    public int Shooting;
    public int Shooting3;
    public int Rebounds;
    public int Passing;
    public int Defense;
    public int Potential;
    public int PlayerLevel;
    public bool ForceRookieLevel;

    public static int ClampGrade(int grade) => Math.Clamp(grade, 0, 7);

    public string GetName() => CustomRosterText.Plain(Name) ?? "Name";

    public int GetPosition() => Math.Clamp(Position, BasketballPlayer.POSITION_PG, BasketballPlayer.POSITION_CENTER);

    public int GetShooting() => ClampGrade(Shooting);

    public int GetShooting3() => ClampGrade(Shooting3);

    public int GetRebounds() => ClampGrade(Rebounds);

    public int GetPassing() => ClampGrade(Passing);

    public int GetDefense() => Math.Clamp(Defense, 10, 99);

    public int GetPotential() => Math.Clamp(Potential, 0, 5);

    internal BasketballPlayer CreatePlayer()
    {
        var player = BasketballPlayer.GeneratePlayer(GetName(), GetPosition(), SportsPlayer.PLAYER_LEVEL_NORMAL, 0);
        player.age = Math.Clamp(Age, 17, 45);
        player.JerseyNumber = Math.Clamp(JerseyNumber, 0, 99);
        player.ApplyGradesFromCustomRosterData(GetShooting(), GetShooting3(), GetRebounds(), GetPassing(), GetDefense());
        PlayerLevel = Math.Min(PlayerLevel, 2);
        player.playerLevel = ForceRookieLevel ? SportsPlayer.PLAYER_LEVEL_ROOKIE : Math.Max(0, PlayerLevel) + 1;
        return player;
    }
}
