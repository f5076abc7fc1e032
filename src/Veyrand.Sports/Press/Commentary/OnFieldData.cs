/*
 * Groups the football commentary into one pool of sample lines for each kind of play or result,
 * with no logic of its own. Each list starts empty, so a pool that nothing fills reads as an empty
 * list and not as null.
 */
namespace Veyrand.Sports.Press;

/// <summary>The lines of the football commentary, read from "Data/field_persona".</summary>
public class OnFieldData
{
    /// <summary>
    /// The pools are plain public fields that can be replaced or changed in place, so code that
    /// removes used lines should work on a copy, or they are gone for everyone sharing this object.
    /// </summary>
    public List<PersonaSample> listPassFailedMessages = [];
    public List<PersonaSample> listPassSuccessfulMessages = [];
    public List<PersonaSample> listReceptionFailedMessages = [];
    public List<PersonaSample> listPassAndRushMessages = [];
    public List<PersonaSample> listSackMessages = [];
    public List<PersonaSample> listTurnChangeMessages = [];
    public List<PersonaSample> listTurnoverMessages = [];
    public List<PersonaSample> listTouchdownMessages = [];
    public List<PersonaSample> listRushFailedMessages = [];
    public List<PersonaSample> listRunningPlaysMessages = [];
    public List<PersonaSample> listRunningQbPlaysMessages = [];
    public List<PersonaSample> listInterceptionMessages = [];
    public List<PersonaSample> listPuntMessages = [];
    public List<PersonaSample> listFieldGoalMessages = [];
    public List<PersonaSample> listFieldGoalSuccessMessages = [];
    public List<PersonaSample> listFieldGoalFailMessages = [];
    public List<PersonaSample> listCounteredPlayMessages = [];
    public List<PersonaSample> listFumbleMessages = [];
    public List<PersonaSample> listSuccessMessages = [];
    public List<PersonaSample> listTrainingPointsMessages = [];
}
