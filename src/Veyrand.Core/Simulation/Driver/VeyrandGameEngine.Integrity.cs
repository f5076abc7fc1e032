namespace Veyrand.Core;

/// <summary>Finds and repairs rulers, titles and marriages that contradict each other.</summary>
public partial class VeyrandGameEngine
{
    /// <summary>Checks the realm; repairs what it can when asked to, and answers what remains wrong.</summary>
    [OpenBody]
    public List<string> EditorCheckGameIntegrity(bool canAutoFix) => throw new NotImplementedException();
}
