namespace Veyrand.Game;

/// <content>The pages of a descent.</content>
public partial class DungeonMainScreen
{
    public enum DungeonPage
    {
        Text = 0,
        Fight = 1,
        Defeat = 2,
    }
}
