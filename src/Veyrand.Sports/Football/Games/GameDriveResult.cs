namespace Veyrand.Sports.Football;

/// <summary>The outcome of one action of a football game.</summary>
public record GameDriveResult(int actionType, string actionTitle, string actionText, bool isTouchDown = false, bool isFieldGoal = false)
{
    public const int TYPE_PASS_FAILED = 0;
    public const int TYPE_PASS_SUCCESSFUL = 1;
    public const int TYPE_RECEPTION_FAILED = 2;
    public const int TYPE_PASS_AND_RUSH = 3;
    public const int TYPE_SACK = 4;
    public const int TYPE_INTERCEPTION = 5;
    public const int TYPE_TOUCHDOWN = 6;
    public const int TYPE_RUSH = 7;
    public const int TYPE_RUSH_FAILED = 8;
    public const int TYPE_PUNT = 9;
    public const int TYPE_FG = 10;

    public bool IsSuccess() => actionType is TYPE_PASS_SUCCESSFUL or TYPE_PASS_AND_RUSH or TYPE_TOUCHDOWN or TYPE_RUSH || isFieldGoal;
}
