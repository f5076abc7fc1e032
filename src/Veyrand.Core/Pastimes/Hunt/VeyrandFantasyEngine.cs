using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>Holds the catalogue of monsters; it keeps nothing of a game.</summary>
public class VeyrandFantasyEngine : VeyrandBaseEngine, IVeyrandEngine
{
    private static VeyrandFantasyEngine instance;

    public static VeyrandFantasyEngine Instance => instance ??= new VeyrandFantasyEngine();

    public VeyrandFantasyMetadatas FantasyMetadatas;

    public void Init(VeyrandFantasyMetadatas metadatas) => FantasyMetadatas = metadatas;

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);
}
