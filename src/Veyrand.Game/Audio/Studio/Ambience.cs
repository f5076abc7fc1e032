namespace Veyrand.Game.Audio;

/// <summary>What is heard of a place from afar: birds, wind, water, fire and a tavern's tables.</summary>
public static class Ambience
{
    private const int Rate = Recording.Rate;

    /// <summary>A run of quick whistles, each gliding, with a flourish at the end.</summary>
    public static Recording Bird(Random dice)
    {
        var recording = new Recording(2.4f);
        var (pitch, side, time) = (Between(dice, 2600f, 3800f), Between(dice, -0.7f, 0.7f), 0f);
        for (var phrase = 0; phrase < 3; phrase++)
        {
            var (from, to, seconds) = (pitch * Between(dice, 0.8f, 1.25f), pitch * Between(dice, 0.7f, 1.4f), Between(dice, 0.04f, 0.1f));
            for (var left = dice.Next(2, 5); left > 0; left--)
            {
                recording.Add(Whistle(from, to, seconds), time, Between(dice, 0.6f, 1f), side);
                time += seconds * 1.4f;
            }

            time += 0.06f;
        }

        return FromAfar(recording, 0.25f);
    }

    /// <summary>A falling third, three times.</summary>
    public static Recording Cuckoo(Random dice)
    {
        var recording = new Recording(3.8f);
        var (pitch, side) = (Between(dice, 660f, 720f), Between(dice, -0.7f, 0.7f));
        for (var call = 0; call < 3; call++)
        {
            recording.Add(Whistle(pitch * 1.02f, pitch, 0.14f), call * 1.05f, 1f, side);
            recording.Add(Whistle(pitch * 0.81f, pitch * 0.79f, 0.26f), (call * 1.05f) + 0.27f, 0.8f, side);
        }

        return FromAfar(recording, 0.4f);
    }

    /// <summary>One hoot, a pause, and a long one that trembles.</summary>
    public static Recording Owl(Random dice)
    {
        var recording = new Recording(3.6f);
        var (pitch, side) = (Between(dice, 400f, 460f), Between(dice, -0.7f, 0.7f));
        recording.Add(Whistle(pitch * 1.05f, pitch * 0.95f, 0.55f), 0f, 1f, side);
        recording.Add(Whistle(pitch, pitch, 0.1f), 1.4f, 0.5f, side);
        recording.Add(Whistle(pitch * 1.06f, pitch * 0.9f, 1f, 0.35f), 1.7f, 0.9f, side);
        return FromAfar(recording, 0.4f);
    }

    /// <summary>Drops into a puddle under a vault: the bubble of each rises in pitch.</summary>
    public static Recording Drip(Random dice)
    {
        var recording = new Recording(3.2f);
        for (var drop = 0; drop < 3; drop++)
        {
            var pitch = Between(dice, 750f, 1200f);
            recording.Add(Whistle(pitch, pitch * 1.9f, 0.045f), (drop * 0.75f) + Between(dice, 0f, 0.3f), Between(dice, 0.5f, 1f), Between(dice, -0.5f, 0.5f));
        }

        return FromAfar(recording, 0.7f);
    }

    /// <summary>A gust: noise through an opening whose note rises and falls with it.</summary>
    public static Recording Wind(Random dice)
    {
        var recording = new Recording(4.5f);
        foreach (var side in new[] { -0.7f, 0.7f })
        {
            var sound = new float[recording.Left.Length];
            var (pitch, low, band) = (Between(dice, 260f, 380f), 0f, 0f);
            for (var i = 0; i < sound.Length; i++)
            {
                var swell = MathF.Sin(MathF.PI * i / sound.Length);
                var step = MathF.Tau * pitch * (1f + (0.8f * swell)) / Rate;
                low += step * band;
                band += step * (Between(dice, -1f, 1f) - low - (0.25f * band));
                sound[i] = band * swell * swell;
            }

            recording.Add(sound, 0f, 1f, side);
        }

        return recording;
    }

