using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using Region = Veyrand.Core.Realm.VeyrandCountryMetadata.ContinentalRegion;

namespace Veyrand.Game.Screens.War;

/// <summary>A battle as a small board: both sides send ten troops to three wings, choose how each fights, and meet once.</summary>
public partial class WarBattleScreen : AbstractPlayerScreen
{
    private const string WinAchievementId = "07777CA";
    private const string RoutAchievementId = "5FBB83D";
    private const int LossesOfRout = 4;
    private const int BannerMs = 1600;

    private VeyrandWar selectedWar;
    private VeyrandBattleHistory battleHistory;
    private VeyrandNpc playerNpc;
    private WarBattleArmy playerArmy;
    private WarBattleArmy aiArmy;
    private bool hasBattleStarted;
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

    public static string GetScreenLink() => "Zized/WarBattle";

    public override string GetScreenNameForAnalytics() => "SCREEN_WAR_BATTLE";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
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

        playerNpc = GetPlayerNpc(false);
        (playerArmy, aiArmy) = selectedWar.IsNpcOnOffense(playerNpc) ? (offenseArmy, defenseArmy) : (defenseArmy, offenseArmy);
        offenseArmy.SetGeneralWarAttribute(GetNpcById(selectedWar.OffenseGeneralNpcId));
        defenseArmy.SetGeneralWarAttribute(GetNpcById(selectedWar.DefenseGeneralNpcId));
        InitUi();
    }

    /// <summary>Nobody walks away while the swords are out.</summary>
    public override void OnBackPressed()
    {
        if (!hasBattleStarted || hasClashed)
        {
            base.OnBackPressed();
        }
    }

    public void OnStartBattleRoundClick() => Run(async () =>
    {
        if (hasBattleStarted)
        {
            return;
        }

        PlayNoise("horn-1");
        aiArmy.AiSpreadTroops();
        ApplyBattleModifiersAtBattleStart();
        hasBattleStarted = true;
        StartBattleButton.Visible = BackButton.Visible = BattleModifierContainer.Visible = false;
        UpdateTroopsUi();
        await PlaySpecialTroops();
        hasClashed = true;
        Clash();
        UpdateTroopsUi();
        BackButton.Visible = LeaveButton.Visible = true;
        for (var wing = 0; wing < ListPlayerWingCells.Length; wing++)
        {
            PlayNoise("swords-" + (wing + 1));
            ListPlayerWingCells[wing].Shake();
            ListAiWingCells[wing].Shake();
            await DelayAsync((int)(ListAiWingCells[wing].LossesAnimationDurationS * 1000f));
        }

        ShowResultPopup();
    });

    protected override void OnCreated()
    {
        for (var i = 0; i < ListPlayerWingCells.Length; i++)
        {
            var wing = (BattlefieldWing)i;
            var cell = ListPlayerWingCells[i];
            cell.PlusButton.Clicked += () => ChangeTroopsAtWing(wing, 1);
            cell.MinusButton.Clicked += () => ChangeTroopsAtWing(wing, -1);
            cell.StrategyPreviousButton.Clicked += () => ChangeStrategy(wing, -1);
            cell.StrategyNextButton.Clicked += () => ChangeStrategy(wing, 1);
        }
    }

    /// <summary>A battle that has begun is fought to its end, also when the player closes everything in the middle of it.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (hasBattleStarted && !hasClashed)
        {
            hasClashed = true;
            Clash();
        }
    }

    private void InitUi()
    {
        Title.Text = GetString("war_battle_title", RichText.Escape(battleHistory.CountyName));
        var (sprite, isSnowy) = GetField();
        BackgroundImage.Sprite = sprite;
        currentBattleModifier = isSnowy ? BattleModifier.Snow : BattleModifier.None;
        GenerateBattleModifier();
        BattleModifierContainer.Visible = currentBattleModifier != BattleModifier.None;
        BattleModifierLabel.Text = GetStringArray("war_battle_modifiers")[(int)currentBattleModifier];
        BattleModifierHint.Text = GetStringArray("war_battle_modifiers_hints")[(int)currentBattleModifier];
        SpecialTroopsLayout.Visible = LeaveButton.Visible = false;
        UpdateTroopsUi();
    }

    private (string Sprite, bool IsSnowy) GetField()
    {
        var province = GetWorld().GetProvinceById(selectedWar.CurrentProvinceId);
        var region = VeyrandGameEngine.Instance.WorldMetadatas.GetProvinceMetadataByName(province?.Name)?.Continent;
        var isSnowy = region == Region.Norseland || (region == Region.Europe && GetWorld().GetCurrentSeason() == VeyrandWorld.WorldSeason.Winter);
        return (isSnowy ? "events/field-snow" : region == Region.Persia ? "events/field-sand" : "events/field", isSnowy);
    }

    private void ChangeTroopsAtWing(BattlefieldWing wing, int bonus)
    {
        if (!hasBattleStarted)
        {
            playerArmy.ChangeTroopsAtWing(wing, bonus);
            UpdateTroopsUi();
            PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
        }
    }

    private void ChangeStrategy(BattlefieldWing wing, int bonus)
    {
        if (!hasBattleStarted)
        {
            playerArmy.ChangeStrategyAtWing(wing, bonus);
            UpdateTroopsUi();
            PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
        }
    }

    private void UpdateTroopsUi()
    {
        UpdateArmyUi(aiArmy, ListAiWingCells, AiReservesLabel);
        UpdateArmyUi(playerArmy, ListPlayerWingCells, PlayerReservesLabel);
    }

    private void UpdateArmyUi(WarBattleArmy army, WarBattleWingCell[] cells, RichLabel reservesLabel)
    {
        var isOwn = army == playerArmy;
        for (var i = 0; i < cells.Length; i++)
        {
            var wing = (BattlefieldWing)i;
            cells[i].SetTroops(army.GetTroopsAtWing(wing), army.GetStrategyAtWing(wing), isOwn && !hasBattleStarted, isOwn || hasClashed, isOwn);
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

    private void Strike(WarBattleArmy army, BattlefieldWing wing, int damages)
    {
        army.InflictSpecialTroopsDamages(wing, damages);
        if (damages > 0)
        {
            (army == playerArmy ? ListPlayerWingCells : ListAiWingCells)[(int)wing].Shake();
        }
    }

    private async Task ShowSpecialTroops(string labelKey, string sprite)
    {
        UpdateTroopsUi();
        SpecialTroopsLabel.Text = GetString(labelKey);
        SpecialTroopsIcon.Sprite = sprite;
        AnimationUtils.FadeIn(SpecialTroopsLayout);
        PlayNoise("swords-4");
        await DelayAsync(BannerMs);
        SpecialTroopsLayout.Visible = false;
    }

    private void ShowResultPopup()
    {
        var (lost, won) = (playerArmy.GetTotalLosses(), aiArmy.GetTotalLosses());
        InstantiateTemplate<WarBattleResultPopup>(null, Canvas).Show(battleHistory, offenseArmy.GetTotalLosses(), defenseArmy.GetTotalLosses(), won - lost);
        if (won > lost)
        {
            VeyrandGameEngine.Instance.UnlockAchievement(WinAchievementId);
            if (won > LossesOfRout)
            {
                VeyrandGameEngine.Instance.UnlockAchievement(RoutAchievementId);
            }
        }
    }

    private void PlayNoise(string name) => PlayAudioClip(new AudioClip(name), true);
}
