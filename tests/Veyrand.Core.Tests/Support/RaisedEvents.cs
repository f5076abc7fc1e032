/*
 * Holds a hand-written table of event types with their parameter keys and parses it into pairs.
 * Text is the table, one row for each set of keys, and All splits it into one entry for each type
 * named in a row. The parsing is deferred and done anew each time All is enumerated, so a
 * malformed row throws during the enumeration and not when the property is read. The keys of an
 * entry have the shape that EventParameters.Create accepts, which can turn them into values from a
 * running game.
 */
namespace Veyrand.Core.Tests.Support;

/// <summary>Every event that the game's code raises, with the keys of the parameters it gives.</summary>
public static class RaisedEvents
{
    /// <summary>
    /// A row is one or more types parted by single spaces, then a space and a colon, then the keys.
    /// "LawPassed LawVoteExpired : {{LAW}}" gives two entries, each with the one key {{LAW}};
    /// "ReviewGame :" gives one entry with an empty array. The space and colon are needed even
    /// without keys, since a row lacking them has no second part to read, and a blank row fails
    /// likewise. Extra spaces between types would produce an empty type name, while those between
    /// keys are dropped. Case and braces belong to the key, so target and {TARGET} are different
    /// keys.
    /// </summary>
    public const string Text = """
        RevoltInYourCounty : county {OUTCOME}
        CountAskingForRevolt : target county {OUTCOME}
        LawPassed LawVoteExpired : {{LAW}}
        ReviewGame :
        AdvisorMissionAvailable TradeCaravanMasterDied PlotCancelStalled ActivityDiplomaticVisitEnd ForgeLootAvailable :
        NpcAsksForMoney AdvisorEconomy : target gold
        TechResearchCompleted : TECH
        CountyFoundRareResources CountyDidNotFoundRareResources CountyAlmostRevolting : county
        EconomyReport : REPORT
        DynastyPointAvailable : target
        TradeAgreementSuccess TradeAgreementFailure CasusBelliCreated : target TKINGDOM
        YearlyMagazine : CONTENT
        ReligionAnnualInfluence : {KINGDOM2} TKINGDOM {TARGET2} {TARGET} {RELIGION} province
        ReligiousAdvisorChosen ReligiousPlotDetected : target2 {TARGET} {RELIGION}
        ReligiousLeaderAskFavor : {TARGET} TKINGDOM {RELIGION}
        TradeExportResult WayTooManyTitles : gold
        PalaceBuildingCompleted : {PALACE} {BUILDING}
        PalaceEndOfYearReport : {PALACE} {PINCOME} {GOLD}
        MonumentStepFinished MonumentFinished : {MONUMENT} county TKINGDOM {TARGET}
        AdvisorNamedWithDifferentReligion AdvisorReplacedAndNotHappy AdvisorCandidateWantsToBeAdvisor : {TARGET2} {TARGET}
        DukeSpreadingOtherReligion ReligiousAdvisorBecomesReligiousLeader : {TARGET} {RELIGION}
        PledgeFailed PledgeSuccess : {TARGET} {PROMISE} {REWARD}
        DukeWithDifferentReligionUnrest : county province {TARGET} {RELIGION2} {RELIGION}
        TradeCaravanFinished TradeCaravanFinishedFailure TradeCaravanFinishedDeath : target gold
        ExpeditionCaptainDead DeathPartner : {TARGET}
        NewCasusBelli FabricatingClaimNotValidAnymore : target
        Mariage MariageCeremonyPay Betrothal BondUndone : HUSBAND WIFE target
        ChildWithSecretMariage ChildNotHappyWithMatchmaking ChildHappyWithMatchmaking PromiseKept : {TARGET} {TARGET2}
        ChildBorn : child
        ChildConceived ChildReachesAgeEight ChildReachesAgeTwelve : target
        AssassinationSuccessWithReveal AssassinationSuccessWithoutReveal AssassinationFailureWithReveal : {TARGET2} target
        AssassinationFailureWithoutReveal AssassinationAgainstPlayerSuccess AssassinationAgainstPlayerFailure RoyalCaptainAssassinated : {TARGET2} target
        PlotStarted : target {SPOUSE}
        PlotExecuted PlotExecutedAgainstPlayer PlotReadyToExecute : target
        PlotAgainstPlayerDiscovered : attacker
        PlayerIsAdvisorAndDetectsPlot : {TARGET2} {TARGET}
        PlotReadyToExecuteWithAssassin : target {TARGET2} {NICKNAME}
        AskToStopPlotSuccess AskToStopPlotFailure : target plot
        PlotInviteConspiratorSuccess PlotInviteConspiratorFailure PlotInviteConspiratorFailureButPossible : attacker target plot
        PlotPlayerJoins : attacker target
        AllianceOfferSuccess AllianceOfferFailure AllianceBroken : target
        WarPlayerAttacked : target {TARGET2} province war
        WarSubjectCallForHelp : target attacker war
        WarDraggedByAllies : target war
        LordContestingPlayerOnBattlefield LordContestingPlayerMissingFromBattlefield : target war
        DuelWon DuelLost : target {OUTCOME}
        WarEndVictory WarEndDefeat : target {TARGET2} war
        WarBattleDuelWithPlayerV2 : target war
        WarReward : target gold
        WarEndUndecided : target {REASON}
        WarPrisonerMade WarPlayerMadePrisoner : target TKINGDOM gold
        RoyalCaptainWarDuelWin RoyalCaptainWarDuelLoss : target2 target
        WarBattleTacticalEvent : war
        WarPlayerAsksBecomeGeneralSuccess : {TARGET}
        WarPlayerAsksBecomeGeneralFailure : {TARGET} {REASON}
        NewPlayerNpc : target {TARGET2} {DEATH} {RANK}
        CrownLost CrownWon LandLost LandWon LandInherited : target {LAND} TKINGDOM {RANK} {DEATH}
        LandGiven : target {LAND} {RANK}
        RealmJoined : target {LAND} TKINGDOM {RANK}
        LordDied : {TARGET2} {TARGET} {DEATH}
        Coronation CoronationPleaseDukes : target
        CoronationByReligiousLeader : target {RELIGION}
        VotingLawApplied : {TARGET2} {TARGET} TKINGDOM {DEATH}
        DukesGatheringWarning DukesGatheringWar DukesGatheringTooMuchGold DukesGatheringWarTaxes : target
        DukesGatheringHappy : target gold
        DukesGatheringProposeNewLaw : target {{LAW}}
        DukesGatheringDukeParticipating DukeGatheringPlayerParticipatingRevolt : target2 {TARGET} TKINGDOM
        PowerfulDukeConfrontation : target {TARGET2} gold
        SpreadingChaos : province
        ActivityDiplomaticVisit : target province county
        TreatyAmbassadorArrived : TKINGDOM target
        TruceExpired TreatyExpired TreatyGoldPaid TreatyGoldReceived : {TREATY} gold {KINGDOM2} TKINGDOM
        SwayNegative RivalryRevealed RivalryDeath TournamentKnightDies TournamentKnightReadyForTraining : target
        ArmyTrainingCompleted ArmyTrainingCompletedWithDeath : UNIT_TYPE REWARD
        ArmyTrainingCompletedPublicSafety : UNIT_TYPE province
        HeroTraining : HERO PRICE
        HeroJoinsPlayer : HERO
        HeroStolen : HERO target gold
        RivalryAdventure : {TARGET2} {TARGET}
        SpyMasterCantBeSacked PlayerAdvisorFired : {TARGET}
        TournamentHorseDied : {{HORSE}}
        GuildGiftSuccess GuildGiftFailure GuildGiftRepeatedGift GuildGiftNotImprovable : {TARGET} {GIFT}
        FamousCharacterAppears : {TARGET}
        FamousCharacterBuildsTemple : {TARGET} TKINGDOM province county
        FamousCharacterSaveProvince : {TARGET} TKINGDOM province
        FamousCharacterTechnology : {TARGET} TKINGDOM
        SoleHeirAsksForMorePower : target
        PrincePlottingAgainstBrother PrinceAmbushBrotherSuccess PrinceAmbushBrotherFailure : target2 {TARGET}
        HuntStart HuntEvent HuntEnd HuntAvailableAgain : target2 target
        LoveCourtingEvent LoveCourtingStart LoveCourtingMariage LoveCourtingBreakUp : {TARGET}
        LoveCourtingAbroad : {TARGET} {TARGET2} {REASON}
        MarriageOfferFromAi : {TARGET2} {TARGET} {{EVENT_PARENT}}
        OrderRankUp : {ORDERNAME} {NEWRANK}
        SecretOrderInvite : {ORDER} {ORDERTEXT}
        PlayerBeAdvisorToKingRefused PlayerBeAdvisorToKingNotNow : {TARGET}
        PlayerBeAdvisorToKingAccepted : {TARGET} {JOB}
        PrisonPrisonerEscaped PrisonPrisonerNegotiates PrisonPrisonerDied : {TARGET}
        MagicReligionIntervention : {RELIGION} target
        MagicOrderInvitation : {ORDER} target
        GardenPetUnlocked : {PET_NAME} {PET_TYPE}
        """;

    /// <summary>The type's name and its parameter keys, in the order in which they are given.</summary>
    public static IEnumerable<(string Type, string[] Keys)> All =>
        from line in Text.Split('\n')
        let parts = line.Split(" :")
        from type in parts[0].Split(' ')
        select (type, parts[1].Split(' ', StringSplitOptions.RemoveEmptyEntries));
}
