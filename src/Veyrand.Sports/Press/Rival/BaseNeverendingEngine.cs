/*
 * Moves the coach through the numbered chapters of a rivalry and sends the letters that belong to
 * them. onSeasonDayPassed handles one day: it sends the letters due, opens the Morvek chapter and
 * settles a freshly played rivalry game. OnSeasonFinished advances the chapter by titles, cups and
 * rivalry results, and finally hands over to StartPersephoneChapter. Init must come first, since
 * the letters are read from the data it stores. Subclasses supply the season and the players of
 * their sport.
 */
using System.Runtime.CompilerServices;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The rival's story: its chapters and their letters. All its progress is kept in the coach's profile.</summary>
public abstract partial class BaseNeverendingEngine : INeverendingEngine
{
    public const string MORVEK_NAME = "Regina Morvek";
    public const int MORVEK_CHAPTER = 6;
    public const int PERSEPHONE_CHAPTER = 8;
    public const double RIVAL_FIRST_MONEY_BONUS = 10;
    public const double RIVAL_SECOND_MONEY_BONUS = 20;

    private const int THIRD_TITLE_CHAPTER = 5;
    private const int MORVEK_ARRIVAL_DAY = 13;

    public NeverendingData neverendingData;

    protected abstract Season League { get; }

    public void Init(NeverendingData data) => neverendingData = data;

    // No sponsor of the story writes to the coach.
    public void sendBallparkSponsorMessage(SportsTeam team, IPostmanEngine postmanEngine)
    {
    }

    public bool hasStartedMorvekChapter(PlayerProfile player) => player.CurrentChapter >= MORVEK_CHAPTER;

    public void createNewRival(PlayerProfile player, SportsTeam team, SportsTeam rivalTeam, IPostmanEngine postmanEngine)
    {
        // The rivalry is entered on both sides, each team holding the other's id.
        team.createNewRival(rivalTeam.id);
        rivalTeam.createNewRival(team.id);
        SendFromRival(First(neverendingData.listRivalMessages), team, rivalTeam, postmanEngine);
    }

    public void disableRivalry(PlayerProfile player, SportsTeam rivalTeam)
    {
        // OnSeasonFinished reads this flag and then no longer moves the story on from chapters 6
        // and 7.
        player.isMorvekDisabled = true;
        rivalTeam.coachName = "Charlie";
    }

    public bool onSeasonDayPassed(
        PlayerProfile player,
        SportsTeam team,
        SportsTeam rivalTeam,
        int day,
        bool isPlayoffs,
        SeasonConfig seasonConfig,
        IPersonaEngine personaEngine,
        IPostmanEngine postmanEngine)
    {
        var plot = seasonConfig.IsRivalryEnabled ? FindDue(neverendingData.listHiddenPlotMessages, player.LastSentPlotMessageId) : null;
        if (plot != null)
        {
            var text = plot.message.Put("COACH", team.coachName).Put("TEAM", team.teamCompleteName);
            postmanEngine.SendGenericMessage(plot.sender, plot.subject, text, BasePostmanEngine.PLOT_TAG, isNews: false);
            // Remembering the id keeps the same letter from going out again if this day is handled
            // twice.
            player.LastSentPlotMessageId = plot.id;
        }

        if (rivalTeam != null)
        {
            // Rival letters have their own last id, so a plot letter sent on the same day doesn't
            // hold one back.
            if (FindDue(neverendingData.listRivalMessages, player.LastSentRivalMessageId) is { } letter)
            {
                SendFromRival(letter, team, rivalTeam, postmanEngine);
                player.LastSentRivalMessageId = letter.id;
            }

            if (day == MORVEK_ARRIVAL_DAY && player.CurrentChapter == THIRD_TITLE_CHAPTER)
            {
                startMorvekChapter(player, team, rivalTeam, postmanEngine);
            }
            else if (hasStartedMorvekChapter(player) && team.HasRecentlyWonAgainstRival is { } hasWon)
            {
                // Forgotten at once: a club that is out of the playoffs would settle its last game again every day.
                team.HasRecentlyWonAgainstRival = null;
                onRivalryGamePlayed(player, team, rivalTeam, hasWon, isPlayoffs, personaEngine, postmanEngine);
            }
        }

        // True needs a plot letter sent in this very call; with none, the null compares as false.
        return plot?.offersReward == true;

        // Takes the first match in list order, so at most one letter of each list goes out per
        // call. With 12 as the last id sent, letter 12 is passed over and letter 13 may go.
        NeverendingPlotMessage FindDue(List<NeverendingPlotMessage> letters, int lastSentId) =>
            letters.Find(due => due.day == day && due.chapter == player.CurrentChapter && due.id > lastSentId);
    }

