namespace Veyrand.Sports.Careers;

/// <summary>An act of the prodigy's branching story.</summary>
public class ProdigyAct
{
    public int Id;
    public string Title;
    public string Description;
    public bool HasReputationEnabled = true;
    public bool IsLastAct;
    public List<ProdigyChapter> ListChapters = [];
}
