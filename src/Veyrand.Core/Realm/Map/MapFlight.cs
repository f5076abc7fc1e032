namespace Veyrand.Core.Realm;

/// <summary>A flight of the camera to a place on the map; 0 seconds jump there at once.</summary>
public readonly record struct MapFlight(float X, float Y, float Seconds, float ZoomLevel);
