using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>A saved game in the list.</summary>
public sealed class GameSaveCell : OrvantaComponent
{
    private GameSaveMetadata gameSave;

    public RichLabel CellTitle;
    public RichLabel CellSubtitle;
    public RichLabel CellDifficulty;
    public KingdomBlazonView Blazon;

    public Action<GameSaveMetadata> Opened;
    public Action<GameSaveMetadata> Deleted;

    public void SetGameSave(GameSaveMetadata metadata)
    {
        gameSave = metadata;
        CellTitle.Text = RichText.Escape(metadata.GetKingdomName()) ?? GetString("load_games_never_saved");
        CellSubtitle.Text = metadata.RulerName == null ? "" : $"{RichText.Escape(metadata.RulerName)} - {metadata.GetDate()}";
        CellDifficulty.Text = GetString(
            "new_game_difficulty_formatter", GetStringArray("difficulty_titles").ElementAtOrDefault((int)metadata.CurrentDifficulty));
        Blazon.SetActive(!string.IsNullOrEmpty(metadata.KingdomColor));
        if (Blazon.Widget.Visible)
        {
            Blazon.SetColors(
                metadata.KingdomColor,
                metadata.KingdomForegroundColor,
                metadata.KingdomForegroundBorderColor,
                metadata.KingdomBlazonIndex,
                metadata.KingdomBlazonForegroundIndex);
        }
    }

    public void OnClick() => Opened?.Invoke(gameSave);

    public void OnDeleteClick() => Deleted?.Invoke(gameSave);
}
