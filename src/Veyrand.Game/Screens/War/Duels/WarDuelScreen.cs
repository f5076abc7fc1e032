using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using Cause = Veyrand.Core.Characters.VeyrandNpc.HealthDecreaseCause;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.War;

/// <summary>Single combat in the middle of a battle: three exchanges of blows, and only the last one counts.</summary>
public sealed class WarDuelScreen : AbstractPlayerScreen
{
    public const int MAX_ROUNDS = 3;
    public const int BASE_PROBABILITY_DEADLY_DUEL = 35;
    public const int BASE_PROBABILITY_DEADLY_DUEL_V2 = 75;

    private const string KingSlayerAchievementId = "98DU553";
    private const int BaseDamages = 3;
    private const int DeadlyDamages = 100;

    private VeyrandNpc playerNpc;
    private VeyrandNpc opponentNpc;
    private VeyrandWar war;
    private int currentRound;
    private bool isStriking;

    public RichLabel ToolbarTitle;
    public RichLabel AmbiantTextLabel;
    public WarDuelNpcCell OpponentNpcCell;
    public WarDuelNpcCell PlayerNpcCell;
    public EvenGrid ActionsContainer;
    public Button CloseButton;

    private static VeyrandZizedMetadatas Metadatas => VeyrandZizedEngine.Instance.VeyrandZizedMetadatas;

    public static string GetScreenLink() => "Zized/WarDuel";

    public override string GetScreenNameForAnalytics() => "SCREEN_WAR_DUEL";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        playerNpc = GetPlayerNpc(false);
        opponentNpc = GetNpcById((args as WarDuelArg)?.NpcId);
        war = VeyrandZizedEngine.Instance.GetWarById((args as WarDuelArg)?.WarId);
        if (opponentNpc is null or { IsDead: true } || war == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        Run(InitUi);
    }

    private async Task InitUi()
    {
        var county = GetWorld().GetCountyById(war.CurrentProvinceId, war.ListBattleHistory.LastOrDefault()?.CountyId);
        ToolbarTitle.Text = GetString("duel_war_title", RichText.Escape(county?.Name ?? GetWorld().GetProvinceById(war.CurrentProvinceId)?.Name));
        OpponentNpcCell.SetNpc(opponentNpc);
        OpponentNpcCell.StartRevealAnimation();
        PlayerNpcCell.SetNpc(playerNpc);
        CloseButton.Visible = false;
        Say(Metadatas.ListWarDuelIntros);
        await DelayAsync((int)(OpponentNpcCell.RevealAnimationDurationS * 1000f));
        PlayNoise("horn-2");
        Say(Metadatas.ListWarDuelNpcReveal);
        ShowActions(("common_continue", "", () =>
        {
            Say(Metadatas.ListWarDuelNpcFirstTaunt);
            ShowActions(
                ("duel_war_action_defense", "duel_war_action_defense_hint", () => PlayAttack(false)),
                ("duel_war_action_attack", "duel_war_action_attack_hint", () => PlayAttack(true)));
        }
        ));
    }

    private void ShowActions(params (string Key, string HintKey, Action Run)[] actions)
    {
        foreach (var old in ActionsContainer.Widgets.ToList())
        {
            ActionsContainer.Widgets.Remove(old);
            old.Destroy();
        }

        ActionsContainer.Columns = Math.Max(1, actions.Length);
        foreach (var (key, hintKey, run) in actions)
        {
            var button = new Button { Look = "primary", Text = GetString(key), Tooltip = hintKey.Length == 0 ? "" : GetString(hintKey) };
            button.Clicked += run;
            ActionsContainer.Widgets.Add(button);
        }
    }

    private void PlayAttack(bool isOffensive) => Run(async () =>
    {
        if (isStriking)
        {
            return;
        }

        isStriking = true;
        var isLast = currentRound == MAX_ROUNDS - 1;
        var isDeadly = isLast && IsDeadly(isOffensive);
        var (playerDie, opponentDie) = (RandomExtension.RollD6(), RandomExtension.RollD6());
        var (playerTotal, opponentTotal) = GetTotals(playerDie, opponentDie);
        var hasWon = playerTotal > opponentTotal;
        var difference = Math.Abs(playerTotal - opponentTotal);

        // What has been decided stays decided, also when the player looks away while the dice are still rolling.
        var end = isLast ? FinishDuel(difference, isDeadly, hasWon ? playerNpc : opponentNpc, hasWon ? opponentNpc : playerNpc) : null;
        PlayNoise("swords-1");
        PlayerNpcCell.Roll(playerDie);
        OpponentNpcCell.Roll(opponentDie);
        await DelayAsync((int)(PlayerNpcCell.RollSeconds * 1000f));
        PlayNoise("swords-2");
        (hasWon ? OpponentNpcCell : PlayerNpcCell).InflictDamages(isDeadly ? DeadlyDamages : (difference * (isOffensive ? 2 : 1)) + BaseDamages);
        isStriking = false;
        currentRound++;
        if (isLast)
        {
            ShowEnd(end, hasWon, isDeadly);
            return;
        }

        Say(Metadatas.ListWarDuelNpcTaunts);
        if (currentRound == MAX_ROUNDS - 1)
        {
            ShowActions(
                ("duel_war_attack_wound", "duel_war_attack_wound_hint", () => PlayAttack(false)),
                ("duel_war_attack_kill", "duel_war_attack_kill_hint", () => PlayAttack(true)));
        }
    });

