namespace Veyrand.Core.Characters;

/// <summary>A dated line of a character's life.</summary>
public class VeyrandNpcHistory
{
    public int Day { get; set; }

    public string EventLabel { get; set; }
}
