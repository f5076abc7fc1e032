using Veyrand.Core.Characters;

namespace Veyrand.Core.Pastimes;

/// <summary>Somebody of an expedition's crew whom its stories may be about.</summary>
public class ExpeditionMember : GenericNpc;
