/*
 * Shows the list of chronicles and rebuilds it through UpdateUi on navigation and on each update
 * of the game loop. UpdateUi collects the unread entries before it reports them as read, and
 * FillChronicleCell marks the rows from that set. A click on a row goes through OnChronicleClick
 * to PunishNpc if the player is a king and the entry allows it. The search and the list of
 * favourite characters are opened from here as well.
 */
using System.Text.RegularExpressions;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>What has happened lately, newest first. A lord who has gone too far can be punished from here.</summary>
public sealed partial class ChroniclesScreen : AbstractPlayerScreen
{
    // What was new when the player opened the book stays marked until he closes it.
    private readonly HashSet<Chronicle> unread = [];

    public ListView Content;
    /// <summary>
    /// When set, the list holds the engine's chronicles without the filter for the player's
    /// kingdom.
    /// </summary>
    public bool isDebugMode;

    public static string GetScreenLink() => "Game/Chronicles";

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack) => UpdateUi();

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    public void OnSearchClick() => NavigateToScreen(SearchScreen.GetScreenLink());

    public void OnFavoriteNpcsClick()
    {
        var favorites = GetSaveSettings().GetListFavoriteNpcs();
        if (favorites.Count == 0)
        {
            ToastWithTranslation("chronicles_no_favorite_npcs");
            return;
        }

        // The dead are shown once more, and are then let go.
        var people = favorites.Select(GetNpcById).Where(npc => npc != null).ToList();
        // Has to follow the ToList above: the query is lazy and would otherwise run on the
        // shortened list. Ids that no longer lead to anybody are dropped along with the dead.
        favorites.RemoveAll(id => GetNpcById(id) is not { IsDead: false });
        NavigateToScreen(
            NpcPickerScreen.GetScreenLink(),
            new NpcPickerArgs(GetString("npc_favorites"), people, NpcPickerScreen.NpcPickerConfig.RelationshipWith, false, -1));
    }

    protected override void OnCreated() => Content.EmptyText = GetString("chronicles_none");

    private void UpdateUi()
    {
        var chronicler = ChroniclerEngine.GetInstance();
        var chronicles = isDebugMode ? chronicler.GetChronicles() : chronicler.GetChroniclesForPlayer(GetPlayerNpc(false).CurrentKingdomId);
        // UnionWith only adds, so an entry stays marked through later refreshes, when it already
        // counts as read.
        unread.UnionWith(chronicles.Where(chronicle => !chronicle.IsRead));
        // AsEnumerable picks the Reverse of LINQ, which leaves the source in its order; a List's
        // own Reverse would turn it in place.
        Content.Show<Chronicle, ChronicleCell>(chronicles.AsEnumerable().Reverse(), FillChronicleCell);
        chronicler.OnChroniclesRead();
    }

    private void FillChronicleCell(ChronicleCell cell, Chronicle chronicle)
    {
        var npc = GetNpcById(chronicle.NpcId);
        // The character's present kingdom goes before the one in the entry, so the blazon follows
        // him when he moves.
        var kingdom = GetKingdomById(npc?.CurrentKingdomId ?? chronicle.KingdomId);
        cell.SetChronicle(chronicle, npc, ChroniclerEngine.GetInstance().ChroniclerMetadatas.GetChronicleMetadataByType(chronicle.Type), kingdom);
        cell.NewMark.Visible = unread.Contains(chronicle);
        // The handlers below are added with +=, so a cell that is filled again would otherwise
        // also run those of its former entry.
        cell.CellButton.RemoveAllListeners();
        cell.AvatarButton.RemoveAllListeners();
        cell.AvatarButton.Clicked += () => SeeNpcDetails(npc);

        // Where the whole row is a button, its links must not catch the click.
        var isAction = npc != null && chronicle.EnablesPunishment;
        if (isAction)
        {
            // Only the tags go and the words between them stay: "<link=a>Name</link>" becomes
            // "Name". It must come after SetChronicle, which writes the text.
            cell.ChronicleText.Text = Regex.Replace(cell.ChronicleText.Text, "</?link[^>]*>", "");
        }

        cell.LinkableText.ParentScreen = this;
        cell.ActionHalo.Visible = isAction;
        cell.CellButton.Enabled = isAction;
        cell.CellButton.Tooltip = isAction ? GetString("chronicles_punish_hint") : "";
        cell.CellButton.Clicked += () => OnChronicleClick(chronicle);
    }

    /// <summary>
    /// The crown is tested before the entry, so a player who is no king hears that reason first.
    /// Whether the target can still be punished is left to PunishNpc.
    /// </summary>
    private void OnChronicleClick(Chronicle chronicle)
    {
        if (GetPlayerNpc(false).GetHighestJob()?.Type != JobType.King)
        {
            ToastWithTranslation("npc_punish_error_king");
        }
        else if (!chronicle.EnablesPunishment)
        {
            ToastWithTranslation("npc_punish_invalid");
        }
        else
        {
            PunishNpc(chronicle);
        }
    }
}
