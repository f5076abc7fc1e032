using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.UI;

namespace Veyrand.Game.Host;

/// <summary>Starts the program: store, settings, language, sound, then the first page.</summary>
public sealed class MainMenuScene : OrvantaScene
{
    public ScreenManager ScreenManager;

    /// <summary>False when the player comes back from a game, or the menu is lettered anew.</summary>
    public bool IsStartOfProgram { get; private set; }

    protected override void OnCreated()
    {
        var data = DataContainer.Instance;
        IsStartOfProgram = data.DataSaver == null;
        data.Init();
        data.DataSaver = SavedGame.OpenStore();
        GameList.Mend();

        // Read now, so that the menu can tell of a damaged one.
        data.GetGlobalPlayerProfile();
        TextLanguage.Apply(data.GetGameSettingsSync().HasTranslationsEnabled);
        base.OnCreated();
        if (FxManager.Instance == null)
        {
            _ = new FxManager(CatalogueShelf.Get<FxMetadatas>("sounds"));
        }

        if (IsStartOfProgram)
        {
            ExceptionHandler.Instance.UserReportBuilder.Start();
            _ = CdnAssetsHelper.Instance.Start();
        }

        NotificationHelper.ShowDueReminder();
        ScreenManager.ColumnAlignment = HorizontalAlignment.Center;
        ScreenManager.LoadScreen(MainMenuScreen.GetScreenLink());
    }
}
