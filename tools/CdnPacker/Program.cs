using System.Text;
using Veyrand.Core.Platform;
using Veyrand.Game.Art;
using Veyrand.Game.Audio;
using Veyrand.Tools.CdnPacker;

// Makes the server's optional files from the game's own musicians and painters:
//   dotnet run --project tools/CdnPacker -- content
var content = Path.GetFullPath(args.FirstOrDefault() ?? "content");
using var art = ArtBook.Open(content);

int[] dorian = [0, 2, 3, 5, 7, 9, 10];
int[] mixolydian = [0, 2, 4, 5, 7, 9, 10];
int[] phrygian = [0, 1, 3, 5, 7, 8, 10];
Record("bgm/the-last-round", Musicians.Play(new Piece(
    "the-last-round", mixolydian, 57, 0.22f, 6,
    new Tune("5, 1 2 3:2 1 | 4:2 3 2:3 | 5, 1 2 3:2 5 | 6:3 5:3 | 8:2 7 6:2 5 | 4 5 6 5:2 3 | 4:2 2 7,:2 2 | 1:6", "1 7, 1 4 1 4 7, 1"),
    new Tune("8 8 7 8:2 5 | 6:2 7 5:3 | 4 4 3 4:2 6 | 5:6 | 8 8 7 8:2 9 | 7:2 6 5:3 | 6 4 2 3:2 2 | 1:6", "1 5 4 5 1 7, 4 1"),
    "aABbA", PieceColor.Dance)));
Record("bgm/the-night-watch", Musicians.Play(new Piece(
    "the-night-watch", dorian, 57, 0.5f, 3,
    new Tune("1:2 5 | 4 3 2 | 3:2 1 | 7,:3 | 1 2 3 | 5:2 6 | 4 2 7, | 1:3", "1 7, 3 7, 1 4 7, 1"),
    new Tune("5:2 7 | 8 7 5 | 6:2 4 | 5:3 | 7 6 5 | 4:2 3 | 2 3 7, | 1:3", "5 1 4 5 7, 4 7, 1"),
    "aAB", PieceColor.Lute)));
Record("sfx/battle-march", Musicians.Play(new Piece(
    "battle-march", phrygian, 52, 0.3f, 4,
    new Tune("1 1 5:2 | 4 3 2:2 | 1 1 4:2 | 3 2 1:2 | 5 5 6:2 | 5 4 3:2 | 4 3 2 7, | 1:4", "1 7, 4 1 6, 3 7, 1"),
    new Tune("8 8 7:2 | 6 7 5:2 | 6 6 5 4 | 5:4 | 8 7 6 5 | 6 5 4:2 | 2 3 2 7, | 1:4", "1 3 4 1 6, 4 7, 1"),
    "ABA", PieceColor.Dance)));
Record("sfx/tavern-fire", Mix(14, ("fire", 9, 0.6f)));
Record("sfx/tavern-crowd", Mix(14, ("cheer", 26, 0.12f), ("mugs", 7, 0.5f), ("dice", 2, 0.3f)));

foreach (var download in Download.List(art, content))
{
    File.WriteAllBytes(Place(download.Name), download.Paint(art));
}

string Place(string name)
{
    var file = Path.Combine(content, "server", "cdn", name);
    Directory.CreateDirectory(Path.GetDirectoryName(file));
    return file;
}

static Recording Mix(float seconds, params (string Noise, int Times, float Volume)[] layers)
{
    var dice = new Random(1);
    var mix = new Recording(seconds);
    foreach (var (noise, times, volume) in layers)
    {
        for (var i = 0; i < times; i++)
        {
            mix.Add(Noises.Make($"{noise}-{1 + (i % 5)}").Left, (i + dice.NextSingle()) * (seconds - 2) / times, volume);
        }
    }

    mix.FadeOut(1.5f);
    return mix;
}

// One channel at half the rate: a quarter of the size, for files that live in the repository.
void Record(string name, Recording recording)
{
    var samples = recording.Left.Zip(recording.Right, (left, right) => left + right).Chunk(2).Select(pair => pair.Sum()).ToList();
    var scale = 0.8f * short.MaxValue / samples.Max(Math.Abs);
    using var writer = new BinaryWriter(File.Create(Place(name + ".wav")), Encoding.ASCII);
    WaveFile.WriteHeader(writer, channels: 1, Recording.Rate / 2, samples.Count);
    samples.ForEach(sample => writer.Write((short)(sample * scale)));
}
