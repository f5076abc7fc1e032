using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Host;
using Veyrand.Game.UI;
using CompetitionTypes = Veyrand.Core.Pastimes.VeyrandCompetitionMetadata.CompetitionTypes;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The field on which two knights are seen fighting.</summary>
public sealed class TournamentArena : OrvantaComponent
{
    private const int FarAway = 860;
    private const int AtTheBarrier = 190;
    private const int OnFoot = 190;
    private const int AtTheButts = 700;
    private const int NearGround = -24;
    private const int FarGround = -48;
    private const int BehindTheBarrier = -104;
    private const int ArrowHeight = -205;
    private const float ArrowSeconds = 0.3f;
    private const int LungeWidth = 90;
    private const float LungeSeconds = 0.16f;
    private const float FallSeconds = 0.45f;

    private static readonly string[] RedSprites = ["pieces/people/jouster-red", "pieces/people/warrior", "pieces/people/warrior-axe", "pieces/people/archer"];
    private static readonly string[] BlueSprites = ["tournaments/rider-blue", "tournaments/sword-blue", "tournaments/axe-blue", "tournaments/archer-blue"];

    private CompetitionTypes type;

    public Picture Fighter1;
    public Picture Fighter2;
    public Picture Target;
    public EvenGrid Barrier;
    public Picture Arrow1;
    public Picture Arrow2;
    public Picture Sparks;
    public Panel ScoreBoard;
    public RichLabel Score1;
    public RichLabel Score2;
    public RichLabel Luck1;
    public RichLabel Luck2;
    public RichLabel Verdict;

    private int StartingPlace => type switch
    {
        CompetitionTypes.Lance => FarAway,
        CompetitionTypes.Archery => AtTheButts,
        _ => OnFoot,
    };

    private int GroundOfSecond => type == CompetitionTypes.Lance ? BehindTheBarrier : FarGround;

    /// <summary>Leads both to their places.</summary>
    public void Prepare(CompetitionTypes competitionType)
    {
        type = competitionType;
        Fighter1.Sprite = RedSprites[(int)type];
        Fighter2.Sprite = BlueSprites[(int)type];
        Barrier.Visible = type == CompetitionTypes.Lance;
        Target.Visible = type == CompetitionTypes.Archery;
        ScoreBoard.Visible = false;
        Arrow1.Visible = Arrow2.Visible = false;
        Place(Fighter1, -StartingPlace, NearGround);
        Place(Fighter2, StartingPlace, GroundOfSecond);
    }

    public void Clear()
    {
        foreach (var part in ((Container)Widget).Widgets.Skip(1))
        {
            part.Visible = false;
        }
    }

    /// <summary>The trumpet has sounded: riders charge, the others close in.</summary>
    public void Begin(CompetitionTypes competitionType, float seconds)
    {
        Prepare(competitionType);
        if (type == CompetitionTypes.Lance)
        {
            foreach (var (rider, side) in new[] { (Fighter1, -1), (Fighter2, 1) })
            {
                rider.MoveTo(side * AtTheBarrier, rider.Top, seconds, Ease.InSine);
                rider.Rotation = -1.5f;
                rider.RotateTo(1.5f, 0.17f, Ease.InOutSine).Loop(-1, true);
            }
        }
    }

    /// <summary>One of them strikes, as far as one can see from the stands.</summary>
    public void Strike(bool isFirst)
    {
        var (fighter, side) = isFirst ? (Fighter1, -1) : (Fighter2, 1);
        if (type == CompetitionTypes.Archery)
        {
            var arrow = isFirst ? Arrow1 : Arrow2;
            arrow.Visible = true;
            (arrow.Left, arrow.Top) = (side * (StartingPlace - LungeWidth), ArrowHeight + fighter.Top);
            arrow.MoveTo(side * LungeWidth, ArrowHeight, ArrowSeconds);
        }

        if (type is CompetitionTypes.Lance or CompetitionTypes.Archery)
        {
            return;
        }

        fighter.Left = side * StartingPlace;
        fighter.MoveTo(side * (StartingPlace - LungeWidth), fighter.Top, LungeSeconds, Ease.OutSine).Loop(2, true);
        Flash(0.5f);
    }

    /// <summary>How it ended: both scores, the wounds, and who lies in the grass.</summary>
    public void ShowBlow(bool hasFirstWon, VeyrandTournamentExchange exchange)
    {
        Stage.Current.Tweens.Cancel(Fighter1);
        Stage.Current.Tweens.Cancel(Fighter2);
        Fighter1.Rotation = Fighter2.Rotation = 0f;
        ShowScore(Score1, exchange.Knight1Score, hasFirstWon);
        ShowScore(Score2, exchange.Knight2Score, !hasFirstWon);
        Luck1.Text = GetString("tournaments_score_luck", exchange.Knight1Luck);
        Luck2.Text = GetString("tournaments_score_luck", exchange.Knight2Luck);
        var (loser, side) = hasFirstWon ? (Fighter2, 1) : (Fighter1, -1);
        if (type != CompetitionTypes.Archery)
        {
            Flash(1f);
            loser.MoveTo(loser.Left + (side * 110), loser.Top + (exchange.IsLoserUnhorsed ? 60 : 0), FallSeconds, Ease.OutSine);
            loser.RotateTo(side * (exchange.IsLoserUnhorsed ? 80f : 14f), FallSeconds, Ease.OutSine);
        }

        ScoreBoard.Visible = true;
        Verdict.Text = exchange.IsLoserUnhorsed ? GetString("tournaments_score_down")
            : exchange.IsCritical ? GetString("tournaments_score_critical")
            : exchange.Damage == 1 ? GetString("tournaments_score_damage_one")
            : exchange.Damage > 1 ? GetString("tournaments_score_damage", exchange.Damage)
            : GetString("tournaments_score_harmless");
        if (exchange.Type != type)
        {
            // Where several weapons are allowed, somebody always reaches for another one.
            Verdict.Text += " " + GetString("tournaments_score_weapon", GetStringArray("tournaments_types")[(int)exchange.Type]);
        }

        Verdict.Scale = new Vector2(0.5f);
        Verdict.ScaleTo(1f, 0.3f, Ease.OutBack);
    }

    private static void Place(Picture fighter, int left, int top)
    {
        Stage.Current.Tweens.Cancel(fighter);
        fighter.Visible = true;
        fighter.Rotation = 0f;
        (fighter.Left, fighter.Top) = (left, top);
    }

    private static void ShowScore(RichLabel label, int score, bool isWinner)
    {
        label.Text = $"{score}";
        label.TextColor = isWinner ? "gold" : "parchment-soft";
        label.Scale = new Vector2(0.4f);
        label.ScaleTo(isWinner ? 1.15f : 0.8f, 0.35f, Ease.OutBack);
    }

    private void Flash(float size)
    {
        Sparks.Visible = true;
        Sparks.Opacity = 1f;
        Sparks.Scale = new Vector2(0.2f * size);
        Sparks.ScaleTo(size, 0.25f, Ease.OutSine);
        Sparks.FadeTo(0f, 0.45f, Ease.InSine);
    }
}
