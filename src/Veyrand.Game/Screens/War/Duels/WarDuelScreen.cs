using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.War;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.War;

/// <summary>Single combat in the middle of a battle: three exchanges of blows, and only the last one counts.</summary>
public sealed class WarDuelScreen : AbstractCombatScreen
{
    private const int BlowsApartMs = 150;

    private static readonly string[] ListIntroAudioClips = ["horn-1", "horn-2"];
    private static readonly string[] ListVictoryAudioClips = ["cheer-1", "cheer-2"];
    private static readonly string[] ListDefeatAudioClips = ["bell-1", "bell-2"];

    private WarDuel duel;
    private VeyrandWar war;
    private bool isStriking;

    public RichLabel ToolbarTitle;
    public RichLabel AmbiantTextLabel;
    public WarDuelNpcCell OpponentNpcCell;
    public WarDuelNpcCell PlayerNpcCell;
    public EvenGrid ActionsContainer;
    public Button CloseButton;

    /// <summary>The bars and their keys open other screens above a duel, but don't end it.</summary>
    public override bool IsFinal => duel != null && !CloseButton.Visible;

    protected override string BackgroundMusicCdnId => "battle-march";

    private static VeyrandZizedMetadatas Metadatas => VeyrandZizedEngine.Instance.VeyrandZizedMetadatas;

    public static string GetScreenLink() => "Zized/WarDuel";

    public override string GetScreenNameForAnalytics() => "SCREEN_WAR_DUEL";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            // Days may have passed behind the other screen.
            if (duel is { IsOver: false } && (duel.Player.IsDead || duel.Opponent.IsDead))
            {
                Run(WaitAndFinishScreen);
            }

            return;
        }

        var opponent = GetNpcById((args as WarDuelArg)?.NpcId);
        war = VeyrandZizedEngine.Instance.GetWarById((args as WarDuelArg)?.WarId);
        if (opponent is null or { IsDead: true } || war == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        duel = new WarDuel(GetPlayerNpc(false), opponent);
        InitSfx([.. ListIntroAudioClips, .. ListVictoryAudioClips, .. ListDefeatAudioClips]);
        Run(InitUi);
    }

    /// <summary>Whoever has struck the last blow sees how it ended.</summary>
    public override void OnBackPressed()
    {
        if (duel is not { IsOver: true } || CloseButton.Visible)
        {
            base.OnBackPressed();
        }
    }

    private async Task InitUi()
    {
        var county = GetWorld().GetCountyById(war.CurrentProvinceId, war.ListBattleHistory.LastOrDefault()?.CountyId);
        ToolbarTitle.Text = GetString("duel_war_title", RichText.Escape(county?.Name ?? GetWorld().GetProvinceById(war.CurrentProvinceId)?.Name));
        OpponentNpcCell.SetNpc(duel.Opponent);
        OpponentNpcCell.StartRevealAnimation();
        PlayerNpcCell.SetNpc(duel.Player);
        CloseButton.Visible = false;
        Say(Metadatas.ListWarDuelIntros);
        await DelayAsync((int)(OpponentNpcCell.RevealAnimationDurationS * 1000f));
        PlayOneOf(ListIntroAudioClips, shouldModulate: true);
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
        ActionsContainer.DestroyAllChildren();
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
        if (isStriking || duel.PlayAttack(isOffensive) is not { } exchange)
        {
            return;
        }

        isStriking = true;
        PlayOneOf(ListDamagesAudioClips, shouldModulate: true);
        PlayerNpcCell.Roll(exchange.PlayerDie);
        OpponentNpcCell.Roll(exchange.OpponentDie);
        await DelayAsync((int)(PlayerNpcCell.RollSeconds * 1000f));
        Run(PlayBlows);
        var beaten = exchange.HasPlayerWon ? OpponentNpcCell : PlayerNpcCell;
        beaten.InflictDamages(exchange.Damages);
        isStriking = false;
        if (duel.IsOver)
        {
            ShowEnd(beaten, hasSlipped: !exchange.HasPlayerWon && exchange.PlayerDie == 1 && exchange.OpponentDie > 1);
            return;
        }

        if (!duel.IsLastExchange)
        {
            Say(Metadatas.ListWarDuelNpcTaunts);
            return;
        }

        // Whoever strikes on at the same place must not kill by habit.
        AmbiantTextLabel.Text = GetString("duel_war_last_blow", RichText.Escape(duel.Opponent.GetDisplayName()).Bold())
            + WarTexts.GetPriceOfDeath(duel.Player, duel.Opponent);
        ShowActions(("common_continue", "", () => ShowActions(
            ("duel_war_attack_wound", "duel_war_attack_wound_hint", () => PlayAttack(isOffensive: false)),
            ("duel_war_attack_kill", "duel_war_attack_kill_hint", () => PlayAttack(isOffensive: true)))));
    });

    private async Task PlayBlows()
    {
        PlayOneOf(ListDamagesAudioClips, shouldModulate: true);
        await DelayAsync(BlowsApartMs);
        PlayOneOf(ListDamagesAudioClips, shouldModulate: true);
    }

    private void ShowEnd(WarDuelNpcCell beaten, bool hasSlipped)
    {
        var text = (duel.IsDeadlyDuel ? Metadatas.ListWarDuelEndDeath : Metadatas.ListWarDuelEndDamages).Sample().GetText()
            .ReplaceName("{{WINNER}}", RichText.Escape(duel.Winner.GetDisplayName()).Bold())
            .ReplaceName("{{LOSER}}", RichText.Escape(duel.Loser.GetDisplayName()).Bold());
        text += "<br>" + (duel.IsDeadlyDuel
            ? GetString("events_reduce_health_npc_killed", RichText.Escape(duel.Loser.GetDisplayName()))
            : GetString("duel_outcome_wound", RichText.Escape(duel.Loser.GetDisplayName()), -duel.HealthLost)).Bold();
        if (duel.IsDeadlyDuel && duel.Loser == duel.Opponent && IsEnemyLeader(duel.Loser))
        {
            text += "<br>" + GetString(VeyrandZizedEngine.Instance.CanPassOn(war) ? "duel_war_leader_dead" : "duel_war_leader_dead_end");
        }

        if (hasSlipped)
        {
            text += "<br>" + GetString("duel_war_slipped");
        }

        if (duel.LegacyReward > 0)
        {
            text += "<br>" + GetString("duel_v2_reward_legacy_score", duel.LegacyReward).Bold();
        }

        AmbiantTextLabel.Text = TransformText(DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(text, duel.Winner));
        ShowActions();
        CloseButton.Visible = true;
        beaten.AvatarView.DeadIcon.Visible = duel.IsDeadlyDuel;
        PlayOneOf(beaten == PlayerNpcCell ? ListDefeatAudioClips : ListVictoryAudioClips, shouldModulate: true);
    }

    private bool IsEnemyLeader(VeyrandNpc npc) => war.GetEnemyOf(duel.Player) == npc;

    private void Say(List<LongTextAndTranslation> texts) => AmbiantTextLabel.Text = TransformText(texts.Sample().GetText());

    private string TransformText(string text)
    {
        var words = DataContainer.Instance.ProceduralTextEngine;
        text = text
            .ReplaceName("{{OPPONENT}}", RichText.Escape(duel.Opponent.GetDisplayName()).Bold())
            .ReplaceName("{{PLAYER}}", RichText.Escape(duel.Player.GetDisplayName()).Bold());
        return words.ReplaceAllProceduralText(words.ReplaceGenderTexts(text, duel.Opponent, false), '|');
    }
}
