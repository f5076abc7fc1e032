using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>The rules and modifiers of one basketball game.</summary>
public class BasketGameConfig
{
    private const int FirstPositionCode = 14;
    private const int LastPositionCode = 18;

    public bool IsHardMode;
    public bool IsExtremeMode;
    public SeasonDifficulty Difficulty;
    public bool IsStreetGame;
    public bool AreThreePointersAllowed = true;
    public bool IsSuperBlockEnabled;
    public bool IsSuperStealEnabled;
    public bool IsDunkBonusEnabled;
    public bool IsFourPointsBonusEnabled;
    public bool IsSuperLegendsMode;
    public bool IsLegendNerfing;
    public bool IsRookieFriday;
    public int DDaLevel;
    public bool IsScoringLimitedTo100;
    public bool NoBenchMode;
    public bool HasModifiedMetaFactor;
    public float MetaFactor = 1;
    public bool AreSkillsEnabled;
    public bool IsSuperPositionMode;
    public int SuperPositionIndex = -1;
    public int SuperPositionFgBonus;
    public int EasyModeFactor = 1;

    public static BasketGameConfig GetConfigFromModifier(int[] modifiers)
    {
        modifiers ??= [];
        var positionCode = modifiers.LastOrDefault(code => code is >= FirstPositionCode and <= LastPositionCode);
        var hasPosition = positionCode != 0;
        return new BasketGameConfig
        {
            IsHardMode = modifiers.Contains(0),
            IsSuperBlockEnabled = modifiers.Contains(1),
            IsSuperStealEnabled = modifiers.Contains(2),
            IsDunkBonusEnabled = modifiers.Contains(3),
            IsFourPointsBonusEnabled = modifiers.Contains(4),
            IsLegendNerfing = modifiers.Contains(5),
            AreThreePointersAllowed = !modifiers.Contains(7),
            IsSuperLegendsMode = modifiers.Contains(8),
            IsExtremeMode = modifiers.Contains(9),
            IsStreetGame = modifiers.Contains(10),
            HasModifiedMetaFactor = modifiers.Contains(11),
            NoBenchMode = modifiers.Contains(12),
            IsRookieFriday = modifiers.Contains(13),
            IsSuperPositionMode = hasPosition,
            SuperPositionIndex = hasPosition ? positionCode - FirstPositionCode : -1,
            SuperPositionFgBonus = hasPosition ? 10 : 0,
        };
    }

    /// <summary>One line for each modifier in force.</summary>
    public string GetConfigLabel(IStringProvider provider)
    {
        var names = provider.GetStringArray("mp_modifiers");
        var descriptions = provider.GetStringArray("mp_modifiers_descriptions");
        return string.Join(Environment.NewLine, Enumerable.Range(0, names.Length).Where(IsShown).Select(code => $"{names[code]} - {descriptions[code]}"));
    }

    private bool IsShown(int code) => code switch
    {
        0 => IsHardMode,
        1 => IsSuperBlockEnabled,
        2 => IsSuperStealEnabled,
        3 => IsDunkBonusEnabled,
        4 => IsFourPointsBonusEnabled,
        5 => IsLegendNerfing,
        6 or 10 => IsStreetGame,
        7 => !AreThreePointersAllowed,
        8 => IsSuperLegendsMode,
        9 => IsExtremeMode,
        11 => HasModifiedMetaFactor && MetaFactor != 1,
        12 => NoBenchMode,
        13 => IsRookieFriday,
        >= FirstPositionCode and <= LastPositionCode => IsSuperPositionMode,
        _ => false,
    };
}
