using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Server.Content;
using Veyrand.Server.Hosting;
using Veyrand.Server.Storage;

namespace Veyrand.Server.Accounts;

/// <summary>Player authentication, and what a signed-in user may have: the cloud files and the platform's configuration.</summary>
internal sealed class AccountEndpoints(
    Users users,
    FileStore files,
    ServerContent content,
    Newcomers newcomers,
    Newcomers newAccounts,
    TimeProvider time,
    ILogger log)
{
    private const int MostAttempts = 10;

    private readonly AttemptLimit attempts = new(time, TimeSpan.FromMinutes(1));

    public void Map(Routes open)
    {
        open.Get("/auth", _ => new { success = true });
        open.Post<Credentials>("/auth/device", (call, sent) => users.SignInDevice(sent.Secret, () => newcomers.Admit(call)));
        open.Post<Credentials>("/auth/resume", (_, sent) => users.Resume(sent.Secret));
        open.Post<Credentials>("/auth/sign-up", (call, sent) => Try(call, sent, (name, password, device) =>
            users.SignUp(name, password, device, () => newAccounts.Admit(call), () => newcomers.Admit(call))));
        open.Post<Credentials>("/auth/sign-in", (call, sent) => Try(call, sent, users.SignInAccount));
        open.Accept<Credentials>("/auth/sign-out", (call, sent) => users.SignOut(call.Http.Request.Headers.Authorization, sent.Secret));

        var own = open with { Needs = TicketKind.User };
        own.Post<string>("/auth/name", (call, name) => users.Rename(call.Caller, name));
        own.Accept<string>("/auth/delete", (call, playerTicket) => users.Delete(call.Caller, playerTicket));
        own.Get("/config/platform", _ => content.Settings.PlatformConfiguration);
        own.Get("/cloud/keys", call => (List<string>)[.. files.ListKeys(call.Caller, Shelf.CloudSaves), .. files.ListKeys(call.Caller, Shelf.Reports)]);
        own.Get("/cloud/file", call => Results.Stream(files.Open(call.Caller, GetShelf(call["key"]), call["key"])));
        own.Put("/cloud/file", call => files.Save(call.Caller, GetShelf(call["key"]), call["key"], call.Http.Request));
        own.Accept<string>("/cloud/delete", (call, key) => files.Delete(call.Caller, GetShelf(key), key));
    }

    private static Shelf GetShelf(string key) => CloudSaveHelper.IsDebugSave(key) ? Shelf.Reports : Shelf.CloudSaves;

    private SignIn Try(Call call, Credentials sent, Func<string, string, string?, SignIn> signIn)
    {
        try
        {
            Refusal.Unless(attempts.Count(call) <= MostAttempts, nameof(SignInError.TooManyAttempts), StatusCodes.Status429TooManyRequests);
            return signIn(sent.Name ?? "", sent.Secret ?? "", call.Http.Request.Headers.Authorization);
        }
        catch (Refusal refusal)
        {
            // Not the name: people type their password there too.
            log.LogWarning("Sign-in refused: {Reason}, from {Address}", refusal.Message, call.Http.Connection.RemoteIpAddress);
            throw;
        }
    }
}
