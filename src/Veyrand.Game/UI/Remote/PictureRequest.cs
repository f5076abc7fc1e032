using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game.UI;

/// <summary>The one web picture that an image waits for or shows. Rows are used again: what arrives for their former item must not appear.</summary>
internal sealed class PictureRequest : Component
{
    private CancellationTokenSource waiting;
    private Texture2D ownTexture;

    /// <summary>The address last asked for, whatever came of it; null when the image shows its own picture.</summary>
    public string Url { get; private set; }

    private Picture Image => (Picture)Widget;

    public static PictureRequest Of(Picture image) => image.GetComponent<PictureRequest>() ?? image.AddComponent<PictureRequest>();

    /// <summary>Gives up the former picture; the token is cancelled when this one is no longer wanted.</summary>
    public CancellationToken Begin(string url)
    {
        Drop();
        Url = url;
        waiting = CancellationTokenSource.CreateLinkedTokenSource(Life);
        return waiting.Token;
    }

    public void Show(Texture2D texture, bool isOwn)
    {
        ownTexture = isOwn ? texture : null;
        Image.Texture = texture;
    }

    public void Drop()
    {
        var former = waiting;
        (Url, waiting, Image.Texture) = (null, null, null);
        ownTexture?.Dispose();
        ownTexture = null;
        former?.Cancel();
        former?.Dispose();
    }

    protected override void OnCreated() => Image.SpriteChanged += Drop;

    protected override void OnDestroyed() => Drop();
}
