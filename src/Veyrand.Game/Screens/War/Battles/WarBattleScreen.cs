using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.War;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using UnitType = Veyrand.Core.War.VeyrandArmyUnit.UnitType;

namespace Veyrand.Game.Screens.War;

/// <summary>A battle as a small board: both sides send ten troops to three wings, choose how each fights, and meet once.</summary>
public sealed class WarBattleScreen : AbstractCombatScreen
{
    private const int DelayArchersMs = 1600;
    private const int ArchersAudioClipPlayedCount = 3;
    private const string ArchersIconSprite = "hunt";
    private const string CavalryIconSprite = "joust";
    private const string SiegeEngineIconSprite = "hammer";
    private const string BattlefieldsPath = "/public/data/cdn/gfx/battlefields/";

    private static readonly string[] AlternateBackgrounds = ["field-autumn", "field-dusk"];
    private static readonly string[] ListBattleStartAudioClips = ["horn-1", "horn-2"];
    private static readonly string[] ListLossesResultClips = ListDamagesAudioClips;
    private static readonly string[] ListArchersAudioClips = ["arrow-1", "arrow-2", "arrow-3"];

    private VeyrandWar selectedWar;
    private TacticalBattle battle;
    private VeyrandBattleHistory battleHistory;
    private bool hasClashed;

    public RichLabel Title;
    public Button BackButton;
    public Picture BackgroundImage;
    public WarBattleWingCell[] ListAiWingCells;
    public WarBattleWingCell[] ListPlayerWingCells;
    public RichLabel AiReservesLabel;
    public RichLabel PlayerReservesLabel;
    public Button StartBattleButton;
    public Button LeaveButton;
    public Container BattleModifierContainer;
    public RichLabel BattleModifierLabel;
    public RichLabel BattleModifierHint;
    public Container SpecialTroopsLayout;
    public Picture SpecialTroopsIcon;
    public RichLabel SpecialTroopsLabel;
    public Container BattleProgressContainer;
    public CorgiProgressBar BattleProgressBar;

    /// <summary>Nobody walks away while the swords are out.</summary>
    public override bool IsFinal => battle is { HasBattleStarted: true } && !hasClashed;

    protected override string BackgroundMusicCdnId => "battle-march";

    public static string GetScreenLink() => "Zized/WarBattle";

    public override string GetScreenNameForAnalytics() => "SCREEN_WAR_BATTLE";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            // Days may have passed behind the other screen, and the armies marched on.
            if (battle is { HasBattleStarted: false } && (selectedWar.HasEnded || selectedWar.ListBattleHistory[^1] != battleHistory))
            {
                Run(WaitAndFinishScreen);
            }

