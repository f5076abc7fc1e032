namespace Veyrand.Core.Foundation;

/// <summary>Gives the texts of the game by their keys, in the player's language.</summary>
public interface IStringProvider
{
    string GetString(string res);

    string GetString(string res, object param);

    string GetString(string res, object param, object param2);

    string GetString(string res, object param, object param2, object param3);

    string[] GetStringArray(string res);
}
