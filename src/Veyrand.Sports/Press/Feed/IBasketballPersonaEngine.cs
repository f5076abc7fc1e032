/*
 * Adds basketball's awards and its dunk contest to the general feed contract.
 * BasketballPersonaEngine implements it, writing some posts itself and inheriting the rest from
 * BasePersonaEngine. The award methods also take the postman, so that one call can cover both the
 * post and a letter in the inbox.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The posts with which a feed tells of basketball awards.</summary>
public interface IBasketballPersonaEngine : IPersonaEngine
{
    void AddPlayerOfTheWeekMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine);

    void AddPlayerOfTheMonthMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine);

    /// <summary>
    /// Takes neither a string provider nor a postman, so a letter about the contest needs its own
    /// call to the postman's method of the same name.
    /// </summary>
    void AddDunkContestMessage(IReadOnlyList<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam);

    /// <summary>
    /// The candidates are for the letter: BasketballPersonaEngine passes them to the basketball
    /// postman and leaves them out of the post.
    /// </summary>
    void AddMvpMessage(
        IStringProvider stringProvider, SportsPlayer awardedPlayer, SportsTeam team, IReadOnlyList<SportsPlayer> listCandidates, IPostmanEngine postmanEngine);

    void AddRotyMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine);

    void AddMipMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine);

    void AddDpoyMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine);

    void AddSixthManMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine);

    void AddFreshmanYearMessage(IStringProvider stringProvider, SportsPlayer player, SportsTeam team, IPostmanEngine postmanEngine);
}
