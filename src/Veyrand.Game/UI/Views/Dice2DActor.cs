namespace Veyrand.Game.UI;

/// <summary>A die that tumbles and comes to rest on a number.</summary>
public sealed class Dice2DActor : OrvantaComponent
{
    private const int Faces = 6;

    /// <summary>What is seen of a rolling die, before it lies on its face.</summary>
    private static readonly string[] Tumbling = ["dice-roll-1", "dice-roll-2", "dice-roll-3"];

    // Not the game's dice: a roll without a given value is for the eye only.
    private static readonly Random Random = new();

    private float timeRemaining;
    private float timeBeforeNextSprite;
    private int currentSpriteIndex;
    private int endSpriteIndex;
    private bool isRolling;

    public Picture DiceImage;

    /// <summary>The pictures of all rolls, one face after the other.</summary>
    [SetByCode]
    public string[] ResultSprites = [.. Enumerable.Range(1, Faces).SelectMany(GetRoll)];

    /// <summary>For each face its first picture and the one after its last.</summary>
    [SetByCode]
    public (int First, int End)[] ListSpritesIndexesForResult =
        [.. Enumerable.Range(0, Faces).Select(face => (face * GetRoll(1).Length, (face + 1) * GetRoll(1).Length))];

    public float RollTime = 2f;
    public float SpriteSpeed = 0.09f;

    /// <summary>The die has come to rest; its value is given.</summary>
    public event Action<int> OnRoll;

    /// <summary>The value of the roll under way, or of the last one.</summary>
    public int Result { get; private set; }

    /// <summary>Rolls the die so that it shows this value; 0 leaves it to chance.</summary>
    public void RollDie(int value = 0)
    {
        Result = value == 0 ? Random.Next(1, Faces + 1) : value;
        (currentSpriteIndex, endSpriteIndex) = ListSpritesIndexesForResult[Result - 1];
        timeRemaining = RollTime;
        timeBeforeNextSprite = SpriteSpeed;
        isRolling = true;
        DiceImage.Sprite = ResultSprites[currentSpriteIndex];
    }

    /// <summary>Lets it come to rest at once.</summary>
    public void FinishRolling()
    {
        if (isRolling)
        {
            isRolling = false;
            DiceImage.Sprite = ResultSprites[endSpriteIndex - 1];
            OnRoll?.Invoke(Result);
        }
    }

    protected override void Update(float seconds)
    {
        if (!isRolling)
        {
            return;
        }

        timeRemaining -= seconds;
        timeBeforeNextSprite -= seconds;
        if (timeBeforeNextSprite <= 0f)
        {
            timeBeforeNextSprite = SpriteSpeed;
            currentSpriteIndex++;
        }

        if (timeRemaining <= 0f || currentSpriteIndex == endSpriteIndex)
        {
            FinishRolling();
            return;
        }

        DiceImage.Sprite = ResultSprites[currentSpriteIndex];
    }

    /// <summary>It turns over three other faces before it lies still.</summary>
    private static string[] GetRoll(int face) =>
    [
        Tumbling[0], $"dice-{((face + 1) % Faces) + 1}", Tumbling[1], $"dice-{((face + 3) % Faces) + 1}", Tumbling[2], $"dice-{(face % Faces) + 1}",
        Tumbling[0], Tumbling[1], $"dice-{face}",
    ];
}
