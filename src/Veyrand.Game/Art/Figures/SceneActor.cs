namespace Veyrand.Game.Art;

/// <summary>What a scene must know of somebody in the story.</summary>
public readonly record struct SceneActor(bool IsWoman, bool IsChild = false)
{
    /// <summary>The word for it in a picture's name.</summary>
    public string Word => (IsWoman, IsChild) switch
    {
        (true, true) => "girl",
        (true, false) => "woman",
        (false, true) => "boy",
        _ => "man",
    };
}
