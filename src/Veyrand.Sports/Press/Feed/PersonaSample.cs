namespace Veyrand.Sports.Press;

/// <summary>A template of the feed or of the live commentary.</summary>
public class PersonaSample
{
    public const string JOURNALIST_ID = "j";
    public const string FAN_ID = "f";

    public int id { get; set; }

    public int type { get; set; }

    public string message { get; set; }
}
