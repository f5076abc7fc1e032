namespace Veyrand.Core.Sports;

/// <summary>Writes the letters of a league's inbox.</summary>
public interface IPostmanEngine
{
    void Init();
}
