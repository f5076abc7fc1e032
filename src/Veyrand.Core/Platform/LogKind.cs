namespace Veyrand.Core.Platform;

/// <summary>How serious a line of the log is.</summary>
public enum LogKind
{
    Information = 0,
    Warning = 1,
    Error = 2,
    Exception = 3,
}
