/*
 * Runs the chapters of a rival coach who gets stronger as the player's team loses to her.
 * startMorvekChapter installs her with a first reinforcement, onRivalryGamePlayed handles the
 * result of each game, and UpgradeMorvek gives the rival a further boost. Progress such as
 * reputation, level, taunts received and secrets unlocked is kept in the player's profile, not
 * here. Each sport supplies the free agents to copy and can override which players the rival gets
 * at the start and at the upgrade.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The chapters in which Regina Morvek coaches the rival, and grows stronger with every game that she wins.</summary>
public abstract partial class BaseNeverendingEngine
{
    public const int MORVEK_SECRETS_COUNT = 7;

    private const double LEVEL_UP_MONEY_BONUS = 10;
    private const double RICH_RIVAL_MONEY = 300;
    private const double UPGRADE_MONEY_BONUS = 40;
    private const int REINFORCEMENT_YEARS = 5;

    /// <summary>
    /// Returns false and changes nothing when the profile is already powered up, and true once the
    /// upgrade and its letter are done. The list of teams must hold a third club, whose coach and
    /// name go into the text.
    /// </summary>
    public bool UpgradeMorvek(
        PlayerProfile playerProfile, SportsTeam coachTeam, SportsTeam rivalTeam, IReadOnlyList<SportsTeam> listTeams, IPostmanEngine postmanEngine)
    {
        if (playerProfile.IsMorvekPoweredUp)
        {
            return false;
        }

        playerProfile.UpgradeRivalryDifficulty();
        rivalTeam.addMoneyBonus(UPGRADE_MONEY_BONUS);
        AddUpgradedMorvekPlayer(rivalTeam);
        var bystander = listTeams.Where(team => team.id != coachTeam.id && team.id != rivalTeam.id).Sample();
        // The longer tokens are put in first because they contain the shorter ones: replacing TEAM
        // first could eat into RTEAM and RANDOMTEAM.
        var text = neverendingData.ListMorvekUpgradeMessages.Draw()
            .Put("RTEAM", rivalTeam.teamCompleteName).Put("RCOACH", rivalTeam.coachName)
            .Put("RANDOMCOACH", bystander.coachName).Put("RANDOMTEAM", bystander.teamCompleteName)
            .Put("COACH", coachTeam.coachName).Put("TEAM", coachTeam.teamCompleteName);
        postmanEngine.SendGenericMessage(
            neverendingData.MorvekUpgradeSender, neverendingData.ListMorvekUpgradeTitles.Draw(), text, BasePostmanEngine.RIVALRY_TAG, isNews: false);
        return true;
    }

    /// <summary>Gives the rival a player who costs it nothing and fits its league: a college team gets a freshman, until he graduates.</summary>
    protected void Sign(SportsTeam rivalTeam, SportsPlayer player, int years, bool hasNoTradeClause)
    {
        player.GenerateNewId();
        player.Gender = League.PlayersGender;
        if (League.IsCollegeMode())
        {
            player.age = BasketballPlayer.COLLEGE_MIN_AGE;
            // The age must be set before this line, since the years left depend on it. If four
            // years lay between the two ages, a request for 5 years would become 4.
            years = Math.Min(years, BasketballPlayer.COLLEGE_MAX_AGE - player.age);
        }

        player.currentContract = new SportsContract(years, money: 0, isExtension: false, isMinorTeam: false) { HasNoTradeClause = hasNoTradeClause };
        rivalTeam.AddNewPlayer(player, reorganizePitchingStaff: true);
    }

    /// <summary>A copy of any of the sport's prepared free agents; the pool keeps its own.</summary>
    protected abstract SportsPlayer CopyAnyFreeAgent();

    /// <summary>
    /// By default the opening reinforcement is the same kind of player as the later ones; a sport
    /// can override it.
    /// </summary>
    protected virtual void AddInitialSpecialPlayerToRival(SportsTeam rivalTeam) => AddLegendaryPlayerToRivalTeam(rivalTeam);

    /// <summary>
    /// Does nothing by default, so without an override the upgrade brings difficulty and money but
    /// no player.
    /// </summary>
    protected virtual void AddUpgradedMorvekPlayer(SportsTeam rivalTeam)
    {
    }

    private static void UnlockSecret(PlayerProfile player, SportsTeam team, IPostmanEngine inbox)
    {
        // Secrets are numbered from 0 to 6, and those already unlocked are taken out before the
        // draw, so none comes twice. Once all seven are unlocked, nothing is added and no letter
        // is sent.
        var secrets = Enumerable.Range(0, MORVEK_SECRETS_COUNT).Except(player.ListUnlockedSecrets).ToList();
        if (secrets.Count > 0)
        {
            player.ListUnlockedSecrets.Add(secrets.Sample());
            inbox.SendRivalrySecretUnlockedMessage(team);
        }
    }

    private void AddLegendaryPlayerToRivalTeam(SportsTeam rivalTeam)
    {
        // If no free agent can be copied, the rival simply gets no one.
        if (CopyAnyFreeAgent() is { } player)
        {
            Sign(rivalTeam, player, REINFORCEMENT_YEARS, hasNoTradeClause: false);
        }
    }

    private void startMorvekChapter(PlayerProfile player, SportsTeam team, SportsTeam rivalTeam, IPostmanEngine inbox)
    {
        player.StartNewChapter(MORVEK_CHAPTER);
        // The name is set before the arrival letter is sent, so that anything reading the rival's
        // coach from then on finds the new one.
        rivalTeam.coachName = MORVEK_NAME;
        AddInitialSpecialPlayerToRival(rivalTeam);
        MatchMoney(team, rivalTeam);
        var letter = First(neverendingData.listMorvekArrivalMessages);
        SendFromRival(letter, team, rivalTeam, inbox, letter?.sender);
    }

    private void onRivalryGamePlayed(
        PlayerProfile player, SportsTeam team, SportsTeam rivalTeam, bool hasWon, bool isPlayoffs, IPersonaEngine feed, IPostmanEngine inbox)
    {
        if (player.isMorvekDisabled || player.isMorvekBeaten)
        {
            return;
        }

        // A win counts as -1, a loss as 1 and a playoff loss as 3. The rival is reinforced when
        // the profile answers true.
        if (player.OnMorvekGamePlayed(hasWon ? -1 : isPlayoffs ? 3 : 1, !hasWon, isPlayoffs))
        {
            Reinforce(rivalTeam);
        }

        if (!hasWon)
        {
            Taunt(player, team, rivalTeam, inbox);
            return;
        }

        if (SportsDice.RollsAtMost(9))
        {
            UnlockSecret(player, team, inbox);
        }

        // This roll is independent of the one for the secret, so one win can bring both. The
        // reaction goes out through either the feed or the inbox, not both.
        if (!isPlayoffs && SportsDice.RollsAtMost(79))
        {
            Action<SportsTeam> concede = RandomExtension.GetRandomBool() ? feed.SendRivalryPostGameLossMessage : inbox.SendRivalryPostGameLossMessage;
            concede(team);
        }
    }

    private void Reinforce(SportsTeam rivalTeam)
    {
        // Money needs both the roll and a rival with less than 300. A rich rival gets a player
        // even when the roll succeeds.
        if (SportsDice.RollsAtMost(24) && rivalTeam.teamMoney < RICH_RIVAL_MONEY)
        {
            rivalTeam.addMoneyBonus(LEVEL_UP_MONEY_BONUS);
        }
        else
        {
            AddLegendaryPlayerToRivalTeam(rivalTeam);
        }
    }

    private void Taunt(PlayerProfile player, SportsTeam team, SportsTeam rivalTeam, IPostmanEngine inbox)
    {
        // Find takes the first taunt that is due, so the order of the list decides which is sent.
        // Its id is then stored, which keeps it from coming again.
        if (SportsDice.RollsBelow(20) && neverendingData.listMorvekTauntMessages.Find(IsDue) is { } taunt)
        {
            inbox.SendGenericMessage(
                rivalTeam.coachName, taunt.subject, PutRivalry(taunt.message, team, rivalTeam), BasePostmanEngine.RIVALRY_TAG, isNews: false);
            player.listReceivedMorvekMessages.Add(taunt.id);
        }

        // Reputation must be strictly above the taunt's value, while an equal level is enough: a
        // taunt with reputation 5 and level 2 is due at reputation 6 and level 2, but not at
        // reputation 5.
        bool IsDue(NeverendingTauntMessage letter) =>
            !player.listReceivedMorvekMessages.Contains(letter.id) && letter.reputation < player.morvekReputation && letter.level <= player.morvekLevel;
    }
}
