/*
 * Shows one kingdom's card and leads on to the screens about its lords, trade, rankings, history
 * and diplomacy. Going forward, OnNavigateTo picks the kingdom and leaves if it is missing or
 * dead; coming back, it keeps the kingdom and draws the card anew. UpdateUi fills the card through
 * ShowRuler, ShowRankings, ShowReligion and ShowDiplomacy, which all read selectedKingdom, so that
 * must be set first. Screens about the same kingdom are given its id in KingdomDetailsArgs.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A kingdom's card: who rules it, how strong, rich and trusted it is, and what the player can agree with it.</summary>
public sealed partial class KingdomDetailsScreen : AbstractPlayerScreen
{
    /// <summary>
    /// Alive when the card is first opened, but it may die later while this still points to it, so
    /// handlers and UpdateUi check IsKingdomDead where it matters.
    /// </summary>
    private VeyrandKingdom selectedKingdom;

    public Picture Tapestry;
    public RichLabel KingdomNameLabel;
    public KingdomBlazonView KingdomBlazonView;
    public RichLabel ProvincesCountLabel;
    public Button RulerCard;
    public AvatarView RulerAvatarView;
    public RichLabel RulerNameLabel;
    public RelationshipCard RulerRelationship;
    public TileButton EconomicRankingLabel;
    public TileButton WarRankingLabel;
    public TileButton TradeRankingLabel;
    public Picture ReligionIcon;
    public RichLabel ReligionLabel;
    public Figure InfamyLabel;
    public Figure EraIcon;
    public Button TradeAgreementButton;
    public RichLabel TradeNote;
    public Button AmbassadorTreatyButton;
    public RichLabel AmbassadorNote;
    public RichLabel WarHint;
    /// <summary>
    /// UpdateUi sets the visibility of these widgets both ways, so for a living kingdom they are
    /// made visible.
    /// </summary>
    public Widget[] ListObjectsToHideWhenKingdomIsDead;

    public static string GetScreenLink() => "Kingdom/KingdomDetails";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            selectedKingdom = GetKingdomToShow(args);
            // The pattern catches a null kingdom as well as a dead one.
            if (selectedKingdom is not { IsKingdomDead: false })
            {
                ToastWithTranslation("kingdom_gone");
                Run(WaitAndFinishScreen);
                // Without this return UpdateUi would go on to read a kingdom that may be null.
                return;
            }
        }

        // Reached on the way back too, without the check above: a kingdom that has died since is
        // still drawn, with some widgets hidden.
        UpdateUi();
    }

    public void OnRulerClick()
    {
        // A kingdom can be without a king, and then the click does nothing.
        if (GetKing() is { } king)
        {
            SeeNpcDetails(king);
        }
    }

    public void OnCustomizeClick() => NavigateToScreen(KingdomBlazonEditorScreen.GetScreenLink(), new KingdomDetailsArgs(selectedKingdom.Id));

    public void OnRankingsClick() => NavigateToScreen(KingdomScoresScreen.GetScreenLink());

    public void OnMoveMapToClick() => VeyrandGameEngine.Instance.MoveMapToKingdom(selectedKingdom.Id);

    public void OnSeeLordsClick() => NavigateToScreen(
        NpcPickerScreen.GetScreenLink(),
        new NpcPickerArgs(
            RichText.Escape(selectedKingdom.Name),
            VeyrandCharacterEngine.Instance.GetListDukesInKingdom(selectedKingdom.Id, true),
            NpcPickerScreen.NpcPickerConfig.AttributeWar,
            false,
            -1));

    public void OnDiplomaticStatusClick()
    {
        // Checked at the click, since the kingdom may have fallen after the card was drawn.
        if (selectedKingdom.IsKingdomDead)
        {
            ToastWithTranslation("kingdom_gone");
        }
        else
        {
            NavigateToScreen(DiplomaticStatusScreen.GetScreenLink(), new KingdomDetailsArgs(selectedKingdom.Id));
        }
    }

    public void OnTradeSummaryClick() => NavigateToScreen(KingdomTradeScreen.GetScreenLink(), new KingdomDetailsArgs(selectedKingdom.Id));

    public void OnTimelineClick() => NavigateToScreen(KingdomKingsTimelineScreen.GetScreenLink(), new KingdomDetailsArgs(selectedKingdom.Id));

    /// <summary>
    /// Null when the throne is empty; ShowRuler hides the ruler's card then, and GetTradeRefusal
    /// turns trade down.
    /// </summary>
    private VeyrandNpc GetKing() => VeyrandCharacterEngine.Instance.GetKingdomKing(selectedKingdom.Id);

    private void UpdateUi()
    {
        Tapestry.Color = ColorUtils.ParseColor(selectedKingdom.Color);
        KingdomNameLabel.Text = RichText.Escape(selectedKingdom.Name);
        KingdomBlazonView.SetKingdom(selectedKingdom);
        ProvincesCountLabel.Text = GetString("kingdom_details_provinces_count", GetWorld().GetProvincesInKingdom(selectedKingdom.Id).Count);
        ShowRuler();
        ShowRankings();
        // The score is turned round so that more is better: an infamy of 30 is shown as 70.
        InfamyLabel.Text = GetString("kingdom_details_infamy_score", 100 - selectedKingdom.InfamyScore);
        ShowReligion();
        ShowDiplomacy(GetPlayerNpc(false));
        // Era 0 shows no icon. An era beyond the list of labels gets a null tooltip instead of an
        // exception.
        EraIcon.Visible = selectedKingdom.CurrentEra > 0;
        EraIcon.Tooltip = GetStringArray("eras_labels").ElementAtOrDefault(selectedKingdom.CurrentEra);
        // Comes last and so overrides what the steps above decided. A widget with a visibility
        // rule of its own, such as the war hint, would lose it if it were put in this list.
        foreach (var widget in ListObjectsToHideWhenKingdomIsDead)
        {
            widget.Visible = !selectedKingdom.IsKingdomDead;
        }
    }

    private void ShowRuler()
    {
        var king = GetKing();
        RulerCard.Visible = king != null;
        if (king == null)
        {
            return;
        }

        RulerAvatarView.SetNpc(king);
        RulerNameLabel.Text = GetString("npc_ruled_by", king.GetDisplayName(true).Bold());
        var player = GetPlayerNpc(false);
        // The player has no relationship with himself, so the card is switched off when he is the
        // king.
        RulerRelationship.SetActive(king != player);
        if (king != player)
        {
            RulerRelationship.SetRelationship(VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(king, player, true));
        }
    }

    private void ShowRankings()
    {
        var thirds = GetStringArray("rankings_categories");
        // The wealth and army methods return an index into these labels, so the text array needs
        // an entry for each third.
        EconomicRankingLabel.Text = GetString("kingdom_details_economy_ranking", thirds[KingdomRanking.GetWealthThird(GetWorld(), selectedKingdom)]);
        WarRankingLabel.Text = GetString("kingdom_details_war_ranking", thirds[KingdomRanking.GetArmyThird(GetWorld(), selectedKingdom)]);

        // Before the first season all are equal, and the order of the list says nothing.
        var kingdoms = GetWorld().GetListCurrentKingdoms();
        // The sort is stable, so equal scores keep the list's order: with 5, 9 and 9 the two nines
        // come 1st and 2nd, and the five 3rd. A kingdom not in the current list gets -1.
        var rank = kingdoms.OrderByDescending(GetTradeScore).ToList().IndexOf(selectedKingdom);
        TradeRankingLabel.Text = rank < 0 || kingdoms.TrueForAll(kingdom => GetTradeScore(kingdom) == 0)
            ? GetString("rankings_none")
            : GetString("kingdom_details_trade_ranking", Strings.getOrdinalFor(rank + 1));

        int GetTradeScore(VeyrandKingdom kingdom) => VeyrandTradeEngine.Instance.GetKingdomTradeScore(GetWorld(), kingdom);
    }

    private void ShowReligion()
    {
        // Without a religion the icon is a faint general one and the label says none. A religion
        // that merely lacks an icon gets the same picture at full strength.
        var religion = selectedKingdom.HasReligion()
            ? VeyrandGameEngine.Instance.VeyrandReligionMetadatas.GetReligionById(selectedKingdom.MainReligionId)
            : null;
        ReligionIcon.Sprite = religion?.Icon?.Name ?? "faith";
        ReligionIcon.Opacity = religion == null ? 0.4f : 1f;
        ReligionLabel.Text = GetString("common_labelled", GetString("religion_title"), religion?.GetName() ?? GetString("common_none"));
    }
}
