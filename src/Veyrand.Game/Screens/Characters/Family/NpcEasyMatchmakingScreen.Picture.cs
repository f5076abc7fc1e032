using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <content>The partner's picture, which the web service paints. Without it the portrait hangs before the tapestry, and nobody is told.</content>
public sealed partial class NpcEasyMatchmakingScreen
{
    private const int YoungestPainted = 18;

    private bool hasTriedToGenerateImageAlready;

    public Panel RemoteHeader;
    public Picture HeaderBackgroundImage;

    private static string ImageApiUrl => ContentServer.GetAddress(IlvaneApi.ImagesPath);

    private async Task LoadRemoteImage(VeyrandNpc partner)
    {
        ShowHeader(isRemote: false);
        if (partner.Age < YoungestPainted || ImageApiUrl == null)
        {
            return;
        }

        var key = partner.Avatar ?? "";
        var url = $"{ImageApiUrl}{key.Replace('/', '_')}.jpg";

        // A server elsewhere is always asked: those that can't paint once sent everybody the same veiled figure, and games have kept it.
        if (!ContentServer.IsOwn || !Vezavodadodiz.IsCached(url))
        {
            // One request at a time, and none after one that was in vain.
            if (hasTriedToGenerateImageAlready)
            {
                return;
            }

            hasTriedToGenerateImageAlready = true;
            var answer = await AskServer(IlvaneApi.GenerateMatchmakingImage(key));
            if (answer is { success: false })
            {
                Vezavodadodiz.Forget(url);
            }

            if (answer is not { success: true } || partner != aiProposedNpc)
            {
                return;
            }

            hasTriedToGenerateImageAlready = false;
        }

        Vezavodadodiz.LoadSpriteIntoImage(this, HeaderBackgroundImage, url, OnLoaded, Vezavodadodiz.PageSize);

        void OnLoaded(bool isLoaded)
        {
            if (partner == aiProposedNpc)
            {
                ShowHeader(isLoaded);
            }
        }
    }

    private void ShowHeader(bool isRemote)
    {
        RemoteHeader.Visible = isRemote;
        Tapestry.Visible = NpcAvatarView.Widget.Visible = !isRemote;
    }
}
