namespace Veyrand.Core.Foundation;

/// <summary>A colour that the player saved for the colour picker.</summary>
[Stored]
public class CustomColor
{
    public string Id { get; set; } = RandomExtension.GenerateShortId();

    public string Name;
    public string ColorCode;
}