    /// <summary>Logs that crack over the low breath of the flames.</summary>
    public static Recording Fire(Random dice)
    {
        var recording = new Recording(3f);
        var sound = new float[recording.Left.Length];
        var (low, crack) = (0f, 0f);
        for (var i = 0; i < sound.Length; i++)
        {
            var noise = Between(dice, -1f, 1f);
            low += (noise - low) * 0.02f;
            crack = dice.Next(Rate / 9) == 0 ? Between(dice, 0.2f, 1f) : crack * 0.99f;
            sound[i] = (low + (noise * crack)) * MathF.Sin(MathF.PI * i / sound.Length);
        }

        recording.Add(sound, 0f, 1f, Between(dice, -0.4f, 0.4f));
        recording.Soften();
        return recording;
    }

    /// <summary>Cups that meet, and are set down on a table.</summary>
    public static Recording Mugs(Random dice)
    {
        var recording = new Recording(2.2f);
        var side = Between(dice, -0.6f, 0.6f);
        for (var cup = 0; cup < 3; cup++)
        {
            recording.Add(Instruments.Bell(Between(dice, 900f, 1500f), 0.18f), Between(dice, 0f, 0.15f), 0.3f, side);
            recording.Add(Instruments.Drum(Between(dice, 170f, 240f), dice), Between(dice, 0.9f, 1.5f), 0.4f, side);
        }

        return FromAfar(recording, 0.25f);
    }

    /// <summary>The roar of many men with iron and drums in it, as loud at its end as at its beginning, so that it can go round.</summary>
    public static Recording Battlefield(Random dice)
    {
        const float Seconds = 9f;
        var recording = new Recording(Seconds);
        for (var blow = 0; blow < 40; blow++)
        {
            var sound = blow % 4 == 0 ? Instruments.Drum(Between(dice, 70f, 110f), dice) : Instruments.Bell(Between(dice, 1500f, 3000f), 0.35f);
            recording.Add(sound, Between(dice, 0f, Seconds - 1f), Between(dice, 0.05f, 0.25f), Between(dice, -0.9f, 0.9f));
        }

        Hall.Ring(recording, 0.45f, 0.7f);
        recording.FadeOut(0.4f);
        for (var crowd = 1; crowd <= 4; crowd++)
        {
            var sound = new float[recording.Left.Length];
            var (pitch, low, band) = (Between(dice, 180f, 260f) * crowd, 0f, 0f);
            for (var i = 0; i < sound.Length; i++)
            {
                var swell = MathF.Sin(MathF.Tau * (crowd + 1) * i / sound.Length);
                var step = MathF.Tau * pitch * (1f + (0.1f * swell)) / Rate;
                low += step * band;
                band += step * (Between(dice, -1f, 1f) - low - (0.6f * band));
                sound[i] = band * (0.75f + (0.25f * swell));
            }

            recording.Add(sound, 0f, 0.8f / crowd, crowd % 2 == 0 ? 0.6f : -0.6f);
        }

        return recording;
    }

    private static float Between(Random dice, float least, float most) => least + (dice.NextSingle() * (most - least));

    private static float[] Whistle(float from, float to, float seconds, float tremble = 0f)
    {
        var sound = new float[(int)(seconds * Rate)];
        var phase = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            var place = i / (float)sound.Length;
            phase += MathF.Tau * float.Lerp(from, to, place) / Rate;
            var level = MathF.Sin(place * MathF.PI) * (1f - (tremble * MathF.Sin(place * seconds * 11f * MathF.Tau)));
            sound[i] = level * (MathF.Sin(phase) + (0.08f * MathF.Sin(2f * phase)));
        }

        return sound;
    }

    private static Recording FromAfar(Recording recording, float echo)
    {
        Hall.Ring(recording, echo, 0.75f);
        recording.FadeOut(0.4f);
        return recording;
    }
}
