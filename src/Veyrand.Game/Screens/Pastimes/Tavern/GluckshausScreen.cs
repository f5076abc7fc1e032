using Microsoft.Xna.Framework;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The dice table: two sides roll in turn until one is down to its last coins.</summary>
public sealed class GluckshausScreen : AbstractPlayerScreen
{
    private const string OpponentAvatar = "portrait_male_europe_22#55";
    private const string LeaderboardId = "gluckshaus";
    private const int TurnMs = 500;
    private const int RollMs = 850;
    private const int ResultMs = 650;
    private const int HurriedMs = 50;
    private const int StepMs = 50;

    private static readonly Rgba OpponentDice = new(0.86f, 0.72f, 0.66f);

    private readonly GluckshausTable table = new();
    private bool isRolling = true;
    private bool hasDistributedGains;

    public AvatarView OpponentAvatarView;
    public RichLabel OpponentNameLabel;
    public RichLabel OpponentCoinsLabel;
    public AvatarView PlayerAvatarView;
    public RichLabel PlayerNameLabel;
    public RichLabel PlayerCoinsLabel;
    public GluckshausFieldView[] BoardCases;
    public Dice2DActor[] ListDiceActors;
    public RichLabel TurnLabel;
    public RichLabel ResultLabel;
    public Button RollDiceButton;
    public Toggle HurryToggle;

    public static string GetScreenLink() => "Tavern/Gluckshaus";

