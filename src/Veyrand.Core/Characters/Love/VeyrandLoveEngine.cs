/*
 * Remembers one love of the player's character and moves his courtship along as days pass. The
 * game engine drives it after Init has registered it: saves load, store or clear savedLoveData,
 * and OnDayPassed checks the love twice a year and the courtship every month. Nearly all questions
 * about the love go through GetLoveData, which also drops a love that belongs to an earlier player
 * character. The courtship itself isn't stored here but in the relationship between the two
 * characters.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <summary>The player's love life: a secret love, a courtship, and offers of marriage.</summary>
public partial class VeyrandLoveEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_LOVE_DATA = "PREFS_LOVE_DATA";
    /// <summary>
    /// Used by NpcPotentiallyFallsInLove when the caller passes a probability below 1.
    /// </summary>
    public const int DEFAULT_PROBABILITY_FALL_LOVE = 20;

    private static VeyrandLoveEngine instance;

    /// <summary>
    /// Null means that there is no love. Read it through GetLoveData when the player is known, as
    /// it may still belong to his predecessor.
    /// </summary>
    private VeyrandLoveData savedLoveData;

    public static VeyrandLoveEngine Instance => instance ??= new VeyrandLoveEngine();

    /// <summary>
    /// Getting the instance doesn't register it, so this must be called before the game engine can
    /// reach it.
    /// </summary>
    public void Init() => RegisterToGameEngine();

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame() => ClearLoveData();

    public void ClearLoveData() => savedLoveData = null;

    public void LoadGameSave() => savedLoveData = LoadData<VeyrandLoveData>(PREFS_LOVE_DATA);

    public void SaveGame()
    {
        // Without the delete, a love that has ended would stay in storage and come back with the
        // next load.
        if (savedLoveData == null)
        {
            DataContainer.Instance.DataSaver.Delete(PREFS_LOVE_DATA, true);
        }
        else
        {
            SaveData(PREFS_LOVE_DATA, savedLoveData);
        }
    }

    public void ImportGameSave(RemoteGameSave gameSave) => savedLoveData = gameSave.LoveData;

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.LoveData = savedLoveData;

    /// <summary>
    /// Both checks fall on the same day every 180 days, and then the love is looked at before the
    /// courtship. On day 90 only the courtship is handled, on day 100 neither.
    /// </summary>
    public void OnDayPassed(VeyrandWorld world, int currentDay, VeyrandNpc playerNpc)
    {
        if (playerNpc == null)
        {
            return;
        }

        if (currentDay % 180 == 0 && IsLoveOver(playerNpc))
        {
            ClearLoveData();
        }

        // The relationship is searched for only on every 30th day; on other days null stands for
        // "nothing to do".
        var courtship = currentDay % 30 == 0 ? VeyrandCharacterEngine.Instance.GetCourtingRelationship(playerNpc) : null;
        if (courtship == null)
        {
            return;
        }

        if (string.IsNullOrEmpty(playerNpc.SpouseId))
        {
            ManageCourtingRelationship(playerNpc, courtship);
        }
        else
        {
            // A player who has married in the meantime, by whatever way, doesn't go on courting.
            courtship.EndCourtship();
        }
    }

    /// <summary>The love of this player character; an heir starts without one.</summary>
    public VeyrandLoveData GetLoveData(VeyrandNpc playerNpc)
    {
        // Asking for the love can thus change it: once a new player character is passed in, the
        // former one's love is gone. Don't call this with anyone but the current player.
        if (savedLoveData != null && savedLoveData.PlayerNpcId != playerNpc.Id)
        {
            savedLoveData = null;
        }

        return savedLoveData;
    }

    /// <summary>
    /// The conditions run from left to right, and the relationship is fetched only after the roll
    /// has succeeded. A probability of 0 doesn't mean never but falls back to 20. The level must be
    /// above 50, so 50 isn't enough and 51 is.
    /// </summary>
    public void NpcPotentiallyFallsInLove(VeyrandNpc playerNpc, VeyrandNpc loverNpc, int probability)
    {
        if (GetLoveData(playerNpc) != null
            || !playerNpc.CanLove(loverNpc)
            || RandomExtension.RollD100() > (probability < 1 ? DEFAULT_PROBABILITY_FALL_LOVE : probability)
            || VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(playerNpc, loverNpc, true) is not { RelationshipLevel: > 50 } relationship)
        {
            return;
        }

        savedLoveData = new VeyrandLoveData(playerNpc.Id, loverNpc.Id);
        relationship.ImproveRelationship(50, true, "fall_in_love", VeyrandNpcRelationship.RelationshipChangeReason.None);
        Logger.Log($"{loverNpc.GetCompleteName()} has fallen in love with {playerNpc.GetCompleteName()}");
        UnlockAchievement("65549A5");
    }

    /// <summary>
    /// Does nothing when the new mistress isn't the one remembered as the love.
    /// </summary>
    public void OnNpcBecomesPlayerMistress(VeyrandNpc playerNpc, VeyrandNpc loverNpc)
    {
        var love = GetLoveData(playerNpc);
        if (love != null && love.LoverNpcId == loverNpc.Id)
        {
            love.TurnToMistress();
        }
    }

    /// <summary>
    /// Marrying the secret love ends the secret; marrying somebody else leaves it as it is.
    /// </summary>
    public void OnPlayerMarriage(VeyrandNpc playerNpc, VeyrandNpc spouseNpc)
    {
        if (GetLoveData(playerNpc)?.LoverNpcId == spouseNpc.Id)
        {
            ClearLoveData();
        }
    }

    /// <summary>
    /// With shouldExcluseMistress set, a lover who is already a mistress no longer counts; without
    /// it she still does.
    /// </summary>
    public bool HasPotentialMistressInLove(VeyrandNpc playerNpc, bool shouldExcluseMistress)
    {
        var love = GetLoveData(playerNpc);
        return love != null && love.IsLoveRelationship && !(shouldExcluseMistress && love.IsMistress);
    }

    public bool HasMistress(VeyrandNpc playerNpc) => GetLoveData(playerNpc) is { IsMistress: true };

    public bool IsMistressRevealed(VeyrandNpc playerNpc) => GetLoveData(playerNpc) is { IsRelationshipRevealed: true };

    /// <summary>
    /// A dead lover gives null here, although the love itself may be kept until the next
    /// half-yearly check.
    /// </summary>
    public VeyrandNpc GetMistressNpc(VeyrandNpc playerNpc)
    {
        var lover = GetNpcById(GetLoveData(playerNpc)?.LoverNpcId);
        return lover == null || lover.IsDead ? null : lover;
    }

    private bool IsLoveOver(VeyrandNpc player)
    {
        var love = GetLoveData(player);
        var lover = GetNpcById(love?.LoverNpcId);
        // The love is over when the lover is missing, dead or now the spouse. The level matters
        // only while IsLoveRelationship is off: 24 then ends it and 25 keeps it. The order matters
        // too, since the later conditions need a lover who was found.
        return lover is not { IsDead: false }
            || lover.Id == player.SpouseId
            || (!love.IsLoveRelationship && VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(player, lover, true).RelationshipLevel < 25);
    }
}
