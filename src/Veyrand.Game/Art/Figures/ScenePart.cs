namespace Veyrand.Game.Art;

/// <summary>Whom a person in a scene plays.</summary>
internal enum ScenePart
{
    /// <summary>Nobody whom the story names, so always as drawn.</summary>
    Extra,

    Player,

    /// <summary>The person whom the story is about.</summary>
    Other,

    /// <summary>The one whom it names beside that person.</summary>
    Second,

    /// <summary>The player's spouse or sweetheart: the story's person, otherwise somebody of the other sex; always grown up.</summary>
    Beloved,

    /// <summary>Who fights for the player, which may be the player.</summary>
    Champion,
}
