using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game.Art;

/// <summary>A picture that is ready to be drawn: the part that it takes of a texture, which it may share with others.</summary>
public sealed record ArtPicture(Texture2D Texture, Rectangle Place)
{
    public ArtPicture(Texture2D texture)
        : this(texture, texture.Bounds)
    {
    }

    public int Width => Place.Width;

    public int Height => Place.Height;

    /// <summary>Where a part of the picture lies in the texture; null for all of it.</summary>
    public Rectangle Find(Rectangle? part) => part is { } some ? some with { Location = some.Location + Place.Location } : Place;
}
