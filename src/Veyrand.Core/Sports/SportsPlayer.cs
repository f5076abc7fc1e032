namespace Veyrand.Core.Sports;

/// <summary>A player of any league (dormant).</summary>
public abstract class SportsPlayer
{
    public string id;
    public string name;

    public string GetGenderQualifier() => "him";

    public string GetGenderArticle() => "he";

    public string GetGenderOwning() => "his";
}
