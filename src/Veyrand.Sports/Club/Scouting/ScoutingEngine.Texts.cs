/*
 * Builds the prose of scouting reports, draft descriptions and staff biographies from phrases
 * sampled out of ScoutingMetadata. The procedural text engine then settles gendered wording and,
 * in reports and biographies, the alternatives split by '|'. Biographies pass through FillPast
 * first and FillNames last, so invented words still go through the engine while names do not.
 * InitMetadata must have run before any of these methods is called.
 */
using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Club;

/// <summary>The words of reports and of the staff's biographies.</summary>
public partial class ScoutingEngine
{
    /// <summary>
    /// The first matching arm wins, so 20 still draws a bad adjective and 21 a below-average one.
    /// </summary>
    public string GetRatingQualifier(double ratingOver80) => (ratingOver80 switch
    {
        <= 20 => ScoutingMetadata.ListRatingBadAdjectives,
        <= 40 => ScoutingMetadata.ListRatingBelowAverageAdjectives,
        _ => ScoutingMetadata.ListRatingGreatAdjectives,
    }).Sample();

    /// <summary>
    /// Each skill is scaled by the multiplier before it is put into words, so the text errs as the
    /// scout does: a true 50 with a factor of 0.7 becomes 35 and gets a below-average adjective.
    /// The closing label prints report.Rating as it stands, so it must be set beforehand.
    /// </summary>
    public string GenerateReportText(Scout scout, BaseballPlayer prospect, ScoutingReport report, double multiplier)
    {
        var data = ScoutingMetadata;
        (List<string> Phrases, double Rating)[] skills = prospect is BaseballBatter batter
            ?
            [
                (data.ListRatingContactReports, BaseballRatingHelper.GetHittingRating(batter)),
                (data.ListRatingPowerReports, BaseballRatingHelper.GetPowerRating(batter)),
                (data.ListRatingSpeedReports, BaseballRatingHelper.GetSpeedRating(batter)),
            ]
            :
            [
                (data.ListRatingPitchingReports, BaseballRatingHelper.GetEraRating((BaseballPitcher)prospect)),
                (data.ListRatingCommandReports, BaseballRatingHelper.GetCommandRating((BaseballPitcher)prospect)),
                (data.ListRatingStrikeoutsReports, BaseballRatingHelper.GetStrikeoutsRating((BaseballPitcher)prospect)),
            ];
        // Defence is rated for batters and pitchers alike, so it joins after the split. A prospect
        // of another kind has already failed on the cast to pitcher.
        skills = [.. skills, (data.ListRatingDefenseReports, BaseballRatingHelper.GetDefenseRating(prospect))];
        var text = data.ListReportIntroductions.Sample()
            + string.Join(", ", skills.Select(skill => skill.Phrases.Sample().Format(GetRatingQualifier(skill.Rating * multiplier))))
            + ". "
            + data.ListRatingReportLabel.Sample().Format(report.Rating);
        return proceduralTextEngine.ReplaceAlternativeTexts(proceduralTextEngine.ReplaceGenderTexts(text, prospect), '|');
    }

    public string GetScoutingReportDescription(IStringProvider stringProvider, SportsTeam coachTeam, SportsPlayer player, int rating, ScoutingReport report)
    {
        // The coach signs when there is no report or no draft scout is found for it.
        var author = GetDraftScouts().GetScoutById(report?.ScoutId)?.Name ?? "coach " + coachTeam.coachName;
        var description = GetReportDescriptionFromRatingAndPotential(player, rating switch
        {
            <= 14 => ScoutingMetadata.ListDraftReportAwfulPlayers,
            <= 30 => ScoutingMetadata.ListDraftReportBadPlayers,
            <= 45 => ScoutingMetadata.ListDraftReportMediumPlayers,
            <= 60 => ScoutingMetadata.ListDraftReportGoodPlayers,
            <= 75 => ScoutingMetadata.ListDraftReportGreatPlayers,
            _ => ScoutingMetadata.ListDraftReportAmazingPlayers,
        });
        return proceduralTextEngine.ReplaceGenderTexts(stringProvider.GetString("draft_scout_report_short_formatter", author, description), player);
    }

    /// <summary>
    /// The player's potential is an index into the list: potential 2 takes the third phrase, and a
    /// value outside the list takes a sampled one.
    /// </summary>
    public string GetReportDescriptionFromRatingAndPotential(SportsPlayer player, List<string> listDescriptions) =>
        (listDescriptions.ElementAtOrDefault(player.potential) ?? RandomExtension.SampleWording(listDescriptions)).Format(player.name);

    public string GenerateScoutBio(Scout scout, string bio, string nickname)
    {
        // NICKNAME must go before FillNames runs, because it contains NAME and would be broken up.
        bio = bio.Replace("NICKNAME", nickname).Replace("AGE", scout.Age.ToString(CultureInfo.InvariantCulture)).Replace("OCITY", scout.OriginCity);
        bio = proceduralTextEngine.ReplaceGenderTexts(FillPast(bio), scout);
        return FillNames(proceduralTextEngine.ReplaceAllProceduralText(bio, '|'), scout);
    }

    public string GenerateCoachBio(MinorCoach coach, string bio)
    {
        bio = proceduralTextEngine.ReplaceAllProceduralText(FillPast(bio), '|');
        return FillNames(proceduralTextEngine.ReplaceGenderTexts(bio, coach), coach);
    }

    /// <summary>
    /// FNAME goes first because it contains NAME; the other way round would leave a stray F in the
    /// text.
    /// </summary>
    private static string FillNames(string bio, StaffMember person) => bio.Replace("FNAME", person.FirstName).Replace("NAME", person.Name);

    /// <summary>Invents the jobs, papers, books and teams of somebody's past.</summary>
    private string FillPast(string bio)
    {
        var data = ScoutingMetadata;
        // Drawn ahead of the chain because the article in front depends on the word chosen.
        var epithet = data.ListEpithets.Sample().ToLowerInvariant();
        return bio
            .Replace("JOB", data.ListJobs.Sample())
            .Replace("TEAMSIZE", data.ListTeamSizes.Sample())
            .Replace("COMPANY", data.ListCompanies.Sample())
            .Replace("NEWSPAPER", "The " + data.ListFirstNewspapers.Sample() + " " + data.ListSecondNewspapers.Sample())
            .Replace("BOOK", data.ListFirstBooks.Sample().UcFirst() + " " + data.ListSecondBooks.Sample())
            .Replace("FAKETEAM", "the " + data.ListFirstFakeTeams.Sample() + " " + data.ListSecondFakeTeams.Sample())
            .Replace("EPITHET", proceduralTextEngine.GetArticleForEpithet(epithet) + epithet);
    }
}
