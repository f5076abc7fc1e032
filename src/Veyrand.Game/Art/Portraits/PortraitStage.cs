namespace Veyrand.Game.Art;

/// <summary>How grown up the person in a portrait is.</summary>
public enum PortraitStage
{
    Baby,
    Child,
    Adult,
}
