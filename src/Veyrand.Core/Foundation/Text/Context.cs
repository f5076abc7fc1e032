namespace Veyrand.Core.Foundation;

/// <summary>A text source that knows no text.</summary>
public class Context
{
    public string getString(string res) => "";

    public string getString(string res, params object[] args) => "";
}
