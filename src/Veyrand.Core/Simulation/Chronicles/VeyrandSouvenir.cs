using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>A recent deed of the player that others still talk about.</summary>
public class VeyrandSouvenir
{
    public enum VeyrandSouvenirType
    {
        None = 0,
        PositiveEvent = 1,
        NegativeEvent = 2,
        ChildBorn = 3,
        WarDuelWithDeathWon = 4,
        WarStartedByPlayer = 5,
        Marriage = 6,
        HuntFinished = 7,
        ForgeItemCreated = 8,
        PlotCreatedAgainst = 9,
        ExpeditionStarted = 10,
        GiftGiven = 11,
        MagicSpell = 12,
    }

    public string Id { get; set; }

    public string PlayerNpcId { get; set; }

    public int SouvenirDay { get; set; }

    public VeyrandSouvenirType Type { get; set; }

    public string RelatedNpcId { get; set; }

    public VeyrandSouvenir()
    {
        Id = RandomExtension.GenerateShortId();
    }

    public VeyrandSouvenir(int souvenirDay, string playerNpcId, VeyrandSouvenirType type, string relatedNpcId)
        : this()
    {
        SouvenirDay = souvenirDay;
        PlayerNpcId = playerNpcId;
        Type = type;
        RelatedNpcId = relatedNpcId;
    }

    public bool IsPositive() => Type == VeyrandSouvenirType.PositiveEvent;
}