    /// <summary>Somebody must want a death, and chance must allow it.</summary>
    private bool IsDeadly(bool isOffensive)
    {
        var temper = RandomExtension.RollD100();
        var threshold = GetSaveSettings().IsUsingWarDuelsV2 ? BASE_PROBABILITY_DEADLY_DUEL_V2 : BASE_PROBABILITY_DEADLY_DUEL;
        return RandomExtension.RollD100() <= threshold && (isOffensive || temper < opponentNpc.AggressivenessFactor);
    }

    private (int Player, int Opponent) GetTotals(int playerDie, int opponentDie)
    {
        var player = playerNpc.GetWarAttributeForDuels() + playerDie;
        var opponent = opponentNpc.GetWarAttributeForDuels() + opponentDie;
        if (player == opponent)
        {
            var isPlayerLucky = RandomExtension.GetRandomBool();
            player += isPlayerLucky ? 1 : 0;
            opponent += isPlayerLucky ? 0 : 1;
        }

        // Whoever slips loses, however good he is.
        return playerDie == 1 && opponentDie > 1 ? (opponent - 1, opponent) : (player, opponent);
    }

    /// <summary>Wounds or kills the loser, and answers the words for it.</summary>
    private string FinishDuel(int difference, bool isDeadly, VeyrandNpc winnerNpc, VeyrandNpc loserNpc)
    {
        if (isDeadly)
        {
            loserNpc.CauseDeath(Cause.WarDuel);
            if (loserNpc != playerNpc && loserNpc.GetHighestJob() is { Type: JobType.King, IsRuling: true })
            {
                VeyrandGameEngine.Instance.UnlockAchievement(KingSlayerAchievementId);
            }
        }
        else
        {
            loserNpc.ChangeHealth(-difference, Cause.WarDuel);
        }

        loserNpc.OnWarDuelPlayed(false, isDeadly, winnerNpc);
        winnerNpc.OnWarDuelPlayed(true, isDeadly, loserNpc);
        if (winnerNpc == playerNpc)
        {
            VeyrandOrdersEngine.Instance.OnPlayerWonWarDuel(playerNpc);
        }

        var text = (isDeadly ? Metadatas.ListWarDuelEndDeath : Metadatas.ListWarDuelEndDamages).Sample().GetText()
            .Replace("{{WINNER}}", RichText.Escape(winnerNpc.GetDisplayName()).Bold())
            .Replace("{{LOSER}}", RichText.Escape(loserNpc.GetDisplayName()).Bold());
        if (GetSaveSettings().IsUsingWarDuelsV2)
        {
            var reward = loserNpc.AttributeWar + 1;
            VeyrandCharacterEngine.Instance.ChangeLegacyScore(winnerNpc, reward, "war_duels_v2_win");
            text += "<br>" + GetString("duel_v2_reward_legacy_score", reward).Bold();
        }

        return DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(text, winnerNpc, false);
    }

    private void ShowEnd(string text, bool hasWon, bool isDeadly)
    {
        AmbiantTextLabel.Text = TransformText(text);
        ShowActions();
        CloseButton.Visible = true;
        if (isDeadly)
        {
            (hasWon ? OpponentNpcCell : PlayerNpcCell).AvatarView.DeadIcon.Visible = true;
        }

        PlaySound(hasWon ? FxManager.AvailableSounds.SUCCESS : FxManager.AvailableSounds.FAILURE);
    }

    private void Say(List<LongTextAndTranslation> texts) => AmbiantTextLabel.Text = TransformText(texts.Sample().GetText());

    private string TransformText(string text)
    {
        var words = DataContainer.Instance.ProceduralTextEngine;
        text = text
            .Replace("{{OPPONENT}}", RichText.Escape(opponentNpc.GetDisplayName()).Bold())
            .Replace("{{PLAYER}}", RichText.Escape(playerNpc.GetDisplayName()).Bold());
        return words.ReplaceAllProceduralText(words.ReplaceGenderTexts(text, opponentNpc, false), '|');
    }

    private void PlayNoise(string name) => PlayAudioClip(new AudioClip(name), true, true);
}
