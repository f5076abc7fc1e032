namespace Veyrand.Game.UI;

/// <summary>Fills a picture of a layout from the web; the picture's own sprite shows until then, and for good without the web.</summary>
public sealed class RemoteImageView : Component
{
    /// <summary>The picture that it stands on, or the first one inside, unless another is set.</summary>
    [SetByCode]
    public Picture Image;
    public string ImageUrl;
    public int MaxSize = 1080;

    protected override void OnCreated()
    {
        Image ??= Widget.SelfAndDescendants().OfType<Picture>().First();
        if (!string.IsNullOrEmpty(ImageUrl))
        {
            Vezavodadodiz.LoadSpriteIntoImage(this, Image, ImageUrl, null, MaxSize);
        }
    }
}
