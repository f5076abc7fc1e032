/*
 * Turns one recorded deed into a sentence, a picture and a date. SetFeat picks a template by the
 * deed's type, fills its marks from the deed, the king's record and the world, and leaves the
 * picture to GetSprite.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using Feat = Veyrand.Core.Characters.VeyrandHistoryFeat.HistoryFeatType;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A deed that is remembered of a king, with its day.</summary>
public sealed class HistoryFeatCell : OrvantaComponent
{
    public Picture Icon;
    public RichLabel Label;
    public RichLabel DateLabel;
    public string DefaultSprite = "crown";
    public string WarSprite = "crossed-swords";
    public string LoveSprite = "ring";
    public string PlotSprite = "plots";
    public string DeathSprite = "skull";

    public void SetFeat(VeyrandHistoryFeat feat, VeyrandKingHistory kingHistory)
    {
        var world = VeyrandGameEngine.Instance.World;
        // The enum's number is the position in history_feats; a type beyond its end gives an empty
        // sentence instead of an exception.
        var text = GetStringArray("history_feats").ElementAtOrDefault((int)feat.Type) ?? "";
        // Escape comes last, over the filled sentence, so names put in for the marks are escaped
        // too. {TKINGDOM} takes the target's own kingdom id when TargetKingdomId is null.
        Label.Text = RichText.Escape(text
            .ReplaceName("{NPC}", kingHistory.FirstName)
            .Replace("{DAGE}", StringExtensions.Format("{0}", kingHistory.Age))
            .Replace("{DCAUSE}", kingHistory.GetCauseOfDeathLabel(this))
            .ReplaceName("{KINGDOM}", world.GetKingdomById(feat.KingdomId)?.Name)
            .Replace("{JOB}", feat.HighestJobLabel)
            .ReplaceName("{TKINGDOM}", world.GetKingdomById(feat.TargetKingdomId ?? feat.TargetNpcKingdomId)?.Name)
            .ReplaceName("{TARGET}", feat.TargetNpcName));
        Icon.Sprite = GetSprite(feat.Type);
        DateLabel.Text = world.GetDateForDay(feat.Day);
    }

    /// <summary>
    /// A type not listed falls to DefaultSprite.
    /// </summary>
    private string GetSprite(Feat type) => type switch
    {
        Feat.ForeignWarConquestWon or Feat.ForeignWarConquestLost or Feat.ForeignWarDefenseWon or Feat.ForeignWarDefenseLost => WarSprite,
        Feat.WarDuelWin or Feat.WarDuelWinAndKill or Feat.WarDuelLost => WarSprite,
        Feat.Married or Feat.HadAChild => LoveSprite,
        Feat.AssassinatedSomeone or Feat.RivalKilledByPlayer => PlotSprite,
        Feat.Death => DeathSprite,
        _ => DefaultSprite,
    };
}
