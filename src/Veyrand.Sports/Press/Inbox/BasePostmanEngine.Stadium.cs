/*
 * Sends the letters of the ballpark: those of its director, its chef and its special guests.
 * FromDirector and Naming add the sender or the person's names along with BALLPARK_TAG, and they
 * return the letter unsent so that each method can finish it. That tag matters later, since
 * CleanInboxForMyPlayerMode uses it to delete these letters for a player who does not run a
 * stadium.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>Letters from the stadium's director and its chef.</summary>
public abstract partial class BasePostmanEngine
{
    public void sendStadiumBeginningMessage(SportsTeam team, Stadium stadium) =>
        FromDirector(Write(postmanData.listStadiumBeginningMessage).PutCoach(team), stadium).Send();

    public void sendStadiumExtensionsMessage(Stadium stadium) =>
        FromDirector(Write(postmanData.listStadiumExtensionsMessages).PutInSubject(PARK_TOKEN, stadium.Name), stadium).Send();

    /// <summary>
    /// The template's own subject is thrown away and replaced by the event's name; the body names
    /// the attraction instead.
    /// </summary>
    public void sendStadiumAfterEventMessage(Stadium stadium, StadiumEvent stadiumEvent, int attendance) =>
        FromDirector(Write(postmanData.listStadiumAfterEventMessages), stadium)
            .RewriteSubject(_ => stadiumEvent.Name).Put(EVENT_TOKEN, stadiumEvent.EventAttractionName).Put(ATTENDANCE_TOKEN, attendance).Send();

    public void sendStadiumAwardsMessage(string articleId) => Write(postmanData.listStadiumAwardsMessages).Tagged(BALLPARK_AWARDS_TAG).About(articleId).Send();

    public void SendChefRetiringMessage(StadiumChef chef) =>
        Naming(Write(postmanData.ListStadiumChefRetiringMessages), chef).From(chef.GetCompleteName()).Put("CRESTAURANT", chef.RestaurantName).Send();

    /// <summary>
    /// The gendered words are settled from the guest in a body rewrite, after the guest's names and
    /// the park have been put in.
    /// </summary>
    public void SendSpecialGuestMessage(Stadium stadium, StadiumGuest newGuest) =>
        Naming(Write(postmanData.ListStadiumSpecialGuestMessages).Put(PARK_TOKEN, stadium.Name), newGuest)
            .Rewrite(body => DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(body, newGuest)).Send();

    /// <summary>
    /// The subject is expanded here because sendGenericMessage expands only the body.
    /// </summary>
    public void SendRenewStadiumMenuMessage(SportsTeam coachTeam, Stadium stadium, StadiumChef chef) => Naming(
        Write(postmanData.ListStadiumRenewMenuMessages), chef)
        .From(chef.GetCompleteName()).RewriteSubject(Templates.Expand).PutCoach(coachTeam).Put(PARK_TOKEN, stadium.Name).Send();

    private static Letter FromDirector(Letter letter, Stadium stadium) =>
        letter.From(stadium.DirectorName).Put(PARK_TOKEN, stadium.Name).Put(PARK_DIRECTOR_TOKEN, stadium.DirectorName).Tagged(BALLPARK_TAG);

    /// <summary>
    /// Sets no sender, because the person named need not be the writer: the chef's letters add From
    /// themselves, the guest's letter does not.
    /// </summary>
    private static Letter Naming(Letter letter, Npc person) => letter.Put("FNAME", person.FirstName).Put("NAME", person.Name).Tagged(BALLPARK_TAG);
}
