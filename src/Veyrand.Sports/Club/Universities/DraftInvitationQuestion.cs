namespace Veyrand.Sports.Club;

/// <summary>A question put to a prospect who is invited before the draft.</summary>
public class DraftInvitationQuestion
{
    public string Title;
    public List<string> ListTexts = [];
    public List<string> ListAnswers = [];
    public List<PossibleSteps> ListPossibleSteps = [];

    public enum PossibleSteps
    {
        Introduction = 0,
        Coach = 1,
        Assistant = 2,
        FrontOfficeCoach = 3,
        Scout = 4,
        Conclusion = 5,
    }
}
