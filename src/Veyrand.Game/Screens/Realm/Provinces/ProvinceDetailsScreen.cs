/*
 * Shows one province in a panel that can be folded up to its header. On a forward visit
 * OnNavigateTo looks the province up by id, unfolds the panel and hands UpdateUi to ShowOrLeave;
 * OnGameloopUpdate runs the same UpdateUi again. UpdateUi first fetches the present kingdom and
 * ruler into fields, and the Show methods then read those fields. Folding runs apart from this:
 * OnOpenOrCloseClick flips isOpen and starts a tween that calls Fold with a share between open and
 * folded.
 */
using System.Globalization;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Realm;

/// <summary>The panel beside the map that tells of one province: whose it is, who rules it, how its people fare.</summary>
public sealed class ProvinceDetailsScreen : AbstractPlayerScreen
{
    /// <summary>
    /// The limit itself does not count: 49 points hide the religion's icon, 50 show it.
    /// </summary>
    private const int MainReligionPoints = 49;
    private const float CloseOpenAnimDuration = 0.35f;
    private const int OpenHeaderHeight = 312;
    private const int FoldedHeaderHeight = 96;

    /// <summary>
    /// Null when the arguments named no known province; UpdateUi then leaves the widgets alone.
    /// </summary>
    private VeyrandProvince province;
    /// <summary>
    /// Fetched anew by each full UpdateUi; null when no kingdom is found for the province.
    /// </summary>
    private VeyrandKingdom selectedKingdom;
    private VeyrandNpc lordNpc;
    /// <summary>
    /// Flips at the click, so IsFolded already gives the new state while the panel is still moving.
    /// </summary>
    private bool isOpen = true;
    /// <summary>
    /// 0 is fully open and 1 fully folded; the values between are kept so that a click in
    /// mid-movement can start from there.
    /// </summary>
    private float foldedShare;

    /// <summary>All that slides away beneath the picture.</summary>
    public VerticalStackPanel ProvinceDialog;

    public Panel Header;
    public Picture OpenCloseArrow;
    public Picture ProvinceLevelBackground;
    public Picture[] ProvinceLevelStars;
    public RichLabel ProvinceName;
    public Picture CapitalIcon;
    public Button EraIcon;
    public Button MainReligionIcon;
    public Button KingdomButton;
    public KingdomBlazonView KingdomBlazonView;
    public RichLabel KingdomNameLabel;
    public Button LordButton;
    public AvatarView LordAvatarView;
    public RichLabel LordName;
    public RichLabel LordTitle;
    public HorizontalStackPanel RelationshipCard;
    public RichLabel RelationshipLabel;
    public RichLabel NoLordLabel;
    public RichLabel WarHint;
    public Figure Population;
    public Figure Opinion;
    public Figure Economy;
    public Figure Defense;
    public Figure Army;
    public Figure Learning;
    public TutorialCursor[] LessonCursors;

    /// <summary>Where the province stands in the map's list; -1 for none.</summary>
    public int MapProvinceIndex => province == null ? -1 : GamePlatform.Map.GetProvinceById(province.MapProvinceId)?.Index ?? -1;

    /// <summary>Only the name is left of it, and the map has the room.</summary>
    public bool IsFolded => !isOpen;

    public override bool LiesOnMap => true;

    public static string GetScreenLink() => "Map/ProvinceDetails";

    /// <summary>Where the panel ends, in pixels of the window.</summary>
    public int GetBottom()
    {
        // The bounds read below are those of the last layout pass, so the layout is brought up to
        // date first.
        VeyrandWindow.Current.Desktop.UpdateLayout();
        return ProvinceDialog.ToGlobal(ProvinceDialog.Bounds.Size).Y;
    }

    public override string GetScreenNameForAnalytics() => "";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // On the way back the province and the fold state stay as they were left.
        if (!fromBack)
        {
            // Only the id of the arguments is used. A negative id or arguments of another type
            // give null.
            province = args is ProvinceDetailsArgs { ProvinceId: >= 0 } details ? GetWorld().GetProvinceById(details.ProvinceId) : null;
            if (province != null)
            {
                ChallengesEngine.GetInstance().AccomplishStarterChallenge(ChallengeModel.StarterChallengeType.OPEN_PROVINCE);
            }

            // A panel left folded opens for the newly chosen province, through the click handler
            // so that the arrow turns with it.
            if (!isOpen)
            {
                OnOpenOrCloseClick();
            }
        }

