/*
 * Writes the commentary of a basketball game into a single slot that the display reads with
 * GetTextToDisplay and frees with OnTextDisplayed. Dunks, threes, steals, blocks, and-ones and hot
 * streaks speak when the slot is free and a roll succeeds; the quieter events speak only while a
 * timeshift is pending. Tell selects a sample by trigger and situation, and Show fills in the
 * names and stores text and featured player together. Init must supply the samples before the
 * first event. ResetForNewGame also ends the my-player mode, so InitForMyPlayerMode has to come
 * after it.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The live commentary of a basketball game: at most one line waits until it has been shown.</summary>
public class OnCourtPersonaEngine
{
    public const string OFFENSIVE_PLAYER_TOKEN = "OPLAYER";
    public const string DEFENSIVE_PLAYER_TOKEN = "DPLAYER";

    private const int AND_ONE_PROBABILITY = 50;
    private const int HOT_STREAK_PROBABILITY = 15;
    /// <summary>
    /// Must be exceeded: an old best of 30 stays unmentioned, while one of 31 is announced when the
    /// player stands at 32 points.
    /// </summary>
    private const int NOTABLE_CAREER_HIGH = 30;

    private PersonaCourtSamples personaData;
    /// <summary>
    /// Null means that the slot is free, and CanPost relies on this.
    /// </summary>
    private string textToDisplay;
    /// <summary>
    /// Survives OnTextDisplayed, so it describes the last line stored, even if that line is gone.
    /// </summary>
    private string featuredPlayerId;
    private bool isInMyPlayerMode;
    private string myPlayerId;
    private List<MyPlayerMove> listMyPlayerMoves;

    /// <summary>
    /// While set, CanPost lets an event through without a roll and even over a waiting line.
    /// Telling a line does not clear it; only OnTextDisplayed does, so further events before that
    /// replace the text.
    /// </summary>
    public bool ShouldPostTimeshift { get; private set; }

    public void Init(PersonaCourtSamples samples) => personaData = samples;

    public void InitForMyPlayerMode(string myPlayerId, List<MyPlayerMove> listMoves)
    {
        isInMyPlayerMode = true;
        this.myPlayerId = myPlayerId;
        listMyPlayerMoves = listMoves;
    }

    public void ResetForNewGame()
    {
        // Frees the slot and drops a pending timeshift, so that nothing from the last game is
        // shown in the new one. The loaded samples stay.
        OnTextDisplayed();
        isInMyPlayerMode = false;
        myPlayerId = null;
        listMyPlayerMoves = null;
    }

    public void EnableTimeshiftForNextAction() => ShouldPostTimeshift = true;

    public void OnTextDisplayed()
    {
        textToDisplay = null;
        ShouldPostTimeshift = false;
    }

    public string GetTextToDisplay() => textToDisplay;

    public string GetFeaturedPlayerId() => featuredPlayerId;

    /// <summary>
    /// On offense only situations with IsDefense false remain, and on defense the others. The
    /// condition on the ball owner's position is skipped in my-player mode. The parameter hides the
    /// field of the same name, so the caller's value counts here.
    /// </summary>
    public BasketTimeShiftSituation GetGameSituation(BasketballGame game, BasketballTeam coachTeam, bool isInMyPlayerMode, bool isOffense) =>
        personaData.ListTimeShiftSituations
            .Where(situation => situation.IsDefense != isOffense && (isInMyPlayerMode || situation.IsConditionRespected(game.BallOwner.Position)))
            .Draw();

    public void OnDunk(BasketballGame game, BasketballPlayer oPlayer, BasketballPlayer dPlayer, bool isHomeOffense, BasketGameStats basketGameStats)
    {
        if (CanPost(personaData.PostProbabilityDunk))
        {
            Tell(PersonaCourtSample.Trigger.DUNK, oPlayer, dPlayer, GetSituation(game, oPlayer, isHomeOffense));
        }

        // A record needs no roll and no free slot: it replaces a waiting line, including the one
        // the dunk has just produced.
        if (IsCareerHigh(oPlayer, basketGameStats))
        {
            Tell(PersonaCourtSample.Trigger.CAREER_HIGH_POINTS, oPlayer, dPlayer);
        }
        else if (textToDisplay != null && !ShouldPostTimeshift && isInMyPlayerMode && oPlayer.id == myPlayerId && listMyPlayerMoves.Sample() is { } move)
        {
            // Reached only when a line is already waiting, from this dunk or an earlier play: the
            // user's own player then gets one of his moves told in its place. A pending timeshift
            // rules this out, so its line is kept.
            Show(move.ListPersonaMessages.Draw(), oPlayer, dPlayer, oPlayer);
        }
    }

    public void OnMidRangeShot(BasketballPlayer oPlayer, BasketballPlayer dPlayer, BasketGameStats basketGameStats)
    {
        // Without a timeshift an ordinary basket from here passes in silence, and only a record is
        // told. The record comes second so that it wins over the plain line.
        TellAfterTimeshift(PersonaCourtSample.Trigger.MIDRANGE, oPlayer, dPlayer);
        if (IsCareerHigh(oPlayer, basketGameStats))
        {
            Tell(PersonaCourtSample.Trigger.CAREER_HIGH_POINTS, oPlayer, dPlayer);
        }
    }

    public void OnThreePointer(BasketballGame game, BasketballPlayer oPlayer, bool isHomeOffense)
    {
        if (CanPost(personaData.PostProbabilityThrees))
        {
            // This event has no defender, so samples for threes cannot count on a name for
            // DPLAYER.
            Tell(PersonaCourtSample.Trigger.THREE, oPlayer, defender: null, GetSituation(game, oPlayer, isHomeOffense));
        }
    }

    public void OnSteal(BasketballGame game, BasketballPlayer oPlayer, BasketballPlayer dPlayer, bool isHomeOffense)
    {
        if (CanPost(personaData.PostProbabilitySteals))
        {
            // The defender is featured because the steal is his, but the tags still describe the
            // player and the side on offense.
            Tell(PersonaCourtSample.Trigger.STEALS, oPlayer, dPlayer, GetSituation(game, oPlayer, isHomeOffense), featured: dPlayer);
        }
    }

    public void OnBlock(BasketballGame game, BasketballPlayer oPlayer, BasketballPlayer dPlayer, bool isHomeOffense)
    {
        if (CanPost(personaData.PostProbabilityBlocks))
        {
            Tell(PersonaCourtSample.Trigger.BLOCKS, oPlayer, dPlayer, GetSituation(game, oPlayer, isHomeOffense), featured: dPlayer);
        }
    }

    public void OnAndOne(BasketballPlayer oPlayer)
    {
        if (CanPost(AND_ONE_PROBABILITY))
        {
            // No tags are passed, so the samples for this trigger are not filtered by situation.
            Tell(PersonaCourtSample.Trigger.AND_ONE, oPlayer, defender: null);
        }
    }

    public void OnHotStreak(BasketballPlayer oPlayer)
    {
        if (CanPost(HOT_STREAK_PROBABILITY))
        {
            Tell(PersonaCourtSample.Trigger.HOT_STREAK, oPlayer, defender: null);
        }
    }

    public void OnShotFailed(
        BasketballPlayer shooter,
        BasketballPlayer defender,
        bool isThreePointer,
        bool isOffRebound,
        BasketballPlayer offRebounder,
        BasketballPlayer defRebounder) =>
        TellAfterTimeshift(PersonaCourtSample.Trigger.FAIL, shooter, defender);

    public void OnFoul(BasketballPlayer shooter, BasketballPlayer defender) => TellAfterTimeshift(PersonaCourtSample.Trigger.FOUL, shooter, defender);

    public void OnNothingHappening(BasketballPlayer shooter, BasketballPlayer defender) =>
        TellAfterTimeshift(PersonaCourtSample.Trigger.NOTHING, shooter, defender);

    /// <summary>True for the very two points that pass a notable record.</summary>
    private static bool IsCareerHigh(BasketballPlayer shooter, BasketGameStats stats) =>
        shooter.MaxPoints > NOTABLE_CAREER_HIGH && stats?.PointsMade == shooter.MaxPoints + 1;

    private static List<PersonaCourtSample.TriggerTag> GetSituation(BasketballGame game, BasketballPlayer shooter, bool isHomeOffense)
    {
        // Seen from the side in possession: at home 88, visitors 95 with the visitors attacking,
        // -7 times -1 gives a lead of 7, which is Winning but not CloseGame.
        var lead = (game.HomeTeamScore - game.VisitorTeamScore) * (isHomeOffense ? 1 : -1);
        // Collects each tag that holds right now, and several can hold at once. A tie is a
        // CloseGame but neither Winning nor Losing. A new tag needs its own arm, or samples that
        // carry it will not match here.
        return [.. Enum.GetValues<PersonaCourtSample.TriggerTag>().Where(tag => tag switch
        {
            PersonaCourtSample.TriggerTag.AllStar => shooter.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR,
            PersonaCourtSample.TriggerTag.Rookie => shooter.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE,
            PersonaCourtSample.TriggerTag.CloseGame => Math.Abs(lead) <= 5,
            PersonaCourtSample.TriggerTag.FourthQuarter => game.CurrentQuarter == 4,
            PersonaCourtSample.TriggerTag.Overtime => game.CurrentQuarter > 4,
            PersonaCourtSample.TriggerTag.Winning => lead > 0,
            PersonaCourtSample.TriggerTag.Losing => lead < 0,
            PersonaCourtSample.TriggerTag.TwentyFivePpg => shooter.GetSeasonPtsPerGame() >= 25,
            PersonaCourtSample.TriggerTag.Guard => shooter.IsGuard(),
            PersonaCourtSample.TriggerTag.Forward => shooter.IsForward(),
            PersonaCourtSample.TriggerTag.Center => shooter.IsCenter(),
            _ => false,
        })];
    }

    /// <summary>
    /// The order saves a roll: a timeshift decides at once, and a filled slot refuses before the
    /// dice are thrown.
    /// </summary>
    private bool CanPost(int probability) => ShouldPostTimeshift || (textToDisplay == null && SportsDice.RollsBelow(probability));

    /// <summary>
    /// A sample fits if the situation covers all of its tags, so extra tags in the situation do no
    /// harm. Null tags switch the test off and admit samples with any tags.
    /// </summary>
    private PersonaCourtSample GetSampleForTrigger(PersonaCourtSample.Trigger trigger, List<PersonaCourtSample.TriggerTag> tags) =>
        personaData.ListSamples.FindAll(sample => sample.SampleTrigger == trigger && (tags == null || tags.ContainsAll(sample.ListTags))).Draw($"{trigger}");

    private void TellAfterTimeshift(PersonaCourtSample.Trigger trigger, BasketballPlayer shooter, BasketballPlayer defender)
    {
        if (ShouldPostTimeshift)
        {
            Tell(trigger, shooter, defender);
        }
    }

    /// <summary>
    /// Does not look at the slot or at probabilities itself; callers must do so first unless they
    /// mean to overwrite. Without a featured player the shooter is taken.
    /// </summary>
    private void Tell(
        PersonaCourtSample.Trigger trigger,
        BasketballPlayer shooter,
        BasketballPlayer defender,
        List<PersonaCourtSample.TriggerTag> tags = null,
        BasketballPlayer featured = null) => Show(GetSampleForTrigger(trigger, tags)?.Text, shooter, defender, featured ?? shooter);

    private void Show(string text, BasketballPlayer shooter, BasketballPlayer defender, BasketballPlayer featured)
    {
        // With no text, the line already waiting and its featured player stay as they are.
        if (text == null)
        {
            return;
        }

        // The dice are rolled only for a shooter who has a nickname; all others go by name.
        var name = shooter.nickname.isNotEmpty() && SportsDice.RollsAtMost(9) ? shooter.nickname : shooter.name;
        textToDisplay = text.Put(OFFENSIVE_PLAYER_TOKEN, name.Bold()).Put(DEFENSIVE_PLAYER_TOKEN, defender?.name?.Bold()).Expand().PutGender(shooter);
        // Set along with the text, so that the player shown belongs to the line shown.
        featuredPlayerId = featured.id;
    }
}
