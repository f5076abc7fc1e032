namespace Veyrand.Server.Hosting;

/// <summary>One request, and whom its ticket belongs to; the caller is empty where no ticket is needed.</summary>
internal sealed record Call(HttpContext Http, string Caller, IFormCollection Form, string? PublicAddress)
{
    /// <summary>What the addresses in an answer begin with.</summary>
    public string Origin => PublicAddress ?? $"{Http.Request.Scheme}://{Http.Request.Host}";

    /// <summary>A value of the path, the form or the query; empty when there is none.</summary>
    public string this[string name] =>
        Http.Request.RouteValues[name] as string ?? Form[name].FirstOrDefault() ?? Http.Request.Query[name].FirstOrDefault() ?? "";

    public int GetNumber(string name, int otherwise) => int.TryParse(this[name], CultureInfo.InvariantCulture, out var number) ? number : otherwise;
}
