/*
 * Adapts the shared inbox to football by filing the free agency, trade deadline and nickname
 * messages as news, which puts them under the news limit of the inbox instead of among the
 * letters.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Press;

/// <summary>The inbox of a football league, where more of the league's business comes as news.</summary>
public class FootballPostmanEngine : BasePostmanEngine
{
    public override void sendFreeAgencyOpeningMessage(IReadOnlyList<SportsPlayer> listGreatFreeAgents) =>
        WriteFreeAgencyOpening(listGreatFreeAgents.OfType<FootballPlayer>()).AsNews().Send();

    /// <summary>
    /// Replaces the inherited letter entirely: the city is no longer put into the sender, as this
    /// is league news and not club mail.
    /// </summary>
    public override void sendTradeDeadlineMessages(SportsTeam team) => Write(postmanData.listTradeDeadlineMessages).PutCoach(team).AsNews().Send();

    public override void sendNicknameMessage(SportsPlayer player, Pair<PersonaNickname, PersonaNicknameCategory> nicknameResult) =>
        WriteNickname(player, nicknameResult).AsNews().Send();
}
