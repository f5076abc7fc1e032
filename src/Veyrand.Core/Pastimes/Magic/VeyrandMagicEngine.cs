/*
 * Answers what a character may cast and when, drawing on two stores. The day each spell was last
 * cast sits in this engine's own saved data, while magic points, cast counts and the general
 * waiting day belong to the career data of VeyrandCareerEngine. Init hands over the spell
 * catalogue and registers the engine, so it has to run before SpellMetadatas is read. The save
 * methods move only the saved data kept here.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>Casts the player's spells, alone or through a witch.</summary>
public partial class VeyrandMagicEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_MAGIC = "PREFS_MAGIC";

    private static VeyrandMagicEngine instance;

    public static VeyrandMagicEngine Instance => instance ??= new VeyrandMagicEngine();

    public VeyrandSpellMetadatas SpellMetadatas { get; set; }

    private VeyrandMagicSavedData magicSavedData;

    public void Init(VeyrandSpellMetadatas metadatas)
    {
        SpellMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    /// <summary>
    /// Creates an empty record on first use, so after RestartGame every spell counts as never cast.
    /// </summary>
    public VeyrandMagicSavedData GetMagicSavedData() => magicSavedData ??= new VeyrandMagicSavedData();

    public VeyrandCareerMagic GetCareerMagic(VeyrandNpc npc) => VeyrandCareerEngine.Instance.GetCareerData(npc).GetCareerMagic();

    public bool IsNpcMagician(VeyrandNpc npc) => GetCareerMagic(npc).IsMagician;

    public int GetMagicPoints(VeyrandNpc playerNpc) => GetCareerMagic(playerNpc).MagicPoints;

    public void SpendMagicPoints(VeyrandNpc playerNpc, int amount) => GetCareerMagic(playerNpc).SpendMagicPoints(amount);

    /// <summary>
    /// Takes the first order in the character's list whose metadata marks it as magical, or null.
    /// The pattern also passes over orders without metadata.
    /// </summary>
    public VeyrandOrderData GetMagicianOrder(VeyrandNpc npc) =>
        VeyrandOrdersEngine.Instance.GetListNpcOrders(npc)
            .Find(order => VeyrandOrdersEngine.Instance.GetOrderMetadata(order.OrderId) is { IsMagicOrder: true });

    /// <summary>
    /// Stored levels count from 0, so a new member at 0 has magician level 1; 0 is left to mean no
    /// magic order.
    /// </summary>
    public int GetMagicianLevel(VeyrandNpc npc) => GetMagicianOrder(npc) is { } order ? order.PlayerCurrentLevel + 1 : 0;

    /// <summary>Magicians know what their order and their learning allow; a witch shows more to those for whom it has worked before.</summary>
    public bool IsSpellUnlocked(VeyrandNpc playerNpc, VeyrandSpellMetadata spellMetadata)
    {
        var career = GetCareerMagic(playerNpc);
        if (career.IsMagician)
        {
            // Both limits are inclusive. A magician without a magic order has level 0 and so fails
            // a spell that requires level 1.
            return playerNpc.GetTotalLearningAttribute() >= spellMetadata.MinLearning && GetMagicianLevel(playerNpc) >= spellMetadata.RequiredLevel;
        }

        // Learning plays no part here. Level 1 is open to all, levels 2 and 3 need that many casts
        // beyond the failures (5 casts and 2 failures open level 3), and level 4 stays closed.
        return spellMetadata.RequiredLevel <= 1
            || (spellMetadata.RequiredLevel < 4 && career.SpellsCastedWithWitch - career.SpellFailures >= spellMetadata.RequiredLevel);
    }

    /// <summary>The first day on which the spell may be cast again, or 0 when it may be cast now.</summary>
    public int CanCastSpellWithCooldown(VeyrandNpc playerNpc, VeyrandSpellMetadata spellMetadata)
    {
        var today = GetWorld().CurrenDayIndex;
        // The spell's own wait is looked at first; the character's general wait counts only once
        // that is over.
        return GetMagicSavedData().CanUseSpellWithCooldown(spellMetadata, today)
            ? CanCastAnySpellWithCooldown(GetCareerMagic(playerNpc), today)
            : GetMagicSavedData().GetCooldownSpellDayAvailable(spellMetadata);
    }

    public int CanCastAnySpellWithCooldown(VeyrandNpc playerNpc) => CanCastAnySpellWithCooldown(GetCareerMagic(playerNpc), GetWorld().CurrenDayIndex);

    /// <summary>
    /// The day itself is already free: with 300 stored, day 299 gives 300 and day 300 gives 0.
    /// </summary>
    public int CanCastAnySpellWithCooldown(VeyrandCareerMagic careerMagic, int currentDay) =>
        careerMagic.CooldownNextDaySpellAvailable > currentDay ? careerMagic.CooldownNextDaySpellAvailable : 0;

    public void RestartGame() => magicSavedData = null;

    public void LoadGameSave() => magicSavedData = LoadData<VeyrandMagicSavedData>(PREFS_MAGIC);

    public void SaveGame() => SaveData(PREFS_MAGIC, GetMagicSavedData());

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.MagicData = GetMagicSavedData();

    public void ImportGameSave(RemoteGameSave gameSave) => magicSavedData = gameSave.MagicData;
}