    public override string GetScreenNameForAnalytics() => "SCREEN_TAVERN_GLUCKSHAUS";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        InitPlayers();
        UpdateUi();
        ResultLabel.Text = GetString("tavern_gluckshaus_rules");
        Run(() => Play(table.Opponent));
    }

    public void OnNextRollClick()
    {
        if (table.HasWinner)
        {
            OnBackPressed();
        }
        else if (!isRolling)
        {
            Run(() => Play(table.Player));
        }
    }

    /// <summary>Whoever gets up before the end leaves his stake on the table.</summary>
    public override void OnBackPressed()
    {
        if (table.HasWinner)
        {
            base.OnBackPressed();
            return;
        }

        Run(async () =>
        {
            if (await DisplayConfirmPopup(GetString("tavern_gluckshaus"), GetString("tavern_game_early_exit")) && !IsDestroyed)
            {
                base.OnBackPressed();
            }
        });
    }

    protected override void OnCreated()
    {
        int[] numbers = [GluckshausTable.KING, 11, 10, 9, 8, GluckshausTable.WEDDING, 6, 5, 4, 3, GluckshausTable.PIG];
        foreach (var (field, number) in BoardCases.Zip(numbers))
        {
            field.Number = number;
        }

        HurryToggle.ValueChanged += isOn =>
        {
            if (isOn && !table.HasWinner)
            {
                OnNextRollClick();
            }
        };
    }

    private void InitPlayers()
    {
        var player = GetPlayerNpc(false);
        table.Opponent.PlayerName = GetString("tavern_gluckshaus_opponent");
        table.Player.PlayerName = player.FirstName;
        OpponentNameLabel.Text = table.Opponent.PlayerName;
        PlayerNameLabel.Text = RichText.Escape(table.Player.PlayerName);
        OpponentAvatarView.SetAvatar(OpponentAvatar);
        PlayerAvatarView.SetNpc(player);
        player.ChangeGold(-GluckshausTable.STAKE, "gluckshaus_entry");
    }

    /// <summary>Plays on from this side's roll until the player is asked for his.</summary>
    private async Task Play(GluckausPlayer side)
    {
        isRolling = true;
        RollDiceButton.Enabled = false;
        do
        {
            await PlayRound(side);
            side = side.IsAi ? table.Player : table.Opponent;
        }
        while (!table.HasWinner && (side.IsAi || HurryToggle.IsOn));

        isRolling = false;
        RollDiceButton.Enabled = true;
        if (table.HasWinner)
        {
            ShowWinner();
        }
        else
        {
            TurnLabel.Text = GetString("tavern_your_turn");
        }
    }

    private async Task PlayRound(GluckausPlayer side)
    {
        TurnLabel.Text = side.IsAi ? GetString("tavern_next_turn", side.PlayerName) : GetString("tavern_your_turn");
        await Wait(side.IsAi ? TurnMs : 0);

        var (first, second) = (RandomExtension.RollD6(), RandomExtension.RollD6());
        RollDice(side, first, second);
        await Wait(RollMs);
        ListDiceActors.ToList().ForEach(die => die.FinishRolling());

        var total = first + second;
        ShowResult(total, table.Play(side, total));
        UpdateUi();
        await Wait(ResultMs);
        if (HurryToggle.IsOn)
        {
            await DelayAsync(HurriedMs);
        }
    }

    private void RollDice(GluckausPlayer side, int first, int second)
    {
        foreach (var (die, value) in ListDiceActors.Zip([first, second]))
        {
            die.DiceImage.Color = side.IsAi ? OpponentDice : Rgba.White;
            die.RollTime = RollMs / 1000f;
            die.RollDie(value);
        }

        if (!HurryToggle.IsOn)
        {
            PlayNoise("dice");
        }
    }

    private void ShowResult(int total, int change)
    {
        ResultLabel.Text = change == 0
            ? GetString("tavern_gluckshaus_nothing", total)
            : GetString(change > 0 ? "tavern_gluckshaus_gain" : "tavern_gluckshaus_loss", total, Math.Abs(change)).FromHtmlComplete();
        ResultLabel.Scale = new Vector2(0.8f);
        ResultLabel.ScaleTo(1f, 0.2f, Ease.OutBack);
        BoardCases.First(field => field.Number == total).Flash();
        if (change > 0 && !HurryToggle.IsOn)
        {
            PlayNoise("coins");
        }
    }

    private void UpdateUi()
    {
        OpponentCoinsLabel.Text = $"{table.Opponent.Gold}COINS".FromHtmlComplete();
        PlayerCoinsLabel.Text = $"{table.Player.Gold}COINS".FromHtmlComplete();
        foreach (var field in BoardCases)
        {
            field.SetCoins(table.GetCoins(field.Number), !HurryToggle.IsOn);
        }
    }

    /// <summary>The coins that are left are paid at once: however the player leaves, they are his.</summary>
    private void ShowWinner()
    {
        var hasWon = table.Leader == table.Player;
        var gains = DistributeGains(hasWon);
        TurnLabel.Text = GetString(hasWon ? "tavern_gluckshaus_won" : "tavern_gluckshaus_lost", table.Opponent.PlayerName);
        ResultLabel.Text = GetString("tavern_gluckshaus_gains", gains).FromHtmlComplete();
        HurryToggle.Visible = false;
        RollDiceButton.Text = GetString("tavern_gluckshaus_leave");
        PlayNoise(hasWon ? "cheer" : "bell");
    }

    private int DistributeGains(bool hasWon)
    {
        var player = GetPlayerNpc(false);
        var gains = (int)(table.Player.Gold * VeyrandCareerEngine.Instance.GetNpcCareerGoldFactor(player, VeyrandNpc.CareerType.Gluckshaus));
        if (hasDistributedGains)
        {
            return gains;
        }

        hasDistributedGains = true;
        player.ChangeGold(gains, "gluckshaus_exit");
        SendEvent("EVENT_GLUCKSHAUS_END");
        if (hasWon)
        {
            BackendService.Instance.PostOnOnLeaderboard(LeaderboardId, table.Player.Gold);
        }

        return gains;
    }

    // The button that hurries the game may be pressed in the middle of a wait.
    private async Task Wait(int ms)
    {
        for (var waited = 0; waited < ms && !HurryToggle.IsOn; waited += StepMs)
        {
            await DelayAsync(StepMs);
        }
    }

    private void PlayNoise(string name) => PlayAudioClip(new AudioClip(FormattableString.Invariant($"{name}-{Random.Shared.Next(1, 4)}")), true, true);
}
