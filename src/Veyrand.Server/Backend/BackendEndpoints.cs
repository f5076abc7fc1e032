using Veyrand.Core.Platform;
using Veyrand.Server.Accounts;
using Veyrand.Server.Content;
using Veyrand.Server.Hosting;
using Veyrand.Server.Storage;

namespace Veyrand.Server.Backend;

/// <summary>The game back end: login by device, the player's data, statistics, uploads, news and items.</summary>
internal sealed class BackendEndpoints(
    Players players,
    Newcomers newcomers,
    Tickets tickets,
    Inventory inventory,
    Rankings rankings,
    FileStore files,
    DiagnosticsLog diagnostics,
    ServerContent content)
{
    public void Map(Routes open)
    {
        open.Post<Credentials>("/login", (call, sent) =>
        {
            var (id, isNew) = players.Login(sent.Secret, () => newcomers.Admit(call));
            return new BackendLogin(tickets.Issue(TicketKind.Player, id), isNew, id);
        });

        var own = open with { Needs = TicketKind.Player };
        own.Get("/title-data", _ => content.Settings.TitleData);
        own.Get("/news", call => content.GetNews(players.GetLanguage(call.Caller)).Take(call.GetNumber("count", 1)).ToList());
        own.Get("/data", call => players.GetData(call.Caller));
        own.Get("/read-only-data", call => players.GetReadOnlyData(call.Caller));
        own.Accept<Dictionary<string, string?>>("/data", (call, data) => players.SetData(call.Caller, data));
        own.Accept<string>("/display-name", (call, name) => players.ClaimTag(call.Caller, name));
        own.Accept<string>("/language", (call, code) => players.SetLanguage(call.Caller, code));
        own.Accept<string>("/avatar", (call, json) => players.SetAvatar(call.Caller, json));
        own.Accept<TelemetryEvent>("/events", (call, sent) => diagnostics.AddEvents(call.Caller, [sent]));
        own.Accept<int>("/statistics/{name}", (call, value) => rankings.Post(call.Caller, call["name"], value));
        own.Get("/statistics/{name}", call => rankings.GetAround(call.Caller, call["name"], Math.Clamp(call.GetNumber("count", 1), 1, 100))
            .ConvertAll(entry => new BackendLeaderboardEntry(entry.Position, entry.DisplayName, entry.AvatarUrl, entry.Score)));
        own.Get("/catalog", _ => inventory.GetCatalog());
        own.Get("/inventory", call => inventory.List(call.Caller));
        own.Accept<string>("/inventory/consume", (call, id) => inventory.Consume(call.Caller, id, call["claim"]));
        own.Post<string>("/uploads/begin", (_, name) => "/backend/uploads?name=" + FileStore.CheckKey(name));
        own.Put("/uploads", call => files.Save(call.Caller, Shelf.Arriving, call["name"], call.Http.Request));
        own.Accept<string>("/uploads/finish", (call, name) => files.Move(call.Caller, Shelf.Arriving, Shelf.Uploads, name));
    }
}
