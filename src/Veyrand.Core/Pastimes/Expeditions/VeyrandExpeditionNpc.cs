using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>A captain who can lead a sea voyage and learns with every success.</summary>
[Stored]
public class VeyrandExpeditionNpc : VeyrandNpc
{
    private const int MAX_LEVEL = 5;
    private const int GoldPerAttribute = 18;

    public int ExpeditionsCount { get; set; }

    public bool IsUnlocked { get; set; }

    public bool IsInExpedition { get; set; }

    public string LieutenantName { get; set; }

    public int Level { get; set; } = 1;

    public VeyrandExpeditionShip CurrentShip { get; set; }

    public int price => GetTotalAttributes() * GoldPerAttribute;

    public int GetMoraleBonus() => AttributeDiplomacy + Level - 1;

    public override int GetTotalDiplomacyAttribute() => AttributeDiplomacy + (CurrentShip?.AttributeDiplomacy ?? 0);

    public override int GetTotalIntrigueAttribute() => AttributeIntrigue + (CurrentShip?.AttributeIntrigue ?? 0);

    public override int GetTotalWarAttribute() => AttributeWar + (CurrentShip?.AttributeWar ?? 0);

    /// <summary>What hiring the captain costs; nothing once he has been hired.</summary>
    public override int GetPrice() => IsUnlocked ? 0 : (int)(price * VeyrandExpeditionEngine.Instance.GetCaptainPriceDiscountFactor());

    /// <summary>"Capitão Indeg" or "Capitã Indeg", where the language tells them apart.</summary>
    public override string GetCompleteName() => GenderForms
        .Choose(TranslationService.Instance.GetString("expeditions_captain_formatter"), GenderForms.Target, IsFemale())
        .Format(FirstName);

    /// <summary>Whoever has died at sea stays on the list until his letter has come.</summary>
    public bool CanSail => !IsInExpedition && !IsDying;

    public void StartExpedition() => IsInExpedition = true;

    public void UnlockCaptain() => IsUnlocked = true;

    public void AttachShip(VeyrandExpeditionShip ship) => CurrentShip = ship;

    public void OnExpeditionFinished(VeyrandExpedition expedition, bool isSuccess)
    {
        if (isSuccess)
        {
            Level = Math.Min(Level + 1, MAX_LEVEL);
            ExpeditionsCount++;
        }

        IsInExpedition = false;
        CurrentShip = null;
    }
}
