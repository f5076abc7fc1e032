using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;

namespace Veyrand.Sports.Press;

/// <summary>The articles about the games of the basketball all-star weekend.</summary>
public interface IBasketballArticleEngine : IArticleEngine
{
    /// <summary>The all-star game as it was played, with the west at home.</summary>
    string CreateArticleAboutAllStarGame(
        BasketballGame game,
        PersonaCommentator commentator,
        List<Pair<BasketballTeam, BasketballPlayer>> listWest,
        List<Pair<BasketballTeam, BasketballPlayer>> listEast,
        string firstCoach,
        string secondCoach,
        bool isCollegeMode);

    string CreateArticleAboutCrownGame(
        BasketballGame game,
        PersonaCommentator commentator,
        List<Pair<BasketballTeam, BasketballPlayer>> listAllStars,
        List<Pair<BasketballTeam, BasketballPlayer>> listRookies,
        string firstCoach,
        string secondCoach);
}