        ShowOrLeave(province != null, UpdateUi);
    }

    public override void OnGameloopUpdate() => UpdateUi();

    /// <summary>
    /// Needs a lord; ShowLord hides LordButton while there is none.
    /// </summary>
    public void OnLordClick() => SeeNpcDetails(lordNpc.Id, province.MapProvinceId);

    public void OnCountiesClick() => SeeProvinceCountiesDetails(province.MapProvinceId);

    public void OnKingdomClick() => SeeKingdomDetails(selectedKingdom);

    public void OnTradeClick() => NavigateToScreen(ProvinceTradeScreen.GetScreenLink(), new ProvinceDetailsArgs(province.MapProvinceId));

    public void OnReligionClick() => NavigateToScreen(ProvinceReligionScreen.GetScreenLink(), new ProvinceDetailsArgs(province.MapProvinceId));

    public void OnEraClick() => Toast(EraIcon.Tooltip);

    public void OnOpenOrCloseClick()
    {
        // Flipped first, because the target, the easing and the arrow's angle below all depend on
        // the new state.
        isOpen = !isOpen;
        // Starts from the current share and not from an end point. Reopening at 0.4 runs from 0.4
        // to 0, so halfway the share is 0.4 + (0 - 0.4) * 0.5 = 0.2 and the panel does not jump.
        var (from, to, ease) = (foldedShare, isOpen ? 0f : 1f, isOpen ? Ease.InSine : Ease.OutSine);
        Stage.Current.Tweens.Run(ProvinceDialog, "fold", CloseOpenAnimDuration, ease, t => Fold(from + ((to - from) * t)));
        OpenCloseArrow.RotateTo(isOpen ? -90f : 90f, CloseOpenAnimDuration, ease);
    }

    /// <summary>Pushes picture and body up by this share of their way; what sticks out at the top is cut off.</summary>
    private void Fold(float share)
    {
        foldedShare = share;
        // The full way is 312 - 96 = 216. At a share of 0.5 the cut is 108, which leaves a header
        // of 204 with the picture moved up by 108.
        var cut = (int)((OpenHeaderHeight - FoldedHeaderHeight) * share);
        Header.Height = OpenHeaderHeight - cut;
        ProvinceLevelBackground.Margin = new Thickness(0, -cut, 0, 0);
        // Hidden rows take no room, so only the visible ones count. The height is measured at each
        // step, since UpdateUi can show or hide rows during the movement.
        var height = ProvinceDialog.Widgets.Where(row => row.Visible).Sum(row => row.Bounds.Height + ProvinceDialog.Spacing);
        // A negative margin slides the body up: with a height of 400 and a share of 0.25 it is
        // -100.
        ProvinceDialog.Margin = new Thickness(0, -(int)(height * share), 0, 0);
        // Hidden only at the very end; any share below 1 brings the parent back, so reopening is
        // visible from its first step.
        ProvinceDialog.Parent.Visible = share < 1f;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // The condition reads the province field each time it is evaluated, so setting it once
        // here also covers provinces chosen later.
        Array.ForEach(LessonCursors, cursor => cursor.Condition = () => Lessons.LeadsThrough(province) && Lessons.UnaffordablePrice == 0);
    }

    private void UpdateUi()
    {
        // A game loop update may come while no province is set.
        if (province == null)
        {
            return;
        }

        // Land and titles change hands while the panel is open.
        selectedKingdom = GetKingdomById(province.AttachedKingdomId);
        lordNpc = VeyrandCharacterEngine.Instance.GetProvinceRuler(province.MapProvinceId);
        ProvinceName.Text = RichText.Escape(province.Name);
        CapitalIcon.Visible = province.HasCapital();
        KingdomNameLabel.Text = RichText.Escape(selectedKingdom?.Name ?? "");
        KingdomButton.Visible = selectedKingdom != null;
        if (selectedKingdom != null)
        {
            KingdomBlazonView.SetKingdom(selectedKingdom);
        }

        // The methods from here on read selectedKingdom and lordNpc, so both must have been
        // fetched before.
        ShowLevel();
        ShowLord();
        ShowMarks();
        ShowFigures();
    }

    private void ShowLevel()
    {
        var level = province.GetMaxCountyLevel();
        // The picture follows the culture of the owning kingdom; without a kingdom the culture
        // passed is null.
        ProvinceLevelBackground.Sprite = LandPictures.GetSprite(level, selectedKingdom?.Culture, province.MapProvinceId);
        for (var i = 0; i < ProvinceLevelStars.Length; i++)
        {
            // Level 0 already lights the first star, and level 2 lights three, those at index 0, 1
            // and 2.
            ProvinceLevelStars[i].Visible = level >= i;
        }
    }

    private void ShowWayToWar(VeyrandNpc player)
    {
        // There is a war to speak of only when player and lord both exist and belong to different
        // kingdoms.
        WarHint.Visible = player != null && lordNpc != null && lordNpc.CurrentKingdomId != player.CurrentKingdomId;
        if (WarHint.Visible)
        {
            // A province that must fall last gets the capital's text with its name in it; other
            // provinces get the general hint.
            var advice = province.MustFallLast(selectedKingdom)
                ? GetString("npc_casus_belli_capital", RichText.Escape(province.Name))
                : GetString("province_war_hint");
            WarHint.Text = WarTexts.GetWayToWar(player, lordNpc.CurrentKingdomId, province.MapProvinceId, advice) ?? "";
            // GetWayToWar may have nothing to say; its null became empty text above, and the hint
            // is hidden again.
            WarHint.Visible = WarHint.Text.Length > 0;
        }
    }

    private void ShowLord()
    {
        LordButton.Visible = lordNpc != null;
        NoLordLabel.Visible = lordNpc == null;
        // Must come before the early return below, or a province without a lord would keep the war
        // hint of the one shown before.
        ShowWayToWar(GetPlayerNpc(false));
        if (lordNpc == null)
        {
            return;
        }

        LordAvatarView.SetNpc(lordNpc);
        LordName.Text = RichText.Escape(lordNpc.GetCompleteName());
        LordTitle.Text = lordNpc.GetHighestJob()?.GetLabel(lordNpc, GetWorld(), false) ?? "";
        var player = GetPlayerNpc(false);
        // Null when there is no player or the player is the lord, which hides the card.
        var relationship = player == null || player == lordNpc ? null : VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(lordNpc, player, true);
        RelationshipCard.Visible = relationship != null;
        if (relationship != null)
        {
            // Zero is neither good nor bad, so it is written plainly without going through Sign.
            RelationshipLabel.Text = relationship.RelationshipLevel == 0 ? "0" : IncomeReport.Sign(relationship.RelationshipLevel, "good", "bad");
        }
    }

    private void ShowMarks()
    {
        // A missing link anywhere in this chain makes share null. The comparison below is then
        // false, so religion stays null and the icon is hidden.
        var share = VeyrandReligionEngine.Instance.GetReligionDataForProvince(province.Id)?.GetMainReligionProvinceShare();
        var religion = share?.AdoptionPoints > MainReligionPoints
            ? VeyrandGameEngine.Instance.VeyrandReligionMetadatas.GetReligionById(share.ReligionMetadataId)
            : null;
        MainReligionIcon.Visible = religion != null;
        if (religion != null)
        {
            // Falls back to the general faith picture when the art for the religion's own icon is
            // missing.
            MainReligionIcon.Sprite = UiResources.Art.Has(religion.Icon?.Name) ? religion.Icon.Name : "faith";
            MainReligionIcon.Tooltip = religion.GetName();
        }

        // Comparing null with 0 gives false, so the icon is hidden without a kingdom as well as in
        // era 0.
        EraIcon.Visible = selectedKingdom?.CurrentEra > 0;
        // An era beyond the end of the labels gives a null tooltip instead of an exception.
        EraIcon.Tooltip = GetStringArray("eras_labels").ElementAtOrDefault(selectedKingdom?.CurrentEra ?? 0);
    }

    private void ShowFigures()
    {
        var counties = province.ListCounties;
        Population.Text = Number(counties.Sum(county => county.Population));
        // The average is taken first and then turned round: opinions of 30, 40 and 45 average 38,
        // and 62 is shown.
        Opinion.Text = Number(100 - Average(county => county.PopulationOpinion));
        Economy.Text = Number(Average(county => county.LevelEconomy));
        Defense.Text = Number(Average(county => county.LevelDefense));
        Army.Text = Number(Average(county => county.LevelArmy));
        Learning.Text = Number(Average(county => county.LevelCulture));
    }

    /// <summary>
    /// A province without counties gives 0 instead of a division by zero. Integer division drops
    /// the remainder, so 115 over 3 counties is 38.
    /// </summary>
    private int Average(Func<VeyrandCounty, int> getValue) =>
        province.ListCounties.Count == 0 ? 0 : province.ListCounties.Sum(getValue) / province.ListCounties.Count;

    private static string Number(int number) => number.ToString("N0", CultureInfo.CurrentCulture);
}
