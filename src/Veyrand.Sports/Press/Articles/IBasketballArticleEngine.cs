using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;

namespace Veyrand.Sports.Press;

/// <summary>The articles about the games of the basketball all-star weekend.</summary>
public interface IBasketballArticleEngine : IArticleEngine
{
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
