/*
 * Writes the letters for the university, high school, fantasy, own-player and rivalry stories. The
 * methods follow one pattern: draw a template, set the sender where it matters, fill the tokens,
 * tag the letter and send it. University names come from Universities.NameOf, which needs both the
 * saved university and its metadata, so the two must belong together. ToCoach and
 * SendFromUniversity hold the steps that several letters share.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>Letters of the universities, the careers and the rival's story.</summary>
public abstract partial class BasePostmanEngine
{
    /// <summary>
    /// Both lists must be ordered from best to worst and hold at least two universities, as places
    /// are read by position. Every university also needs an entry in listMetadatas, because First
    /// throws when no id matches.
    /// </summary>
    public void SendUniversityRankingMessages(
        IReadOnlyList<UniversityMetadata> listMetadatas,
        IReadOnlyList<UniversityData> listFirstLeagueUniversities,
        IReadOnlyList<UniversityData> listSecondLeagueUniversities)
    {
        var first = listFirstLeagueUniversities.Select(NameOf).ToList();
        var second = listSecondLeagueUniversities.Select(NameOf).ToList();
        // The last two of the first league go down and the top two of the second go up: with ten
        // in the first league, DEMOTE1 is the tenth and DEMOTE2 the ninth. WINNERCOACH is filled
        // before WINNER, since the shorter token is the start of the longer one.
        Write(postmanData.listUniversitiesRankingMessages)
            .Put("WINNERCOACH", listFirstLeagueUniversities[0].CoachName)
            .Put("WINNER", first[0])
            .Put("DEMOTE1", first[^1]).Put("DEMOTE2", first[^2])
            .Put("PROMOTE1", second[0]).Put("PROMOTE2", second[1])
            .Put("RANKINGS1", first.Lines(Line)).Put("RANKINGS2", second.Lines(Line))
            .Tagged(UNIVERSITY_TAG)
            .Send();

        string NameOf(UniversityData university) => Universities.NameOf(listMetadatas.First(metadata => metadata.Id == university.Id), university);

        static string Line(string name, int place) => $"{place}. {name}{Environment.NewLine}";
    }

    /// <summary>
    /// The dismissed coach writes in his own name, so CoachName serves both as sender and as the
    /// SENDER token in the text.
    /// </summary>
    public void SendUniversityBestFriendFiredMessage(SportsTeam coachTeam, UniversityData bestFriendUniversity, UniversityMetadata metadata) =>
        Write(postmanData.listUniversityBestFriendFiredMessages)
            .From(bestFriendUniversity.CoachName).PutCoach(coachTeam)
            .Put(UNIVERSITY_TOKEN, Universities.NameOf(metadata, bestFriendUniversity)).Put("SENDER", bestFriendUniversity.CoachName)
            .Tagged(UNIVERSITY_TAG).Send();

    /// <summary>
    /// The name is filled twice because subject and body are separate texts: plain in the subject,
    /// bold in the body. The letter carries the university's id as text.
    /// </summary>
    public void SendUniversityBestPlayerMessage(UniversityData university, UniversityMetadata universityMetadata, SportsPlayer bestPlayer)
    {
        var name = Universities.NameOf(universityMetadata, university);
        Write(postmanData.listUniversityBestPlayerMessages)
            .From(university.CoachName).PutInSubject(UNIVERSITY_TOKEN, name).PutInSubject(CITY_TOKEN, universityMetadata.City)
            .Put(UNIVERSITY_TOKEN, name.Bold()).PutPlayer(bestPlayer.name).PutGender(bestPlayer)
            .Tagged(UNIVERSITY_TAG).About($"{university.Id}").Send();
    }

    public void SendUniversitiesNudgeMessage() => Write(postmanData.ListUniversityNudgeMessages).Tagged(DRAFT_TAG).Send();

    /// <summary>
    /// Differs from the hiring letter only in its templates; SendFromUniversity does the rest.
    /// </summary>
    public void SendMyUniversityReminderMessage(SportsTeam coachTeam, UniversityData universityData, UniversityMetadata metadata) =>
        SendFromUniversity(Write(postmanData.ListMyUniversityReminderMessages), coachTeam, universityData, metadata);

    public void SendMyUniversityHiringMessage(SportsTeam coachTeam, UniversityData hiringUniversity, UniversityMetadata metadata) =>
        SendFromUniversity(Write(postmanData.ListMyUniversityHiringMessages), coachTeam, hiringUniversity, metadata);

    /// <summary>
    /// The coach's name comes in ready for display and is used only as the sender, while the coach
    /// addressed in the text is that of coachTeam.
    /// </summary>
    public void SendMyPlayerEndSeasonCoachMessage(SportsTeam coachTeam, SportsPlayer player, string formattedCoachName) =>
        Write(postmanData.ListMyPlayerEndSeasonCoachMessages).From(formattedCoachName).PutCoach(coachTeam).PutCity(coachTeam).PutPlayer(player.name).Send();

    public void SendMyPlayerAllBadgesUnlockedMessage(BasketballPlayer player, string badgeCategory, int reward) =>
        Write(postmanData.ListMyPlayerAllBadgesUnlockedMessages)
            .From(postmanData.MyPlayerAgentName).PutPlayer(player.name).Put("BADGE", badgeCategory).Put("REWARD", reward).Send();

    public void SendMyPlayerSponsorUnlockedMessage(BasketballPlayer player, string sponsor) =>
        Write(postmanData.ListMyPlayerSponsorUnlockedMessages).From(postmanData.MyPlayerAgentName).PutPlayer(player.name).Put("SPONSOR", sponsor).Send();

    /// <summary>
    /// The former coach signs the letter. CITY2, the new club's city, is filled before CITY,
    /// because the shorter token is also the start of the longer.
    /// </summary>
    public void SendMyPlayerHofTradeAwayMessage(SportsPlayer player, SportsTeam formerTeam, SportsTeam secondTeam) =>
        Write(postmanData.ListMyPlayerHofTradedAwayMessages)
            .From(formerTeam.coachName).PutPlayer(player.name).PutCoach(formerTeam).Put("CITY2", secondTeam.city).PutCity(formerTeam).Send();

    public void SendPersephoneWinMessage(SportsTeam coachTeam) =>
        ToCoach(Write(postmanData.ListPersephoneWinMessages), coachTeam).Tagged(PERSEPHONE_TAG).Send();

    public void SendPersephoneLossMessage(SportsTeam coachTeam) =>
        ToCoach(Write(postmanData.ListPersephoneLossMessages), coachTeam).Tagged(PERSEPHONE_TAG).Send();

    public void SendRivalrySecretUnlockedMessage(SportsTeam coachTeam) =>
        ToCoach(Write(postmanData.ListRivalrySecretUnlockedMessages), coachTeam).Tagged(RIVALRY_TAG).Send();

    /// <summary>
    /// The rival signs in place of the template's sender. The player he mentions is drawn at
    /// random, and the null check lets a team without players through.
    /// </summary>
    public void SendRivalryPostGameLossMessage(SportsTeam coachTeam) => ToCoach(Write(postmanData.ListRivalryPostGameMessages), coachTeam)
        .From(BaseNeverendingEngine.MORVEK_NAME).PutPlayer(coachTeam.GetListAllPlayers().Sample()?.name).Tagged(RIVALRY_TAG).Send();

    public void SendProdigyNudgeMessage(SportsTeam coachTeam) => Write(postmanData.ListProdigyNudgeMessages).PutCoach(coachTeam).Tagged(PRODIGY_TAG).Send();

    /// <summary>
    /// A count of 0 is written as "None". Wins come first in the record, so 12 wins and 3 losses
    /// read "12-3".
    /// </summary>
    public void SendHighSchoolSeasonEndMessage(SportsTeam coachTeam, int wins, int loses, int countPlayersGoingToUni) =>
        Write(postmanData.ListHighSchoolSeasonEndMessages)
            .PutCoach(coachTeam).Put("COUNT", countPlayersGoingToUni == 0 ? "None" : $"{countPlayersGoingToUni}").Put("RECORD", $"{wins}-{loses}")
            .Tagged(HIGHSCHOOL_TAG).Send();

    public void SendHighSchoolNudgeMessage(SportsTeam coachTeam) =>
        Write(postmanData.ListHighSchoolStartNudgeMessages).PutCoach(coachTeam).Tagged(HIGHSCHOOL_TAG).Send();

    public void SendFantasyAvailableMessage() => Write(postmanData.ListFantasyAvailableMessages).Tagged(FANTASY_TAG).Send();

    /// <summary>
    /// The two lists are joined by position, so entry n of both must be the same participant and
    /// both must be in ranking order. If one is longer, its surplus is left out. The winning coach
    /// is simply the first of listSeasonTeams: with Points of 90 and 75, the first coach is named
    /// the winner and stands beside 90.
    /// </summary>
    public void SendFantasyEndMessage(IReadOnlyList<FantasyTeamProfile> listSortedTeams, IReadOnlyList<SportsTeam> listSeasonTeams, int reward) =>
        Write(postmanData.ListFantasyEndMessages)
            .Put("REWARD", reward)
            .Put("WINNERCOACH", listSeasonTeams.FirstOrDefault()?.coachName.Bold())
            .Put("RANKINGS", listSortedTeams.Zip(listSeasonTeams)
                .Lines((entry, place) => $"{place}. Coach {entry.Second.coachName} from {entry.Second.city}: {entry.First.Points} points<br>"))
            .Tagged(FANTASY_TAG)
            .Send();

    /// <summary>
    /// Fills coach and team in the form meant for running text, and returns the letter so that the
    /// caller can still set sender, player and tag.
    /// </summary>
    private static Letter ToCoach(Letter letter, SportsTeam team) => letter.PutCoach(team).PutTeam(team.InSentence());

    /// <summary>
    /// The university itself signs, not its coach. The name draws on both objects while the
    /// attached id is that of the metadata, so a mismatched pair would give a letter about two
    /// universities.
    /// </summary>
    private static void SendFromUniversity(Letter letter, SportsTeam coachTeam, UniversityData university, UniversityMetadata metadata)
    {
        var name = Universities.NameOf(metadata, university);
        letter.From(name).PutCoach(coachTeam).Put(UNIVERSITY_TOKEN, name).Tagged(UNIVERSITY_TAG).About($"{metadata.Id}").Send();
    }
}
