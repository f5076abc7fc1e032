using Veyrand.Core.Platform;
using Veyrand.Game.Art;
using Veyrand.Tools.ContactSheet;

// Draws everything that the game shows onto a few large pictures, to be looked at.
// dotnet run --project tools/ContactSheet -- FOLDER [words of the sheets wanted]
var folder = args.Length > 0 ? args[0] : "contact-sheets";
var assets = new AssetStore();
using var art = ArtBook.Open(assets.ContentPath);
var sheets = new Sheets(art, folder, args.Skip(1).ToArray());
PortraitSheets.Draw(sheets);
BlazonSheets.Draw(sheets, assets);
SceneSheets.Draw(sheets);
IconSheets.Draw(sheets, Path.Combine(assets.ContentPath, "art"));
MapSheets.Draw(sheets);