    public void OnSeasonFinished(
        PlayerProfile player, SportsTeam coachTeam, SportsTeam rivalTeam, bool hasWonCup, IPostmanEngine postmanEngine, bool isRivalryEnabled)
    {
        // Kept from before any change, so that the switch below judges the chapter in which the
        // season was played and a chapter begun here doesn't advance twice.
        var chapter = player.CurrentChapter;
        if (chapter <= 2)
        {
            // A cup in chapter 1 or 2 leads to chapter 3; without one, chapter 1 leads to 2 and
            // chapter 2 is started again.
            player.StartNewChapter(hasWonCup ? 3 : 2);
            rivalTeam?.addMoneyBonus(hasWonCup && chapter == 1 ? RIVAL_FIRST_MONEY_BONUS : 0);
        }

        // The first chapters above advance even with the rivalry switched off; all that follows
        // needs it on.
        if (!isRivalryEnabled)
        {
            return;
        }

        var isRivalActive = rivalTeam != null && !player.isMorvekDisabled;
        switch (chapter)
        {
            // Tested before the second title, so a club that holds both awards goes straight to
            // chapter 5 instead of 4.
            case < THIRD_TITLE_CHAPTER when coachTeam.hasAward(SportsTeam.AWARD_THIRD_TITLE):
                player.StartNewChapter(THIRD_TITLE_CHAPTER);
                break;
            case < 4 when coachTeam.hasAward(SportsTeam.AWARD_SECOND_TITLE):
                player.StartNewChapter(4);
                rivalTeam?.addMoneyBonus(RIVAL_SECOND_MONEY_BONUS);
                break;
            case MORVEK_CHAPTER when isRivalActive:
                player.StartNewChapter(MORVEK_CHAPTER + 1);
                SendFromRival(First(neverendingData.listMorvekFirstYearMessages), coachTeam, rivalTeam, postmanEngine);
                break;
            case MORVEK_CHAPTER + 1 when isRivalActive:
                if (!player.isMorvekBeaten)
                {
                    // An unbeaten rival is brought level in money before the next chapter is
                    // considered.
                    MatchMoney(coachTeam, rivalTeam);
                }

                // If neither condition holds, the chapter stays at 7 and the question comes up
                // again when the next season ends.
                if (player.isMorvekBeaten || coachTeam.RivalryWins > neverendingData.PersephoneMinRivalWinsToStart)
                {
                    StartPersephoneChapter(player, coachTeam, rivalTeam, postmanEngine);
                }

                break;
        }
    }

    /// <summary>
    /// The compiler fills in name with the argument's source text, such as
    /// "neverendingData.listRivalMessages", so the log tells which list was empty. The caller then
    /// gets null.
    /// </summary>
    private static NeverendingPlotMessage First(List<NeverendingPlotMessage> letters, [CallerArgumentExpression(nameof(letters))] string name = null) =>
        letters.FirstOrDefault() ?? Templates.Missing<NeverendingPlotMessage>(name);

    /// <summary>
    /// With 50 for the coach and 30 for the rival the bonus is 20; a richer rival gets 0, never a
    /// deduction.
    /// </summary>
    private static void MatchMoney(SportsTeam coachTeam, SportsTeam rivalTeam) =>
        rivalTeam.addMoneyBonus(Math.Max(0, coachTeam.teamMoney - rivalTeam.teamMoney));

    /// <summary>
    /// A null text stays null through the whole chain. Without a best player the value is null, and
    /// the replacement simply removes the token.
    /// </summary>
    private static string PutRivalry(string text, SportsTeam team, SportsTeam rivalTeam) => text
        .Put("COACH", team.coachName)
        .Put("RIVAL", rivalTeam.coachName)
        .Put("TEAM", rivalTeam.name)
        .Put("CITY", rivalTeam.city)
        .Put("PLAYER", rivalTeam.getBestPlayer()?.name);

    /// <summary>
    /// Signs with the rival coach's name unless a sender is given. A missing letter is passed on as
    /// a null subject and a null text.
    /// </summary>
    private static void SendFromRival(
        NeverendingPlotMessage letter,
        SportsTeam team,
        SportsTeam rivalTeam,
        IPostmanEngine inbox,
        string sender = null,
        string tag = BasePostmanEngine.RIVALRY_TAG) =>
        inbox.SendGenericMessage(sender ?? rivalTeam.coachName, letter?.subject, PutRivalry(letter?.message, team, rivalTeam), tag, isNews: false);
}
