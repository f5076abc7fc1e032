namespace Veyrand.Game.Art;

/// <summary>The people who play in the scenes. Nobody wears the sign of a faith.</summary>
internal static class Cast
{
    public static readonly Costume King = new(FigureGarb.Robe, 0x9C3B3E, FigureHat.Crown, FigureHair.Bearded, 0x5A3A26) { Cloak = 0x3F6486, HasTrim = true };

    public static readonly Costume Lord = new(FigureGarb.Tunic, 0x3F6486, FigureHat.Circlet, FigureHair.Bearded, 0x6B4630) { Cloak = 0x9C3B3E, HasTrim = true };

    public static readonly Costume Lady = new(FigureGarb.Gown, 0x54795A, FigureHat.Circlet, FigureHair.Long, 0xD2A24E) { HasTrim = true };

    public static readonly Costume Dame = new(FigureGarb.Gown, 0x74508E, FigureHat.Veil, FigureHair.Bun, 0x5A3A26) { HasTrim = true };

    public static readonly Costume Damsel = new(FigureGarb.Gown, 0xB4565A, FigureHat.None, FigureHair.Long, 0x4A2E22) { HasTrim = true };

    public static readonly Costume Duke =
        new(FigureGarb.Robe, 0x6E2F4E, FigureHat.Cap, FigureHair.Bearded, 0x2E2220) { Cloak = 0x3E2A3A, HatColor = 0x6E2F4E, HasTrim = true };

    public static readonly Costume Baron =
        new(FigureGarb.Tunic, 0x4E6E46, FigureHat.Feather, FigureHair.Bearded, 0xA4502A) { Cloak = 0x7A5630, HatColor = 0x8E3138, HasTrim = true };

    public static readonly Costume OldLord =
        new(FigureGarb.Robe, 0x8A6A34, FigureHat.Circlet, FigureHair.LongBearded, 0xD8D4CA) { Cloak = 0x5A4632, HasTrim = true };

    public static readonly Costume Youth = new(FigureGarb.Tunic, 0xA8483C, FigureHat.None, FigureHair.Short, 0x3E2A20) { Legs = 0x4E5C72, HasTrim = true };

    public static readonly Costume Envoy = new(FigureGarb.Tunic, 0xC8963E, FigureHat.Feather, FigureHair.Short, 0x4A3024)
    {
        Cloak = 0x35707A,
        HatColor = 0x35707A,
        Legs = 0x6A7084,
        HasTrim = true,
    };

    public static readonly Costume Steward = new(FigureGarb.Robe, 0x4A5A4E, FigureHat.Cap, FigureHair.Short, 0x8E8880) { HatColor = 0x34403A, HasTrim = true };

    public static readonly Costume Clerk = new(FigureGarb.Robe, 0x6C6A7E, FigureHat.Cap, FigureHair.Short, 0x7A5232) { HatColor = 0x464458 };

    public static readonly Costume Scholar =
        new(FigureGarb.Robe, 0x3F6486, FigureHat.Cap, FigureHair.LongBearded, 0xE4E0D6) { HatColor = 0x2F4C68, HasTrim = true };

    public static readonly Costume Physician =
        new(FigureGarb.Robe, 0x3A3440, FigureHat.Cap, FigureHair.Bearded, 0x9A948C) { HatColor = 0x3A3440, Cloak = 0x7A3038 };

    public static readonly Costume WomanDoctor =
        new(FigureGarb.Gown, 0x3A3440, FigureHat.Veil, FigureHair.Bun, 0x9A948C) { HatColor = 0xEFE6D2, Cloak = 0x7A3038 };

    public static readonly Costume Judge = new(FigureGarb.Robe, 0x8E3138, FigureHat.Tall, FigureHair.Short, 0xD8D4CA) { HatColor = 0x2E2630, Cloak = 0xEFE6D2 };

    public static readonly Costume HighPriest =
        new(FigureGarb.Robe, 0xEFE6D2, FigureHat.Tall, FigureHair.LongBearded, 0xE4E0D6) { HatColor = 0xEFE6D2, Cloak = 0xB98A3E, HasTrim = true };

    public static readonly Costume Priest =
        new(FigureGarb.Robe, 0xD8CBAE, FigureHat.Cap, FigureHair.Bearded, 0x6B5A4A) { HatColor = 0x8A7450, Cloak = 0x8A7450 };

    public static readonly Costume Brother = new(FigureGarb.Robe, 0x7D5A3C, FigureHat.Hood, FigureHair.Short, 0x6B4630) { HatColor = 0x7D5A3C };

    public static readonly Costume Hermit = new(FigureGarb.Robe, 0xA89870, FigureHat.None, FigureHair.Bald, 0xE4E0D6);

    public static readonly Costume Plotter =
        new(FigureGarb.Robe, 0x34324E, FigureHat.Hood, FigureHair.Bearded, 0x2E2220) { HatColor = 0x34324E, Cloak = 0x26243A };

    public static readonly Costume Spy = new(FigureGarb.Robe, 0x5E4650, FigureHat.Hood, FigureHair.Short, 0x2E2220) { HatColor = 0x5E4650 };

    public static readonly Costume Rogue =
        new(FigureGarb.Tunic, 0x4A4A3C, FigureHat.Hood, FigureHair.Bearded, 0x2E2220) { HatColor = 0x3A4634, Legs = 0x4A3A30 };

