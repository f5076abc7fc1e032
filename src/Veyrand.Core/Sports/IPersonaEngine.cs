namespace Veyrand.Core.Sports;

/// <summary>Writes a league's social feed.</summary>
public interface IPersonaEngine
{
    void Init();
}
