using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>One creature of the garden, with its name.</summary>
public class VeyrandPetInstance
{
    public string Id { get; set; } = RandomExtension.GenerateShortId();

    public string PetId { get; set; }

    public string Name { get; set; }
}