    public static readonly Costume Merchant = new(FigureGarb.Robe, 0x2F7478, FigureHat.Turban, FigureHair.Bearded, 0x2A2020)
    {
        Cloak = 0xC8963E,
        HatColor = 0xF1E8D4,
        Skin = 0xC8966C,
        HasTrim = true,
    };

    public static readonly Costume Trader =
        new(FigureGarb.Robe, 0xA8683A, FigureHat.Cap, FigureHair.Bearded, 0x7A5232) { HatColor = 0x5A3A4E, Cloak = 0x5A3A4E, HasTrim = true };

    public static readonly Costume Guard = new(FigureGarb.Mail, 0xA9AEB4, FigureHat.Helmet, FigureHair.Bearded, 0x5A3A26);

    public static readonly Costume Captain =
        new(FigureGarb.Mail, 0xA9AEB4, FigureHat.Helmet, FigureHair.Bearded, 0xA4502A) { Cloak = 0x9C3B3E, HasTrim = true };

    public static readonly Costume Foe = new(FigureGarb.Mail, 0x8A8C94, FigureHat.Helmet, FigureHair.Bearded, 0x2E2220) { Cloak = 0x3E5A44, Legs = 0x4A3A30 };

    public static readonly Costume Peasant = new(FigureGarb.Tunic, 0xC2A878, FigureHat.Straw, FigureHair.Bearded, 0xA4502A) { Legs = 0x66784A };

    public static readonly Costume Farmhand = new(FigureGarb.Tunic, 0x7C8A5A, FigureHat.None, FigureHair.Short, 0xC99A4A);

    public static readonly Costume Gaffer = new(FigureGarb.Tunic, 0x8E8068, FigureHat.None, FigureHair.Bald, 0xDCD8CE) { Legs = 0x5E5648 };

    public static readonly Costume Craftsman =
        new(FigureGarb.Tunic, 0x7A8CA0, FigureHat.Cap, FigureHair.Bearded, 0x3E2A20) { HatColor = 0x7A5232, Apron = 0x8A5E38 };

    public static readonly Costume Cook = new(FigureGarb.Tunic, 0xE8DEC8, FigureHat.Cap, FigureHair.Short, 0x7A5232) { HatColor = 0xF6F0E2, Apron = 0xF6F0E2 };

    public static readonly Costume Goodwife = new(FigureGarb.Gown, 0xA7543A, FigureHat.Kerchief, FigureHair.Bun, 0x6B4630) { Apron = 0xEADFC6 };

    public static readonly Costume Maid = new(FigureGarb.Gown, 0x6C8496, FigureHat.Kerchief, FigureHair.Bun, 0xA4502A) { Apron = 0xF1E8D4 };

    public static readonly Costume Crone =
        new(FigureGarb.Gown, 0x6A5E58, FigureHat.Kerchief, FigureHair.Bun, 0xE4E0D6) { HatColor = 0xB8AC98, Cloak = 0x4E4448 };

    public static readonly Costume Widow = new(FigureGarb.Gown, 0x3A3440, FigureHat.Veil, FigureHair.Bun, 0x5A3A26) { HatColor = 0x4A4452 };

    public static readonly Costume Pauper = new(FigureGarb.Robe, 0x9A8C72, FigureHat.Hood, FigureHair.Bearded, 0x7A6A5A) { HatColor = 0x7E725E };

    public static readonly Costume Minstrel =
        new(FigureGarb.Tunic, 0x4C8058, FigureHat.Feather, FigureHair.Long, 0xD2A24E) { HatColor = 0xA8383C, Legs = 0xA8383C, HasTrim = true };

    public static readonly Costume Sleeper = new(FigureGarb.Robe, 0xEDE6D6, FigureHat.Nightcap, FigureHair.Short, 0x6B4630) { HatColor = 0xDCD2E0 };

    public static readonly Costume Boy = new(FigureGarb.Tunic, 0xC8963E, FigureHat.None, FigureHair.Short, 0xD2A24E) { Legs = 0x4C7868, IsChild = true };

    public static readonly Costume Urchin = new(FigureGarb.Tunic, 0x8E7A62, FigureHat.None, FigureHair.Short, 0x3E2A20) { IsChild = true };

    public static readonly Costume Girl = new(FigureGarb.Gown, 0x5C86A8, FigureHat.None, FigureHair.Long, 0xA4502A) { IsChild = true, HasTrim = true };

    public static readonly Costume Player = Lord.AsPlayer;

    public static readonly Costume CrownedPlayer = King.AsPlayer;

    public static readonly Costume AgedPlayer = OldLord.AsPlayer;

    public static readonly Costume Beloved = Lady.AsBeloved;

    public static readonly Costume Sweetheart = Damsel.AsBeloved;

    public static readonly Costume[] Villagers = [Peasant, Goodwife, Farmhand, Crone, Craftsman, Maid, Gaffer];
    public static readonly Costume[] Poor = [Pauper, Crone, Gaffer, Goodwife, Farmhand];
    public static readonly Costume[] Courtiers = [Dame, Baron, Lady, Steward, Damsel, Duke, Youth];
    public static readonly Costume[] Dukes = [Duke, Baron, OldLord, Lord];
    public static readonly Costume[] Troops = [Guard, Captain, Guard];
    public static readonly Costume[] Foes = [Foe];
    public static readonly Costume[] Brothers = [Brother, Priest, Brother];
    public static readonly Costume[] Hoods = [Plotter, Spy, Brother];
}
