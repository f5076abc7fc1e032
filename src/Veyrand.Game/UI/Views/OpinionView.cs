using Veyrand.Core.Characters;

namespace Veyrand.Game.UI;

/// <summary>What somebody thinks of the player, told by a face, by words and on a scale.</summary>
public sealed class OpinionView : OrvantaComponent
{
    /// <summary>From which level on each face and each word holds.</summary>
    private static readonly (int From, string Sprite, string Key)[] Steps =
    [
        (60, "opinion-love", "npc_rel_loves"),
        (10, "opinion-like", "npc_rel_likes"),
        (-9, "opinion-neutral", "npc_rel_neutral"),
        (-59, "opinion-dislike", "npc_rel_dislikes"),
        (int.MinValue, "opinion-hate", "npc_rel_hates"),
    ];

    public Picture Face;
    public RichLabel Words;
    public BalanceBar Scale;
    public RelationshipCard RelationshipCard;

    public void SetRelationship(VeyrandNpcRelationship relationship)
    {
        var level = relationship?.RelationshipLevel ?? 0;
        var step = GetStep(level);
        Face.Sprite = step.Sprite;
        Words.Text = GetString(step.Key);
        Scale.Value = level / 100f;
        RelationshipCard.SetRelationship(relationship);
    }

    private static (int From, string Sprite, string Key) GetStep(int level) => Array.Find(Steps, step => level >= step.From);
}