            return;
        }

        selectedWar = args is WarDetailsArgs warArgs ? VeyrandZizedEngine.Instance.GetWarById(warArgs.WarId) : null;
        battleHistory = selectedWar?.ListBattleHistory.LastOrDefault();
        if (selectedWar == null || selectedWar.HasEnded || battleHistory == null)
        {
            Logger.LogError(args is WarDetailsArgs { WarId: var id }
                ? "WarBattleScreen: Could not find war with id " + id + " or war has ended"
                : "WarBattleScreen: args is null");
            Run(WaitAndFinishScreen);
            return;
        }

        battle = new TacticalBattle(selectedWar, GetPlayerNpc(false));
        InitUI();
        InitSfx([.. ListBattleStartAudioClips, .. ListArchersAudioClips]);
    }

    public override void OnBackPressed()
    {
        if (!IsFinal)
        {
            base.OnBackPressed();
        }
    }

    public void OnStartBattleRoundClick() => Run(async () =>
    {
        if (battle?.Fight() is not { } strikes)
        {
            return;
        }

        PlayOneOf(ListBattleStartAudioClips);
        StartBattleButton.Visible = BattleModifierContainer.Visible = false;
        Array.ForEach(ListPlayerWingCells, cell => cell.SetEditable(false));
        foreach (var strike in strikes)
        {
            await ShowSpecialTroops(strike);
        }

        hasClashed = true;
        battle.UnlockAchievements();
        UpdateTroopsUi();
        BackButton.Visible = LeaveButton.Visible = BattleProgressContainer.Visible = true;
        BattleProgressBar.AnimationSpeed = ListAiWingCells.Sum(cell => cell.LossesAnimationDurationS);
        BattleProgressBar.UpdateBar(10, 0, 10);
        for (var wing = 0; wing < ListPlayerWingCells.Length; wing++)
        {
            await PlayBattleProgressFeedback(wing);
        }

        ShowResultPopup();
    });

    protected override void OnCreated()
    {
        for (var i = 0; i < ListPlayerWingCells.Length; i++)
        {
            var wing = (BattlefieldWing)i;
            var cell = ListPlayerWingCells[i];
            cell.PlusButton.Clicked += () => OnAddTroopsAtWingClick(wing);
            cell.MinusButton.Clicked += () => OnRemoveTroopsAtWingClick(wing);
            cell.StrategyPreviousButton.Clicked += () => OnPreviousStrategyClick(wing);
            cell.StrategyNextButton.Clicked += () => OnNextStrategyClick(wing);
        }
    }

    private void InitUI()
    {
        Title.Text = GetString("war_battle_title", RichText.Escape(battleHistory.CountyName));
        InitBackgroundUi();
        BattleModifierContainer.Visible = battle.Modifier != BattleModifier.None;
        BattleModifierLabel.Text = GetStringArray("war_battle_modifiers")[(int)battle.Modifier];
        BattleModifierHint.Text = GetStringArray("war_battle_modifiers_hints")[(int)battle.Modifier];
        BattleProgressBar.UpdateBar(0, 0, 10, animate: false);
        SpecialTroopsLayout.Visible = BackButton.Visible = LeaveButton.Visible = BattleProgressContainer.Visible = false;
        UpdateTroopsUi();
    }

    /// <summary>The game's own picture stands until the server's has come, or for good.</summary>
    private void InitBackgroundUi()
    {
        var field = battle.Modifier == BattleModifier.Snow ? "field-snow"
            : battle.IsInDesert ? "field-sand"
            : Random.Shared.Next(2) == 0 ? AlternateBackgrounds[Random.Shared.Next(AlternateBackgrounds.Length)]
            : "field";
        BackgroundImage.Sprite = "events/" + field;
        Vezavodadodiz.Cover(BackgroundImage, ContentServer.GetAddress(BattlefieldsPath + field + ".jpg"), Vezavodadodiz.PageSize);
    }

    private void OnAddTroopsAtWingClick(BattlefieldWing wing) => Deploy(army => army.ChangeTroopsAtWing(wing, 1));

    private void OnRemoveTroopsAtWingClick(BattlefieldWing wing) => Deploy(army => army.ChangeTroopsAtWing(wing, -1));

    private void OnPreviousStrategyClick(BattlefieldWing wing) => Deploy(army => army.ChangeStrategyAtWing(wing, -1));

    private void OnNextStrategyClick(BattlefieldWing wing) => Deploy(army => army.ChangeStrategyAtWing(wing, 1));

    private void Deploy(Action<WarBattleArmy> change)
    {
        if (battle is { HasBattleStarted: false })
        {
            change(battle.PlayerArmy);
            UpdateTroopsUi();
            PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
        }
    }

    private void UpdateTroopsUi()
    {
        UpdateArmyUi(battle.AiArmy, AiReservesLabel);
        UpdateArmyUi(battle.PlayerArmy, PlayerReservesLabel);
    }

    private WarBattleWingCell[] GetCells(WarBattleArmy army) => army == battle.PlayerArmy ? ListPlayerWingCells : ListAiWingCells;

    private void UpdateArmyUi(WarBattleArmy army, RichLabel reservesLabel)
    {
        var isOwn = army == battle.PlayerArmy;
        var cells = GetCells(army);
        for (var i = 0; i < cells.Length; i++)
        {
            var wing = (BattlefieldWing)i;
            cells[i].SetTroops(army.GetTroopsAtWing(wing), army.GetStrategyAtWing(wing), isOwn && !hasClashed, isOwn || hasClashed, isOwn);
            cells[i].PlusButton.Enabled = army.TroopsInReserve > 0;
            if (hasClashed)
            {
                cells[i].SetLosses(army.GetWingLosses(wing), i);
            }
        }

        reservesLabel.Text = hasClashed ? GetString("war_battle_troops_losses", army.GetTotalLosses())
            : isOwn ? GetString("war_battle_troops_reserve", army.TroopsInReserve)
            : GetString("war_battle_troops_hidden");
    }

    private async Task ShowSpecialTroops(SpecialTroopsStrike strike)
    {
        var (key, sprite) = strike.Troops switch
        {
            UnitType.Archer => ("war_battle_archers", ArchersIconSprite),
            UnitType.Cavalry => ("war_battle_cavalry", CavalryIconSprite),
            _ => ("war_battle_siege_engines", SiegeEngineIconSprite),
        };
        SpecialTroopsLabel.Text = GetString(key);
        SpecialTroopsIcon.Sprite = sprite;
        AnimationUtils.FadeIn(SpecialTroopsLayout);
        strike.Hits.ForEach(hit => GetCells(hit.Army)[(int)hit.Wing].InflictSpecialTroopsDamages(hit.TroopsLeft));
        var isVolley = strike.Troops == UnitType.Archer;
        for (var left = isVolley ? ArchersAudioClipPlayedCount : 1; left > 0; left--)
        {
            PlayOneOf(isVolley ? ListArchersAudioClips : ListLossesResultClips);
        }

        await DelayAsync(DelayArchersMs);
        SpecialTroopsLayout.Visible = false;
    }

    private Task PlayBattleProgressFeedback(int wing)
    {
        PlayOneOf(ListLossesResultClips);
        ListPlayerWingCells[wing].Shake();
        ListAiWingCells[wing].Shake();
        return DelayAsync((int)(ListAiWingCells[wing].LossesAnimationDurationS * 1000f));
    }

    private void ShowResultPopup() => InstantiateTemplate<WarBattleResultPopup>(null, Canvas).Show(battleHistory, battle);
}
