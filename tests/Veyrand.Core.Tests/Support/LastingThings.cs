/*
 * Keeps the expected fate of stored fields that name a character, and finds such fields by
 * reflection so that the two can be compared. Fields gives the names written down here, in the
 * table and in the two lists beside it, while FindInRecords goes through the members of the stored
 * record types and picks those that HoldsPerson accepts. Both sides meet in the spelling
 * "Type.StoredName" that NameOf makes. GetFate looks up one cell of the table and answers "stays"
 * for a field that has no row, which covers the two lists.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Tests.Support;

/// <summary>
/// Every field of a saved game that names a character, with what becomes of the name when he dies, when a legend takes his place as the player's
/// character, when he moves to another kingdom and when he is locked up.
/// stays: it goes on naming him, and whoever reads it asks whether he is alive, free and at hand. passes: it names his heir or the legend.
/// ends: it names him no more.
/// </summary>
internal static partial class LastingThings
{
    /// <summary>
    /// Each row is a field in the spelling of NameOf followed by four fates, one for each entry of
    /// Turns and in the same order. Cells are parted by spaces, as many as wanted, so a cell must
    /// be a single word; the two words of "locked up" do no harm because the heading row is
    /// skipped. For example, VeyrandWar.ListOffenseParticipantIds reads stays, passes, ends, stays:
    /// the id remains when the man dies, goes to the legend who replaces him, is dropped when he
    /// moves, and remains when he is locked up.
    /// </summary>
    private const string Table = """
        NAMES                                                dies    replaced  moves   locked up
        CasusBelli.NpcTargetId                               stays   stays     stays   stays
        Challenge.PledgeTargetId                             stays   stays     stays   stays
        Challenge.PledgeSecondTargetId                       stays   stays     stays   stays
        Challenge.PledgeMakerNpcId                           stays   ends      stays   stays
        NpcInventory.NpcId                                   passes  passes    stays   stays
        SaveSettings.listFavoriteNpcs                        stays   stays     stays   stays
        VeydadaRiriance.FirstNpcId                           ends    stays     stays   stays
        VeydadaRiriance.SecondNpcId                          ends    stays     stays   stays
        VeyrandAdvisorsCouncil.EconomyAdvisorId              stays   stays     stays   ends
        VeyrandAdvisorsCouncil.IntrigueAdvisorId             stays   stays     stays   ends
        VeyrandAdvisorsCouncil.MilitaryAdvisorId             stays   stays     stays   ends
        VeyrandAdvisorsCouncil.LearningAdvisorId             stays   stays     stays   ends
        VeyrandAdvisorsCouncil.DiplomacyAdvisorId            stays   stays     stays   ends
        VeyrandAdvisorsCouncil.ReligiousAdvisorId            stays   stays     stays   ends
        VeyrandAdvisorsCouncil.RoyalCaptainId                stays   stays     stays   ends
        VeyrandAssassinProfile.NpcId                         stays   stays     stays   stays
        VeyrandCareerData.NpcId                              passes  passes    stays   stays
        VeyrandCareerData.AdvisorToKingNpcId                 stays   stays     stays   stays
        VeyrandCounty.BuildingStarterNpcId                   passes  passes    stays   stays
        VeyrandCounty.CountyRulerNpcId                       stays   stays     stays   stays
        VeyrandDynastySkillNpcData.NpcId                     passes  passes    stays   stays
        VeyrandGiftData.MapNpcIdAndGiftId                    stays   stays     stays   stays
        VeyrandHunt.NpcId                                    ends    ends      stays   stays
        VeyrandHunt.MasterOfHuntNpcId                        ends    stays     stays   ends
        VeyrandHunt.CupBearerNpcId                           ends    stays     stays   ends
        VeyrandHunt.LovelyCompanyNpcId                       ends    stays     stays   ends
        VeyrandKingdom.DesignatedHeirId                      stays   stays     stays   stays
        VeyrandLoveData.PlayerNpcId                          ends    ends      stays   stays
        VeyrandLoveData.LoverNpcId                           stays   stays     stays   stays
        VeyrandMonumentCountyData.InitialBuilderNpcId        stays   passes    stays   stays
        VeyrandMonumentCountyData.OwnerNpcId                 passes  passes    stays   stays
        VeyrandMythosSavedData.NpcTargetId                   stays   stays     stays   stays
        VeyrandNpc.RulerId                                   passes  passes    stays   stays
        VeyrandNpc.SpouseId                                  ends    stays     stays   stays
        VeyrandNpc.FutureChildFatherId                       stays   stays     stays   stays
        VeyrandNpc.ListImprisonableNpcs                      stays   stays     stays   stays
        VeyrandNpcProgressionStats.NpcId                     stays   stays     stays   stays
        VeyrandNpcRelationship.Npc1Id                        ends    stays     stays   stays
        VeyrandNpcRelationship.Npc2Id                        ends    stays     stays   stays
        VeyrandOrderData.listMembersNpcIds                   stays   stays     stays   stays
        VeyrandOrderData.PlayerNpcId                         ends    ends      stays   stays
        VeyrandPlot.InitiatorNpcId                           stays   stays     stays   stays
        VeyrandPlot.TargetNpcId                              stays   stays     stays   ends
        VeyrandPlot.ClaimingTitleNpc                         stays   stays     stays   stays
        VeyrandPlot.AssassinNpcId                            stays   stays     stays   ends
        VeyrandPlot.listInvolvedNpcIds                       stays   stays     stays   stays
        VeyrandPrisonNpcData.ImprisonedNpcId                 ends    stays     stays   stays
        VeyrandPrisonNpcData.JailorNpcId                     passes  passes    stays   stays
        VeyrandRivalryData.PlayerNpcId                       ends    ends      stays   stays
        VeyrandRivalryData.RivalNpcId                        stays   stays     stays   stays
        VeyrandTournamentKnight.TiedNpcId                    stays   stays     stays   stays
        VeyrandWar.OriginAttackerId                          stays   passes    stays   stays
        VeyrandWar.OriginTargetId                            stays   passes    stays   stays
        VeyrandWar.ListOffenseParticipantIds                 stays   passes    ends    stays
        VeyrandWar.ListDefenseParticipantIds                 stays   passes    stays   stays
        VeyrandWar.OffenseGeneralNpcId                       stays   passes    stays   ends
        VeyrandWar.DefenseGeneralNpcId                       stays   passes    stays   ends
        """;

    /// <summary>What is remembered of somebody, whatever becomes of him.</summary>
    private static readonly string[] Memories =
    [
        "Chronicle.NpcId",
        "VeyrandConversationMemory.AiNpcId",
        "VeyrandConversationMemory.PlayerNpcId",
        "VeyrandDynasty.FounderNpcId",
        "VeyrandDynasty.ListMemberIds",
        "VeyrandHistoryFeat.PlayerNpcId",
        "VeyrandHistoryFeat.TargetNpcId",
        "VeyrandHuntTrophy.NpcId",
        "VeyrandKingHistory.FatherId",
        "VeyrandKingHistory.MotherId",
        "VeyrandKingHistory.NpcId",
        "VeyrandMonumentCountyData.TargetNpcId",
        "VeyrandMythosFinishedOldOneData.NpcFinishedId",
        "VeyrandNpc.FatherId",
        "VeyrandNpc.ListChildrenIds",
        "VeyrandNpc.ListGrandparentsIds",
        "VeyrandNpc.MotherId",
        "VeyrandSouvenir.PlayerNpcId",
        "VeyrandSouvenir.RelatedNpcId",
    ];

    /// <summary>Cooks, knights, captains, merchants and popes, who are no characters of the realm and go their own ways.</summary>
    private static readonly string[] PeopleOfAPastime =
    [
        "Challenge.PlayerId",
        "TavernChefChallenge.ListJudgesId",
        "TavernChefChallenge.ListParticipants",
        "TavernChefChallenge.ListRemainingParticipants",
        "TavernChefChallenge.SecondFinalistId",
        "TavernChefChallenge.WinnerId",
        "TradeCaravanData.CurrentCaravanMaster",
        "TradeCaravanData.listAvailableMerchants",
        "VeyrandCareerChef.NpcId",
        "VeyrandCompetition.BetKnightId",
        "VeyrandCompetition.ChampionId",
        "VeyrandCompetition.ListParticipantsIds",
        "VeyrandCompetition.listRemainingParticipantsIds",
        "VeyrandExpedition.CaptainNpc",
        "VeyrandExpeditionPlayerData.ListAvailableExpeditionNpcs",
        "VeyrandReligionWorldData.mapReligionIdAndReligiousLeader",
        "VeyrandSavedReference.DeadCharacter",
        "VeyrandTournamentMatchup.Knight1Id",
        "VeyrandTournamentMatchup.Knight2Id",
        "VeyrandTournamentsSave.listKnights",
        "VeyrandTournamentsSave.ListRetiredKnights",
    ];

    /// <summary>
    /// The position of a turn here is the index of its column in a row of Fates, so the order must
    /// follow the heading of the table. A turn spelled otherwise gives index -1, and GetFate then
    /// throws for a field that has a row.
    /// </summary>
    private static readonly string[] Turns = ["dies", "replaced", "moves", "locked up"];

    /// <summary>
    /// Parsed once, when the class is first used. The heading is dropped, the first cell of a row
    /// becomes the key and the rest its fates, so "VeyrandHunt.NpcId ends ends stays stays" is
    /// stored as that name with an array of four. A field with two rows makes ToDictionary throw,
    /// which makes the whole class unusable. A row with too few cells is noticed only when GetFate
    /// asks for the missing one.
    /// </summary>
    private static readonly Dictionary<string, string[]> Fates = Table.Split('\n').Skip(1)
        .Select(row => row.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        .ToDictionary(row => row[0], row => row[1..]);

    /// <summary>
    /// The three sources are joined without removing duplicates, so a field belongs in just one of
    /// them. A field listed outside the table counts as known, yet has no fates of its own.
    /// </summary>
    public static IEnumerable<string> Fields => Fates.Keys.Concat(Memories).Concat(PeopleOfAPastime);

    /// <summary>"stays", "passes" or "ends".</summary>
    public static string GetFate(string field, string turn) => Fates.TryGetValue(field, out var fates) ? fates[Array.IndexOf(Turns, turn)] : "stays";

    /// <summary>The fields of stored records that hold a character, or by their names the id of one.</summary>
    public static IEnumerable<string> FindInRecords() =>
        from type in StoredTypes.GetRecordsOfAGame()
        from field in StoredRecord.GetMembers(type).Values
        where HoldsPerson(field)
        select NameOf(field);

    /// <summary>
    /// Uses the type that declares the field, not the record in which it was found, so an inherited
    /// field has one name for all its subclasses and may turn up several times in FindInRecords.
    /// NamesInSave labels the ids it finds with this same method; a change of the format must be
    /// carried into the table, the lists and the field names that NamesInSave compares with.
    /// </summary>
    public static string NameOf(FieldInfo field) => $"{field.DeclaringType!.Name}.{StoredRecord.GetStoredName(field.Name)}";

    /// <summary>
    /// A field typed as a character counts whatever it is called. A string says nothing by its
    /// type, so there the stored name has to end like the name of a person, as PersonInName
    /// decides.
    /// </summary>
    private static bool HoldsPerson(FieldInfo field)
    {
        // Puts the field's own type beside its type arguments, so that string, List<string> and a
        // dictionary with string keys or values are all seen as holding strings. It looks one
        // level deep: the string inside a list of lists is not reached, nor is the element type of
        // an array.
        var types = field.FieldType.GenericTypeArguments.Append(field.FieldType).ToList();
        return types.Exists(type => type.IsAssignableTo(typeof(VeyrandNpc)))
            || (types.Contains(typeof(string)) && PersonInName().IsMatch(StoredRecord.GetStoredName(field.Name)));
    }

    /// <summary>
    /// Matched with regard to case and anchored only at the end, so anything may stand before the
    /// person word. "Npc1Id" passes as Npc, 1, Id, and "ListParticipantsIds" as Participant, s,
    /// Ids, while "TargetKingdomId" fails because Kingdom is no permitted ending. The small p in
    /// [Pp]arent lets "ListGrandparentsIds" through. The lookbehind rejects only a person word
    /// directly after Current: "CurrentHeirId" is out, but "CurrentPlayerNpcId" still matches
    /// through its Npc. A new kind of person in a field name needs its word added here, or
    /// FindInRecords passes over its string fields.
    /// </summary>
    [GeneratedRegex(
        "(?<!Current)(Npc|Player|Father|Mother|[Pp]arent|Child|Children|Spouse|Ruler|Heir|Lover|Advisor|Captain|Member|Founder|Jailor|Attacker|Target" +
        "|Participant|Winner|Finalist|Judge|Knight|Champion|General)[0-9]?s?(Finished|Target|Npc)?(Ids?|AndGiftId)?$")]
    private static partial Regex PersonInName();
}
