namespace Veyrand.Game;

/// <content>The pages of the forge.</content>
public partial class GuildForgeScreen
{
    public enum ForgePages
    {
        Profile = 0,
        Refining = 1,
        Crafting = 2,
    }
}
