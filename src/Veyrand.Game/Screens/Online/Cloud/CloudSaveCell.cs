using Veyrand.Core.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>A game in the cloud, in the list.</summary>
public sealed class CloudSaveCell : OrvantaComponent
{
    public Button CellButton;
    public Button DeleteButton;
    public RichLabel SaveKey;

    public Action Opened;
    public Action Deleted;

    public void SetKey(string key) => SaveKey.Text = RichText.Escape(CloudSaveHelper.CleanCloudFileNameForDisplay(this, key));

    protected override void OnCreated()
    {
        CellButton.Clicked += () => Opened?.Invoke();
        DeleteButton.Clicked += () => Deleted?.Invoke();
    }
}
