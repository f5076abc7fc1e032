/*
 * Runs the dice game from the stake to the payout, while Table keeps the coins and the rules.
 * OnNavigateTo takes the stake and lets the opponent open through PlayOn; after that a click
 * starts Play, in which the player rolls and the opponent answers. isRolling keeps a click from
 * starting a second Play, and isRollingOn makes PlayOn repeat it and Pace shorten the waits. Once
 * Table.HasWinner is true, DisplayWinnerUi offers the way out, and Settle pays through
 * DistributeGains, at most once.
 */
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
    private const string DefaultAiPlayerPortraitSprite = "portrait_male_europe_22#55";
    private const string LeaderboardId = "gluckshaus";
    private const int PreRollMs = 256;
    private const int AfterOpponentMs = 500;
    private const int RollDiceDurationMs = 300;
    private const int ResultPopupDisplayDurationMs = 250;
    private const int HasteOfRollingOn = 6;

    private static readonly Rgba AiDiceColor = new(0.86f, 0.72f, 0.66f);
    private static readonly Rgba PlayerDiceColor = Rgba.White;

    /// <summary>
    /// True from the start, so clicks on the dice do nothing until the opponent's opening roll is
    /// over.
    /// </summary>
    private bool isRolling = true;
    private bool isRollingOn;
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
    public Button RollOnButton;
    public List<AudioClip> ListPreRollAudioClips = PastimeSounds.Takes("dice-cup");
    public List<AudioClip> ListRollAudioClips = PastimeSounds.Takes("dice");
    public List<AudioClip> ListGoldEarnedAudioClips = PastimeSounds.Takes("coins");
    public List<AudioClip> ListWinnerAudioClips = PastimeSounds.Takes("cheer");

    public GluckshausTable Table { get; } = new();

    /// <summary>
    /// The cast drops the fraction: 45 coins at a factor of 1.25 are 56.25 and pay 56.
    /// </summary>
    private int Gains =>
        (int)(Table.Player.Gold * VeyrandCareerEngine.Instance.GetNpcCareerGoldFactor(GetPlayerNpc(false), VeyrandNpc.CareerType.Gluckshaus));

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

        LoadAudioClip(TavernScreen.TavernCrowdAssetId, shouldAutoDestroy: true);
        LoadAudioClip(TavernScreen.TavernFireAssetId, shouldAutoDestroy: true);
        InitPlayers();
        UpdateUi();
        ResultLabel.Text = GetString("tavern_gluckshaus_rules");
        Run(() => PlayOn(Table.Opponent));
    }

    public void OnNextRollClick()
    {
        if (Table.HasWinner)
        {
            OnBackPressed();
        }
        else if (!isRolling)
        {
            Run(() => PlayOn(Table.Player));
        }
    }

    /// <summary>A game can take a hundred rolls: the dice go on by themselves, and fast, until he stops them.</summary>
    public void OnRollOnClick()
    {
        // Switched on in the middle of a roll, the click below is ignored, but the loop in PlayOn
        // sees the flag when that Play ends and goes on.
        SetRollingOn(!isRollingOn);
        if (isRollingOn)
        {
            OnNextRollClick();
        }
    }

    public override string LeavingWarning => Table.HasWinner ? null : GetString("tavern_game_early_exit");

    public override bool IsUnsettled => !hasDistributedGains;

    public override void Settle() => DistributeGains();

    /// <summary>Whoever gets up before the end leaves his stake on the table.</summary>
    public override void OnBackPressed()
    {
        if (Table.HasWinner)
        {
            base.OnBackPressed();
            return;
        }

        // Stops the automatic rolls before the question, or the game would go on by itself behind
        // the popup. A round already begun still runs to its end.
        SetRollingOn(false);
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
        // Must follow the order of BoardCases, since Zip pairs them by position. Each total of two
        // dice needs its field, because ShowResult fails when none has the number.
        int[] numbers = [GluckshausTable.KING, 11, 10, 9, 8, GluckshausTable.WEDDING, 6, 5, 4, 3, GluckshausTable.PIG];
        foreach (var (field, number) in BoardCases.Zip(numbers))
        {
            field.Number = number;
        }
    }

    private void InitPlayers()
    {
        var player = GetPlayerNpc(false);
        Table.Opponent.PlayerName = GetString("tavern_gluckshaus_opponent");
        Table.Player.PlayerName = player.FirstName;
        OpponentNameLabel.Text = Table.Opponent.PlayerName;
        PlayerNameLabel.Text = RichText.Escape(Table.Player.PlayerName);
        OpponentAvatarView.SetAvatar(DefaultAiPlayerPortraitSprite);
        PlayerAvatarView.SetNpc(player);
        player.ChangeGold(-GluckshausTable.DefaultGold, "gluckshaus_entry");
    }

    private void SetRollingOn(bool isOn)
    {
        isRollingOn = isOn;
        RollOnButton.Text = GetString(isOn ? "tavern_gluckshaus_stop" : "tavern_gluckshaus_roll_on");
    }

    private async Task PlayOn(GluckausPlayer side)
    {
        await Play(side);
        // The flag is read again after each Play, so a press on stop takes effect between rounds;
        // a winner ends the loop as well.
        while (isRollingOn && !Table.HasWinner)
        {
            await Play(Table.Player);
        }
    }

    /// <summary>
    /// Whole-number division: while rolling on, 300 ms become 50 and 256 become 42.
    /// </summary>
    private int Pace(int milliseconds) => isRollingOn ? milliseconds / HasteOfRollingOn : milliseconds;

    /// <summary>Plays this side's roll, and the opponent's answer to the player's.</summary>
    private async Task Play(GluckausPlayer side)
    {
        isRolling = true;
        RollDiceButton.Enabled = false;
        await PlayRoundOfGluckshaus(side);
        // The opponent answers only the player's roll, and only if that did not end the game; his
        // own opening roll gets no answer.
        if (!side.IsAi && !Table.HasWinner)
        {
            await PlayRoundOfGluckshaus(Table.Opponent);
        }

        isRolling = false;
        RollDiceButton.Enabled = true;
        if (Table.HasWinner)
        {
            RollOnButton.Visible = false;
            await DisplayWinnerUi();
        }
        else
        {
            TurnLabel.Text = GetString("tavern_your_turn");
        }
    }

    private async Task PlayRoundOfGluckshaus(GluckausPlayer side)
    {
        TurnLabel.Text = side.IsAi ? GetString("tavern_next_turn", side.PlayerName) : GetString("tavern_your_turn");
        if (!isRollingOn)
        {
            this.PlayAny(ListPreRollAudioClips);
        }

        await DelayAsync(Pace(PreRollMs));

        var (first, second) = (RandomExtension.RollD6(), RandomExtension.RollD6());
        RollDice(side, first, second);
        await DelayAsync(Pace(RollDiceDurationMs));
        ListDiceActors.ToList().ForEach(die => die.FinishRolling());

        var total = first + second;
        // The result of Table.Play is the change that ShowResult tells. UpdateUi comes after it,
        // so that the labels and fields show the coins as they lie after the roll.
        ShowResult(side, total, Table.Play(side, total));
        UpdateUi();

        // The long wait of 500 ms follows only an opponent's roll that leaves the game open; a
        // player's roll or a winning one gets 250.
        await DelayAsync(Pace(side.IsAi && !Table.HasWinner ? AfterOpponentMs : ResultPopupDisplayDurationMs));
    }

    private void RollDice(GluckausPlayer side, int first, int second)
    {
        foreach (var (die, value) in ListDiceActors.Zip([first, second]))
        {
            die.DiceImage.Color = side.IsAi ? AiDiceColor : PlayerDiceColor;
            // RollTime is in seconds: 300 ms give 0.3, and 0.05 while rolling on, the same span
            // that the caller waits before FinishRolling.
            die.RollTime = Pace(RollDiceDurationMs) / 1000f;
            die.RollDie(value);
        }

        if (!isRollingOn)
        {
            this.PlayAny(ListRollAudioClips);
        }
    }

    private void ShowResult(GluckausPlayer side, int total, int change)
    {
        var name = RichText.Escape(side.PlayerName);
        // The sign picks gain or loss and the text gets the amount without it: -3 is told as a
        // loss of 3.
        ResultLabel.Text = change == 0
            ? GetString("tavern_gluckshaus_nothing", total, name)
            : GetString(change > 0 ? "tavern_gluckshaus_gain" : "tavern_gluckshaus_loss", total, Math.Abs(change), name).FromHtmlComplete();
        ResultLabel.Scale = new Vector2(0.8f);
        ResultLabel.ScaleTo(1f, 0.2f, Ease.OutBack);
        BoardCases.First(field => field.Number == total).Flash();
        // While rolling on, a gain of 1 is silent and the sound starts at 2; otherwise 1 is
        // enough.
        if (change > (isRollingOn ? 1 : 0))
        {
            this.PlayAny(ListGoldEarnedAudioClips);
        }
    }

    private void UpdateUi()
    {
        OpponentCoinsLabel.Text = $"{Table.Opponent.Gold:N0}COINS".FromHtmlComplete();
        PlayerCoinsLabel.Text = $"{Table.Player.Gold:N0}COINS".FromHtmlComplete();
        foreach (var field in BoardCases)
        {
            field.SetCoins(Table.GetCoins(field.Number));
        }
    }

    private async Task DisplayWinnerUi()
    {
        var winner = Table.Leader;
        TurnLabel.Text = GetString(winner.IsAi ? "tavern_gluckshaus_lost" : "tavern_gluckshaus_won", Table.Opponent.PlayerName);
        ResultLabel.Text = GetString("tavern_gluckshaus_gains", Gains).FromHtmlComplete();
        RollDiceButton.Text = GetString("tavern_gluckshaus_leave");
        this.PlayAny(ListWinnerAudioClips);
        // The popup borrows the texts of TurnLabel, ResultLabel and RollDiceButton, so these are
        // set first.
        var popup = ConfirmPopup.CreateInstance(
            GetScreenManager().ConfirmPopupTemplate,
            this,
            GetString("tavern_gluckshaus_winner", RichText.Escape(winner.PlayerName)),
            $"{TurnLabel.Text}<br>{ResultLabel.Text}");
        popup.SetHeaderImage(new Sprite((winner.IsAi ? OpponentAvatarView : PlayerAvatarView).AvatarImage.Sprite));
        popup.ConfirmButton.Text = RollDiceButton.Text;
        // If the popup is not confirmed the screen stays, and the roll button now leads out.
        if (await popup.Show())
        {
            OnBackPressed();
        }
    }

    private void DistributeGains()
    {
        // A call before the end pays nothing for want of a winner, and a second call pays nothing
        // because the flag is set before the gold is handed over.
        if (!Table.HasWinner || hasDistributedGains || GetPlayerNpc(false) is not { } player)
        {
            return;
        }

        hasDistributedGains = true;
        player.ChangeGold(Gains, "gluckshaus_exit");
        SendEvent("EVENT_GLUCKSHAUS_END");
        // Gains are paid whoever has won; only a win is posted, with the bare coins from the table
        // and not the amount after the career factor.
        if (Table.Leader == Table.Player)
        {
            BackendService.Instance.PostOnOnLeaderboard(LeaderboardId, Table.Player.Gold);
        }
    }
}
