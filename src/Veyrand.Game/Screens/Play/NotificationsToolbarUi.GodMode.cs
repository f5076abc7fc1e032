/*
 * Carries out the wishes of the god mode menu. OnGodModeClick waits for a choice and acts on its
 * position in the list, so the cases must keep the order of god_mode_menu_options. Two of the
 * wishes ask further through PickCountyAsync, first for a province and then for a county, and do
 * nothing when it returns null.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using RelationshipChangeReason = Veyrand.Core.Characters.VeyrandNpcRelationship.RelationshipChangeReason;

namespace Veyrand.Game.Screens.Play;

/// <content>The wishes that a player may grant himself when the game's settings allow it.</content>
public sealed partial class NotificationsToolbarUi
{
    private const string GodMode = "god_mode";
    /// <summary>
    /// Added both to a county's opinion and to each relationship in MakeBeloved.
    /// </summary>
    private const int Bounty = 100;
    private const int Newcomers = 5;

    public void OnGodModeClick() => Run(async () =>
    {
        var choice = await Pick(GetString("god_mode_title"), GetStringArray("god_mode_menu_options"));
        // Read only after the menu has closed, since the player may have died or gone while it was
        // open.
        if (Player is not { IsDead: false } player)
        {
            return;
        }

        // A menu closed without a choice gives a number that no case matches, so nothing happens.
        switch (choice)
        {
            case 0:
                player.ChangeGold(1000, GodMode);
                break;
            case 1:
                player.ChangeGold(5000, GodMode);
                break;
            case 2:
                (await PickCountyAsync())?.IncreasePopulation(Newcomers);
                break;
            case 3:
                (await PickCountyAsync())?.ChangeOpinion(Bounty, true);
                break;
            case 4:
                // FindAll puts the unfinished claims into a list of their own before the first one
                // is completed.
                player.ListCasusBelli.FindAll(claim => !claim.IsFinished).ForEach(claim => claim.InstaComplete());
                break;
            case 5:
                MakeBeloved(player);
                break;
        }
    });

    private static void MakeBeloved(VeyrandNpc player)
    {
        // The player is in his own kingdom's list and must be left out, or he would get a
        // relationship with himself.
        foreach (var npc in VeyrandCharacterEngine.Instance.GetNpcsInKingdom(player.CurrentKingdomId).Where(npc => npc != player))
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(player, npc, false, Bounty, false, GodMode, RelationshipChangeReason.None);
        }
    }

    private async Task<VeyrandCounty> PickCountyAsync()
    {
        // Sorted once and kept, because the number picked is a position in this very order; the
        // names shown come from the same list.
        var provinces = Driver.World.GetProvincesInKingdom(Player.CurrentKingdomId).OrderBy(province => province.Name, StringComparer.CurrentCulture).ToList();
        var province = provinces.ElementAtOrDefault(await Pick(GetString("god_mode_title"), provinces.ConvertAll(province => province.Name)));
        if (province == null)
        {
            return null;
        }

        var counties = province.ListCounties.OrderBy(county => county.Name, StringComparer.CurrentCulture).ToList();
        // A number outside the list, as from a closed menu, gives null here just as for the
        // province above.
        return counties.ElementAtOrDefault(await Pick(GetString("god_mode_title"), counties.ConvertAll(county => county.Name)));
    }
}
